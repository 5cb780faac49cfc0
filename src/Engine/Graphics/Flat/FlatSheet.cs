/*
 * Replays the runs of a batch with Skia in main memory, which is how FlatLayer.Capture gets its
 * picture. Draw builds a bitmap for each page through Whole, then draws each run as a mesh that
 * samples it. The painter's EndFrame must come first, and the pages must still hold their patches,
 * since the pixels are read from there.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Draws a painter's triangles in memory.</summary>
internal static class FlatSheet
{
    public static Texture Draw(FlatBatch batch, int width, int height)
    {
        var pages = new Dictionary<Page, SKBitmap>();
        using var target = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(target);
        canvas.Clear(SKColors.Transparent);
        foreach (var run in batch.Runs)
        {
            // A page can return in a later run, so its bitmap is kept until the last run is drawn.
            if (!pages.TryGetValue(run.Page, out var page)) pages[run.Page] = page = Whole(run.Page);
            using var image = SKImage.FromBitmap(page);
            using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
            using var paint = new SKPaint { Shader = shader, IsAntialias = false };
            var corners = batch.Vertices.Slice(run.Start, run.Count);
            var (places, texels, colours) = (new SKPoint[run.Count], new SKPoint[run.Count], new SKColor[run.Count]);
            for (int i = 0; i < run.Count; i++)
            {
                var c = corners[i];
                places[i] = new(c.Place.X, c.Place.Y);
                // Skia's image shader counts in pixels, not shares: .25 on a page 1024 wide is
                // 256.
                texels[i] = new(c.Uv.X * page.Width, c.Uv.Y * page.Height);
                // Takes apart what FlatPainter.Finish packed, red from the lowest byte.
                colours[i] = new((byte)c.Colour, (byte)(c.Colour >> 8), (byte)(c.Colour >> 16), (byte)(c.Colour >> 24));
            }
            using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, places, texels, colours);
            canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
        }
        foreach (var page in pages.Values) page.Dispose();
        return Texture.From(target);
    }

    private static SKBitmap Whole(Page page)
    {
        var bitmap = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (page.Texture is { } texture)
        {
            using var whole = texture.ToImage();
            whole.ReadPixels(bitmap.PeekPixels());
            return bitmap;
        }
        var pixels = bitmap.GetPixelSpan();
        // Copied row by row because a page's rows are longer than a patch's. On a page 100 wide,
        // row 2 of a patch at X 10 and Y 5 starts at byte 7 * 400 + 40 = 2840. Where patches
        // overlap, the later one wins.
        foreach (var patch in page.Patches)
            for (int y = 0; y < patch.Height; y++)
                patch.Pixels.AsSpan(y * patch.Width * 4, patch.Width * 4).CopyTo(Writable(pixels)[((patch.Y + y) * page.Width * 4 + patch.X * 4)..]);
        return bitmap;
    }

    /// <summary>
    /// Lifts only the read-only mark; the length and its checks stay. The span is valid only while
    /// the bitmap lives.
    /// </summary>
    private static Span<byte> Writable(ReadOnlySpan<byte> pixels) => MemoryMarshal.CreateSpan(ref MemoryMarshal.GetReference(pixels), pixels.Length);
}
