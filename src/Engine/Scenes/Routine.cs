using System.Collections;

namespace Drumroad.Engine.Scenes;

/// <summary>What a routine can wait for, beside null (the next frame), another <see cref="Routine"/> and a nested iterator.</summary>
public sealed class Wait
{
    /// <summary>The end of the frame, after drawing.</summary>
    public static readonly Wait EndOfFrame = new(null, 0, false);

    private readonly Func<bool>? condition;
    private readonly double seconds;
    private readonly bool real;

    private Wait(Func<bool>? condition, double seconds, bool real) => (this.condition, this.seconds, this.real) = (condition, seconds, real);

    public static Wait Seconds(float scaled) => new(null, scaled, false);
    public static Wait RealSeconds(float seconds) => new(null, seconds, true);
    /// <summary>Asked once a frame, from the next on.</summary>
    public static Wait Until(Func<bool> condition) => new(condition, 0, false);

    internal Func<bool> Begin()
    {
        if (condition is not null) return condition;
        double end = (real ? Time.RealNow : Time.Now) + seconds - 1e-6;
        return real ? () => Time.RealNow >= end : () => Time.Now >= end;
    }
}

/// <summary>A timed sequence in progress.</summary>
public sealed class Routine
{
    private readonly IEnumerator steps;
    private Func<bool>? ready;
    private Routine? nested;

    internal Routine(Component owner, IEnumerator steps) => (Owner, this.steps) = (owner, steps);

    public bool IsRunning { get; private set; } = true;
    internal Component Owner { get; }
    internal bool WaitsForEnd { get; private set; }

    /// <summary>Ends it for good, with the nested iterator that it waits for; the stretch in progress finishes.</summary>
    public void Stop()
    {
        IsRunning = false;
        nested?.Stop();
    }

    internal void Step()
    {
        if (!IsRunning || (ready is not null && !ready())) return;
        Resume();
    }

    internal void Resume()
    {
        ready = null;
        WaitsForEnd = false;
        bool goesOn = false;
        try
        {
            goesOn = steps.MoveNext();
        }
        finally
        {
            // A routine that fails ends; its exception goes on to the loop.
            if (!goesOn) IsRunning = false;
        }
        if (!IsRunning) return;
        switch (steps.Current)
        {
            case null: break;
            case Wait wait when wait == Wait.EndOfFrame: WaitsForEnd = true; break;
            case Wait wait: ready = wait.Begin(); break;
            case Routine other: ready = () => !other.IsRunning; break;
            case IEnumerator part:
                var inner = nested = Owner.StartRoutine(part);
                ready = () => !inner.IsRunning;
                break;
            case var odd: throw new InvalidOperationException($"A routine of {Owner.GetType().Name} waits for {odd.GetType().Name}.");
        }
    }
}
