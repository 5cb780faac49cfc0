namespace Drumroad.Rules.Model.Runs;

/// <summary>What the save file keeps of a stage that was won.</summary>
public sealed class BaseScoreData
{
    public int m_StageId;
    public int m_BestScore;
    /// <summary>0 to 3; for a weekly stage the highest level won.</summary>
    public int m_BestStarCount;
    public int m_ClearCount;
}
