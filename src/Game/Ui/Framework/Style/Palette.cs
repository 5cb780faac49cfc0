/*
 * Holds the fixed colours that boxes and texts share, and a table of three shades for each rarity,
 * read through Rarity.
 */
namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>The interface's colours.</summary>
public static class Palette
{
    /// <summary>
    /// Plum is the edge of many boxes in Looks, so a change here redraws their outlines together.
    /// </summary>
    public static readonly Colour
        Plum = Colour.Rgb(0x4a2f4f), DeepPlum = Colour.Rgb(0x3a2440), Shadow = Colour.Rgb(0x2c1038, 90),
        Brown = Colour.Rgb(0x8a6450), Cream = Colour.Rgb(0xfff6e2), Sand = Colour.Rgb(0xf7dfb4),
        Gold = Colour.Rgb(0xffe06a), Good = Colour.Rgb(0x2a9a4a), Bad = Colour.Rgb(0xd8402f), Energy = Colour.Rgb(0x7fdcfd);

    /// <summary>
    /// Indexed by the rarity itself, without taking one away. Row 0 repeats row 1, so 0 and less
    /// look silver; 7 is clamped to row 5, gold.
    /// </summary>
    private static readonly (Colour Light, Colour Deep, Colour Dark)[] rarities =
    [
        (Colour.Rgb(0xf1eff5), Colour.Rgb(0xb4b2c8), Colour.Rgb(0x85839c)),
        (Colour.Rgb(0xf1eff5), Colour.Rgb(0xb4b2c8), Colour.Rgb(0x85839c)),
        (Colour.Rgb(0xd2f7b0), Colour.Rgb(0x62c45e), Colour.Rgb(0x358f45)),
        (Colour.Rgb(0xb9e8ff), Colour.Rgb(0x4a9df0), Colour.Rgb(0x2a6fc4)),
        (Colour.Rgb(0xe9cdff), Colour.Rgb(0xa263e4), Colour.Rgb(0x7438b4)),
        (Colour.Rgb(0xffefa6), Colour.Rgb(0xffad33), Colour.Rgb(0xcb761a)),
    ];

    /// <summary>The colours of a rarity: 1 silver, 2 green, 3 blue, 4 violet, 5 gold.</summary>
    public static (Colour Light, Colour Deep, Colour Dark) Rarity(int rarity) => rarities[Math.Clamp(rarity, 0, rarities.Length - 1)];
}
