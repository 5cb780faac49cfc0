using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Pictures of words: the languages' own names by code ("txt_fr"), and a store's currency.</summary>
internal static class Languages
{
    private static readonly Dictionary<string, (string Own, string English)> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["us"] = ("English", "English"), ["kr"] = ("한국어", "Korean"), ["jp"] = ("日本語", "Japanese"), ["ph"] = ("Tagalog", "Tagalog"),
        ["cn1"] = ("简体中文", "Simpl. Chinese"), ["cn2"] = ("繁體中文", "Trad. Chinese"), ["in"] = ("Indonesia", "Indonesian"), ["tl"] = ("ไทย", "Thai"),
        ["vn"] = ("Tiếng Việt", "Vietnamese"), ["pt"] = ("Português", "Portuguese"), ["de"] = ("Deutsch", "German"), ["fr"] = ("Français", "French"),
        ["ru"] = ("Русский", "Russian"), ["sp"] = ("Español", "Spanish"),
    };

    public static FlatArt? Make(string name)
    {
        if (name.Equals("icon_won", StringComparison.OrdinalIgnoreCase))
            return new TextArt("₩") { Colour = Colour.White, Outline = Palette.DeepPlum, OutlineWidth = .08f };
        if (!name.StartsWith("txt_", StringComparison.OrdinalIgnoreCase) || !names.TryGetValue(name[4..], out var language)) return null;
        var writing = LanguageFonts.WritingOf(LanguageFonts.LanguageName(name[4..].ToLowerInvariant()));
        // A system without the script's fonts shows the English name.
        string shown = Fonts.CanShow(writing) ? language.Own : language.English;
        return new TextArt(shown) { Width = 130, Height = 44, Writing = writing, Colour = Colour.White, Outline = Palette.DeepPlum, OutlineWidth = .1f };
    }
}
