namespace Drumroad.Rules.Tables;

/// <summary>One knight property that points raise: cost and value at level 0 and per level.</summary>
public sealed record AssetProperty(
    int ID, int _code, int _index, int _type, int _maxLV,
    int _defNeedCost, float _addNeedCost, int _defValue, float _addValue) : IAssetRow;

public sealed partial class AssetProperty_Helper() : AssetHelper<AssetProperty>(Rows());
