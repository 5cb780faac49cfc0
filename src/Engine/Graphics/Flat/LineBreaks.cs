namespace Drumroad.Engine.Graphics.Flat;

/// <summary>How good a place is for the end of a line.</summary>
internal enum Gap
{
    None,
    /// <summary>Before the last kana of a Japanese sentence, which would look lost at the head of a line: only where the text would shrink otherwise.</summary>
    Lost,
    /// <summary>Between Thai or Japanese syllables, perhaps inside a word, or after the hyphen in one.</summary>
    Syllable,
    /// <summary>Between words that no space parts, or between Chinese characters.</summary>
    Word,
    /// <summary>After a space, or after the punctuation that stands for one.</summary>
    Free,
    Forced,
}

/// <summary>Where a line may end: after spaces and hyphens; in Chinese and Japanese between characters; in Thai between words or syllables.</summary>
internal static partial class LineBreaks
{
    private const string Closing = "!%),:;?]}»›”’…‥、。，．：；！？％）］｝」』】〕〉》〗〙・～〜—ーゝゞヽヾ々ๆฯ";
    private const string SmallKana = "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";
    private const string Particles = "はもにの", AfterParticles = "はもにのでがをうん";
    private const string Opening = "([{«‹“‘（［｛「『【〔〈《〖〘+×#＋";
    /// <summary>French sets these off with a space; a dash stays with what it follows.</summary>
    private const string SpacedClosing = "!%:;?»ๆ—–", SpacedOpening = "«";
    private const string Glue = "\u00a0\u202f\u2060\u200d";
    private const string Stops = "、。！？";
    private const string Pauses = "\u200b\u3000、。，：；！？";
    /// <summary>Letters that a line's end leaves on either side of a hyphen.</summary>
    private const int ShortestHalf = 4;

    /// <summary>The place before the character at an index above 0.</summary>
    public static Gap Before(string text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (before == '\n') return Gap.Forced;
        if (next is ' ' or '\n' or '\u3000') return Gap.None;
        if (before == ' ') return SpacedClosing.Contains(next) || (at > 1 && SpacedOpening.Contains(text[at - 2])) ? Gap.None : Gap.Free;
        if (before == '-' && JoinsWords(text, at - 1)) return Gap.Syllable;
        if (char.IsAscii(before) && char.IsAscii(next)) return Gap.None;
        if (Holds(before, next)) return Gap.None;
        if (Pauses.Contains(before)) return Gap.Free;
        if (Letters.IsWide(before) || Letters.IsWide(next)) return AmongWide(text, at);
        return Letters.IsThai(before) && Letters.IsThai(next) ? InThai(text, at) : Gap.None;
    }

    private static bool JoinsWords(string text, int hyphen) =>
        hyphen >= ShortestHalf && hyphen + ShortestHalf < text.Length &&
        Enumerable.Range(1, ShortestHalf).All(away => char.IsLetter(text[hyphen - away]) && char.IsLetter(text[hyphen + away]));

    /// <summary>A number keeps its unit. Hiragana mostly end the word before them, and a row of katakana, with its number, or of kanji is one word.</summary>
    private static Gap AmongWide(string text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (char.IsAsciiDigit(before)) return Gap.None;
        if (IsLastKana(text, at)) return Gap.Lost;
        if (Letters.IsHan(before) && Letters.IsHan(next) && Letters.HasKana(text)) return Gap.Syllable;
        bool isInWord = Letters.IsHiragana(next)
            ? !EndsParticle(text, at) : Letters.IsKatakana(before) && (Letters.IsKatakana(next) || char.IsAsciiDigit(next));
        return isInWord ? Gap.Syllable : Gap.Word;
    }

    /// <summary>One hiragana right after a noun is a particle, and the next word begins behind it.</summary>
    private static bool EndsParticle(string text, int at) =>
        text[at - 1] == 'を' ||
        (at > 1 && Particles.Contains(text[at - 1]) && !AfterParticles.Contains(text[at]) && (Letters.IsHan(text[at - 2]) || Letters.IsKatakana(text[at - 2])));

    private static bool IsLastKana(string text, int at) =>
        (Letters.IsHiragana(text[at]) || Letters.IsKatakana(text[at])) && at + 1 < text.Length && Stops.Contains(text[at + 1]);

    private static bool Holds(char before, char next) =>
        Closing.Contains(next) || next == '.' || SmallKana.Contains(next) || Opening.Contains(before) ||
        Glue.Contains(before) || Glue.Contains(next) || Letters.IsMark(next) || char.IsLowSurrogate(next);
}
