namespace Drumroad.Rules.Tables;

/// <summary>One offer of the material shop.</summary>
public sealed record AssetMeterialGoods(
    int ID, int _code, int _index, string _name, int _goodsType, int _itemGrade, int _itemIndex,
    int _buyType, int _buyCost, int _property, int _rewardType, int _rewardCode, int _rewardCount) : IGoodsRow;

public sealed partial class AssetMeterialGoods_Helper() : AssetHelper<AssetMeterialGoods>(Rows());
