namespace Drumroad.Rules.Tables;

/// <summary>One step of the play-time relay, ready some minutes after the step before was claimed.</summary>
public sealed record AssetRelayReward(
    int ID, int _code, int _index, int _time, int _rewardType, int _rewardCode, int _rewardValue) : IAssetRow;

public sealed partial class AssetRelayReward_Helper() : AssetHelper<AssetRelayReward>(Rows());
