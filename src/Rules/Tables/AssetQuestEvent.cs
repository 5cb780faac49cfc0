namespace Drumroad.Rules.Tables;

/// <summary>One goal of a step of the event quest.</summary>
public sealed record AssetQuestEvent(
    int ID, int _code, int _step, int _stepIndex, int _missionType, int _missionValue,
    int _rewardType, int _rewardCode, int _rewardValue) : IAssetRow
{
    int IAssetRow._index => 0;
}

public sealed partial class AssetQuestEvent_Helper() : AssetHelper<AssetQuestEvent>(Rows());
