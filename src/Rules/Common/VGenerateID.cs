namespace Drumroad.Rules.Common;

/// <summary>Unique ids: type × 10^16 + game clock in milliseconds × 1000 + a counter.</summary>
public static class VGenerateID
{
    public const long ID_TYPE_SCOPE = 10_000_000_000_000_000;
    private const int PerMillisecond = 1000;

    private static readonly Lock gate = new();
    private static long last;

    public static long NewUniqID(int idType)
    {
        lock (gate)
        {
            // Never backwards, whatever the clock does; a full millisecond runs on into the next.
            last = Math.Max(last + 1, GameClock.Current.Now * PerMillisecond);
            return idType * ID_TYPE_SCOPE + last;
        }
    }

    /// <summary>Keeps later ids above one that is already in use, as a save made before the clock was set back may hold.</summary>
    public static void KeepAbove(long uniqID)
    {
        lock (gate) last = Math.Max(last, uniqID % ID_TYPE_SCOPE);
    }
}
