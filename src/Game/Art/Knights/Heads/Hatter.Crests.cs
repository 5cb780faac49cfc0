/*
 * Builds the ornament that rises from a hat and adds it to the shared head. Raise picks the
 * builder for the chosen crest and hands on two colours, though some crests use fixed paints
 * instead. Side pieces are modelled once at positive x and doubled by Pair, while pieces that fan
 * out behind the head are modelled upright at the origin and spread by Arch around Backdrop.
 * Quill, Horn, Spike and Disc make the basic shapes, and they only return a solid, so the caller
 * has to add it.
 */
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Crests, which any hat can bear: at its sides, behind it or on top.</summary>
internal sealed partial class Hatter
{
    /// <summary>Where a crest stands on a hat, and the middle of one that stands behind it.</summary>
    private static readonly Vector3 Summit = V(0, 1.78f, 0), Backdrop = V(0, 1.45f, -.5f);

    private void Raise(Crest crest, int main, int light)
    {
        // A crest without a case adds nothing. One-piece crests are built in place here, and the
        // rest have their own method.
        switch (crest)
        {
            case Crest.Wings: FeatheredWings(main, light); break;
            case Crest.BatWings: Pair(Badge.BatWing(1.25f).Move(.8f, 1.4f, -.25f), main); break;
            case Crest.Tusks: Tusks(); break;
            case Crest.Ram: RamHorns(light); break;
            case Crest.Antlers: StagHorns(light); break;
            case Crest.Ears: BigEars(main, light); break;
            case Crest.Tentacles: Tentacles(main, light); break;
            case Crest.Bolts: Pair(Badge.Of(Emblem.Bolt, .8f, .12f).Turn(default, 0, 0, -22).Move(1.25f, 2f, -.1f), Paint.Yellow); break;

            case Crest.Mane: Arch(11, 115, 1, Forms.Blade(.9f, .5f, .26f, .34f, .2f, 0), main, light); break;
            case Crest.Fan: Fan(main, light); break;
            case Crest.Sun: Sun(light); break;
            case Crest.Stars: Stars(main, light); break;
            case Crest.Crystals: Arch(7, 75, .4f, Forms.Lathe([new(.1f, 0), new(.24f, .9f), new(0, 1.4f)], 4, crease: .97f), main, light); break;
            case Crest.Flames: Flames(); break;
            case Crest.Rainbow: Rainbow(); break;
            case Crest.Gear: head.Add(Badge.Of(Emblem.Gear, 1.15f, .12f).Move(0, 1.8f, -.7f), light); break;
            case Crest.Pinwheel: Pinwheel(); break;

            case Crest.Moon: Moon(light); break;
            case Crest.Brush: Brush(main, light); break;
            case Crest.Spire: head.Add(Forms.Lathe([new(.42f, 1.7f), new(.18f, 2f), new(.3f, 2.15f), new(.13f, 2.3f), new(0, 3.1f)], 8), light); break;
            case Crest.Tower: Tower(main, light); break;
            case Crest.Crown: ArchedCrown(main); break;
            case Crest.Blossom: Blossom(main, light); break;
            case Crest.Candles: Candles(); break;
            case Crest.Cloud: Cloud(main); break;
            case Crest.Bird: Bird(main, light); break;
            case Crest.Books: Books(main, light); break;
            case Crest.Cannon: Cannon(main, light); break;
            case Crest.Sail: Sail(); break;
            case Crest.Lyre: Lyre(); break;
            case Crest.Target: Target(main, light); break;
        }
    }

    private void FeatheredWings(int main, int light)
    {
        for (int i = 0; i < 4; i++)
        {
            // All four feathers share a root. Their tips step down from y 2.65 to 1.39 and outward
            // from x 1.75 to 2.05, which spreads the wing.
            var feather = Quill(V(.95f, 1.3f, -.1f), V(1.5f, 1.6f - i * .12f, -.2f), V(1.75f + i * .1f, 2.65f - i * .42f, -.35f), .24f);
            Pair(feather, i % 2 == 0 ? light : main);
        }
    }

    /// <summary>
    /// The path dips from y 1.1 to .7 before it climbs to 1.8, while z grows throughout, so the
    /// tusks hook forward and up.
    /// </summary>
    private void Tusks() => Pair(Horn([V(.95f, 1.1f, .3f), V(1.5f, .7f, .6f), V(2f, 1.05f, .8f), V(1.95f, 1.8f, .85f)], .2f, .22f, .16f, 0), Paint.Cream);

    private void RamHorns(int colour)
    {
        // Goes out over the top, down, and back in under itself. The last point comes forward to z
        // .5, which keeps the tip clear of the coil behind it.
        Vector3[] curl = [V(.6f, 1.6f, .2f), V(1.25f, 1.95f, 0), V(1.7f, 1.4f, -.1f), V(1.45f, .85f, .2f), V(1.3f, 1.15f, .5f)];
        Pair(Horn(curl, .3f, .32f, .26f, .17f, 0), colour);
    }

    private void StagHorns(int colour)
    {
        var beam = Horn([V(.6f, 1.6f, -.1f), V(1.3f, 2f, -.2f), V(1.75f, 2.8f, -.2f)], .14f, .12f, 0);
        Pair(beam, colour);
        for (int i = 0; i < 3; i++)
        {
            // The feet step along the beam, by hand-set numbers that must follow its path if it
            // changes. The middle tine points outward and the other two lean in.
            var tine = Spike(V(.95f + i * .27f, 1.8f + i * .22f, -.17f), V(i == 1 ? 1.6f : -.3f, 1, 0), .1f, .65f);
            Pair(tine, colour);
        }
    }

    private void BigEars(int outside, int inside)
    {
        Pair(Disc(.5f).Move(1f, 1.95f, -.1f), outside);
        // Lies .07 in front of the outer disc with the same thickness, so the inside colour shows
        // from the front and stays hidden from behind.
        Pair(Disc(.3f).Move(1f, 1.95f, -.03f), inside);
    }

    private void Tentacles(int main, int light)
    {
        var arm = Horn([V(.5f, 1.5f, -.3f), V(1.1f, 1.85f, -.3f), V(1.05f, 2.45f, -.3f), V(1.45f, 2.7f, -.3f), V(1.6f, 2.4f, -.3f)], .26f, .22f, .16f, .11f, 0);
        // Three copies turn about Backdrop by 14, -22 and -58 degrees, and Pair mirrors them into
        // six arms, the middle pair in the second colour.
        for (int i = 0; i < 3; i++) Pair(arm.Turn(Backdrop, 0, 0, 14 - i * 36), i == 1 ? light : main);
    }

    private void Fan(int main, int light)
    {
        var feather = Forms.Blade(1.45f, .2f, .05f, .14f, .25f, .3f, .22f, 0);
        var eye = Disc(.11f);
        Arch(7, 62, .3f, feather, main, light);
        // Count and degrees must match the line above, or the eyes slide off their feathers. The
        // colours are swapped so that each eye stands out from its feather.
        Arch(7, 62, 1.35f, eye, light, main);
    }

    private void Sun(int light)
    {
        // The tube is made around the vertical axis, so it is turned 90 degrees to face forward
        // before it moves to Backdrop. The rays start at 1.12, just inside its radius of 1.15, and
        // leave no gap.
        var hoop = Forms.Tube(1.15f, 1.15f, .1f, .16f, 16).Turn(default, 90, 0, 0).Move(Backdrop);
        var ray = Forms.Blade(.68f, .4f, .2f, 0);
        head.Add(hoop, Paint.Gold);
        Arch(11, 110, 1.12f, ray, Paint.Gold, light);
    }

    private void Stars(int main, int light)
    {
        var star = Badge.Of(Emblem.Star, .36f, .1f);
        var stalk = Forms.Blade(1.3f, 1, .04f, .03f, 0);
        Arch(5, 70, 1.42f, star, Paint.Yellow, light);
        // The same five angles as the stars, starting at the centre, so each stalk runs up behind
        // its own star. Passing main twice keeps them one colour.
        Arch(5, 70, 0, stalk, main, main);
    }

    private void Flames()
    {
        // Starts at the origin because Arch lifts and turns it. The points sway from side to side
        // on the way up to make it flicker.
        var flame = Horn([default, V(.12f, .5f, 0), V(-.08f, .9f, 0), V(.12f, 1.35f, 0)], .2f, .3f, .18f, 0);
        Arch(7, 80, .5f, flame, Paint.Orange, Paint.Yellow);
    }

    private void Rainbow()
    {
        // Zero degrees is straight up, so u 0 to 1 sweeps from -95 to 95, a little past level on
        // both sides.
        static Vector3 Spoke(float degrees) => V(MathF.Sin(degrees * Maths.Degrees), MathF.Cos(degrees * Maths.Degrees), 0);
        int[] hues = [Paint.Violet, Paint.Sky, Paint.Lime, Paint.Yellow, Paint.Orange];
        foreach (var (i, hue) in hues.Index())
        {
            // Band i runs from radius 1.05 + .12i to the start of the next, so neighbours share an
            // edge: violet 1.05 to 1.17, orange 1.53 to 1.65. The order of hues is from the inside
            // out.
            var band = Forms.Sheet(10, 1, .1f, (u, v) => Backdrop + Spoke(u * 190 - 95) * (1.05f + (i + v) * .12f));
            head.Add(band, hue);
        }
    }

    private void Pinwheel()
    {
        // The outline grows from nothing to full size and shrinks to nothing again, so the vanes
        // are thickest at the hub and thin at the points.
        var vanes = Forms.Loft(Forms.Star(4, 1.6f, .5f), (0, .16f), (1, 0), (0, -.16f)).Turn(default, 0, 0, 45).Move(0, 1.7f, -.7f);
        head.Add(vanes, Paint.Silver);
    }

    private void Moon(int light)
    {
        // The widths are zero at both ends and greatest in the middle, which turns this U of five
        // points into a crescent with its horns up.
        Vector3[] sickle = [V(-.75f, 2.95f, 0), V(-.8f, 2.3f, 0), V(0, 1.92f, 0), V(.8f, 2.3f, 0), V(.75f, 2.95f, 0)];
        head.Add(Forms.Strand(sickle, [0, .2f, .3f, .2f, 0], .4f, V(0, 2.3f, -9), 6, 12), Dye.Mix(light, Paint.Yellow, .25f));
    }

    private void Brush(int main, int light)
    {
        for (int i = -3; i <= 3; i++)
        {
            // The row runs from front to back along z. The feet drop with the square of i, from
            // 1.7 to 1.43 at the ends, to follow a rounded top, and the bristles lean away from
            // the middle.
            var bristle = Spike(V(0, 1.7f - i * i * .03f, i * .24f), V(0, 1, i * .3f), .26f, 1.05f);
            head.Add(bristle, i % 2 == 0 ? main : light);
        }
    }

    private void Tower(int main, int light)
    {
        var wall = Forms.Lathe([new(.56f, 1.6f), new(.5f, 2.3f), new(.68f, 2.38f), new(.68f, 2.55f)], 10);
        // Moved out to z .52 first, so that the turns about the vertical axis below carry it round
        // the wall. Its foot at 2.5 is sunk into the wall top at 2.55.
        var merlon = Forms.Lathe([new(.17f, 2.5f), new(.17f, 2.78f)], 4).Move(0, 0, .52f);
        head.Add(wall, light);
        for (int i = 0; i < 6; i++) head.Add(merlon.Turn(default, 0, i * 60, 0), main);
    }

    private void ArchedCrown(int stone)
    {
        var circlet = Forms.Tube(.55f, .66f, .3f, .1f, 10).Move(0, 1.75f, 0);
        // Each arch stops at z .08, short of the axis, so the six turned copies meet in a small
        // ring below the stone.
        var arch = Horn([V(0, 2f, .6f), V(0, 2.5f, .72f), V(0, 2.62f, .08f)], .12f, .1f, .07f);
        head.Add(circlet, Paint.Gold);
        for (int i = 0; i < 6; i++) head.Add(arch.Turn(default, 0, i * 60, 0), Paint.Gold);
        Gem(V(0, 2.85f, 0), .26f, stone);
    }

    private void Blossom(int main, int light)
    {
        for (int i = 0; i < 10; i++)
        {
            // Even petals open wide, with tips at y 2.4 and z 1.05. Odd ones stay steeper, at
            // about y 2.65 and z .58, and form an inner ring of five in the second colour.
            float open = i % 2 == 0 ? 1 : .55f;
            var petal = Forms.Strand([Summit, V(0, 1.98f, .7f * open), V(0, 2.95f - open * .55f, 1.05f * open)], [.1f, .36f, 0], .25f, V(0, 4, 0), 4, 4);
            head.Add(petal.Turn(default, 0, i * 36, 0), i % 2 == 0 ? main : light);
        }
        Gem(V(0, 2.2f, 0), .25f, Paint.Yellow);
    }

    private void Candles()
    {
        for (int i = -1; i <= 1; i++)
        {
            // The middle candle reaches 2.55 and the outer two 2.25. The flame is placed from the
            // same value, so it keeps its distance above the wick.
            float top = 2.55f - i * i * .3f;
            var candle = Forms.Lathe([new(.15f, 1.4f), new(.14f, top)], 7).Move(i * .7f, 0, 0);
            var flame = V(i * .7f, top + .2f, 0);
            head.Add(candle, Paint.Cream);
            Gem(flame, .22f, Paint.Orange);
        }
    }

    private void Cloud(int tint)
    {
        (float X, float Y, float Size)[] puffs = [(0, 2.3f, .55f), (.62f, 2.1f, .42f), (-.62f, 2.15f, .45f)];
        // The puffs overlap widely, .62 apart with sizes of .42 and more, so they read as one
        // cloud.
        foreach (var (x, y, size) in puffs) head.Add(Badge.Bead(size).Move(x, y, -.15f), Dye.Mix(tint, Paint.White, .7f));
    }

    private void Bird(int main, int light)
    {
        // The path runs from the thin tail to the neck. It ends with a width of .16, and the head,
        // centred just above, covers that open end.
        var body = Horn([V(0, 2.3f, -.9f), V(0, 2.08f, -.25f), V(0, 2.2f, .25f), V(0, 2.6f, .35f)], .05f, .32f, .3f, .16f);
        var face = Badge.Bead(.27f).Move(0, 2.7f, .38f);
        var beak = Spike(V(0, 2.68f, .58f), Vector3.UnitZ, .1f, .34f);
        var wing = Quill(V(.2f, 2.2f, 0), V(.7f, 2.4f, -.1f), V(1.15f, 2.85f, -.2f), .3f);
        head.Add(body, light);
        head.Add(face, main);
        head.Add(beak, Paint.Orange);
        Pair(wing, main);
    }

    private void Books(int main, int light)
    {
        for (int i = 0; i < 3; i++)
        {
            // A four-sided lathe gives a block. It turns before it moves, so each book twists
            // about its own middle and the stack stays upright.
            Solid Slab(float size, float low, float high) =>
                Forms.Lathe([new(size, low), new(size, high)], 4, depth: .8f).Turn(default, 0, i * 28, 0).Move(-1.05f, 1.4f + i * .32f, .1f);
            var pages = Slab(.6f, 0, .3f);
            // Covers are wider than the pages and lie at their top and bottom. A cover ends at .31
            // and the next book's begins at .30, since books are .32 apart, so no gap shows.
            var covers = Slab(.68f, -.02f, .06f) + Slab(.68f, .24f, .31f);
            head.Add(pages, Paint.Cream);
            head.Add(covers, i == 1 ? light : main);
        }
    }

    private void Cannon(int main, int light)
    {
        // The profile goes from the closed breech at -.7 to the muzzle at .82, then turns back
        // inside to .4, which hollows out the bore.
        var barrel = Forms.Lathe([new(0, -.7f), new(.36f, -.5f), new(.28f, .6f), new(.38f, .66f), new(.38f, .82f), new(.22f, .82f), new(.2f, .4f)], 10)
            .Stand(V(0, 2.25f, 0), V(.8f, .5f, .6f));
        var wheel = Disc(.36f).Move(0, 1.98f, .36f);
        head.Add(barrel, light);
        head.Add(wheel, main);
    }

    private void Sail()
    {
        var mast = Forms.Lathe([new(.06f, 1.7f), new(.05f, 3.2f)], 5);
        // The sail widens from 1.2 at the top to 1.8 at the foot. The sine gives it a belly of .3
        // at mid-height, and the constant .08 holds its edges in front of the mast.
        var sail = Forms.Sheet(4, 4, .05f, (u, v) => V((u - .5f) * (1.2f + v * .6f), 3 - v, .08f + .3f * MathF.Sin(v * MathF.PI)));
        head.Add(mast, Paint.Brown);
        head.Add(sail, Paint.Cream);
    }

    private void Lyre()
    {
        var arm = Horn([Summit, V(.6f, 2.1f, 0), V(.42f, 2.7f, 0), V(.75f, 3f, 0)], .16f, .15f, .11f, .05f);
        var yoke = Horn([V(-.5f, 2.72f, 0), V(.5f, 2.72f, 0)], .07f, .07f);
        // The strings end at 2.7, within the thickness of the yoke at 2.72, so they look tied to
        // it.
        var gut = Forms.Lathe([new(.03f, 1.8f), new(.03f, 2.7f)], 3);
        Pair(arm, Paint.Gold);
        head.Add(yoke, Paint.Gold);
        for (int i = -1; i <= 1; i++) head.Add(gut.Move(i * .2f, 0, 0), Paint.Cream);
    }

    private void Target(int main, int light)
    {
        for (int i = 0; i < 3; i++)
        {
            // Each smaller ring is .04 thicker to either side than the one before, so it stands
            // proud of it and its colour shows on both faces.
            var ring = Disc(.62f - i * .21f, .08f + i * .04f).Move(0, 2.35f, 0);
            head.Add(ring, i % 2 == 0 ? light : main);
        }
        // Its midpoint is x 0, y 2.35, the centre of the rings, so the shaft passes through the
        // bull. The fletching's direction is the reverse of this line and must change with it.
        var arrow = Horn([V(-1.1f, 2f, -.4f), V(1.1f, 2.7f, .6f)], .05f, .05f);
        var fletching = Spike(V(1.25f, 2.75f, .67f), V(-1, -.3f, -.45f), .2f, .5f);
        head.Add(arrow, Paint.Brown);
        head.Add(fletching, main);
    }

    /// <summary>Copies of an upright piece around the back of the head, so many degrees to each side, in two colours by turns.</summary>
    private void Arch(int count, float degrees, float radius, Solid piece, int even, int odd)
    {
        for (int i = 0; i < count; i++)
        {
            // Spreads the copies evenly from -degrees to +degrees: 7 over 75 stand 25 apart, with
            // number 3 upright. Count must be at least 2, because count - 1 divides. An odd count
            // puts one piece at the top and gives both ends the same colour.
            float turn = degrees * (2f * i / (count - 1) - 1);
            // The order matters: lifted by radius, then turned about the origin, then carried to
            // Backdrop. Odd pieces sit .04 further forward, so overlapping neighbours don't share
            // a plane.
            head.Add(piece.Move(0, radius, i % 2 * .04f).Turn(default, 0, 0, turn).Move(Backdrop), i % 2 == 0 ? even : odd);
        }
    }

    /// <summary>
    /// The piece has to be modelled in its final place at one side, as flipping only mirrors it.
    /// </summary>
    private void Pair(Solid right, int colour)
    {
        head.Add(right, colour);
        head.Add(right.Flip(), colour);
    }

    private static Solid Quill(Vector3 root, Vector3 middle, Vector3 tip, float width) =>
        Forms.Strand([root, middle, tip], [width * .5f, width, 0], .3f, V(0, 1.5f, -9), 4, 5, crease: .2f);

    /// <summary>
    /// Give one width for each point of the path, with 0 for a pointed end. The last count allows
    /// one step per point and one between neighbours, so 4 points make 7 and longer paths stay
    /// smooth.
    /// </summary>
    private static Solid Horn(Vector3[] path, params float[] widths) => Forms.Strand(path, widths, 1, V(0, 1.5f, -9), 6, path.Length * 2 - 1, crease: .2f);

    /// <summary>
    /// A five-sided cone with its base at foot. Way only sets the direction, and the size comes
    /// from width and length.
    /// </summary>
    private static Solid Spike(Vector3 foot, Vector3 way, float width, float length) => Forms.Lathe([new(width, 0), new(0, length)], 5).Stand(foot, way);

    private static Solid Disc(float radius, float half = .08f) =>
        Forms.Lathe([new(radius, -half), new(radius, half)], radius > .2f ? 14 : 5).Turn(default, 90, 0, 0);
}
