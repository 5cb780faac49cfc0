using Drumroad.Rules.Model.Shops;

namespace Drumroad.Rules.Model.Economy;

/// <summary>A week's run past many presents, each of which waits longer than the last. Every Monday it begins at the first again.</summary>
public static class Relay
{
    public const int PackageNumber = 3000001;
    private const long KeepTime = 3 * GameClock.Day;

    public static IReadOnlyList<AssetRelayReward> Steps => AssetManager.Instance.RelayItem.GetList();

    /// <summary>How many presents were taken this week.</summary>
    public static int Taken => MondayOf(Guild.GetRelayRecvTick()) >= MondayOf(Now) ? Guild.GetRelayIndex() : 0;

    /// <summary>None when the week's run is over.</summary>
    public static AssetRelayReward? Next => Steps.ElementAtOrDefault(Taken);

    /// <summary>Milliseconds until the next present. A clock that was set back never lengthens the wait.</summary>
    public static long TimeLeft
    {
        get
        {
            long wait = (Next?._time ?? 0) * GameClock.Minute;
            return Math.Clamp(Guild.GetRelayRecvTick() + wait - Now, 0, wait);
        }
    }

    public static bool IsDue => Next is not null && TimeLeft == 0;
    public static long SecondsToRestart => NetUser.Next((int)DayOfWeek.Monday);

    private static GuildManager Guild => GuildManager.Instance;
    private static long Now => GameClock.Current.Now;

    /// <summary>Grants the present that is due, and answers what tells of it. None when it was refused.</summary>
    public static ItemPopupData? Take()
    {
        if (!IsDue || Next is not { } step) return null;
        var packet = new CUserRewardPacket(defRewardPacket.RelayReward, showUI: false);
        packet.AddReward(step._rewardType, step._rewardCode, step._rewardValue);
        if (!RewardManager.Instance.Create(packet)) return null;
        Reach(Taken + 1);
        return RewardManager.ToastOf(packet.reqType, packet.rewardList);
    }

    /// <summary>For the package: all that is left of the week comes by post.</summary>
    internal static void SendRest()
    {
        foreach (var step in Steps.Skip(Taken))
            MailManager.Instance.NewMail(defMailType.BillingItem, "title Relay", step._rewardType, step._rewardCode, step._rewardValue, KeepTime);
        Reach(Steps.Count);
    }

    private static void Reach(int taken)
    {
        Guild.SetRelayIndex(taken);
        Guild.SetRelayRecvTick(Now);
    }

    private static DateTime MondayOf(long time)
    {
        var date = NetTimeUtil.TimeFromTimestamp(time).Date;
        return date.AddDays(-(((int)date.DayOfWeek + 6) % 7));
    }
}
