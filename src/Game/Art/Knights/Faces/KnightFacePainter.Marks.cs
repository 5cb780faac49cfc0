/*
 * Draws the marks that set one face apart, in the painter's 512-unit picture where y grows
 * downward. Marks picks one shape from the style and hands it a ready fill or pen, while Patch and
 * Mask are called by Draw itself because they belong to other layers. Paired shapes multiply their
 * sideways offsets by side, so one set of numbers serves both halves of the face. Nothing is kept
 * between calls: paints and path builders are disposed where they are made.
 */
using SkiaSharp;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>What tells one face from another: scars, paint, a patch, a mask.</summary>
internal static partial class KnightFacePainter
{
    /// <summary>
    /// A mark without a case, such as Eyepatch, draws nothing here; Draw lays the patch on later,
    /// over the finished eye.
    /// </summary>
    private static void Marks(SKCanvas canvas, FaceStyle style)
    {
        // Single marks hang from the eye on the picture's right, at x 256 + 118 = 374, which is
        // the figure's left eye.
        const float eye = Middle + EyeX;
        using var fill = Fill(Colour(style.MarkColour));
        using var pen = Pen(9, Colour(style.MarkColour));
        switch (style.Mark)
        {
            case Mark.Scar:
                canvas.DrawLine(eye - 8, EyeY - 140, eye + 34, EyeY + 116, pen);
                canvas.DrawLine(eye + 6, EyeY + 92, eye + 46, EyeY + 80, pen);
                break;
            case Mark.Mole: canvas.DrawCircle(eye + 18, EyeY + 100, 6, fill); break;
            case Mark.Star: Star(canvas, eye + 42, EyeY + 86, fill); break;
            case Mark.Warpaint: Warpaint(canvas, fill); break;
            case Mark.Freckles: Freckles(canvas, fill); break;
            case Mark.Whiskers: Whiskers(canvas, pen); break;
        }
    }

    private static void Star(SKCanvas canvas, float x, float y, SKPaint fill)
    {
        // Ten corners, 36 degrees apart, swap between radius 24 and 10, which gives five points.
        // Corner 0 lies straight up, as y - cos * r is y - 24.
        using var star = new SKPathBuilder();
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
            float r = i % 2 == 0 ? 24 : 10;
            var corner = new SKPoint(x + sin * r, y - cos * r);
            if (i == 0) star.MoveTo(corner);
            else star.LineTo(corner);
        }
        star.Close();
        canvas.DrawPath(star.Snapshot(), fill);
    }

    private static void Warpaint(SKCanvas canvas, SKPaint fill)
    {
        // Two stripes a cheek, the second 26 lower. Each rises outward: its inner end spans 92 to
        // 106 below the eye line, its outer end 74 to 86.
        foreach (int side in BothSides)
            for (int i = 0; i < 2; i++)
            {
                float x = Middle + side * EyeX, y = EyeY + i * 26;
                using var stripe = new SKPathBuilder();
                stripe.MoveTo(x + side * 10, y + 92);
                stripe.LineTo(x + side * 84, y + 74);
                stripe.LineTo(x + side * 84, y + 86);
                stripe.LineTo(x + side * 12, y + 106);
                stripe.Close();
                canvas.DrawPath(stripe.Snapshot(), fill);
            }
    }

    private static void Freckles(SKCanvas canvas, SKPaint fill)
    {
        (int X, int Y)[] freckles = [(128, 78), (150, 90), (170, 76), (140, 102), (166, 100)];
        // Freckle x counts from the middle of the face, not from an eye.
        foreach (int side in BothSides)
            foreach (var (x, y) in freckles) canvas.DrawCircle(Middle + side * x, EyeY + y, 5, fill);
    }

    private static void Whiskers(SKCanvas canvas, SKPaint pen)
    {
        foreach (int side in BothSides)
            for (int i = 0; i < 2; i++) canvas.DrawLine(Middle + side * 128, EyeY + 84 + i * 22, Middle + side * 188, EyeY + 74 + i * 28, pen);
    }

    private static void Patch(SKCanvas canvas)
    {
        // The patch sits on the picture's left eye, at x 138, away from the scar, tear and sweat
        // on the other side.
        float x = Middle - EyeX;
        using var strap = Pen(16, new(44, 30, 46));
        // The strap goes down first so that the cloth covers its crossing.
        canvas.DrawLine(x - 150, EyeY - 40, x + 330, EyeY - 190, strap);
        using var cloth = Fill(new SKColor(52, 36, 54));
        using var path = new SKPathBuilder();
        path.MoveTo(x - 74, EyeY - 62);
        path.QuadTo(x, EyeY - 104, x + 72, EyeY - 72);
        path.CubicTo(x + 78, EyeY + 30, x + 30, EyeY + 84, x, EyeY + 84);
        path.CubicTo(x - 40, EyeY + 80, x - 82, EyeY + 20, x - 74, EyeY - 62);
        path.Close();
        canvas.DrawPath(path.Snapshot(), cloth);
        using var seam = Pen(5, new(120, 92, 112));
        seam.PathEffect = SKPathEffect.CreateDash([12, 10], 0);
        canvas.Save();
        // Scaling about a point within the patch shrinks the same path to .82 for a seam inside
        // the edge; the pen and its dashes shrink with it. Without Restore, later drawing would be
        // scaled too.
        canvas.Scale(.82f, .82f, x, EyeY - 6);
        canvas.DrawPath(path.Snapshot(), seam);
        canvas.Restore();
    }

    private static void Mask(SKCanvas canvas, int colour)
    {
        using var cloth = Fill(Colour(colour));
        using var path = new SKPathBuilder();
        // The sides and foot run 10 units past the picture, so the fold pen, 3 units to either
        // side of its line, shows only along the top edge.
        path.MoveTo(-10, EyeY + 50);
        path.CubicTo(120, EyeY + 84, 190, EyeY + 66, Middle, EyeY + 50);
        path.CubicTo(Size - 190, EyeY + 66, Size - 120, EyeY + 84, Size + 10, EyeY + 50);
        path.LineTo(Size + 10, Size + 10);
        path.LineTo(-10, Size + 10);
        path.Close();
        canvas.DrawPath(path.Snapshot(), cloth);
        using var fold = Pen(6, Mix(Colour(colour), new(20, 8, 40), .45f));
        canvas.DrawPath(path.Snapshot(), fold);
        foreach (int side in BothSides)
        {
            using var crease = new SKPathBuilder();
            crease.MoveTo(Middle + side * 40, EyeY + 96);
            crease.QuadTo(Middle + side * 100, EyeY + 128, Middle + side * 170, EyeY + 112);
            canvas.DrawPath(crease.Snapshot(), fold);
        }
    }
}
