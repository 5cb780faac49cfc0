/*
 * Runs the stage's time down and tells the rules when it is up. SetStageTime starts one of three
 * routines by gauge: two take seconds off stageTime, while the real clock measures from a start
 * moment. Stop and GoOn edit one shared set of causes, and while any is left the two countdowns
 * hold.
 */
namespace Drumroad.Game.Battle.Standing;

/// <summary>The stage's time.</summary>
public sealed class StageClock(Referee referee)
{
    public const int HurryFrom = 20;

    private const float LeadIn = 2;
    /// <summary>Seconds over which the damage to a raid's boss counts as recent.</summary>
    private const int RaidDamageWindow = 6;

    private float stageTime, maxStageTime;
    private Standstill standstill = Standstill.Opening;

    public float TimeLeft => stageTime;
    public bool IsUp { get; private set; }

    private IStageDisplay Display => referee.Display;

    public void SetStageTime(int mapCount, TimeGauge gauge)
    {
        // Adds to the maximum instead of replacing it, so seconds given by Lengthen before this
        // call are kept.
        stageTime = maxStageTime += BALANCE.StageTimeBase * mapCount;
        Display.SetStageTime(gauge, maxStageTime);
        if (gauge == TimeGauge.None) return;
        referee.StartRoutine(gauge switch
        {
            TimeGauge.Distance => StartDistanceRun(),
            TimeGauge.RealClock => StartPlayTimeReal(),
            _ => StartPlayTime(),
        });
    }

    /// <summary>
    /// With Opening and Ultimate both set (3), ending Opening leaves 2, and the clock still stands.
    /// </summary>
    public void Stop(Standstill cause) => Set(standstill | cause);
    /// <summary>Ends one cause. The clock runs when none is left.</summary>
    public void GoOn(Standstill cause) => Set(standstill & ~cause);

    /// <summary>Once the time is up nothing brings any back.</summary>
    public void PlusTime(float seconds)
    {
        if (IsUp) return;
        stageTime += seconds;
        Display.PlusTime(stageTime, maxStageTime);
    }

    /// <summary>Makes the whole stage longer, not only what is left of it.</summary>
    public void Lengthen(float seconds)
    {
        maxStageTime += seconds;
        PlusTime(seconds);
    }

    private void Set(Standstill causes)
    {
        standstill = causes;
        Display.TimeStop(causes != 0);
    }

    private IEnumerator StartPlayTime()
    {
        yield return Wait.Seconds(LeadIn);
        while (stageTime > 0)
        {
            yield return Wait.Seconds(1);
            if (standstill != 0) continue;
            if (referee.IsOver) yield break;
            Tick(--stageTime);
        }
        if (!referee.IsOver) End();
    }

    private IEnumerator StartPlayTimeReal()
    {
        yield return Wait.Seconds(LeadIn);
        double start = Time.RealNow;
        for (int ticks = 1; Time.RealNow - start < maxStageTime; ticks++)
        {
            yield return Wait.Seconds(1);
            if (referee.IsOver) yield break;
            // Falls on ticks 6, 12 and so on, even during a standstill, which only holds back the
            // display below.
            if (ticks % RaidDamageWindow == 0) Referee.Run.SetTempDamage(0);
            // Measured from the start moment rather than counted down, so uneven waits do not add
            // up to an error.
            if (standstill == 0) Tick(MathF.Max(0, maxStageTime - (float)(Time.RealNow - start)));
        }
        End();
    }

    private IEnumerator StartDistanceRun()
    {
        while (stageTime > 0)
        {
            yield return Wait.Seconds(1);
            if (standstill != 0) continue;
            if (referee.IsOver) yield break;
            stageTime--;
            // With 30 of 120 seconds left this shows 0.75.
            Display.ShowDistance(1 - stageTime / maxStageTime);
        }
        if (!referee.IsOver) End();
    }

    private void Tick(float left)
    {
        if (left < HurryFrom) referee.Stars.CountLateness();
        Display.Tick(left, maxStageTime);
    }

    /// <summary>
    /// IsUp has to be set before the rules are told, because Referee.Finish reads it to choose
    /// whether a defeat is shown as time running out.
    /// </summary>
    private void End()
    {
        (IsUp, stageTime) = (true, 0);
        referee.Rules.TimeOver();
    }
}
