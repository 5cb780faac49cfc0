/*
 * Fixes the base numbers from which row codes are computed or written out. The tables for
 * buildings, casino goods, clan boxes and flags add a small offset to their base, while arena
 * goods and building rewards spell out whole codes, so a changed base would move the former and
 * leave the latter behind.
 */
namespace Drumroad.Rules.Tables;

public static class ObjectDefine
{
    /// <summary>Where the codes of each family of rows begin.</summary>
    public static class eCode
    {
        /// <summary>
        /// BuildReward starts only 1000000 above Build, so a building id added to Build has to stay
        /// below that: id 17 gives 50000017.
        /// </summary>
        public const int
            Item = 10000000, Equip = 20000000, Knight = 30000000, Build = 50000000, BuildReward = 51000000,
            KnightSkill = 60000000, Pet = 70000000, Shop = 80000000, Ability = 90000000, Map = 100000000,
            Stage = 110000000, Dungeon = 120000000, DailyStage = 130000000, Mon = 200000000, KnightUpgrade = 300000000,
            Story = 310000000, Life = 320000000, Goods = 340000000, Fox = 350000000, Casino = 360000000,
            Attendance = 370000000, GuildSkill = 400000000, GuildQuest = 410000000, GuildLevel = 420000000,
            KnightFace = 500000000, KnightHair = 510000000, KnightBody = 520000000, KnightEtc = 530000000,
            DailyMission = 600000000, ArchiveMission = 610000000, BilligIndex = 620000000, Tutorial = 630000000,
            PacakgeItem = 640000000, GachaEquip = 650000000, Flag = 660000000, ShopReward = 670000000,
            GachaMaterial = 680000000, ServerParam = 690000000, ArenaGoods = 700000000, ClanBoxReward = 710000000,
            RetryReward = 720000000, LevelReward = 730000000, BluePayAsset = 740000000, QuestEvent = 750000000;
    }
}
