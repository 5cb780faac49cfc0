using System.Runtime.CompilerServices;

namespace Drumroad.Engine.Graphics.Gpu;

internal static class Mipmap
{
    private const uint EveryOtherByte = 0x00ff00ff, Rounding = 0x00020002;

    /// <summary>The next smaller copy of a picture: each point is the mean of four. An odd last row or column is left out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static uint[] Halve(ReadOnlySpan<uint> points, ref int width, ref int height)
    {
        int row = width, right = width > 1 ? 1 : 0, below = height > 1 ? row : 0;
        (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var half = new uint[width * height];
        for (int y = 0; y < height; y++)
            for (int x = 0, at = 2 * y * row; x < width; x++, at += 2)
            {
                var (a, b, c, d) = (points[at], points[at + right], points[at + below], points[at + below + right]);
                half[y * width + x] = Mean(a, b, c, d) | Mean(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
            }
        return half;
    }

    /// <summary>The mean of four points, two channels at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mean(uint a, uint b, uint c, uint d) =>
        ((a & EveryOtherByte) + (b & EveryOtherByte) + (c & EveryOtherByte) + (d & EveryOtherByte) + Rounding) >> 2 & EveryOtherByte;
}
