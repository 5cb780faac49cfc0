namespace Drumroad.Rules.Tables;

/// <summary>The reward of one day of the monthly attendance.</summary>
public sealed record AssetTodayReward(
    int ID, int _code, int _index, int _dayCount,
    int _rewardType, int _rewardCode, int _rewardValue, int _vipValue) : IAssetRow;

public sealed partial class AssetTodayReward_Helper() : AssetHelper<AssetTodayReward>(Rows());
