using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>The one run that is prepared, played or rewarded, and what the player chose for the next.</summary>
public sealed partial class StageManager : Singleton<StageManager>
{
    private const int SecondWorldLevel = 10;
    private const int FirstWorldChapters = 40, LastChapter = 52;
    private const int RecommendedBase = 50;
    private const float RecommendedFactor = 1.6f;
    /// <summary>Row of the stage that stands selected before the player chose one.</summary>
    private const int FirstSelection = 60;
    private const string WorldKey = "worldIndex";

    private bool stageRepeatMode;
    private bool directClearMode;
    private string? mapResource;

    /// <summary>A scene is to be shown: its name.</summary>
    public static event Action<string>? SceneWanted;

    public StagePlayData m_PlayData { get; } = new();
    /// <summary>A <see cref="GAMEMODE"/>.</summary>
    public int m_gameMode { get; set; }
    public AssetStageData? m_selectStageAsset { get; set; } = AssetManager.Instance.StageList[FirstSelection];
    /// <summary>The hits of the run.</summary>
    public List<battleHistory> history { get; } = [];

    public StagePlayData GetPlayData() => m_PlayData;

    public void SetBattleHistory(int job, int damage, float timing) => history.Add(new(timing, job, damage));

    /// <summary>The world on the map of the road. The second opens with the player's level.</summary>
    public int GetWorld()
    {
        int world = Crypto.GetPrefsInt(WorldKey, defStage.EasyMode);
        if (GuildManager.Instance.GetLevel() < SecondWorldLevel && world != defStage.EasyMode) SetWorld(world = defStage.EasyMode);
        return Math.Clamp(world, defStage.EasyMode, defStage.NormalMode);
    }

    public void SetWorld(int world) => Crypto.SetPrefsInt(WorldKey, world);

    /// <summary>Stages in a chapter of the current world.</summary>
    public int GetMaxStage() => GetMaxStage(GetWorld());

    public static (int First, int Last) ChaptersOf(int world) => world == defStage.EasyMode ? (1, FirstWorldChapters) : (FirstWorldChapters + 1, LastChapter);
    public static int GetMaxStage(int world) => world switch { defStage.EasyMode => 6, defStage.NormalMode => 4, _ => 0 };

    /// <summary>Where the map of the current world opens next time.</summary>
    public void SetNextStage(int chapter, int stage)
    {
        Crypto.SetPrefsInt(KeyOfWorld("curChapter"), chapter);
        Crypto.SetPrefsInt(KeyOfWorld("curStage"), stage);
    }

    internal static void BeginAtFirstStage()
    {
        Crypto.SetPrefsInt("curChapter", DEFINE.DEF_CURCHAPTER);
        Crypto.SetPrefsInt("curStage", DEFINE.DEF_CURSTAGE);
    }

    /// <summary>The chapter and stage of the current world that the player was in last. After a win on new ground the road goes on.</summary>
    public (int Chapter, int Stage) WhereItWasLeft()
    {
        var stages = AssetManager.Instance.StageList;
        int world = GetWorld();
        var (first, last) = ChaptersOf(world);
        int chapter = Math.Clamp(Crypto.GetPrefsInt(KeyOfWorld("curChapter"), first), first, last);
        int stage = Math.Clamp(Crypto.GetPrefsInt(KeyOfWorld("curStage"), DEFINE.DEF_CURSTAGE), 1, GetMaxStage(world));
        if (ScoreManager.Instance.GetHighStageAsset() is not { } farthest || farthest != stages.FindStage(chapter, stage)) return (chapter, stage);
        return stages.FindIndex(farthest._index + 1) is { _mapType: defMapType.Explorer } next && next._mode == world
            ? (next._chapterNum, next._stageNum)
            : (chapter, stage);
    }

    /// <summary>A value of a monster or a recommended attack, raised to a stage's level.</summary>
    public static int GetRequireAttackPoint(int level, int baseValue)
    {
        int steps = level - 1;
        return baseValue + steps * (steps / 6 + steps / 48 * 7 + steps / 192 * 50 + BALANCE.LevelUpEnemyHp);
    }

    /// <summary>What a team should have for a stage of a level, as the screens count attack.</summary>
    public static int RecommendedAttack(int level) => (int)(GetRequireAttackPoint(level, RecommendedBase) * RecommendedFactor);

    /// <summary>After a run the gift opens by itself and the same stage is offered again.</summary>
    public bool GetRepeatMode() => stageRepeatMode;
    public void SetRepeatMode(bool on) => stageRepeatMode = on;

    /// <summary>A road already won with three stars is run through without a fight.</summary>
    public bool GetDirectClearMode() => directClearMode;
    public void SetDirectClearMode(bool on) => directClearMode = on;

    /// <summary>Template of the last stage's first map piece, for the result scene.</summary>
    public string? GetMapResource() => mapResource;
    public void SetMapResource(string? template) => mapResource = template;

    private string KeyOfWorld(string key) => GetWorld() == defStage.EasyMode ? key : key + "2";
}
