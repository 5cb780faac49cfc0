/*
 * Draws the day's quests from the daily stages and keeps them in the save file with their won
 * marks. Each quest pairs saved data with its row in the stage table, and that row is looked up
 * again by code on loading. QuestBoard sets the chosen index before a run, and RunResult uses it
 * afterwards to mark the quest as won. A new list replaces the old one whole, won quests included.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The quests of the day. Each can be won once.</summary>
public sealed class DailyDungeonManager : PlayerData<DailyDungeonManager>
{
    private const string Key = "Data_DailyDungeon";
    private const int MaxLevel = 32, MaxPriceLevel = 33, EasierLevels = 6;

    private int dailyIndex;

    public List<TaDailyDungeon> m_ltDailyDungeon { get; private set; } = [];

    public int GetCount() => m_ltDailyDungeon.Count;
    /// <summary>
    /// Searches by the stored index, not by list position; the two can differ once Read has dropped
    /// a quest.
    /// </summary>
    public TaDailyDungeon? FindIndex(int index) => m_ltDailyDungeon.Find(dungeon => dungeon.m_Data.m_Index == index);

    /// <summary>The quest that the player chose.</summary>
    public int GetDailyIndex() => dailyIndex;

    public void SetDailyIndex(int index)
    {
        // An index out of range is ignored and the earlier choice stays.
        if (index is >= 0 and < BALANCE.MaxQuestListCount) dailyIndex = index;
    }

    /// <summary>The level that prices a new list.</summary>
    public int GetDungeonLevel() => m_ltDailyDungeon.Count == 0 ? 1 : Math.Min(m_ltDailyDungeon[0].m_Data.m_Ticket, MaxPriceLevel);

    /// <summary>New quests, for the day or for gems.</summary>
    public void RenewalDailyDungeon()
    {
        Draw();
        SaveData();
    }

    public override void BeginDay() => RenewalDailyDungeon();

    protected override void Read()
    {
        var saved = SaveFile.LoadList<DailyDungeonData>(Key) ?? [];
        // Find gives null for a stage that is no longer in the table, and OfType drops those
        // entries.
        m_ltDailyDungeon = [.. saved.Select(Find).OfType<TaDailyDungeon>()];
        if (m_ltDailyDungeon.Count == 0) RenewalDailyDungeon();
    }

    protected override void Forget() => m_ltDailyDungeon = [];

    protected override void BeginNew() => Draw();

    protected override void Write() => SaveFile.Save(Key, m_ltDailyDungeon.Select(dungeon => dungeon.m_Data));

    private static TaDailyDungeon? Find(DailyDungeonData data) =>
        AssetManager.Instance.StageList.FindCode(data.m_Code) is { } row ? new(data, row) : null;

    private void Draw()
    {
        var stages = AssetManager.Instance.StageList.FindStageList(defMapType.Daily);
        // The VIP level sets how many quests are drawn, capped below by the number of daily
        // stages.
        int count = BALANCE.GetQuestMaxCount(GuildManager.Instance.GetVIPLevel());
        int chapter = ScoreManager.Instance.GetHighChapter();
        TaStdUtil.OutRandomRangeNumber(0, stages.Count - 1, Math.Min(count, stages.Count), out var drawn);
        m_ltDailyDungeon = [.. drawn.Select((place, i) => new TaDailyDungeon(
            new()
            {
                m_Index = i,
                m_Code = stages[place]._code,
                m_Ticket = chapter,
                m_Level = Math.Clamp(Chance.Range(chapter - EasierLevels, chapter + 1), 1, MaxLevel),
            },
            stages[place]))];
    }
}
