/*
 * Starts runs and sells the bread they cost. SetStageMode is the paid path: it checks the price,
 * stores the selection, takes the payment, resets m_PlayData and then raises SceneWanted. Retry,
 * raid and next-stage starts go through it, while tutorial and test runs use Visit, which only
 * sets mode and stage and asks for the scene. When bread is short the start is refused and a
 * purchase is offered, so the caller has to start again after buying.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.People;

namespace Drumroad.Rules.Model.Runs;

public sealed partial class StageManager
{
    private const int BreadCount = 30;
    private const int TestStages = 25;
    private const int RaidStage = 110040103, TutorialStage = 110090101;

    public static AssetStageData FirstFight => AssetManager.Instance.StageList.FindCode(TutorialStage)!;

    /// <summary>Prepares a run and asks for its scene. False when it cannot begin: then nothing was spent or changed.</summary>
    /// <param name="stage">None in runs against other players.</param>
    public bool SetStageMode(int mode, AssetStageData? stage)
    {
        if (stage is null && mode != GAMEMODE.PVP) return false;
        // CanPay comes before the first write, so a refused start leaves the history, the
        // selection and the last play data as they were.
        if (!CanPay(mode, stage)) return false;

        history.Clear();
        showSolution = false;
        m_selectStageAsset = stage;

        if (mode == GAMEMODE.UNDEAD) Crypto.SetPrefsInt("curStage_undead", stage!.ID);
        if (mode == GAMEMODE.EXPLORE) SetNextStage(stage!._chapterNum, stage._stageNum);
        KnightManager.Instance.SetRideKnightCode(0);
        Pay(mode, stage?._needHeart ?? 0);
        SetPlayData(mode, stage?.ID ?? 0);
        // The mode must be set before the buffs, because SetAttibuteBuff reads m_gameMode; in the
        // other order an arena run would be given the buffs of the mode before it.
        m_gameMode = mode;
        SetAttibuteBuff();
        SceneWanted?.Invoke("Stage");
        return true;
    }

    /// <summary>
    /// Before the first run has ended Result is null, so the stage is null too and SetStageMode
    /// returns false.
    /// </summary>
    public bool SetStageModeRetry() => SetStageMode(GAMEMODE.EXPLORE, Result?.Stage);
    public bool SetStageModeRaid() => SetStageMode(GAMEMODE.RAID_CLAN, AssetManager.Instance.StageList.FindCode(RaidStage));

    public bool SetStageModeNext(AssetStageData next)
    {
        if (!SetStageMode(GAMEMODE.EXPLORE, next)) return false;
        // Switched off only after a successful start; a refused one keeps the player's choice.
        directClearMode = false;
        return true;
    }

    /// <summary>A free run without a result.</summary>
    public void SetStageModeTutorial() => Visit(GAMEMODE.TUTORIAL, FirstFight);

    /// <summary>Trying out a knight: a free run without a result on one of the first roads.</summary>
    public void SetStageModeTest() => Visit(GAMEMODE.TEST, AssetManager.Instance.StageList[Chance.Range(0, TestStages)]);

    public void SelectExploreStage(AssetStageData stage)
    {
        m_gameMode = GAMEMODE.EXPLORE;
        m_selectStageAsset = stage;
        Crypto.SetPrefsInt("curStageId", stage.ID);
    }

    /// <summary>Whether there is bread enough for the selected stage. If not, some is offered.</summary>
    public bool IsValidHeart()
    {
        if (m_selectStageAsset is null) return false;
        if (GuildManager.Instance.IsExistHeart(0, m_selectStageAsset._needHeart)) return true;
        RefillBread();
        return false;
    }

    public void RefillBread() =>
        Signals.Ask(new("confirm_buy_bread", [BALANCE.CostBread, BreadCount], defMoneyType.Cash, BALANCE.CostBread, BuyBread));

    private static void BuyBread()
    {
        var packet = new CUserRewardPacket(defRewardPacket.BuyBread);
        packet.AddReward(defRewardType.Cash, 0, -BALANCE.CostBread);
        packet.AddReward(defRewardType.Heart, 0, BreadCount);
        RewardManager.Instance.Create(packet);
    }

    private bool CanPay(int mode, AssetStageData? stage)
    {
        var guild = GuildManager.Instance;
        if (stage is not null && !guild.IsExistHeart(0, stage._needHeart))
        {
            RefillBread();
            return false;
        }
        if (mode != GAMEMODE.PVP || guild.IsExistHeart(1, 1)) return true;
        Signals.Refuse("confirm_buy_pvp");
        return false;
    }

    private static void Pay(int mode, int hearts)
    {
        var guild = GuildManager.Instance;
        if (hearts > 0)
        {
            guild.UseHeart(0, hearts);
            Signals.TellBreadEaten(hearts);
            // A weekly run counts when it is won.
            if (mode != GAMEMODE.WEEKLY) ClanManager.Instance.AddPoint(hearts);
        }
        if (mode == GAMEMODE.CORP) guild.AddFriendGameHeart(-1);
        if (mode == GAMEMODE.PVP) guild.UsePvpHeart(1);
    }

    private void SetPlayData(int mode, int stageId)
    {
        m_PlayData.SetStart(Chance.Range(DEFINE.STAGE_SEED_MIN, DEFINE.STAGE_SEED_MAX), mode, stageId, m_weeklyLevel);
        // SetStart clears the team list and sets dungeonLevel to 0, so both can be filled only
        // after it.
        m_PlayData.knightCodeList.AddRange(KnightManager.Instance.GetGameTeamCodeList());
        m_rewardList.Clear();

        var dungeons = DailyDungeonManager.Instance;
        // When no quest is found the level stays 0, which DrawRewards counts as 1; at level 3 a
        // gift of 2 becomes 6.
        if (GAMEMODE.IsQuest(mode))
            m_PlayData.dungeonLevel = dungeons.FindIndex(dungeons.GetDailyIndex())?.m_Data.m_Level ?? 0;
        if (mode == GAMEMODE.WEEKLY) RememberWeekly();
    }

    /// <summary>
    /// m_PlayData is left alone here, so once the run before has ended isStartGame stays false and
    /// SetStageResult returns without booking anything.
    /// </summary>
    private void Visit(int mode, AssetStageData? stage)
    {
        m_gameMode = mode;
        m_selectStageAsset = stage;
        SceneWanted?.Invoke("Stage");
    }
}
