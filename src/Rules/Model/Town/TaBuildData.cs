namespace Drumroad.Rules.Model.Town;

/// <summary>A building of the player with its row.</summary>
public sealed record TaBuildData(BuildBaseData m_Data, AssetBuildData m_Assset)
{
    public int GetPoint() => m_Data.m_point;
    public int GetMaxPoint() => BuildManager.GetMaxPoint(m_Assset._buildType, m_Data.m_level);
    /// <summary>From 0 to 1; 0 for a building without points.</summary>
    public float GetPointGaugeValue() => GetMaxPoint() is > 0 and var most ? Math.Min(1, (float)GetPoint() / most) : 0;
}
