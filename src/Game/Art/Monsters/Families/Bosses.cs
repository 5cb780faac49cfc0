using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>The masters of the eight kinds of chapter, five forms each.</summary>
internal static class Bosses
{
    private const float Great = 3, SmallestHat = 1.15f;
    private const float Fair = .0075f, Rough = .009f;
    /// <summary>The forms from which on a master is one of the <see cref="Overlords"/>.</summary>
    private const int Grown = 3, Last = 4;

    private static readonly Temper heavy = new(Walk.March, Blow.Throw) { Softness = .5f, Weight = 2.2f, Height = 1, Sway = .8f };

    public static MonsterDesign Ogre(int form)
    {
        var (skin, cloth) = Pick(form, (0x8fc85a, Paint.Copper), (0xe89a5a, 0x4a6ab8), (0x6ab8c8, 0x8a3a6a), (0xb87ad8, 0x3a3a5a), (0xe85a5a, Paint.Black));
        return Master(skin, form, f =>
        {
            int deep = Dye.Mix(skin, Paint.Dusk, .45f);
            f.Add(
                Clay.Melt(.5f, Ball(V(0, 1.35f, .1f), V(1.3f, 1.1f, 1.15f)), Ball(V(0, 2.1f, -.05f), V(1.15f, .72f, .85f))),
                Dye.Fade(deep, skin, V(0, .5f, 0), V(0, 2, 0)), Joint.Heart)
                .Add(Ring(V(0, .92f, .08f), 1.16f, .2f, .9f), Paint.Walnut, Joint.Heart).Add(Block(V(0, .95f, 1.36f), V(.32f, .26f, .08f), .05f), Paint.Gold, Joint.Heart)
                .Add(Forms.Tube(1.28f, 1.05f, .62f, .14f, 12).Move(0, .32f, .05f), Dye.Fade(Dye.Mix(cloth, 0, .3f), cloth, V(0, .3f, 0), V(0, .9f, 0)))
                .Face(0, 3.0f, 1.08f)
                .Skin(
                    Clay.Melt(.25f, Ball(V(0, 3.12f, .2f), V(1.1f, .82f, .85f)), Ball(V(0, 2.62f, .38f), V(1.08f, .5f, .74f))),
                    Dye.Fade(Dye.Mix(deep, skin, .5f), skin, V(0, 2.2f, 0), V(0, 3.1f, 0)), Joint.Head)
                .Add(Ball(V(0, 2.95f, 1.1f), V(.25f, .2f, .2f)), Dye.Mix(skin, 0xff7a6a, .4f), Joint.Head)
                .Pair(Spike(V(.56f, 2.6f, 1.0f), V(.12f, 1, .15f), .13f, .46f), Paint.Cream, Joint.Jaw)
                .Pair(Forms.Strand([V(.72f, 3.7f, .1f), V(1.1f, 4.0f, .05f), V(1.15f, 4.5f, .1f)], [.24f, .18f, 0], 1, V(0, 3, 0), 7, 4), 0xf0dcb0, Joint.Head)
                .Pair(Leaf(V(1.0f, 3.1f, .1f), V(1.45f, 3.3f, .05f), V(1.85f, 3.35f, -.05f), .28f), skin, Joint.Head)
                .Pair(Clay.Melt(.25f, Limb(V(1.15f, 2.3f, 0), V(1.75f, 1.5f, .2f), .42f, .36f)), Dye.Fade(deep, skin, V(0, 1, 0), V(0, 2.3f, 0)), Joint.ArmR)
                .Pair(Clay.Melt(.15f, Ball(V(1.85f, 1.1f, .35f), V(.42f, .42f, .42f)), Ball(V(1.62f, 1.0f, .68f), .2f)), skin, Joint.HandR)
                .Pair(Clay.Melt(.2f, Limb(V(.6f, .75f, .05f), V(.66f, .3f, .1f), .42f, .4f), Ball(V(.7f, .18f, .35f), V(.44f, .2f, .58f))), deep, Joint.LegR);
            // The club: a tree's foot with nails.
            f.Add(
                Forms.Strand([V(1.78f, 1.05f, .2f), V(1.9f, 1.5f, 1.2f), V(2.0f, 2.1f, 2.25f), V(2.03f, 2.3f, 2.6f)], [.17f, .26f, .5f, .34f], 1, V(0, 0, 0), 8, 6),
                Dye.Fade(Paint.Walnut, Paint.Bronze, V(1.8f, 1, 0), V(2, 2, 2.2f)), Joint.HandR);
            for (int i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 60 * Maths.Degrees);
                f.Add(Spike(V(1.98f + cos * .42f, 2.0f + sin * .38f, 2.05f - sin * .2f), V(cos, sin * .9f, -sin * .4f), .1f, .36f), 0xd8dce8, Joint.HandR);
            }
            if (form >= Grown) Overlords.Ogre(f, form == Last, cloth);
        }, V(0, 3.85f, .15f), .74f) with
        {
            Face = new(Eyes.Moon, Mouth.Grin) { Size = 512, Lid = Dye.Mix(skin, Paint.Dusk, .45f), EyeSize = .25f, Apart = .36f, EyeY = .2f, MouthY = -.34f, MouthSize = .46f, Droop = .26f, Scowl = .6f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.5f, .1f),
            Jaw = new(0, 2.65f, .4f),
            Arm = new(1.15f, 2.3f, 0),
            Hand = new(1.78f, 1.4f, .25f),
            Leg = new(.6f, .75f, 0),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Root),
        };
    }

    public static MonsterDesign Furnace(int form)
    {
        var (iron, brass) = Pick(form, (0x6a7098, 0xe8a04a), (0xa85a4a, Paint.Gold), (0x4a8a88, 0xf0b060), (0x7a5aa8, Paint.Lamplight), (Paint.Black, 0xff6a4a));
        return Master(0xff8a3a, form, f =>
        {
            int deep = Dye.Mix(iron, Paint.Pitch, .5f);
            f.Face(0, 1.95f, 1.12f)
                .Skin(
                    Clay.Melt(.2f, Ball(V(0, 1.75f, 0), V(1.45f, 1.35f, 1.35f)), Shapes.Drum(V(0, 1.1f, 0), 1.25f, .5f, .2f)),
                    Dye.Fade(deep, iron, V(0, .6f, 0), V(0, 2.6f, 0)), Joint.Heart)
                .Add(Ring(V(0, 1.08f, 0), 1.4f, .14f, 1.3f), brass, Joint.Heart).Add(Ring(V(0, 2.62f, 0), .95f, .13f, 1.2f), brass, Joint.Heart)
                // The grate, with the fire behind it.
                .Add(Ball(V(0, 1.32f, 1.02f), V(.82f, .42f, .42f)), Dye.Fade(0xff5a2a, 0xfff07a, V(0, 1.6f, 0), V(0, 1.1f, 0)), Joint.Heart);
            for (int i = -2; i <= 2; i++) f.Add(
                Limb(V(i * .3f, .92f, 1.36f - .05f * i * i), V(i * .3f, 1.74f, 1.42f - .05f * i * i), .075f, .075f), deep, Joint.Jaw);
            f.Add(Limb(V(-.85f, .9f, 1.12f), V(.85f, .9f, 1.12f), .12f, .12f), brass, Joint.Jaw);
            foreach (var (x, h, r) in (ReadOnlySpan<(float, float, float)>)[(0, 1.25f, .42f), (.85f, .8f, .28f), (-.85f, .95f, .3f)])
                f.Add(
                    Forms.Lathe([new(r * .8f, 0), new(r * .8f, h), new(r * 1.15f, h + .05f), new(r * 1.15f, h + .24f), new(r * .7f, h + .24f), new(r * .62f, h - .1f), new(0, h - .1f)], 12).Turn(default, 0, 0, -x * 14).Move(x, 2.55f, -.2f),
                    Dye.Fade(deep, iron, V(0, 2.6f, 0), V(0, 3.8f, 0)), Joint.Head)
                    .Add(Household.Flame(V(x * 1.2f, 2.6f + h, -.2f), r * .62f), Dye.Fade(0xff5a2a, Paint.Yellow, V(0, 3.4f + h, 0), V(0, 2.7f + h, 0)), Joint.Tip);
            for (int i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .5f) * 36 * Maths.Degrees);
                f.Add(Ball(V(sin * 1.42f, 1.08f, cos * 1.42f), .09f), Paint.Parchment, Joint.Heart);
            }
            f.Pair(Clay.Melt(.1f, Limb(V(1.35f, 1.85f, 0), V(1.85f, 1.5f, .2f), .24f, .22f), Ball(V(1.35f, 1.9f, 0), .38f)), brass, Joint.ArmR)
                .Pair(
                    Clay.Melt(.1f, Ball(V(2.0f, 1.1f, .35f), V(.46f, .5f, .46f)), Ball(V(1.75f, .85f, .7f), .2f), Ball(V(2.15f, .85f, .75f), .2f)),
                    Dye.Fade(deep, iron, V(0, .6f, 0), V(0, 1.5f, 0)), Joint.HandR)
                .Pair(Clay.Melt(.1f, Limb(V(.65f, .7f, 0), V(.75f, .3f, .05f), .3f, .34f), Ball(V(.8f, .16f, .3f), V(.46f, .2f, .6f))), deep, Joint.LegR);
            if (form >= Grown) Overlords.Furnace(f, form == Last, iron, brass);
        }, V(0, 3.9f, -.2f), .5f) with
        {
            Face = new(Eyes.Ember, Mouth.None) { Size = 512, Lid = Dye.Mix(iron, Paint.Pitch, .5f), Iris = 0xffb02a, EyeSize = .3f, Apart = .42f, EyeY = .3f, Droop = .2f, Scowl = .75f },
            Temper = heavy with { Blow = Blow.Spit, Softness = .4f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.4f, 0),
            Tip = new(0, 3.2f, -.2f),
            Jaw = new(0, .9f, 1.1f),
            Arm = new(1.35f, 1.9f, 0),
            Hand = new(1.9f, 1.4f, .25f),
            Leg = new(.65f, .7f, 0),
            FirePoints = (Joint.Jaw, Joint.Tip),
            Tolerance = Rough,
        };
    }

    public static MonsterDesign Yeti(int form)
    {
        var (fur, skin) = Pick(form, (Paint.White, 0x6aa8e8), (Paint.Snow, 0x7a6ad0), (0xffe8f4, 0xe86a9a), (0xb8c4e8, 0x4a4a98), (0x5a5a88, 0x9af0ff));
        return Master(fur, form, f =>
        {
            int shade = Dye.Mix(fur, 0x5a6ac8, .5f);
            var coat = Dye.Fade(shade, fur, V(0, .3f, 0), V(0, 2.4f, 0));
            f.Add(Clay.Melt(.6f, Ball(V(0, 1.5f, 0), V(1.45f, 1.25f, 1.15f)), Ball(V(0, 2.5f, .05f), V(1.25f, .95f, .95f))), coat, Joint.Heart)
                .Face(0, 2.6f, .95f)
                .Skin(
                    Clay.Melt(.2f, Ball(V(0, 2.72f, .5f), V(.82f, .62f, .62f)), Ball(V(0, 2.35f, .62f), V(.72f, .42f, .56f))),
                    Dye.Fade(Dye.Mix(skin, 0x2a2a68, .3f), skin, V(0, 2, 0), V(0, 2.8f, 0)), Joint.Head)
                .Pair(
                    Forms.Strand([V(.75f, 3.1f, .2f), V(1.3f, 3.4f, .1f), V(1.75f, 3.25f, .3f), V(1.9f, 3.75f, .5f)], [.27f, .22f, .16f, 0], 1, V(0, 3, 0), 7, 7),
                    Dye.Fade(0x8a9ad0, Paint.Cream, V(.7f, 3, 0), V(1.8f, 3.5f, 0)), Joint.Head);
            Shag(f, V(0, 1.5f, 0), V(1.5f, 1.3f, 1.2f), 26, .62f, fur, shade, Joint.Heart);
            Shag(f, V(0, 2.75f, .0f), V(1.15f, .95f, .9f), 18, .5f, fur, shade, Joint.Head);
            f.Pair(Clay.Melt(.3f, Limb(V(1.25f, 2.25f, 0), V(1.95f, 1.3f, .2f), .5f, .46f)), coat, Joint.ArmR)
                .Pair(
                    Clay.Melt(
                        .2f, Ball(V(2.1f, .85f, .3f), V(.5f, .5f, .48f)), Ball(V(1.75f, .6f, .6f), .2f), Ball(V(2.05f, .5f, .72f), .2f),
                        Ball(V(2.38f, .6f, .62f), .2f)),
                    skin, Joint.HandR)
                .Pair(Clay.Melt(.2f, Limb(V(.65f, .7f, 0), V(.7f, .35f, .05f), .48f, .46f)), shade, Joint.LegR)
                .Pair(
                    Clay.Melt(
                        .1f, Ball(V(.75f, .17f, .35f), V(.5f, .2f, .62f)), Ball(V(.5f, .16f, .88f), .16f), Ball(V(.78f, .16f, .95f), .16f),
                        Ball(V(1.06f, .16f, .85f), .16f)),
                    skin, Joint.LegR);
            Shag(f, V(1.75f, 1.55f, .12f), V(.55f, .7f, .5f), 7, .42f, fur, shade, Joint.ArmR);
            Shag(f, V(-1.75f, 1.55f, .12f), V(.55f, .7f, .5f), 7, .42f, fur, shade, Joint.ArmL);
            if (form >= Grown) Overlords.Yeti(f, form == Last, fur, skin);
        }, V(0, 3.55f, .05f), .7f) with
        {
            Face = new(Eyes.Moon, Mouth.Open) { Size = 512, Lid = Dye.Mix(skin, 0x2a2a68, .5f), Iris = Paint.Butter, EyeSize = .25f, Apart = .32f, EyeY = .26f, MouthY = -.26f, MouthSize = .5f, Droop = .16f, Scowl = form == 0 ? .1f : .5f },
            Temper = heavy with { Softness = .7f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.2f, .1f),
            Arm = new(1.25f, 2.25f, 0),
            Hand = new(2.0f, 1.2f, .2f),
            Leg = new(.65f, .75f, 0),
            FirePoints = (Joint.HandR, Joint.Head),
            Tolerance = Rough,
        };
    }

    public static MonsterDesign Tree(int form)
    {
        var (leaf, bark) = Pick(form, (0x6fc04a, 0x9a6a48), (0xf0983a, 0x7a5a58), (Paint.Pink, 0x8a5a6a), (0x5aa8c8, 0x5a5a78), (0x8a4ac0, Paint.Dusk));
        return Master(leaf, form, f =>
        {
            int deep = Dye.Mix(bark, Paint.Pitch, .5f);
            var wood = Dye.Fade(deep, bark, V(0, .2f, 0), V(0, 2.3f, 0));
            var roots = Enumerable.Range(0, 6).Select(i =>
            {
                var (sin, cos) = MathF.SinCos((i * 60 + 30) * Maths.Degrees);
                return Limb(V(sin * .7f, .75f, cos * .6f), V(sin * 1.75f, .08f, cos * 1.55f), .36f, .12f);
            });
            f.Face(0, 1.75f, 1.12f)
                .Skin(
                    Clay.Melt(.4f, [Limb(V(0, .6f, 0), V(0, 2.4f, -.05f), 1.08f, .88f), .. roots]).Below(V(0, .03f, 0), -Vector3.UnitY, .05f), wood, Joint.Root,
                    Joint.Head, .5f, 2.3f)
                .Add(Limb(V(0, 1.85f, .95f), V(.1f, 1.7f, 1.62f), .2f, .12f), bark, Joint.Head);
            for (int i = 0; i < 5; i++)
            {
                float x = (i - 2) * .3f;
                f.Add(Spike(V(x, 1.42f + .03f * i * (4 - i), .98f - x * x * .3f), V(0, -1, .35f), .12f, .34f), Paint.Cream, Joint.Head)
                    .Add(Spike(V(x + .12f, .82f, 1.02f - x * x * .3f), V(0, 1, .3f), .12f, .3f), Paint.Cream, Joint.Jaw);
            }
            if (form >= Grown) Overlords.Tree(f, form == Last, leaf, bark);
            else Foliage(f, leaf);
            f.Pair(
                Clay.Melt(.1f, Limb(V(.85f, 1.9f, 0), V(1.7f, 2.15f, .2f), .26f, .2f), Limb(V(1.7f, 2.15f, .2f), V(2.1f, 1.55f, .45f), .2f, .2f)), wood, Joint.ArmR);
            for (int i = 0; i < 4; i++) f.Pair(
                Forms.Strand([V(2.1f, 1.5f, .45f), V(2.05f + .2f * i, 1.1f, .7f), V(1.85f + .3f * i, .85f, .95f)], [.14f, .1f, 0], 1, V(0, 0, 0), 5, 4), bark,
                Joint.HandR);
        }, V(0, 4.4f, -.25f), .8f, Joint.Tip) with
        {
            Face = new(Eyes.Ember, Mouth.Open) { Size = 512, Lid = Dye.Mix(bark, Paint.Pitch, .6f), Iris = 0xb8ff5a, EyeSize = .29f, Apart = .38f, EyeY = .4f, MouthY = -.48f, MouthSize = .52f, Droop = .16f, Scowl = .7f },
            Temper = heavy with { Walk = Walk.Scuttle, Blow = Blow.Snap, Sway = 1.2f },
            Heart = new(0, .7f, 0),
            Head = new(0, 1.2f, 0),
            Tip = new(0, 2.5f, 0),
            Jaw = new(0, .8f, .8f),
            Arm = new(.85f, 1.9f, 0),
            Hand = new(2.1f, 1.55f, .45f),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Root),
        };
    }

    private static void Foliage(Figure f, int leaf)
    {
        List<Clay> crown = [Ball(V(0, 3.55f, -.25f), V(1.45f, .95f, 1.2f))];
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            crown.Add(Ball(V(sin * 1.45f, 3.3f + .75f * (i * 5 % 12) / 12, cos * 1.15f - .3f), .62f));
        }
        f.Add(Clay.Melt(.14f, [.. crown]), Dye.Fade(Dye.Mix(leaf, 0x2a2a68, .55f), leaf, V(0, 2.4f, 0), V(0, 3.8f, 0)), Joint.Tip);
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(1.3f, 3.4f, .75f), (-1.5f, 3.25f, .6f), (.4f, 4.25f, .6f), (-.7f, 3.95f, .85f)])
            f.Add(Ball(V(x, y, z), .22f), 0xf0405a, Joint.Tip);
    }

    public static MonsterDesign Witch(int form)
    {
        var (robe, skin) = Pick(form, (0x7a4ac8, 0xa8d86a), (0xc83a6a, Paint.Sand), (0x3a8ab8, 0xd8a8f0), (0x4aa06a, 0xffb8a0), (Paint.Dusk, Paint.Silver));
        return Master(robe, form, f =>
        {
            int deep = Dye.Mix(robe, Paint.Pitch, .55f);
            f.Add(
                Forms.Lathe([new(0, .02f), new(1.55f, .02f), new(1.5f, .25f), new(1.1f, 1.0f), new(.85f, 1.75f), new(.5f, 2.25f), new(0, 2.3f)], 18),
                Dye.Fade(deep, robe, V(0, 0, 0), V(0, 1.8f, 0)), Joint.Heart)
                .Add(Forms.Tube(1.55f, 1.58f, .2f, .1f, 18).Move(0, .04f, 0), Paint.Gold, Joint.Heart).Add(Ring(V(0, 1.3f, 0), .98f, .12f), Paint.Gold, Joint.Heart)
                .Face(0, 2.68f, .92f)
                .Skin(
                    Clay.Melt(.2f, Ball(V(0, 2.75f, .05f), V(.92f, .8f, .82f)), Ball(V(0, 2.22f, .5f), V(.34f, .34f, .3f))),
                    Dye.Fade(Dye.Mix(skin, 0x4a3a78, .35f), skin, V(0, 2, 0), V(0, 2.8f, 0)), Joint.Head)
                .Add(
                    Forms.Strand([V(0, 2.75f, .8f), V(0, 2.68f, 1.3f), V(0, 2.4f, 1.62f)], [.24f, .18f, .06f], 1, V(0, 2, 0), 7, 5), Dye.Mix(skin, 0xff8a6a, .3f),
                    Joint.Head)
                .Add(Ball(V(.12f, 2.78f, 1.2f), .09f), 0x6a4a88, Joint.Head);
            for (int i = 0; i < 5; i++)
                f.Pair(
                    Forms.Strand(
                        [V(.7f, 3.1f, .3f - i * .28f), V(1.15f, 2.5f, .25f - i * .3f), V(1.2f + .1f * (i % 2), 1.75f, .15f - i * .25f)], [.26f, .26f, 0], .5f,
                        V(0, 2.5f, -.2f), 6, 5),
                    Dye.Fade(0xf08a3a, Paint.Straw, V(0, 3, 0), V(0, 1.8f, 0)), Joint.Head);
            f.Add(
                Forms.Lathe([new(0, 0), new(1.7f, -.06f), new(1.9f, .08f), new(1.78f, .16f), new(.98f, .14f), new(.86f, .5f)], 20).Turn(default, -8, 0, 5).Move(0, 3.28f, 0),
                Dye.Fade(deep, robe, V(0, 3.1f, 0), V(0, 3.5f, 0)), Joint.Head)
                .Add(
                    Forms.Strand(
                        [V(0, 3.3f, 0), V(.05f, 4.0f, -.1f), V(.35f, 4.65f, -.3f), V(1.05f, 4.85f, -.4f), V(1.4f, 4.4f, -.35f)], [.98f, .68f, .36f, .2f, .03f], 1,
                        V(0, 3, 5), 11, 9),
                    Dye.Fade(robe, Dye.Mix(robe, Paint.Blank, .3f), V(0, 3.3f, 0), V(1, 4.8f, 0)), Joint.Tip)
                .Add(Forms.Tube(.98f, .9f, .3f, .1f, 16).Turn(default, -8, 0, 5).Move(0, 3.42f, 0), Paint.Gold, Joint.Head);
            f.Pair(
                Forms.Strand([V(.65f, 1.95f, 0), V(1.25f, 1.65f, .2f), V(1.65f, 1.55f, .5f)], [.3f, .38f, .5f], 1, V(0, 1, -2), 9, 5),
                Dye.Fade(robe, deep, V(.6f, 0, 0), V(1.7f, 0, 0)), Joint.ArmR)
                .Pair(
                    Clay.Melt(
                        .08f, Ball(V(1.75f, 1.55f, .62f), .26f), Limb(V(1.8f, 1.6f, .7f), V(1.95f, 1.75f, 1.1f), .08f, .05f),
                        Limb(V(1.65f, 1.6f, .75f), V(1.6f, 1.7f, 1.15f), .08f, .05f)),
                    skin, Joint.HandR);
            // A ball of bad luck over her right hand.
            f.Add(Ball(V(1.85f, 2.35f, .95f), .42f), Dye.Fade(0xb83af0, 0xf8c8ff, V(0, 2, 0), V(0, 2.7f, 0)), Joint.HandR)
                .Add(Ring(V(1.85f, 2.35f, .95f), .62f, .05f).Turn(V(1.85f, 2.35f, .95f), 30, 0, 20), Paint.Yellow, Joint.HandR);
            if (form >= Grown) Overlords.Witch(f, form == Last, robe);
        }, default, 0) with
        {
            Face = new(Eyes.Moon, Mouth.Grin) { Size = 512, Lid = Dye.Mix(robe, Paint.Pitch, .3f), Iris = 0xb8ff6a, EyeSize = .28f, Apart = .38f, EyeY = .24f, MouthY = -.42f, MouthSize = .4f, Droop = .26f, Scowl = .5f },
            Temper = heavy with { Walk = Walk.Glide, Blow = Blow.Throw, Softness = .6f, Weight = 1.7f, Sway = 1.5f },
            Heart = new(0, .4f, 0),
            Head = new(0, 2.1f, 0),
            Tip = new(0, 3.5f, 0),
            Arm = new(.65f, 1.95f, 0),
            Hand = new(1.65f, 1.55f, .5f),
            FirePoints = (Joint.HandR, Joint.HandL),
        };
    }

    public static MonsterDesign Clock(int form)
    {
        var (wood, dial) = Pick(form, (Paint.Copper, Paint.Cream), (0x7a4a88, Paint.Snow), (0x3a7a88, Paint.Parchment), (0x8a3a4a, 0xe0ffd8), (Paint.Dusk, 0xffd8d8));
        return Master(wood, form, f =>
        {
            int deep = Dye.Mix(wood, Paint.Pitch, .5f);
            const int gold = Paint.Gold;
            f.Add(Block(V(0, 1.25f, 0), V(.85f, .85f, .62f), .12f), Dye.Fade(deep, wood, V(0, .3f, 0), V(0, 2, 0)), Joint.Heart)
                .Add(Block(V(0, .45f, 0), V(1.08f, .2f, .8f), .08f), deep, Joint.Heart)
                .Add(Block(V(0, 1.25f, .58f), V(.56f, .6f, .08f), .05f), Paint.Pitch, Joint.Heart)
                .Add(Limb(V(0, 1.8f, .7f), V(0, 1.05f, .72f), .05f, .05f), gold, Joint.Tail)
                .Add(Shapes.Drum(default, .26f, .06f, .04f).Turn(default, 90, 0, 0).Move(0, .95f, .74f), gold, Joint.Tail)
                .Add(Shapes.Drum(default, 1.45f, .5f, .14f).Turn(default, 90, 0, 0).Move(0, 3.0f, 0), Dye.Fade(deep, wood, V(0, 1.8f, 0), V(0, 3.6f, 0)), Joint.Head)
                .Add(Ring(default, 1.26f, .12f).Turn(default, 90, 0, 0).Move(0, 3.0f, .5f), gold, Joint.Head)
                .Face(0, 3.0f, 1.22f)
                .Skin(Ball(V(0, 3.0f, .3f), V(1.2f, 1.2f, .42f)), dial, Joint.Head);
            for (int i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 30 * Maths.Degrees);
                f.Add(
                    Block(V(0, 1.02f, .02f), V(i % 3 == 0 ? .07f : .04f, .1f, .04f), .02f).Turn(default, 0, 0, -i * 30).Move(0, 3.0f, .56f), Paint.Black, Joint.Head,
                    .035f);
            }
            // Both hands point to an hour that does not exist; they serve as a moustache.
            f.Add(Forms.Blade(.92f, .3f, .09f, .13f, 0).Turn(default, 0, 0, 96 + form * 4).Move(0, 2.85f, .8f), Paint.Black, Joint.Jaw)
                .Add(Forms.Blade(.8f, .3f, .09f, .15f, 0).Turn(default, 0, 0, -100).Move(0, 2.85f, .8f), Paint.Black, Joint.Jaw)
                .Add(Ball(V(0, 2.85f, .8f), .13f), gold, Joint.Jaw);
            f.Pair(
                Forms.Lathe([new(0, 0), new(.5f, 0), new(.46f, .3f), new(.18f, .5f), new(0, .52f)], 14).Turn(default, 0, 0, -32).Move(.85f, 4.1f, 0), gold, Joint.Tip)
                .Add(Limb(V(0, 4.3f, 0), V(0, 4.75f, 0), .06f, .06f), deep, Joint.Tip).Add(Ball(V(0, 4.85f, 0), .18f), 0xf0405a, Joint.Tip)
                .Pair(Forms.Strand([V(.85f, 1.75f, 0), V(1.5f, 1.35f, .1f), V(1.95f, 1.75f, .35f)], [.13f, .11f, .13f], 1, V(0, 0, 0), 6, 5), Paint.Black, Joint.ArmR)
                .Pair(
                    Clay.Melt(
                        .1f, Ball(V(2.05f, 1.95f, .4f), .36f), Ball(V(1.8f, 2.2f, .5f), .16f), Ball(V(2.1f, 2.35f, .5f), .16f), Ball(V(2.35f, 2.15f, .5f), .16f)),
                    Paint.Ivory, Joint.HandR)
                .Pair(Limb(V(.5f, .4f, 0), V(.55f, .15f, .05f), .13f, .13f), Paint.Black, Joint.LegR)
                .Pair(Ball(V(.58f, .14f, .3f), V(.32f, .17f, .56f)), gold, Joint.LegR);
            if (form >= Grown) Overlords.Clock(f, form == Last, wood);
        }, V(0, 4.38f, 0), .55f) with
        {
            Face = new(Eyes.Moon, Mouth.Frown) { Size = 512, Lid = Dye.Mix(dial, 0x8a5a78, .45f), Iris = Paint.Straw, EyeSize = .26f, Apart = .36f, EyeY = .24f, MouthY = -.52f, MouthSize = .34f, Droop = .22f, Scowl = .55f },
            Temper = heavy with { Blow = Blow.Spin, Softness = .3f, Weight = 1.8f, Sway = 1.6f },
            Heart = new(0, .4f, 0),
            Head = new(0, 1.95f, 0),
            Tip = new(0, 4.1f, 0),
            Jaw = new(0, 2.85f, .8f),
            Tail = new(0, 1.8f, .7f),
            Arm = new(.85f, 1.75f, 0),
            Hand = new(1.95f, 1.75f, .35f),
            Leg = new(.5f, .45f, 0),
            FirePoints = (Joint.HandR, Joint.Tip),
        };
    }

    public static MonsterDesign Drum(int form)
    {
        var (shell, rope) = Pick(form, (0xe8405a, 0xffe0a0), (Paint.Blue, Paint.Gold), (0x3aa878, 0xfff0d0), (0xa85ae0, 0x9af0ff), (0xd8803a, 0xfff6e0));
        return Master(shell, form, f =>
        {
            int deep = Dye.Mix(shell, Paint.Pitch, .5f);
            f.Face(0, 2.0f, 1.12f)
                .Skin(
                    new Clay(
                        p => Shapes.Drum(V(0, 1.95f, 0), 1.5f + .14f * MathF.Cos((p.Y - 1.95f) * 1.3f), 1.15f, .1f).At(p) * .9f, V(-1.7f, .8f, -1.7f),
                        V(1.7f, 3.1f, 1.7f)),
                    Dye.Fade(deep, shell, V(0, .8f, 0), V(0, 2.6f, 0)), Joint.Heart)
                .Add(Ring(V(0, 3.05f, 0), 1.58f, .17f, 1.1f), Paint.Gold, Joint.Heart).Add(Ring(V(0, .85f, 0), 1.58f, .17f, 1.1f), Paint.Gold, Joint.Heart)
                .Add(Forms.Dome(1.5f, .22f, 20).Move(0, 3.08f, 0), Dye.Fade(0xd8b898, Paint.Ivory, V(1.4f, 3.1f, 0), V(0, 3.3f, 0)), Joint.Heart);
            for (int i = 0; i < 12; i++)
            {
                var (sinA, cosA) = MathF.SinCos((i * 30 + 15) * Maths.Degrees);
                var (sinB, cosB) = MathF.SinCos((i * 30 + 30) * Maths.Degrees);
                if (cosA > .55f) continue;
                Vector3 top = V(sinA * 1.64f, 2.95f, cosA * 1.64f), low = V(sinB * 1.64f, .95f, cosB * 1.64f), next = V(MathF.Sin((i * 30 + 45) * Maths.Degrees) * 1.64f, 2.95f, MathF.Cos((i * 30 + 45) * Maths.Degrees) * 1.64f);
                f.Add(Forms.Strand([top, (top + low) / 2 + V(sinA, 0, cosA) * .06f, low], [.055f, .055f, .055f], 1, V(0, 2, 0), 4, 3), rope, Joint.Heart)
                    .Add(Forms.Strand([low, (next + low) / 2 + V(sinB, 0, cosB) * .06f, next], [.055f, .055f, .055f], 1, V(0, 2, 0), 4, 3), rope, Joint.Heart);
            }
            f.Pair(
                Clay.Melt(.1f, Limb(V(1.55f, 1.9f, 0), V(2.05f, 1.75f, .35f), .24f, .2f), Ball(V(2.1f, 1.75f, .4f), .34f)),
                Dye.Fade(deep, shell, V(0, 1.5f, 0), V(0, 2, 0)), Joint.ArmR)
                .Pair(Forms.Strand([V(2.1f, 1.3f, .55f), V(2.05f, 2.3f, .5f), V(1.9f, 3.7f, .35f)], [.1f, .1f, .09f], 1, V(0, 0, -4), 6, 3), 0xc88a50, Joint.HandR)
                .Pair(Ball(V(1.88f, 3.85f, .33f), V(.32f, .36f, .32f)), Paint.Ivory, Joint.HandR)
                .Pair(Clay.Melt(.12f, Limb(V(.7f, .85f, 0), V(.8f, .35f, .05f), .3f, .3f), Ball(V(.85f, .17f, .35f), V(.42f, .2f, .6f))), deep, Joint.LegR);
            if (form >= Grown) Overlords.Drum(f, form == Last, shell);
        }, V(0, 3.22f, -.1f), .72f, Joint.Heart) with
        {
            Face = new(Eyes.Moon, Mouth.Grin) { Size = 512, Lid = Dye.Mix(shell, Paint.Pitch, .5f), EyeSize = .27f, Apart = .38f, EyeY = .26f, MouthY = -.34f, MouthSize = .56f, Droop = .12f, Scowl = .55f },
            Temper = heavy with { Blow = Blow.Throw, Softness = .9f, Weight = 2 },
            Heart = new(0, .8f, 0),
            Head = new(0, 2, 0),
            Tip = new(0, 3.05f, 0),
            Arm = new(1.55f, 1.9f, 0),
            Hand = new(2.1f, 1.75f, .4f),
            Leg = new(.7f, .85f, 0),
            Tolerance = Fair,
            FirePoints = (Joint.HandR, Joint.Tip),
        };
    }

    public static MonsterDesign Shark(int form)
    {
        var (back, suit) = Pick(form, (0x5a9ad8, Paint.Gold), (0x4ab8b8, 0xff7a5a), (0x6a6ac8, Paint.Dusk), (0x7a88a8, 0x4a7a4a), (Paint.White, 0x8a3a8a));
        return Master(back, form, f =>
        {
            int deep = Dye.Mix(back, 0x1f2a68, .5f);
            Dye hide = new(p => Dye.ToVector(p.Z > .25f + .25f * MathF.Abs(p.X) && p.Y < 2.9f || p.Z > .8f && p.Y < 3.1f ? Paint.White : p.Y < 1 ? deep : back));
            var body = Clay.Melt(
                .5f, Ball(V(0, 1.5f, 0), V(1.25f, 1.25f, 1.05f)), Ball(V(0, 2.65f, .15f), V(1.15f, 1.05f, 1.0f)), Limb(V(0, 3.0f, .3f), V(0, 3.75f, .75f), .82f, .2f));
            f.Face(0, 2.62f, 1.12f)
                .Skin(body, hide, Joint.Heart, Joint.Head, 1.4f, 2.6f)
                .Add(
                    Forms.Strand([V(0, 2.7f, -.7f), V(0, 3.2f, -1.3f), V(0, 3.5f, -1.95f)], [.7f, .5f, 0], .2f, V(5, 3, -1), 6, 5),
                    Dye.Fade(deep, back, V(0, 2.5f, 0), V(0, 3.5f, 0)), Joint.Heart)
                .Add(Forms.Strand([V(0, 1.0f, -.7f), V(0, .8f, -1.5f), V(0, 1.2f, -2.2f)], [.6f, .36f, .2f], .9f, V(0, 5, 0), 8, 5), deep, Joint.Tail)
                .Add(Forms.Strand([V(0, 1.1f, -2.05f), V(0, 1.8f, -2.5f), V(0, 2.5f, -2.75f)], [.24f, .34f, 0], .3f, V(5, 1, -2), 6, 4), back, Joint.Tail)
                .Add(Forms.Strand([V(0, 1.2f, -2.1f), V(0, .7f, -2.5f), V(0, .35f, -2.7f)], [.2f, .24f, 0], .3f, V(5, 1, -2), 6, 4), back, Joint.Tail)
                .Pair(
                    Forms.Strand([V(1.05f, 2.0f, 0), V(1.75f, 1.55f, .1f), V(2.3f, .85f, .2f)], [.4f, .5f, .04f], .26f, V(1.2f, 1.2f, -4), 7, 6),
                    Dye.Fade(back, deep, V(1, 2, 0), V(2.2f, 1, 0)), Joint.ArmR)
                .Pair(Clay.Melt(.15f, Limb(V(.6f, .75f, 0), V(.68f, .3f, .05f), .4f, .34f), Ball(V(.72f, .16f, .35f), V(.42f, .19f, .6f))), deep, Joint.LegR);
            for (int i = 0; i < 3; i++) f.Pair(
                Forms.Strand(
                    [V(1.06f, 2.25f - i * .24f, .2f - i * .12f), V(1.22f, 2.05f - i * .24f, .1f - i * .12f), V(1.2f, 1.8f - i * .24f, .1f - i * .12f)],
                    [.02f, .06f, .02f], 1, V(0, 2, 0), 4, 3),
                Paint.Navy, Joint.Heart);
            // Swimming trunks for the puddle, a suit and tie for those with money.
            if (form < 2) f.Add(
                Ring(V(0, 1.0f, 0), 1.25f, .36f, .9f), new(p => Dye.ToVector(MathF.Sin(MathF.Atan2(p.X, p.Z) * 8) > 0 ? suit : Paint.Blank)), Joint.Heart);
            else f.Add(
                Plate([new(-.14f, 0), new(.14f, 0), new(.24f, -1.1f), new(0, -1.4f), new(-.24f, -1.1f)], .07f).Turn(default, 10, 0, 0).Move(0, 2.0f, 1.13f), suit,
                Joint.Heart)
                .Add(Ball(V(0, 2.02f, 1.15f), V(.24f, .2f, .16f)), Dye.Mix(suit, 0, .3f), Joint.Heart);
            if (form >= Grown) Overlords.Shark(f, form == Last, back, suit);
        }, V(0, 3.55f, .2f), .62f) with
        {
            Face = new(Eyes.Bead, Mouth.Open) { Size = 512, Lid = Dye.Mix(back, 0x1f2a68, .6f), Iris = 0x6ac8ff, EyeSize = .24f, Apart = .52f, EyeY = .42f, MouthY = -.16f, MouthSize = .62f, Scowl = .7f },
            Temper = heavy with { Blow = Blow.Snap, Softness = .7f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.0f, 0),
            Arm = new(1.05f, 2.0f, 0),
            Hand = new(2.2f, 1, .2f),
            Leg = new(.6f, .75f, 0),
            Tail = new(0, 1.1f, -.6f),
            FirePoints = (Joint.Head, Joint.Root),
        };
    }

    /// <summary>What all masters share: their size, and the hats of the second and third form.</summary>
    internal static MonsterDesign Master(int colour, int form, Action<Figure> sculpt, Vector3 top, float size, Joint joint = Joint.Head) => new(colour, f =>
    {
        sculpt(f);
        if (size <= 0) return;
        if (form == 1) f.Bowler(top - V(0, .15f, 0), MathF.Max(size * 1.7f, SmallestHat), 0x4a3566, joint);
        if (form == 2) f.Helmet(top - V(0, size * .4f, 0), MathF.Max(size * 1.2f, SmallestHat * .7f), Paint.Berry, joint);
    })
    { Scale = Great, Girth = 1.6f, Height = 4, Temper = heavy };

    /// <summary>Tufts that hang from a body, none over the face.</summary>
    internal static void Shag(Figure f, Vector3 centre, Vector3 radii, int tufts, float length, int light, int dark, Joint joint)
    {
        for (int i = 0; i < tufts; i++)
        {
            float y = 1 - 2 * (i + .5f) / tufts, flat = MathF.Sqrt(1 - y * y);
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var way = V(sin * flat, y, cos * flat);
            if (way.Z > .55f && joint == Joint.Head || way.Y < -.85f) continue;
            var foot = centre + way * radii * .93f;
            var tip = foot + (way * .55f + V(0, -.75f, 0)) * length;
            f.Add(
                Forms.Strand([foot, (foot + tip) / 2 + way * length * .18f, tip], [length * .42f, length * .4f, 0], .45f, centre, 5, 4),
                Dye.Fade(light, dark, foot, tip), joint);
        }
    }
}
