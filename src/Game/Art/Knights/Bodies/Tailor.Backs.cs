/*
 * Builds the piece worn on a body's back, such as a tail, wings, a shell or a fan of blades.
 * DressBack picks one by the design's Rear and hands it the two Inks, and the builders shape their
 * solids around fixed points behind the body, where z is negative. Finished pieces go through
 * small helpers that tie them to the hips or the chest, mirror a right-hand piece, or repeat one
 * in a fan. Tails follow the hips, and most other pieces follow the chest.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>A battle shows backs. What is worn there reaches out sideways or far behind, since the head hides the rest from above.</summary>
internal sealed partial class Tailor
{
    /// <summary>
    /// These come before the tail paths because the paths use Rump, and static fields are
    /// initialised in textual order. Below them, the tails would start at the origin.
    /// </summary>
    private static readonly Vector3 Rump = V(0, 1.08f, -.35f), ShoulderBlades = V(0, 1.7f, -.55f);
    /// <summary>
    /// Both tails start at the rump and swing to -x as they run back. This one climbs to 1.85,
    /// while the trailing one sinks to .5 before it lifts at the end.
    /// </summary>
    private static readonly Vector3[] RisingTail = [Rump, V(-.15f, .9f, -.95f), V(-.55f, 1.15f, -1.45f), V(-.85f, 1.85f, -1.55f)];
    private static readonly Vector3[] TrailingTail = [Rump, V(0, .72f, -.9f), V(-.3f, .5f, -1.45f), V(-.85f, .7f, -1.85f)];

    private void DressBack()
    {
        // Inks must hold at least two colours, main first. A Rear value without a case adds
        // nothing.
        var (main, trim) = (design.Inks[0], design.Inks[1]);
        switch (design.Rear)
        {
            case Rear.Brush: OnHips(Rope(RisingTail, .12f, .34f, .42f, 0), Upward(main, trim, 1.25f, 1.45f)); break;
            // Ropes take one width for each path point, so the extra fifth point comes with a
            // fifth width. It carries the tip on sideways and keeps it blunt, where the brush ends
            // in a width of 0.
            case Rear.CatTail: OnHips(Rope([.. RisingTail, V(-1.15f, 1.9f, -1.5f)], .11f, .11f, .12f, .13f, .09f), Upward(main, trim, 1.5f, 1.7f)); break;
            case Rear.Bobtail: OnHips(Badge.Bead(.32f).Move(0, 1, -.72f), trim); break;
            case Rear.DragonTail: DragonTail(main, trim); break;
            case Rear.Fin: FishTail(main, trim); break;
            case Rear.Sting: Sting(main, trim); break;
            case Rear.Wool: Wool(main, trim); break;
            case Rear.Shell: SnailShell(main, trim); break;
            case Rear.LilyPad: LilyPad(); break;
            case Rear.Toadstools: Toadstools(main, trim); break;
            case Rear.Vines: Vines(trim); break;
            case Rear.Key: WindingKey(); break;
            case Rear.Satchel: Satchel(trim); break;
            case Rear.Tanks: Tanks(); break;
            case Rear.Bow: BackBow(trim); break;
            case Rear.Plumes: Plumes(main, trim); break;
            case Rear.Rays: Rays(trim); break;
            case Rear.Shards: Shards(trim); break;
            case Rear.BatWings: OnBoth(Badge.BatWing(1.55f).Turn(default, 0, 15, 0).Move(.15f, 1.55f, -.55f), trim); break;
            case Rear.Banners: Banners(trim); break;
        }
    }

    private void DragonTail(int main, int trim)
    {
        var tail = Rope(TrailingTail, .32f, .28f, .18f, 0);
        var wing = Badge.BatWing(.85f).Turn(default, 0, 25, 0).Move(.15f, 1.6f, -.4f);
        OnHips(tail, main);
        for (int i = 1; i < 6; i++)
        {
            // Five thorns are set along the tail's own path and shrink towards its end, from .57
            // high at i = 1 to .37 at i = 5.
            var thorn = Forms.Lathe([new(.17f, 0), new(0, .62f - i * .05f)], 4).Stand(Forms.Along(TrailingTail, i * .5f), V(0, 1, -.4f));
            OnHips(thorn, trim);
        }
        OnBoth(wing, trim);
    }

    private void FishTail(int main, int trim)
    {
        var tail = Rope(TrailingTail, .32f, .28f, .18f, .08f);
        var fluke = Forms.Blade(.8f, .2f, .06f, .26f, .2f, 0);
        OnHips(tail, main);
        // The same blade is turned to 5 and to 85 degrees, which makes the two halves of the
        // fluke. They sit just inside the tail's last point, so they join it without a gap.
        foreach (int s in BothSides) OnHips(fluke.Turn(default, 0, 0, 45 + 40 * s).Move(-.8f, .68f, -1.82f), trim);
    }

    private void Sting(int main, int trim)
    {
        // Six radii make five stripes. Each stripe ends at the radius where the next begins, so
        // the surface stays continuous, and the final 0 closes the sting to a point. Adding a
        // stripe needs one more radius and a longer loop.
        float[] girths = [.2f, .44f, .52f, .46f, .28f, 0];
        for (int i = 0; i < 5; i++)
        {
            var stripe = Forms.Lathe([new(girths[i], i * .22f), new(girths[i + 1], (i + 1) * .22f)], 10).Stand(Rump, V(0, -.2f, -1));
            OnHips(stripe, i % 2 == 0 ? trim : main);
        }
        var wing = Forms.Blade(1.15f, .1f, .05f, .2f, .27f, .22f, 0);
        Fan(ShoulderBlades, [-75, -48, 48, 75], wing, Paint.Snow, Paint.White);
    }

    private void Wool(int main, int trim)
    {
        for (int i = 0; i < 22; i++)
        {
            // Turning by the golden angle while climbing .048 a step keeps curls from lining up in
            // columns. The 22 of them cover heights from .9 to about 1.91, shifted slightly
            // backwards.
            var (sin, cos) = MathF.SinCos(i * Maths.GoldenAngle);
            var curl = Badge.Bead(.26f).Move(sin * .42f, .9f + i * .048f, cos * .4f - .06f);
            body.Add(curl, main, KnightSkin.Torso);
        }
        var tail = Badge.Bead(.22f).Move(0, .95f, -.8f);
        OnHips(tail, trim);
    }

    private void SnailShell(int main, int trim)
    {
        const float radius = .66f;
        var middle = V(0, 1.45f, -.95f);
        Vector3[] spiral = [.. Enumerable.Range(0, 12).Select(i =>
        {
            // The point starts straight behind the middle and tips further out by 8 degrees a
            // step, from 8 to 96, while the second rotation winds it round by 62. Both are
            // rotations, so its distance stays equal to the radius and the whorl lies on the
            // shell's surface.
            var outward = Vector3.Transform(V(0, 0, -radius), Maths.Euler(8 + i * 8, 0, 0));
            return middle + Vector3.Transform(outward, Maths.Euler(0, 0, i * 62));
        })];
        var shell = Badge.Bead(radius).Move(middle);
        var whorl = Forms.Strand(spiral, [.. spiral.Select(_ => .08f)], 1, middle, 4, 30, crease: 0);
        OnChest(shell, main);
        OnChest(whorl, trim);
    }

    private void LilyPad()
    {
        // With 20 samples the steps are about .31 radians, so only the one at half a turn falls
        // within .1 of it. That single point is pulled in to .15 and makes the notch at the
        // bottom.
        var notched = Badge.Around(20, turn => MathF.Abs(turn - MathF.PI) < .1f ? .15f : .95f);
        var pad = Forms.Loft(notched, (0, .06f), (1, .02f), (1, -.03f), (0, -.08f)).Turn(default, 25, 0, 0).Move(0, 1.35f, -.72f);
        var petal = Forms.Blade(.45f, .4f, .05f, .16f, 0);
        OnChest(pad, Paint.Lime);
        Fan(V(0, 1.45f, -.85f), [0, 60, 120, 180, 240, 300], petal, Paint.White, Paint.Cream);
    }

    private void Toadstools(int main, int trim)
    {
        (float X, float Y, float Size)[] toadstools = [(-.75f, 1.85f, .42f), (.7f, 1.6f, .34f), (0, 1.35f, .3f)];
        foreach (var (x, y, size) in toadstools)
        {
            var top = V(x, y, -1);
            // The stalk leaves the back near the middle, bends outwards and ends exactly at the
            // cap's position, so moving a toadstool in the table moves both.
            var stalk = Rope([V(x * .2f, y - .4f, -.3f), V(x * .8f, y - .35f, -.85f), top], .1f, .1f, .12f);
            var cap = Forms.Dome(size, size * .7f, 8).Move(top);
            var spot = Forms.Dome(size * .35f, size * .16f, 6).Move(top + V(0, size * .62f, 0));
            OnChest(stalk, Paint.Cream);
            OnChest(cap, main);
            OnChest(spot, trim);
        }
    }

    private void Vines(int colour)
    {
        Vector3[] vine = [V(.1f, 1.3f, -.4f), V(.6f, 1.45f, -.8f), V(1.15f, 1.9f, -.9f), V(1.05f, 2.3f, -.9f), V(.85f, 2.05f, -.9f)];
        var leaf = Forms.Blade(.95f, .15f, .03f, .1f, .3f, .22f, 0);
        OnBoth(Rope(vine, .08f, .08f, .07f, .05f, .02f), colour);
        Fan(V(0, 1.4f, -.7f), [-115, -35, 35, 115], leaf, colour, Paint.Lime);
    }

    private void WindingKey()
    {
        var shank = Rope([V(0, 1.6f, -.3f), V(0, 1.6f, -1.15f)], .08f, .08f);
        // One loop is shaped for the right side, and OnBoth supplies the other. Its centre is .38
        // from the middle and its radius .36, so the pair nearly meet at the shank.
        var loop = Forms.Tube(.36f, .36f, .12f, .17f, 12).Turn(default, 60, 0, 0).Move(.38f, 1.58f, -1.2f);
        OnChest(shank, Paint.Gold);
        OnBoth(loop, Paint.Gold);
    }

    private void Satchel(int trim)
    {
        var bag = Block(V(0, 1.45f, -.7f), V(.5f, .38f, .28f), .1f);
        var letter = Forms.Blade(.7f, .1f, .2f, .2f, .2f);
        body.Add(bag, Paint.Brown, KnightSkin.Chest, cell: .06f);
        Fan(V(0, 1.55f, -.75f), [-50, 5, 45], letter, Paint.White, trim);
    }

    private void Tanks()
    {
        // The profile is radius against height, already at the height of the back, so the move
        // only shifts it sideways and behind. At .3 from the middle with a radius of .27, the
        // mirrored pair stay .06 apart.
        var tank = Forms.Lathe([new(0, .9f), new(.27f, 1.02f), new(.27f, 1.85f), new(.08f, 2.05f), new(.1f, 2.15f)], 10).Move(.3f, 0, -.66f);
        OnBoth(tank, Paint.Yellow);
    }

    private void BackBow(int colour)
    {
        // An upright blade turned by -78 degrees lies almost flat towards +x, which is the
        // right-hand side that OnBoth expects.
        var loop = Forms.Blade(.9f, .25f, .08f, .26f, .4f, .34f).Turn(default, 0, 0, -78).Move(0, 1.3f, -.72f);
        var looseEnd = Forms.Blade(.8f, .2f, .06f, .14f, .18f);
        OnBoth(loop, colour);
        Fan(V(0, 1.3f, -.85f), [-155, 155], looseEnd, colour, colour);
    }

    private void Plumes(int main, int trim)
    {
        for (int i = -3; i <= 3; i++)
        {
            // The order of the turns matters: the plumes are first spread 24 degrees apart in an
            // upright plane, then the whole fan is tipped back by 58.
            var plume = Forms.Blade(1.6f, .15f, .05f, .12f, .22f, .28f, .2f, 0).Turn(default, 0, 0, i * 24).Turn(default, -58, 0, 0);
            // In C# the remainder keeps the sign, so odd plumes shift down by .03 on the negative
            // side and up by .03 on the positive one. Neighbours therefore do not lie in the same
            // place.
            OnHips(plume.Move(Rump + V(0, i % 2 * .03f, 0)), i % 2 == 0 ? main : trim);
        }
    }

    private void Rays(int trim)
    {
        // The turns leave out everything between -44 and 44 degrees, so the rays spread to the
        // sides and none stands up behind the head.
        var ray = Forms.Blade(1.65f, .2f, .08f, .17f, .22f, 0);
        Fan(ShoulderBlades, [-110, -88, -66, -44, 44, 66, 88, 110], ray, Paint.Gold, trim);
    }

    private void Shards(int trim)
    {
        var shard = Forms.Lathe([new(.06f, 0), new(.24f, 1.1f), new(0, 1.6f)], 4, crease: .97f);
        Fan(ShoulderBlades, [-100, -72, -45, 45, 72, 100], shard, trim, Paint.White);
    }

    private void Banners(int colour)
    {
        var pole = Rope([V(.15f, 1.3f, -.55f), V(1.3f, 2.75f, -.95f)], .04f, .04f);
        // The factor 1 - u shrinks the width to nothing, so the pennant narrows to a point at u =
        // 1. At u = 0 its edge runs down from near the pole's top, roughly along the pole.
        var pennant = Forms.Sheet(3, 1, .04f, (u, v) => V(1.28f - v * .45f * (1 - u) + u * .55f, 2.7f - v * .6f * (1 - u) - u * .7f, -.95f - u * .3f));
        OnBoth(pole, Paint.Gold);
        OnBoth(pennant, colour);
    }

    /// <summary>Copies of an upright piece, turned about a place on the back, in two colours by turns.</summary>
    private void Fan(Vector3 at, float[] turns, Solid piece, int even, int odd)
    {
        // Colours are counted from both ends towards the middle, so the left and right halves
        // match. With six turns the counts are 0, 1, 2, 2, 1, 0. Plain alternation would give the
        // two outermost pieces different colours. List the turns in order from one side to the
        // other for this to hold.
        foreach (var (i, turn) in turns.Index())
            OnChest(piece.Turn(default, 0, 0, turn).Move(at), Math.Min(i, turns.Length - 1 - i) % 2 == 0 ? even : odd);
    }

    private void OnHips(Solid piece, Dye paint) => body.Add(piece, paint, KnightSkin.Hips);
    private void OnChest(Solid piece, Dye paint) => body.Add(piece, paint, KnightSkin.Chest);
    /// <summary>
    /// Takes a piece already placed on the right, joins it with its mirror image and adds both as
    /// one solid. A piece that crosses the middle would overlap its own copy.
    /// </summary>
    private void OnBoth(Solid right, int colour) => OnChest(right + right.Flip(), colour);

    /// <summary>
    /// A final width of 0 ends the rope in a point. The detail along it grows with the number of
    /// path points, so longer paths stay as smooth as short ones.
    /// </summary>
    private static Solid Rope(Vector3[] path, params float[] widths) => Forms.Strand(path, widths, 1, V(6, 0, -9), 7, path.Length * 2, crease: .1f);
}
