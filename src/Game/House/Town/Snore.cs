/*
 * Draws a white letter Z with a coloured outline into a texture, once, on the first read of
 * Picture, and hands out that same texture afterwards.
 */
using SkiaSharp;

namespace Drumroad.Game.House.Town;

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
        // The wide stroke goes first: the white one on top, 12 wide, leaves 6 of it showing on
        // each side.
        foreach (var (colour, width) in ((uint, float)[])[(0xff4a2f4f, 24), (0xffffffff, 12)])
        {
            using var paint = new SKPaint { Color = new(colour), IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
            canvas.DrawPath(path, paint);
        }
        return Texture.From(bitmap);
    }
}
