using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Heads;

internal sealed partial class Hatter
{
    /// <summary>A pod around the head, open in front. Back runs from the rim (61) to the nape (179).</summary>
    private static Vector3 Pod(float u, float back, float grow)
    {
        float around = -u * MathF.Tau, turn = back * MathF.PI / 180, wide = MathF.Sin(turn);
        return V(MathF.Sin(around) * wide * (1.11f + grow), .74f + MathF.Cos(around) * wide * (1.04f + grow), MathF.Cos(turn) * (1.08f + grow) - .04f);
    }

    private void PodHood(Dye colour, int trim)
    {
        head.Add(Forms.Sheet(28, 8, .06f, (u, v) => Pod(u, 61 + 118 * v, 0)), colour);
        head.Add(Forms.Sheet(28, 1, .10f, (u, v) => Pod(u, 59 + 5 * v, .01f)), trim);
    }

    private void Hood()
    {
        PodHood(Dye.Fade(Dye.Mix(design.Cloth, 0x1a0a2c, .25f), design.Cloth, V(0, .1f, 0), V(0, 1.5f, 0)), design.Trim);
        head.Add(Badge.Of(design.Emblem, .22f).Turn(default, -48, 0, 0).Move(0, 1.74f, .46f), design.Trim);
        switch (design.Emblem)
        {
            case Emblem.Flame:
                // A dragon's comb and little horns.
                for (int i = 0; i < 5; i++)
                {
                    float turn = (100 + i * 16) * MathF.PI / 180;
                    var at = V(0, .74f + MathF.Sin(turn) * 1.04f, MathF.Cos(turn) * 1.08f);
                    head.Add(Forms.Lathe([new(.15f, -.05f), new(0, .30f)], 4, depth: .4f).Turn(default, 0, 90, 0).Stand(at, at - V(0, .74f, 0)), design.Trim);
                }
                foreach (int s in Sides) Strand([V(.50f * s, 1.62f, .12f), V(.66f * s, 1.92f, 0), V(.64f * s, 2.16f, -.22f)], [.14f, .12f, 0], 1, design.Trim);
                break;
            case Emblem.Bell:
                for (int i = 0; i < 26; i++)
                {
                    float turn = i * 2.39996f, up = 1 - i / 20f;
                    float wide = MathF.Sqrt(MathF.Max(0, 1 - up * up));
                    var at = V(MathF.Sin(turn) * wide * 1.12f, .82f + up * 1.04f, MathF.Cos(turn) * wide * 1.08f);
                    if (at.Z < .45f || at.Y > 1.5f) head.Add(Ball(at, .24f), design.Cloth, cell: .06f);
                }
                foreach (int s in Sides) head.Add(Ball(V(1.22f * s, 1.02f, .05f), V(.26f, .14f, .16f)).Turn(V(1.1f * s, 1, 0), 0, 0, -20 * s), design.Trim, cell: .045f);
                break;
            case Emblem.Feather:
                head.Add(Forms.Lathe([new(.20f, -.12f), new(.13f, .16f), new(0, .46f)], 8).Stand(V(0, 1.44f, .82f), V(0, -.35f, 1)), Paint.Brass);
                foreach (int s in Sides) head.Add(Ball(V(.42f * s, 1.58f, .62f), .12f), Paint.Yellow, cell: .04f);
                for (int i = -1; i <= 1; i++) Strand([V(.10f * i, 1.74f, -.10f), V(.20f * i, 2.06f, -.24f), V(.30f * i, 2.16f, -.56f)], [.09f, .13f, 0], .4f, design.Cloth);
                break;
            case Emblem.Berry:
                for (int i = 0; i < 6; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                    Strand([V(0, 1.80f, -.04f), V(sin * .34f, 1.90f, cos * .34f - .04f), V(sin * .70f, 1.66f, cos * .70f - .04f)], [.06f, .19f, 0], .35f, design.Trim);
                }
                Strand([V(0, 1.80f, -.04f), V(.04f, 2.02f, -.06f), V(.16f, 2.16f, -.10f)], [.07f, .06f, .07f], 1, design.Trim);
                for (int i = 0; i < 16; i++) head.Add(Ball(Pod(i * .31f % 1, 78 + i * 6, .03f), V(.045f, .06f, .045f)), Paint.Butter, cell: .035f);
                break;
        }
    }

    private void Ghost()
    {
        head.Add(Forms.Sheet(28, 9, .05f, (u, v) =>
        {
            if (v < .72f) return Pod(u, 60 + v / .72f * 119, .02f);
            return Pod(u, 179, .02f);
        }), Dye.Fade(Dye.Mix(design.Cloth, 0x8a8ac0, .25f), design.Cloth, V(0, 0, 0), V(0, 1.4f, 0)));
        head.Add(Forms.Sheet(28, 1, .11f, (u, v) => Pod(u, 57 + 7 * v, .02f)), design.Cloth);
        foreach (int s in Sides) head.Add(Ball(V(.34f * s, 1.60f, .66f), V(.13f, .19f, .08f)).Turn(V(.34f * s, 1.6f, .66f), -38, 0, 0), Paint.Black, cell: .04f);
        head.Add(Ball(V(0, 1.42f, .86f), V(.09f, .10f, .06f)), Paint.Black, cell: .035f);
        if (design.IsFemale) BigBow();
    }

    private void DiversBowl()
    {
        PodHood(Dye.Fade(Dye.Mix(design.Cloth, 0x3a1a1a, .3f), Dye.Mix(design.Cloth, Paint.Blank, .15f), V(0, .1f, 0), V(0, 1.7f, 0)), design.Trim);
        for (int i = 0; i < 8; i++) head.Add(Ball(Pod((i + .5f) / 8, 60, .07f), .08f), Paint.Lamplight, cell: .035f);
        foreach (int s in Sides)
        {
            var at = V(1.08f * s, .86f, -.05f);
            head.Add(Forms.Lathe([new(.34f, -.06f), new(.36f, .08f), new(.26f, .10f), new(.24f, .04f), new(0, .04f)], 14).Stand(at, V(s, .1f, 0)), design.Trim);
        }
        head.Add(Forms.Lathe([new(.16f, 0), new(.12f, .14f), new(.20f, .20f), new(.16f, .30f), new(0, .32f)], 10).Move(0, 1.74f, -.05f), Paint.Lamplight);
    }

    private void CardboardBox()
    {
        var box = Block(V(0, .78f, 0), V(1.12f, 1.0f, 1.06f), .04f).Cut(Block(V(0, .70f, 0), V(1.05f, 1.0f, .99f)));
        foreach (int s in Sides) box = box.Cut(Ball(V(.37f * s, .66f, 1.05f), V(.28f, .34f, .3f)));
        head.Add(box, Dye.Fade(Dye.Mix(design.Cloth, 0x5a3a2a, .25f), design.Cloth, V(0, -.2f, 0), V(0, 1.6f, 0)), cell: .05f);
        head.Add(Block(V(0, 1.79f, 0), V(.12f, .015f, 1.07f)), Dye.Mix(design.Cloth, Paint.Blank, .4f));
        Front(1.40f, 1.07f, .24f, 0, design.Trim);
        foreach (int s in Sides) head.Add(Forms.Sheet(1, 1, .04f, (u, v) => V((u * 2 - 1) * 1.08f, 1.78f + v * .42f, (1.05f + v * .30f) * s)), design.Cloth);
    }

    private void RoundEars()
    {
        foreach (int s in Sides)
        {
            head.Add(Ball(V(.72f * s, 1.56f, 0), V(.36f, .37f, .18f)), design.Cloth, cell: .05f);
            head.Add(Ball(V(.73f * s, 1.55f, .12f), V(.23f, .24f, .10f)), design.Trim, cell: .045f);
        }
        Band(1.28f, .08f, 1.02f, design.Cloth, -14);
    }

    private void PointedEars()
    {
        foreach (int s in Sides)
        {
            var root = V(.62f * s, 1.44f, .02f);
            var up = Vector3.Normalize(V(.40f * s, 1, .05f));
            head.Add(Forms.Lathe([new(.36f, -.12f), new(.33f, .14f), new(.18f, .48f), new(0, .74f)], 10, depth: .5f, crease: .3f).Stand(root, up), Dye.Fade(design.Cloth, Dye.Mix(design.Cloth, Paint.Pitch, .35f), root + up * .35f, root + up * .7f));
            head.Add(Forms.Lathe([new(.23f, -.10f), new(.20f, .14f), new(.10f, .40f), new(0, .56f)], 8, depth: .5f, crease: .3f).Stand(root + V(0, .01f, .11f), up), design.Trim);
        }
        Band(1.28f, .08f, 1.02f, design.Cloth, -14);
    }

    private void LongEars()
    {
        foreach (int s in Sides)
        {
            float tip = s < 0 ? .35f : 0; // One ear is bent.
            Vector3[] path = [V(.34f * s, 1.56f, 0), V(.48f * s, 2.10f, -.06f), V((.62f + tip) * s, 2.62f - tip, -.10f), V((.66f + tip * 2.2f) * s, 3.02f - tip * 2.4f, -.06f)];
            head.Add(Forms.Strand(path, [.18f, .25f, .24f, .06f], .45f, V(0, 2, 9), 8, 9, crease: .2f), design.Cloth);
            head.Add(Forms.Strand([.. path.Select(p => p + V(0, .02f, .085f))], [.08f, .15f, .14f, .02f], .4f, V(0, 2, 9), 8, 9, crease: .2f), design.Trim);
        }
        Band(1.28f, .08f, 1.02f, design.Trim, -14);
    }

    private void DragonHorns()
    {
        foreach (int s in Sides)
        {
            head.Add(Forms.Strand([V(.62f * s, 1.36f, .18f), V(1.02f * s, 1.74f, .02f), V(1.20f * s, 2.14f, -.44f), V(.98f * s, 2.52f, -.86f)], [.23f, .20f, .14f, 0], 1, V(0, 1.2f, 0), 8, 9, crease: .3f), Dye.Fade(design.Cloth, design.Trim, V(0, 1.4f, 0), V(0, 2.3f, 0)));
            Strand([V(.94f * s, 1.10f, -.10f), V(1.24f * s, 1.20f, -.34f), V(1.46f * s, 1.42f, -.62f)], [.10f, .16f, 0], .35f, design.Cloth);
        }
        Band(1.22f, .14f, 1.05f, design.Trim, -10);
        Front(1.38f, 1.06f, .22f, -14, design.Cloth);
    }

    private void Antlers()
    {
        foreach (int s in Sides)
        {
            Strand([V(.46f * s, 1.48f, .04f), V(.80f * s, 1.92f, -.02f), V(1.30f * s, 2.16f, -.06f), V(1.48f * s, 2.72f, 0)], [.13f, .11f, .09f, 0], 1, design.Trim);
            Strand([V(.82f * s, 1.94f, -.02f), V(.78f * s, 2.26f, .06f), V(.90f * s, 2.60f, .12f)], [.09f, .07f, 0], 1, design.Trim);
            Strand([V(1.22f * s, 2.12f, -.05f), V(1.60f * s, 2.14f, .04f), V(1.86f * s, 2.38f, .10f)], [.08f, .06f, 0], 1, design.Trim);
        }
        Wreath();
    }

    private void Feelers()
    {
        Band(1.28f, .10f, 1.02f, design.Trim, -12);
        foreach (int s in Sides)
        {
            Strand([V(.26f * s, 1.58f, .20f), V(.42f * s, 2.06f, .24f), V(.74f * s, 2.36f, .34f)], [.045f, .04f, .04f], 1, design.Trim);
            head.Add(Ball(V(.78f * s, 2.40f, .36f), .17f), design.Cloth, cell: .04f);
        }
        if (design.Emblem == Emblem.Button) foreach (int i in (int[])[-1, 0, 1]) head.Add(Ball(Skull.At(i * 52, 60 - MathF.Abs(i) * 8, .2f), .13f), design.Trim, cell: .04f);
    }

    private void FrogEyes()
    {
        head.Add(Skull.Clay(.21f).Below(V(0, 1.06f, .75f), V(0, -1, .30f), .02f), design.Cloth, cell: .05f);
        foreach (int s in Sides)
        {
            head.Add(Ball(V(.50f * s, 1.68f, .30f), .33f), design.Cloth, cell: .045f);
            head.Add(Ball(V(.51f * s, 1.72f, .42f), .265f), Paint.Blank, cell: .045f);
            head.Add(Ball(V(.50f * s, 1.73f, .56f), V(.15f, .18f, .15f)), Paint.Pitch, cell: .035f);
        }
        KingsCrownlet(V(0, 1.82f, -.10f));
    }

    private void KingsCrownlet(Vector3 at)
    {
        head.Add(Forms.Tube(.24f, .27f, .14f, .05f, 12).Move(at.X, at.Y, at.Z), design.Trim);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            head.Add(Forms.Lathe([new(.08f, 0), new(0, .20f)], 4).Move(at.X + sin * .23f, at.Y + .11f, at.Z + cos * .23f), design.Trim);
        }
    }

    private void Feathers()
    {
        Band(1.26f, .13f, 1.03f, design.Trim, -12);
        for (int i = -4; i <= 4; i++)
        {
            float t = i / 4f, tall = 1.05f - t * t * .42f;
            var root = Skull.At(i * 13, 62 - t * t * 16, .12f);
            var tip = V(root.X * 1.5f + t * .62f, root.Y + tall, -.36f - t * t * .2f);
            var bend = (root + tip) / 2 + V(t * .10f, .04f, .16f);
            head.Add(Forms.Strand([root, bend, tip], [.08f, .19f, 0], .3f, V(0, 1, 6), 6, 7, crease: .2f), Dye.Fade(i % 2 == 0 ? design.Cloth : Dye.Mix(design.Cloth, design.Trim, .35f), design.Trim, bend, tip));
            if (design.Emblem == Emblem.Eye) head.Add(Ball(Vector3.Lerp(bend, tip, .35f) + V(0, 0, .04f), V(.10f, .13f, .05f)), design.Accent, cell: .035f);
        }
        Front(1.40f, 1.06f, .18f, -12, design.Accent);
    }

    private void LionMane()
    {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 15; i++)
            {
                float around = (i + row * .5f) / 15;
                Vector3 root = Pod(around, 66 + row * 22, -.02f), tip = Pod(around, 96 + row * 32, .52f - row * .06f);
                head.Add(Forms.Strand([root, Pod(around, 74 + row * 24, .26f), tip], [.14f, .22f, 0], .55f, V(0, .74f, 0), 6, 5, ridge: .3f), Dye.Fade(design.Cloth, Dye.Mix(design.Cloth, design.Trim, .45f), root, tip));
            }
        head.Add(Forms.Sheet(20, 7, .06f, (u, v) => Pod(u, 64 + 115 * v, 0)), Dye.Mix(design.Cloth, design.Trim, .25f));
        RoundEars();
    }
}
