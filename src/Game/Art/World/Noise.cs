namespace Drumroad.Game.Art.World;

/// <summary>Soft random hills between 0 and 1 on the drum. They close up after half a turn, so that halves join in any order.</summary>
internal static class Noise
{
    /// <param name="across">Sideways, in units.</param>
    /// <param name="along">Along the road, in degrees.</param>
    /// <param name="size">From one hill to the next, in units.</param>
    public static float At(float across, float along, float size, int seed)
    {
        int cells = Math.Max(1, (int)MathF.Round(Terrain.HalfLength / size));
        float u = along / 180 * cells, v = across / size;
        int i = (int)MathF.Floor(u), j = (int)MathF.Floor(v);
        float s = Smooth(u - i), t = Smooth(v - j);
        float Corner(int k, int l) => Random(((k % cells) + cells) % cells, l, seed);
        return Lerp(Lerp(Corner(i, j), Corner(i + 1, j), s), Lerp(Corner(i, j + 1), Corner(i + 1, j + 1), s), t);
    }

    /// <summary>0 up to the first edge, 1 from the second, soft between.</summary>
    public static float Step(float from, float to, float x) => Smooth(Math.Clamp((x - from) / (to - from), 0, 1));

    private static float Lerp(float a, float b, float t) => a + (b - a) * t;
    private static float Smooth(float t) => t * t * (3 - 2 * t);

    private static float Random(int x, int y, int seed)
    {
        uint h = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
        h = (h ^ h >> 13) * 1274126177;
        return (h ^ h >> 16) / (float)uint.MaxValue;
    }
}
