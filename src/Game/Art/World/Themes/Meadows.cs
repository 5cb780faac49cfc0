/*
 * Describes a green land as plain data: colours, a seed and a list of crops, from trees far out to
 * small flowers and tufts close to the road.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

internal static partial class ThemeBook
{
    /// <summary>
    /// One Theme, built when the class is initialised and shared by its readers. Without Water
    /// nothing is flooded, and Rise, Bank and Hills keep their defaults: level to 12.4, then gently
    /// up on both sides.
    /// </summary>
    private static readonly Theme DaisyDowns = new()
    {
        Grass = 0x8fd05a, Meadow = 0xb4e06a, Road = 0xf6d99a, Seed = 1,
        Crops =
        [
            new(Trees.Round(0x46b06a), 64) { Reach = (14.5f, 30), Room = 2.5f, Grove = 0.6f, Group = (3, 7), Size = (0.85f, 1.25f) },
            new(Trees.Fir(0x3a9a6c), 34) { Reach = (14, 32), Room = 2.1f, Grove = 0.4f, Group = (2, 5) },
            new(Trees.Round(0x46b06a), 70) { Reach = (30, 50), Room = 3, Size = (1.1f, 1.6f) },
            new(Trees.Round(0x46b06a), 40) { Reach = (50, 92), Room = 4, Size = (1.4f, 1.9f) },
            new(Plants.Bush(0x58b85a), 110) { Reach = (11, 30), Room = 1.4f, Group = (2, 3) },
            new(Stones.Rock(0xa9a8bc), 40) { Reach = (10, 30), Room = 1.2f, Size = (0.5f, 1.2f) },
            new(Plants.Flower(0xfffaf0, 0xffcf3d), 420) { Reach = (7.2f, 22), Room = 0.4f, Group = (8, 2.2f), IsSmall = true },
            new(Plants.Flower(0xff8fb0, 0xffe27a), 240) { Reach = (7.8f, 24), Room = 0.4f, Group = (6, 1.8f), IsSmall = true },
            new(Plants.Tuft(0x7cc858), 620) { Reach = (6.4f, 22), Room = 0.3f, Group = (3, 1.2f), IsSmall = true },
        ],
    };
}
