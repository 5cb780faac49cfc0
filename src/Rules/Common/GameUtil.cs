namespace Drumroad.Rules.Common;

/// <summary>
/// A counter that refills one unit per period up to a maximum. The owner keeps the count and the time at which the
/// current unit began to charge (0 when none charges); time that passed while the game was closed counts too.
/// </summary>
public static class GameUtil
{
    public static void UpdateHeartData(ref int count, ref long chargeTime, int max, long period)
    {
        if (count >= max)
        {
            chargeTime = 0;
            return;
        }

        long now = GameClock.Current.Now;
        // A clock that was set back starts the unit again.
        if (chargeTime == 0 || now < chargeTime) chargeTime = now;
        long units = (now - chargeTime) / period;
        bool beyondFull = units <= max && count + units > max;
        count = (int)Math.Min(count + units, max);
        chargeTime = beyondFull ? 0 : chargeTime + units * period;
    }

    /// <summary>Milliseconds until the next unit; 0 when full.</summary>
    public static long GetHeartRemainTime(long count, long chargeTime, long max, long period)
    {
        if (chargeTime <= 0 || count >= max) return 0;
        long elapsed = Math.Max(0, GameClock.Current.Now - chargeTime);
        return Math.Max(0, period - elapsed);
    }
}
