namespace Drumroad.Rules.Tables;

/// <summary>One offer of the red-cube shop.</summary>
public sealed record AssetArenaGoods(
    int ID, int _code, int _index, string _name, int _goodsType, int _itemGrade, int _itemIndex,
    int _buyType, int _buyCost, int _property, int _rewardType, int _rewardCode, int _rewardCount) : IGoodsRow;

public sealed partial class AssetArenaGoods_Helper() : AssetHelper<AssetArenaGoods>(Rows());
