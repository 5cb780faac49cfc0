/*
 * Turns the state that a finished run left in StageManager into records, rewards and values for
 * the result screen. Book creates the object, whose constructor takes the figures from before the
 * booking, and then BookAll grants. The defence has a path of its own; other modes book the gold,
 * then a friend's quest, then victory or defeat. Each call to Book grants anew, so a run must be
 * booked once, while StageManager still holds it.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.People;

namespace Drumroad.Rules.Model.Runs;

/// <summary>
/// Books a finished run in one go: its record, the experience and all that was won. The scene shows it afterwards at its leisure,
/// so however often something is clicked and whenever the game ends, nothing is lost and nothing comes twice.
/// </summary>
public sealed class RunResult
{
    /// <summary>
    /// Caps the level recorded as stars when a weekly run reaches the highest level.
    /// </summary>
    private const int MostWeeklyStars = 52;
    private const int FirstScoreStone = 10010001, ScoreStones = 4;

    /// <summary>From a score on: so many of each stone, or so many drawn ones.</summary>
    private static readonly (int Score, int Each, int Drawn)[] defenceTiers =
        [(100001, 5, 0), (80001, 4, 0), (60001, 3, 0), (45001, 2, 0), (30001, 1, 0), (20001, 0, 3), (10001, 0, 2), (5001, 0, 1)];

    private readonly StageManager stages = StageManager.Instance;
    private readonly GuildManager guild = GuildManager.Instance;
    private readonly StagePlayData run = StageManager.Instance.GetPlayData();

    public int Mode { get; }
    public AssetStageData Stage { get; }
    public bool IsWon { get; }
    /// <summary>The defence of the kingdom ends some time; that is no defeat.</summary>
    public bool IsSuccess => IsWon || Mode == GAMEMODE.DEFENSE;
    /// <summary>Where the road goes on, if it does.</summary>
    public AssetStageData? Next { get; private set; }

    /// <summary>The knight whom a friend sent along.</summary>
    public KnightPlayer? Friend { get; private set; }
    /// <summary>The purse before anything was added.</summary>
    public (int Gold, int Cash, int Coin) Before { get; }
    /// <summary>Picked up on the road, and kept.</summary>
    public int CollectedGold { get; }
    public float ExpBefore { get; }
    public int LevelsGained { get; private set; }
    /// <summary>What the gift holds; it belongs to the player already. None when there is no gift.</summary>
    public ItemPopupData? Gift { get; private set; }

    private bool IsQuest => GAMEMODE.IsQuest(Mode);

    private RunResult()
    {
        Mode = stages.m_gameMode;
        Stage = stages.m_selectStageAsset ?? AssetManager.Instance.StageList[0]!;
        IsWon = run.IsClear();
        // Must be read before BookAll, which changes the purse.
        Before = (guild.GetGold(), guild.GetCash(), guild.GetCoin());
        ExpBefore = guild.GetExpGaugeValue(run.startGuildExp, run.startGuildLevel);
        // A lost quest takes back what was picked up; the defence pays in stones.
        CollectedGold = Mode == GAMEMODE.DEFENSE || IsQuest && !IsWon ? 0 : run.GetGoldCount();
    }

    internal static RunResult Book()
    {
        var result = new RunResult();
        result.BookAll();
        return result;
    }

    private void BookAll()
    {
        if (Mode == GAMEMODE.DEFENSE)
        {
            // Stones and pieces are the whole booking here; neither BookVictory nor BookDefeat
            // runs for the defence.
            Grant(defRewardPacket.CollectDefenceItem, DefenceReward());
            return;
        }
        if (CollectedGold > 0)
            Grant(IsWon ? defRewardPacket.CollectWinGold : defRewardPacket.CollectDefeatGold, [new(defRewardType.Gold, 0, CollectedGold)]);
        // Grant has just made a Gift of the picked-up gold. It is cleared because that gold is
        // reported in CollectedGold, and Gift is meant for the rewards that follow.
        Gift = null;
        if (Mode == GAMEMODE.CORP) BookFriendQuest();
        if (IsWon) BookVictory();
        else BookDefeat();
    }

    /// <summary>It counts however it ended, and the friend goes home.</summary>
    private void BookFriendQuest()
    {
        Friend = FriendManager.Instance.GetSelectFriendPlayer();
        guild.AddFriendGameClearCount(1);
        FriendManager.Instance.InitSelectFriend();
    }

    private void BookVictory()
    {
        switch (Mode)
        {
            case GAMEMODE.EXPLORE:
                int next = stages.GetNextStageId(Stage.ID);
                // No Next is set when the road gives no valid id or names the same stage again.
                if (next >= 1 && next != Stage.ID) Next = AssetManager.Instance.StageList.FindID(next);
                if (Next is not null) stages.SetNextStage(Next._chapterNum, Next._stageNum);
                // A win is worth at least one star, even if the run counted none.
                ScoreManager.Instance.ClearStage(Stage.ID, run.GetScore(), Math.Clamp(run.GetStarCount(), 1, 3), true);
                break;
            // Catches all quest modes at once, which a constant label could not do.
            case var _ when IsQuest:
                var quests = DailyDungeonManager.Instance;
                quests.FindIndex(quests.GetDailyIndex())?.SetClear(true);
                quests.SaveData();
                guild.AddQuestClearCount(1);
                break;
            case GAMEMODE.PVP:
                PvpManager.Instance.RefreshPvpUser();
                // The points must change before GrantDuel below, as the prize is worked out from
                // the new total.
                guild.AddPvpMatchPoint();
                guild.AddPvpAttackWin(1);
                break;
            case GAMEMODE.PVPCONTROL:
                // The step is read before it moves on, so the coins are those of the step just
                // won.
                int step = guild.GetData().arenaIndex;
                guild.GetData().SetArenaIndex(step + 1);
                Grant(defRewardPacket.PvpWin, [new(defRewardType.Coin, 0, BALANCE.RewardArenaCount(step))]);
                break;
            case GAMEMODE.WEEKLY:
                int highest = stages.GetWeeklyMaxLevel();
                // The star count holds a level here. With a highest level of 10, a run at level 10
                // records 10 and a run at level 8 records 9; ClearStage keeps the larger of old
                // and new, so a record cannot sink.
                ScoreManager.Instance.ClearStage(Stage.ID, 0, run.weeklyLevel >= highest ? Math.Min(highest, MostWeeklyStars) : Math.Max(highest - 1, 1), true);
                ClanManager.Instance.AddPoint(Stage._needHeart);
                break;
            case GAMEMODE.UNDEAD:
                // Winning an earlier stage again does not move the farthest one back.
                guild.SetUndeadStageID(Math.Max(guild.GetData().undeadStageID, Stage.ID));
                Next = AssetManager.Instance.StageList.FindIndex(Stage._index + 1);
                // The stored stage moves on only if the next row is an undead stage too; after the
                // last one it stays.
                if (Next?._mapType == defMapType.Undead) Crypto.SetPrefsInt("curStage_undead", Next.ID);
                break;
        }
        guild.AddExp(Stage._clearExp);
        // Takes over the level count and sets it to zero, so that the next booking does not report
        // the same levels again.
        LevelsGained = guild.m_LevelupCount;
        guild.m_LevelupCount = 0;

        // A duel pays by match points. Every other won mode, including those without a case above,
        // goes on to the stage reward.
        if (Mode == GAMEMODE.PVP) GrantDuel(PvpManager.PrizeOf(guild.GetPvpMatchPoint()), defRewardPacket.PvpWin);
        else GrantStageReward();
    }

    private void BookDefeat()
    {
        if (Mode == GAMEMODE.PVP)
        {
            guild.AddPvpAttackLose(1);
            GrantDuel((BALANCE.PvpLoseRewardCoin, BALANCE.PvpLoseRewardGold), defRewardPacket.PvpDefreat);
        }
        // DefeatNow is left out for friend quests and clan raids, and for a duel while repeat mode
        // is on.
        if (Mode is not (GAMEMODE.CORP or GAMEMODE.RAID_CLAN) && !(Mode == GAMEMODE.PVP && stages.GetRepeatMode())) stages.DefeatNow();
        // A defeat ends repeat mode, except in quests, friend quests and duels.
        if (!IsQuest && Mode is not (GAMEMODE.CORP or GAMEMODE.PVP)) stages.SetRepeatMode(false);
    }

    private void GrantDuel((int Medals, int Gold) prize, int request) =>
        Grant(request, [new(defRewardType.Coin, 0, prize.Medals), new(defRewardType.Gold, 0, prize.Gold)]);

    private void GrantStageReward()
    {
        // This reward does not pass through Grant: StageManager receives it, and its list is used
        // here to build the Gift. On false the Gift stays as it was.
        if (!stages.ReceiveReward()) return;
        RewardManager.Instance.item_gacha.Clear();
        Gift = RewardManager.ToastOf(defRewardPacket.StageReward, stages.m_rewardList);
    }

    private List<CRewardData> DefenceReward()
    {
        List<CRewardData> won = [];
        // The place in pieceItemList is the kind of piece, which BALANCE translates into an item
        // code.
        for (int kind = 0; kind < run.pieceItemList.Length; kind++)
            if (run.GetPieceItem(kind) > 0) won.Add(new(defRewardType.Item, BALANCE.GetItemCodeToUpgradePiece(kind), run.GetPieceItem(kind)));
        // The tiers run from high to low, so the first match is the best one, and that order must
        // be kept. A score of 50000 matches 45001 and gives two of each of the four stones; 12000
        // matches 10001 and gives two drawn ones. Below 5001 the default tuple gives none.
        var (_, each, drawn) = defenceTiers.FirstOrDefault(tier => run.GetScore() >= tier.Score);
        if (each > 0) won.AddRange(Enumerable.Range(FirstScoreStone, ScoreStones).Select(stone => new CRewardData(defRewardType.Item, stone, each)));
        // Each draw stands alone, so the same stone can come twice, as two rows of one.
        for (; drawn > 0; drawn--) won.Add(new(defRewardType.Item, FirstScoreStone + Chance.Range(0, ScoreStones), 1));
        return won;
    }

    private void Grant(int request, List<CRewardData> won)
    {
        // Empty rows go first, so a prize of nothing creates no packet and leaves the Gift alone.
        won.RemoveAll(row => row.count <= 0);
        if (won.Count == 0) return;
        // The packet shows no window of its own, because the scene presents the Gift later.
        var packet = new CUserRewardPacket(request, showUI: false);
        packet.rewardList.AddRange(won);
        if (!RewardManager.Instance.Create(packet)) return;
        RewardManager.Instance.item_gacha.Clear();
        // Reached after a successful grant; a later grant in the same booking replaces this Gift.
        Gift = RewardManager.ToastOf(request, won);
    }
}
