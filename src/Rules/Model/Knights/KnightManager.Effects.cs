/*
 * Keeps the timed effects of the whole roster in one stored list and deals them back to their
 * knights by knightId, so the roster must be filled before they load.
 */
namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightManager
{
    private const string TimerKey = "knight_timer_list", TimerCountKey = "knightTimeGenerateIndex";

    /// <summary>Ids that never come twice.</summary>
    public static long GenerateTimerIndex()
    {
        long next = Crypto.GetPrefsLong(TimerCountKey) + 1;
        Crypto.SetPrefsLong(TimerCountKey, next);
        return next;
    }

    public void SaveTimeData()
    {
        if (IsLoaded) Crypto.SetPrefsRecord(TimerKey, ltKnightPlayer.SelectMany(knight => knight.ltTimer).Where(Runs).ToList());
    }

    private void LoadKnightTimeData()
    {
        // Null entries, effects that have ended and those whose knight is not in the roster are
        // dropped.
        foreach (var effect in (Crypto.GetPrefsRecord<List<KnightTimeData?>>(TimerKey) ?? []).OfType<KnightTimeData>().Where(Runs))
            FindId(effect.knightId)?.ltTimer.Add(effect);
    }

    /// <summary>
    /// An effect that ends exactly now no longer runs, which matches the removal in
    /// KnightPlayer.UpdateTimeData.
    /// </summary>
    private static bool Runs(KnightTimeData effect) => effect.applyTime > GameClock.Current.Now;
}
