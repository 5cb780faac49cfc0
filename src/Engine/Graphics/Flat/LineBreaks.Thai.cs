namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Thai has no spaces between words. Its commonest words show where one begins; its spelling shows some of the borders of syllables.</summary>
internal static partial class LineBreaks
{
    private const string LeadingVowels = "เแโใไ", TrailingVowels = "ะาำๅ", VowelMarks = "ัิีึืุู็", Tones = "่้๊๋";
    /// <summary>Vowels after which the syllable goes on.</summary>
    private const string OpenVowels = "ัึื็";
    private const char Silencer = '์';

    /// <summary>Pairs of consonants that begin a syllable together.</summary>
    private static readonly string[] blends = "กร กล กว ขร ขล ขว คร คล คว ตร ปร ปล พร พล ผล ทร บร บล ฟร ฟล ดร จร ศร สร หง หญ หน หม หย หร หล หว อย".Split(' ');

    /// <summary>Words that hardly ever end a longer one.</summary>
    private static readonly string[] commonWords = string.Join(' ',
        "ที่ และ ของ ให้ ได้ ไม่ ใน จะ เป็น กับ แล้ว การ ความ เพื่อ หรือ แต่ ด้วย จาก เมื่อ ถ้า เพราะ ต้อง อยู่ ทุก ทั้ง อีก ยัง ก็ ซึ่ง โดย",
        "สำหรับ ระหว่าง อย่าง ก่อน หลัง ครั้ง เพิ่ม ขึ้น ใช้ ฉัน เธอ เรา คุณ พวก กำลัง สามารถ เลย ช่วย ทำ ถึง กว่า มาก ใหม่ ใหญ่ เล่น ซื้อ เลือก",
        "บอก ขอบคุณ ตั้งแต่ บริการ อะไร ที่สุด เมื่อไร ทันที บางที พรุ่งนี้ เจ้าของ").Split(' ');

    private static Gap InThai(string text, int at)
    {
        if (!MayPart(text, at) || commonWords.Any(word => IsInside(word, text, at))) return Gap.None;
        if (text[at - 1] == 'ๆ' || commonWords.Any(word => text.AsSpan(at).StartsWith(word) && !IsTail(text, at + word.Length))) return Gap.Word;
        return BeginsSyllable(text, at) ? Gap.Syllable : Gap.None;
    }

    private static bool MayPart(string text, int at)
    {
        char before = At(text, SkipTone(text, at - 1));
        bool isSilent = At(text, at + 1) == Silencer || At(text, at + 2) == Silencer;
        return !IsTail(text, at) && !isSilent && !LeadingVowels.Contains(before) && !OpenVowels.Contains(before);
    }

    private static bool IsInside(string word, string text, int at)
    {
        int from = Math.Max(at - word.Length + 1, 0), to = Math.Min(at + word.Length - 1, text.Length);
        return text.AsSpan(from, to - from).Contains(word, StringComparison.Ordinal);
    }

    private static bool BeginsSyllable(string text, int at)
    {
        if (LeadingVowels.Contains(text[at]) || text[at - 1] is 'ะ' or 'ำ' or Silencer) return true;
        // A consonant that carries a vowel begins a syllable, unless the one before it may do so.
        if (!IsTail(text, at + 1) || blends.Any(blend => text.AsSpan(at - 1).StartsWith(blend))) return false;
        return IsTail(text, at - 1) || IsTail(text, at - 2);
    }

    /// <summary>Whether the character there belongs to the consonant before it.</summary>
    private static bool IsTail(string text, int at) => At(text, at) is var c && (TrailingVowels.Contains(c) || VowelMarks.Contains(c) || Tones.Contains(c));

    private static int SkipTone(string text, int at) => Tones.Contains(text[at]) ? at - 1 : at;
    private static char At(string text, int at) => at >= 0 && at < text.Length ? text[at] : ' ';
}
