using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Modelling;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Bones with a sense of humour, and their lords.</summary>
internal static class Undead
{
    private const int Bone = 0xfff4dc, Old = 0xb8a0b8;

    /// <summary>Five thin ones and five big ones.</summary>
    public static MonsterDesign Skeleton(int number)
    {
        bool isBig = number >= 5;
        int kind = number % 5, rag = new[] { 0x7a5ac8, 0xd8506a, 0xf0a83a, 0x4a9a8a, 0x4a6ac8 }[kind];
        float wide = isBig ? 1.3f : 1;
        return new(Bone, f =>
        {
            Bones(f, wide, rag, isBig);
            var top = V(0, 3.35f, .05f);
            _ = (kind, isBig) switch
            {
                (0, false) => f.Nightcap(top - V(0, .2f, 0), .66f, 0x6a8ae0),
                (1, false) => f.Ribbon(top, .5f, 0xff5a8a),
                (2, false) => f.JesterCap(top - V(0, .05f, 0), .62f, 0xe8406a, 0x4a9ae8),
                (3, false) => f.Cone(top - V(0, .12f, 0), .6f, 1.1f, 0x4fae5a, 0xffe066),
                (4, false) => f.Helmet(top - V(0, .25f, 0), .72f, 0xffcf4a),
                (0, true) => f.Bowler(top, .85f, 0x3a2a54),
                (1, true) => f.Nightcap(top - V(0, .2f, 0), .8f, 0xb83a6a),
                (2, true) => f.TopHat(top, .66f, 0x2f2448),
                (3, true) => f.Helmet(top - V(0, .25f, 0), .88f, 0xe8406a),
                _ => f.CaptainsHat(top - V(0, .05f, 0), .82f),
            };
        })
        {
            Face = Skull(isBig ? 0xff6a4a : 0x8affd0), Temper = new(Walk.March, Blow.Throw) { Softness = .4f, Weight = isBig ? 1.4f : .9f, Height = 1.5f, Sway = 1.5f },
            Heart = new(0, 1.0f, 0), Head = new(0, 2.15f, 0), Jaw = new(0, 2.35f, .4f), Arm = new(.62f * wide, 1.85f, 0), Hand = new(1.25f * wide, 1.2f, .2f), Leg = new(.32f * wide, 1.0f, 0), Girth = 1.1f, Height = 3.3f,
        };
    }

    /// <summary>A count, a baron, a duchess, a mummy, a knight and a king.</summary>
    public static MonsterDesign Lord(int number)
    {
        int cloth = new[] { 0xb82f4a, 0xa87a3a, 0x9a6ac8, 0xe8d8b0, 0x5a6a98, 0x4a3a98 }[number];
        return Bosses.Master(Bone, 0, f =>
        {
            if (number == 3) Mummy(f);
            else Bones(f, 1.35f, cloth, isBig: true);
            var top = V(0, 3.35f, .05f);
            f.Cape(V(0, 2.15f, -.25f), 1.15f, 2.0f, cloth);
            _ = number switch
            {
                0 => f.Pair(
                    Forms.Strand([V(.45f, 2.1f, -.3f), V(.95f, 2.55f, -.25f), V(1.1f, 3.1f, -.1f)], [.3f, .42f, .04f], .2f, V(0, 2, 3), 6, 4), cloth, Joint.Heart)
                    .TopHat(top, .72f, 0x2a2040),
                1 => f.Bowler(top, 1.0f, 0x6a4a34).Scarf(V(0, 2.15f, 0), .62f, 0xe8c060),
                2 => Fan(f, top),
                3 => f.Crown(top, .72f),
                4 => f.Helmet(top - V(0, .3f, 0), 1.0f, 0xe8406a).Pair(Ball(V(1.05f, 2.1f, 0), V(.52f, .42f, .5f)), 0x8a96b8, Joint.ArmR),
                _ => f.Crown(top - V(0, .1f, 0), .95f)
                    .Add(Forms.Strand([V(0, 2.25f, .6f), V(0, 1.7f, 1.0f), V(0, .9f, 1.05f)], [.62f, .5f, 0], .4f, V(0, 2, -1), 9, 6), 0xe8e8f8, Joint.Jaw),
            };
            // A scythe, a cane or a sceptre: something long in the right hand.
            f.Add(Limb(V(1.75f, .1f, .45f), V(1.75f, 3.3f, .45f), .08f, .08f), 0x5a3a4a, Joint.HandR)
                .Add(
                    number % 2 == 0 ? Forms.Strand([V(1.75f, 3.2f, .45f), V(1.2f, 3.55f, .6f), V(.5f, 3.3f, .9f)], [.2f, .3f, 0], .2f, V(1, 2, .6f), 6, 6) : Forms.Loft(Forms.Star(5, .46f, .2f), (0, .2f), (1, .06f), (1, -.06f), (0, -.2f)).Move(1.75f, 3.5f, .45f),
                    number % 2 == 0 ? 0xe0e8f8 : 0xffcf4a, Joint.HandR);
        }, default, 0) with
        {
            Face = Skull(number is 0 or 4 ? 0xff4a4a : number == 2 ? 0xf08aff : 0x7affc8) with { Size = 512 },
            Temper = new(Walk.Glide, Blow.Throw) { Softness = .4f, Weight = 2, Sway = 1.2f },
            Heart = new(0, 1.0f, 0),
            Head = new(0, 2.15f, 0),
            Jaw = new(0, 2.35f, .4f),
            Arm = new(.85f, 1.85f, 0),
            Hand = new(1.65f, 1.2f, .2f),
            Leg = new(.42f, 1.0f, 0),
            FirePoints = (Joint.HandR, Joint.Head),
        };
    }

    private static FaceDesign Skull(int glow) => new(Eyes.Ember, Mouth.Grin) { Lid = Old, Iris = glow, EyeSize = .34f, Apart = .42f, EyeY = .1f, MouthY = -.52f, MouthSize = .42f, Droop = .08f, Scowl = .35f };

    private static void Bones(Figure f, float wide, int rag, bool isBig)
    {
        var ivory = Dye.Fade(Old, Bone, V(0, 0, 0), V(0, 2.4f, 0));
        f.Face(0, 2.72f, .92f)
            .Skin(
                Clay.Melt(.2f, Ball(V(0, 2.8f, .05f), V(1.02f, .82f, .86f)), Block(V(0, 2.2f, .35f), V(.55f, .26f, .42f), .14f)),
                Dye.Fade(Old, Bone, V(0, 1.9f, 0), V(0, 2.8f, 0)), Joint.Head)
            .Add(Limb(V(0, 1.0f, 0), V(0, 2.1f, -.05f), .13f, .13f), ivory, Joint.Heart);
        for (int i = 0; i < 3; i++) f.Add(
            Ring(V(0, 1.35f + i * .27f, 0), (.46f + .07f * i) * wide, .085f).Stretch(V(0, 1.35f + i * .27f, 0), V(1, 1, .74f)), ivory, Joint.Heart, .05f);
        f.Add(Clay.Melt(.1f, Ball(V(.22f * wide, 1.0f, 0), V(.3f * wide, .2f, .26f)), Ball(V(-.22f * wide, 1.0f, 0), V(.3f * wide, .2f, .26f))), ivory)
            .Add(Forms.Tube(.62f * wide, .5f * wide, .42f, .1f, 11, .8f).Move(0, .72f, 0), Dye.Fade(Dye.Mix(rag, 0x1f1440, .5f), rag, V(0, .7f, 0), V(0, 1.1f, 0)));
        f.Pair(
            Clay.Melt(.08f, Ball(V(.62f * wide, 1.88f, 0), isBig ? .24f : .17f), Limb(V(.66f * wide, 1.8f, 0), V(1.2f * wide, 1.25f, .18f), .1f, .1f)), ivory,
            Joint.ArmR)
            .Pair(
                Clay.Melt(
                    .08f, Ball(V(1.28f * wide, 1.15f, .24f), isBig ? .3f : .2f), Ball(V(1.15f * wide, 1.0f, .45f), .1f), Ball(V(1.35f * wide, .95f, .48f), .1f)),
                Bone, Joint.HandR)
            .Pair(
                Clay.Melt(
                    .08f, Limb(V(.32f * wide, .95f, 0), V(.38f * wide, .2f, .03f), .1f, .1f), Ball(V(.35f * wide, .55f, .03f), .14f),
                    Ball(V(.42f * wide, .12f, .2f), V(.2f, .12f, .36f))),
                ivory, Joint.LegR);
        if (isBig) f.Pair(Clay.Melt(.1f, Ball(V(.85f, 2.0f, 0), V(.42f, .3f, .4f)), Ball(V(1.05f, 1.85f, 0), V(.3f, .3f, .34f))), 0x6a7098, Joint.ArmR);
    }

    private static void Mummy(Figure f)
    {
        var cloth = new Dye(p => Dye.ToVector(MathF.Sin(p.Y * 16 + p.X * 3) > .55f ? 0xb8a078 : 0xf0e4c0));
        f.Add(Clay.Melt(.4f, Ball(V(0, 1.45f, 0), V(1.0f, .95f, .8f))), cloth, Joint.Heart)
            .Face(0, 2.72f, .92f).Skin(Ball(V(0, 2.75f, .05f), V(1.02f, .9f, .88f)), cloth, Joint.Head)
            .Pair(Limb(V(.85f, 1.85f, 0), V(1.65f, 1.3f, .3f), .34f, .32f), cloth, Joint.ArmR).Pair(Ball(V(1.72f, 1.2f, .4f), .36f), cloth, Joint.HandR)
            .Pair(Limb(V(.42f, .9f, 0), V(.46f, .25f, .1f), .36f, .36f), cloth, Joint.LegR)
            .Add(
                Forms.Strand([V(.7f, 2.6f, .6f), V(1.4f, 2.2f, .7f), V(1.7f, 1.7f, .5f), V(2.2f, 1.6f, .5f)], [.14f, .16f, .14f, 0], .2f, V(0, 2, 0), 5, 6),
                0xf0e4c0, Joint.Tip);
    }

    /// <summary>Feathers and pearls, all of them grey.</summary>
    private static Figure Fan(Figure f, Vector3 top)
    {
        for (int i = -2; i <= 2; i++) f.Add(
            Forms.Strand(
                [top + V(i * .12f, -.1f, -.2f), top + V(i * .45f, .8f, -.25f), top + V(i * .75f, 1.35f - .1f * i * i, 0)], [.08f, .34f, .06f], .2f, top + V(0, 0, 4),
                6, 5),
            Dye.Fade(0x9a6ac8, 0xe8d8ff, top, top + V(0, 1.2f, 0)), Joint.Tip);
        return f.Add(
            Clay.Join([.. Enumerable.Range(0, 9).Select(i => Ball(V(MathF.Sin((i - 4) * .36f) * .72f, 2.02f - .05f * (4 - MathF.Abs(i - 4)), .2f + MathF.Cos((i - 4) * .36f) * .5f), .12f))]),
            0xf8f4ff, Joint.Heart, .05f);
    }
}
