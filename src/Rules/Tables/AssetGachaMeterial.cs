namespace Drumroad.Rules.Tables;

/// <summary>One possible result of a material draw.</summary>
public sealed record AssetGachaMeterial(
    int ID, int _code, int _gachaCode, int _gachaIndex, int _grade, int _index, int _rewardType, int _itemCode,
    int _minCount, int _maxCount, int _probability, int _maxGrade, int _goodsAmount, int _goodsCount) : IAssetRow;

public sealed partial class AssetGachaMeterial_Helper() : AssetHelper<AssetGachaMeterial>(Rows());
