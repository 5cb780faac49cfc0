using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Monsters;

/// <summary>What monsters put on when they rise in rank. A place is where the thing sits, a size the half width of what it sits on.</summary>
internal static class Wardrobe
{
    private const int Night = 0x4a3566, Gold = Paint.Gold, Ruby = Paint.Berry;

    /// <summary>What suits any family: a ribbon, a bowler, a top hat, a crown.</summary>
    public static Figure Rank(this Figure f, int form, Vector3 at, float size, Joint joint = Joint.Head) => form switch
    {
        1 => f.Ribbon(at, size * .55f, 0xff5a8a, joint),
        2 => f.Bowler(at, size, Night, joint),
        3 => f.TopHat(at, size * .8f, Night, joint),
        4 => f.Crown(at, size * .8f, joint),
        _ => f,
    };

    public static Figure Crown(this Figure f, Vector3 at, float r, Joint joint = Joint.Head, int jewel = Ruby)
    {
        f.Add(Forms.Tube(r, r * 1.12f, r * .5f, r * .16f, 15).Move(at.X, at.Y, at.Z), Gold, joint);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 5f * MathF.Tau);
            var foot = at + V(sin * r * 1.04f, r * .42f, cos * r * 1.04f);
            f.Add(
                Forms.Lathe([new(r * .3f, 0), new(r * .16f, r * .4f), new(0, r * .74f)], 5, depth: .6f).Turn(default, 0, i * 72, 0).Stand(foot, V(sin * .2f, 1, cos * .2f)),
                Gold, joint);
            f.Add(Bead(foot + V(sin * .16f, .78f, cos * .16f) * r, r * .14f), jewel, joint);
        }
        return f;
    }

    public static Figure TopHat(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head) => f
        .Add(Forms.Lathe(
            [new(0, 0), new(r * 1.5f, 0), new(r * 1.56f, .08f * r), new(r * 1.45f, .14f * r), new(r * .86f, .16f * r), new(r * .84f, .9f * r), new(r * 1.02f, 1.75f * r), new(r * .94f, 1.84f * r), new(0, 1.84f * r)],
            16)
            .Turn(default, -6, 0, -9).Move(at.X, at.Y, at.Z), colour, joint)
        .Add(Forms.Tube(r * .9f, r * .9f, r * .3f, r * .1f, 16).Move(0, r * .16f, 0).Turn(default, -6, 0, -9).Move(at.X, at.Y, at.Z), Ruby, joint);

    public static Figure Bowler(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head) => f
        .Add(Forms.Lathe(
            [new(0, 0), new(r * 1.05f, .05f * r), new(r * 1.2f, .2f * r), new(r * 1.12f, .24f * r), new(r * .8f, .12f * r), new(r * .78f, .5f * r), new(r * .56f, .82f * r), new(0, .94f * r)],
            16)
            .Turn(default, -8, 0, 8).Move(at.X, at.Y, at.Z), colour, joint)
        .Add(Forms.Tube(r * .83f, r * .82f, r * .16f, r * .08f, 16).Move(0, r * .14f, 0).Turn(default, -8, 0, 8).Move(at.X, at.Y, at.Z), Gold, joint);

    public static Figure Ribbon(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head)
    {
        var loop = Ball(at + V(r * .85f, r * .1f, 0), V(r * .8f, r * .55f, r * .3f)).Turn(at, 0, 0, 14).Cut(Ball(at + V(r * 1f, r * .14f, r * .34f), V(r * .5f, r * .26f, r * .18f)), r * .1f);
        return f.Add(loop, colour, joint)
            .Add(
                new Clay(p => loop.At(p with { X = 2 * at.X - p.X }), loop.Low with { X = 2 * at.X - loop.High.X }, loop.High with { X = 2 * at.X - loop.Low.X }),
                colour, joint)
            .Add(Bead(at, r * .34f), Dye.Mix(colour, Paint.Blank, .35f), joint);
    }

    /// <summary>Droops to one side and ends in a bobble.</summary>
    public static Figure Nightcap(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Head, Joint end = Joint.Tip) => f
        .Add(
            Forms.Strand(
                [at, at + V(.1f, .75f, -.1f) * r, at + V(.75f, 1.35f, -.25f) * r, at + V(1.55f, 1f, -.2f) * r, at + V(1.8f, .3f, -.1f) * r],
                [r, r * .86f, r * .5f, r * .28f, r * .16f], 1, at + V(0, 0, 3), 10, 8),
            Dye.Fade(colour, Dye.Mix(colour, Paint.Blank, .35f), at, at + V(1.8f * r, 0, 0)), joint)
        .Add(Forms.Tube(r * 1.08f, r * 1.08f, r * .3f, r * .2f, 14).Move(at.X, at.Y - r * .1f, at.Z), Paint.Cream, joint)
        .Add(Bead(at + V(1.82f, .1f, -.1f) * r, r * .3f), Paint.Cream, joint);

    public static Figure Cone(this Figure f, Vector3 at, float r, float height, int colour, int bobble, Joint joint = Joint.Head) => f
        .Add(
            Forms.Lathe([new(0, 0), new(r, 0), new(r * .55f, height * .45f), new(0, height)], 12).Turn(default, -4, 0, -8).Move(at.X, at.Y, at.Z),
            Dye.Fade(colour, Dye.Mix(colour, Paint.Blank, .4f), at, at + V(0, height, 0)), joint)
        .Add(Bead(at + Vector3.Transform(V(0, height, 0), Maths.Euler(-4, 0, -8)), r * .3f), bobble, joint);

    public static Figure JesterCap(this Figure f, Vector3 at, float r, int left, int right, Joint joint = Joint.Head)
    {
        foreach (var (side, colour) in (ReadOnlySpan<(int, int)>)[(-1, left), (1, right)])
            f.Add(
                Forms.Strand(
                    [at + V(side * .3f, -.1f, 0) * r, at + V(side * .9f, .75f, 0) * r, at + V(side * 1.6f, .75f, 0) * r, at + V(side * 1.85f, .15f, 0) * r],
                    [r * .8f, r * .62f, r * .34f, r * .1f], 1, at + V(0, 0, 3), 9, 7),
                colour, joint)
                .Add(Bead(at + V(side * 1.88f, 0, 0) * r, r * .24f), Gold, joint);
        return f.Add(Forms.Tube(r * 1.02f, r * 1.02f, r * .3f, r * .2f, 14).Move(at.X, at.Y - r * .2f, at.Z), Gold, joint);
    }

    public static Figure CaptainsHat(this Figure f, Vector3 at, float r, Joint joint = Joint.Head) => f
        .Add(
            Forms.Lathe([new(0, 0), new(r * .9f, 0), new(r * .92f, .4f * r), new(r * 1.3f, .62f * r), new(r * 1.22f, .8f * r), new(0, .86f * r)], 16).Turn(default, -8, 0, 0).Move(at.X, at.Y, at.Z),
            Paint.White, joint)
        .Add(Forms.Tube(r * .96f, r * .97f, r * .32f, r * .1f, 16).Turn(default, -8, 0, 0).Move(at.X, at.Y + .04f * r, at.Z), Paint.Navy, joint)
        .Add(Ball(at + V(0, -.02f, .82f) * r, V(.72f, .07f, .46f) * r).Turn(at, 12, 0, 0), Paint.Pitch, joint)
        .Add(
            Forms.Loft(Forms.Star(5, r * .26f, r * .13f), (0, .1f * r), (1, .04f * r), (1, -.04f * r)).Turn(default, -8, 0, 0).Move(at.X, at.Y + .3f * r, at.Z + r * 1f),
            Gold, joint);

    public static Figure Helmet(this Figure f, Vector3 at, float r, int plume, Joint joint = Joint.Head) => f
        .Add(Forms.Dome(r * 1.1f, r * 1.05f, 14).Move(at.X, at.Y, at.Z), Dye.Fade(0x8a96b8, Paint.Snow, at, at + V(0, r, 0)), joint)
        .Add(Forms.Tube(r * 1.14f, r * 1.14f, r * .22f, r * .12f, 14).Move(at.X, at.Y - .02f, at.Z), Gold, joint)
        .Add(
            Forms.Strand([at + V(0, .8f, .3f) * r, at + V(0, 1.5f, .2f) * r, at + V(0, 1.6f, -.6f) * r, at + V(0, 1f, -1.3f) * r], [r * .12f, r * .3f, r * .34f, 0], .6f, at + V(0, 0, -.4f) * r, 7, 6),
            plume, joint);

    public static Figure Mortarboard(this Figure f, Vector3 at, float r, Joint joint = Joint.Head) => f
        .Add(Forms.Dome(r * .9f, r * .5f, 12).Move(at.X, at.Y, at.Z), Night, joint)
        .Add(Block(at + V(0, .56f, 0) * r, V(1.25f, .07f, 1.25f) * r, .03f).Turn(at, 4, 40, -6), Paint.Dusk, joint)
        .Add(
            Forms.Strand([at + V(0, .66f, 0) * r, at + V(.8f, .6f, .5f) * r, at + V(1f, -.1f, .62f) * r], [.06f * r, .05f * r, .12f * r], 1, at + V(0, 9, 0), 5, 4),
            Gold, joint);

    public static Figure Scarf(this Figure f, Vector3 at, float r, int colour, Joint joint = Joint.Heart) => f
        .Add(Ring(at, r, r * .2f, .8f), colour, joint, cell: .09f)
        .Add(
            Forms.Strand([at + V(.45f * r, -.05f, .95f * r), at + V(.6f * r, -.5f * r, 1.08f * r), at + V(.5f * r, -1f * r, 1.04f * r)], [r * .16f, r * .22f, r * .24f], .35f, at, 6, 4),
            Dye.Mix(colour, Paint.Ink, .15f), joint);

    /// <summary>Hangs from the shoulders down the back.</summary>
    public static Figure Cape(this Figure f, Vector3 at, float half, float length, int colour, Joint joint = Joint.Heart) => f
        .Add(Forms.Sheet(8, 6, .06f, (u, v) =>
        {
            float side = (u - .5f) * 2, wide = half * (.75f + .5f * v);
            return at + V(side * wide, -length * v, -half * .5f * (1 - side * side) - .35f * v * half - .07f * MathF.Cos(side * 8) * v);
        }), Dye.Fade(colour, Dye.Mix(colour, Paint.Dusk, .45f), at, at - V(0, length, 0)), joint)
        .Add(Forms.Strand([at + V(-half * .8f, 0, 0), at + V(0, .04f, -half * .5f), at + V(half * .8f, 0, 0)], [.13f, .2f, .13f], 1, at, 6, 5), Paint.Ivory, joint);

    private static Clay Bead(Vector3 at, float r) => Ball(at, r);
}
