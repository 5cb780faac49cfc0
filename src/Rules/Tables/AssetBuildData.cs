namespace Drumroad.Rules.Tables;

/// <summary>One building or fixed spot of the town.</summary>
public sealed record AssetBuildData(
    int ID, int _code, int _index, int _buildType, int _knightAction, int _upgradeCost,
    string _objName, string _pointName, string _spriteName, string _toolName, int _requireEnergy) : IAssetRow;

public sealed partial class AssetBuildData_Helper() : AssetHelper<AssetBuildData>(Rows());
