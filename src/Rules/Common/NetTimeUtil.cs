namespace Drumroad.Rules.Common;

/// <summary>Dates and the game clock's milliseconds, without any zone conversion.</summary>
public static class NetTimeUtil
{
    private static readonly long latest = TimestampFromDateTime(new(9000, 1, 1));

    /// <summary>The game clock as a date.</summary>
    public static DateTime Now => TimeFromTimestamp(GameClock.Current.Now);

    public static long TimestampFromDateTime(DateTime date) =>
        (date.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;

    /// <summary>Any number gives a date that one can reckon with, as a damaged record needs it.</summary>
    public static DateTime TimeFromTimestamp(long timestamp) =>
        new(DateTime.UnixEpoch.Ticks + Math.Clamp(timestamp, 0, latest) * TimeSpan.TicksPerMillisecond);
}
