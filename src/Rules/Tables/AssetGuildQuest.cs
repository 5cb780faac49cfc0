namespace Drumroad.Rules.Tables;

/// <summary>One dispatch quest and the knights it asks for.</summary>
public sealed record AssetGuildQuest(
    int ID, int _code, int _index, int _level, int _knightGrade, int _knightCount,
    int _limitLevel, int _jobIndex, int _upgrade, int _lifeType) : IAssetRow;

public sealed partial class AssetGuildQuest_Helper() : AssetHelper<AssetGuildQuest>(Rows());
