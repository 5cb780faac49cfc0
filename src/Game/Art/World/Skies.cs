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
    internal const int Aurora = 98;
    internal const int Width = 2048, Height = 704;

    /// <summary>Through this lens and wider ones the sky is as large as it is painted; through half of it, half as large.</summary>
    private const float WideLens = 70;
    /// <summary>Degrees of the painting that lie behind the land's edge.</summary>
    private const float Sunk = 3;

    private static readonly Dictionary<int, SkyLook> looks = new()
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
        skies = new(number => Fetch($"sky{number}", canvas => new SkyPainter(canvas, looks[number], number).Sky())),
        clouds = new(number => Fetch($"clouds{number}", canvas => new SkyPainter(canvas, looks[number], number).Clouds()));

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
}
