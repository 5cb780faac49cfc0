using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Modelling;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>The worst dreams, closest to the Moon.</summary>
internal static class Nightmares
{
    private const int Night = Dreams.Night;

    /// <summary>School, stage, bedroom, falling.</summary>
    public static MonsterDesign Design(int kind, int form) => kind switch { 0 => Book(form), 1 => Stage(form), 2 => UnderTheBed(form), _ => Falling(form) };

    /// <summary>A school book that has learned to read people.</summary>
    private static MonsterDesign Book(int form)
    {
        var (cover, band) = Pick(form, (0xd8485a, 0xffcf4a), (0x4a7ad0, 0xfff0d0), (0x3a3458, 0xe8406a));
        return Bosses.Master(cover, 0, f =>
        {
            int dark = Dye.Mix(cover, Night, .5f);
            f.Face(0, 2.9f, 1.25f)
                .Skin(Block(V(0, 2.95f, .1f), V(1.6f, 1.0f, .34f), .14f), Dye.Fade(dark, cover, V(0, 1.9f, 0), V(0, 3.5f, 0)), Joint.Head)
                .Add(Block(V(0, 1.0f, .35f), V(1.6f, .26f, 1.2f), .1f), Dye.Fade(dark, cover, V(0, .7f, 0), V(0, 1.3f, 0)), Joint.Jaw)
                .Add(Block(V(0, 1.42f, .3f), V(1.46f, .28f, 1.08f), .05f), new(p => Dye.ToVector(MathF.Sin(p.Y * 60) > .2f ? 0xe8dcc0 : 0xfffaf0)), Joint.Jaw)
                .Add(Block(V(0, 2.0f, -.55f), V(1.5f, 1.15f, .3f), .2f), dark, Joint.Heart)
                .Add(
                    Forms.Strand([V(0, 1.65f, .5f), V(.1f, 1.75f, 1.5f), V(.2f, 1.1f, 2.1f), V(.1f, .5f, 2.2f)], [.42f, .42f, .36f, .1f], .25f, V(0, -3, 1), 7, 7),
                    0xe83a4a, Joint.Jaw);
            for (int i = -3; i <= 3; i++)
                f.Add(Spike(V(i * .42f, 2.0f, .42f), V(0, -1, .1f), .2f, .52f), 0xfff6dc, Joint.Head)
                    .Add(Spike(V(i * .42f + .2f, 1.65f, 1.3f), V(0, 1, .1f), .18f, .42f), 0xfff6dc, Joint.Jaw);
            foreach (int y in (ReadOnlySpan<int>)[-1, 1]) f.Pair(Block(V(1.42f, 2.95f + y * .82f, .3f), V(.26f, .26f, .2f), .06f), band, Joint.Head);
            f.Pair(Clay.Melt(.1f, Limb(V(1.5f, 1.9f, -.4f), V(2.1f, 1.5f, .2f), .16f, .14f), Ball(V(2.2f, 1.45f, .3f), .32f)), 0x4a3566, Joint.ArmR)
                .Add(Limb(V(2.2f, .7f, .5f), V(2.3f, 3.1f, .7f), .1f, .1f), 0xffb83a, Joint.ArmR)
                .Add(Spike(V(2.2f, .75f, .5f), V(-.03f, -1, -.1f), .11f, .36f), 0xfff0d0, Joint.ArmR)
                .Pair(Clay.Melt(.1f, Limb(V(.8f, .75f, 0), V(.85f, .2f, .1f), .2f, .18f), Ball(V(.85f, .15f, .35f), V(.34f, .17f, .5f))), 0x4a3566, Joint.LegR)
                .Mortarboard(V(0, 3.85f, .05f), .8f + .15f * form);
        }, default, 0) with
        {
            Face = new(Eyes.Moon, Mouth.None) { Size = 512, Lid = Dye.Mix(cover, Night, .5f), EyeSize = .34f, Apart = .44f, EyeY = .1f, Droop = .2f, Scowl = .65f, HasMonocle = form == 2 },
            Heart = new(0, .8f, 0),
            Head = new(0, 2.0f, -.4f),
            Jaw = new(0, 1.2f, -.6f),
            Arm = new(1.5f, 1.9f, -.4f),
            Leg = new(.8f, .8f, 0),
            Temper = new(Walk.March, Blow.Snap) { Softness = .4f, Weight = 2 },
            FirePoints = (Joint.Jaw, Joint.ArmR),
        };
    }

    /// <summary>A stage with nobody on it but you.</summary>
    private static MonsterDesign Stage(int form)
    {
        var (curtain, mask) = Pick(form, (0xd83a4a, 0xfff8ec), (0x6a4ad0, 0xffe8a0), (0x2f7a78, 0xf0d0ff));
        return Bosses.Master(curtain, 0, f =>
        {
            int dark = Dye.Mix(curtain, Night, .6f);
            f.Add(Clay.Join(Block(V(0, .3f, 0), V(2.0f, .3f, 1.1f), .08f), Block(V(0, .66f, -.1f), V(1.8f, .1f, .95f), .04f)), 0xb8783a, Joint.Root)
                .Add(Block(V(0, 2.4f, -.75f), V(1.85f, 1.85f, .12f), .05f), 0x2a1f44, Joint.Heart);
            for (int i = 0; i < 5; i++)
                f.Pair(
                    Forms.Strand(
                        [V(.85f + .26f * i, 4.1f, -.4f), V(1.0f + .25f * i, 2.6f, -.25f + .1f * (i % 2)), V(1.15f + .22f * i, .75f, -.2f)], [.2f, .2f, .26f], 1,
                        V(0, 2, -5), 6, 4),
                    i % 2 == 0 ? curtain : dark, Joint.ArmR);
            f.Add(
                Forms.Sheet(14, 3, .14f, (u, v) => V((u - .5f) * 4.1f, 4.35f - v * (.75f + .2f * MathF.Abs(MathF.Sin(u * 15.7f))), -.1f + .1f * MathF.Sin(u * 31))),
                Dye.Fade(0xffcf4a, curtain, V(0, 3.3f, 0), V(0, 3.7f, 0)), Joint.Heart)
                .Face(0, 2.4f, 1.05f)
                .Skin(
                    Clay.Melt(.2f, Ball(V(0, 2.5f, .15f), V(1.05f, 1.0f, .5f)), Ball(V(0, 1.8f, .1f), V(.66f, .6f, .42f))),
                    Dye.Fade(Dye.Mix(mask, Night, .25f), mask, V(0, 1.2f, 0), V(0, 2.6f, 0)), Joint.Head)
                .Pair(Clay.Melt(.08f, Ball(V(1.55f, 1.7f, .75f), .32f), Ball(V(1.4f, 2.0f, .85f), .14f), Ball(V(1.65f, 2.08f, .8f), .14f)), 0xfffaf4, Joint.HandR)
                .Pair(
                    Forms.Lathe([new(.2f, 0), new(.42f, .5f), new(.34f, .5f), new(.1f, .1f)], 10, ring: true).Turn(default, 120, 0, 0).Move(1.3f, 4.75f, .35f),
                    0x4a3f68, Joint.Tip)
                .Pair(Ball(V(1.3f, 4.55f, .62f), .26f), 0xfff6b0, Joint.Tip);
        }, default, 0) with
        {
            Face = new(Eyes.Ember, form == 1 ? Mouth.Frown : Mouth.Open) { Size = 512, Lid = 0x6a4a68, Iris = 0xff5a6a, EyeSize = .3f, Apart = .42f, EyeY = .2f, MouthY = -.42f, MouthSize = .46f, Scowl = form == 1 ? -.5f : .5f, Droop = .1f },
            Heart = new(0, .7f, 0),
            Head = new(0, 1.5f, 0),
            Arm = new(1.4f, 4, -.3f),
            Hand = new(1.55f, 1.7f, .75f),
            Tip = new(0, 4.4f, 0),
            Temper = new(Walk.Glide, Blow.Throw) { Softness = .4f, Weight = 2.2f },
            FirePoints = (Joint.HandR, Joint.Tip),
            Girth = 1.9f,
        };
    }

    /// <summary>Nobody has seen all of it.</summary>
    private static MonsterDesign UnderTheBed(int form)
    {
        var (fur, cloth) = Pick(form, (0x3f3a88, 0xf08aa8), (0x4a2f68, 0xb8804a), (0x2a4a68, 0x9ae0c8));
        return Bosses.Master(fur, 0, f =>
        {
            int dark = Dye.Mix(fur, 0x0f0a28, .6f);
            f.Face(0, 2.1f, 1.4f)
                .Skin(
                    Clay.Melt(.6f, Ball(V(0, 1.4f, 0), V(1.85f, 1.35f, 1.4f)), Ball(V(0, 2.5f, 0), V(1.45f, 1.2f, 1.15f))),
                    Dye.Fade(dark, fur, V(0, .2f, 0), V(0, 2.8f, 0)), Joint.Root, Joint.Head, .8f, 2.6f);
            Bosses.Shag(f, V(0, 1.35f, 0), V(1.85f, 1.3f, 1.4f), 34, .72f, fur, dark, Joint.Root);
            Bosses.Shag(f, V(0, 2.6f, -.05f), V(1.4f, 1.1f, 1.1f), 18, .6f, Dye.Mix(fur, 0xffffff, .15f), dark, Joint.Head);
            f.Pair(Clay.Melt(.2f, Limb(V(1.5f, 1.8f, .3f), V(2.3f, 1.2f, .9f), .42f, .36f), Ball(V(2.35f, .9f, 1.1f), .42f)), fur, Joint.ArmR);
            for (int i = 0; i < 3; i++) f.Pair(Spike(V(2.1f + .25f * i, .75f, 1.35f), V((i - 1) * .3f, -.4f, 1), .12f, .5f), 0xfff6dc, Joint.ArmR);
            // It wears what it hides behind.
            if (form == 0) f.Add(
                Forms.Sheet(
                    14, 8, .08f,
                    (u, v) => V((u - .5f) * 3.6f, 3.85f - 1.5f * MathF.Pow(MathF.Abs(u - .5f) * 2, 2.2f) - v * .95f, .95f - v * 2.4f + .12f * MathF.Sin(u * 20) * (1 - v))),
                new(p => Dye.ToVector(MathF.Sin(p.X * 7) * MathF.Sin(p.Z * 7) > 0 ? cloth : 0xfff4e8)), Joint.Tip);
            else if (form == 1) f.Pair(Block(V(1.9f, 2.5f, .9f), V(.14f, 1.75f, .8f), .05f).Turn(V(1.9f, 2.5f, .9f), 0, 28, 0), cloth, Joint.Tip)
                .Add(Block(V(0, 4.3f, 0), V(1.9f, .2f, 1.0f), .08f), cloth, Joint.Tip);
            else f.Pair(Forms.Strand([V(1.4f, 4.3f, .7f), V(1.7f, 2.8f, 1.1f), V(2.1f, .6f, 1.2f)], [.5f, .5f, .7f], .5f, V(0, 2, -4), 9, 5), cloth, Joint.Tip)
                .Add(Limb(V(-2.3f, 4.4f, .7f), V(2.3f, 4.4f, .7f), .1f, .1f), 0xffcf4a, Joint.Tip);
        }, default, 0) with
        {
            Face = new(Eyes.Moon, Mouth.Grin) { Size = 512, Lid = Dye.Mix(fur, 0x0f0a28, .5f), Iris = 0xfff04a, EyeSize = .26f, Apart = .34f, EyeY = .3f, MouthY = -.2f, MouthSize = .56f, Droop = .05f, Scowl = .3f },
            Heart = new(0, .8f, 0),
            Head = new(0, 2, 0),
            Tip = new(0, 3, 0),
            Arm = new(1.5f, 1.8f, .3f),
            Temper = new(Walk.Hop, Blow.Snap) { Softness = 1, Weight = 2.4f, Height = .8f },
            FirePoints = (Joint.ArmR, Joint.Root),
            Girth = 2,
        };
    }

    /// <summary>The moment before one wakes.</summary>
    private static MonsterDesign Falling(int form)
    {
        var (sky, edge) = Pick(form, (0x6a5ae0, 0x9af8f0), (0xc84ab8, 0xffe08a), (0x3a3a68, 0xff7a5a));
        return Bosses.Master(sky, 0, f =>
        {
            int dark = Dye.Mix(sky, 0x0a0628, .75f);
            // A whirl of arms that narrows to a point far below.
            f.Add(
                Forms.Lathe([new(0, .1f), new(.3f, .5f), new(.75f, 1.3f), new(1.35f, 2.0f), new(1.55f, 2.3f), new(0, 2.35f)], 20),
                Dye.Fade(dark, sky, V(0, .2f, 0), V(0, 2.2f, 0)), Joint.Heart);
            for (int i = 0; i < 10; i++)
            {
                Vector3 At(float t)
                {
                    var (sin, cos) = MathF.SinCos((i * 36 + t * 130) * Maths.Degrees);
                    float r = .45f + 1.75f * t;
                    return V(sin * r, .5f + 2.1f * t, cos * r);
                }
                f.Add(
                    Forms.Strand([At(0), At(.35f), At(.7f), At(1)], [.12f, .24f, .3f, 0], .5f, V(0, 1.5f, 0), 6, 8),
                    Dye.Fade(sky, edge, V(0, .8f, 0), V(0, 2.6f, 0)), Joint.Heart);
            }
            f.Face(0, 3.05f, 1.3f)
                .Skin(Ball(V(0, 3.0f, .1f), V(1.3f, 1.22f, 1.15f)), Dye.Fade(sky, dark, V(0, 2.2f, 0), V(0, 3.8f, 0)), Joint.Head)
                .Add(Ring(V(0, 3.0f, 0), 1.95f, .09f).Turn(V(0, 3, 0), 18, 0, 12), edge, Joint.Tip);
            for (int i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 51.4f * Maths.Degrees);
                var at = V(sin * 2.15f, 3.0f + .8f * MathF.Sin(i * 2.1f), cos * 1.7f);
                f.Add(
                    form == 2 ? Forms.Lathe([new(.3f, 0), new(.36f, .2f), new(0, .45f)], 5, crease: .97f).Move(at.X, at.Y, at.Z) : Forms.Loft(Forms.Star(5, .34f, .15f), (0, .14f), (1, .04f), (1, -.04f), (0, -.14f)).Move(at.X, at.Y, at.Z),
                    i % 2 == 0 ? 0xfff0a0 : edge, Joint.Tip);
            }
        }, default, 0) with
        {
            Face = new(Eyes.Cyclops, Mouth.Open) { Size = 512, Lid = Dye.Mix(sky, 0x0a0628, .6f), Iris = edge, EyeSize = .46f, EyeY = .2f, MouthY = -.6f, MouthSize = .34f, Droop = .08f, Scowl = -.1f },
            Heart = new(0, 1.5f, 0),
            Head = new(0, 2.2f, 0),
            Tip = new(0, 3, 0),
            Temper = new(Walk.Glide, Blow.Spin) { Softness = .7f, Weight = 2, Height = 1.4f, Sway = 1.6f },
            FirePoints = (Joint.Head, Joint.Tip),
            Girth = 1.8f,
        };
    }
}
