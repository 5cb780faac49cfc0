/*
 * Pays the rows of the LoginReward table day by day and keeps its progress in the guild profile.
 * The taken mark and the next day move on only after the grant went through, so a refused one can
 * be claimed again.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>A week of great presents, once in a player's life.</summary>
internal sealed class WelcomeCalendar : PresentCalendar
{
    public override int Days => AssetManager.Instance.LoginReward.GetCount();
    public override int NextDay => Guild.GetEventLoginDay();
    public override bool IsTakenToday => Guild.GetEventLoginReward() != 0;

    /// <summary>
    /// Null when the table has no row for that day.
    /// </summary>
    public override ConfirmedRewardData? PresentOf(int day) =>
        AssetManager.Instance.LoginReward.FindIndex(day) is { } row ? new(row._rewardType, row._rewardCode, row._rewardValue) : null;

    protected override bool HandOver(ConfirmedRewardData present)
    {
        if (!RewardManager.Instance.Create(present.rewardType, present.itemCode, present.count, defRewardPacket.EventLoginReward)) return false;
        Guild.SetEventLoginReward(1);
        Guild.SetEventLoginDay(NextDay + 1);
        return true;
    }
}
