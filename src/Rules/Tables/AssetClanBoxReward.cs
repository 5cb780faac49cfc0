/*
 * Holds the clan box prizes as built-in rows and picks them by box type.
 */
namespace Drumroad.Rules.Tables;

/// <summary>One possible prize of a clan treasure box.</summary>
public sealed record AssetClanBoxReward(
    int ID, int _code, int _index, int _type, int _rate,
    int _rewardType, int _rewardCode, int _rewardCount) : IAssetRow;

public sealed partial class AssetClanBoxReward_Helper() : AssetHelper<AssetClanBoxReward>(Rows())
{
    /// <summary>
    /// Scans in row order; an unknown type gives an empty list.
    /// </summary>
    public List<AssetClanBoxReward> FindList(int type) => FindAll(row => row._type == type);
}
