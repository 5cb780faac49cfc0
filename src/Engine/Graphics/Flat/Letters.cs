using System.Globalization;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Which script a character belongs to.</summary>
public static class Letters
{
    /// <summary>How many Latin letters are read in the time of one Chinese, Japanese or Korean one.</summary>
    private const float WideWorth = 2.5f;
    /// <summary>A line of 46 letters takes two seconds.</summary>
    private const float ReadPerSecond = 23;

    /// <summary>As how many Latin letters a text reads.</summary>
    public static float ReadingLength(string text) => text.Sum(c => IsWide(c) || IsHangul(c) ? WideWorth : 1);

    /// <summary>How long a text must stand at least.</summary>
    public static float ReadingSeconds(string text) => ReadingLength(text) / ReadPerSecond;

    internal static bool HasKana(string text) => text.AsSpan().ContainsAnyInRange('\u3040', '\u30ff');

    internal static bool IsThai(int c) => c is >= 0xe00 and <= 0xe7f;
    internal static bool IsHiragana(int c) => c is >= 0x3040 and <= 0x309f;
    internal static bool IsKatakana(int c) => c is >= 0x30a0 and <= 0x30ff;
    internal static bool IsHan(int c) => c is >= 0x4e00 and <= 0x9fff;
    internal static bool IsHangul(int c) => c is >= 0xac00 and <= 0xd7ff or >= 0x1100 and <= 0x11ff or >= 0x3130 and <= 0x318f;

    /// <summary>The characters and the punctuation of Chinese and Japanese.</summary>
    internal static bool IsWide(int c) =>
        c is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff && !IsHangul(c);

    /// <summary>Whether it sits on the character before it.</summary>
    internal static bool IsMark(int c) =>
        c >= 0x300 && CharUnicodeInfo.GetUnicodeCategory(c) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
}
