using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Runs;

/// <summary>Up to three knights leave the town for hours and bring back what an area has. One expedition at a time.</summary>
public static class Expedition
{
    public const int Areas = 4, MostKnights = 3;
    private const int KnightsAtHome = 3;
    private const int Reminder = 10;

    /// <summary>Food for the road makes the way shorter; the first choice is to go without.</summary>
    private static readonly (int Item, float Time)[] foods = [(0, 1), (10003103, BALANCE.DispatchBoostValue), (10003104, BALANCE.DispatchBoostValue2)];

    private static GuildManager Guild => GuildManager.Instance;

    /// <summary>From the departure until the reward is taken.</summary>
    public static bool IsRecorded => Guild.GetExploreTime() > 0;
    /// <summary>A clock that was set back never lengthens it.</summary>
    public static long TimeLeft => Math.Clamp(Guild.GetExploreTime() - UserManager.GetServerTimeTick(), 0, DEFINE.DISPATCH_TIME);
    public static int Area => Guild.GetData().exploreType;
    public static List<KnightPlayer> Team => KnightManager.Instance.ltKnightPlayer.FindAll(knight => knight.GetEnterRaid());

    public static int FoodItem(int food) => foods[food].Item;
    public static long Seconds(int food) => (long)(foods[food].Time * (DEFINE.DISPATCH_TIME / 1000));
    public static int Power(IEnumerable<KnightPlayer> team) => team.Sum(knight => knight.CalculateAttackPower_Rate());

    /// <summary>What a team of some power brings home from an area.</summary>
    public static List<CRewardData> Rewards(int area, int power)
    {
        if (AssetManager.Instance.StageList.FindStage(defMapType.Dispatch, area, 1) is not { } stage) return [];
        Guild.GetStageReward(stage.ID, out var rows);
        int level = BALANCE.DispachLevel(power);
        return [.. rows.Select((row, i) => row with { count = (int)((float)(row.count * level) * BALANCE.RewardDispachRate(i)) })];
    }

    /// <summary>Gems to have the team back at once; nothing when it waits at the gate.</summary>
    public static int PriceOfReturn(int power) => TimeLeft == 0 ? 0 : BALANCE.CostDispatchComplete(BALANCE.DispachLevel(power), TimeLeft);

    /// <summary>Whether the town can spare so many knights.</summary>
    public static bool Spares(int knights) => KnightManager.Instance.GetCount() - knights >= KnightsAtHome || Refusal.Because("errorMsg_030");

    /// <summary>Marks the team as away and eats the food, if there is any.</summary>
    public static bool Start(int area, IReadOnlyCollection<KnightPlayer> team, int food)
    {
        if (IsRecorded || team.Count is 0 or > MostKnights || !Spares(team.Count)) return false;
        bool isEaten = food != 0 && RewardManager.Instance.Create(defRewardType.Item, FoodItem(food), -1, defRewardPacket.UseMeat);
        long seconds = Seconds(isEaten ? food : 0);
        foreach (var knight in KnightManager.Instance.ltKnightPlayer)
        {
            knight.SetEnterRaid(team.Contains(knight));
            KnightManager.Instance.Save_KnightData(knight.code);
        }
        Guild.GetData().exploreType = area;
        Guild.AddExploreTime(seconds * 1000);
        var back = UserManager.GetServerTime().AddSeconds(seconds);
        Signals.SetReminder(Reminder, back, Localization.Get("push_dispatchTitle"), Localization.Get("push_dispatch"));
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.Dispatch);
        return true;
    }

    /// <summary>Grants the reward, for gems if the team is still away, and ends the expedition. False when nothing changed.</summary>
    public static bool Claim()
    {
        if (!IsRecorded) return false;
        int power = Power(Team), price = PriceOfReturn(power);
        var packet = new CUserRewardPacket(defRewardPacket.DispatchReward);
        foreach (var row in Rewards(Area, power).Where(row => row.count > 0)) packet.AddReward(row.type, row.assetCode, row.count);
        if (price > 0) packet.AddReward(defRewardType.Cash, 0, -price);
        if (!RewardManager.Instance.Create(packet)) return false;
        Guild.AddDispatchClearCount(1);
        End();
        return true;
    }

    /// <summary>The team is at home again. What was not claimed is given up.</summary>
    public static void End()
    {
        Guild.SetExploreTime(0);
        foreach (var knight in Team)
        {
            knight.SetEnterRaid(false);
            KnightManager.Instance.Save_KnightData(knight.code);
        }
        Signals.SetReminder(Reminder, null);
    }
}
