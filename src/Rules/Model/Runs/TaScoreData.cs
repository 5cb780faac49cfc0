namespace Drumroad.Rules.Model.Runs;

/// <summary>A stage that was won, with its row; none when this version of the game does not know the stage.</summary>
public sealed record TaScoreData(BaseScoreData m_Data, AssetStageData? m_Assset)
{
    public bool IsOfChapter(int chapter) => m_Assset is { _mapType: defMapType.Explorer } row && row._chapterNum == chapter;
}
