/*
 * Gives raid, defence and undead one shared way to sell extra runs. Each static instance joins a
 * mode's limit and request code with a function that reads its counters and an action that raises
 * them. The counters themselves stay in GuildManager and are read anew at each access, so nothing
 * here needs refreshing when they change.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The runs that a mode allows a day. When they are used up more can be bought, each dearer than the last.</summary>
public sealed class DailyRuns
{
    private const int MostBought = 10;

    /// <summary>
    /// The lambdas look up Guild when they run, not when this field is set up.
    /// </summary>
    public static readonly DailyRuns Raid = new(
        BALANCE.LimitRaidCount, defRewardPacket.RaidRechargeCount,
        () => (Guild.GetRaidCount(), Guild.GetRaidRechargeCount()),
        () => { Guild.AddRaidCount(); Guild.AddRaidRechargeCount(); });

    public static readonly DailyRuns Defence = new(
        BALANCE.LimitDefenseCount, defRewardPacket.DefenseRechargeCount,
        () => (Guild.GetDefenseCount(), Guild.GetDefenseRechargeCount()),
        () => { Guild.AddDefenseCount(); Guild.AddDefenseRechargeCount(); });

    public static readonly DailyRuns Undead = new(
        BALANCE.LimitUndeadCount, defRewardPacket.UndeadRechargeCount,
        () => (Guild.GetUndeadCount(), Guild.GetUndeadRechargeCount()),
        () => { Guild.AddUndeadCount(); Guild.AddUndeadRechargeCount(); });

    private readonly int request;
    private readonly Func<(int Left, int Bought)> today;
    private readonly Action addBought;

    private DailyRuns(int limit, int request, Func<(int, int)> today, Action addBought) =>
        (Limit, this.request, this.today, this.addBought) = (limit, request, today, addBought);

    public int Limit { get; }
    public int Left => today().Left;
    /// <summary>
    /// With 9 bought one more can be had; with 10 the mode is sold out.
    /// </summary>
    public bool IsSoldOut => today().Bought >= MostBought;

    /// <summary>Gems for one more.</summary>
    public int Price => BALANCE.ModeRechargeCost(today().Bought);

    private static GuildManager Guild => GuildManager.Instance;

    /// <summary>
    /// The price goes in as a negative amount of Cash, worked out from the count before this
    /// purchase. Raising the counters is left to the success callback, so the next price rises
    /// after a purchase that went through.
    /// </summary>
    public bool Buy() => !IsSoldOut && RewardManager.Instance.Create(defRewardType.Cash, 0, -Price, request, success: addBought);
}
