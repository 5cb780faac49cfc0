namespace Drumroad.Game.Battle.World;

/// <summary>How strong a monster is when it comes.</summary>
public readonly record struct MonsterStats(int Level, int MaxHp, int Hp, int Attack)
{
    /// <summary>Hit points of something of this base at a level.</summary>
    public static int SetEnemyHP(int hp, int level, int plusFactor) => plusFactor * StageManager.GetRequireAttackPoint(level, hp);
    public static int SetEnemyAtk(int atk, int level) => atk + (2 * ((level - 1) / 192) + 10) * level;
}
