using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>Pictures of what lies on the road and at its edges. They are see-through, so that each map keeps its own colours.</summary>
internal static class Pavings
{
    private const int Size = 1024;
    /// <summary>The picture covers so many units each way.</summary>
    private const float Reach = 32;
    private const float Scale = Size / Reach;
    private const float RoadHalf = 5.4f;

    private static readonly SKColor dark = new(0x5a, 0x38, 0x40), light = new(0xff, 0xf8, 0xe0), green = new(0x1a, 0x5a, 0x3a);
    private static readonly SceneCache<Paving, Texture> pictures = new(Paint);

    public static Texture Picture(Paving paving) => pictures.Get(paving);

    private static Texture Paint(Paving paving)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var brush = new Brush(canvas, new Random((int)paving + 5));
        switch (paving)
        {
            case Paving.Dirt:
                brush.Grass();
                brush.Ruts();
                brush.Pebbles(150);
                break;
            case Paving.Sand:
                brush.Ripples();
                brush.Pebbles(60);
                break;
            case Paving.Cobbles:
                brush.Grass();
                brush.Stones(1.25f, 0.95f, 0.42f);
                break;
            case Paving.Slabs:
                brush.Grass();
                brush.Stones(2.7f, 2.28f, 0.16f);
                break;
            case Paving.Planks:
                brush.Planks(RoadHalf + 0.3f);
                break;
            case Paving.Snow:
                brush.Ripples();
                brush.Footprints();
                break;
            case Paving.Rails:
                brush.Pebbles(420);
                brush.Planks(3.3f, every: 2);
                brush.Rails();
                break;
            case Paving.Ash:
                brush.Cracks();
                brush.Pebbles(190);
                break;
            case Paving.Carpet:
                brush.Stones(2.7f, 2.28f, 0.05f);
                brush.Carpet();
                break;
        }
        return Texture.From(bitmap, repeats: true, forCard: true);
    }

    /// <summary>Draws in units of the road, whose middle is at x 0; what crosses the far end goes on at the near one.</summary>
    private sealed class Brush(SKCanvas canvas, Random random)
    {
        public void Grass()
        {
            for (int i = 0; i < 900; i++)
            {
                float x = Between(7.2f, 15.6f) * (random.Next(2) * 2 - 1), y = Between(0, Reach), lean = Between(-0.12f, 0.12f), high = Between(0.2f, 0.42f);
                byte alpha = (byte)(34 * Math.Clamp((15.8f - MathF.Abs(x)) / 3, 0, 1));
                using var paint = Line(random.Next(3) > 0 ? green : light, alpha, 0.09f);
                Twice(y, at =>
                {
                    canvas.DrawLine(X(x), at, X(x + lean), at + high * Scale, paint);
                    canvas.DrawLine(X(x + 0.12f), at, X(x + 0.2f + lean), at + high * 0.8f * Scale, paint);
                });
            }
        }

        public void Ruts()
        {
            foreach (float middle in (float[])[-2.2f, 2.2f])
                for (int width = 0; width < 3; width++)
                {
                    using var paint = Line(dark, 11, 0.45f + width * 0.4f);
                    paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
                    using var path = new SKPathBuilder();
                    path.MoveTo(X(middle), -Scale);
                    for (float y = -1; y <= Reach + 1; y += 0.5f) path.LineTo(X(middle + MathF.Sin(y / Reach * MathF.Tau * 2) * 0.35f + MathF.Sin(y / Reach * MathF.Tau * 5) * 0.12f), y * Scale);
                    canvas.DrawPath(path.Detach(), paint);
                }
        }

        public void Pebbles(int count)
        {
            for (int i = 0; i < count; i++)
            {
                // More of them lie at the edges, where feet have pushed them.
                float x = (1 - MathF.Pow(random.NextSingle(), 1.8f)) * 6.6f * (random.Next(2) * 2 - 1), y = Between(0, Reach), size = Between(0.07f, 0.2f);
                using var shadow = Fill(dark, 52);
                using var stone = Fill(light, (byte)random.Next(70, 150));
                Twice(y, at =>
                {
                    canvas.DrawOval(X(x) + 1, at - 1.6f, size * 1.25f * Scale, size * Scale, shadow);
                    canvas.DrawOval(X(x), at, size * 1.15f * Scale, size * 0.85f * Scale, stone);
                });
            }
        }

        /// <param name="worn">How likely a stone at the edge is missing.</param>
        public void Stones(float wide, float deep, float worn)
        {
            int rows = (int)MathF.Round(Reach / deep);
            deep = Reach / rows;
            for (int row = 0; row < rows; row++)
                for (float x = -RoadHalf - wide + row % 2 * wide / 2; x < RoadHalf + wide; x += wide)
                {
                    float off = MathF.Abs(x + wide / 2) - RoadHalf + wide * 0.4f;
                    if (off > 0 && random.NextSingle() < worn + off) continue;
                    float gap = 0.05f + 0.03f * deep, round = deep * 0.25f * Scale, left = x + gap + Between(0, 0.06f), right = x + wide - gap - Between(0, 0.06f), low = row * deep + gap, high = (row + 1) * deep - gap;
                    using var seam = Fill(dark, 60);
                    using var stone = Fill(random.Next(3) == 0 ? dark : light, (byte)random.Next(10, 46));
                    using var rim = Fill(light, 44);
                    Twice(low, at =>
                    {
                        float up = (high - low) * Scale;
                        canvas.DrawRoundRect(X(left) - 1.5f, at - 3, (right - left) * Scale + 3, up + 4, round, round, seam);
                        canvas.DrawRoundRect(X(left), at, (right - left) * Scale, up, round, round, rim);
                        canvas.DrawRoundRect(X(left), at, (right - left) * Scale, up - 2, round, round, stone);
                    });
                }
        }

        public void Planks(float half, int every = 1)
        {
            const int boards = 32;
            for (int board = 0; board < boards; board += every)
            {
                float y = board * Reach / boards, left = -half - Between(0, 0.35f), right = half + Between(0, 0.35f), deep = Reach / boards * (every > 1 ? 0.9f : 0.93f);
                using var wood = Fill(new(0xb0, 0x7c, 0x56), (byte)(every > 1 ? 235 : random.Next(150, 215)));
                using var seam = Fill(dark, 130);
                using var grain = Line(dark, 34, 0.05f);
                using var nail = Fill(dark, 150);
                Twice(y, at =>
                {
                    canvas.DrawRect(X(left), at - 3, (right - left) * Scale, deep * Scale + 5, seam);
                    canvas.DrawRect(X(left), at, (right - left) * Scale, deep * Scale, wood);
                    for (int i = 0; i < 3; i++) canvas.DrawLine(X(left + 0.4f + i * half * 0.6f), at + (0.25f + i * 0.22f) * Scale, X(left + half * (0.7f + i * 0.6f)), at + (0.25f + i * 0.22f) * Scale, grain);
                    foreach (float end in (float[])[left + 0.3f, right - 0.3f]) canvas.DrawCircle(X(end), at + deep * Scale / 2, 2.4f, nail);
                });
            }
        }

        public void Rails()
        {
            foreach (float x in (float[])[-2.1f, 2.1f])
            {
                using var foot = Fill(dark, 200);
                using var steel = Fill(new(0xc4, 0xcc, 0xdc), 255);
                using var shine = Fill(SKColors.White, 220);
                canvas.DrawRect(X(x - 0.26f), 0, 0.52f * Scale, Size, foot);
                canvas.DrawRect(X(x - 0.17f), 0, 0.34f * Scale, Size, steel);
                canvas.DrawRect(X(x - 0.09f), 0, 0.08f * Scale, Size, shine);
            }
        }

        public void Ripples()
        {
            for (int i = 0; i < 130; i++)
            {
                float x = Between(-15, 15), y = Between(0, Reach), wide = Between(0.8f, 2.6f);
                using var paint = Line(random.Next(2) == 0 ? dark : SKColors.White, (byte)(26 * Math.Clamp((15.8f - MathF.Abs(x)) / 3, 0, 1)), 0.14f);
                Twice(y, at =>
                {
                    using var path = new SKPathBuilder();
                    path.MoveTo(X(x - wide / 2), at);
                    path.QuadTo(X(x), at + 0.35f * Scale, X(x + wide / 2), at);
                    canvas.DrawPath(path.Detach(), paint);
                });
            }
        }

        public void Footprints()
        {
            using var print = Fill(new(0x6a, 0x80, 0xc0), 44);
            for (int step = 0; step < 21; step++)
                foreach (float lane in (float[])[-2.8f, 3.2f])
                {
                    float x = lane + (step % 2 * 2 - 1) * 0.42f + MathF.Sin(step * MathF.Tau / 21) * 0.8f;
                    Twice(step * Reach / 21, at => canvas.DrawOval(X(x), at, 0.2f * Scale, 0.34f * Scale, print));
                }
        }

        public void Cracks()
        {
            for (int i = 0; i < 46; i++)
            {
                float x = Between(-8, 8), y = Between(0, Reach);
                var points = new List<(float X, float Y)> { (0, 0) };
                for (int bend = 0; bend < 4; bend++) points.Add((points[^1].X + Between(-0.7f, 0.7f), points[^1].Y + Between(0.2f, 0.7f)));
                bool glows = random.Next(3) == 0;
                using var paint = Line(glows ? new(0xff, 0x9a, 0x3a) : dark, (byte)(glows ? 190 : 90), glows ? 0.12f : 0.09f);
                Twice(y, at =>
                {
                    for (int k = 1; k < points.Count; k++) canvas.DrawLine(X(x + points[k - 1].X), at + points[k - 1].Y * Scale, X(x + points[k].X), at + points[k].Y * Scale, paint);
                });
            }
        }

        public void Carpet()
        {
            using var cloth = Fill(new(0x2c, 0x68, 0xa8), 235);
            using var gold = Fill(new(0xff, 0xc9, 0x3d), 255);
            using var figure = Fill(new(0xff, 0xe0, 0x90), 120);
            canvas.DrawRect(X(-3.6f), 0, 7.2f * Scale, Size, cloth);
            foreach (float x in (float[])[-3.6f, -3.1f, 3, 3.4f]) canvas.DrawRect(X(x), 0, (MathF.Abs(x) > 3.3f ? 0.2f : 0.1f) * Scale, Size, gold);
            for (int i = 0; i < 8; i++)
                Twice(i * 4 + 2, at =>
                {
                    canvas.Save();
                    canvas.Translate(X(0), at);
                    canvas.RotateDegrees(45);
                    canvas.DrawRect(-0.7f * Scale, -0.7f * Scale, 1.4f * Scale, 1.4f * Scale, figure);
                    canvas.Restore();
                });
        }

        private static float X(float x) => (x + Reach / 2) * Scale;
        private float Between(float low, float high) => low + random.NextSingle() * (high - low);
        private static SKPaint Fill(SKColor colour, byte alpha) => new() { IsAntialias = true, Color = colour.WithAlpha(alpha) };
        private static SKPaint Line(SKColor colour, byte alpha, float width) => new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = width * Scale, Color = colour.WithAlpha(alpha) };

        private static void Twice(float y, Action<float> draw)
        {
            draw(y * Scale);
            if (y < 2) draw((y + Reach) * Scale);
            if (y > Reach - 3) draw((y - Reach) * Scale);
        }
    }
}
