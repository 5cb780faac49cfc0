/*
 * Draws every path as a field of one grid, with its name below. Take works out the grid, then has
 * Studio.Take render each template at field size and copies the pixels onto a shared canvas, whose
 * bytes become the texture it returns.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Drumroad.Gallery;

/// <summary>Many templates in one picture, each with its name.</summary>
internal static class Sheet
{
    private const int Caption = 22;

    public static Texture Take(List<string> paths, Options options)
    {
        var (width, height) = options.Size ?? (240, 288);
        // Chooses columns so that the sheet comes out nearly square. Ten fields of 240 by 310,
        // caption included, give the root of 12.9, rounded up to 4 columns, and so 3 lines.
        int columns = (int)Math.Ceiling(Math.Sqrt(paths.Count * (height + Caption) / (double)width)), lines = (paths.Count + columns - 1) / columns;
        var info = new SKImageInfo(columns * width, lines * (height + Caption), SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(0xff, 0xf4, 0xe0));
        using var font = new SKFont(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-ExtraBold.ttf")), 12);
        using var ink = new SKPaint { Color = new SKColor(0x4a, 0x2f, 0x4f), IsAntialias = true };
        for (int i = 0; i < paths.Count; i++)
        {
            int x = i % columns * width, y = i / columns * (height + Caption);
            // Too long a name loses letters from its front, so the end of the path stays readable.
            string name = paths[i];
            while (font.MeasureText(name) > width - 8) name = name[1..];
            canvas.DrawText(name, x + width / 2f, y + height + 15, SKTextAlign.Center, font, ink);
            // The name is drawn already, so a path without a picture leaves an empty field above
            // it.
            if (Studio.Take(paths[i], width, height, options) is not { } picture) continue;
            // The array must not move while Skia reads it by address. FromPixelCopy takes a copy,
            // so the pin can go right after.
            var pinned = GCHandle.Alloc(picture.Pixels, GCHandleType.Pinned);
            using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pinned.AddrOfPinnedObject());
            pinned.Free();
            canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
        }
        return new(info.Width, info.Height, bitmap.Bytes);
    }
}
