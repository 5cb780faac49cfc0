using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>What comes over the horizon, drops something and leaves.</summary>
internal static class Flyers
{
    private static readonly Temper drift = new(Walk.Glide, Blow.Spit) { Softness = .8f, Sway = 1.8f, Height = 2, Flap = 32 };

    public static MonsterDesign Pancake() => new(0xf0b85a, f =>
    {
        for (int i = 0; i < 3; i++)
            f.Add(
                Drum(V(.08f * (i - 1), 1.05f + i * .34f, .06f * (i % 2)), 1.5f - .06f * i, .2f, .18f),
                Dye.Fade(Paint.Copper, Paint.Straw, V(0, .9f + i * .34f, 0), V(0, 1.25f + i * .34f, 0)), Joint.Heart);
        f.Add(
            Clay.Melt(
                .2f, Drum(V(0, 2.0f, 0), 1.05f, .1f, .09f), Limb(V(.7f, 2.0f, 1.05f), V(.75f, 1.3f, 1.5f), .17f, .2f),
                Limb(V(-.95f, 2.0f, .6f), V(-1.45f, 1.4f, .7f), .16f, .18f)),
            0xd8702a, Joint.Heart)
            .Add(Block(V(0, 2.28f, -.2f), V(.38f, .2f, .34f), .1f).Turn(V(0, 2.3f, 0), 0, 24, 4), Paint.Butter, Joint.Heart)
            .Face(0, 1.62f, 1.1f).Skin(Ball(V(0, 1.55f, .75f), V(1.02f, .78f, .82f)), Paint.Lamplight, Joint.Heart);
        Wings(f, V(1.2f, 1.7f, -.2f), Paint.Cream, 0xc8b0e0);
    })
    { Face = new(Eyes.Moon, Mouth.Open) { Lid = Paint.Copper, EyeSize = .32f, Apart = .4f, EyeY = .2f, MouthY = -.22f, MouthSize = .3f, Blush = 0xff9a7a }, Temper = drift, Heart = new(0, 1.2f, 0), Arm = new(1.2f, 1.7f, -.2f), Girth = 1.5f, Height = 2.8f };

    public static MonsterDesign Saucer() => new(0x8ad0e8, f =>
    {
        f.Add(
            Forms.Lathe([new(0, .7f), new(.8f, .72f), new(2.0f, 1.15f), new(2.15f, 1.3f), new(1.9f, 1.36f), new(0, 1.4f)], 22),
            new(p => Dye.ToVector(new Vector2(p.X, p.Z).Length() > 1.75f ? Paint.Blue : Paint.White)), Joint.Heart)
            .Face(0, 1.98f, .98f)
            .Skin(Ball(V(0, 1.72f, 0), V(1.05f, 1.05f, 1.05f)), Dye.Fade(0x4a9ad0, 0xb8f4f8, V(0, 1.2f, 0), V(0, 2.4f, 0)), Joint.Heart)
            .Add(Limb(V(0, 2.7f, 0), V(0, 3.15f, 0), .05f, .04f), 0x4a3566, Joint.Tip).Add(Ball(V(0, 3.25f, 0), .18f), 0xff5a8a, Joint.Tip);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 8f * MathF.Tau);
            f.Add(Ball(V(sin * 1.55f, 1.3f, cos * 1.55f), .17f), i % 2 == 0 ? 0xffe04a : 0xff7ab0, Joint.Heart);
        }
        f.Pair(Forms.Strand([V(.4f, .8f, 0), V(.6f, .45f, .1f), V(.5f, .1f, 0)], [.12f, .1f, .16f], 1, V(0, 0, -4), 6, 4), Paint.Blue, Joint.LegR);
    })
    { Face = new(Eyes.Bead, Mouth.Smile) { Lid = 0x2a5a98, Iris = 0x9af0ff, EyeSize = .38f, Apart = .38f, EyeY = .1f, MouthY = -.4f, MouthSize = .24f, Scowl = .4f }, Temper = drift with { Blow = Blow.Spin, Flap = 0 }, Heart = new(0, 1.2f, 0), Tip = new(0, 2.6f, 0), Leg = new(.4f, .8f, 0), Girth = 1.6f, Height = 2.8f };

    public static MonsterDesign Pigeon() => new(0x8a98c8, f =>
    {
        f.Face(0, 2.25f, .82f)
            .Skin(
                Clay.Melt(.35f, Ball(V(0, 1.3f, -.2f), V(1.02f, .95f, 1.2f)), Ball(V(0, 2.2f, .35f), V(.78f, .74f, .7f))),
                new(p => Vector3.Lerp(Dye.ToVector(0x7a88c0), Dye.ToVector(p.Y is > 1.5f and < 1.85f ? 0x5ac0a8 : 0xb8c4e8), Math.Clamp(p.Y - .8f, 0, 1))),
                Joint.Heart, Joint.Head, 1.2f, 2)
            .Add(Spike(V(0, 2.1f, .95f), V(0, -.15f, 1), .24f, .62f), Paint.Amber, Joint.Head)
            .Add(
                Forms.Lathe([new(0, 0), new(.7f, 0), new(.74f, .16f), new(.62f, .34f), new(0, .4f)], 14).Turn(default, -8, 0, 0).Move(0, 2.8f, .25f), Paint.Navy,
                Joint.Head)
            .Add(Ball(V(0, 2.82f, .82f), V(.5f, .06f, .3f)), Paint.Pitch, Joint.Head)
            .Add(Block(V(.62f, .85f, .62f), V(.42f, .4f, .16f), .08f).Turn(V(.6f, .9f, .6f), 0, 30, -8), Paint.Copper, Joint.Heart)
            .Add(Block(V(.62f, 1.18f, .68f), V(.34f, .26f, .05f), .02f).Turn(V(.6f, 1, .6f), 0, 30, 6), Paint.Ivory, Joint.Heart)
            .Add(Forms.Strand([V(-.6f, 1.75f, .35f), V(.1f, 1.35f, .85f), V(.62f, 1.1f, .72f)], [.08f, .08f, .08f], .5f, V(0, 1, -1), 4, 4), 0x8a4a34, Joint.Heart)
            .Add(Forms.Strand([V(0, 1.2f, -1.1f), V(0, 1.25f, -1.8f), V(0, 1.4f, -2.4f)], [.4f, .55f, .62f], .16f, V(0, -5, 0), 6, 4), 0x6a78b0, Joint.Tail);
        Wings(f, V(.9f, 1.65f, -.2f), 0xc8d0f0, 0x5a689f);
    })
    { Face = new(Eyes.Moon, Mouth.None) { Lid = 0x5a689f, Iris = Paint.Amber, EyeSize = .36f, Apart = .48f, EyeY = .1f, Droop = .3f, Scowl = .4f }, Temper = drift, Heart = new(0, 1.1f, 0), Head = new(0, 1.8f, .2f), Tail = new(0, 1.2f, -1.1f), Arm = new(.9f, 1.65f, -.2f), Girth = 1.35f, Height = 3 };

    public static MonsterDesign Kite() => new(0x9a5ad8, f =>
    {
        var cloth = Forms.Loft([new(0, 1.55f), new(1.35f, .35f), new(0, -1.75f), new(-1.35f, .35f)], (.1f, .42f), (1, .02f), (1, -.06f), (.1f, -.1f)).Move(0, 2.05f, 0);
        f.Face(0, 2.15f, .95f)
            .Add(cloth, new(p => Dye.ToVector(p.X * (p.Y - 2.4f) > 0 ? 0x7a3ac0 : 0xb86ae8)), Joint.Heart)
            .Skin(Ball(V(0, 2.1f, .1f), V(.9f, .85f, .5f)), 0xd8a0ff, Joint.Heart)
            .Cone(V(0, 3.3f, .05f), .52f, 1.1f, Paint.Dusk, Paint.Gold, Joint.Heart)
            .Add(Forms.Lathe([new(0, 0), new(.85f, 0), new(.8f, .08f), new(0, .1f)], 14).Turn(default, -4, 0, -8).Move(0, 3.28f, .05f), Paint.Dusk, Joint.Heart)
            .Add(
                Forms.Strand([V(0, .35f, 0), V(.3f, -.15f, -.1f), V(-.2f, -.7f, -.2f), V(.2f, -1.3f, -.3f)], [.05f, .05f, .05f, .03f], 1, V(0, 0, -5), 4, 8),
                Paint.Cream, Joint.Tail);
        for (int i = 0; i < 3; i++) f.Ribbon(V(.22f - .2f * (i % 2) * 2, -.1f - i * .48f, -.1f - .08f * i), .24f, i == 1 ? Paint.Gold : Paint.Rose, Joint.Tail);
        f.Pair(Forms.Strand([V(1.25f, 2.4f, 0), V(1.65f, 2.1f, -.1f), V(1.9f, 1.6f, -.1f)], [.04f, .13f, 0], .4f, V(0, 2, -4), 5, 4), Paint.Rose, Joint.ArmR);
    })
    { Face = new(Eyes.Slit, Mouth.Fangs) { Lid = 0x5a2a98, Iris = 0xb8ff6a, EyeSize = .34f, Apart = .42f, EyeY = .14f, MouthY = -.4f, MouthSize = .34f, Scowl = .5f }, Temper = drift with { Softness = .4f, Flap = 14 }, Heart = new(0, 2, 0), Tail = new(0, .4f, 0), Arm = new(1.25f, 2.4f, 0), Girth = 1.3f, Height = 3.6f };

    /// <summary>Three feathers a side, on the arms.</summary>
    private static void Wings(Figure f, Vector3 root, int light, int dark)
    {
        for (int i = 0; i < 4; i++)
        {
            var tip = root + V(1.75f - .28f * i, .95f - .62f * i, -.35f - .15f * i);
            f.Pair(
                Forms.Strand([root, (root + tip) / 2 + V(0, .18f, 0), tip], [.2f, .42f, .04f], .18f, (root + tip) / 2 - V(0, 0, 4), 6, 5),
                Dye.Fade(light, dark, root, tip), Joint.ArmR);
        }
    }
}
