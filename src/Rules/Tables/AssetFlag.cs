namespace Drumroad.Rules.Tables;

/// <summary>One achievement flag. Its position is its bit in the player's mask of claimed flags.</summary>
public sealed record AssetFlag(
    int ID, int _code, int _index, int _text, int _unLockType, int _unLockValue,
    int _rewardCount, int _rewardCode, int _rewardType) : IAssetRow;

public sealed partial class AssetFlag_Helper() : AssetHelper<AssetFlag>(Rows());
