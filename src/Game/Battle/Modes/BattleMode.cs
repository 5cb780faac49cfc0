using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>What a mode is made of, where it differs from a stage on the road. All of them stand in <see cref="BattleModes"/>.</summary>
public sealed record BattleMode
{
    /// <summary>The battle all but stands still while a lesson points at something.</summary>
    public const float LessonPace = 0.001f;

    /// <summary>Waits at the lesson's pace. A pause does not count.</summary>
    public static Wait LessonSeconds(float seconds) => Wait.Seconds(seconds * LessonPace);

    // What happens.
    public Func<Referee, ModeRules> Rules { get; init; } = referee => new(referee);
    /// <summary>The first fight: the knights present themselves, nobody is hurt, and the gauges wait for their lesson.</summary>
    public bool IsLesson { get; init; }
    /// <summary>It is not booked, and leads straight back to the town.</summary>
    public bool IsFree { get; init; }
    public bool HasStars { get; init; }
    public bool OffersRevive { get; init; }
    public bool DropsGold { get; init; } = true;
    /// <summary>Knights roll out of the way of shots.</summary>
    public bool Dodges { get; init; } = true;
    /// <summary>A knight that runs into a monster falls.</summary>
    public bool TouchKills { get; init; }
    /// <summary>It is won where the road ends, without a boss.</summary>
    public bool EndsWithRoad { get; init; }
    /// <summary>Seconds that the line-up waits for the last score.</summary>
    public float ScoreWait { get; init; }
    /// <summary>The keys of its titles.</summary>
    public (string Won, string Lost) Titles { get; init; } = ("Stage Clear", "Stage Fail");
    /// <summary>The key of what leaving it costs.</summary>
    public string LeavingCosts { get; init; } = "confirm_leave_stage";

    // Who fights.
    public Func<IEnumerable<KnightPlayer?>> Team { get; init; } = Teams.Chosen;
    /// <summary>The knights of the other side, where it has any.</summary>
    public Func<IEnumerable<KnightPlayer?>>? Rivals { get; init; }
    /// <summary>Those beyond the third wait for a comrade to fall.</summary>
    public bool FightsInTurn { get; init; }
    /// <summary>The others are friends: they find their own way, and the run ends with the leader's fall.</summary>
    public bool HasFriends { get; init; }
    /// <summary>Seconds until the weapons are drawn.</summary>
    public float WeaponDelay { get; init; } = 1.5f;
    /// <summary>The <see cref="defMissionType"/> that a run counts for; 0 for none.</summary>
    public int Mission { get; init; } = defMissionType.Quest;

    // How it is steered and shown.
    public Func<SteeringInput> Steering { get; init; } = () => new Input_Explore();
    /// <summary>Nobody steers: both sides dodge by chance and cast as soon as they can.</summary>
    public bool FightsAlone { get; init; }
    /// <summary>From the saddle and the cart nobody casts, so no gauge fills there.</summary>
    public bool HasUltimates => FightsAlone || Hud.HasUltimateButtons;
    /// <summary>The road ends before the boss, and the player circles around it.</summary>
    public bool CirclesBoss { get; init; }
    public int SideLimit { get; init; } = 9;
    public bool IsFast { get; init; }
    /// <summary>A beginner is shown how knights dodge by themselves.</summary>
    public bool Teaches { get; init; }
    /// <summary>From far off through a long lens, monsters down the road are hardly smaller than the knights.</summary>
    public BattleView View { get; init; } = new(new(0, 30, -38), new(0, 0, 16.5f), 38);
    /// <summary>Where the camera rests once the boss has come, if not where it did.</summary>
    public BattleView? BossView { get; init; }
    /// <summary>The pace of time at a giant's entrance.</summary>
    public float GiantPace { get; init; } = 1;
    public HudStyle Hud { get; init; } = new();
    /// <summary>The boss's tune plays from the start.</summary>
    public bool IsDire { get; init; }
    /// <summary>Once it is won the knights run on, instead of lining up.</summary>
    public bool RunsOn { get; init; }

    // Where it is fought.
    /// <summary>The row that gives maps, level and last boss.</summary>
    public Func<AssetStageData?> Stage { get; init; } = () => StageManager.Instance.m_selectStageAsset;
    /// <summary>The codes of its maps, in their order.</summary>
    public Func<AssetStageData?, int[]> Maps { get; init; } = stage => stage is null ? [] : [stage._mapCode1, stage._mapCode2];
    /// <summary>Templates that stand in for every map's own land and hurdle.</summary>
    public string? Land { get; init; }
    public string? Hurdle { get; init; }
    /// <summary>The key of the name that stands in for every map's own.</summary>
    public string? PlaceName { get; init; }
    /// <summary>Without hurdles, gifts lie in their places.</summary>
    public bool HasHurdles { get; init; } = true;
    /// <summary>The first map goes round and round.</summary>
    public bool IsEndless { get; init; }
    public bool IsIndoors { get; init; }
    /// <summary>Whether it is night there, whatever the clock says; null leaves it to the clock.</summary>
    public Func<AssetStageData?, bool?> IsNight { get; init; } = _ => null;

    // What comes.
    public short[] Table { get; init; } = SpawnTables.Standard;
    /// <summary>How often the table is played.</summary>
    public int Passes { get; init; } = 2;
    /// <summary>Monsters wait on the road from the first moment.</summary>
    public bool StartsFilled { get; init; } = true;
    /// <summary>Every monster flies.</summary>
    public bool AllFly { get; init; }
    /// <summary>The stage's own boss ends it, instead of the last map's.</summary>
    public bool HasStageBoss { get; init; }
    /// <summary>The boss, where neither stage nor map gives it.</summary>
    public Func<AssetMonData?>? Boss { get; init; }
    /// <summary>Each pass is a wave with a boss and a monster of its own.</summary>
    public bool ComesInWaves { get; init; }
    /// <summary>Templates of what shows where a hurdle is broken or a monster falls.</summary>
    public string? LeftByHurdles { get; init; }
    public string? LeftByMonsters { get; init; }
    /// <summary>Makes the models that only this mode needs.</summary>
    public Func<Task> Extras { get; init; } = () => Task.CompletedTask;
    /// <summary>The time, in maps, and what shows it.</summary>
    public (int Maps, TimeGauge Gauge) Time { get; init; } = (2, TimeGauge.Clock);
}
