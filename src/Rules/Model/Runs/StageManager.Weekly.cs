namespace Drumroad.Rules.Model.Runs;

public sealed partial class StageManager
{
    private const int WeeklyMaxLevel = 40;

    private static readonly CWeeklyKnight[] week =
    [
        new(0, [6, 11, 12, 9]), new(1, [1, 3, 6]), new(2, [2, 10, 11]), new(3, [4, 7, 12]),
        new(4, [5, 8, 9]), new(5, [1, 2, 4, 5]), new(6, [3, 10, 7, 8]),
    ];

    // The choice of the last weekly run and the highest level that was open then.
    private int savedJob, savedLevel, savedMaxLevel;

    public int m_weeklyJobType { get; private set; } = defKnightJob.Knight;
    public int m_weeklyLevel { get; private set; } = 1;

    public CWeeklyKnight GetTodayWeeklyData() => week[Today];

    /// <summary>Chooses a job: at the level last played, or the highest when a new one has opened since.</summary>
    public bool SetWeeklyJobType(int job)
    {
        if (job is <= defKnightJob.None or >= defKnightJob.MAX) return false;
        int highest = GetWeeklyMaxLevel(job);
        m_weeklyJobType = job;
        m_weeklyLevel = job == savedJob && highest == savedMaxLevel ? savedLevel : highest;
        savedJob = defKnightJob.None;
        return true;
    }

    public bool SetWeeklyLevel(int level)
    {
        if (level < 1 || level > GetWeeklyMaxLevel()) return false;
        m_weeklyLevel = level;
        return true;
    }

    /// <summary>The highest open level of the chosen job.</summary>
    public int GetWeeklyMaxLevel() => GetWeeklyMaxLevel(m_weeklyJobType);

    public int GetWeeklyMaxLevel(int job) =>
        Math.Min(WeeklyMaxLevel, 1 + ScoreManager.Instance.GetBestStarCount(GetWeekelyStageAsset(job)?.ID ?? 0));

    public AssetStageData? GetWeekelyStageAsset() => GetWeekelyStageAsset(m_weeklyJobType);

    public AssetStageData? GetWeekelyStageAsset(int job) =>
        AssetManager.Instance.StageList.Find(row => row._mapType == defMapType.Weekly && row._mode == job);

    private static int Today => (int)NetTimeUtil.Now.DayOfWeek;

    private void RememberWeekly()
    {
        savedJob = m_weeklyJobType;
        savedLevel = m_weeklyLevel;
        savedMaxLevel = GetWeeklyMaxLevel();
    }
}
