using System.Globalization;
using Drumroad.Game.Texts;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Which of the game's languages the computer speaks.</summary>
public static class SystemLanguage
{
    public const string Korean = "Korean";

    public static string Name(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "fr" => "French",
        "de" => "German",
        "id" => "Indonesian",
        "ja" => "Japanese",
        "ko" => Korean,
        "pt" => "Portuguese",
        "ru" => "Russian",
        "es" => "Spanish",
        "th" => "Thai",
        "vi" => "Vietnam",
        "zh" when Script(culture) is "Hans" => "Chinese1",
        "zh" when Script(culture) is "Hant" => "Chinese2",
        _ => Localization.English,
    };

    /// <summary>Chinese names its script, or a region that has one.</summary>
    private static string Script(CultureInfo culture)
    {
        var parts = culture.Name.Split('-');
        if (parts.Contains("Hans") || parts.Contains("CN") || parts.Contains("SG")) return "Hans";
        return parts.Contains("Hant") || parts.Contains("TW") || parts.Contains("HK") || parts.Contains("MO") ? "Hant" : "";
    }
}
