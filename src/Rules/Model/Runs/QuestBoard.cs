/*
 * Sells new quest lists and sends the player into a chosen quest. The number of refreshes is kept
 * in the charge count of the board building, and it drives both the limit and the price. Refresh
 * pays first, then counts, saves and has DailyDungeonManager draw anew.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Town;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The notice board: it starts the day's quests, and pins up others for gems.</summary>
public static class QuestBoard
{
    private const int MostRefreshes = 3;

    public static bool CanRefresh => Refreshes < MostRefreshes;
    public static int RefreshPrice => BALANCE.CostRefreshQuest(Quests.GetDungeonLevel(), Refreshes);

    private static DailyDungeonManager Quests => DailyDungeonManager.Instance;
    private static TaBuildData? Building => BuildManager.Instance.FindID(defBuildID.Board);
    private static int Refreshes => (int)(Building?.m_Data.m_chargeCount ?? 0);

    public static bool Refresh()
    {
        // Without the building Refreshes reads as 0 and CanRefresh is true, so this check is what
        // stops the refresh.
        if (Building is not { } board) return false;
        if (!CanRefresh) return Refusal.Because("errorMsg_018");
        // The price depends on the count and on the present list, so payment has to come before
        // both change.
        if (!RewardManager.Instance.Create(defRewardType.Cash, 0, -RefreshPrice, defRewardPacket.RefreshQuest)) return false;
        board.m_Data.m_chargeCount++;
        BuildManager.Instance.SaveData();
        Quests.RenewalDailyDungeon();
        return true;
    }

    public static void Start(TaDailyDungeon quest)
    {
        // A kind without a mode leaves the chosen quest and the stage untouched.
        if (ModeOf(quest.m_Assset._mode) is not { } mode) return;
        // RunResult finds the quest to mark as won through this index.
        Quests.SetDailyIndex(quest.m_Data.m_Index);
        StageManager.Instance.SetStageMode(mode, quest.m_Assset);
    }

    /// <summary>How a kind of quest is played.</summary>
    public static int? ModeOf(int kind) => kind switch
    {
        10 => GAMEMODE.RESCUE,
        11 => GAMEMODE.ESCORT,
        12 => GAMEMODE.TRANSPORT,
        13 => GAMEMODE.COLLECT,
        >= 15 and <= 18 => GAMEMODE.DUNGEON,
        _ => null,
    };
}
