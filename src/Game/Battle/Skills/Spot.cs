namespace Drumroad.Game.Battle.Skills;

/// <summary>Where on the road a part of an attack is set down.</summary>
public enum Spot
{
    /// <summary>Below the caster, facing down the road.</summary>
    Caster,
    /// <summary>The same, turned to the target.</summary>
    Aimed,
    /// <summary>At the target's front. From there on it rides on the drum.</summary>
    Target,
}
