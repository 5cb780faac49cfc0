/*
 * Builds what surrounds the neck and what falls down the back, and adds each piece to the shared
 * body with a colour and a skin. DressNeck turns design.Collar into one builder call, and HangCape
 * does the same for design.Cape a little later in Make. The cloak is the most involved: one local
 * function places its cloth, edging, pattern and emblem, so that they share the same drape and
 * folds.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>What lies around the neck or hangs from it.</summary>
internal sealed partial class Tailor
{
    private void DressNeck()
    {
        switch (design.Collar)
        {
            case Collar.Plain: PlainCollar(); break;
            case Collar.High: HighCollar(); break;
            case Collar.Scarf: Scarf(); break;
            case Collar.Fur: FurCollar(); break;
            case Collar.Ruff: Ruff(); break;
            case Collar.Bow: NeckBow(); break;
        }
    }

    private void PlainCollar()
    {
        var collar = Forms.Lathe([new(.20f, 1.98f), new(.27f, 2.0f), new(.30f, 2.14f), new(.25f, 2.16f), new(.19f, 2.08f)], 14, ring: true, depth: .95f);
        body.Add(collar, design.Trim, KnightSkin.Chest);
    }

    private void HighCollar()
    {
        var collar = Forms.Sheet(12, 2, .05f, (u, v) =>
        {
            // Yaw 0 is the front, so running from 50 to 310 degrees leaves the collar open by 100
            // degrees under the chin. The radius shrinks from .42 at the top edge to .29 at the
            // bottom.
            float yaw = (50 + 260 * u) * MathF.PI / 180, r = .42f - .13f * v;
            return V(MathF.Sin(yaw) * r, 2.32f - .36f * v, MathF.Cos(yaw) * r * .95f);
        });
        body.Add(collar, design.Accent, KnightSkin.Chest);
    }

    private void Scarf()
    {
        var loop = Ring(V(0, 2.09f, .01f), .26f, .105f).Turn(V(0, 2.06f, 0), 8, 0, 0);
        var knot = Ball(V(.22f, 2.0f, .24f), V(.12f, .10f, .09f));
        var looseEnd = Forms.Strand([V(.24f, 2.0f, .28f), V(.30f, 1.82f, .36f), V(.31f, 1.60f, .37f)], [.08f, .11f, .12f], .35f, V(.1f, 1.7f, 0), steps: 4);
        body.Add(Clay.Melt(.06f, loop, knot), Cloth(design.Accent), KnightSkin.Chest);
        body.Add(looseEnd, design.Accent, KnightSkin.Chest);
    }

    private void FurCollar()
    {
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var root = V(sin * .26f, 2.04f, cos * .25f);
            var tuft = Tuft(root, V(sin * .16f, .05f, cos * .16f), V(sin * .30f, -.14f, cos * .28f), [.13f, .15f, 0], V(0, 1.9f, 0));
            body.Add(tuft, Lighter(design.Accent, i % 2 * .12f), KnightSkin.Chest);
        }
        var roll = Ring(V(0, 2.04f, 0), .25f, .11f);
        body.Add(roll, design.Accent, KnightSkin.Chest);
    }

    private void Ruff()
    {
        var ruff = Forms.Sheet(48, 1, .03f, (u, v) =>
        {
            // Twelve waves over 48 columns give four columns to a wave, enough for crest and
            // trough to fall on one; fewer would flatten them. The waves grow with v, which keeps
            // the inner edge level at the neck.
            float yaw = u * MathF.Tau, r = .22f + .24f * v;
            return V(MathF.Sin(yaw) * r, 2.10f + MathF.Cos(yaw * 12) * .06f * v - .05f * v, MathF.Cos(yaw) * r);
        });
        body.Add(ruff, Paint.Ivory, KnightSkin.Chest);
    }

    private void NeckBow()
    {
        foreach (int s in BothSides)
        {
            var loop = Ball(V(.17f * s, 1.96f, .34f), V(.15f, .11f, .06f)).Turn(V(0, 1.96f, .34f), 0, 0, 14 * s);
            var looseEnd = Forms.Strand([V(.02f * s, 1.94f, .36f), V(.09f * s, 1.80f, .39f), V(.13f * s, 1.62f, .40f)],
                [.04f, .07f, .09f], .3f, V(0, 1.8f, 0), steps: 3);
            body.Add(loop, design.Accent, KnightSkin.Chest, cell: .03f);
            body.Add(looseEnd, design.Accent, KnightSkin.Chest);
        }
        var knot = Ball(V(0, 1.96f, .37f), .07f);
        body.Add(knot, design.Trim, KnightSkin.Chest, cell: .03f);
    }

    private void HangCape()
    {
        // Cloak takes whatever is neither None nor Tails, and tells Short and Tattered apart
        // itself.
        if (design.Cape is Cape.Tails) ScarfTails();
        else if (design.Cape is not Cape.None) Cloak();
    }

    private void ScarfTails()
    {
        foreach (int s in BothSides)
        {
            // The last height depends on the side, .58 for s = 1 and .34 for s = -1, so the two
            // tails end unevenly.
            Vector3[] path =
            [
                V(.08f * s, 2.04f, -.28f), V(.20f * s, 1.90f, -.62f), V(.34f * s, 1.50f, -.84f),
                V(.40f * s, .95f, -.98f), V(.56f * s, .46f + .12f * s, -1.20f),
            ];
            var tail = Forms.Strand(path, [.10f, .13f, .15f, .17f, .02f], .22f, V(0, 1.2f, -.2f), steps: 8);
            body.Add(tail, Cloth(design.Accent), KnightSkin.Cape);
        }
    }

    private void Cloak()
    {
        bool isShort = design.Cape == Cape.Short, isTattered = design.Cape == Cape.Tattered;
        var (end, wide) = isShort ? (1.10f, .66f) : (.26f, .86f);
        Vector3 Place(float u, float v)
        {
            float x = u * 2 - 1, half = .40f + (wide - .40f) * MathF.Pow(v, .8f), fold = MathF.Cos(x * 9.4f) * .085f * Folding * v;
            // The row before the hem lies at v = 5/6, so only the last row passes .99 and is torn,
            // by up to .22 upward.
            float ragged = isTattered && v > .99f ? MathF.Abs(MathF.Sin(u * 17)) * .22f : 0;
            // Draped from shoulder to shoulder, standing off toward the hem.
            float z = -.38f - .14f * MathF.Sin(MathF.Min(v * 4, 1.57f)) - .40f * v * v + x * x * (.30f - .10f * v) + fold;
            return V(x * half, 2.04f - x * x * .07f * (1 - v) + (end - 2.04f) * v + ragged + x * x * .06f * v, z);
        }
        var cloth = Forms.Sheet(18, 6, .035f, Place);
        // The edging runs slightly past the cloth at both sides and below, and is thicker, so that
        // it wraps the rim instead of lying level with it.
        var edging = Forms.Sheet(18, 1, .065f, (u, v) => Place(u * 1.02f - .01f, .95f + v * .055f));
        body.Add(cloth, Shaded(design.Accent, FoldShade, .32f, .3f, 1.6f), KnightSkin.Cape);
        if (!isTattered) body.Add(edging, design.Trim, KnightSkin.Cape);
        foreach (int s in BothSides)
        {
            var clasp = Ball(V(.36f * s, 2.0f, -.12f), .085f);
            body.Add(clasp, design.Trim, KnightSkin.Chest, cell: .03f);
        }

        Print((u, v) => Place(u, .1f + v * .8f), design.Accent, KnightSkin.Cape);
        if (design.Emblem == Emblem.None || design.Pattern != Pattern.None) return;
        // These are shares of the cape's length, so a short cape needs the larger one: .26 of its
        // .94 drop is about .24, and .15 of the long 1.78 is about .27.
        var (middle, tall) = isShort ? (.52f, .26f) : (.50f, .15f);
        // The cape is seen from behind, so X is subtracted to keep the emblem from reading
        // mirrored; Y is subtracted because v runs down, and Z because outward is backward here.
        var emblem = Badge.Of(design.Emblem, 1).Warp(p => Place(.5f - p.X * .22f, middle - p.Y * tall) - V(0, 0, .045f + p.Z));
        body.Add(emblem, design.Trim, KnightSkin.Cape);
    }
}
