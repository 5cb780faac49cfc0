namespace Drumroad.Game.App;

/// <summary>Languages meet the computer's fonts: the game speaks none that it cannot write.</summary>
public static class LanguageFonts
{
    /// <summary>The one that the computer is set to, where it can write it, or English.</summary>
    public static Language OfSystem => Array.Find(Language.All, language => language.Tag == SystemTag && CanShow(language)) ?? Language.English;

    private static string SystemTag => SystemLocale.Language != "zh" ? SystemLocale.Language
        : SystemLocale.Name.Split('-') is [_, "Hant" or "TW" or "HK" or "MO", ..] ? "zh-Hant"
        // A system that hides the script tells where the reader lives.
        : SystemLocale.Name != "zh" ? "zh-Hans" : "";

    public static bool CanShow(Language language) => Fonts.CanShow(Fonts.WritingOf(language.Tag));

    public static void SetLanguage(Language language)
    {
        if (CanShow(language)) Localization.Language = language.Name;
    }

    /// <summary>Takes up the fonts of the stored language, or gives it up where they have gone.</summary>
    public static void Follow()
    {
        if (!CanShow(Language.Current)) Localization.Language = Language.English.Name;
        Fonts.Preferred = Fonts.WritingOf(Language.Current.Tag);
    }
}
