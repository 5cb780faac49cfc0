namespace Drumroad.Game.Battle.Skills;

/// <summary>One part of a <see cref="Skill_Medley"/>.</summary>
public sealed record Act(SceneObject Part, Spot At = Spot.Caster)
{
    /// <summary>Seconds after the start of the whole.</summary>
    public float Delay { get; init; }
    /// <summary>Degrees of drum beyond its spot; negative is before it.</summary>
    public float Beyond { get; init; }
    /// <summary>From there, along its own axes.</summary>
    public Vector3 Offset { get; init; }
    /// <summary>How far from the middle of the road it may lie; what is wide needs less.</summary>
    public float MostAside { get; init; } = float.MaxValue;
}
