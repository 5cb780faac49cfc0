namespace Drumroad.Rules.Tables;

/// <summary>One content line of a shop offer.</summary>
public sealed record AssetShopReward(
    int ID, int _code, int _shopCode, int _index, int _rewardNum,
    int _rewardType, int _rewardCode, int _rewardcount) : IAssetRow;

public sealed partial class AssetShopReward_Helper() : AssetHelper<AssetShopReward>(Rows());
