using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using SkiaSharp;

namespace Drumroad.Game.Art.Effects;

/// <summary>Textures that move: drawn sheets of tiles, and bands that run on for ever.</summary>
internal static class Flipbooks
{
    public const int Tiles = 4;
    private const int Tile = 128;

    /// <summary>A burst of vapour that opens, tears and dissolves.</summary>
    public static Texture Fog => fog ??= Draw(Tiles * Tile, Tiles * Tile, DrawFog, repeats: false);
    /// <summary>Streaks along v, for beams and wind.</summary>
    public static Texture Streaks => streaks ??= Draw(64, 256, DrawStreaks, repeats: true);

    private static Texture? fog, streaks;

    private static Texture Draw(int width, int height, Action<SKCanvas, SKPaint> picture, bool repeats)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        picture(canvas, paint);
        return Texture.From(bitmap, repeats, forCard: true);
    }

    private static void DrawFog(SKCanvas canvas, SKPaint paint)
    {
        const int Last = Tiles * Tiles;
        for (int frame = 0; frame < Last; frame++)
        {
            canvas.Save();
            canvas.Translate((frame % Tiles + 0.5f) * Tile, (frame / Tiles + 0.5f) * Tile);
            canvas.ClipRect(new(-Tile / 2f, -Tile / 2f, Tile / 2f, Tile / 2f));
            float age = (frame + 1f) / Last, spread = 1 - MathF.Pow(1 - age, 3);
            // The shaded side first, then the lit one; at last holes eat both up.
            foreach (var (colour, shift, shrink) in new[] { (new SKColor(0xb8, 0xa4, 0xcc), 0f, 1f), (new SKColor(0xff, 0xfa, 0xf0), -4f, 0.84f) })
            {
                paint.Color = colour;
                for (int i = 0; i < 9; i++) Puff(canvas, paint, i, spread, (1 - age * 0.35f) * shrink, shift);
            }
            paint.BlendMode = SKBlendMode.Clear;
            for (int i = 0; age > 0.3f && i < 9; i++) Puff(canvas, paint, i, spread * 0.92f, (age - 0.3f) * 1.5f, 5);
            paint.BlendMode = SKBlendMode.SrcOver;
            canvas.Restore();
        }
    }

    private static void Puff(SKCanvas canvas, SKPaint paint, int number, float spread, float size, float shift)
    {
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
