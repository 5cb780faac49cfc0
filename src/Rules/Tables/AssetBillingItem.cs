namespace Drumroad.Rules.Tables;

/// <summary>One product of the store. Purchases are compared by the innate number.</summary>
public sealed record AssetBillingItem(
    int ID = 0, int _code = 0, int _index = 0, int _innateNumber = 0, string _ProductID = "",
    int _BuyCash = 0, int _BonusCash = 0, string _name = "", float _cost = 0, int _itemIndex = 0, int _itemCount = 0,
    int _rewardType = 0, int _firstTimeCash = 0, int _type = 0, int _vipPoint = 0, int _diamond = 0,
    string _CountryCode = "", string _platform = "", int _eventType = 0, string _icon = "", string _subName = "") : IAssetRow;

public sealed partial class AssetBillingItem_Helper() : AssetHelper<AssetBillingItem>(Rows())
{
    public List<AssetBillingItem> FindList(int eventType) => FindAll(row => row._eventType == eventType);

    public AssetBillingItem? FindItem(int eventType, int index) =>
        Find(row => row._eventType == eventType && row._index == index);

    /// <summary>A blank product when no row has the number.</summary>
    public AssetBillingItem FindItem(int innateNumber) => Find(row => row._innateNumber == innateNumber) ?? new();
}
