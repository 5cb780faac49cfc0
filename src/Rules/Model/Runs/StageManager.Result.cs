using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

public sealed partial class StageManager
{
    private bool showSolution;
    private int solutionCount = 3;

    /// <summary>What the gift of the run held.</summary>
    public List<CRewardData> m_rewardList { get; private set; } = [];

    /// <summary>What the last run came to; none before the first has ended.</summary>
    public RunResult? Result { get; private set; }

    /// <summary>
    /// Ends the run, once: its ticket is taken and its winnings are booked in the same frame, and so in the same save.
    /// Then it asks for the scene of results.
    /// </summary>
    public void SetStageResult(bool clear)
    {
        if (!m_PlayData.isStartGame) return;
        m_PlayData.SetClear(clear);
        TakeTicket(clear);
        Result = RunResult.Book();
        Preferences.SetInt("prevGameMode", Result.Mode);
        GuildManager.Instance.SaveGameData();
        SceneWanted?.Invoke("Reward");
    }

    /// <summary>Draws and grants the gift of the run; true when something was granted.</summary>
    internal bool ReceiveReward()
    {
        DrawRewards();
        var packet = new CUserRewardPacket(defRewardPacket.StageReward, showUI: false);
        foreach (var row in m_rewardList) packet.AddReward(row.type, row.assetCode, row.count);

        bool isGranted = m_rewardList.Count > 0 && RewardManager.Instance.Create(packet);
        // By now the packet knows what its draws became.
        if (isGranted) m_rewardList = [.. packet.rewardList];
        return isGranted;
    }

    /// <summary>The player lost: the town gives advice, a few times a session.</summary>
    public void DefeatNow()
    {
        showSolution = true;
        solutionCount--;
    }

    public bool GetSolution() => showSolution && solutionCount > 0;

    /// <summary>The stage after this one in the current world; 0 when there is none, and the same one at the end of the road.</summary>
    public int GetNextStageId(int stageId)
    {
        var stages = AssetManager.Instance.StageList;
        if (stages.FindID(stageId) is not { } stage || stages.FindIndex(stage._index + 1) is not { } next) return 0;
        if (next._mode != GetWorld()) return 0;
        return next._mapType == stage._mapType && next._chapterNum <= LastChapter ? next.ID : stageId;
    }

    private void TakeTicket(bool clear)
    {
        var guild = GuildManager.Instance;
        var profile = guild.GetData();
        switch (m_PlayData.modeType)
        {
            case GAMEMODE.RAID_CLAN:
                guild.SetRaidCount(OneLess(profile.raidBossCount));
                break;
            case GAMEMODE.WEEKLY when clear:
                guild.AddWeeklyClearCount(1);
                guild.SetWeeklyCount(OneLess(profile.weeklyCount));
                break;
            case GAMEMODE.DEFENSE:
                guild.SetDefenseCount(OneLess(profile.defenseCount));
                guild.SetDefenseScore(Math.Max(profile.defenseScore, m_PlayData.GetScore()));
                guild.SetDefenseBestScore(Math.Max(profile.defenseBestScore, m_PlayData.GetScore()));
                break;
            case GAMEMODE.UNDEAD:
                guild.SetUndeadCount(OneLess(profile.undeadCount));
                break;
        }

        static int OneLess(int count) => Math.Max(0, count - 1);
    }

    private void DrawRewards()
    {
        if (m_PlayData.modeType == GAMEMODE.WEEKLY)
        {
            m_rewardList = WeeklyDungeon.Draw(m_selectStageAsset!, m_PlayData.weeklyLevel);
            return;
        }
        GuildManager.Instance.GetStageReward(m_PlayData.stageId, out var drawn);
        int times = Math.Max(1, m_PlayData.dungeonLevel);
        m_rewardList = drawn.ConvertAll(row => row with { count = row.count * times });
    }
}
