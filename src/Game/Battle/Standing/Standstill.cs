namespace Drumroad.Game.Battle.Standing;

/// <summary>Why the clock stands still.</summary>
[Flags]
public enum Standstill
{
    Opening = 1,
    Ultimate = 2,
    /// <summary>The player may pay to go on.</summary>
    Offer = 4,
}
