using Drumroad.Game.Tables;

namespace Drumroad.Game.Model.Runs;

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

/// <summary>One of today's quests, with its stage.</summary>
public sealed record TaDailyDungeon(DailyDungeonData m_Data, AssetStageData m_Assset)
{
    public bool IsClear() => m_Data.m_Clear;
    public void SetClear(bool clear) => m_Data.m_Clear = clear;
}
