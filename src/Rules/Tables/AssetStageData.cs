namespace Drumroad.Rules.Tables;

/// <summary>One playable stage of any mode: its maps, boss, level, rewards and entry cost.</summary>
public sealed record AssetStageData(
    int ID, int _code, int _index, int _mapType, int _mode, int _chapterNum, int _stageNum, int _lockLevel, int _level,
    int _mapCode1, int _mapCode2, int _mapCode3, int _bossmonCode, int _clearExp, int _clearGold,
    int _rewardCode, int _rewardGrade, int _condType, int _sexType, int _weekType,
    int _jobType1, int _jobType2, int _jobType3, int _needHeart) : IAssetRow;

public sealed partial class AssetStageData_Helper() : AssetHelper<AssetStageData>(Rows())
{
    private ILookup<(int, int, int), AssetStageData> ByPlace =>
        field ??= GetList().ToLookup(row => (row._mapType, row._chapterNum, row._stageNum));

    /// <summary>An explore stage.</summary>
    public AssetStageData? FindStage(int chapterNum, int stageNum) => FindStage(defMapType.Explorer, chapterNum, stageNum);

    public AssetStageData? FindStage(int mapType, int chapter, int stage) => ByPlace[(mapType, chapter, stage)].FirstOrDefault();

    public List<AssetStageData> FindStageList(int mapType) => FindAll(row => row._mapType == mapType);

    /// <summary>The stages of one number in every chapter of a mode; none for number 0.</summary>
    public List<AssetStageData> FindStageList(int mapType, int stage) =>
        stage == 0 ? [] : FindAll(row => row._mapType == mapType && row._stageNum == stage);
}
