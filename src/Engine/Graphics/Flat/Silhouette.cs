/*
 * Draws a widened copy, in one colour, of whatever a painter draws. Draw lets the painter fill an
 * alpha-only bitmap, Grow turns each alpha into the coverage that follows from the distance to the
 * shape, and Draw puts the bitmap back on the canvas, tinted. Grow works with squared distances,
 * down the columns and then along the rows, and both passes share the arrays of one Parabolas.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Grows the shape of a drawing evenly to all sides, by the distance of every pixel from it.</summary>
internal static class Silhouette
{
    /// <summary>Large pictures have no wider outline than this.</summary>
    public const float Thickest = 6.5f;

    private const float Far = 1e10f;
    /// <summary>Finer than the window, for an even edge.</summary>
    private const int Fineness = 2;

    /// <summary>Draws the grown shape of what a painter draws, in one colour.</summary>
    public static void Draw(SKCanvas canvas, float width, float height, float reach, SKColor colour, Action<SKCanvas> paint)
    {
        float scale = canvas.TotalMatrix.ScaleX * Fineness, pixels = reach * scale;
        // Room for the grown shape on each side, and a pixel more for its soft edge: 3.2 pixels
        // give a border of 5.
        int border = (int)MathF.Ceiling(pixels) + 1;
        int wide = (int)MathF.Ceiling(width * scale) + 2 * border, tall = (int)MathF.Ceiling(height * scale) + 2 * border;
        using var shape = new SKBitmap(new SKImageInfo(wide, tall, SKColorType.Alpha8, SKAlphaType.Premul));
        shape.Erase(SKColors.Transparent);
        using (var inner = new SKCanvas(shape))
        {
            inner.Translate(border, border);
            inner.Scale(scale);
            paint(inner);
        }
        Grow(shape, wide, tall, pixels);
        using var tint = new SKPaint { Color = colour };
        canvas.Save();
        canvas.Scale(1 / scale);
        canvas.DrawBitmap(shape, -border, -border, new SKSamplingOptions(SKFilterMode.Linear), tint);
        canvas.Restore();
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static unsafe void Grow(SKBitmap shape, int wide, int tall, float reach)
    {
        byte* alpha = (byte*)shape.GetPixels();
        int row = shape.RowBytes;
        byte[] lent = Atlas.Pool.Rent(wide * tall * sizeof(float));
        var squares = MemoryMarshal.Cast<byte, float>(lent.AsSpan());
        for (int y = 0; y < tall; y++)
            for (int x = 0; x < wide; x++)
            {
                // A faintly covered pixel starts at a small distance of its own: an alpha of .2
                // gives .3, squared .09. From .5 up it is 0.
                float a = alpha[y * row + x] / 255f, below = MathF.Max(0, .5f - a);
                squares[y * wide + x] = a == 0 ? Far : below * below;
            }
        var line = new Parabolas(Math.Max(wide, tall));
        for (int x = 0; x < wide; x++) line.Run(squares, x, wide, tall);
        // The rows need the finished columns: each cell now holds the least squared distance
        // within its column, to which this pass adds the squared way along the row.
        for (int y = 0; y < tall; y++) line.Run(squares, y * wide, 1, wide);
        // With a reach of 3, a distance up to 2.5 becomes opaque, 3 gives 127 and 3.5 gives 0.
        for (int y = 0; y < tall; y++)
            for (int x = 0; x < wide; x++)
                alpha[y * row + x] = (byte)(Math.Clamp(reach + .5f - MathF.Sqrt(squares[y * wide + x]), 0, 1) * 255);
        Atlas.Pool.Return(lent);
    }

    /// <summary>The squared distances along one line, as the lowest of the parabolas that stand on its points.</summary>
    private sealed class Parabolas(int longest)
    {
        private readonly float[] from = new float[longest], edges = new float[longest + 1];
        private readonly int[] roots = new int[longest];

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public void Run(Span<float> squares, int start, int step, int count)
        {
            int last = 0;
            roots[0] = 0;
            (edges[0], edges[1]) = (-Far, Far);
            // A copy is needed because the last loop overwrites these cells while it still reads
            // the old heights.
            for (int i = 0; i < count; i++) from[i] = squares[start + i * step];
            for (int i = 1; i < count; i++)
            {
                // Drops the parabolas that the new one hides. The first edge stops the loop:
                // heights differ by Far at most and Meet at least halves that, so meet stays above
                // -Far.
                float meet;
                while ((meet = Meet(i, roots[last])) <= edges[last]) last--;
                roots[++last] = i;
                (edges[last], edges[last + 1]) = (meet, Far);
            }
            for (int i = 0, at = 0; i < count; i++)
            {
                while (edges[at + 1] < i) at++;
                int way = i - roots[at];
                squares[start + i * step] = from[roots[at]] + way * way;
            }
        }

        /// <summary>
        /// The place where two parabolas are equally high. Points of equal height at 6 and 2 give
        /// (36 - 4) / 8 = 4, halfway between them.
        /// </summary>
        private float Meet(int a, int b) => (from[a] - from[b] + (float)a * a - (float)b * b) / (2f * (a - b));
    }
}
