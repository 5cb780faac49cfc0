namespace Drumroad.Game.Battle.Standing;

/// <summary>Where a hit comes from decides how much of it a fighter's defence takes off.</summary>
public enum HitKind { Monster, Knight, Unguarded }
