namespace Drumroad.Game.App;

/// <summary>Which language is written how. The game speaks none for which the computer has no font.</summary>
public static class LanguageFonts
{
    private static readonly (string Code, string Name)[] languages =
    [
        ("us", "English"), ("kr", "Korean"), ("jp", "Japanese"), ("ph", "Tagalog"), ("cn1", "Chinese1"), ("cn2", "Chinese2"), ("in", "Indonesian"),
        ("tl", "Thai"), ("vn", "Vietnam"), ("pt", "Portuguese"), ("de", "German"), ("fr", "French"), ("ru", "Russian"), ("sp", "Spanish"),
    ];

    public static IEnumerable<string> LanguageCodes => languages.Select(l => l.Code);
    public static string LanguageCode => Array.Find(languages, l => l.Name == Localization.Language).Code;

    public static string? LanguageName(string code) => Array.Find(languages, l => l.Code == code).Name;

    public static void SetLanguage(string code)
    {
        if (LanguageName(code) is { } name && CanShow(name)) Localization.Language = name;
    }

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
