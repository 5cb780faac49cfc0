/*
 * Draws words as pictures with TextArt: the won sign, or a language's name for "txt_" and its
 * code, with null for other names and unknown codes.
 */
using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Pictures of words: the languages' own names by code ("txt_fr"), and a store's currency.</summary>
internal static class Languages
{
    public static FlatArt? Make(string name)
    {
        if (name.Equals("icon_won", StringComparison.OrdinalIgnoreCase))
            return new TextArt("₩") { Colour = Colour.White, Outline = Palette.DeepPlum, OutlineWidth = .08f };
        if (!name.StartsWith("txt_", StringComparison.OrdinalIgnoreCase) || Language.OfCode(name[4..]) is not { } language) return null;
        // A language whose own name the fonts can't show is written in English instead.
        return new TextArt(LanguageFonts.CanShow(language) ? language.Own : language.InEnglish)
        {
            Width = 130, Height = 44, Writing = Fonts.WritingOf(language.Tag), Colour = Colour.White, Outline = Palette.DeepPlum, OutlineWidth = .1f,
        };
    }
}
