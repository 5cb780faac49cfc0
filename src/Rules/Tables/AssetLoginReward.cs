namespace Drumroad.Rules.Tables;

/// <summary>The reward of one day of the event login.</summary>
public sealed record AssetLoginReward(
    int ID, int _code, int _index, int _dayCount,
    int _rewardType, int _rewardCode, int _rewardValue, int _vipValue) : IAssetRow;

public sealed partial class AssetLoginReward_Helper() : AssetHelper<AssetLoginReward>(Rows());
