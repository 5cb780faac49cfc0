using System.Globalization;

namespace Drumroad.Rules.Texts;

/// <summary>A language of the game: all that is known of it besides its texts, which stand in the folder of its name.</summary>
/// <param name="Code">What menus and pictures call it.</param>
/// <param name="Own">What its readers call it.</param>
/// <param name="InEnglish">For a computer that lacks its letters.</param>
/// <param name="Tag">What a computer calls it, and by that its fonts are found. None starts in a language without one.</param>
/// <param name="Group">Between thousands.</param>
/// <param name="Fraction">Before decimals.</param>
public sealed record Language(
    string Code, string Name, string Own, string InEnglish, string? Tag, string Group = ",", string Fraction = ".", string Percent = "%")
{
    /// <summary>Stands in for all that is missing elsewhere.</summary>
    public static readonly Language English = new("us", Localization.English, "English", "English", "en");
    /// <summary>Its law asks for terms and small print.</summary>
    public static readonly Language Korean = new("kr", "Korean", "한국어", "Korean", "ko");

    /// <summary>In the order of the menu.</summary>
    public static readonly Language[] All =
    [
        English,
        Korean,
        new("jp", "Japanese", "日本語", "Japanese", "ja"),
        new("ph", "Tagalog", "Tagalog", "Tagalog", null),
        new("cn1", "Chinese1", "简体中文", "Simpl. Chinese", "zh-Hans"),
        new("cn2", "Chinese2", "繁體中文", "Trad. Chinese", "zh-Hant"),
        new("in", "Indonesian", "Indonesia", "Indonesian", "id", ".", ","),
        new("tl", "Thai", "ไทย", "Thai", "th"),
        new("vn", "Vietnam", "Tiếng Việt", "Vietnamese", "vi", ".", ","),
        new("pt", "Portuguese", "Português", "Portuguese", "pt", ".", ","),
        new("de", "German", "Deutsch", "German", "de", ".", ","),
        new("fr", "French", "Français", "French", "fr", "\u00a0", ",", "\u00a0%"),
        new("ru", "Russian", "Русский", "Russian", "ru", "\u00a0", ","),
        new("sp", "Spanish", "Español", "Spanish", "es", ".", ","),
    ];

    /// <summary>The player's.</summary>
    public static Language Current => Array.Find(All, language => language.Name == Localization.Language) ?? English;

    public CultureInfo Numbers { get; } = new("") { NumberFormat = new() { NumberGroupSeparator = Group, NumberDecimalSeparator = Fraction } };

    public static Language? OfCode(string code) => Array.Find(All, language => language.Code.Equals(code, StringComparison.OrdinalIgnoreCase));
}
