using System.Globalization;
using System.Numerics;

namespace Drumroad.Rules.Texts;

/// <summary>Numbers as the player's language writes them: 1,500.5 or 1.500,5 or 1 500,5.</summary>
public static class Numbers
{
    internal static CultureInfo Culture => Language.Current.Numbers;

    /// <summary>Rounded to a whole number.</summary>
    public static string Grouped<T>(this T number) where T : INumber<T> => number.ToString("N0", Culture);

    /// <summary>With exactly so many decimals.</summary>
    public static string Grouped<T>(this T number, int decimals) where T : INumber<T> => number.ToString($"N{decimals}", Culture);

    /// <summary>With the decimals that it has, two at most.</summary>
    public static string Fraction<T>(this T number) where T : INumber<T> => number.ToString("#,0.##", Culture);

    public static string Percent<T>(this T number) where T : INumber<T> => number.Fraction() + Language.Current.Percent;
    public static string Percent<T>(this T number, int decimals) where T : INumber<T> => number.Grouped(decimals) + Language.Current.Percent;
}
