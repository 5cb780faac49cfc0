using Drumroad.Rules.Model.Shops;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    private const long BreadKeepTime = 6 * GameClock.Hour;
    /// <summary>Hours at which the day's bread mails begin, and how long each can be had.</summary>
    private static readonly int[] breadHours = [DEFINE.PUSH_TIME_1, DEFINE.PUSH_TIME_2, DEFINE.PUSH_TIME_3];
    private const int BreadWindow = 4;

    public int GetAttendanceDay() => data.attendanceDay;
    public void SetAttendanceDay(int day) => Set(ref data.attendanceDay, day);
    public int GetAttendReward() => data.attendReward;
    public void SetAttendReward(int taken) => Set(ref data.attendReward, taken);
    public int GetEventLoginReward() => data.eventLoginReward;
    public void SetEventLoginReward(int taken) => Set(ref data.eventLoginReward, taken);
    public int GetEventLoginDay() => data.eventLoginDay;
    public void SetEventLoginDay(int day) => Set(ref data.eventLoginDay, day);

    /// <summary>Begins the day when the date is not that of the last one; true when it did.</summary>
    public bool TodayFirstLoginCheck()
    {
        if (!IsLoaded || NetTimeUtil.TimeFromTimestamp(data.todayLoginTimeTick).Date == NetTimeUtil.Now.Date) return false;
        data.todayLoginTimeTick = GameClock.Current.Now;
        foreach (var owner in PlayerState.Owners) owner.BeginDay();
        Signals.TellPackages();
        Signals.TellNewDay();
        return true;
    }

    public override void BeginDay()
    {
        NotToday.BeginDay();
        Adverts.BeginDay();
        SetFullPvpHeart();
        IsCheckCreateHouseObject();

        data.attendReward = 0;
        // Once the whole calendar was claimed, nothing is left to take.
        if (data.eventLoginDay < AssetManager.Instance.LoginReward.GetCount()) data.eventLoginReward = 0;
        data.friendGameHeart = FriendGames;
        data.weeklyCount = BALANCE.LimitWeeklyCount;
        data.defenseCount = BALANCE.LimitDefenseCount;
        data.raidBossCount = BALANCE.LimitRaidCount;
        data.undeadCount = BALANCE.LimitUndeadCount;
        data.raidRechargeCount = data.defenseRechargeCount = data.undeadRechargeCount = 0;
        data.defenseScore = 0;
        data.pvpMatchPoint = 0;
        data.pushIndex = 0;
        data.SetArenaIndex(1);
        SaveGameData();
        SetBonusBreadPush();
    }

    /// <summary>Reminds of the bread of today and tomorrow, if the player wants to be reminded.</summary>
    public void SetBonusBreadPush()
    {
        var now = NetTimeUtil.Now;
        for (int i = 0; i < 2 * breadHours.Length; i++)
        {
            var time = now.Date.AddDays(i / breadHours.Length).AddHours(breadHours[i % breadHours.Length]);
            bool isWanted = time > now && Preferences.GetInt("pushOn", 1) != 0;
            if (isWanted) Signals.SetReminder(i, time, Localization.Get("push_breadTitle"), Localization.Get("push_bonusBread", DEFINE.PUSH_BREAD_AMOUNT));
            else Signals.SetReminder(i, null);
        }
    }

    /// <summary>Sends the bread mail of this part of the day, once, and only to who had the earlier ones.</summary>
    public void CheckDailyBreadPush()
    {
        int window = Array.FindIndex(breadHours, hour => NetTimeUtil.Now.Hour - hour is >= 0 and < BreadWindow);
        if (window < 0 || window != data.pushIndex) return;
        Set(ref data.pushIndex, window + 1);
        MailManager.Instance.NewMail(defMailType.AdsReward, "Watch Ads", defRewardType.Heart, 0, DEFINE.PUSH_BREAD_AMOUNT, BreadKeepTime);
    }
}
