/*
 * Reason numbers that a CUserRewardPacket carries as reqType. In RewardManager they steer what is
 * shown and told, not which goods change hands: Gacha empties the list of the last draw, Gacha and
 * BuyShopBread get a popup that does not close by itself, and ServerEventReward raises a signal
 * once the transaction is done.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>What a transaction is for.</summary>
public static class defRewardPacket
{
    /// <summary>
    /// The reasons run from 0 to 77 without a gap and MaxType stands one above them, so a new one
    /// takes 78 and moves MaxType to 79. GmReward and SystemReward lie far outside that range.
    /// </summary>
    public const int
        None = 0, GetEtcItem = 1, ChargeBuild = 2, Product = 3, Present = 4, GuildLevelUp = 5, EquipUpgrade = 6, AddSlot = 7,
        Compose = 8, Dissolve = 9, SellEquip = 10, SellEquipAll = 11, DissolveAll = 12, FriendHeart = 13,
        FriendHeartAll = 14, RepeatChapter = 15, AllClearChapter = 16, CollectWinGold = 17, CollectDefeatGold = 18,
        PvpWin = 19, PvpDefreat = 20, StageReward = 21, CombineItem = 22, SellItem = 23, LevelUp = 24, LevelGradeUp = 25,
        MailItem = 26, SearchEnemy = 27, BuyMaterial = 28, BuyKnightGold = 29, BuyKnightCash = 30, UseMeat = 31,
        DispatchReward = 32, BuyBread = 33, RefreshQuest = 34, Roulette = 35, BuyGold = 36, Gacha = 37, RefreshShop = 38,
        SellEtcItem = 39, FlagReward = 40, UseScroll = 41, FreeGacha = 42, WeaponUpgrade = 43, KnightReward = 44,
        Revive = 45, ShareEvent = 46, DailyAchive = 47, RecommendUser = 48, InitPvpSearchTime = 49, BuyScroll = 50,
        CollectDefenceItem = 51, RepeatWeeklyMode = 52, EquipRarityUpgrade = 53, CreateClan = 54, Extraction = 55,
        GachaPointReward = 56, NicknameChange = 57, BuyShopBread = 58, EventLoginReward = 59, BuyRedCubeShop = 60,
        Roulette2 = 61, ClanTreasure = 62, GetClanBoxKeyItem = 63, GameReservation = 64, RelayReward = 65,
        TranscendEquipItem = 66, LevelupPackReward = 67, EquipHistory = 68, BillingDiamond = 69, DiamondPay = 70,
        ClanHouseBuild = 71, ServerEventReward = 72, ClanLoginReward = 73, AD_WatchReward = 74, RaidRechargeCount = 75,
        DefenseRechargeCount = 76, UndeadRechargeCount = 77, MaxType = 78,
        GmReward = 10804, SystemReward = 12345;
}
