/*
 * Keeps one record for each stage won and derives stars, highest stage and highest chapter from
 * the list on demand. ClearStage is the way in for a win: it updates the record and, for stages of
 * the road, the chapter's run counter and star reward in GuildManager. ChapterRewards pays from
 * those two, and DailyDungeonManager sets quest levels by the highest chapter.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The stages that the player has won, and how far the road has been walked.</summary>
public sealed class ScoreManager : PlayerData<ScoreManager>
{
    private const string Key = "Data_StageInfo";
    private const int StarsOfStage = 3;

    /// <summary>In the order of the first wins.</summary>
    public List<TaScoreData> m_scoreList { get; } = [];

    public TaScoreData? FindStageID(int stageId) => m_scoreList.Find(score => score.m_Data.m_StageId == stageId);
    public int GetBestScore(int stageId) => FindStageID(stageId)?.m_Data.m_BestScore ?? 0;
    public int GetBestStarCount(int stageId) => FindStageID(stageId)?.m_Data.m_BestStarCount ?? 0;
    public int GetClearCount(int stageId) => FindStageID(stageId)?.m_Data.m_ClearCount ?? 0;
    /// <summary>
    /// Ten stages make 30 stars. The callers pass the _mode of a stage row as the world.
    /// </summary>
    public static int StarsOfChapter(int world) => StarsOfStage * StageManager.GetMaxStage(world);
    public int GetChapterStarCount(int chapter) => m_scoreList.Where(score => score.IsOfChapter(chapter)).Sum(score => score.m_Data.m_BestStarCount);

    /// <summary>The farthest stage of the road that was won.</summary>
    public AssetStageData? GetHighStageAsset() =>
        m_scoreList.Select(score => score.m_Assset).Where(row => row?._mapType == defMapType.Explorer).MaxBy(row => row!.ID);

    public int GetHighStageId() => GetHighStageAsset()?.ID ?? 0;
    public int GetHighChapter() => GetHighStageAsset()?._chapterNum ?? 0;

    /// <summary>The last chapter whose stages are all won.</summary>
    public int GetHighChapterComplete()
    {
        if (GetHighStageAsset() is not { } row) return 0;
        // Relies on the road being won in order. With ten stages to a chapter, a highest stage of
        // 3-4 gives 2, and 3-10 gives 3.
        return row._stageNum < StageManager.GetMaxStage(row._mode) ? row._chapterNum - 1 : row._chapterNum;
    }

    /// <summary>Records a win. False for a stage that does not exist.</summary>
    public bool ClearStage(int stageId, int score, int stars, bool save)
    {
        if (AssetManager.Instance.StageList.FindID(stageId) is not { } row) return false;
        // The first win adds a record that starts from zeros, so the lines below serve first and
        // later wins alike.
        if (FindStageID(stageId) is not { } won) m_scoreList.Add(won = new(new() { m_StageId = stageId }, row));
        // Score and stars are kept apart, so the two bests may come from different runs.
        won.m_Data.m_BestScore = Math.Max(won.m_Data.m_BestScore, score);
        won.m_Data.m_BestStarCount = Math.Max(won.m_Data.m_BestStarCount, stars);
        won.m_Data.m_ClearCount++;
        if (row._mapType == defMapType.Explorer)
        {
            GuildManager.Instance.AddChapterClearCount(row._chapterNum);
            // Must follow the star update above, since it sums the recorded stars.
            RefreshChapterRewardType(row._chapterNum);
        }
        // Without save the caller has to see to SaveData; the changes in GuildManager are made
        // either way.
        if (save) SaveData();
        return true;
    }

    /// <summary>Holds the chapter's reward ready once every star is won.</summary>
    public void RefreshChapterRewardType(int chapter)
    {
        var guild = GuildManager.Instance;
        // A reward that is ready or already received is left alone, so further wins cannot open it
        // again.
        if (guild.GetChapterRewardType(chapter) != defChapterRewardType.None) return;
        // The first stage of the chapter tells which world sets the number of stars needed.
        if (AssetManager.Instance.StageList.FindStage(chapter, 1) is not { } first) return;
        if (GetChapterStarCount(chapter) < StarsOfChapter(first._mode)) return;
        guild.SetChapterRewardType(chapter, defChapterRewardType.Possible);
    }

    protected override void Read()
    {
        m_scoreList.Clear();
        foreach (var score in SaveFile.LoadList<BaseScoreData>(Key) ?? [])
            m_scoreList.Add(new(score, AssetManager.Instance.StageList.FindID(score.m_StageId)));
    }

    protected override void Forget() => m_scoreList.Clear();

    /// <summary>
    /// A new player has no wins, so there is nothing to prepare.
    /// </summary>
    protected override void BeginNew() { }

    protected override void Write() => SaveFile.Save(Key, m_scoreList.Select(score => score.m_Data));
}
