/*
 * Adds hats, ribbons, scarves and capes to a Figure, each as a few coloured shapes tied to the
 * joint that carries them. Rank picks one by form and leaves form 0, or a form above 4, bare; the
 * other methods can also be called directly, and all return the figure they were given, so that
 * calls can be chained. Shapes built around the origin are turned first and moved to their place
 * afterwards, because the turn is about the origin; shapes built in place are turned about that
 * place instead.
 */
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Monsters;

/// <summary>What monsters put on when they rise in rank. A place is where the thing sits, a size the half width of what it sits on.</summary>
internal static class Wardrobe
{
    /// <summary>The usual colours of a hat, a ribbon and a helmet.</summary>
    public const int Felt = 0x4a3566, Satin = 0xff5a8a, Armour = 0x8a96b8;
    private const int Ruby = Paint.Berry;

    /// <summary>What suits any family: a ribbon, a bowler, a top hat, a crown.</summary>
    public static Figure Rank(this Figure f, int form, Vector3 at, float size, Joint joint = Joint.Head) => form switch
    {
        1 => f.Ribbon(at, size * .55f, Satin, joint),
        2 => f.Bowler(at, size, Felt, joint),
        3 => f.TopHat(at, size * .8f, Felt, joint),
        4 => f.Crown(at, size * .8f, joint),
        _ => f,
    };

    public static Figure Crown(this Figure f, Vector3 at, float r, Joint joint = Joint.Head, int jewel = Ruby)
    {
        var band = Forms.Tube(r, r * 1.12f, r * .5f, r * .16f, 15).Move(at.X, at.Y, at.Z);
        f.Add(band, Paint.Gold, joint);
        for (int i = 0; i < 5; i++)
        {
            // The first point stands straight ahead, at +Z, and the rest follow at steps of 72
            // degrees.
            var (sin, cos) = MathF.SinCos(i / 5f * MathF.Tau);
            var foot = at + V(sin * r * 1.04f, r * .42f, cos * r * 1.04f);
            Vector2[] pointProfile = [new(r * .3f, 0), new(r * .16f, r * .4f), new(0, r * .74f)];
            // The turn of i * 72 repeats the angle above in degrees, so that each flattened point
            // faces outward from its own spot. A different number of points needs a new step here
            // as well as in the loop.
            var point = Forms.Lathe(pointProfile, 5, depth: .6f).Turn(default, 0, i * 72, 0).Stand(foot, V(sin * .2f, 1, cos * .2f));
            // Sits at .78 r above the foot, a little over the .74 r of the point, and so covers
            // its tip.
            var gem = Ball(foot + V(sin * .16f, .78f, cos * .16f) * r, r * .14f);
            f.Add(point, Paint.Gold, joint);
            f.Add(gem, jewel, joint);
        }

        return f;
    }

    public static Figure TopHat(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head)
    {
        // Distance from the axis, then height. The outline starts and ends on the axis, which
        // closes the hat below and above; in between it runs out to the brim, back to the wall at
        // .86 r and up to a wider top.
        Vector2[] hatProfile =
        [
            new(0, 0), new(r * 1.5f, 0), new(r * 1.56f, .08f * r), new(r * 1.45f, .14f * r), new(r * .86f, .16f * r),
            new(r * .84f, .9f * r), new(r * 1.02f, 1.75f * r), new(r * .94f, 1.84f * r), new(0, 1.84f * r),
        ];
        var hat = Forms.Lathe(hatProfile, 16).Turn(default, -6, 0, -9).Move(at.X, at.Y, at.Z);
        // Lifted onto the brim before the turn, and turned by the same angles as the hat, so that
        // it leans along with it. At .9 r it lies just outside the wall.
        var band = Forms.Tube(r * .9f, r * .9f, r * .3f, r * .1f, 16).Move(0, r * .16f, 0).Turn(default, -6, 0, -9).Move(at.X, at.Y, at.Z);
        f.Add(hat, colour, joint);
        f.Add(band, Ruby, joint);
        return f;
    }

    public static Figure Bowler(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head)
    {
        // The brim rises to .24 r and dips to .12 r where it meets the crown, which gives it a
        // curled edge.
        Vector2[] hatProfile =
        [
            new(0, 0), new(r * 1.05f, .05f * r), new(r * 1.2f, .2f * r), new(r * 1.12f, .24f * r),
            new(r * .8f, .12f * r), new(r * .78f, .5f * r), new(r * .56f, .82f * r), new(0, .94f * r),
        ];
        var hat = Forms.Lathe(hatProfile, 16).Turn(default, -8, 0, 8).Move(at.X, at.Y, at.Z);
        var band = Forms.Tube(r * .83f, r * .82f, r * .16f, r * .08f, 16).Move(0, r * .14f, 0).Turn(default, -8, 0, 8).Move(at.X, at.Y, at.Z);
        f.Add(hat, colour, joint);
        f.Add(band, Paint.Gold, joint);
        return f;
    }

    public static Figure Ribbon(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head)
    {
        var loop = Ball(at + V(r * .85f, r * .1f, 0), V(r * .8f, r * .55f, r * .3f))
            .Turn(at, 0, 0, 14)
            .Cut(Ball(at + V(r * 1f, r * .14f, r * .34f), V(r * .5f, r * .26f, r * .18f)), r * .1f);
        // Mirrors x in the upright plane through the middle of the ribbon: with the middle at 1,
        // 1.3 becomes .7.
        float Across(float x) => 2 * at.X - x;
        // Asks the first loop for its value at the mirrored point, so the cut is mirrored too. The
        // bounds trade places: .1 to 1.7 about 0 becomes -1.7 to -.1, and without the swap Low
        // would lie above High.
        var otherLoop = new Clay(
            p => loop.At(p with { X = Across(p.X) }),
            loop.Low with { X = Across(loop.High.X) },
            loop.High with { X = Across(loop.Low.X) });
        var knot = Ball(at, r * .34f);
        f.Add(loop, colour, joint);
        f.Add(otherLoop, colour, joint);
        f.Add(knot, Dye.Mix(colour, Paint.Blank, .35f), joint);
        return f;
    }

    /// <summary>Droops to one side and ends in a bobble.</summary>
    public static Figure Nightcap(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head)
    {
        // Needs one width in the strand below for each point here.
        Vector3[] capPath = [at, at + V(.1f, .75f, -.1f) * r, at + V(.75f, 1.35f, -.25f) * r, at + V(1.55f, 1f, -.2f) * r, at + V(1.8f, .3f, -.1f) * r];
        var cap = Forms.Strand(capPath, [r, r * .86f, r * .5f, r * .28f, r * .16f], 1, at + V(0, 0, 3), 10, 8);
        var brim = Forms.Tube(r * 1.08f, r * 1.08f, r * .3f, r * .2f, 14).Move(at.X, at.Y - r * .1f, at.Z);
        var bobble = Ball(at + V(1.82f, .1f, -.1f) * r, r * .3f);
        // Fades sideways along X, since the cap droops that way and its end hangs lower than its
        // top.
        f.Add(cap, Dye.Fade(colour, Dye.Mix(colour, Paint.Blank, .35f), at, at + V(1.8f * r, 0, 0)), joint);
        f.Add(brim, Paint.Cream, joint);
        f.Add(bobble, Paint.Cream, joint);
        return f;
    }

    public static Figure Cone(this Figure f, Vector3 at, float r, float height, int colour, int bobble, Joint joint = Joint.Head)
    {
        var cone = Forms.Lathe([new(0, 0), new(r, 0), new(r * .55f, height * .45f), new(0, height)], 12).Turn(default, -4, 0, -8).Move(at.X, at.Y, at.Z);
        // Must use the same angles as the cone's turn, or the bobble leaves the tip. The height is
        // a length of its own and does not grow with r.
        var tip = Ball(at + Vector3.Transform(V(0, height, 0), Maths.Euler(-4, 0, -8)), r * .3f);
        f.Add(cone, Dye.Fade(colour, Dye.Mix(colour, Paint.Blank, .4f), at, at + V(0, height, 0)), joint);
        f.Add(tip, bobble, joint);
        return f;
    }

    public static Figure JesterCap(this Figure f, Vector3 at, float r, int left, int right, Joint joint = Joint.Head)
    {
        // The side flips only X, so the two horns are mirror images; the left colour goes to
        // negative X.
        foreach (var (side, colour) in (ReadOnlySpan<(int, int)>)[(-1, left), (1, right)])
        {
            Vector3[] hornPath =
            [
                at + V(side * .3f, -.1f, 0) * r, at + V(side * .9f, .75f, 0) * r,
                at + V(side * 1.6f, .75f, 0) * r, at + V(side * 1.85f, .15f, 0) * r,
            ];
            var horn = Forms.Strand(hornPath, [r * .8f, r * .62f, r * .34f, r * .1f], 1, at + V(0, 0, 3), 9, 7);
            var bell = Ball(at + V(side * 1.88f, 0, 0) * r, r * .24f);
            f.Add(horn, colour, joint);
            f.Add(bell, Paint.Gold, joint);
        }

        var band = Forms.Tube(r * 1.02f, r * 1.02f, r * .3f, r * .2f, 14).Move(at.X, at.Y - r * .2f, at.Z);
        f.Add(band, Paint.Gold, joint);
        return f;
    }

    public static Figure CaptainsHat(this Figure f, Vector3 at, float r, Joint joint = Joint.Head)
    {
        Vector2[] capProfile = [new(0, 0), new(r * .9f, 0), new(r * .92f, .4f * r), new(r * 1.3f, .62f * r), new(r * 1.22f, .8f * r), new(0, .86f * r)];
        var cap = Forms.Lathe(capProfile, 16).Turn(default, -8, 0, 0).Move(at.X, at.Y, at.Z);
        var band = Forms.Tube(r * .96f, r * .97f, r * .32f, r * .1f, 16).Turn(default, -8, 0, 0).Move(at.X, at.Y + .04f * r, at.Z);
        // Already stands in its place, so it turns about the hat's place rather than the origin.
        var peak = Ball(at + V(0, -.02f, .82f) * r, V(.72f, .07f, .46f) * r).Turn(at, 12, 0, 0);
        var badge = Forms.Loft(Forms.Star(5, r * .26f, r * .13f), (0, .1f * r), (1, .04f * r), (1, -.04f * r))
            .Turn(default, -8, 0, 0)
            .Move(at.X, at.Y + .3f * r, at.Z + r * 1f);
        f.Add(cap, Paint.White, joint);
        f.Add(band, Paint.Navy, joint);
        f.Add(peak, Paint.Pitch, joint);
        f.Add(badge, Paint.Gold, joint);
        return f;
    }

    public static Figure Helmet(this Figure f, Vector3 at, float r, int plume, Joint joint = Joint.Head)
    {
        var bowl = Forms.Dome(r * 1.1f, r * 1.05f, 14).Move(at.X, at.Y, at.Z);
        // This drop is a fixed length and does not scale with r.
        var rim = Forms.Tube(r * 1.14f, r * 1.14f, r * .22f, r * .12f, 14).Move(at.X, at.Y - .02f, at.Z);
        Vector3[] featherPath = [at + V(0, .8f, .3f) * r, at + V(0, 1.5f, .2f) * r, at + V(0, 1.6f, -.6f) * r, at + V(0, 1f, -1.3f) * r];
        var feather = Forms.Strand(featherPath, [r * .12f, r * .3f, r * .34f, 0], .6f, at + V(0, 0, -.4f) * r, 7, 6);
        f.Add(bowl, Dye.Fade(Armour, Paint.Snow, at, at + V(0, r, 0)), joint);
        f.Add(rim, Paint.Gold, joint);
        f.Add(feather, plume, joint);
        return f;
    }

    public static Figure Mortarboard(this Figure f, Vector3 at, float r, Joint joint = Joint.Head)
    {
        var cap = Forms.Dome(r * .9f, r * .5f, 12).Move(at.X, at.Y, at.Z);
        // Turned 40 degrees about the upright, which brings a corner of the square within 5
        // degrees of straight ahead.
        var board = Block(at + V(0, .56f, 0) * r, V(1.25f, .07f, 1.25f) * r, .03f).Turn(at, 4, 40, -6);
        Vector3[] tasselPath = [at + V(0, .66f, 0) * r, at + V(.8f, .6f, .5f) * r, at + V(1f, -.1f, .62f) * r];
        var tassel = Forms.Strand(tasselPath, [.06f * r, .05f * r, .12f * r], 1, at + V(0, 9, 0), 5, 4);
        f.Add(cap, Felt, joint);
        f.Add(board, Paint.Dusk, joint);
        f.Add(tassel, Paint.Gold, joint);
        return f;
    }

    public static Figure Scarf(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Heart)
    {
        var collar = Ring(at, r, r * .2f, .8f);
        Vector3[] looseEndPath = [at + V(.45f * r, -.05f, .95f * r), at + V(.6f * r, -.5f * r, 1.08f * r), at + V(.5f * r, -1f * r, 1.04f * r)];
        var looseEnd = Forms.Strand(looseEndPath, [r * .16f, r * .22f, r * .24f], .35f, at, 6, 4);
        f.Add(collar, colour, joint, cell: .09f);
        f.Add(looseEnd, Dye.Mix(colour, Paint.Ink, .15f), joint);
        return f;
    }

    /// <summary>Hangs from the shoulders down the back.</summary>
    public static Figure Cape(this Figure f, Vector3 at, float half, float length, int colour, Joint joint = Joint.Heart)
    {
        var cloth = Forms.Sheet(8, 6, .06f, (u, v) =>
        {
            // Runs from -1 at one edge to 1 at the other; the cloth widens from .75 of the half
            // width at the shoulders to 1.25 at the hem.
            float side = (u - .5f) * 2, wide = half * (.75f + .5f * v);
            // The middle hangs back by half the half width and the edges not at all, so the cloth
            // bends round the back. The slant and the folds grow with v and vanish at the top,
            // where the collar lies.
            return at + V(side * wide, -length * v, -half * .5f * (1 - side * side) - .35f * v * half - .07f * MathF.Cos(side * 8) * v);
        });
        // Follows the top edge of the cloth, from side to side by way of the same depth at the
        // back, and hides that edge.
        var collar = Forms.Strand([at + V(-half * .8f, 0, 0), at + V(0, .04f, -half * .5f), at + V(half * .8f, 0, 0)], [.13f, .2f, .13f], 1, at, 6, 5);
        f.Add(cloth, Dye.Fade(colour, Dye.Mix(colour, Paint.Dusk, .45f), at, at - V(0, length, 0)), joint);
        f.Add(collar, Paint.Ivory, joint);
        return f;
    }
}
