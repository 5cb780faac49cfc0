namespace Drumroad.Game.Battle.Standing;

/// <summary>How the stage's time runs and shows.</summary>
public enum TimeGauge
{
    None,
    Clock,
    /// <summary>Real time counts, pauses included.</summary>
    RealClock,
    /// <summary>As the way that is left.</summary>
    Distance,
}
