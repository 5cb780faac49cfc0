namespace Drumroad.Game.Battle.Modes;

/// <summary>Where the camera rests, and the point it looks at then.</summary>
/// <param name="Lens">Degrees of view.</param>
public readonly record struct BattleView(Vector3 Place, Vector3 Target, float Lens);
