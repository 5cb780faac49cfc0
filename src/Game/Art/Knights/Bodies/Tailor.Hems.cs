/*
 * Hangs skirts, panels and odder things from the waist, as design.Hem asks. Most cases come down
 * to Panel, which bends a sheet around the hips between two yaws; Skirt is a Panel that goes full
 * circle, and Apron combines both with a bib and a bow. Barrel, Gourd and Bells shape their own
 * solids instead. Only a Panel given a hem colour is edged and passed on to Print for the pattern.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>What hangs from the belt.</summary>
internal sealed partial class Tailor
{
    private void HangHem()
    {
        switch (design.Hem)
        {
            case Hem.Tabard:
                Panel(-38, 38, .60f, .16f, design.Cloth, hem: design.Trim);
                Panel(142, 218, .62f, .14f, design.Cloth, hem: design.Trim);
                // The sides span 46 to 134 degrees each way, which leaves slits of 8 degrees
                // beside the front and back panels, and they end higher, at .74.
                foreach (int s in BothSides) Panel(90 * s - 44, 90 * s + 44, .74f, .14f, design.Second, hem: design.Trim);
                break;
            case Hem.Tassets:
                // Six plates of 54 degrees stand 60 apart, so 6 degrees stay open between them.
                // The skirt below flares less and shows through those gaps.
                for (int i = 0; i < 6; i++) Panel(i * 60 - 27, i * 60 + 27, .78f, .17f, design.Metal, hem: design.Trim, thickness: .05f);
                Skirt(.86f, .09f, design.Second);
                break;
            case Hem.Flared:
                Skirt(.56f, .38f, design.Cloth, hem: design.Trim, folds: 10, depth: .05f);
                // Longer but less flared than the one above, this skirt stays inside it and peeps
                // out underneath.
                Skirt(.50f, .26f, design.Second, folds: 12, depth: .04f);
                break;
            case Hem.Sash:
                Skirt(.80f, .10f, design.Cloth, folds: 8, depth: .02f);
                // The yaw also sets the length: the end at -62 stops at about .54 and the one at
                // -44 at about .51.
                foreach (float yaw in (float[])[-62, -44]) Panel(yaw - 9, yaw + 9, .42f + yaw * -.002f, .20f, design.Accent);
                break;
            case Hem.Tutu:
                for (int i = 0; i < 3; i++) Skirt(.92f - i * .07f, .50f - i * .10f, i == 1 ? design.Second : design.Cloth, folds: 14, depth: .06f);
                break;
            case Hem.Robe: Skirt(.10f, .30f, design.Cloth, hem: design.Trim, folds: 9, depth: .035f); break;
            case Hem.Kilt: Skirt(.66f, .18f, design.Second, hem: design.Accent, folds: 14, depth: .03f); break;
            case Hem.Cap: Skirt(.66f, .46f, design.Second, hem: Paint.Cream); break;
            case Hem.CoatTails: Panel(28, 332, .34f, .26f, design.Cloth, hem: design.Trim, folds: 5, depth: .03f); break;
            case Hem.Apron: Apron(); break;
            case Hem.Barrel: Barrel(); break;
            case Hem.Gourd: Gourd(); break;
            case Hem.Bells: Bells(); break;
        }
    }

    private void Apron()
    {
        var bib = Layer(.05f, 1.3f, 1.86f).Keep(Block(V(0, 1.5f, .5f), V(.23f, .5f, .5f)));
        Skirt(.70f, .16f, design.Trousers, folds: 8, depth: .02f);
        Panel(-52, 52, .66f, .22f, design.Trim, hem: design.Accent, thickness: .05f);
        body.Add(bib, design.Trim, KnightSkin.Torso);
        foreach (int s in BothSides)
        {
            // Both ends of the path lie near the middle of the back, so each strand doubles back
            // into one loop of a bow.
            var loop = Forms.Strand([V(.03f * s, 1.34f, -.40f), V(.26f * s, 1.44f, -.52f), V(.30f * s, 1.20f, -.54f), V(.05f * s, 1.32f, -.42f)],
                [.04f, .10f, .10f, .04f], .3f, V(0, 1.3f, 9), steps: 7);
            body.Add(loop, design.Trim, KnightSkin.Torso);
        }
    }

    private void Barrel()
    {
        var staves = Forms.Lathe([new(.50f, .62f), new(.62f, .70f), new(.70f, 1.10f), new(.62f, 1.52f), new(.50f, 1.54f)], 18, ring: true);
        body.Add(staves, Cloth(design.Second), KnightSkin.Spine);
        foreach (float y in (float[])[.74f, 1.08f, 1.40f])
        {
            // The two radii follow the bulge of the staves, widest near 1.1. At y = .74 the hoop
            // goes from about .639 below to .646 above, and at 1.40 it narrows upward instead.
            var hoop = Forms.Tube(.70f - MathF.Abs(y - 1.10f) * .17f, .70f - MathF.Abs(y - 1.06f) * .17f, .08f, .05f, 18).Move(0, y - .03f, 0);
            body.Add(hoop, design.Metal, KnightSkin.Spine);
        }
        foreach (int s in BothSides)
        {
            var brace = Forms.Strand(
                [V(.28f * s, 1.50f, .56f), V(.27f * s, 1.95f, .30f), V(.25f * s, 2.08f, 0), V(.27f * s, 1.92f, -.32f), V(.28f * s, 1.50f, -.56f)],
                [.05f, .05f, .05f, .05f, .05f], .35f, V(0, 1.6f, 0), steps: 8);
            body.Add(brace, design.Accent, KnightSkin.Spine);
        }
    }

    private void Gourd()
    {
        var rib = Forms.Strand([V(0, 1.62f, .26f), V(0, 1.36f, .46f), V(0, .9f, .48f), V(0, .62f, .26f)], [.1f, .25f, .27f, .1f], .8f, V(0, 1.1f, 0));
        for (int i = 0; i < 8; i++) body.Add(rib.Turn(default, 0, i * 45, 0), Cloth(design.Second), KnightSkin.Spine);
    }

    private void Bells()
    {
        var point = Forms.Strand([V(0, 1.26f, .42f), V(0, .98f, .56f), V(0, .7f, .8f)], [.18f, .22f, 0], .2f, V(0, .8f, 0), 4, 3);
        var bell = Badge.Bead(.08f).Move(0, .68f, .81f);
        for (int i = 0; i < 8; i++)
        {
            // Inks must hold at least two colours, as the points take them in turn. The bell gets
            // the same turn as its point and so stays at the tip.
            body.Add(point.Turn(default, 0, i * 45, 0), design.Inks[i % 2], KnightSkin.Skirt);
            body.Add(bell.Turn(default, 0, i * 45, 0), Paint.Gold, KnightSkin.Skirt);
        }
    }

    private void Skirt(float end, float flare, int colour, int? hem = null, int folds = 0, float depth = 0) =>
        Panel(-180, 180, end, flare, colour, hem, folds, depth);

    /// <summary>Cloth around the hips between two yaws (0 is the front), down to a height, flaring by so much.</summary>
    private void Panel(float from, float to, float end, float flare, int colour, int? hem = null, int folds = 0, float depth = 0, float thickness = .035f)
    {
        // Each end must lie below this height, for the hem's band divides by the difference.
        const float top = 1.26f;
        bool isWhole = to - from >= 360;
        float waist = design.IsFemale ? .33f : .40f;
        Vector3 Place(float u, float v)
        {
            // Folds are counted per full circle, whatever the panel spans, so a whole number of
            // them meets cleanly at the back seam of a skirt. They start from nothing at the
            // waist.
            float yaw = (from + (to - from) * u) * MathF.PI / 180, wave = folds == 0 ? 0 : MathF.Cos(yaw * folds) * depth * Folding * v;
            // Over the hips first, then outward.
            float r = waist + .055f + .07f * MathF.Sin(MathF.Min(v * 2.2f, 1.57f)) + flare * v * (.45f + .55f * v) + wave;
            return V(MathF.Sin(yaw) * r, top + (end - top) * v, MathF.Cos(yaw) * r * .88f);
        }
        // A fold gets about three columns, and smooth cloth one for every 20 degrees. A panel of
        // 76 degrees has 3 + 1 = 4; a skirt of 14 folds would have 46 but is held to 32 below.
        int columns = Math.Max(3, (int)((to - from) / (folds > 0 ? 112f / folds : 20)) + 1);
        if (isWhole) columns = Math.Min(columns, 32);
        var cloth = Forms.Sheet(columns, end < .4f ? 4 : 3, thickness, Place);
        body.Add(cloth, Cloth(colour), KnightSkin.Skirt);

        // Only the outermost cloth has a hem, and so only that bears the pattern.
        if (hem is not { } trim) return;
        // Turns a hem height of .085 into a share of v: with end at .60 the drop is .66 and the
        // band about .13.
        float band = .085f / (top - end);
        // An open panel's edging reaches a little past both sides to cover them; a closed skirt
        // has no sides, and widening it would make the ends overlap.
        var edging = Forms.Sheet(columns, 1, thickness + .03f, (u, v) => Place(isWhole ? u : u * 1.03f - .015f, 1 - band + band * v * 1.06f));
        Print((u, v) => Place(u, .1f + v * .76f), colour, KnightSkin.Skirt);
        body.Add(edging, trim, KnightSkin.Skirt);
    }
}
