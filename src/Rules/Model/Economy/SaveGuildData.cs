using System.Text.Json.Serialization;

namespace Drumroad.Rules.Model.Economy;

/// <summary>What the save file keeps of the player's profile. Times are milliseconds of the game clock.</summary>
public class SaveGuildData
{
    [JsonInclude] public int level { get; protected set; } = 1;
    [JsonInclude] public int exp { get; protected set; }
    [JsonInclude] public int gold { get; protected set; }
    [JsonInclude] public int cash { get; protected set; }
    [JsonInclude] public int coin { get; protected set; }
    [JsonInclude] public int redCube { get; protected set; }
    [JsonInclude] public int clover { get; protected set; }
    [JsonInclude] public int diamond { get; protected set; }
    [JsonInclude] public int arenaIndex { get; protected set; } = 1;

    /// <summary>When the day last began for the player.</summary>
    public long todayLoginTimeTick;
    /// <summary>How many of the day's bread mails were sent.</summary>
    public int pushIndex;
    /// <summary>Treasure in the town: a bit for each that stands, and the time from which the next ones count.</summary>
    public int houseEventObj;
    public long houseEventTime;
    /// <summary>A bit for each opened page of the equipment bags (<see cref="defGuildOption"/>).</summary>
    public long optionData;

    public int raidBossCount;
    public int raidBossHP;
    /// <summary>-1 before the first raid.</summary>
    public int raidBossIndex = -1;
    public int raidBossLevel;
    public int raidRechargeCount;

    public int rideLevel;
    public int rideExp;

    /// <summary>When the knights that were sent out return; 0 when none are out.</summary>
    public long exploreTime;
    public int exploreType;

    public int iconIndex;
    /// <summary>A bit for each row of the flag table whose flag was won.</summary>
    public long guildFlag;
    public string? recommendName;

    /// <summary>By chapter, from the first; a <see cref="defChapterRewardType"/> in the second.</summary>
    public List<int> chapterClearList = [];
    public List<int> chapterRewardList = [];

    public int weeklyCount = BALANCE.LimitWeeklyCount;
    public int weeklyClearCount;
    public int defenseCount = BALANCE.LimitDefenseCount;
    public int defenseRechargeCount;
    public int defenseScore;
    public int defenseBestScore;
    public int undeadCount = BALANCE.LimitUndeadCount;
    public int undeadRechargeCount;
    public int undeadStageID;
    public int friendGameHeart;

    /// <summary>Until when the next search for opponents has to wait.</summary>
    public long pvpWaitTimeTick;
    public int pvpMatchPoint;
    /// <summary>The team that defends, as jobs.</summary>
    public List<int> pvpKnightList = [];
    public int pvpCount;
    public int pvpAttackWin;
    public int pvpAttackLose;
    public int pvpDefenceWin;
    public int pvpDefenceLose;
    public int pvpUserId;

    public int vipPoint;
    public int gachaPoint;
    public int rouletteRound;
    public long bronzeKeyTick;
    public long silverKeyTick;
    public long goldKeyTick;

    public int relayIndex;
    public long relayRecvTick;
    public int levelupIndex1;
    public int levelupIndex2;
    public int levelupIndex3;

    /// <summary>When the shop last paid for an advert.</summary>
    public long adReward1;
    public int adBreadReward;

    public int attendanceDay;
    public int attendReward;
    public int eventLoginIndex;
    public int eventLoginReward;
    public int eventLoginDay;

    public int questClearCount;
    public int dispatchClearCount;
    public int friendGameClearCount;
    public int tutorialIndex;

    /// <summary>Discoveries that the collection book has not yet paid for.</summary>
    public int equipHistory_normal;
    public int equipHistory_epic;
}
