using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>The battle about to begin, with all that its mode leaves to chance drawn once. Loading and set-up both read it.</summary>
public sealed class BattlePlan
{
    private const int DefenceBoss = 200001000, DefenceMonster = 200000000;
    /// <summary>The monsters of later stretches are made while the fight goes on.</summary>
    private const int AwaitedSegments = 2;

    public int GameMode { get; } = StageManager.Instance.m_gameMode;
    public BattleMode Mode { get; }
    public IReadOnlyList<KnightPlayer> Team { get; }
    public IReadOnlyList<KnightPlayer> Rivals { get; }
    /// <summary>Null where no row sets the level.</summary>
    public AssetStageData? Stage { get; }
    public bool IsNight { get; }
    public IReadOnlyList<Segment> Segments { get; }
    /// <summary>The land that follows the last stretch.</summary>
    public string? LastLand { get; }

    private static AssetManager Assets => AssetManager.Instance;

    public BattlePlan()
    {
        Mode = BattleModes.Of(GameMode);
        Team = [.. Mode.Team().OfType<KnightPlayer>()];
        Rivals = [.. Mode.Rivals?.Invoke().OfType<KnightPlayer>() ?? []];
        Stage = Mode.Stage();
        IsNight = Mode.IsNight(Stage) ?? Almanac.IsNightTime() && Tutorial.Instance.BattleStep == TutorialStep.None;
        Segments = [.. Mode.Maps(Stage).Select(MakeSegment)];
        if (Mode.ComesInWaves) (Stage, Segments) = (null, Waves(Segments[0]));
        if (!Mode.IsEndless && Stage is not null && Assets.MapList.FindCode(Stage._mapCode3) is { } last) LastLand = "Map/" + last._resName;
    }

    /// <summary>Makes the models on worker threads. Done when the battle can begin; what comes later follows by itself.</summary>
    public Task Prepare()
    {
        KnightPlayer[] knights = [.. Team, .. Rivals];
        string[] lands = [.. Segments.Select(s => s.Map).Append(LastLand).OfType<string>()];
        var first = Task.WhenAll(
            CharacterManager.Prepare(knights),
            KnightMotions.Prepare([.. knights.Select(knight => KnightMotions.OnStage(knight.GetJobName())).Distinct()]),
            Mode.Extras(),
            Villagers.Prepare(),
            Maps.Prepare(lands.Take(1)),
            Monsters.Prepare(Models(Segments.Take(AwaitedSegments))));
        first.ContinueWith(_ => Task.WhenAll(Maps.Prepare(lands), Monsters.Prepare(Models(Segments))), TaskScheduler.Default)
            .Unwrap().Logged("Preparing the rest of the road");
        return first;
    }

    private static IEnumerable<string> Models(IEnumerable<Segment> segments) => segments.SelectMany(s => s.Monsters).Select(m => m._resName);

    private Segment MakeSegment(int mapCode, int place)
    {
        var map = Assets.MapList.FindCode(mapCode);
        int sky = IsNight ? Skies.NightOver(map?._resName) : map?._sky ?? 0;
        var land = new Segment
        {
            MapRow = map,
            Map = Mode.Land ?? "Map/" + map?._resName,
            Hurdle = Mode.HasHurdles ? Mode.Hurdle ?? "Map/hurdle" + map?._index : null,
            Sky = Skies.Sky(sky),
            Cloud = Skies.Clouds(sky),
        };
        if (map is null || Mode.Rivals is not null) return land;
        var monsters = Assets.MonList;
        int stageBoss = Mode.HasStageBoss && place >= Mode.Passes - 1 ? Stage?._bossmonCode ?? 0 : 0;
        return land with
        {
            First = monsters.FindCode(map._monCode1),
            Second = monsters.FindCode(map._monCode2),
            Flyer = monsters.FindCode(map._flycode),
            Boss = Mode.Boss is { } own ? own() : monsters.FindCode(stageBoss != 0 ? stageBoss : map._bossCode),
        };
    }

    /// <summary>Every wave of the defence has a boss and a monster of its own; all run over the one map.</summary>
    private Segment[] Waves(Segment ground) =>
    [
        .. Enumerable.Range(0, Mode.Passes).Select(wave => ground with
        {
            First = wave == 0 ? ground.First : Assets.MonList.FindCode(DefenceMonster + wave),
            Boss = Assets.MonList.FindCode(DefenceBoss + wave),
        }),
    ];
}
