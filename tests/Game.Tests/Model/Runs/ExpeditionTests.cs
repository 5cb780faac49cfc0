/*
 * Checks an expedition from its start to its claim: what a team brings home, what shortens the
 * way, and who may leave. Expedition holds one journey at a time, so the tests start it, move the
 * clock or empty the purse, and then claim.
 */
namespace Drumroad.Game.Tests.Model.Runs;

public class ExpeditionTests : NewPlayer
{
    private const int Feast = 10003104;
    private static GuildManager Guild => GuildManager.Instance;

    public ExpeditionTests()
    {
        foreach (int job in (int[])[defKnightJob.Archer, defKnightJob.Bard]) KnightOf(job);
    }

    /// <summary>
    /// The counts fit a load n of 1, 7 and 100: 1000n, n/2, n/4 and n, rounded down. For 714 that
    /// is 7000, 3, 1 and 7.
    /// </summary>
    [Theory]
    [InlineData(213, 1000, 0, 0, 1)]
    [InlineData(714, 7000, 3, 1, 7)]
    [InlineData(10_014, 100_000, 50, 25, 100)]
    public void Strong_teams_carry_more(int power, params int[] counts) =>
        Assert.Equal(counts, Expedition.Rewards(2, power).Select(row => row.count));

    [Fact]
    public void A_feast_shortens_the_way_and_haste_costs_gems()
    {
        List<KnightPlayer> team = [KnightOf(defKnightJob.Knight)];
        GuildItemManager.Instance.NewItem(Feast, 1);
        Assert.True(Expedition.Start(2, team, 2));
        Assert.Equal(0, GuildItemManager.Instance.GetItemCodeCount(Feast));
        Assert.Equal(11_340_000, Expedition.TimeLeft);
        // A second start is refused while a team is out, and the first journey keeps its area.
        Assert.False(Expedition.Start(1, team, 0));
        Assert.Equal(2, Expedition.Area);

        int gems = Guild.GetCash(), gold = Guild.GetGold();
        Assert.True(Expedition.Claim());
        Assert.False(Expedition.Claim());
        // The purse is read after both claims, so it also shows that the refused one neither took
        // gems nor paid gold.
        Assert.Equal((gems - 2, gold + 1000, 1), (Guild.GetCash(), Guild.GetGold(), Guild.GetDispatchClearCount()));
        Assert.Empty(Expedition.Team);
    }

    [Fact]
    public void Three_knights_stay_home()
    {
        Assert.False(Expedition.Start(1, [KnightOf(defKnightJob.Knight), KnightOf(defKnightJob.Archer)], 0));
        Assert.False(Expedition.IsRecorded);
        // This one knight more is what lets the same two leave.
        KnightOf(defKnightJob.Ninja);
        Assert.True(Expedition.Start(1, [KnightOf(defKnightJob.Knight), KnightOf(defKnightJob.Archer)], 0));
    }

    [Fact]
    public void Who_waits_at_the_gate_comes_in_for_free()
    {
        Assert.True(Expedition.Start(1, [KnightOf(defKnightJob.Knight)], 1));
        Assert.Equal(DEFINE.DISPATCH_TIME, Expedition.TimeLeft);
        Clock.Now -= 20 * DEFINE.DISPATCH_TIME;
        // A clock set back must not make the way longer than its full length.
        Assert.Equal(DEFINE.DISPATCH_TIME, Expedition.TimeLeft);
        int gems = Guild.GetCash();
        // Twenty of these lengths only undo the step back; the other five bring the clock well
        // past the end.
        Clock.Now += 25 * DEFINE.DISPATCH_TIME;
        Assert.True(Expedition.Claim());
        Assert.Equal(gems, Guild.GetCash());
    }

    [Fact]
    public void Without_gems_nobody_hurries()
    {
        Expedition.Start(1, [KnightOf(defKnightJob.Knight)], 0);
        // The gems go after the start, so it is the early claim that fails for want of them.
        Guild.GetData().SetCash(0);
        Assert.False(Expedition.Claim());
        Assert.Equal(0, Guild.GetDispatchClearCount());
    }
}
