namespace Drumroad.Rules.Tables;

/// <summary>One delivery offer for a material.</summary>
public sealed record AssetDeliveryItem(
    int ID, int _code, int _index, int _type, int _grade, int _lifeType, string _sprName,
    int _coin, int _cash, int _max, int _point, int _limitExp,
    int _rewardType, int _rewardCode, int _rewardCount) : IAssetRow;

public sealed partial class AssetDeliveryItem_Helper() : AssetHelper<AssetDeliveryItem>(Rows());
