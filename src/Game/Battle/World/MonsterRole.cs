namespace Drumroad.Game.Battle.World;

/// <summary>What a monster comes as.</summary>
/// <param name="Kind">An <see cref="EnemyKind"/>.</param>
/// <param name="HpPlus">A factor of its hit points.</param>
public readonly record struct MonsterRole(int Kind, int HpPlus = 1, float Scale = 1);
