namespace Drumroad.Rules.Tables;

/// <summary>One step of a level-up package: a reward released at a player level.</summary>
public sealed record AssetLevelupPackage(
    int ID, int _code, int _index, int _innateNumber, int _goodsType, int _level,
    int _rewardType, int _rewardCode, int _rewardValue) : IAssetRow;

public sealed partial class AssetLevelupPackage_Helper() : AssetHelper<AssetLevelupPackage>(Rows());
