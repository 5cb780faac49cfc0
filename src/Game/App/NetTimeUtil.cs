using Drumroad.Engine.Platform;

namespace Drumroad.Game.App;

/// <summary>Dates and the game clock's milliseconds, without any zone conversion.</summary>
public static class NetTimeUtil
{
    /// <summary>The game clock as a date.</summary>
    public static DateTime Now => TimeFromTimestamp(GameClock.Current.Now);

    public static long TimestampFromDateTime(DateTime date) =>
        (date.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;

    public static DateTime TimeFromTimestamp(long timestamp) =>
        new(DateTime.UnixEpoch.Ticks + timestamp * TimeSpan.TicksPerMillisecond);
}
