using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

/// <summary>The game's tuning. Lists by grade begin with grade 1; times are in milliseconds unless named otherwise.</summary>
public static partial class BALANCE
{
    public const int TranscendCash = 100, EQUIP_HISTORY_REWARD_COUNT = 10, CLAN_LEVELUP_POINT = 100_000, VIP_LEVEL_REPEATMODE = 0;
    public const int ComposeCommonItemRate = 80, ComposeRareItemRate = 95, HeartBonusGuildLevelUp = 10;
    public const float DispatchBoostValue = 0.6f, DispatchBoostValue2 = 0.3f;

    public const int PvpWinRewardGold = 3000, PvpWinRewardCoin = 10, PvpWinRewardPoint = 5;
    public const int PvpLoseRewardGold = 500, PvpLoseRewardCoin = 5, PvpLoseRewardPoint = 0;
    public const int LeaguePoint = 200, MaxPvpLeaguePoint = 1800, PvpMatchPoint = 30, PvpMatchPointRange = 3;
    public const int PvpDefenceWinPoint = 3, PvpDefenceLosePoint = -3;
    public const int PvpUserSearchRange = 15, PvpSearchWaitTime = 600, Cost_InitPvpSearchTime = 1;

    public const int CostBread = 6, CostScroll = 20, BuyScrollAmount = 10, CostPvp = 5, CostRevive = 5;
    public const int MaterialShopRefreshCost = 5, MaterialShopInitTime = 6, Cost_Cash_EquipSlotExtend = 40;
    public const int EquipExtractionCost = 3, EquipGachaRewardPoint = 5, ItemCombineCount = 5;

    public const int StageTimeBase = 50, CriticalPower_Base = 20, CriticalRate_Base = 1, BonusRewardItemRate = 20;
    public const int LevelUpHP = 10, LevelUpEnemyHp = 16, LevelUpEnemyAtk = 10;
    public const float UltimateChargeRate = 0.012f, LevelUpAttack = 0.1f, MinDamage = 1;
    public const int GoldItemValue1 = 10, GoldItemValue2 = 50, GoldItemValue3 = 100, GoldItemValue4 = 200;

    public const int KnightLevelUpExp = 100, KnightLevelupCost_Grade = 500, KnightLevelupCost_Level = 500;
    public const int HungryLimit = 40, ENERGY_CLEAN = 5, ENERGY_PRODUCT = 80;

    public static readonly ImmutableArray<int>
        EquipChance = [1000, 300, 100, 50, 10],
        CostumeChance = [380, 300, 250, 100, 10],
        MaterialGoodsChance = [1000, 300, 100, 10],
        RedCubeGoodsChance = [1000, 300, 100],
        MaterialGacha = [800, 200, 100, 10],
        RandEquipGrade = [600, 400, 200, 50, 3],
        WeeklyEquipGrade = [200, 100, 36, 16, 2],
        RarityUpgradeStoneCount = [1, 2, 4, 7, 10, 10],
        RarityUpgradeGold = [3000, 10_000, 30_000, 90_000, 300_000, 300_000];
    public const float WeeklyEquipGrade_Add = 0.1f;

    public const int StartGuildGold = 5000, StartGuildCash = 50, StartGuildBuildPoint = 10;
    public const int StartCharacterSlot = 1, StartKnightLevelGrade = 1, StartKnightWeaponLevel = 0;

    public const int BuildExp_Unit = 500, GuildLevelupBuildPoint = 1, PointBuild_Base = 1, PointBuild_Add_Level = 1;
    public const int BuildEnergy_Base = 80, BuildEnergy_Add = 40, ProductBuild_Base = 1, ProductBuild_MAX = 100;
    public const int GoldBox_Base = 2000, GoldBox_Add_LEVEL = 0, HappyPoint_Base = 10;

    public const long DefMailKeepTime = 604_800_000, MailKeepTime_Item = 259_200_000;

    /// <summary>Player levels that open a feature.</summary>
    public const int
        GuildLV_Chat = 5, GuildLV_Quest = 5, GuildLV_ITEMCOMBINE = 5, GuildLV_ITEMSELL = 7, GuildLV_PVP = 10,
        GuildLV_WEEKLY = 15, GuildLV_DEFENSE = 20, GuildLV_UNDEAD = 25, GuildLV_RAID = 30;

    /// <summary>Entries a day.</summary>
    public const int LimitWeeklyCount = 3, LimitDefenseCount = 2, LimitUndeadCount = 3, LimitRaidCount = 3;

    public const int ARENA_ENEMY_COUNT = 10, FriendCorpRewardCoin = 5, RecommendFriendCash = 20;
    public const int DefQuestListCount = 5, MaxQuestListCount = 10, MaxAttackUI = 5000;
    public const int MaxCollectUpgradePiece = 600, CombineRarityStoneProperty = 100;
}
