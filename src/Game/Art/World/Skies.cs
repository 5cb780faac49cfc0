using System.IO.Compression;
using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>The skies that maps name by number, and the clouds that drift before them.</summary>
public static class Skies
{
    /// <summary>Heights in degrees between which a sky is painted. The battle's camera looks down, so the land ends far below eye level.</summary>
    public static readonly Vector2 Span = new(-37, 25);
    public static readonly Vector3 NightFog = new(0.16f, 0.3f, 0.56f), NightAmbient = new(0.84f, 0.86f, 1);
    public const int Night = 99;
    private const int Aurora = 98;

    private const int Width = 2048, Height = 704;
    private const float PerDegree = Width / 180f;
    /// <summary>Through this lens and wider ones the sky is as large as it is painted; through half of it, half as large.</summary>
    private const float WideLens = 70;
    /// <summary>Degrees of the painting that lie behind the land's edge.</summary>
    private const float Sunk = 3;

    private enum Cloud { None, Heaps, Wisps, Veil, Smoke }

    /// <param name="Hills">Of the far land behind the horizon.</param>
    private sealed record Look(int Zenith, int Middle, int Horizon, int Hills, Cloud Cloud, int Lit, int Shaded);

    private static readonly Dictionary<int, Look> looks = new()
    {
        [1] = new(0x3a8ef0, 0x8fd0fa, 0xdcf4ff, 0xa8d8e8, Cloud.Heaps, Paint.Blank, 0xc4dcf8),
        [2] = new(0x3a64b8, 0x7fb0dc, 0xd0e8f4, 0x9ab8dc, Cloud.Veil, 0xe8f0fc, 0xa8bce4),
        [3] = new(0x7a6ad8, 0xf0a8c0, 0xffe4c4, 0xe0a8c0, Cloud.Wisps, 0xfff0dc, 0xf0a8b8),
        [4] = new(0x4a9cec, 0xa8e0f4, 0xfff4d4, 0xdcd8b8, Cloud.Heaps, 0xfffdf2, 0xf0d4c4),
        [5] = new(0x6a3a86, 0xe8705a, 0xffd08a, 0xb05a5a, Cloud.Smoke, 0xffb070, 0x8a3f5a),
        [6] = new(0x3a2f96, 0x8f6ae0, 0xf4c0ec, 0x8a6ac0, Cloud.Wisps, 0xffd8f4, 0xa884e0),
        [7] = new(0x2a7ab0, 0x7ae0dc, 0xe8fff4, 0x8accd0, Cloud.Veil, 0xf4ffff, 0x9ad8e4),
        [8] = new(0x4a2440, 0xb8484a, 0xffb078, 0x7a3a4a, Cloud.Smoke, 0xff9a70, 0x6a2a44),
        [Night] = new(0x141c4c, 0x34509c, 0x78a0d8, 0x4868a8, Cloud.Wisps, 0x7a86d0, 0x3c478e),
        [Aurora] = new(0x0c1238, 0x1e3474, 0x5894bc, 0x34648c, Cloud.None, 0, 0),
    };

    private static readonly SceneCache<int, Texture>
        skies = new(number => Fetch($"sky{number}", canvas => PaintSky(canvas, looks[number], number))),
        clouds = new(number => Fetch($"clouds{number}", canvas => PaintClouds(canvas, looks[number], number)));

    /// <summary>The number of a map's sky by night.</summary>
    public static int NightOver(string? map) => map?.StartsWith("map_aurora", StringComparison.Ordinal) == true ? Aurora : Night;

    public static bool IsNight(Texture? sky) => sky is not null && (sky == skies.Find(Night) || sky == skies.Find(Aurora));

    /// <summary>The sky of a number, or null where none is meant to be seen.</summary>
    public static Texture? Sky(int number) => looks.ContainsKey(number) ? skies.Get(number) : null;

    /// <summary>See-through clouds to go with it.</summary>
    public static Texture? Clouds(int number) => looks.TryGetValue(number, out var look) && look.Cloud != Cloud.None ? clouds.Get(number) : null;

    /// <summary>Paints a sky and its clouds on worker threads.</summary>
    public static Task Prepare(int number) => Task.WhenAll(Task.Run(() => Sky(number)), Task.Run(() => Clouds(number)));

    /// <summary>Whether a sky and its clouds can be had without waiting.</summary>
    public static bool IsReady(int number) =>
        !looks.TryGetValue(number, out var look) || skies.Find(number) is not null && (look.Cloud == Cloud.None || clouds.Find(number) is not null);

    /// <summary>Air through which the drum is seen to its edge and what lies beyond only faintly.</summary>
    /// <param name="isOpen">Indoors there is only the dark overhead.</param>
    public static Atmosphere Air(bool isOpen = true) => new()
    {
        SkySpan = Span, FogStart = 56, FogEnd = isOpen ? 122 : 95, SkyColour = isOpen ? new(0.25f, 0.56f, 0.95f) : new(0.03f, 0.02f, 0.09f),
    };

    /// <summary>Sets the sky on the drum's edge as a camera sees it, at a size that suits its lens.</summary>
    public static void Fit(Atmosphere air, SceneObject camera, float lens)
    {
        var place = new Vector2(camera.Position.Z, camera.Position.Y + Terrain.Radius);
        float along = MathF.Atan2(place.X, place.Y) * MathF.Cos(camera.Euler.Y * Maths.Degrees);
        float dip = (along + MathF.Acos(MathF.Min(1, Terrain.Radius / place.Length()))) / Maths.Degrees;
        float size = MathF.Min(1, lens / WideLens), foot = -dip - Sunk * size;
        (air.SkySpan, air.SkyWidth) = (new(foot, foot + (Span.Y - Span.X) * size), 180 * size);
    }

    /// <summary>What distance does to a map's pure fog colour: daylight thins it out.</summary>
    public static Vector3 Haze(Vector3 fog) => Vector3.Lerp(fog, new(0.96f, 0.94f, 0.98f), 0.42f * MathF.Max(fog.X, MathF.Max(fog.Y, fog.Z)));

    /// <summary>How much of a map's ambient colour reaches the figures, so that their own colours stay.</summary>
    public static Vector3 Light(Vector3 ambient) => Vector3.Lerp(ambient, Vector3.One, 0.5f);

    private static Texture Fetch(string name, Action<SKCanvas> draw)
    {
        byte[] pixels = BuildCache.Get("skies", name, typeof(Skies).Module, Unpack, () => Painted(draw), Pack);
        return new(Width, Height, pixels) { Repeats = true, IsForCard = true, IsNeverShrunk = true };
    }

    private static byte[] Pack(byte[] pixels)
    {
        using var packed = new MemoryStream();
        using (var packer = new DeflateStream(packed, CompressionLevel.Fastest)) packer.Write(pixels);
        return packed.ToArray();
    }

    private static byte[] Unpack(byte[] packed)
    {
        var pixels = new byte[Width * Height * 4];
        using var unpacker = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacker.ReadExactly(pixels);
        return pixels;
    }

    private static byte[] Painted(Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        return bitmap.Bytes;
    }

    private static void PaintSky(SKCanvas canvas, Look look, int number)
    {
        using var air = new SKPaint { IsDither = true, Shader = SKShader.CreateLinearGradient(new(0, Y(Span.X)), new(0, Y(Span.Y)), [Ink(look.Horizon), Ink(look.Horizon), Ink(look.Middle), Ink(look.Zenith), Ink(Dye.Mix(look.Zenith, 0x101030, 0.15f))], [0, 0.08f, 0.26f, 0.5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, Width, Height, air);
        if (number == Aurora) PaintAurora(canvas);
        if (number is Night or Aurora) PaintNight(canvas);
        for (int range = 0; range < 2; range++)
        {
            using var hills = new SKPaint { IsAntialias = true, Color = Ink(Dye.Mix(look.Hills, look.Horizon, 0.55f - range * 0.3f)) };
            using var path = new SKPathBuilder();
            path.MoveTo(0, Height);
            for (int x = 0; x <= Width; x += 8)
            {
                // Whole waves only, so that the ends meet.
                float t = MathF.Tau * x / Width, high = MathF.Sin(t * 5 + number + range * 2) * 0.9f + MathF.Sin(t * 11 + range) * 0.6f + MathF.Sin(t * 23 + number) * 0.25f;
                path.LineTo(x, Y(-30.2f - range * 2.1f + high));
            }
            path.LineTo(Width, Height);
            canvas.DrawPath(path.Detach(), hills);
        }
    }

    private static void PaintClouds(SKCanvas canvas, Look look, int number)
    {
        var random = new Random(number * 13 + 2);
        switch (look.Cloud)
        {
            case Cloud.Heaps:
                for (int i = 0; i < 9; i++) Heap(canvas, random, (i + random.NextSingle() * 0.6f) * 20, Between(random, -28, -24), Between(random, 4.5f, 8), look, 255);
                for (int i = 0; i < 12; i++) Heap(canvas, random, (i + random.NextSingle()) * 15, Between(random, -17, 12), Between(random, 2.5f, 5), look, 225);
                break;
            case Cloud.Smoke:
                for (int i = 0; i < 14; i++) Heap(canvas, random, (i + random.NextSingle()) * 13, Between(random, -27, -12), Between(random, 3, 7), look, 150);
                Streaks(canvas, random, look, 10, 60);
                break;
            case Cloud.Wisps:
                Streaks(canvas, random, look, 20, 110);
                break;
            case Cloud.Veil:
                Streaks(canvas, random, look, 16, 70);
                for (int i = 0; i < 8; i++) Heap(canvas, random, (i + random.NextSingle()) * 22, Between(random, -27, -16), Between(random, 4, 7), look, 120);
                break;
        }
    }

    /// <summary>A cloud like whipped cream: flat below, round above, lit from the upper left.</summary>
    private static void Heap(SKCanvas canvas, Random random, float around, float low, float size, Look look, byte alpha)
    {
        int count = random.Next(4, 7);
        var puffs = new (float X, float Y, float R)[count];
        for (int i = 0; i < count; i++)
        {
            float off = (i + 0.5f) / count * 2 - 1, reach = size * (0.78f - 0.45f * off * off) * Between(random, 0.75f, 1.05f);
            puffs[i] = (off * size * 1.35f, reach * 0.25f, reach);
        }
        for (int turn = -1; turn <= 1; turn++)
        {
            float x = (around + turn * 180) * PerDegree, floor = Y(low);
            if (x < -size * 3 * PerDegree || x > Width + size * 3 * PerDegree) continue;
            canvas.SaveLayer(new SKPaint { Color = SKColors.White.WithAlpha(alpha) });
            using var shaded = new SKPaint { IsAntialias = true, Color = Ink(look.Shaded) };
            using var lit = new SKPaint { IsAntialias = true, Color = Ink(look.Lit) };
            using var floorCut = new SKPathBuilder();
            floorCut.AddRoundRect(new SKRect(x - size * 2.4f * PerDegree, floor - size * 3 * PerDegree, x + size * 2.4f * PerDegree, floor), 20, 20);
            canvas.ClipPath(floorCut.Detach(), antialias: true);
            foreach (var (px, py, r) in puffs) canvas.DrawCircle(x + px * PerDegree, floor - py * PerDegree, r * PerDegree, shaded);
            foreach (var (px, py, r) in puffs) canvas.DrawCircle(x + (px - r * 0.1f) * PerDegree, floor - (py + r * 0.2f) * PerDegree, r * 0.86f * PerDegree, lit);
            canvas.Restore();
        }
    }

    /// <summary>Long, feathered clouds that the wind has drawn out.</summary>
    private static void Streaks(SKCanvas canvas, Random random, Look look, int count, byte alpha)
    {
        for (int i = 0; i < count; i++)
        {
            float around = random.NextSingle() * 180, high = Between(random, -27, 18), wide = Between(random, 9, 24);
            for (int layer = 0; layer < 5; layer++)
            {
                float thick = wide * Between(random, 0.03f, 0.065f), off = Between(random, -0.32f, 0.32f) * wide, part = wide * Between(random, 0.3f, 0.6f);
                using var paint = new SKPaint { IsAntialias = true, Color = Ink(Dye.Mix(look.Shaded, look.Lit, 0.3f + layer * 0.17f)).WithAlpha(alpha), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, thick * PerDegree * 0.32f) };
                for (int turn = -1; turn <= 1; turn++)
                    canvas.DrawOval((around + off + turn * 180) * PerDegree, Y(high + layer * 0.28f), part * PerDegree, thick * PerDegree, paint);
            }
        }
    }

    /// <summary>Curtains of upright rays, brightest at their waving hems.</summary>
    private static void PaintAurora(SKCanvas canvas)
    {
        (float Hem, float Tall, int Low, int High, float Strength)[] curtains =
            [(-9, 17, 0x58c8ff, 0x8a5cff, 0.5f), (-19, 16, 0x4affb0, 0x4a8cff, 0.85f), (-26, 9, 0xb0ff8a, 0x30e0c8, 0.5f)];
        using var ray = new SKPaint { BlendMode = SKBlendMode.Screen };
        foreach (var (i, (hem, tall, low, high, strength)) in curtains.Index())
        {
            using var light = SKShader.CreateLinearGradient(
                default, new(0, -1), [Ink(low).WithAlpha(0), Ink(low), Ink(Dye.Mix(low, high, 0.6f)).WithAlpha(130), Ink(high).WithAlpha(0)],
                [0, 0.07f, 0.4f, 1], SKShaderTileMode.Clamp);
            ray.Shader = light;
            for (int x = 0; x < Width; x++)
            {
                // Whole waves only, so that the ends meet.
                float t = MathF.Tau * x / Width, sway = MathF.Sin(t * 4 + i * 2.2f + 2) * 3.4f + MathF.Sin(t * 11 + i) * 1.3f;
                float folds = MathF.Sin(t * 71 + MathF.Sin(t * 13 + i) * 4) * 0.13f + MathF.Sin(t * 167 + i) * 0.06f + MathF.Sin(t * 7 + i * 3) * 0.2f;
                ray.Color = SKColors.White.WithAlpha((byte)(255 * strength * Math.Clamp(0.75f + folds, 0, 1)));
                canvas.Save();
                canvas.Translate(x, Y(hem + sway));
                canvas.Scale(1, tall * (1 + folds) * PerDegree);
                canvas.DrawRect(0, -1, 1, 1, ray);
                canvas.Restore();
            }
        }
    }

    private static void PaintNight(SKCanvas canvas)
    {
        var random = new Random(4);
        for (int i = 0; i < 420; i++)
        {
            using var star = new SKPaint { IsAntialias = true, Color = new SKColor(0xff, 0xf8, 0xe0).WithAlpha((byte)random.Next(90, 255)) };
            canvas.DrawCircle(random.NextSingle() * Width, random.NextSingle() * Y(-28), random.NextSingle() < 0.1f ? 3 : Between(random, 0.8f, 1.8f), star);
        }
        Moon(canvas, 16 * PerDegree, Y(-20.5f), 4.4f * PerDegree);
    }

    /// <summary>The Moon has not slept for a thousand years, and it shows.</summary>
    internal static void Moon(SKCanvas canvas, float x, float y, float size)
    {
        using var glow = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), size * 2.6f, [new(0xff, 0xf0, 0xc0, 130), new(0xff, 0xf0, 0xc0, 0)], [0.3f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, size * 2.6f, glow);
        using var face = new SKPaint { IsAntialias = true, Color = Ink(0xfff2cc) };
        using var shade = new SKPaint { IsAntialias = true, Color = Ink(0xecd4b0) };
        using var bags = new SKPaint { IsAntialias = true, Color = Ink(0xc8a8c0) };
        using var line = new SKPaint { IsAntialias = true, Color = Ink(0x6a4a78), Style = SKPaintStyle.Stroke, StrokeWidth = size * 0.07f, StrokeCap = SKStrokeCap.Round };
        canvas.DrawCircle(x, y, size, face);
        foreach (var (cx, cy, r) in ((float, float, float)[])[(-0.55f, -0.5f, 0.16f), (0.62f, 0.45f, 0.13f), (0.1f, -0.72f, 0.09f), (-0.6f, 0.5f, 0.1f)]) canvas.DrawCircle(x + cx * size, y + cy * size, r * size, shade);
        foreach (int side in (int[])[-1, 1])
        {
            float eye = x + side * size * 0.36f;
            canvas.DrawOval(eye, y + size * 0.08f, size * 0.2f, size * 0.12f, bags);
            canvas.DrawLine(eye - size * 0.18f, y, eye + size * 0.18f, y + side * size * 0.02f, line);
        }
        canvas.DrawOval(x, y + size * 0.42f, size * 0.11f, size * 0.14f, new SKPaint { IsAntialias = true, Color = Ink(0x8a5a80) });
    }

    private static float Y(float degrees) => (Span.Y - degrees) / (Span.Y - Span.X) * Height;
    private static float Between(Random random, float low, float high) => low + random.NextSingle() * (high - low);
    private static SKColor Ink(int rgb) => new((uint)rgb | 0xff000000);
}
