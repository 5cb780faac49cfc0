namespace Drumroad.Rules.Tables;

/// <summary>One offer of the gacha machine (shop type 1), the material shop's other goods (2) or the gold shop (3).</summary>
public sealed record AssetShopData(
    int ID, int _code, int _index, int _shopType, int _goodsType, int _goodsIndex, int _equipType,
    int _buyGold, int _buyGem, int _buyClover, int _buyCoin, int _minGrade, int _maxGrade,
    int _goodsAmount, int _goodsCount, string _iconName, string _name, int _show) : IAssetRow;

public sealed partial class AssetShopData_Helper() : AssetHelper<AssetShopData>(Rows());
