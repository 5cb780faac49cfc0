namespace Drumroad.Rules.Model.Runs;

/// <summary>What the save file keeps of one of today's quests.</summary>
public sealed class DailyDungeonData
{
    /// <summary>Place in today's list, from 0.</summary>
    public int m_Index;
    public int m_Code;
    /// <summary>The player's highest chapter when the list was drawn.</summary>
    public int m_Ticket;
    public int m_Level;
    public bool m_Clear;
}
