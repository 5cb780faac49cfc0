using System.Collections.Concurrent;
using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;

namespace Drumroad.Game.Art.World;

/// <summary>The skies that maps name by number, from zenith to horizon.</summary>
public static class Skies
{
    private const int Height = 256;
    private static readonly ConcurrentDictionary<int, Texture?> skies = new();

    private static readonly Dictionary<int, int[]> gradients = new()
    {
        [1] = [0x4696ec, 0x8cc8f6, 0xd6eefc], [2] = [0x3a7fd8, 0x7fd0e8, 0xe8fbe8], [3] = [0x7a5bd0, 0xf09aa8, 0xffe0b0],
        [4] = [0x3f8fe8, 0x9adcf4, 0xfff4d8], [5] = [0x8a3f7a, 0xe8704a, 0xffd08a], [6] = [0x4a3fa8, 0x9a7ae0, 0xffc8e8],
        [7] = [0x2f6fc8, 0xa8d8f8, 0xffffff], [8] = [0x5a2a3a, 0xc8483a, 0xffa86a], [99] = [0x141a4a, 0x2f3a8a, 0x6a6ac0],
    };

    public static Texture? Sky(int number) => skies.GetOrAdd(number, static n => gradients.TryGetValue(n, out var stops) ? Paint(stops) : null);
    public static Texture? Cloud(int number) => null;

    private static Texture Paint(int[] stops)
    {
        var pixels = new byte[Height * 4];
        for (int y = 0; y < Height; y++)
        {
            float at = (float)y / (Height - 1) * (stops.Length - 1);
            int i = Math.Min((int)at, stops.Length - 2);
            var c = Colour.From(Vector4.Lerp(Colour.Rgb(stops[i]).ToVector(), Colour.Rgb(stops[i + 1]).ToVector(), at - i));
            (pixels[y * 4], pixels[y * 4 + 1], pixels[y * 4 + 2], pixels[y * 4 + 3]) = (c.R, c.G, c.B, 255);
        }
        return new(1, Height, pixels);
    }
}
