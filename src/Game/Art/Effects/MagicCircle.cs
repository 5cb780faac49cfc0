/*
 * Lays a turning magic circle on the road. Add tints a copy of the light material and puts it on a
 * square, whose flare makes it grow, spin and fade. Star draws the sign in white once for each
 * number of points and keeps it in drawn, so circles of different hues share one texture and get
 * their colour from the tint alone.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using SkiaSharp;

namespace Drumroad.Game.Art.Effects;

/// <summary>Drawn signs that light up on the ground below a caster. Each job has a star of its own.</summary>
internal static class MagicCircle
{
    private const int Side = 256;
    /// <summary>
    /// Each sign is drawn upright above the middle, 83 to 99 units out, so turning the canvas is
    /// enough to set it in its place. The very short lines become dots through the round stroke
    /// ends.
    /// </summary>
    private static readonly string[] script = ["M0,-99 L5,-91 L0,-83 L-5,-91Z", "M0,-92 L0.1,-90", "M0,-96 C8,-92 8,-88 0,-85", "M0,-92 L0.1,-90"];
    private static readonly Dictionary<int, Texture> drawn = [];

    /// <summary>A circle of so many units across that turns and goes out.</summary>
    /// <param name="points">Of its star.</param>
    public static SceneObject Add(SceneObject whole, Hues hues, int points, float size, float seconds)
    {
        var ink = Sheen.Material(0.5f).Copy();
        (ink.Tint, ink.Texture) = (hues.Main, Star(points));
        var circle = whole.OnRoad(size / 2).AddPart("circle");
        circle.Add(new MeshRenderer { Mesh = GroundMark.Square, Material = ink });
        // With size = 10 the scale grows from 1 to 5 over the given seconds.
        circle.Add(new Flare { duration = seconds, startScale = new(size * 0.1f), endScale = new(size / 2), spin = 50, fadeFrom = 0.8f });
        return whole;
    }

    private static Texture Star(int points)
    {
        if (drawn.TryGetValue(points, out var known)) return known;
        using var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
        canvas.Translate(Side / 2f, Side / 2f);
        foreach (var (radius, width) in new[] { (121f, 7f), (108f, 3f), (74f, 4f), (24f, 5f) })
        {
            paint.StrokeWidth = width;
            canvas.DrawCircle(0, 0, radius, paint);
        }
        paint.StrokeWidth = 5;
        // How many corners each line skips ahead. Five points give 2, six give 2 (two triangles),
        // seven give 3 and eight give 3. Even numbers take one less than half, since half would
        // only draw lines through the middle. Below five the result is a plain outline.
        int step = points < 5 ? 1 : points / 2 - (points % 2 == 0 ? 1 : 0);
        for (int i = 0; i < points; i++)
        {
            var (a, b) = (Corner(i), Corner(i + step));
            canvas.DrawLine(a, b, paint);
        }
        // A script that nobody reads runs between the two outer rings.
        (paint.StrokeWidth, paint.StrokeCap) = (5, SKStrokeCap.Round);
        for (int i = 0; i < points * 8; i++)
        {
            canvas.Save();
            // Eight signs to a point at 45 / points degrees make exactly one round: 6 points give
            // 48 signs, 7.5 degrees apart.
            canvas.RotateDegrees(i * 45f / points);
            using var sign = SKPath.ParseSvgPathData(script[i % script.Length]);
            canvas.DrawPath(sign, paint);
            canvas.Restore();
        }
        return drawn[points] = Texture.From(bitmap);

        SKPoint Corner(int i)
        {
            // Corner 0 is at the top, as y runs down on the canvas. The radius of 106 keeps the
            // tips just within the ring at 108.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            return new(sin * 106, -cos * 106);
        }
    }
}
