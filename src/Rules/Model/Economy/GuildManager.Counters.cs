/*
 * Gives the rest of the game access to the counters and progress marks in data, the profile shared
 * by all declarations of this partial class. BeginDay sets the entry counts to their daily limits
 * and the recharge counts to 0, so the first hold what is left and the second what was used.
 * Chapter changes are checked by GuildData and saved only when accepted. Reported milestones lie
 * apart from the profile, as bits under their own SaveFile key. Most setters check no range, which
 * leaves limits to the caller.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>Entries left today, lifetime counts, and how far the player got with calendars and packages.</summary>
public sealed partial class GuildManager
{
    /// <summary>
    /// BeginDay sets friendGameHeart to this number; what was left of the day before is not added.
    /// </summary>
    private const int FriendGames = 3;
    public const int LevelsPerMilestone = 10, Milestones = 10;
    private const string MilestoneKey = "reportedMilestones";

    public int GetRaidCount() => data.raidBossCount;
    /// <summary>
    /// Gives one more entry and knows no upper limit. It leaves the recharge count alone, so a
    /// caller that sells entries has to raise that as well.
    /// </summary>
    public void AddRaidCount() => SetRaidCount(data.raidBossCount + 1);
    public void SetRaidCount(int count) => Set(ref data.raidBossCount, count);
    public int GetRaidRechargeCount() => data.raidRechargeCount;
    public void AddRaidRechargeCount() => Set(ref data.raidRechargeCount, data.raidRechargeCount + 1);

    public int GetUndeadCount() => data.undeadCount;
    public void AddUndeadCount() => SetUndeadCount(data.undeadCount + 1);
    public void SetUndeadCount(int count) => Set(ref data.undeadCount, count);
    public int GetUndeadRechargeCount() => data.undeadRechargeCount;
    public void AddUndeadRechargeCount() => Set(ref data.undeadRechargeCount, data.undeadRechargeCount + 1);

    /// <summary>The furthest stage of the undead fortress that was won.</summary>
    public void SetUndeadStageID(int stageId) => Set(ref data.undeadStageID, stageId);

    public int GetDefenseCount() => data.defenseCount;
    public void AddDefenseCount() => SetDefenseCount(data.defenseCount + 1);
    public void SetDefenseCount(int count) => Set(ref data.defenseCount, count);
    public int GetDefenseRechargeCount() => data.defenseRechargeCount;
    public void AddDefenseRechargeCount() => Set(ref data.defenseRechargeCount, data.defenseRechargeCount + 1);
    public int GetDefenseScore() => data.defenseScore;
    public void SetDefenseScore(int score) => Set(ref data.defenseScore, score);
    public int GetDefenseBestScore() => data.defenseBestScore;
    /// <summary>
    /// Stores the score as given, even a lower one, so the caller compares first. BeginDay clears
    /// the day's score but keeps this one.
    /// </summary>
    public void SetDefenseBestScore(int score) => Set(ref data.defenseBestScore, score);

    public int GetWeeklyCount() => data.weeklyCount;
    public void SetWeeklyCount(int count) => Set(ref data.weeklyCount, count);
    public int GetWeeklyClearCount() => data.weeklyClearCount;
    /// <summary>
    /// Stops at 0, unlike the other counters that take a change: 1 with a change of -3 gives 0.
    /// </summary>
    public void AddWeeklyClearCount(int change) => Set(ref data.weeklyClearCount, Math.Max(0, data.weeklyClearCount + change));

    public int GetFriendGameHeart() => data.friendGameHeart;
    /// <summary>
    /// A negative change spends. Nothing stops the count from falling below 0, so check
    /// GetFriendGameHeart first.
    /// </summary>
    public void AddFriendGameHeart(int change) => Set(ref data.friendGameHeart, data.friendGameHeart + change);

    public int GetQuestClearCount() => data.questClearCount;
    public void AddQuestClearCount(int change) => Set(ref data.questClearCount, data.questClearCount + change);
    public int GetDispatchClearCount() => data.dispatchClearCount;
    public void AddDispatchClearCount(int change) => Set(ref data.dispatchClearCount, data.dispatchClearCount + change);
    public int GetFriendGameClearCount() => data.friendGameClearCount;
    public void AddFriendGameClearCount(int change) => Set(ref data.friendGameClearCount, data.friendGameClearCount + change);

    public int GetChapterClearCount(int chapter) => data.GetChapterClearCount(chapter);
    public bool SetChapterClearCount(int chapter, int count) => SavedIf(data.SetChapterClearCount(chapter, count));
    /// <summary>
    /// An unknown chapter reads as 0 and is then refused by the setter, so the answer is false and
    /// nothing is saved.
    /// </summary>
    public bool AddChapterClearCount(int chapter) => SavedIf(data.AddChapterClearCount(chapter));
    /// <summary>A <see cref="defChapterRewardType"/>.</summary>
    public int GetChapterRewardType(int chapter) => data.GetChapterRewardType(chapter);
    public bool SetChapterRewardType(int chapter, int type) => SavedIf(data.SetChapterRewardType(chapter, type));

    /// <summary>Every tenth level is an achievement: those that were reached and not yet reported, by number.</summary>
    public IEnumerable<int> MilestonesToReport =>
        Enumerable.Range(1, Math.Min(data.level / LevelsPerMilestone, Milestones)).Where(number => (SaveFile.GetInt(MilestoneKey) >> number & 1) == 0);
    /// <summary>
    /// Milestone n uses bit n, so bit 0 stays unused. At level 37 the milestones 1 to 3 are
    /// reached; reporting 3 stores 1 &lt;&lt; 3 = 8, and 1 and 2 remain to be reported. Reporting
    /// one twice changes nothing.
    /// </summary>
    public static void SetMilestoneReported(int number) => SaveFile.SetInt(MilestoneKey, SaveFile.GetInt(MilestoneKey) | 1 << number);

    /// <summary>A bit for each finished step: ask <see cref="Tutorial"/> for the present one.</summary>
    public int GetTutorialIndex() => data.tutorialIndex;
    /// <summary>
    /// Replaces the whole set of bits, so pass the earlier finished steps along with the new one.
    /// </summary>
    public void SetTutorialIndex(int finished) => Set(ref data.tutorialIndex, finished);
    public int GetIconIndex() => data.iconIndex;
    public long GetGuildFlag() => data.guildFlag;
    /// <summary>
    /// Replaces all flags at once; to change one, combine it with GetGuildFlag first.
    /// </summary>
    public void SetGuildFlag(long flags) => Set(ref data.guildFlag, flags);

    public int GetRouletteRound() => data.rouletteRound;
    public void SetRouletteRound(int round) => Set(ref data.rouletteRound, round);
    public int GetGachaPoint() => data.gachaPoint;
    public void ChangeGachaPoint(int change) => Set(ref data.gachaPoint, data.gachaPoint + change);
    public int GetLevelupIndex1() => data.levelupIndex1;
    public void SetLevelupIndex1(int index) => Set(ref data.levelupIndex1, index);
    public int GetLevelupIndex2() => data.levelupIndex2;
    public void SetLevelupIndex2(int index) => Set(ref data.levelupIndex2, index);
    public int GetLevelupIndex3() => data.levelupIndex3;
    public void SetLevelupIndex3(int index) => Set(ref data.levelupIndex3, index);
    public int GetRelayIndex() => data.relayIndex;
    public void SetRelayIndex(int index) => Set(ref data.relayIndex, index);
    public long GetRelayRecvTick() => data.relayRecvTick;
    public void SetRelayRecvTick(long time) => Set(ref data.relayRecvTick, time);

    /// <summary>From when on the shop pays for another advert.</summary>
    public long GetShopAdReward() => data.adReward1 + DEFINE.DAILY_ADS_GOODS_TIME;
    /// <summary>
    /// Takes the time of the payment, not the end of the wait: GetShopAdReward adds the wait when
    /// it reads. Passing the result of that getter back in would add the wait twice.
    /// </summary>
    public void SetShopAdReward(long time) => Set(ref data.adReward1, time);

    public int GetHistoryNormal() => data.equipHistory_normal;
    public void AddHistoryNormal() => Set(ref data.equipHistory_normal, data.equipHistory_normal + 1);
    /// <summary>
    /// Subtracts the price of one reward instead of clearing, so a surplus counts towards the next:
    /// three above the price leaves 3. Whether the count suffices is for the caller to check.
    /// </summary>
    public void ReduceHistoryNormal() => Set(ref data.equipHistory_normal, data.equipHistory_normal - BALANCE.EQUIP_HISTORY_REWARD_COUNT);
    public int GetHistoryEpic() => data.equipHistory_epic;
    public void AddHistoryEpic() => Set(ref data.equipHistory_epic, data.equipHistory_epic + 1);
    public void ReduceHistoryEpic() => Set(ref data.equipHistory_epic, data.equipHistory_epic - BALANCE.EQUIP_HISTORY_REWARD_COUNT);

    public long GetExploreTime() => data.exploreTime;
    public void SetExploreTime(long time) => Set(ref data.exploreTime, time);
    /// <summary>
    /// The duration is in milliseconds, like the clock. At 1,000,000 a duration of 60,000 stores
    /// 1,060,000, and IsExploreApplyTime turns false once the clock reaches that value.
    /// </summary>
    public void AddExploreTime(long duration) => SetExploreTime(GameClock.Current.Now + duration);
    public bool IsExploreApplyTime() => data.IsExploreApplyTime();

    /// <summary>
    /// The change has already been made, or refused, when this runs, since the argument is
    /// evaluated first. A refusal left the data as it was, so the save is skipped.
    /// </summary>
    private bool SavedIf(bool isAccepted)
    {
        if (isAccepted) SaveGameData();
        return isAccepted;
    }
}
