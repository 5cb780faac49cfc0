/*
 * Starts and ends a knight's timed effects, where applyTime is the moment an effect ends, and has
 * KnightManager store the list after each change.
 */
namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightPlayer
{
    /// <summary>The timed effects that run.</summary>
    public readonly List<KnightTimeData> ltTimer = [];

    public bool NewTimeData(eKnightTimeType type, long applyTime, long param1 = 0, long param2 = 0)
    {
        if (type == eKnightTimeType.None || applyTime <= GameClock.Current.Now) return false;
        long timerId = KnightManager.GenerateTimerIndex();
        // Added before the save, because SaveTimeData gathers the effects from the knights in the
        // roster.
        ltTimer.Add(new() { id = timerId, type = type, knightId = id, applyTime = applyTime, param1 = param1, param2 = param2 });
        KnightManager.Instance.SaveTimeData();
        return true;
    }

    public void UpdateTimeData()
    {
        if (ltTimer.RemoveAll(effect => effect.applyTime <= GameClock.Current.Now) > 0) KnightManager.Instance.SaveTimeData();
    }
}
