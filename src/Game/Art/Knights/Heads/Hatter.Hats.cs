using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Heads;

internal sealed partial class Hatter
{
    private void Bicorne()
    {
        Vector3 Edge(float u, float v)
        {
            float turn = -u * MathF.Tau, corner = MathF.Pow(MathF.Abs(MathF.Sin(turn)), 3);
            float r = 1.0f + v * (.12f + .60f * corner);
            return V(MathF.Sin(turn) * r, 1.20f + v * (.95f - .80f * corner), MathF.Cos(turn) * r * (1 - .35f * v) - .03f);
        }
        head.Add(Forms.Dome(1.02f, .62f, 18).Move(0, 1.2f, -.03f), Shaded(design.Cloth));
        head.Add(Forms.Sheet(36, 4, .06f, Edge), Shaded(design.Cloth));
        head.Add(Forms.Sheet(36, 1, .10f, (u, v) => Edge(u, .92f + v * .09f)), design.Trim);
        Front(1.72f, .84f, .20f);
        foreach (int s in Sides) head.Add(Ball(V(1.62f * s, 1.32f, -.03f), .10f), design.Accent, cell: .035f);
    }

    private void TopHat(float height, float top)
    {
        var at = V(0, 1.30f, -.03f);
        Brim(1.28f, .86f, .50f, .12f, Shaded(design.Cloth));
        float mid = height > .8f ? .84f : .94f;
        head.Add(Forms.Lathe(height > .8f ? [new(.93f, 0), new(mid, height * .5f), new(top, height), new(top - .06f, height + .05f), new(0, height + .03f)]
            : [new(.95f, 0), new(.95f, height * .4f), new(.80f, height * .82f), new(.45f, height), new(0, height * 1.05f)], 20).Turn(default, -5, 0, 6).Move(at.X, at.Y, at.Z), Shaded(design.Cloth));
        head.Add(Forms.Tube(.97f, .93f, .17f, .08f, 20).Turn(default, -5, 0, 6).Move(at.X, at.Y + .01f, at.Z), design.Trim);
        Front(1.42f, .99f, .17f, colour: design.Accent);
    }

    private void StrawHat()
    {
        Brim(1.24f, .84f, .82f, -.10f, Shaded(design.Cloth), .05f);
        head.Add(Forms.Dome(.98f, .66f, 18).Move(0, 1.24f, -.03f), design.Cloth);
        for (int i = 1; i < 4; i++) Ring(1.24f + .60f * MathF.Sin(i * .42f), .98f * MathF.Cos(i * .42f) + .02f, .035f, Dye.Mix(design.Cloth, 0x6a4020, .25f));
        head.Add(Forms.Tube(1.0f, .99f, .16f, .07f, 20).Move(0, 1.26f, -.03f), design.Trim);
        Front(1.36f, 1.0f, .16f, colour: design.Accent);
    }

    private void Shako()
    {
        head.Add(Forms.Lathe([new(.92f, 0), new(.88f, .35f), new(.98f, .92f), new(.94f, .98f), new(0, .94f)], 20).Move(0, 1.20f, -.03f), Shaded(design.Cloth));
        Band(1.20f, .13f, .99f, design.Trim, 0);
        head.Add(Forms.Tube(1.02f, 1.03f, .09f, .07f, 20).Move(0, 2.08f, -.03f), design.Trim);
        Visor(1.18f);
        Front(1.66f, .96f, .24f, 0);
        Strand([V(0, 2.10f, .72f), V(0, 2.46f, .80f), V(0, 2.78f, .66f), V(0, 2.92f, .34f)], [.10f, .19f, .18f, 0], .9f, design.Accent);
    }

    private void PeakedCap()
    {
        head.Add(Forms.Lathe([new(.98f, 0), new(1.0f, .16f), new(1.18f, .40f), new(1.08f, .52f), new(0, .58f)], 20).Turn(default, -8, 0, 0).Move(0, 1.20f, -.03f), Shaded(design.Cloth));
        Band(1.20f, .15f, 1.05f, design.Trim, -8);
        Visor(1.24f);
        Front(1.50f, 1.10f, .17f, -22, design.Accent);
    }

    private void SailorCap()
    {
        head.Add(Forms.Lathe([new(.90f, 0), new(1.12f, .18f), new(1.14f, .28f), new(0, .36f)], 20).Turn(default, -9, 0, 9).Move(0, 1.36f, -.05f), design.Cloth);
        head.Add(Forms.Tube(.97f, .98f, .17f, .07f, 20).Turn(default, -9, 0, 9).Move(0, 1.28f, -.05f), design.Trim);
        foreach (int s in Sides) Strand([V(.12f * s, 1.32f, -.96f), V(.18f * s, 1.0f, -1.16f), V(.24f * s, .55f, -1.18f)], [.08f, .10f, .11f], .2f, design.Trim);
        head.Add(Ball(V(.05f, 1.74f, -.06f), .13f), design.Accent, cell: .035f);
    }

    private void Nightcap()
    {
        head.Add(Forms.Strand([V(0, 1.24f, -.03f), V(0, 1.62f, -.06f), V(.14f, 1.98f, -.16f), V(.66f, 2.10f, -.34f), V(1.18f, 1.72f, -.46f), V(1.34f, 1.18f, -.48f)], [1.02f, .80f, .54f, .36f, .22f, .10f], .96f, V(0, 1.6f, 9), 16, 14), Shaded(design.Cloth));
        head.Add(Forms.Lathe([new(.92f, -.12f), new(1.12f, -.10f), new(1.16f, .02f), new(1.12f, .14f), new(.92f, .15f)], 20, ring: true, crease: .2f).Move(0, 1.22f, -.03f), design.Trim);
        head.Add(Ball(V(1.36f, 1.06f, -.48f), .20f), design.Trim);
        Front(1.60f, .84f, .20f, -34);
    }

    private void JesterCap()
    {
        head.Add(Forms.Dome(1.04f, .60f, 18).Move(0, 1.16f, -.03f), design.Cloth);
        Vector3[] tips = [V(1.42f, 1.30f, .20f), V(-1.42f, 1.30f, .20f), V(0, 1.55f, -1.42f)];
        for (int i = 0; i < 3; i++)
        {
            var tip = tips[i];
            head.Add(Forms.Strand([V(tip.X * .25f, 1.46f, tip.Z * .25f), V(tip.X * .55f, 2.02f, tip.Z * .55f), V(tip.X * .92f, 1.96f, tip.Z * .92f), tip], [.50f, .40f, .24f, .09f], .9f, V(0, 1.2f, 0), 10, 9, crease: .2f), i == 1 ? design.Trim : i == 0 ? design.Cloth : design.Accent);
            head.Add(Ball(tip - V(0, .10f, 0), .13f), Paint.Gold, cell: .04f);
        }
        Band(1.10f, .16f, 1.07f, design.Trim, -4);
    }

    private void Toque()
    {
        Band(1.24f, .34f, 1.0f, design.Cloth, -4);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            head.Add(Ball(V(sin * .66f, 1.90f, cos * .66f - .05f), V(.50f, .42f, .50f)), Dye.Fade(Dye.Mix(design.Cloth, 0x9a7a9a, .3f), design.Cloth, V(0, 1.5f, 0), V(0, 2.1f, 0)), cell: .05f);
        }
        head.Add(Ball(V(0, 2.04f, -.05f), V(.62f, .36f, .62f)), design.Cloth, cell: .05f);
        Front(1.42f, 1.0f, .12f, -4);
    }

    private void Turban()
    {
        head.Add(Forms.Dome(1.0f, .70f, 16).Move(0, 1.26f, -.05f), design.Cloth);
        for (int i = 0; i < 4; i++)
            head.Add(Forms.Lathe([new(.80f, -.15f), new(1.06f - i * .05f, -.13f), new(1.18f - i * .09f, 0), new(1.06f - i * .05f, .14f), new(.76f, .15f)], 20, ring: true, crease: .1f)
                .Turn(default, -8, 0, i % 2 == 0 ? 13 : -13).Move(0, 1.24f + i * .15f, -.04f), i % 2 == 0 ? Shaded(design.Cloth) : Dye.Mix(design.Cloth, Paint.Blank, .25f));
        Gem(V(0, 1.50f, 1.12f), .17f, design.Accent);
        Strand([V(0, 1.62f, 1.06f), V(.06f, 2.14f, 1.02f), V(.02f, 2.48f, .70f), V(-.06f, 2.42f, .28f)], [.05f, .17f, .19f, 0], .3f, design.Trim);
    }

    private void Kerchief()
    {
        head.Add(Skull.Clay(.23f).Below(V(0, 1.02f, .75f), V(0, -1, .42f), .02f), Shaded(design.Cloth), cell: .05f);
        head.Add(Ball(V(0, .44f, -1.02f), V(.16f, .13f, .10f)), design.Cloth, cell: .04f);
        foreach (int s in Sides) Strand([V(.05f * s, .44f, -1.0f), V(.28f * s, .26f, -1.16f), V(.38f * s, -.08f, -1.14f)], [.06f, .16f, .04f], .3f, design.Trim);
        foreach (var (yaw, pitch) in new[] { (20, 55), (-28, 48), (70, 50), (-76, 55), (140, 48), (-150, 60), (180, 30), (-5, 80) })
            head.Add(Ball(Skull.At(yaw, pitch, .25f), .085f), design.Trim, cell: .04f);
    }

    private void PartyHat()
    {
        head.Add(Forms.Lathe([new(.58f, 0), new(.30f, .55f), new(0, 1.08f)], 16).Turn(default, -8, 0, 14).Move(.14f, 1.60f, 0), Shaded(design.Cloth));
        for (int i = 0; i < 3; i++) head.Add(Forms.Tube(.53f - i * .17f, .48f - i * .17f, .09f, .06f, 16).Move(0, .10f + i * .32f, 0).Turn(default, -8, 0, 14).Move(.14f, 1.60f, 0), i == 1 ? design.Accent : design.Trim);
        head.Add(Ball(V(-.12f, 2.66f, -.14f), .15f), design.Trim, cell: .04f);
    }

    private void KingsCrown()
    {
        Band(1.26f, .24f, 1.04f, design.Trim, -6);
        int spikes = 7;
        for (int i = 0; i < spikes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / spikes);
            var root = V(sin * 1.0f, 1.46f - cos * -.10f, cos * .96f - .03f);
            var up = Vector3.Normalize(V(sin * .32f, 1, cos * .30f));
            head.Add(Forms.Lathe([new(.22f, -.08f), new(.12f, .20f), new(0, .44f)], 4, depth: .5f).Turn(default, 0, i * 360f / spikes, 0).Stand(root, up), design.Trim);
            head.Add(Ball(root + up * .46f, .085f), i % 2 == 0 ? design.Accent : design.Cloth, cell: .035f);
        }
        head.Add(Forms.Dome(.90f, .52f, 16).Move(0, 1.36f, -.03f), Shaded(design.Cloth));
        Front(1.40f, 1.06f, .17f, -6, design.Accent);
    }

    private void StarHelm()
    {
        Bowl(1.12f, .74f, design.Metal, -6);
        Band(1.12f, .15f, 1.09f, design.Trim, -6);
        head.Add(Arc(-58, 118, 1.84f, .06f, .12f), design.Cloth);
        Front(1.52f, 1.02f, .26f, -30);
        foreach (int s in Sides) Strand([V(1.02f * s, 1.24f, 0), V(1.30f * s, 1.62f, -.30f), V(1.18f * s, 1.92f, -.98f), V(.98f * s, 1.72f, -1.60f)], [.10f, .19f, .18f, 0], .35f, design.Cloth);
    }

    private void Halo()
    {
        head.Add(Forms.Lathe([new(.60f, -.05f), new(.72f, -.06f), new(.76f, 0), new(.72f, .06f), new(.60f, .05f)], 24, ring: true, crease: .2f).Turn(default, -14, 0, 0).Move(0, 2.16f, -.22f), Dye.Mix(design.Trim, Paint.Blank, .2f));
        head.Add(Badge.Of(design.Emblem, .24f).Turn(default, -14, 0, 0).Move(0, 2.10f, .52f), design.Accent);
        foreach (int s in Sides)
        {
            for (int i = 0; i < 2; i++) Strand([V(.98f * s, 1.14f, -.10f), V((1.30f + i * .06f) * s, 1.36f - i * .12f, -.28f), V(1.52f * s, 1.74f - i * .42f, -.46f)], [.07f, .15f, 0], .4f, Paint.Blank);
        }
    }

    private void Veil()
    {
        Band(1.30f, .12f, 1.03f, design.Trim, -12);
        head.Add(Forms.Sheet(16, 8, .04f, (u, v) =>
        {
            float x = u * 2 - 1, yaw = (180 + x * (92 - 20 * v)) * MathF.PI / 180, r = 1.06f + .16f * v + .05f * MathF.Cos(x * 12) * v;
            return V(MathF.Sin(yaw) * r, 1.50f - v * 2.0f + x * x * .1f, MathF.Cos(yaw) * r);
        }), Shaded(design.Cloth));
        Front(1.42f, 1.04f, .20f, -12, design.Accent);
        foreach (int s in Sides) Gem(V(.42f * s, 1.42f, .94f), .09f, design.Accent);
    }

    private void Wreath()
    {
        Band(1.26f, .09f, 1.02f, 0x4f8a3a, -8);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 14);
            var at = V(sin * 1.06f, 1.33f + cos * .13f, cos * 1.03f - .03f);
            if (i % 2 == 0) head.Add(Badge.Of(Emblem.Flower, .18f, .07f).Stand(at, V(sin, .3f, cos)).Turn(at, 0, 0, 0), i % 4 == 0 ? design.Cloth : design.Trim);
            head.Add(Forms.Strand([at, at + V(cos * .10f, .10f, -sin * .10f), at + V(cos * .26f, .13f, -sin * .26f)], [.03f, .10f, 0], .3f, V(0, 1.1f, 0), 6, 4), i % 3 == 0 ? 0x6fb04a : Paint.Leaf);
            if (i % 2 == 0) head.Add(Ball(at + V(sin * .06f, .02f, cos * .06f), .075f), i % 4 == 0 ? design.Trim : design.Cloth, cell: .035f);
        }
    }

    private void BigBow()
    {
        var at = V(0, 1.70f, .06f);
        foreach (int s in Sides)
        {
            head.Add(Forms.Loft([new(0, .10f), new(.30f, .34f), new(.62f, .38f), new(.72f, 0), new(.62f, -.38f), new(.30f, -.30f), new(0, -.10f)], (.9f, .11f), (1, 0), (.9f, -.11f)).Turn(default, 0, s < 0 ? 180 : 0, 0).Turn(default, -12, 0, 8 * s).Move(at.X, at.Y, at.Z), Shaded(design.Cloth));
            Strand([at, at + V(.34f * s, -.06f, -.40f), at + V(.52f * s, -.42f, -.78f)], [.08f, .15f, .16f], .25f, design.Cloth);
        }
        head.Add(Ball(at + V(0, .02f, .04f), V(.15f, .16f, .15f)), design.Trim, cell: .04f);
        Band(1.26f, .09f, 1.02f, design.Trim, -10);
    }

    private void Hairpin()
    {
        foreach (int s in Sides)
        {
            head.Add(Forms.Strand([V(-.70f * s, 1.78f - .14f * s, -.40f), V(.70f * s, 1.78f + .14f * s, -.40f)], [.035f, .035f], 1, V(0, 0, 0), 6, 2), design.Trim);
            head.Add(Badge.Of(design.Emblem, .16f).Move(.78f * s, 1.78f + .16f * s, -.40f), design.Cloth);
        }
        Band(1.24f, .10f, 1.02f, design.Cloth, -10);
        Front(1.32f, 1.03f, .14f);
    }

    private void Visor(float y) => head.Add(Forms.Sheet(14, 3, .05f, (u, v) =>
    {
        float turn = (-66 + 132 * u) * -MathF.PI / 180, r = .98f + .36f * v * MathF.Cos(turn * .9f);
        return V(MathF.Sin(turn) * r, y - .10f * v - .03f, MathF.Cos(turn) * r);
    }), Dye.Mix(design.Trim, 0x201428, .55f));

    private void Ring(float y, float radius, float thickness, int colour) =>
        head.Add(Forms.Tube(radius, radius, thickness * 2, thickness * 2, 18).Move(0, y - thickness, -.03f), colour);
}
