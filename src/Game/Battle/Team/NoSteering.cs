namespace Drumroad.Game.Battle.Team;

/// <summary>Why the player may not steer.</summary>
[Flags]
public enum NoSteering
{
    Opening = 1,
    /// <summary>A screen is open.</summary>
    Screen = 2,
    Lesson = 4,
    /// <summary>The stage is over.</summary>
    End = 8,
}
