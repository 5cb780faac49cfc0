using System.Collections.Concurrent;
using Drumroad.Engine.Graphics;
using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>Pictures of what lies on the road and at its edges. They are see-through, so that each map keeps its own colours.</summary>
internal static class Pavings
{
    private const int Size = 1024;
    /// <summary>Points of the picture to a unit of the road.</summary>
    private const float Scale = Size / 32f;

    private static readonly ConcurrentDictionary<Paving, Texture> pictures = new();

    public static Texture Picture(Paving paving) => pictures.GetOrAdd(paving, Paint);

    private static Texture Paint(Paving paving)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var brush = new Brush(canvas, new Random((int)paving + 5));
        brush.Grass();
        switch (paving)
        {
            case Paving.Dirt:
                brush.Ruts();
                brush.Pebbles(150, 0.07f, 0.2f);
                break;
        }
        return Texture.From(bitmap, repeats: true);
    }

    /// <summary>Draws in units of the road, whose middle is at x 0; what crosses the far end goes on at the near one.</summary>
    private sealed class Brush(SKCanvas canvas, Random random)
    {
        private static readonly SKColor dark = new(0x5a, 0x38, 0x40), light = new(0xff, 0xf8, 0xe0);

        public void Grass()
        {
            for (int i = 0; i < 900; i++)
            {
                float x = Between(7.2f, 15.6f) * (random.Next(2) * 2 - 1), y = Between(0, 32);
                byte alpha = (byte)(34 * Math.Clamp((15.8f - MathF.Abs(x)) / 3, 0, 1));
                using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = 0.09f * Scale, Color = (random.Next(3) > 0 ? new SKColor(0x1a, 0x5a, 0x3a) : light).WithAlpha(alpha) };
                float lean = Between(-0.12f, 0.12f), high = Between(0.2f, 0.42f);
                Twice(y, at =>
                {
                    canvas.DrawLine(X(x), at, X(x + lean), at + high * Scale, paint);
                    canvas.DrawLine(X(x + 0.12f), at, X(x + 0.2f + lean), at + high * 0.8f * Scale, paint);
                });
            }
        }

        public void Ruts()
        {
            foreach (float middle in (float[])[-2.1f, 2.1f])
                for (float y = 0; y < 32; y += 0.5f)
                {
                    float x = middle + MathF.Sin(y / 32 * MathF.Tau * 2) * 0.3f;
                    using var paint = new SKPaint { IsAntialias = true, Color = dark.WithAlpha(9) };
                    Twice(y, at => canvas.DrawOval(X(x), at, Between(0.42f, 0.6f) * Scale, 0.9f * Scale, paint));
                }
        }

        public void Pebbles(int count, float least, float most)
        {
            for (int i = 0; i < count; i++)
            {
                // More of them lie at the edges, where feet have pushed them.
                float x = (1 - MathF.Pow(random.NextSingle(), 1.8f)) * 6.6f * (random.Next(2) * 2 - 1), y = Between(0, 32), size = Between(least, most);
                using var shadow = new SKPaint { IsAntialias = true, Color = dark.WithAlpha(52) };
                using var stone = new SKPaint { IsAntialias = true, Color = light.WithAlpha((byte)random.Next(70, 150)) };
                Twice(y, at =>
                {
                    canvas.DrawOval(X(x) + 1, at - 1.6f, size * 1.25f * Scale, size * Scale, shadow);
                    canvas.DrawOval(X(x), at, size * 1.15f * Scale, size * 0.85f * Scale, stone);
                });
            }
        }

        private static float X(float x) => (x + 16) * Scale;
        private float Between(float low, float high) => low + random.NextSingle() * (high - low);

        private static void Twice(float y, Action<float> draw)
        {
            draw(y * Scale);
            if (y < 2) draw((y + 32) * Scale);
            if (y > 30) draw((y - 32) * Scale);
        }
    }
}
