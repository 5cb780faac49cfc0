namespace Drumroad.Basics;

public interface IGameClock
{
    /// <summary>Milliseconds from 1970-01-01 00:00 of the same local clock, without zone conversion.</summary>
    long Now { get; }
}

/// <summary>The clock that the game lives by.</summary>
public static class GameClock
{
    /// <summary>Spans in its milliseconds.</summary>
    public const long Minute = 60_000, Hour = 60 * Minute, Day = 24 * Hour;

    public static IGameClock Current { get; set; } = new WallClock();

    private sealed class WallClock : IGameClock
    {
        public long Now => (DateTime.Now.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;
    }
}
