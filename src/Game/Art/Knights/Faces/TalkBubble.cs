/*
 * Hangs a hidden speech bubble beside a face, shown as one still particle with a drawn texture.
 * Build makes the child object and switches it off, and whoever wants it seen must activate the
 * child called "speech", as Build returns nothing. The texture is drawn on the first Build and
 * shared by later ones.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>The small bubble beside the head of a knight that talks.</summary>
internal static class TalkBubble
{
    private const int Size = 128;
    /// <summary>
    /// A round body from x 10 to 118 with a tail to (16, 116), in the 128-pixel square of Draw.
    /// </summary>
    private const string Outline = "M64 14 C30 14 10 32 10 53 C10 66 17 76 29 83 L16 116 L60 92 C96 93 118 76 118 53 C118 32 98 14 64 14 Z";
    private static readonly Lazy<Texture> picture = new(Draw);

    public static void Build(SceneObject face)
    {
        var bubble = new SceneObject("speech", face) { LocalPosition = new(-1.7f, 1.1f, 0.2f) };
        bubble.SetActive(false);
        // The settings ask for one particle with no speed, spread or variety, so the bubble stays
        // put.
        bubble.Add(new ParticleSystem
        {
            Settings = new()
            {
                Burst = 1, Rate = 0.0001f, Most = 1, Life = 600, Speed = 0, Size = 1.1f, Variety = 0, Spread = 0, IsTurned = false, IsLocal = true, Order = 5,
                Sizes = [1], Colours = [Colour.White], Texture = picture.Value,
            },
        });
    }

    private static Texture Draw()
    {
        using var bitmap = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var bubble = SKPath.ParseSvgPathData(Outline);
        using var ink = new SKPaint { Color = new(0xff4a2f4f), IsAntialias = true, IsStroke = true, StrokeWidth = 9, StrokeJoin = SKStrokeJoin.Round };
        using var fill = new SKPaint { Color = new(0xfffff8e8), IsAntialias = true };
        // The fill covers the inner half of the 9-wide stroke, leaving a 4.5 rim outside the
        // shape.
        canvas.DrawPath(bubble, ink);
        canvas.DrawPath(bubble, fill);
        using var dot = new SKPaint { Color = new(0xff4a2f4f), IsAntialias = true };
        foreach (int x in (int[])[40, 64, 88]) canvas.DrawCircle(x, 53, 7, dot);
        return Texture.From(bitmap);
    }
}
