/*
 * Draws a white letter Z with a dark rim on a clear square of 96 pixels, once, when Picture is
 * first read, and keeps the texture for later readers.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Town;

internal static class Snore
{
    private static readonly Lazy<Texture> picture = new(Draw);

    /// <summary>The letter that rises from those who sleep.</summary>
    public static Texture Picture => picture.Value;

    private static Texture Draw()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(96, 96, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var path = SKPath.ParseSvgPathData("M24 22 L72 22 L28 74 L74 74");
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        // The order matters: the white stroke, 12 wide, covers the middle of the dark one and
        // leaves 6 on each side.
        foreach (var (colour, width) in ((uint, float)[])[(0xff4a2f4f, 24), (0xffffffff, 12)])
        {
            (paint.Color, paint.StrokeWidth) = (new(colour), width);
            canvas.DrawPath(path, paint);
        }
        return Texture.From(bitmap);
    }
}
