/*
 * Checks the small rules of work in town: rest, refills, sweeping, presents and scrolls. Each test
 * sets energy, points or gems to the edge of a rule, acts once or more, and reads what was taken
 * and what was left.
 */
namespace Drumroad.Game.Tests.Model.Town;

public sealed class TownRuleTests : NewPlayer
{
    private static KnightPlayer Knight => KnightManager.Instance.ltKnightPlayer[0];
    private static GuildManager Profile => GuildManager.Instance;

    /// <summary>
    /// A bed gives only as much as the knight can hold. Four below the maximum, 4 of 30 points are
    /// used and 26 stay in the bed.
    /// </summary>
    [Theory]
    [InlineData(10, 30, 40, 0)]
    [InlineData(KnightData.MaxEnergy - 4, 30, KnightData.MaxEnergy, 26)]
    public void A_bed_gives_what_it_has_and_keeps_what_does_not_fit(int energy, int points, int energyAfter, int pointsAfter)
    {
        var bed = BuildManager.Instance.FindID(defBuildID.Sleeping)!;
        BuildManager.Instance.SetBuildPoint(bed, points);
        Knight.SetActionEnergy(energy);
        Assert.True(TownWork.Finish(bed, Knight));
        Assert.Equal((energyAfter, pointsAfter), (Knight.GetActionEnergy(), bed.GetPoint()));
    }

    [Fact]
    public void After_three_films_two_refills_cost_gems_and_then_there_are_none()
    {
        var mine = BuildManager.Instance.FindID(defBuildID.Mining)!;
        BuildManager.Instance.SetBuildLevel(mine.m_Assset._index, 1);
        BuildManager.Instance.SetBuildPoint(mine, 0);
        while (WorkRefills.IsForFilm(mine)) WorkRefills.Grant(mine);
        // A negative reward takes gems away, here down to zero.
        RewardManager.Instance.Create(defRewardType.Cash, 0, -Profile.GetCash(), defRewardPacket.None);
        Assert.False(WorkRefills.Buy(mine));
        Assert.Equal(3, mine.GetPoint());

        RewardManager.Instance.Create(defRewardType.Cash, 0, 1000, defRewardPacket.None);
        // The calls run from left to right: two purchases go through and the third is refused.
        Assert.Equal([true, true, false], [WorkRefills.Buy(mine), WorkRefills.Buy(mine), WorkRefills.Buy(mine)]);
        // The second argument of the cost goes on from the three films, so the refills cost as
        // numbers 3 and 4.
        Assert.Equal((5, 1000 - BALANCE.CostBonusAction(1, 3) - BALANCE.CostBonusAction(1, 4)), (mine.GetPoint(), Profile.GetCash()));
    }

    /// <summary>
    /// Sweeping takes five energy. With 4 nothing happens: the litter stays and no energy is lost.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 1)]
    [InlineData(5, 0, 0)]
    public void Litter_goes_only_for_a_knight_with_the_strength(int energy, int energyAfter, int litterAfter)
    {
        Profile.SetHouseEventObj(2, true);
        Knight.SetActionEnergy(energy);
        Sweeping.Sweep(Knight, 2);
        Assert.Equal((energyAfter, litterAfter), (Knight.GetActionEnergy(), Profile.GetHouseEventObj(2)));
    }

    [Fact]
    public void A_knight_gives_one_present_a_day()
    {
        List<ItemPopupData> toasts = [];
        // The mark of a present already given is cleared first; Give has to set it, so that the
        // second call brings nothing.
        Knight.SetMissionReward(false);
        Signals.Rewarded += toasts.Add;
        KnightPresents.Give(Knight);
        KnightPresents.Give(Knight);
        Signals.Rewarded -= toasts.Add;
        Assert.Single(toasts);
    }

    [Fact]
    public void Scrolls_come_by_the_bundle_while_the_gems_last()
    {
        int before = Scrolls.Owned(1);
        // This leaves exactly 30 gems. A bundle of ten scrolls takes 20, and the 10 left do not
        // pay for another.
        RewardManager.Instance.Create(defRewardType.Cash, 0, 30 - Profile.GetCash(), defRewardPacket.None);
        Assert.Equal([true, false], [Scrolls.Buy(1), Scrolls.Buy(1)]);
        Assert.Equal((before + 10, 10), (Scrolls.Owned(1), Profile.GetCash()));
    }
}
