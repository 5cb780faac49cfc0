namespace Drumroad.Rules.Model.Shops;

/// <summary>What the save file keeps of one of the day's goods.</summary>
public sealed class MaterialGoodsData
{
    /// <summary>0 in the red cube shop.</summary>
    public long m_ID;
    public int m_Code;
    public int m_Count = 1;
    /// <summary>It has been bought today.</summary>
    public bool m_Buying;
}
