/*
 * Gives the rules one shared entry to the tables, reached through Instance. Creating that object
 * runs the property initializers from top to bottom, and each helper loads its own rows and
 * indexes them in its base constructor. The properties have no setters, so a table stays the same
 * object afterwards.
 */
namespace Drumroad.Rules.Tables;

/// <summary>All data tables of the game, built together at the first use.</summary>
public sealed class AssetManager
{
    /// <summary>
    /// Private, so code outside cannot build a second set of tables.
    /// </summary>
    private AssetManager() { }

    /// <summary>
    /// Assigned only after every table below is built; a helper constructor that read Instance
    /// would still find null.
    /// </summary>
    public static AssetManager Instance { get; } = new();

    public AssetStory_Helper GuildStory { get; } = new();
    public AssetTutorial_Helper Tutorial { get; } = new();
    public AssetGuildReward_Helper GuildReward { get; } = new();
    public AssetGuildQuest_Helper GuildQuest { get; } = new();
    public AssetBuildData_Helper BuildList { get; } = new();
    public AssetBuildReward_Helper BuildReward { get; } = new();
    public AssetKnightData_Helper KnightList { get; } = new();
    public AssetKnightWeapon_Helper KnightWeapon { get; } = new();
    public AssetProperty_Helper KnightProperty { get; } = new();
    public AssetEquipData_Helper EquipList { get; } = new();
    public AssetAbilityData_Helper AbilityList { get; } = new();
    public AssetMissionData_Helper MissionList { get; } = new();
    public AssetMapData_Helper MapList { get; } = new();
    public AssetMonData_Helper MonList { get; } = new();
    public AssetStageData_Helper StageList { get; } = new();
    /// <summary>
    /// FindRewardList groups the rows at its first call and drops those of probability 0, while
    /// GetList still returns them.
    /// </summary>
    public AssetGameReward_Helper GameReward { get; } = new();
    public AssetChapterReward_Helper ChapterReward { get; } = new();
    public AssetItemData_Helper ItemList { get; } = new();
    public AssetDeliveryItem_Helper DeliveryItem { get; } = new();
    public AssetShopData_Helper ShopItem { get; } = new();
    public AssetShopReward_Helper ShopReward { get; } = new();
    public AssetMeterialGoods_Helper MaterialGoods { get; } = new();
    /// <summary>
    /// The row type is named after the arena, the property after the red cube.
    /// </summary>
    public AssetArenaGoods_Helper RedCubeGoods { get; } = new();
    public AssetCasinoGoods_Helper CasinoGoods { get; } = new();
    public AssetBillingItem_Helper BillingItem { get; } = new();
    public AssetTodayReward_Helper TodayReward { get; } = new();
    public AssetLoginReward_Helper LoginReward { get; } = new();
    public AssetPackageItem_Helper PackageItem { get; } = new();
    public AssetFlag_Helper FlagList { get; } = new();
    public AssetGachaData_Helper GachaList { get; } = new();
    public AssetGachaMeterial_Helper MeterialGacha { get; } = new();
    /// <summary>
    /// Values are text, so a caller that needs a number must parse it.
    /// </summary>
    public AssetServerParam_Helper ServerParam { get; } = new();
    public AssetArenaBuffdata_Helper ArenaBuff { get; } = new();
    public AssetClanBoxReward_Helper ClanBox { get; } = new();
    public AssetRelayReward_Helper RelayItem { get; } = new();
    public AssetLevelupPackage_Helper LevelPack { get; } = new();
}
