/*
 * Advances routines and delayed calls frame by frame: Step serves the ordinary waits and then the
 * calls that are due, EndFrame the routines that wait for the end of the frame. Stopping and
 * cancelling only mark an entry, and Step sweeps the marked ones out after each pass. New entries
 * go to the back, so indexes stay valid while running code starts or stops others.
 */
using System.Collections;

namespace Drumroad.Engine.Scenes;

/// <summary>All routines and planned calls, in the order in which they were started.</summary>
public sealed class Routines
{
    private sealed class PlannedCall(Component owner, Action call, double due, float? interval)
    {
        public Component Owner => owner;
        public Action Call => call;
        public double Due = due;
        public float? Interval => interval;
        public bool IsOver;
    }

    private readonly List<Routine> running = [];
    private readonly List<PlannedCall> calls = [];

    internal Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        // The caller gets a routine that has already ended, so another routine waiting for it
        // simply goes on.
        if (!owner.IsAlive() || !owner.Object.IsActive)
        {
            routine.Stop();
            return routine;
        }
        // Listed before its first stretch runs, so that StopAll can find it even from inside that
        // stretch.
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    internal void StopAll(Component owner)
    {
        foreach (var routine in running)
            if (routine.Owner == owner) routine.Stop();
    }

    internal void Call(Component owner, Action call, float first, float? interval) => calls.Add(new(owner, call, Time.Now + first - 1e-6, interval));

    internal void CancelCalls(Component owner, Action? call)
    {
        foreach (var planned in calls)
            if (planned.Owner == owner && (call is null || planned.Call == call)) planned.IsOver = true;
    }

    internal void Forget(Component owner)
    {
        StopAll(owner);
        CancelCalls(owner, null);
    }

    internal void Step()
    {
        // Routines started during the pass lie beyond this count; they have had their first
        // stretch in Start.
        int count = running.Count;
        for (int i = 0; i < count; i++)
            if (!running[i].WaitsForEnd) running[i].Step();
        running.RemoveAll(static r => !r.IsRunning);

        count = calls.Count;
        for (int i = 0; i < count; i++)
        {
            var planned = calls[i];
            if (planned.IsOver || Time.Now < planned.Due) continue;
            // Due 1.0 with interval 0.5 gives 1.5 when run at 1.02, but 1.8 when run at 1.8, so
            // missed turns do not pile up.
            if (planned.Interval is { } interval) planned.Due = Math.Max(planned.Due + interval, Time.Now);
            else planned.IsOver = true;
            planned.Call();
        }
        calls.RemoveAll(static c => c.IsOver);
    }

    internal void EndFrame()
    {
        int count = running.Count;
        // Resume does not ask whether the routine was stopped, so that is checked here.
        for (int i = 0; i < count; i++)
            if (running[i] is { WaitsForEnd: true, IsRunning: true }) running[i].Resume();
    }
}
