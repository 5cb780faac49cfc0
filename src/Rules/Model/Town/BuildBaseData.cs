namespace Drumroad.Rules.Model.Town;

/// <summary>What the save file keeps of a building.</summary>
public sealed class BuildBaseData
{
    public int m_code;
    /// <summary>0 while it is not built.</summary>
    public int m_level;
    public int m_exp;
    /// <summary>Pieces of work, or energy, that are left.</summary>
    public int m_point;
    /// <summary>Refills bought today.</summary>
    public long m_chargeCount;
}
