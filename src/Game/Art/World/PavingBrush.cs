using Drumroad.Game.Art.World.Props;
using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>Draws in units of the road, whose middle is at x 0; what crosses the far end goes on at the near one.</summary>
internal sealed class PavingBrush(SKCanvas canvas, Random random)
{
    public const int Size = 1024;
    public const float RoadHalf = 5.4f;
    /// <summary>The picture covers so many units each way.</summary>
    private const float Reach = 32;
    private const float Scale = Size / Reach;

    private static readonly SKColor dark = new(0x5a, 0x38, 0x40), light = new(0xff, 0xf8, 0xe0), green = new(0x1a, 0x5a, 0x3a), ember = new(0xff, 0x9a, 0x3a);

    public void Grass()
    {
        for (int i = 0; i < 900; i++)
        {
            float x = random.Between(7.2f, 15.6f) * random.Side(), y = random.Between(0, Reach);
            float lean = random.Between(-0.12f, 0.12f), high = random.Between(0.2f, 0.42f);
            using var blade = Line(random.Next(3) > 0 ? green : light, FadingOut(34, x), 0.09f);
            Twice(y, at =>
            {
                canvas.DrawLine(X(x), at, X(x + lean), at + high * Scale, blade);
                canvas.DrawLine(X(x + 0.12f), at, X(x + 0.2f + lean), at + high * 0.8f * Scale, blade);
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
                for (float y = -1; y <= Reach + 1; y += 0.5f)
                {
                    float turn = y / Reach * MathF.Tau;
                    path.LineTo(X(middle + MathF.Sin(turn * 2) * 0.35f + MathF.Sin(turn * 5) * 0.12f), y * Scale);
                }
                canvas.DrawPath(path.Detach(), paint);
            }
    }

    public void Pebbles(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // More of them lie at the edges, where feet have pushed them.
            float x = (1 - MathF.Pow(random.NextSingle(), 1.8f)) * 6.6f * random.Side();
            float y = random.Between(0, Reach), size = random.Between(0.07f, 0.2f);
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
                float gap = 0.05f + 0.03f * deep, round = deep * 0.25f * Scale;
                float left = x + gap + random.Between(0, 0.06f), right = x + wide - gap - random.Between(0, 0.06f);
                float low = row * deep + gap, high = (row + 1) * deep - gap;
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
            float y = board * Reach / boards, deep = Reach / boards * (every > 1 ? 0.9f : 0.93f);
            float left = -half - random.Between(0, 0.35f), right = half + random.Between(0, 0.35f);
            using var wood = Fill(new(0xb0, 0x7c, 0x56), (byte)(every > 1 ? 235 : random.Next(150, 215)));
            using var seam = Fill(dark, 130);
            using var grain = Line(dark, 34, 0.05f);
            using var nail = Fill(dark, 150);
            Twice(y, at =>
            {
                canvas.DrawRect(X(left), at - 3, (right - left) * Scale, deep * Scale + 5, seam);
                canvas.DrawRect(X(left), at, (right - left) * Scale, deep * Scale, wood);
                for (int i = 0; i < 3; i++)
                {
                    float streak = at + (0.25f + i * 0.22f) * Scale;
                    canvas.DrawLine(X(left + 0.4f + i * half * 0.6f), streak, X(left + half * (0.7f + i * 0.6f)), streak, grain);
                }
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
            float x = random.Between(-15, 15), y = random.Between(0, Reach), wide = random.Between(0.8f, 2.6f);
            using var paint = Line(random.Next(2) == 0 ? dark : SKColors.White, FadingOut(26, x), 0.14f);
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
            float x = random.Between(-8, 8), y = random.Between(0, Reach);
            var points = new List<(float X, float Y)> { (0, 0) };
            for (int bend = 0; bend < 4; bend++) points.Add((points[^1].X + random.Between(-0.7f, 0.7f), points[^1].Y + random.Between(0.2f, 0.7f)));
            bool glows = random.Next(3) == 0;
            using var paint = glows ? Line(ember, 190, 0.12f) : Line(dark, 90, 0.09f);
            Twice(y, at =>
            {
                foreach (var (from, to) in points.Zip(points.Skip(1)))
                    canvas.DrawLine(X(x + from.X), at + from.Y * Scale, X(x + to.X), at + to.Y * Scale, paint);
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

    /// <summary>Nothing is seen at the picture's sides, where the bare land goes on.</summary>
    private static byte FadingOut(int alpha, float x) => (byte)(alpha * Math.Clamp((15.8f - MathF.Abs(x)) / 3, 0, 1));

    private static SKPaint Fill(SKColor colour, byte alpha) => new() { IsAntialias = true, Color = colour.WithAlpha(alpha) };

    private static SKPaint Line(SKColor colour, byte alpha, float width) => new()
    {
        IsAntialias = true, Color = colour.WithAlpha(alpha),
        Style = SKPaintStyle.Stroke, StrokeWidth = width * Scale, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
    };

    private static void Twice(float y, Action<float> draw)
    {
        draw(y * Scale);
        if (y < 2) draw((y + Reach) * Scale);
        if (y > Reach - 3) draw((y - Reach) * Scale);
    }
}
