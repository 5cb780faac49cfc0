namespace Drumroad.Engine.Graphics.Effects;

/// <summary>White shapes that every particle can wear; its colour tints them.</summary>
public enum ParticleShape
{
    /// <summary>A round glow that fades to its edge.</summary>
    Soft,
    /// <summary>A clear disc.</summary>
    Dot,
    /// <summary>A four-pointed glint.</summary>
    Spark,
    Star,
    Ring,
    /// <summary>A puff with a lit side.</summary>
    Smoke,
    Flame,
    /// <summary>Long and thin; wants <see cref="ParticleSettings.Stretch"/>.</summary>
    Streak,
    Drop,
    Leaf,
    Petal,
    Flake,
    Heart,
    Paper,
    Bubble,
    Note,
    /// <summary>The jagged star of a blow.</summary>
    Burst,
    Bolt,
    /// <summary>An angular splinter.</summary>
    Shard,
    /// <summary>Flies tip first where it is stretched.</summary>
    Arrow,
}
