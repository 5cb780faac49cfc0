/*
 * Pins down the text and number helpers of TaStdUtil and the look-up of server parameters, each by
 * its result for chosen inputs.
 */
namespace Drumroad.Game.Tests.App;

public sealed class TextTests : FreshGame
{
    /// <summary>
    /// 93784 s are 1 day, 2 h, 3 min and 4 s: the countdown runs on to 26 hours, while the other
    /// form moves up to days and keeps its two largest units.
    /// </summary>
    [Theory]
    [InlineData(3725, "1:02", "1h 2m")]
    [InlineData(125, "2:05", "2m 5s")]
    [InlineData(42, "0:42", "42s")]
    [InlineData(93784, "26:03", "1d 2h")]
    public void Spans_of_time(long seconds, string countdown, string past)
    {
        Assert.Equal(countdown, TaStdUtil.TimeFormatedString(seconds));
        Assert.Equal(past, TaStdUtil.TimeFormatedPastString(seconds));
    }

    /// <summary>
    /// Both ends belong to the range, so 1 to 5 yields five numbers but not six. A count of 0 still
    /// draws one.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 5, true, 5)]
    [InlineData(1, 5, 6, false, 0)]
    [InlineData(5, 1, 1, false, 0)]
    [InlineData(4, 4, 0, true, 1)]
    public void Draws_without_repetition(int from, int to, int count, bool possible, int drawn)
    {
        Assert.Equal(possible, TaStdUtil.OutRandomRangeNumber(from, to, count, out var numbers));
        Assert.Equal(drawn, numbers.Distinct().Count(number => number >= from && number <= to));
        Assert.Equal(drawn, numbers.Count);
    }

    [Fact]
    public void Parameters_fall_back_to_the_callers_default()
    {
        Assert.Equal(7, ServerAsset.Instance.GetInt("GemRoulette_VipLimit", 7));
        Assert.Equal("2016-10-01", ServerAsset.Instance.Get("GemRoulette_StDate", "2016-10-01"));
        // Keys are case-sensitive: the same name with a small b falls back to the default.
        Assert.NotEqual("none", ServerAsset.Instance.Get("BillingBonusCash", "none"));
        Assert.Equal("none", ServerAsset.Instance.Get("billingBonusCash", "none"));
    }
}
