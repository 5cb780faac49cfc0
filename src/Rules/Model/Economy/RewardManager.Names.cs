/*
 * Finds the name, icon and grade to show for a reward. The type picks the table, and the code
 * picks the row in it. Currencies need no code, and a gacha draw is described by its row, since
 * the piece itself is not known yet.
 */
using Drumroad.Rules.Model.Equipment;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Texts;
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Model.Economy;

/// <summary>What a reward is called and looks like, by its type and code.</summary>
public sealed partial class RewardManager
{
    private const int GoodGrade = 3;

    public static string GetName(int type, int code) => type switch
    {
        Gold => Localization.Get("Gold"),
        Cash => Localization.Get("Cash"),
        Coin => Localization.Get("Coin"),
        RedCube => Localization.Get("RedCube"),
        Diamond => Localization.Get("Diamond"),
        Clover => Localization.Get("Clover"),
        Heart => Localization.Get("Bread"),
        EquipItem => Localization.Get(AssetManager.Instance.EquipList.FindName(code)),
        Item => GuildItemManager.GetItemName(code),
        FreeGacha when Draw(code) is { } row => Localization.Get(row._localizeKey),
        _ => "",
    };

    /// <summary>Name and count in one line.</summary>
    public static string GetRewardString(int type, int code, int count) => Localization.Get("reward_item", GetName(type, code), count);

    /// <summary>
    /// A gacha code without a row fails its guard and falls through to the money icons.
    /// </summary>
    public static string GetIconName(int type, int code) => type switch
    {
        Heart => "icon_bread",
        EquipItem => InvenManager.GetSpriteName(code),
        Item => AssetManager.Instance.ItemList.FindCode(code)?._sprName ?? "",
        FreeGacha when Draw(code) is { } row => (row._equipType == defEquipSlotType.Wing, row._minGrade >= GoodGrade) switch
        {
            (true, true) => "icon_wing2",
            (true, false) => "icon_wing1",
            (false, true) => "icon_equip",
            (false, false) => "icon_equip1",
        },
        _ => defMoneyType.GetModeyIcon(type),
    };

    /// <summary>
    /// Only a known draw that is not for wings has a large picture of its own; everything else
    /// reuses the normal icon.
    /// </summary>
    public static string GetIconName_Big(int type, int code) => type == FreeGacha && Draw(code) is { } row && row._equipType != defEquipSlotType.Wing
        ? row._minGrade >= GoodGrade ? "shopicon_slot2" : "shopicon_slot1"
        : GetIconName(type, code);

    /// <summary>
    /// A draw counts by the best grade it may bring, while its icon goes by the lowest: a row from
    /// grade 2 to 4 answers 4 here but gets the plain icon. Types without grades answer 0.
    /// </summary>
    public static int GetGrade(int type, int code) => type switch
    {
        EquipItem => AssetManager.Instance.EquipList.FindCode(code)?._grade ?? 0,
        Item => AssetManager.Instance.ItemList.FindCode(code)?._grade ?? 0,
        FreeGacha => Draw(code)?._maxGrade ?? 0,
        _ => 0,
    };

    private static AssetGachaData? Draw(int code) => AssetManager.Instance.GachaList.FindCode(code);
}
