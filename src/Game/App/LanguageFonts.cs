namespace Drumroad.Game.App;

/// <summary>Which language is written how. The game speaks none for which the computer has no font.</summary>
public static class LanguageFonts
{
    public static Writing WritingOf(string? language) => language switch
    {
        "Japanese" => Writing.Japanese,
        "Chinese1" => Writing.SimplifiedChinese,
        "Chinese2" => Writing.TraditionalChinese,
        "Korean" => Writing.Korean,
        "Thai" => Writing.Thai,
        _ => Writing.Western,
    };

    public static bool CanShow(string? language) => Fonts.CanShow(WritingOf(language));

    public static string OrEnglish(string language) => CanShow(language) ? language : Localization.English;

    /// <summary>Takes up the fonts of the stored language, or gives it up where they have gone.</summary>
    public static void Follow()
    {
        Localization.Language = OrEnglish(Localization.Language);
        Fonts.Preferred = WritingOf(Localization.Language);
    }
}
