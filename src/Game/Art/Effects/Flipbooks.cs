/*
 * Draws a set of effect textures in code, each on the first read of its property, and keeps it for
 * later reads. Sheet lays out a 4 by 4 grid and calls one drawing method for each tile; single
 * pictures and repeating bands go straight to Draw, which owns the bitmap, canvas and paint. All
 * tiles of a sheet share that one paint, so a tile's method has to put back what it changes
 * besides the colour. Shapes vary by fixed arithmetic on an index, not by chance, so each run
 * draws the same pictures.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Effects;

/// <summary>Textures that move: drawn sheets of tiles, and bands that run on for ever.</summary>
internal static class Flipbooks
{
    public const int Tiles = 4;
    /// <summary>
    /// Last is a count, one past the last tile's number 15, so (frame + 1) / Last runs from 1/16 to
    /// exactly 1.
    /// </summary>
    private const int Tile = 128, Last = Tiles * Tiles;
    private static readonly SKColor
        fogShade = new(0xe8, 0xc8, 0x8a), fogLight = new(0xff, 0xfa, 0xf0), flashGold = new(0xff, 0xb8, 0x30), thrustGrey = new(0xc8, 0xc8, 0xc8),
        arrowGold = new(0xff, 0xd8, 0x40), arrowRim = new(0x8a, 0x50, 0x10);

    /// <summary>A burst of vapour that opens, tears and dissolves.</summary>
    public static Texture Fog => fog ??= Sheet(DrawFog);
    /// <summary>Streaks along v, for beams and wind.</summary>
    public static Texture Streaks => streaks ??= Draw(64, 256, DrawStreaks, repeats: true);

    /// <summary>The flash of a heavy blow: a star that opens into a ring of rays.</summary>
    public static Texture Flash => flash ??= Sheet(DrawFlash);
    /// <summary>A flurry of thrusts along v.</summary>
    public static Texture Thrusts => thrusts ??= Sheet(DrawThrusts);
    /// <summary>One bright cut with a tail. Run along u, it sweeps over its mesh.</summary>
    public static Texture Sweep => sweep ??= Draw(256, 8, DrawSweep, repeats: true);
    /// <summary>A dent with cracks all around it.</summary>
    public static Texture Cracks => cracks ??= Draw(256, 256, DrawCracks, repeats: false);
    /// <summary>A golden arrow that points up.</summary>
    public static Texture Upward => upward ??= Draw(64, 64, DrawUpward, repeats: false);

    private static Texture? fog, streaks, flash, thrusts, sweep, cracks, upward;

    /// <param name="tile">Draws one tile around its middle, by its number.</param>
    private static Texture Sheet(Action<SKCanvas, SKPaint, int> tile) => Draw(Tiles * Tile, Tiles * Tile, (canvas, paint) =>
    {
        // Tiles run left to right, then down: frame 6 is column 2, row 1, with its middle at (320,
        // 192).
        for (int frame = 0; frame < Last; frame++)
        {
            // Save and Restore undo the shift, the clip and any turning by the tile's method, but
            // not changes to the paint.
            canvas.Save();
            canvas.Translate((frame % Tiles + 0.5f) * Tile, (frame / Tiles + 0.5f) * Tile);
            canvas.ClipRect(new(-Tile / 2f, -Tile / 2f, Tile / 2f, Tile / 2f));
            tile(canvas, paint, frame);
            canvas.Restore();
        }
    }, repeats: false);

    private static Texture Draw(int width, int height, Action<SKCanvas, SKPaint> picture, bool repeats)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        picture(canvas, paint);
        return Texture.From(bitmap, repeats, forCard: true);
    }

    private static void DrawFog(SKCanvas canvas, SKPaint paint, int frame)
    {
        float age = (frame + 1f) / Last, spread = 1 - MathF.Pow(1 - age, 3);
        // The shaded side first, then the lit one; at last holes eat both up.
        foreach (var (colour, shift, shrink) in new[] { (fogShade, 0f, 1f), (fogLight, -4f, 0.84f) })
        {
            paint.Color = colour;
            for (int i = 0; i < 9; i++) Puff(canvas, paint, i, spread, (1 - age * 0.35f) * shrink, shift);
        }
        paint.BlendMode = SKBlendMode.Clear;
        // Holes begin at frame 4, where age is 0.3125, and grow to a size of 1.05 while the puffs
        // shrink to 0.65.
        for (int i = 0; age > 0.3f && i < 9; i++) Puff(canvas, paint, i, spread * 0.92f, (age - 0.3f) * 1.5f, 5);
        // The next tile uses the same paint and would erase instead of draw if Clear stayed set.
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    private static void DrawFlash(SKCanvas canvas, SKPaint paint, int frame)
    {
        const int Rays = 10;
        // The tips move out from 38 to 62, inside the tile's half width of 64, while the feet
        // catch up to 56, which leaves a thin ring.
        float age = (frame + 1f) / Last, outer = 30 + 32 * MathF.Sqrt(age), inner = 56 * age * age;
        for (int i = 0; i < Rays; i++)
        {
            float share = i % 2 == 0 ? 1 : 0.68f, width = 9 * (1 - age) + 1;
            Spike(canvas, paint, flashGold, 0, -inner * share, -outer * share, width);
            Spike(canvas, paint, SKColors.White, 0, -inner * share, -outer * share * 0.9f, width * 0.5f);
            canvas.RotateDegrees(360f / Rays);
        }
    }

    private static void DrawThrusts(SKCanvas canvas, SKPaint paint, int frame)
    {
        // Each thrust is seen on three tiles, further out on each.
        for (int age = 0; age < 3; age++)
        {
            int thrust = frame - age;
            // Only thrusts 0 to 13 exist, so that the last one still gets its third tile, at frame
            // 15.
            if (thrust is < 0 or > Last - 3) continue;
            // The remainder scatters neighbours: thrusts 1, 2 and 3 stand at -7, 30 and -21. The
            // tip goes -24, -43, -62 and the foot follows faster, 60, 22, -16, so a thrust
            // shortens as it flies.
            float x = thrust * 37 % 88 - 44, tip = -24 - 19 * age, foot = 60 - 38 * age;
            Spike(canvas, paint, thrustGrey, x, foot, tip, 9 - 2 * age);
            Spike(canvas, paint, SKColors.White, x, foot, tip, 5 - age);
        }
    }

    /// <summary>A slim kite from its foot to its tip.</summary>
    private static void Spike(SKCanvas canvas, SKPaint paint, SKColor colour, float x, float foot, float tip, float width)
    {
        float widest = foot + (tip - foot) * 0.6f;
        // A culture with a decimal comma would break the path, as the comma also parts x from y;
        // hence the invariant format.
        using var kite = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x},{foot} L{x - width},{widest} L{x},{tip} L{x + width},{widest}Z"));
        paint.Color = colour;
        canvas.DrawPath(kite, paint);
    }

    private static void DrawUpward(SKCanvas canvas, SKPaint paint)
    {
        using var arrow = SKPath.ParseSvgPathData("M32,6 L56,33 H42 V58 H22 V33 H8Z");
        paint.Color = arrowGold;
        canvas.DrawPath(arrow, paint);
        (paint.Color, paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (arrowRim, SKPaintStyle.Stroke, 5, SKStrokeJoin.Round);
        canvas.DrawPath(arrow, paint);
    }

    private static void DrawSweep(SKCanvas canvas, SKPaint paint)
    {
        SKColor clear = SKColors.White.WithAlpha(0);
        // Both ends are clear, so the band repeats without a seam; the steep rise from 0.36 to 0.4
        // is the cutting edge, the long fall its tail.
        using var cut = SKShader.CreateLinearGradient(
            default, new(256, 0), [clear, SKColors.White, SKColors.White, clear], [0.36f, 0.4f, 0.6f, 1], SKShaderTileMode.Clamp);
        paint.Shader = cut;
        canvas.DrawPaint(paint);
    }

    private static void DrawCracks(SKCanvas canvas, SKPaint paint)
    {
        const int Cracks = 9, Bends = 5;
        var dark = new SKColor(0x2c, 0x1c, 0x30);
        canvas.Translate(128, 128);
        paint.Color = dark.WithAlpha(70);
        canvas.DrawCircle(0, 0, 56, paint);
        canvas.DrawCircle(0, 0, 30, paint);
        (paint.Color, paint.StrokeCap) = (dark.WithAlpha(225), SKStrokeCap.Round);
        for (int i = 0; i < Cracks; i++)
        {
            var from = new SKPoint(0, 10);
            for (int bend = 1; bend <= Bends; bend++)
            {
                // Bends stay within 11 of the crack's line. Each crack has its own step outward,
                // 17 to 22, so it ends 95 to 120 from the middle, inside the half width of 128.
                var to = new SKPoint((i * 7 + bend * 11) % 23 - 11, 10 + bend * (17 + i * 5 % 6));
                paint.StrokeWidth = 10 - 1.7f * bend;
                canvas.DrawLine(from, to, paint);
                paint.StrokeWidth /= 2;
                // Each crack gets one branch, at bend 2 or 3 by turns, at half its width there;
                // the next bend sets the width anew.
                if (bend == 2 + i % 2) canvas.DrawLine(to, to + new SKPoint(27, 6), paint);
                from = to;
            }
            canvas.RotateDegrees(360f / Cracks);
        }
    }

    private static void Puff(SKCanvas canvas, SKPaint paint, int number, float spread, float size, float shift)
    {
        // Steps of 2.4 radians, close to the golden angle, spread the puffs around without lining
        // them up. Puff 0 fills the middle; puff 3 goes 30 out at full spread.
        var (sin, cos) = MathF.SinCos(number * 2.4f);
        float way = number == 0 ? 0 : (22 + number * 7 % 13) * spread;
        canvas.DrawCircle(sin * way + shift, cos * way * 0.86f + shift, (12 + number * 5 % 8) * size, paint);
    }

    private static void DrawStreaks(SKCanvas canvas, SKPaint paint)
    {
        canvas.Clear(new(255, 255, 255, 90));
        for (int i = 0; i < 26; i++)
        {
            float x = i * 37 % 64, y = i * 101 % 256, length = 50 + i * 29 % 90;
            paint.Color = new(255, 255, 255, (byte)(90 + i * 53 % 160));
            // Drawn twice, 256 apart, so that what runs over the bottom edge comes in at the top
            // and the band repeats along v.
            for (int turn = -1; turn <= 0; turn++) canvas.DrawRoundRect(x, y + turn * 256, 3 + i % 4, length, 2, 2, paint);
        }
    }

    /// <summary>A square that stands a little in the ground and shows one tile to whoever looks along z.</summary>
    public static MeshData Card { get; } = new()
    {
        Points = [new(-1, -0.6f, 0), new(-1, 1.4f, 0), new(1, 1.4f, 0), new(1, -0.6f, 0)],
        Normals = [new(0, 0, 1), new(0, 0, 1), new(0, 0, 1), new(0, 0, 1)],
        Colours = [Colour.White, Colour.White, Colour.White, Colour.White],
        Uvs = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
