namespace Drumroad.Rules.Model.Runs;

/// <summary>One of today's quests, with its stage.</summary>
public sealed record TaDailyDungeon(DailyDungeonData m_Data, AssetStageData m_Assset)
{
    public bool IsClear() => m_Data.m_Clear;
    public void SetClear(bool clear) => m_Data.m_Clear = clear;
}
