namespace Drumroad.Game.Battle.World;

/// <summary>How a monster behaves. From <see cref="Boss"/> on they are bosses.</summary>
public static class EnemyKind
{
    /// <summary>A thing that broke, not a monster.</summary>
    public const int None = -1;
    /// <summary>Called by a boss; falls from the sky.</summary>
    public const int Extra = 0;
    public const int Ground = 1, Large = 2, Flyer = 5;
    public const int Boss = 10, SpecialBoss = 1000, RaidBoss = 1100, TutorialBoss = 1200;
}
