using System.Numerics;
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>One run: how it began, how it goes and how it ended. It lives in memory only.</summary>
public sealed class StagePlayData
{
    private const int AllStars = 0b111, StartScore = 1000, PieceKinds = 5;

    private int starGrade = AllStars;
    private int score = StartScore;
    private int goldCount;
    private int tempDamage;
    private bool isClear;

    /// <summary>The run has begun and not ended.</summary>
    public bool isStartGame { get; private set; }
    public int stageSeed { get; private set; }
    /// <summary>A <see cref="GAMEMODE"/>.</summary>
    public int modeType { get; private set; }
    /// <summary>0 in runs against other players.</summary>
    public int stageId { get; private set; }
    public int weeklyLevel { get; private set; } = 1;
    /// <summary>Level of the daily quest; 0 in other modes.</summary>
    public int dungeonLevel { get; internal set; }
    public long startTime { get; private set; }
    public long endTime { get; private set; }
    /// <summary>The player's experience and level before the run.</summary>
    public int startGuildExp { get; private set; }
    public int startGuildLevel { get; private set; }
    /// <summary>The team, as codes.</summary>
    public List<int> knightCodeList { get; } = [];
    /// <summary>Pieces picked up, by kind.</summary>
    public int[] pieceItemList { get; } = new int[PieceKinds];

    public void SetStart(int seed, int mode, int stage, int level)
    {
        isStartGame = true;
        isClear = false;
        stageSeed = seed;
        modeType = mode;
        stageId = stage;
        weeklyLevel = level;
        dungeonLevel = 0;
        starGrade = AllStars;
        score = StartScore;
        goldCount = tempDamage = 0;
        startTime = GameClock.Current.Now;
        endTime = 0;
        startGuildExp = GuildManager.Instance.GetExp();
        startGuildLevel = GuildManager.Instance.GetLevel();
        knightCodeList.Clear();
        Array.Clear(pieceItemList);
    }

    public void SetClear(bool clear)
    {
        isStartGame = false;
        isClear = clear;
        endTime = GameClock.Current.Now;
    }

    public bool IsClear() => isClear;

    public int GetGoldCount() => goldCount;
    public int AddGoldCount(int amount) => goldCount += amount;
    /// <param name="boost">Percent that the finder adds.</param>
    public int PickUpGold(int amount, float boost) => AddGoldCount((int)(amount * (boost * 0.01f + 1)));

    public bool GetStar(int index) => (starGrade >> index & 1) != 0;
    public int GetStarCount() => BitOperations.PopCount((uint)starGrade);
    public void ReduceStar(int index) => starGrade &= ~(1 << index);
    public void ResetStar() => starGrade = AllStars;

    public int GetScore() => score;
    public void SetScore(int value) => score = value;
    public int AddScore(int amount) => score += amount;

    /// <summary>What the raid boss has taken of late.</summary>
    public int GetTempDamage() => tempDamage;
    public void SetTempDamage(int value) => tempDamage = value;
    public void AddTempDamage(int amount) => tempDamage += amount;

    public int GetPieceItem(int index) => pieceItemList.ElementAtOrDefault(index);

    public bool AddPieceItem(int index, int count)
    {
        if (index is < 0 or >= PieceKinds) return false;
        pieceItemList[index] += count;
        return true;
    }
}
