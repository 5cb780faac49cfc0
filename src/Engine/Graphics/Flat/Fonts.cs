using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>The game's letters, and the system's fonts for scripts that these lack. A font is opened when it is first needed.</summary>
public static class Fonts
{
    /// <param name="Sample">What a font must have to count.</param>
    /// <param name="Families">Of Linux, Windows and macOS, the best first.</param>
    private sealed record Kind(Writing Writing, string Tag, string Sample, string[] Families);

    /// <summary>In the order in which they are asked for a character that several have.</summary>
    private static readonly Kind[] kinds =
    [
        new(Writing.Japanese, "ja", "あア語戦。",
            ["Noto Sans CJK JP", "Noto Sans JP", "Source Han Sans JP", "Yu Gothic", "Meiryo", "Hiragino Sans", "IPAPGothic", "VL PGothic"]),
        new(Writing.SimplifiedChinese, "zh-Hans", "简体战骑。",
            ["Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans CN", "Microsoft YaHei", "PingFang SC", "Hiragino Sans GB", "WenQuanYi Micro Hei"]),
        new(Writing.TraditionalChinese, "zh-Hant", "繁體戰騎。",
            ["Noto Sans CJK TC", "Noto Sans TC", "Source Han Sans TW", "Microsoft JhengHei", "PingFang TC", "Heiti TC"]),
        new(Writing.Korean, "ko", "한국어",
            ["Noto Sans CJK KR", "Noto Sans KR", "Source Han Sans KR", "Malgun Gothic", "Apple SD Gothic Neo", "NanumGothic"]),
        new(Writing.Thai, "th", "ไทยน้ำ",
            ["Noto Sans Thai", "Leelawadee UI", "Thonburi", "Waree", "Loma", "Garuda", "Tahoma"]),
    ];

    internal static readonly SKTypeface Main = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-ExtraBold.ttf"));

    private static readonly Lock guard = new();
    private static readonly Dictionary<Writing, SKTypeface?> opened = [];
    private static readonly Dictionary<(int Character, Writing Preferred), SKTypeface?> chosen = [];

    /// <summary>The reader's own writing: it decides the shapes of characters that several share.</summary>
    public static Writing Preferred { get; set; }

    /// <summary>Off, the game draws as on a system without fonts.</summary>
    public static bool AsksSystem { get; set; } = true;

    /// <summary>How a language is written, by the name that computers give it, such as "zh-Hant".</summary>
    public static Writing WritingOf(string? tag) => Array.Find(kinds, kind => kind.Tag == tag)?.Writing ?? Writing.Western;

    public static bool CanShow(Writing writing) => writing == Writing.Western || (AsksSystem && Of(writing) is not null);

    /// <summary>None where no font has the character.</summary>
    internal static SKTypeface? For(int character, Writing preferred)
    {
        if (character < 0x180) return Main;
        if (!AsksSystem) return Has(Main, character) ? Main : null;
        lock (guard)
            return chosen.TryGetValue((character, preferred), out var face) ? face : chosen[(character, preferred)] = Choose(character, preferred);
    }

    internal static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.GetGlyph(character) != 0;
    }

    private static SKTypeface? Choose(int character, Writing preferred)
    {
        // Among wide characters, dashes and dots stand at half height, and Chinese quotation marks are as wide as the rest.
        bool isWideToo = preferred switch
        {
            Writing.SimplifiedChinese => character is '—' or '…' or '“' or '”',
            Writing.Japanese or Writing.TraditionalChinese => character is '—' or '…',
            _ => false,
        };
        if (Has(Main, character) && !(isWideToo && Of(preferred) is not null)) return Main;
        return Candidates(character, preferred).FirstOrDefault(face => face is not null && Has(face, character));
    }

    private static IEnumerable<SKTypeface?> Candidates(int character, Writing preferred)
    {
        if (Letters.IsThai(character)) yield return Of(Writing.Thai);
        if (Letters.IsHangul(character)) yield return Of(Writing.Korean);
        yield return Of(preferred);
        if (Letters.IsWide(character))
            foreach (var kind in kinds) yield return Of(kind.Writing);
        yield return Main;
        yield return SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, character);
        // Some systems cannot search by character.
        foreach (string family in SKFontManager.Default.GetFontFamilies().OrderBy(name => !name.EndsWith("Sans"))) yield return Heavy(family);
    }

    private static SKTypeface? Of(Writing writing)
    {
        if (writing == Writing.Western) return null;
        lock (guard)
            return opened.TryGetValue(writing, out var face) ? face : opened[writing] = Open(kinds.First(kind => kind.Writing == writing));
    }

    private static SKTypeface? Open(Kind kind)
    {
        bool Serves(SKTypeface? face) => face is not null && kind.Sample.All(c => Has(face, c));
        if (kind.Families.Select(Heavy).FirstOrDefault(Serves) is { } known) return known;
        var offered = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, [kind.Tag], kind.Sample[0]);
        return Serves(offered) ? offered : null;
    }

    /// <summary>Bold and no more: the blackest weights clog characters of many strokes.</summary>
    private static SKTypeface? Heavy(string family) => SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold);
}
