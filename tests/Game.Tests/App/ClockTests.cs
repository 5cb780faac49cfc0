/*
 * Checks counters that refill with time, and unique ids, against a Clock that the tests set by
 * hand. The counter tests state how many milliseconds ago the charge began, with a period of 1000
 * and a maximum of 5.
 */
namespace Drumroad.Game.Tests.App;

public sealed class ClockTests : FreshGame
{
    private const long Period = 1000, Start = 1_500_000_000_000;

    public ClockTests() => Clock.Now = Start;

    [Theory]
    [InlineData(3, 2500, 5, Start - 500)]
    [InlineData(4, 3000, 5, 0)]
    [InlineData(0, 10_000, 5, Start)]
    [InlineData(2, 999, 2, Start - 999)]
    [InlineData(2, -400, 2, Start)]
    [InlineData(2, Start, 2, Start)]
    [InlineData(5, 2500, 5, 0)]
    public void A_counter_refills_while_time_passes(int count, long since, int expected, long expectedCharge)
    {
        long charge = Start - since;
        // A charge of 0 or one ahead of the clock is set to now without a refill.
        GameUtil.UpdateHeartData(ref count, ref charge, 5, Period);
        Assert.Equal((expected, expectedCharge), (count, charge));
    }

    [Theory]
    [InlineData(2, 400, 600)]
    [InlineData(2, 1000, 0)]
    [InlineData(2, 5000, 0)]
    [InlineData(2, -400, Period)]
    [InlineData(5, 400, 0)]
    public void The_next_unit_is_announced(int count, long since, long remaining) =>
        Assert.Equal(remaining, GameUtil.GetHeartRemainTime(count, Start - since, 5, Period));

    [Fact]
    public void Ids_stay_unique_when_the_clock_stands_still_or_goes_back()
    {
        Clock.Now = 5_000_000_000_000;
        // An id is the kind times 10^16 plus the milliseconds times 1000. The 2500 ids overrun the
        // thousand that one standing millisecond offers and must still differ.
        var ids = Enumerable.Range(0, 2500).Select(_ => VGenerateID.NewUniqID(2)).ToList();
        Assert.Equal(25_000_000_000_000_000, ids[0]);

        Clock.Now -= 60_000;
        ids.Add(VGenerateID.NewUniqID(2));
        // The leading 4 is another kind; the rest, 6_000_000_000_000_123, is a floor for all
        // kinds.
        VGenerateID.KeepAbove(46_000_000_000_000_123);
        ids.Add(VGenerateID.NewUniqID(2));
        Assert.Equal(26_000_000_000_000_124, ids[^1]);
        Assert.Equal(ids.Count, ids.Distinct().Count());
    }
}
