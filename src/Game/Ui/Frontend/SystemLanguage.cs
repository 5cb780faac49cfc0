namespace Drumroad.Game.Ui.Frontend;

/// <summary>Which of the game's languages the computer speaks.</summary>
public static class SystemLanguage
{
    public const string Korean = "Korean";

    public static string Name => SystemLocale.Language switch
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
        "zh" when Speaks("Hant", "TW", "HK", "MO") => "Chinese2",
        // A system that hides the script tells where the reader lives.
        "zh" when SystemLocale.Name != "zh" => "Chinese1",
        _ => Localization.English,
    };

    private static bool Speaks(params string[] marks) => SystemLocale.Name.Split('-').Intersect(marks).Any();
}
