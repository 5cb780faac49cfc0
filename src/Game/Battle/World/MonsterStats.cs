namespace Drumroad.Game.Battle.World;

/// <summary>How strong a monster is when it comes.</summary>
public readonly record struct MonsterStats(int Level, int MaxHp, int Hp, int Attack);
