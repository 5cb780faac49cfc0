/*
 * Draws a number into a bitmap and makes it the texture of the board's material. SetLevel can be
 * called again, which replaces the texture with a new one.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>Writes the level of what lies ahead onto its board.</summary>
public sealed class Signpost(Material board) : Component
{
    private const int Width = 152, Height = 100;
    private static readonly SKTypeface letters = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-ExtraBold.ttf"));

    public void SetLevel(int level)
    {
        string text = level.ToString(System.Globalization.CultureInfo.InvariantCulture);
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var font = new SKFont(letters, 92);
        // Shrinks long numbers to 136 pixels, leaving 8 at either side; the limit of 1 keeps short
        // ones from growing.
        font.Size *= MathF.Min(1, (Width - 16) / font.MeasureText(text));
        using var rim = new SKPaint
        {
            IsAntialias = true, Color = new SKColor(Paint.Ink).WithAlpha(255),
            Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 12, StrokeJoin = SKStrokeJoin.Round,
        };
        using var ink = new SKPaint { IsAntialias = true, Color = new SKColor(Paint.Cream).WithAlpha(255) };
        // Text is placed by its baseline, so it goes below the middle by about half a digit's
        // height.
        float line = Height / 2f + font.Size * 0.36f;
        // The wide rim comes first, so that the ink covers its inner half.
        canvas.DrawText(text, Width / 2f, line, SKTextAlign.Center, font, rim);
        canvas.DrawText(text, Width / 2f, line, SKTextAlign.Center, font, ink);
        board.Texture = Texture.From(bitmap);
    }
}
