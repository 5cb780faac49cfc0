using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>The equipment that the player owns, worn pieces included, in a bag for each kind of slot.</summary>
public sealed partial class InvenManager : PlayerData<InvenManager>
{
    public const int ItemsPerPage = 16, MaxPages = 8;
    private const int MaxUpgrade = 9, MaxTopUpgrade = 5;

    private readonly List<TaEquipItemData>[] bags = [[], [], [], [], []];
    private TaEquipItemData? selectEquipData;

    public int GetItemCount(int slotType) => GetItemList(slotType)?.Count ?? 0;
    public List<TaEquipItemData>? GetItemList(int slotType) => IsEquipType(slotType) ? bags[GetSlotIndex(slotType)] : null;

    public TaEquipItemData? FindItem(long equipId) => bags.Select(bag => Find(bag, equipId)).FirstOrDefault(item => item is not null);
    public TaEquipItemData? GetItem(int slotType, long equipId) => Find(GetItemList(slotType), equipId);
    /// <summary>The newest piece of a bag.</summary>
    public TaEquipItemData? GetLastItem(int slotType) => GetItemList(slotType)?.MaxBy(item => item.GetID());
    /// <summary>Whether the bag holds a piece of an outfit.</summary>
    public bool ExistItemIndex(int slotType, int index) => GetItemList(slotType)?.Exists(item => item.assetEquip._index == index) ?? false;

    /// <summary>The piece that the screens deal with.</summary>
    public void SetSelectItem(TaEquipItemData? item) => selectEquipData = item;
    public TaEquipItemData? GetSelectItem() => selectEquipData;

    public int GetItemMax(int slotType) => IsEquipType(slotType) ? GetMaxItemPage(slotType) * ItemsPerPage : 0;
    /// <summary>Whether there is no room for a piece of a code.</summary>
    public bool IsMaxItem(int code) => Row(code) is { } row && GetItemCount(row._type) >= GetItemMax(row._type);

    /// <summary>The open pages of a bag, or -1 for a kind without one.</summary>
    public int GetMaxItemPage(int slotType)
    {
        if (!IsEquipType(slotType)) return -1;
        int page = MaxPages;
        while (page > 1 && GuildManager.Instance.GetData().GetOptionData(PageOption(slotType, page)) == 0) page--;
        return page;
    }

    /// <summary>Gems for a page; an event may lower them.</summary>
    public static int PagePrice => ServerAsset.Instance.GetInt("EquipSlotExtendCost", BALANCE.Cost_Cash_EquipSlotExtend);
    /// <summary>Percent off the usual price.</summary>
    public static int PageDiscount => 100 - PagePrice * 100 / BALANCE.Cost_Cash_EquipSlotExtend;

    public bool BuyPage(int slotType) =>
        GetMaxItemPage(slotType) is > 0 and < MaxPages
        && RewardManager.Instance.Create(defRewardType.Cash, 0, -PagePrice, defRewardPacket.AddSlot)
        && SetExtendInven(slotType);

    /// <summary>Opens the next page; false when all are open.</summary>
    public bool SetExtendInven(int slotType)
    {
        int pages = GetMaxItemPage(slotType);
        if (pages is -1 or MaxPages || !GuildManager.Instance.GetData().SetOptionData(PageOption(slotType, pages + 1), true)) return false;
        GuildManager.Instance.SaveGameData();
        return true;
    }

    /// <summary>Adds a piece of a code and saves it; false when the bag is full or there is no such piece.</summary>
    public bool NewInvenItem(long newItemId, int code)
    {
        if (NewItem(newItemId, code) is not { } item) return false;
        SaveData(item.GetEquipSlotType());
        return true;
    }

    /// <summary>The same without saving: the new piece, or none. An id of 0 draws a new one.</summary>
    public TaEquipItemData? NewItem(long newItemId, int code)
    {
        if (Row(code) is not { } row || GetItemList(row._type) is not { } bag || IsMaxItem(code)) return null;
        var item = new TaEquipItemData(new() { id = newItemId != 0 ? newItemId : VGenerateID.NewUniqID(defGuildIdKey.Equip), code = code, newMark = true });
        bag.Add(item);
        SortItemList(row._type);
        return item;
    }

    /// <summary>Removes a piece for good, from its wearer too.</summary>
    public bool RemoveInvenItem(long equipId)
    {
        if (FindItem(equipId) is not { } item) return false;
        int slotType = item.GetEquipSlotType();
        item.Wearer?.myEquip.SetEquipCancel(slotType, true);
        GetItemList(slotType)!.Remove(item);
        SaveData(slotType);
        return true;
    }

    public void SetUpgradeItem(TaEquipItemData item, int upgrade)
    {
        item.SetUpgrade(upgrade);
        SaveData(item.GetEquipSlotType());
    }

    /// <summary>Locks or unlocks a piece and tells whether it is locked now.</summary>
    public bool Lock(long equipId)
    {
        if (FindItem(equipId) is not { } item) return false;
        item.Data.param1 = item.IsLocked ? 0 : 1;
        SaveData(item.GetEquipSlotType());
        return item.IsLocked;
    }

    /// <summary>Sorts a bag, or all for 0: what the selected knight can wear first, then the best.</summary>
    public void SortItemList(int slotType)
    {
        if (slotType == 0)
        {
            for (int i = 0; i < bags.Length; i++) SortItemList(GetSlotType(i));
            return;
        }
        if (GetItemList(slotType) is not { } bag) return;
        var knight = KnightManager.Instance.selectPlayer?.assetData;
        var sorted = bag
            .OrderByDescending(item => item.IsPossibleEquip(knight?._sex ?? -1, knight?._job ?? 0))
            .ThenByDescending(item => item.GetGrade())
            .ThenByDescending(item => item.GetCode()).ToList();
        bag.Clear();
        bag.AddRange(sorted);
    }

    public static bool IsEquipType(int slotType) => slotType is >= defEquipSlotType.Costume1 and <= defEquipSlotType.Wing;
    public static int GetSlotType(int index) => index is >= 0 and <= 4 ? defEquipSlotType.Costume1 + index : 0;
    public static int GetSlotIndex(int slotType) => IsEquipType(slotType) ? slotType - defEquipSlotType.Costume1 : 0;
    public static int GetMaxEquipUpgrade(int grade) => grade < AssetEquipData.TopGrade ? MaxUpgrade : MaxTopUpgrade;
    public static bool IsValidData(int code) => Row(code) is not null;
    public static string GetSpriteName(int code) => Row(code)?._resName ?? "";

    /// <summary>The icon of an empty slot.</summary>
    public static string GetBaseIconName(int slotType) => slotType switch
    {
        defEquipSlotType.Weapon => "itembase0",
        defEquipSlotType.Costume1 => "itembase1",
        defEquipSlotType.Costume2 => "itembase2",
        defEquipSlotType.Costume3 => "itembase3",
        defEquipSlotType.Pet => "itembase7",
        defEquipSlotType.Wing => "itembase6",
        _ => "",
    };

    /// <summary>The profile's bit for a page from the second on.</summary>
    private static int PageOption(int slotType, int page) => (MaxPages - 1) * GetSlotIndex(slotType) + page - 2;

    private static AssetEquipData? Row(int code) => AssetManager.Instance.EquipList.FindCode(code);
    private static TaEquipItemData? Find(List<TaEquipItemData>? bag, long equipId) => bag?.Find(item => item.GetID() == equipId);
}
