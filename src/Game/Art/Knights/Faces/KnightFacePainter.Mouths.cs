/*
 * Draws one mouth from a Lips value, in coordinates whose origin is moved to (256, 408), so shapes
 * can be written as offsets from the mouth's centre with y growing downward. One path builder and
 * one set of paints serve the switch, and a single case runs in each call, so the path starts
 * empty for it. Grin and Laugh share the local function Open, and the other cases draw their
 * shapes directly. The outer Save and Restore keep the shift from reaching what Draw paints next.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Mouths, drawn around their middle.</summary>
internal static partial class KnightFacePainter
{
    private static void DrawMouth(SKCanvas canvas, Lips mouth)
    {
        canvas.Save();
        canvas.Translate(Middle, MouthY);
        using var pen = Pen(8, new(122, 44, 56));
        using var inside = Fill(new SKColor(150, 38, 58));
        using var tongue = Fill(new SKColor(246, 122, 128));
        using var teeth = Fill(SKColors.White);
        using var path = new SKPathBuilder();
        // Corners lie at -rise and the lowest point at depth. Grin (36, 8, 32) has corners at y
        // -8, a top edge sagging to -2.4 in the middle and a bottom at 32.
        void Open(float half, float rise, float depth, bool hasTeeth)
        {
            path.MoveTo(-half, -rise);
            path.QuadTo(0, rise * .4f, half, -rise);
            path.CubicTo(half * .98f, depth * .7f, half * .5f, depth, 0, depth);
            path.CubicTo(-half * .5f, depth, -half * .98f, depth * .7f, -half, -rise);
            path.Close();
            canvas.DrawPath(path.Snapshot(), inside);
            canvas.Save();
            // The clip lets tongue and teeth be plain shapes that overrun the mouth: for Grin the
            // tongue is centred at y 35, below the lip at 32, and only its top shows.
            canvas.ClipPath(path.Snapshot(), antialias: true);
            canvas.DrawOval(0, depth + 3, half * .66f, depth * .52f, tongue);
            if (hasTeeth) canvas.DrawRoundRect(-half * .7f, -rise - 14, half * 1.4f, 22 + rise * .2f, 6, 6, teeth);
            canvas.Restore();
            pen.StrokeWidth = 6;
            // The outline comes after Restore, so it is not clipped, and it covers the edges of
            // the clipped parts.
            canvas.DrawPath(path.Snapshot(), pen);
        }
        switch (mouth)
        {
            case Lips.Grin: Open(36, 8, 32, hasTeeth: true); break;
            case Lips.Laugh: Open(50, 14, 52, hasTeeth: true); break;
            case Lips.Round:
                canvas.DrawOval(0, 8, 19, 25, inside);
                // Tongue and mouth both end at y 33, so no clip is used; the outline drawn last
                // hides where they meet.
                canvas.DrawOval(0, 24, 12, 9, tongue);
                pen.StrokeWidth = 6;
                canvas.DrawOval(0, 8, 19, 25, pen);
                break;
            case Lips.Teeth:
                path.MoveTo(-34, 14);
                path.QuadTo(0, -24, 34, 14);
                path.QuadTo(0, 22, -34, 14);
                path.Close();
                canvas.DrawPath(path.Snapshot(), teeth);
                pen.StrokeWidth = 6.5f;
                canvas.DrawPath(path.Snapshot(), pen);
                // The bite line at y 6 divides a shape that runs from -5 to 18 at its middle.
                canvas.DrawLine(-24, 6, 24, 6, pen);
                break;
            case Lips.Frown:
                path.MoveTo(-24, 12);
                // As y grows downward, a control point at -12 lifts the middle and leaves the
                // corners hanging.
                path.QuadTo(0, -12, 24, 12);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Lips.Wavy:
                path.MoveTo(-32, 6);
                path.CubicTo(-18, -16, -10, 20, 0, 4);
                path.CubicTo(10, -14, 18, 20, 32, 0);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Lips.Smirk:
                path.MoveTo(-24, 4);
                path.CubicTo(-6, 14, 20, 10, 34, -10);
                // A second MoveTo starts a separate stroke in the same path, the short crease at
                // the raised corner.
                path.MoveTo(28, -14);
                path.QuadTo(36, -10, 38, -3);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Lips.Small:
                path.MoveTo(-12, 0);
                path.QuadTo(0, -6, 12, 2);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            // A value without a case gets this mild smile.
            default:
                path.MoveTo(-27, -4);
                path.QuadTo(0, 15, 27, -4);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
        }
        canvas.Restore();
    }
}
