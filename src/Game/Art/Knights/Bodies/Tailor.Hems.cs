using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

internal sealed partial class Tailor
{
    /// <summary>What hangs from the belt.</summary>
    private void HangHem()
    {
        switch (design.Hem)
        {
            case Hem.Tabard:
                Around(-38, 38, .60f, .16f, design.Cloth, hem: design.Trim);
                Around(142, 218, .62f, .14f, design.Cloth, hem: design.Trim);
                foreach (int s in Sides) Around(90 * s - 44, 90 * s + 44, .74f, .14f, design.Second, hem: design.Trim);
                break;
            case Hem.Tassets:
                for (int i = 0; i < 6; i++) Around(i * 60 - 27, i * 60 + 27, .78f, .17f, design.Metal, hem: design.Trim, thickness: .05f);
                Around(-180, 180, .86f, .09f, design.Second);
                break;
            case Hem.Robe:
                Around(-180, 180, .10f, .30f, design.Cloth, hem: design.Trim, folds: 9, depth: .035f);
                break;
            case Hem.Flared:
                Around(-180, 180, .56f, .38f, design.Cloth, hem: design.Trim, folds: 10, depth: .05f);
                Around(-180, 180, .50f, .26f, design.Second, folds: 12, depth: .04f);
                break;
            case Hem.CoatTails:
                Around(28, 332, .34f, .26f, design.Cloth, hem: design.Trim, folds: 5, depth: .03f);
                break;
            case Hem.Sash:
                Around(-180, 180, .80f, .10f, design.Cloth, folds: 8, depth: .02f);
                foreach (float yaw in (float[])[-62, -44]) Around(yaw - 9, yaw + 9, .42f + yaw * -.002f, .20f, design.Accent);
                break;
            case Hem.Tutu:
                for (int i = 0; i < 3; i++) Around(-180, 180, .92f - i * .07f, .50f - i * .10f, i == 1 ? design.Second : design.Cloth, folds: 14, depth: .06f);
                break;
            case Hem.Apron:
                Around(-180, 180, .70f, .16f, design.Trousers, folds: 8, depth: .02f);
                Around(-52, 52, .66f, .22f, design.Trim, hem: design.Accent, thickness: .05f);
                body.Add(Layer(.05f, 1.3f, 1.86f).Keep(Block(V(0, 1.5f, .5f), V(.23f, .5f, .5f))), design.Trim, KnightSkin.Torso);
                foreach (int s in Sides) body.Add(Forms.Strand([V(.03f * s, 1.34f, -.40f), V(.26f * s, 1.44f, -.52f), V(.30f * s, 1.20f, -.54f), V(.05f * s, 1.32f, -.42f)], [.04f, .10f, .10f, .04f], .3f, V(0, 1.3f, 9), steps: 7), design.Trim, KnightSkin.Torso);
                break;
            case Hem.Barrel:
                body.Add(Forms.Lathe([new(.50f, .62f), new(.62f, .70f), new(.70f, 1.10f), new(.62f, 1.52f), new(.50f, 1.54f)], 18, ring: true), Cloth(design.Second), KnightSkin.Stiff(KnightRig.Spine));
                foreach (float y in (float[])[.74f, 1.08f, 1.40f]) body.Add(Forms.Tube(.70f - MathF.Abs(y - 1.10f) * .17f, .70f - MathF.Abs(y - 1.06f) * .17f, .08f, .05f, 18).Move(0, y - .03f, 0), design.Metal, KnightSkin.Stiff(KnightRig.Spine));
                foreach (int s in Sides) body.Add(Forms.Strand([V(.28f * s, 1.50f, .56f), V(.27f * s, 1.95f, .30f), V(.25f * s, 2.08f, 0), V(.27f * s, 1.92f, -.32f), V(.28f * s, 1.50f, -.56f)], [.05f, .05f, .05f, .05f, .05f], .35f, V(0, 1.6f, 0), steps: 8), design.Accent, KnightSkin.Stiff(KnightRig.Spine));
                break;
            case Hem.Cap:
                Around(-180, 180, .66f, .46f, design.Second, hem: Paint.Cream);
                break;
            case Hem.Gourd:
                for (int i = 0; i < 8; i++)
                {
                    var rib = Forms.Strand([V(0, 1.62f, .26f), V(0, 1.36f, .46f), V(0, .9f, .48f), V(0, .62f, .26f)],
                        [.1f, .25f, .27f, .1f], .8f, V(0, 1.1f, 0));
                    body.Add(rib.Turn(default, 0, i * 45, 0), Cloth(design.Second), KnightSkin.Stiff(KnightRig.Spine));
                }
                break;
            case Hem.Bells:
                for (int i = 0; i < 8; i++)
                {
                    var point = Forms.Strand([V(0, 1.26f, .42f), V(0, .98f, .56f), V(0, .7f, .8f)], [.18f, .22f, 0], .2f, V(0, .8f, 0), 4, 3);
                    body.Add(point.Turn(default, 0, i * 45, 0), design.Inks[i % 2], KnightSkin.Skirt)
                        .Add(Badge.Bead(.08f).Move(0, .68f, .81f).Turn(default, 0, i * 45, 0), Paint.Gold, KnightSkin.Skirt);
                }
                break;
            case Hem.Kilt:
                Around(-180, 180, .66f, .18f, design.Second, hem: design.Accent, folds: 14, depth: .03f);
                break;
        }
    }

    /// <summary>Cloth around the hips between two yaws (0 is the front), down to a height, flaring by so much.</summary>
    private void Around(float from, float to, float end, float flare, int colour, int? hem = null, int folds = 0, float depth = 0, float thickness = .035f)
    {
        const float top = 1.26f;
        bool isWhole = to - from >= 360;
        float waist = design.IsFemale ? .33f : .40f;
        Vector3 Place(float u, float v, float off)
        {
            float yaw = (from + (to - from) * u) * MathF.PI / 180, wave = folds == 0 ? 0 : MathF.Cos(yaw * folds) * depth * Folding * v;
            // Over the hips first, then outward.
            float r = waist + .055f + .07f * MathF.Sin(MathF.Min(v * 2.2f, 1.57f)) + flare * v * (.45f + .55f * v) + wave + off;
            return V(MathF.Sin(yaw) * r, top + (end - top) * v, MathF.Cos(yaw) * r * .88f);
        }
        int columns = Math.Max(3, (int)((to - from) / (folds > 0 ? 112f / folds : 20)) + 1);
        if (isWhole) columns = Math.Min(columns, 32);
        int rows = end < .4f ? 4 : 3;
        body.Add(Forms.Sheet(columns, rows, thickness, (u, v) => Place(u, v, 0)), Cloth(colour), KnightSkin.Skirt);
        if (hem is { } trim)
        {
            // Only the outermost cloth has a hem.
            Print((u, v) => Place(u, .1f + v * .76f, 0), colour, KnightSkin.Skirt);
            float band = .085f / (top - end);
            body.Add(Forms.Sheet(columns, 1, thickness + .03f, (u, v) => Place(isWhole ? u : u * 1.03f - .015f, 1 - band + band * v * 1.06f, 0)), trim, KnightSkin.Skirt);
        }
    }

    private void DressNeck()
    {
        var chest = KnightSkin.Stiff(KnightRig.Chest);
        switch (design.Collar)
        {
            case Collar.Plain:
                body.Add(Forms.Lathe([new(.20f, 1.98f), new(.27f, 2.0f), new(.30f, 2.14f), new(.25f, 2.16f), new(.19f, 2.08f)], 14, ring: true, depth: .95f), design.Trim, chest);
                break;
            case Collar.High:
                body.Add(Forms.Sheet(12, 2, .05f, (u, v) =>
                {
                    float yaw = (50 + 260 * u) * MathF.PI / 180, r = .42f - .13f * v;
                    return V(MathF.Sin(yaw) * r, 2.32f - .36f * v, MathF.Cos(yaw) * r * .95f);
                }), design.Accent, chest);
                break;
            case Collar.Scarf:
                body.Add(Clay.Melt(.06f, Ring(V(0, 2.09f, .01f), .26f, .105f, 1.0f).Turn(V(0, 2.06f, 0), 8, 0, 0), Ball(V(.22f, 2.0f, .24f), V(.12f, .10f, .09f))), Cloth(design.Accent), chest);
                body.Add(Forms.Strand([V(.24f, 2.0f, .28f), V(.30f, 1.82f, .36f), V(.31f, 1.60f, .37f)], [.08f, .11f, .12f], .35f, V(.1f, 1.7f, 0), steps: 4), design.Accent, chest);
                break;
            case Collar.Fur:
                for (int i = 0; i < 12; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                    var root = V(sin * .26f, 2.04f, cos * .25f);
                    body.Add(Forms.Strand([root, root + V(sin * .16f, .05f, cos * .16f), root + V(sin * .30f, -.14f, cos * .28f)], [.13f, .15f, 0], .7f, V(0, 1.9f, 0), 5, 3), Dye.Mix(design.Accent, Paint.Blank, i % 2 * .12f), chest);
                }
                body.Add(Ring(V(0, 2.04f, 0), .25f, .11f), design.Accent, chest);
                break;
            case Collar.Ruff:
                body.Add(Forms.Sheet(48, 1, .03f, (u, v) =>
                {
                    float yaw = u * MathF.Tau, r = .22f + .24f * v;
                    return V(MathF.Sin(yaw) * r, 2.10f + MathF.Cos(yaw * 12) * .06f * v - .05f * v, MathF.Cos(yaw) * r);
                }), Paint.Ivory, chest);
                break;
            case Collar.Bow:
                foreach (int s in Sides)
                {
                    body.Add(Ball(V(.17f * s, 1.96f, .34f), V(.15f, .11f, .06f)).Turn(V(0, 1.96f, .34f), 0, 0, 14 * s), design.Accent, chest, cell: .03f);
                    body.Add(Forms.Strand([V(.02f * s, 1.94f, .36f), V(.09f * s, 1.80f, .39f), V(.13f * s, 1.62f, .40f)], [.04f, .07f, .09f], .3f, V(0, 1.8f, 0), steps: 3), design.Accent, chest);
                }
                body.Add(Ball(V(0, 1.96f, .37f), .07f), design.Trim, chest, cell: .03f);
                break;
        }
    }

    private void HangCape()
    {
        if (design.Cape is Cape.None) return;
        if (design.Cape is Cape.Tails)
        {
            // Two long scarf ends that fly behind.
            foreach (int s in Sides)
                body.Add(Forms.Strand([V(.08f * s, 2.04f, -.28f), V(.20f * s, 1.90f, -.62f), V(.34f * s, 1.50f, -.84f), V(.40f * s, .95f, -.98f), V(.56f * s, .46f + .12f * s, -1.20f)], [.10f, .13f, .15f, .17f, .02f], .22f, V(0, 1.2f, -.2f), steps: 8), Cloth(design.Accent), KnightSkin.Cape);
            return;
        }
        float end = design.Cape == Cape.Short ? 1.10f : .26f, wide = design.Cape == Cape.Short ? .66f : .86f;
        Vector3 Place(float u, float v)
        {
            float x = u * 2 - 1, half = .40f + (wide - .40f) * MathF.Pow(v, .8f), fold = MathF.Cos(x * 9.4f) * .085f * Folding * v;
            float ragged = design.Cape == Cape.Tattered && v > .99f ? MathF.Abs(MathF.Sin(u * 17)) * .22f : 0;
            // Draped from shoulder to shoulder, standing off toward the hem.
            float z = -.38f - .14f * MathF.Sin(MathF.Min(v * 4, 1.57f)) - .40f * v * v + x * x * (.30f - .10f * v) + fold;
            return V(x * half, 2.04f - x * x * .07f * (1 - v) + (end - 2.04f) * v + ragged + x * x * .06f * v, z);
        }
        body.Add(Forms.Sheet(18, 6, .035f, Place), Dye.Fade(Dye.Mix(design.Accent, 0x3a0a3a, .32f), design.Accent, V(0, .3f, 0), V(0, 1.6f, 0)), KnightSkin.Cape);
        if (design.Cape != Cape.Tattered)
            body.Add(Forms.Sheet(18, 1, .065f, (u, v) => Place(u * 1.02f - .01f, .95f + v * .055f)), design.Trim, KnightSkin.Cape);
        foreach (int s in Sides) body.Add(Ball(V(.36f * s, 2.0f, -.12f), .085f), design.Trim, KnightSkin.Stiff(KnightRig.Chest), cell: .03f);
        Print((u, v) => Place(u, .1f + v * .8f), design.Accent, KnightSkin.Cape);
        if (design.Emblem != Emblem.None && design.Pattern == Pattern.None)
            body.Add(Badge.Of(design.Emblem, 1).Warp(p => Place(.5f - p.X * .22f, (design.Cape == Cape.Short ? .52f : .50f) - p.Y * (design.Cape == Cape.Short ? .26f : .15f)) - V(0, 0, .045f + p.Z)), design.Trim, KnightSkin.Cape);
    }

    private void AddExtra()
    {
        var chest = KnightSkin.Stiff(KnightRig.Chest);
        bool isPlain = design.Pattern == Pattern.None && design.Rear != Rear.Wool;
        if (isPlain && design.Emblem != Emblem.None && design.Collar != Collar.Bow && design.Top is not (Top.Coat or Top.Kimono or Top.Vest))
            body.Add(Badge.Of(design.Emblem, .15f).Move(0, 1.75f, ReachTo(V(0, 1.75f, 0), Vector3.UnitZ) + (design.Top == Top.Cuirass ? .075f : .03f)), design.Trim, chest);
        switch (design.Extra)
        {
            case Extra.Quiver:
                var at = V(-.18f, 1.62f, -.50f);
                body.Add(Drum(at, .15f, .40f, .02f).Turn(at, 0, 0, 24), design.Leather, chest);
                body.Add(Drum(at + V(0, .36f, 0), .17f, .05f, .02f).Turn(at, 0, 0, 24), design.Trim, chest);
                for (int i = 0; i < 4; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * 1.57f + .4f);
                    var foot = V(sin * .07f, .35f, cos * .07f);
                    body.Add((Forms.Strand([foot, foot + V(0, .25f, 0)], [.018f, .018f], 1, V(9, 0, 0), 4, 1) +
                        Forms.Strand([foot + V(0, .12f, 0), foot + V(0, .22f, 0), foot + V(0, .36f, 0)], [0, .065f, .05f], .25f, V(9, 0, 0), 4, 3)).Turn(default, 0, 0, 24).Move(at.X, at.Y, at.Z), i % 2 == 0 ? Paint.Ivory : design.Accent, chest);
                }
                Strap(1);
                break;
            case Extra.Bandolier:
                Strap(1);
                for (int i = 0; i < 4; i++) body.Add(Limb(V(-.22f + i * .13f, 1.42f + i * .13f, .37f), V(-.24f + i * .13f, 1.50f + i * .13f, .40f), .04f, .035f), design.Trim, chest, cell: .025f);
                break;
            case Extra.Baldric: Strap(-1); break;
            case Extra.Pouch:
                body.Add(Block(V(.36f, 1.14f, .26f), V(.13f, .12f, .09f), .05f).Turn(V(.36f, 1.14f, .26f), 0, 45, 0), design.Leather, KnightSkin.Stiff(KnightRig.Pelvis), cell: .035f);
                body.Add(Ball(V(.43f, 1.15f, .33f), .035f), design.Trim, KnightSkin.Stiff(KnightRig.Pelvis), cell: .025f);
                break;
        }
    }

    /// <summary>A strap from one shoulder to the other hip.</summary>
    private void Strap(int s) =>
        body.Add(trunk.Grow(.06f).Keep(Block(V(0, 1.62f, 0), V(.065f, .9f, 1)).Turn(V(0, 1.62f, 0), 0, 0, -38 * s), .015f).Keep(Block(V(0, 1.75f, 0), V(1, .5f, 1))), design.Leather, KnightSkin.Torso);
}
