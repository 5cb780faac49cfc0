namespace Drumroad.Rules.Tables;

/// <summary>The filters of one random equipment draw.</summary>
public sealed record AssetGachaData(
    int ID, int _code, int _gachaType, int _index, string _localizeKey, int _minGrade, int _maxGrade,
    int _equipType, int _sexType, int _jobType, int _rarityType, int _eventType) : IAssetRow;

public sealed partial class AssetGachaData_Helper() : AssetHelper<AssetGachaData>(Rows());
