namespace Drumroad.Rules.Tables;

/// <summary>One possible result of a knight's work at a building.</summary>
public sealed record AssetBuildReward(
    int ID, int _index, int _code, int _buildCode, int _rewardLevel, int _probability,
    int _rewardType, int _rewardItemCode, int _rewardItemCount, int _subType) : IAssetRow;

public sealed partial class AssetBuildReward_Helper() : AssetHelper<AssetBuildReward>(Rows())
{
    public List<AssetBuildReward> FindRewardList(int buildCode) => FindAll(row => row._buildCode == buildCode);
}
