using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>The game's letters, and the system's fonts for scripts that these lack.</summary>
internal static class Fonts
{
    public static readonly SKTypeface Main = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-ExtraBold.ttf"));

    private static readonly Dictionary<int, SKTypeface> others = [];
    private static SKTypeface[]? installed;

    public static SKTypeface For(int character)
    {
        if (character < 0x250 || Has(Main, character)) return Main;
        lock (others) return others.TryGetValue(character, out var found) ? found : others[character] = Search(character);
    }

    private static SKTypeface Search(int character)
    {
        // Neighbours in a script come from one font.
        foreach (var known in others.Values)
            if (Has(known, character)) return known;
        if (SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, character) is { } match) return match;
        // Some systems cannot search by character.
        installed ??= [.. SKFontManager.Default.GetFontFamilies().Select(f => SKFontManager.Default.MatchFamily(f, SKFontStyle.Bold)).OfType<SKTypeface>()];
        return installed.FirstOrDefault(f => Has(f, character)) ?? Main;
    }

    public static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.GetGlyph(character) != 0;
    }
}
