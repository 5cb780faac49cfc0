using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>Plays clips by name on the bones below its object. Events of the clips are calls on its object. Unknown names change nothing.</summary>
public sealed class ClipPlayer : Component
{
    private readonly Dictionary<string, ClipState> states = [];
    /// <summary>What plays, what is over but still fades, what waits for its turn, and what has ended in this frame.</summary>
    private readonly List<ClipState> playing = [], leaving = [], queue = [], ended = [];
    private readonly ClipCalls calls = new();
    private Poser poser = null!;

    public ClipPlayer() { }

    /// <summary>The first clip plays by itself.</summary>
    public ClipPlayer(params ReadOnlySpan<Clip> clips)
    {
        foreach (var clip in clips) Add(clip);
        if (clips.Length > 0) Default = clips[0].Name;
    }

    /// <summary>The clip that starts whenever the object is shown, or none.</summary>
    public string? Default { get; set; }
    /// <summary>Seconds in which a pose slides into that of a clip played at once.</summary>
    public float Softness { get; set; } = 0.06f;
    /// <summary>A clip has come to its end by itself.</summary>
    public event Action<ClipState>? Finished;

    /// <summary>The clip's settings, or null when there is none of that name.</summary>
    public ClipState? this[string name] => states.GetValueOrDefault(name);

    public ClipState Add(Clip clip, string? name = null) => states[name ?? clip.Name] = new(name ?? clip.Name, clip);

    /// <summary>Whether the clip runs, started or come up from the queue; without a name, any clip.</summary>
    public bool IsPlaying(string? name = null)
    {
        foreach (var state in playing)
            if (name is null || state.Name == name) return true;
        return false;
    }

    /// <summary>Plays a clip in place of its layer's others and of what is queued there. One that plays already goes on.</summary>
    public void Play(string? name = null) => CrossFade(name ?? Default ?? "", Softness);

    public void CrossFade(string name, float seconds = 0.3f)
    {
        if (this[name] is not { } state) return;
        queue.RemoveAll(q => q.Layer == state.Layer);
        if (playing.Find(p => p.Name == name) is { } present)
        {
            LeaveLayer(state.Layer, seconds, present);
            SetGoal(present, 1, seconds);
            return;
        }
        Begin(state, seconds, 0);
    }

    /// <summary>Plays a clip once its layer's present one has ended, and gives it so that it can have a speed of its own.</summary>
    public ClipState? Queue(string name)
    {
        if (this[name]?.Copy() is not { } state) return null;
        queue.Add(state);
        return state;
    }

    /// <summary>Brings one clip towards a weight and leaves the others alone.</summary>
    public void Blend(string name, float weight = 1, float seconds = 0.3f)
    {
        if (this[name] is not { } state) return;
        if (!playing.Contains(state))
        {
            state.Now = ClipCalls.Start;
            state.Weight = 0;
            playing.Add(state);
        }
        SetGoal(state, weight, seconds);
    }

    public void Stop()
    {
        queue.Clear();
        for (int i = playing.Count - 1; i >= 0; i--) Leave(playing[i], Softness);
    }

    /// <summary>Sets a clip, playing or not, back to its beginning.</summary>
    public void Rewind(string name)
    {
        foreach (var state in playing)
            if (state.Name == name) state.Now = ClipCalls.Start;
    }

    /// <summary>Puts the present clips on the bones without waiting for the frame's turn.</summary>
    public void PoseNow()
    {
        foreach (var state in playing) state.Weight = state.Goal;
        leaving.Clear();
        Pose();
    }

    protected override void Wake() => poser = new(Object);

    protected override void Enabled()
    {
        if (playing.Count > 0 || Default is null) return;
        Play(Default);
        PoseNow();
    }

    protected override void Disabled()
    {
        // Switched off alone, it only pauses.
        if (Object.IsActive) return;
        playing.Clear();
        leaving.Clear();
        queue.Clear();
    }

    protected override void Animate()
    {
        if (playing.Count == 0 && queue.Count == 0) return;
        for (int i = 0; i < playing.Count; i++) Advance(playing[i]);
        for (int i = playing.Count - 1; i >= 0; i--)
            if (playing[i].IsOver) End(playing[i]);
        StartQueued();
        // With nothing to follow it, the last pose stays.
        for (int i = leaving.Count - 1; i >= 0 && playing.Count > 0; i--) Fade(leaving[i]);
        Pose();
        calls.Tell(Object);
        for (int i = 0; i < ended.Count; i++) Finished?.Invoke(ended[i]);
        ended.Clear();
    }

    private void Begin(ClipState state, float seconds, double late)
    {
        if (playing.Count == 0)
            foreach (var pose in leaving) SetGoal(pose, 0, seconds);
        LeaveLayer(state.Layer, seconds, null);
        bool isFirst = playing.Count == 0 && leaving.Count == 0;
        state.Now = ClipCalls.Start;
        state.Weight = 0;
        playing.Add(state);
        SetGoal(state, 1, isFirst ? 0 : seconds);
        if (late > 0) Pass(state, late);
    }

    private static void SetGoal(ClipState state, float weight, float seconds)
    {
        state.Goal = weight;
        state.WeightPerSecond = seconds <= 0 ? 0 : MathF.Abs(weight - state.Weight) / seconds;
        if (seconds <= 0) state.Weight = weight;
    }

    private void LeaveLayer(int layer, float seconds, ClipState? but)
    {
        for (int i = playing.Count - 1; i >= 0; i--)
            if (playing[i].Layer == layer && playing[i] != but) Leave(playing[i], seconds);
    }

    /// <summary>What ends counts as over at once; its pose fades behind it.</summary>
    private void Leave(ClipState state, float seconds)
    {
        playing.Remove(state);
        if (seconds <= 0) return;
        var shade = state.Copy();
        SetGoal(shade, 0, seconds);
        leaving.Add(shade);
    }

    private void End(ClipState state)
    {
        Leave(state, MathF.Max(Softness, 0.001f));
        ended.Add(state);
        if (queue.Find(q => q.Layer == state.Layer) is not { } next) return;
        queue.Remove(next);
        Begin(next, Softness, (state.Now - state.Length) / Math.Max(state.Speed, 0.001f));
    }

    private void StartQueued()
    {
        for (int i = 0; i < queue.Count; i++)
        {
            var next = queue[i];
            if (IsBusy(next.Layer)) continue;
            queue.RemoveAt(i--);
            Begin(next, Softness, 0);
        }
    }

    private bool IsBusy(int layer)
    {
        foreach (var state in playing)
            if (state.Layer == layer) return true;
        return false;
    }

    private void Advance(ClipState state)
    {
        state.Weight = Maths.MoveTowards(state.Weight, state.Goal, state.WeightPerSecond * Time.Delta);
        Pass(state, Time.Delta);
    }

    private void Pass(ClipState state, double seconds)
    {
        double before = state.Now;
        state.Now += seconds * state.Speed;
        calls.Pass(state.Clip, before, state.Now, state.Loops);
    }

    private void Fade(ClipState state)
    {
        if (!state.IsOver) state.Now += Time.Delta * state.Speed;
        state.Weight = Maths.MoveTowards(state.Weight, 0, state.WeightPerSecond * Time.Delta);
        if (state.Weight <= 0) leaving.Remove(state);
    }

    private void Pose()
    {
        poser.Begin();
        int? layer = null;
        while (NextLayer(layer) is { } next)
        {
            AddLayer(playing, next);
            AddLayer(leaving, next);
            poser.EndLayer(1);
            layer = next;
        }
        foreach (var state in playing)
            if (state.IsAdditive) poser.AddOnTop(state.Clip, state.Part, state.Weight);
        poser.Apply();
    }

    private int? NextLayer(int? above)
    {
        int? next = null;
        foreach (var state in playing)
            if ((above is null || state.Layer > above) && (next is null || state.Layer < next)) next = state.Layer;
        foreach (var state in leaving)
            if ((above is null || state.Layer > above) && (next is null || state.Layer < next)) next = state.Layer;
        return next;
    }

    private void AddLayer(List<ClipState> among, int layer)
    {
        foreach (var state in among)
            if (state.Layer == layer && !state.IsAdditive) poser.Add(state.Clip, state.Part, state.Weight);
    }
}
