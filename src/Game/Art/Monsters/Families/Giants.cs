using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Modelling;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Those for whom it takes a whole clan. The Great Achoo also ends every first dream.</summary>
internal static class Giants
{
    /// <summary>What tells one giant from another.</summary>
    private sealed record Build(int Skin, int Cloth, int Hair)
    {
        public float Nose { get; init; } = .34f;
        public float Beard { get; init; }
        public bool HasBun { get; init; }
        public bool IsIcy { get; init; }
        public FaceDesign Face { get; init; } = new();
    }

    public static MonsterDesign? Design(int number) => number switch
    {
        1100 => Raise(new(0xe8a078, 0xffc83a, 0x4a3444) { Nose = .3f, Face = new(Eyes.Bead, Mouth.Smile) { Scowl = .2f } }, f => Stripes(f)),
        1101 => Raise(new(0x8a9ad0, 0x4a3f88, 0xf0e8ff) { Beard = 1.0f, Face = new(Eyes.Moon, Mouth.Frown) { Scowl = .7f } }, f => Storm(f)),
        1102 => Raise(
            new(0xf0c8b8, 0x7ab8e8, 0xfafcff) { HasBun = true, Nose = .28f, Face = new(Eyes.Moon, Mouth.Grin) { Scowl = .35f, Droop = .3f } },
            f => f.Scarf(V(0, 2.2f, .1f), 1.02f, 0xe8506a)),
        1103 => Raise(
            new(0xf0b090, 0x5aa88a, 0xc8703a) { Nose = .62f, Face = new(Eyes.Moon, Mouth.Open) { Scowl = -.2f, Droop = .34f, Blush = 0xff7a6a } }, f => Cold(f)),
        1122 => Raise(
            new(0xa8c8f0, 0x3a5ab0, 0xe8f8ff) { Beard = 1.5f, IsIcy = true, Face = new(Eyes.Moon, Mouth.None) { Scowl = .6f, Iris = 0xb8f4ff } }, _ => { }),
        1123 => Raise(
            new(0xd8c88a, 0x8a4a5a, 0xd8c88a) { Nose = .01f, Face = new(Eyes.Cyclops, Mouth.Line) { Scowl = 0, Droop = .02f, EyeSize = .56f, EyeY = .14f, MouthY = -.66f } },
            f => Egg(f)),
        _ => null,
    };

    private static MonsterDesign Raise(Build b, Action<Figure> extra) => Bosses.Master(b.Cloth, 0, f =>
    {
        int deep = Dye.Mix(b.Skin, 0x3a2a68, .4f), dark = Dye.Mix(b.Cloth, 0x1f1a48, .5f);
        f.Add(
            Clay.Melt(.5f, Ball(V(0, 1.35f, 0), V(1.4f, 1.05f, 1.1f)), Ball(V(0, 2.05f, -.05f), V(1.3f, .62f, .85f))),
            Dye.Fade(dark, b.Cloth, V(0, .4f, 0), V(0, 2, 0)), Joint.Heart)
            .Face(0, 3.1f, 1.15f)
            .Skin(
                Clay.Melt(.3f, Ball(V(0, 3.2f, .15f), V(1.12f, .98f, .95f)), Ball(V(0, 2.6f, .3f), V(1.0f, .5f, .78f))),
                Dye.Fade(deep, b.Skin, V(0, 2.1f, 0), V(0, 3.2f, 0)), Joint.Head)
            .Pair(Ball(V(1.12f, 3.1f, .1f), V(.2f, .32f, .24f)), b.Skin, Joint.Head)
            .Pair(Clay.Melt(.2f, Limb(V(1.2f, 2.2f, 0), V(1.9f, 1.45f, .2f), .44f, .38f)), b.Cloth, Joint.ArmR)
            .Pair(Clay.Melt(.15f, Ball(V(2.1f, 1.0f, .38f), V(.52f, .52f, .5f)), Ball(V(1.72f, .95f, .78f), .24f)), b.Skin, Joint.HandR)
            .Pair(Clay.Melt(.2f, Limb(V(.65f, .75f, 0), V(.72f, .35f, .05f), .48f, .42f)), dark, Joint.LegR)
            .Pair(Ball(V(.78f, .22f, .35f), V(.5f, .26f, .7f)), 0x5a3a44, Joint.LegR);
        if (b.Nose > .05f) f.Add(Ball(V(0, 2.95f, 1.1f + b.Nose * .4f), V(1, .86f, .9f) * b.Nose), Dye.Mix(b.Skin, 0xff5a4a, b.Nose > .5f ? .7f : .35f), Joint.Jaw);
        if (b.Nose > .05f && !b.HasBun)
            for (int i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i * 32 - 128 + 180) * Maths.Degrees);
                f.Add(
                    Forms.Strand(
                        [V(sin * .75f, 3.9f, cos * .6f), V(sin * 1.2f, 3.75f, cos * 1.0f), V(sin * 1.35f, 3.2f, cos * 1.15f)], [.4f, .42f, 0], .5f, V(0, 3, 0), 6, 5),
                    b.Hair, Joint.Head);
            }
        if (b.HasBun) f.Add(
            Clay.Melt(.1f, Ball(V(0, 3.65f, -.12f), V(1.15f, .72f, .95f)), Ball(V(0, 4.4f, -.15f), .5f)), Dye.Fade(0xb8c0e8, b.Hair, V(0, 3.2f, 0), V(0, 4.2f, 0)),
            Joint.Head);
        if (b.Beard > 0)
            for (int i = -3; i <= 3; i++)
                f.Add(
                    Forms.Strand(
                        [V(i * .3f, 2.62f + .06f * i * i, 1.0f - .05f * i * i), V(i * .32f, 2.1f, 1.42f - .06f * i * i), V(i * .22f, 2.5f - b.Beard - .25f * (3 - MathF.Abs(i)), 1.4f)],
                        [.28f, .32f, 0], .6f, V(0, 2, -1), 6, 5),
                    b.IsIcy ? Dye.Fade(0x7ab0f8, 0xffffff, V(0, 1, 0), V(0, 2.6f, 0)) : b.Hair, Joint.Jaw);
        extra(f);
    }, default, 0) with
    {
        Face = b.Face with { Size = 512, Lid = Dye.Mix(b.Skin, 0x3a2a58, .5f), EyeSize = b.Face.Eyes == Eyes.Cyclops ? b.Face.EyeSize : .24f, Apart = .38f, EyeY = b.Face.Eyes == Eyes.Cyclops ? b.Face.EyeY : .22f, MouthY = b.Face.Eyes == Eyes.Cyclops ? b.Face.MouthY : -.46f, MouthSize = .36f },
        Temper = new(Walk.March, b.Nose > .5f ? Blow.Spit : Blow.Throw) { Softness = .6f, Weight = 2.6f, Sway = .7f },
        Heart = new(0, .8f, 0),
        Head = new(0, 2.3f, 0),
        Jaw = new(0, 2.95f, .9f),
        Tip = new(0, 3.9f, 0),
        Arm = new(1.2f, 2.2f, 0),
        Hand = new(1.95f, 1.35f, .22f),
        Leg = new(.65f, .8f, 0),
        FirePoints = (Joint.Jaw, Joint.HandR),
    };

    /// <summary>A jersey like a bee's, feelers and two small wings that bear nothing.</summary>
    private static void Stripes(Figure f)
    {
        for (int i = 0; i < 2; i++) f.Add(Ring(V(0, 1.1f + i * .55f, 0), 1.28f - .02f * i, .2f, .9f), 0x3a2a44, Joint.Heart);
        f.Pair(Forms.Strand([V(.35f, 4.05f, .2f), V(.6f, 4.6f, .3f), V(.95f, 4.75f, .5f)], [.07f, .06f, .05f], 1, V(0, 4, 0), 5, 4), 0x3a2a44, Joint.Tip)
            .Pair(Ball(V(1.0f, 4.76f, .52f), .17f), 0xffc83a, Joint.Tip)
            .Pair(Forms.Strand([V(.5f, 2.2f, -.7f), V(1.3f, 2.9f, -1.2f), V(1.9f, 3.1f, -1.5f)], [.2f, .6f, .1f], .14f, V(1, 2, 4), 7, 6), 0xe8f4ff, Joint.Heart);
    }

    private static void Storm(Figure f)
    {
        f.Add(
            Clay.Melt(
                .15f, Ball(V(0, 4.35f, 0), V(1.1f, .5f, .8f)), Ball(V(.8f, 4.25f, .1f), V(.62f, .4f, .6f)), Ball(V(-.85f, 4.28f, .05f), V(.66f, .42f, .6f)),
                Ball(V(.2f, 4.75f, -.1f), V(.62f, .46f, .55f))),
            Dye.Fade(0x4a3f88, 0xb0a8e8, V(0, 3.9f, 0), V(0, 4.9f, 0)), Joint.Tip);
        f.Pair(
            Plate([new(.1f, .6f), new(-.3f, -.05f), new(0, -.02f), new(-.15f, -.65f), new(.34f, .12f), new(.05f, .1f), new(.32f, .6f)], .08f).Move(.85f, 3.75f, .75f),
            0xffe04a, Joint.Tip)
            .Pair(Ball(V(.74f, .78f, .38f), V(.32f, .32f, .26f)), 0xffcf4a, Joint.LegR);
    }

    /// <summary>A thermometer, a scarf, a handkerchief: he should be in bed.</summary>
    private static void Cold(Figure f) => f.Scarf(V(0, 2.25f, .1f), 1.0f, 0xe8406a)
        .Nightcap(V(0, 3.95f, 0), .85f, 0x6a7ad8, Joint.Head)
        .Add(Limb(V(.3f, 2.5f, 1.05f), V(.95f, 2.72f, 1.75f), .07f, .07f), 0xf8fcff, Joint.Head).Add(Ball(V(.98f, 2.73f, 1.78f), .12f), 0xff3a4a, Joint.Head)
        .Add(Forms.Sheet(5, 4, .05f, (u, v) => V(-2.5f + u * 1.0f, 1.1f - v * .95f, .85f + .12f * MathF.Sin(u * 9))), 0xffffff, Joint.HandL);

    /// <summary>An egg in its cup, with one eye that never shuts.</summary>
    private static void Egg(Figure f) => f
        .Add(Ball(V(0, 3.45f, 0), V(1.02f, 1.25f, .9f)), Dye.Fade(0xd8c88a, 0xfff8e0, V(0, 2.5f, 0), V(0, 4.2f, 0)), Joint.Head)
        .Add(Forms.Lathe([new(1.05f, 0), new(1.35f, .42f), new(1.28f, .46f), new(.98f, .1f)], 12, ring: true).Move(0, 2.1f, .1f), 0xe86a5a, Joint.Head);
}
