namespace Drumroad.Rules.Tables;

/// <summary>One daily mission: what it counts, how far, from which player level, and its reward.</summary>
public sealed record AssetMissionData(
    int ID, int _code, int _index, int _achiveType, int _conditionValue, int _level,
    int _rewardType, int _rewardCode, int _rewardValue) : IAssetRow;

public sealed partial class AssetMissionData_Helper() : AssetHelper<AssetMissionData>(Rows());
