using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>What a mode is made of, where it differs from a stage on the road. All of them stand in <see cref="BattleModes"/>.</summary>
public sealed record BattleMode
{
    // Who fights.
    public Func<IEnumerable<KnightPlayer?>> Team { get; init; } = Teams.Chosen;
    /// <summary>The knights of the other side, where it has any.</summary>
    public Func<IEnumerable<KnightPlayer?>>? Rivals { get; init; }
    /// <summary>Those beyond the third wait for a comrade to fall.</summary>
    public bool FightsInTurn { get; init; }
    /// <summary>Seconds until the weapons are drawn.</summary>
    public float WeaponDelay { get; init; } = 1.5f;
    /// <summary>The <see cref="defMissionType"/> that a run counts for; 0 for none.</summary>
    public int Mission { get; init; } = defMissionType.Quest;

    // How it is steered and shown.
    public Func<SteeringInput> Steering { get; init; } = () => new Input_Explore();
    public int SideLimit { get; init; } = 9;
    public bool IsFast { get; init; }
    /// <summary>A beginner is shown how knights dodge by themselves.</summary>
    public bool Teaches { get; init; }
    /// <summary>Where the camera rests, if not where it does on the road.</summary>
    public BattleView? View { get; init; }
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
    /// <summary>The stage's own boss ends it, instead of the last map's.</summary>
    public bool HasStageBoss { get; init; }
    /// <summary>Templates of what shows where a hurdle is broken or a monster falls.</summary>
    public string? LeftByHurdles { get; init; }
    public string? LeftByMonsters { get; init; }
    /// <summary>Makes the models that only this mode needs.</summary>
    public Func<Task> Extras { get; init; } = () => Task.CompletedTask;
    /// <summary>The time, in maps, and what shows it: 0 nothing, 1 the clock, 2 the way.</summary>
    public (int Maps, int Gauge) Time { get; init; } = (2, 1);
}

/// <param name="Lens">Degrees of view.</param>
public readonly record struct BattleView(Vector3 Place, Vector3 Target, float Lens);
