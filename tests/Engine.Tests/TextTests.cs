/*
 * Checks where lines may and do end, how text turns into pixels, and how an input cuts what is
 * typed. The line tests compare against strings in which a bar marks an end of line. The drawing
 * tests compare raw pixels from Pixels, and those that depend on a certain script first call
 * Needs.Font for it.
 */
using Drumroad.Engine.Widgets;

namespace Drumroad.Engine.Tests;

public sealed class TextTests
{
    private const int Side = 128;

    /// <summary>A bar stands wherever a line may end.</summary>
    [Theory]
    [InlineData("Only |150\u00a0000 |gems, |sir!")]
    [InlineData("« Bonjour ! » |dit-il")]
    [InlineData("Flügel-|Glanzstein, |T-Shirt, |dit-il, |1000-2000")]
    [InlineData("Мир — |это |барабан")]
    [InlineData("「ちょっ|と、|ゲー|ム」|を|30回！|OK")]
    [InlineData("骑|士|（三|位）|来|了。")]
    [InlineData("기사가 |달려요!")]
    [InlineData("เรา|จะ|ไป|เที่ยว|ที่|เมือง|ใหม่ |เร็ว ๆ |นี้")]
    [InlineData("สัตว์|เลี้ยง|กำลัง|วิ่ง|เร็ว|กว่า|เวลา")]
    public void Lines_end_where_the_script_allows(string marked)
    {
        string text = marked.Replace("|", "");
        // Rebuilds the marked string by putting a bar before each index that has a gap; index 0 is
        // left out, as no line can end before the first character.
        Assert.Equal(marked, string.Concat(text.Select((c, at) => at > 0 && LineBreaks.Before(text, at) != Gap.None ? $"|{c}" : $"{c}")));
    }

    [Theory]
    [InlineData("You win [ff0000]gold[-], hooray", "You win gold", "You win|gold, hooray")]
    [InlineData("one\n\ntwo", "one two", "one||two")]
    [InlineData("\u200b \u200b \u200b", "", "\u200b|\u200b|\u200b")]
    [InlineData("Nobody likes to stand alone", "Nobody likes to stand", "Nobody likes|to stand alone")]
    [InlineData("想得美！每个职业都有自己的装备。", "想得美！每个职业都有自己的装", "想得美！每个职业|都有自己的装备。")]
    [InlineData("だれかがつけているよ。", "だれかがつけている", "だれかがつけ|ているよ。")]
    [InlineData("たくさんのゴールドだ！", "たくさんのゴー", "たくさんの|ゴールドだ！")]
    [InlineData("輪がいっぱいになったら必殺技。", "輪がいっぱいになったら必殺", "輪がいっぱいになったら|必殺技。")]
    [InlineData("服もペットもいっぱい。", "服もペットもいっぱ", "服もペットも|いっぱい。")]
    [InlineData("グレード3のペット", "グレード3のペッ", "グレード3の|ペット")]
    [InlineData("ฉันอยากกินขนมที่โรงเรียน", "ฉันอยากกินขนมที่โรง", "ฉันอยากกินขนม|ที่โรงเรียน")]
    public void A_line_ends_at_its_best_gap(string text, string fitting, string lines)
    {
        // The room is the measured width of the fitting part plus 1, so that part would fit on the
        // first line. Where the expected line is shorter, as with "Nobody likes", a better gap has
        // won over a fuller line.
        Assert.Equal(lines, string.Join('|', Set(text, Set(fitting, 1000).Size.X + 1).Lines));
        static TextPicture Set(string text, float room) => new(text, new() { Width = room, Height = 1000, Wraps = true });
    }

    [Fact]
    public void Shared_characters_take_the_shape_that_the_reader_knows()
    {
        Writing[] writings = [Writing.Japanese, Writing.SimplifiedChinese, Writing.TraditionalChinese];
        foreach (var writing in writings) Needs.Font(writing);
        // Hex strings are compared because byte arrays would be distinct by reference alone.
        Assert.Distinct(writings.Select(writing => Convert.ToHexString(Pixels("骨直。", writing))));
    }

    [Fact]
    public void A_Thai_tone_mark_rises_above_a_vowel()
    {
        Needs.Font(Writing.Thai);
        // Four bytes make a pixel and Side pixels a row, so index 5120 lies in row 10. A blank
        // picture gives -1 / 512 = 0, which the last assertion refuses just like ink cut off at
        // the top edge.
        static int Top(string text) => Array.FindIndex(Pixels(text), value => value > 0) / (4 * Side);
        Assert.True(Top("ที่") < Top("ท่") - 4);
        Assert.True(Top("ที่") > 0);
    }

    [Fact]
    public void What_no_font_has_is_no_empty_box() => Assert.Equal(Pixels("a?"), Pixels("a\U000dfff0\u200b"));

    [Theory]
    [InlineData("ab😀😀", "ab😀")]
    [InlineData("abc😀", "abc")]
    public void A_full_input_keeps_no_half_character(string typed, string kept)
    {
        var input = new TextInput { MostLetters = 4 };
        // An emoji arrives as two chars. After "abc" its first half would be the fourth and the
        // second half no longer fits, so the first must go too.
        foreach (char c in typed) input.Text += c;
        Assert.Equal(kept, input.Text);
    }

    private static byte[] Pixels(string text, Writing writing = Writing.Western) =>
        new TextArt(text) { Size = .3f, Writing = writing }.ToTexture(Side).Pixels;
}
