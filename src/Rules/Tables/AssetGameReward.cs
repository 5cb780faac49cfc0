using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

/// <summary>
/// One line of a reward group. Grade 1 is always granted, higher grades are drawn (chance out of 10,000).
/// One of the codes is picked with equal weight, so a repeated code is likelier.
/// </summary>
public sealed record AssetGameReward(
    int ID, int _rewardCode, int _index, int _grade, int _probability, int _rewardType, int _rewardValue,
    ImmutableArray<int> _codes) : IAssetRow
{
    int IAssetRow._code => 0;
}

public sealed partial class AssetGameReward_Helper() : AssetHelper<AssetGameReward>(Rows())
{
    private ILookup<int, AssetGameReward> ByGroup =>
        field ??= GetList().Where(row => row._probability != 0).ToLookup(row => row._rewardCode);

    /// <summary>The lines of a group that can be granted.</summary>
    public List<AssetGameReward> FindRewardList(int code) => [.. ByGroup[code]];
}
