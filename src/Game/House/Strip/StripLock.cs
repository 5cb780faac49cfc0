namespace Drumroad.Game.House.Strip;

/// <summary>What keeps the hand off a strip. Each takes back only its own lock.</summary>
[Flags]
public enum StripLock
{
    None = 0,
    /// <summary>From the first moment of a film until its bars have left.</summary>
    Film = 1,
    /// <summary>The camera is down at the machine of surprises.</summary>
    Machine = 2,
    /// <summary>The main knight climbs onto the mount.</summary>
    Saddle = 4,
}
