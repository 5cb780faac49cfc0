namespace Drumroad.Rules.Tables;

/// <summary>A reward of a chapter (clear type 1 repeated clears, 2 stars) or of a knight's level grade (3).</summary>
public sealed record AssetChapterReward(
    int ID, int _clearType, int _rewardId, int _index, int _chapterNum, int _rewardIndex,
    int _rewardType, int _rewardCode, int _rewardValue) : IAssetRow
{
    int IAssetRow._code => 0;
}

public sealed partial class AssetChapterReward_Helper() : AssetHelper<AssetChapterReward>(Rows());
