using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights;

/// <summary>What the makers of hats, clothes, glasses, wings and weapons have in common.</summary>
internal static class Trimmings
{
    public const int BrightGold = 0xffd24a, Vermilion = 0xd8382e, Linen = 0xf4efe6;

    /// <summary>What hanging cloth darkens toward, and what worn leather and wood pale toward.</summary>
    public const int FoldShade = 0x3a0a3a, Bleach = 0xffe0a0;

    public static int Lighter(int colour, float amount) => Dye.Mix(colour, Paint.Blank, amount);

    /// <summary>A colour that is pure at the upper height and has so much of a shade in it at the lower.</summary>
    public static Dye Shaded(int colour, int shade, float amount, float from, float to) => Upward(Dye.Mix(colour, shade, amount), colour, from, to);

    /// <summary>The colour of a stone of this place and size, lighter toward its top.</summary>
    public static Dye Sparkling(int colour, Vector3 at, float size) =>
        Dye.Fade(colour, Lighter(colour, .6f), at - new Vector3(0, size, 0), at + new Vector3(0, size, 0));

    /// <summary>A cut stone, pointed above and below.</summary>
    public static Solid Diamond(float radius, float halfHeight) => Forms.Lathe([new(0, -halfHeight), new(radius, 0), new(0, halfHeight)], 6, crease: .97f);
}
