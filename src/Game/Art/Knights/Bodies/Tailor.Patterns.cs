/*
 * Lays the design's pattern over its clothes. A caller hands Print a function from u and v to a
 * place on the cloth, usually the one the cloth itself was made with, so the pieces follow its
 * curve and folds. Print then chooses stripes or motifs, with the ink that stands out most from
 * the ground colour, and the pieces go to the body through AddPrint. PrintTrunk makes such a
 * function for the trunk, and PrintLimb handles round limbs, for stripes alone.
 */
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Patterns are thin pieces sewn on, so that their edges stay sharp on cloth of few triangles.</summary>
internal sealed partial class Tailor
{
    private const float StripeEvery = .26f, MotifEvery = .3f, Relief = .035f;

    /// <summary>Patterned cloth hangs smoother, or its folds would swallow the pattern.</summary>
    private float Folding => design.Pattern == Pattern.None ? 1 : .25f;

    private void PrintTrunk()
    {
        // The gap is a share of the full turn left bare on each side of the front, about 43
        // degrees for .12, where these tops are open or covered. They are also thicker, so the
        // print lies further out than on plain cloth.
        float gap = design.Top is Top.Coat or Top.Cuirass or Top.Vest ? .12f : 0, off = gap > 0 ? .05f : .02f;
        Vector3 Place(float u, float y)
        {
            var (sin, cos) = MathF.SinCos((gap + (1 - 2 * gap) * u) * MathF.Tau);
            Vector3 spine = V(0, y, 0), way = V(sin, 0, cos);
            return spine + way * (ReachTo(spine, way) + off);
        }
        Print((u, v) => Place(u, 1.94f - v * .54f), design.Cloth, KnightSkin.Torso);
        // Below the belt the trunk is printed only where no hem covers it.
        if (design.Hem == Hem.None) Print((u, v) => Place(u, 1.2f - v * .24f), design.Cloth, KnightSkin.Torso);
    }

    /// <summary>Stripes go on around a sleeve or a trouser leg.</summary>
    private void PrintLimb(Vector3 from, Vector3 to, float radius, Func<Vector3, Skinning> skin)
    {
        if (design.Pattern != Pattern.Stripes) return;
        var stripe = Forms.Lathe([new(radius, 0), new(radius, .11f)], 8);
        foreach (float along in (float[])[.35f, .8f]) body.AddPrint(stripe.Stand(Vector3.Lerp(from, to, along), to - from), InkOn(design.Cloth), skin);
    }

    /// <summary>Covers cloth that hangs around the body with the design's pattern; u runs across it and v down.</summary>
    private void Print(Func<float, float, Vector3> cloth, int ground, Func<Vector3, Skinning> skin)
    {
        if (design.Pattern == Pattern.None) return;
        if (design.Pattern == Pattern.Stripes) PrintStripes(cloth, InkOn(ground), skin);
        else PrintMotifs(cloth, InkOn(ground), skin);
    }

    private void PrintStripes(Func<float, float, Vector3> cloth, int ink, Func<Vector3, Skinning> skin)
    {
        int stripes = Math.Clamp((int)MathF.Round(LengthOf(cloth) / StripeEvery), 1, 4);
        foreach (int i in Enumerable.Range(0, stripes))
        {
            // Each stripe fills the middle half of its share: with two stripes they cover v from
            // .125 to .375 and from .625 to .875.
            var stripe = Forms.Sheet(14, 1, Relief * 2.2f, (u, v) => cloth(u, (i + .25f + v * .5f) / stripes));
            body.AddPrint(stripe, ink, skin);
        }
    }

    private void PrintMotifs(Func<float, float, Vector3> cloth, int ink, Func<Vector3, Skinning> skin)
    {
        // Cloth bends around the body, so the width is summed over eight short chords. A single
        // distance from edge to edge would be near zero for a closed skirt.
        float WidthAt(float v) => Enumerable.Range(0, 8).Sum(i => Vector3.Distance(cloth(i / 8f, v), cloth((i + 1) / 8f, v)));
        float length = LengthOf(cloth);
        bool isClose = design.Pattern is Pattern.Checks or Pattern.Scales;
        int rows = Math.Clamp((int)MathF.Round(length / MotifEvery), 1, 3);
        // Columns follow from the row height, to keep the cells in proportion. Cloth .6 long and
        // 1.2 wide has 2 rows of .3, and 1.2 / .3 / 1.2 gives 3 columns.
        int columns = Math.Clamp((int)(WidthAt(.5f) / (length / rows) / (isClose ? .8f : 1.2f)), 1, 9);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                // Checks sit in the middle of their cells; other motifs shift between .3 and .7 of
                // a cell from row to row, like bricks.
                float u = (column + (design.Pattern == Pattern.Checks ? .5f : .3f + row % 2 * .4f)) / columns, v = (row + .5f) / rows;
                float size = MathF.Min(.17f, .36f * MathF.Min(length / rows, WidthAt(v) / columns));
                // Checks and scales reach to the borders of their cells. The others have one size
                // in space, divided by the width at their own row, so they are not stretched where
                // cloth flares.
                var half = isClose ? new Vector2(.5f / columns, .5f / rows) : new(size / WidthAt(v), size / length);
                int colour = design.Pattern == Pattern.Patches && (row + column) % 2 == 0 ? design.Accent : ink;
                body.AddPrint(Motif(cloth, new(u, v), half), colour, skin);
            }
    }

    private Solid Motif(Func<float, float, Vector3> cloth, Vector2 at, Vector2 half)
    {
        Vector2[] outline = design.Pattern switch
        {
            Pattern.Checks => Badge.Around(4, _ => 1),
            Pattern.Stars => Forms.Star(5, 1.3f, .6f),
            Pattern.Scales => [new(-.85f, .7f), new(.85f, .7f), new(.7f, -.2f), new(0, -.9f), new(-.7f, -.2f)],
            Pattern.Patches => [new(-1.1f, .8f), new(.8f, 1.1f), new(1.1f, -.8f), new(-.8f, -1.1f)],
            _ => Badge.Around(8, _ => 1),
        };
        var middle = cloth(at.X, at.Y);
        var outward = Vector3.Normalize(Vector3.Cross(cloth(at.X + .01f, at.Y) - middle, cloth(at.X, at.Y - .01f) - middle));
        // Cloth that runs the other way round would turn the piece inside out.
        float turn = MathF.Sign(Vector3.Dot(outward, middle with { Y = 0 }));
        // The loft closes to a point on both sides, and its lower point goes .07 under the cloth,
        // so no gap shows where the cloth bends. Turn flips both X and Z, which faces the piece
        // outward without mirroring its surface.
        return Forms.Loft(outline, (0, Relief * 1.3f), (1, Relief), (0, -Relief * 2))
            .Warp(p => cloth(at.X + p.X * half.X * turn, Math.Clamp(at.Y - p.Y * half.Y, 0, 1)) + outward * turn * p.Z);
    }

    private static float LengthOf(Func<float, float, Vector3> cloth) => Vector3.Distance(cloth(.5f, 0), cloth(.5f, 1));

    /// <summary>
    /// Takes the ink furthest in colour from the ground, so a ground that equals one ink gets
    /// another. Inks must not be empty, as there would be nothing to choose.
    /// </summary>
    private int InkOn(int ground) => design.Inks.MaxBy(ink => Vector3.DistanceSquared(Dye.ToVector(ink), Dye.ToVector(ground)));
}
