namespace Drumroad.Rules.Tables;

/// <summary>One player level: the experience to leave it and what reaching it grants.</summary>
public sealed record AssetGuildReward(
    int ID, int _code, int _index, int _level, int _exp, int _rewardGold, int _rewardCash,
    int _buildCode, int _buildLevel, int _rewardItemType, int _rewardCode, int _rewardCount) : IAssetRow;

public sealed partial class AssetGuildReward_Helper() : AssetHelper<AssetGuildReward>(Rows());
