using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

/// <summary>The game's tuning. Lists by grade begin with grade 1; times are in milliseconds unless named otherwise.</summary>
public static partial class BALANCE
{
    public const int StartGuildGold = 5000, StartGuildCash = 50;
    public const int StartKnightLevelGrade = 1, StartKnightWeaponLevel = 0;

    /// <summary>Prices in gems.</summary>
    public const int
        CostBread = 6, CostScroll = 20, CostRevive = 5, Cost_InitPvpSearchTime = 1, MaterialShopRefreshCost = 5,
        Cost_Cash_EquipSlotExtend = 40, EquipExtractionCost = 3, TranscendCash = 100;

    /// <summary>How many are bought at once.</summary>
    public const int BuyScrollAmount = 10;

    /// <summary>So many make one: items of the next grade, bonuses of the machine, rewards of the collection book.</summary>
    public const int ItemCombineCount = 5, EquipGachaRewardPoint = 5, EQUIP_HISTORY_REWARD_COUNT = 10;

    /// <summary>Player levels that open a feature.</summary>
    public const int
        GuildLV_Quest = 5, GuildLV_ITEMCOMBINE = 5, GuildLV_ITEMSELL = 7, GuildLV_PVP = 10, GuildLV_REPEAT = 10,
        GuildLV_WEEKLY = 15, GuildLV_DEFENSE = 20, GuildLV_UNDEAD = 25, GuildLV_RAID = 30;

    /// <summary>Entries a day.</summary>
    public const int LimitWeeklyCount = 3, LimitDefenseCount = 2, LimitUndeadCount = 3, LimitRaidCount = 3;
    public const int DefQuestListCount = 5, MaxQuestListCount = 10, ARENA_ENEMY_COUNT = 10;

    /// <summary>A won duel pays this for each step of the ladder.</summary>
    public const int PvpWinRewardGold = 3000, PvpWinRewardCoin = 10;
    public const int PvpLoseRewardGold = 500, PvpLoseRewardCoin = 5;
    public const int LeaguePoint = 200;

    /// <summary>Seconds: between two free searches for opponents, and for each map of a stage.</summary>
    public const int PvpSearchWaitTime = 600, StageTimeBase = 50;

    public const int LevelUpHP = 10, LevelUpEnemyHp = 16, CriticalPower_Base = 20, CriticalRate_Base = 1;
    public const float LevelUpAttack = 0.1f, UltimateChargeRate = 0.012f, MinDamage = 1;
    public const int GoldItemValue1 = 10, GoldItemValue2 = 50, GoldItemValue3 = 100, GoldItemValue4 = 200;

    public const int HeartBonusGuildLevelUp = 10;
    public const int ENERGY_CLEAN = 5, BuildEnergy_Add = 40;

    /// <summary>What is left of an expedition's time with either food.</summary>
    public const float DispatchBoostValue = 0.6f, DispatchBoostValue2 = 0.3f;

    /// <summary>Chances in percent: that a stage's gift is drawn twice, and that two jobs' pieces compose to one for everybody.</summary>
    public const int BonusRewardItemRate = 20, ComposeCommonItemRate = 80;

    /// <summary>Chances in a thousand draws.</summary>
    public static readonly ImmutableArray<int>
        EquipChance = [1000, 300, 100, 50, 10],
        MaterialGoodsChance = [1000, 300, 100, 10],
        RedCubeGoodsChance = [1000, 300, 100],
        WeeklyEquipGrade = [200, 100, 36, 16, 2];

    /// <summary>The share by which each level of a weekly dungeon raises the chances above its first grade.</summary>
    public const float WeeklyEquipGrade_Add = 0.1f;

    /// <summary>Weights of the rarities.</summary>
    public static readonly ImmutableArray<int> RandEquipGrade = [600, 400, 200, 50, 3];

    public static readonly ImmutableArray<int>
        RarityUpgradeStoneCount = [1, 2, 4, 7, 10, 10],
        RarityUpgradeGold = [3000, 10_000, 30_000, 90_000, 300_000, 300_000];

    public const long DefMailKeepTime = 7 * GameClock.Day, MailKeepTime_Item = 3 * GameClock.Day;
}
