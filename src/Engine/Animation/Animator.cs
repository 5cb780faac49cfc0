/*
 * Runs each layer of a controller as a small state machine and hands the resulting clip weights to
 * a poser. Every frame Animate moves a layer's acts on, lets at most one way lead to another
 * state, then poses the layers and only afterwards tells the events passed. Play, CrossFade and
 * the ways end in Enter, which puts a new act over those still showing; Advance drops the ones
 * fully covered. A controller may be set before Wake, but posing needs the poser that Wake makes.
 */
using System.Runtime.InteropServices;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>Moves the bones below its object as a controller says. Events of the clips are calls on its object.</summary>
public sealed partial class Animator : Component
{
    /// <summary>How fast a mix follows its parameter, and a layer its weight, per second.</summary>
    private const float MixPace = 8, LayerPace = 12;

    private struct Act
    {
        public AnimatorState State;
        /// <summary>Laps of the state since it began.</summary>
        public double Laps;
        /// <summary>0 to 1 while it slides over what was before.</summary>
        public float Share, SharePerSecond;
        public float Mix;
    }

    private sealed class Layer(AnimatorLayer plan)
    {
        public AnimatorLayer Plan => plan;
        /// <summary>
        /// Oldest first. Once a state is entered the list stays filled, which the uses of Acts[^1]
        /// rely on, and its first act has a full share.
        /// </summary>
        public List<Act> Acts { get; } = [];
        /// <summary>
        /// Weight is the goal that callers set; Shown follows it and is what the pose uses.
        /// </summary>
        public float Weight = plan.Weight, Shown = plan.Weight;
    }

    /// <summary>
    /// Shared by all layers. Flags and triggers are kept as 0 or 1, and a name that was not set
    /// reads as 0.
    /// </summary>
    private readonly Dictionary<string, float> parameters = [];
    private readonly ClipCalls calls = new();
    private Poser poser = null!;
    private Layer[] layers = [];
    private AnimatorController? controller;

    /// <summary>Off for a figure that is only on show, and has nobody to hear them.</summary>
    public bool TellsEvents { get; init; } = true;
    public float Speed { get; set; } = 1;

    /// <summary>Setting another one starts it afresh, parameters too, and poses the object at once.</summary>
    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            if (controller == value) return;
            controller = value;
            parameters.Clear();
            layers = value is null ? [] : [.. value.Layers.Select(l => new Layer(l))];
            foreach (var layer in layers) Enter(layer, layer.Plan.States[0], 0);
            if (IsAwake) PoseNow();
        }
    }

    public float GetFloat(string parameter) => parameters.GetValueOrDefault(parameter);
    public void SetFloat(string parameter, float value) => parameters[parameter] = value;
    public void SetInt(string parameter, int value) => parameters[parameter] = value;
    public void SetBool(string parameter, bool value) => parameters[parameter] = value ? 1 : 0;
    public void SetTrigger(string parameter) => parameters[parameter] = 1;

    public void SetLayerWeight(int layer, float weight)
    {
        if ((uint)layer < (uint)layers.Length) layers[layer].Weight = weight;
    }

    /// <summary>Starts a state from its beginning, on the first layer that has it unless one is named. An unknown state changes nothing.</summary>
    public void Play(string state, int layer = -1)
    {
        if (Find(state, layer) is var (found, next)) Enter(found, next, next.Entry);
    }

    /// <summary>As <see cref="Play"/>, sliding over during a part of the length of the state that it leaves.</summary>
    public void CrossFade(string state, float part, int layer = -1)
    {
        // A part of 0.25 of a 2 second state at speed 2 slides for 0.25 * 2 / 2 = 0.25 seconds.
        if (Find(state, layer) is var (found, next)) Enter(found, next, part * Length(found.Acts[^1]) / found.Acts[^1].State.Speed);
    }

    /// <summary>Whether the state shows or is sliding in.</summary>
    public bool IsIn(string state, int layer = 0) => (uint)layer < (uint)layers.Length && layers[layer].Acts[^1].State.Name == state;

    /// <summary>Puts the present states on the bones without waiting for the frame's turn.</summary>
    public void PoseNow()
    {
        foreach (var layer in layers) layer.Shown = layer.Weight;
        Pose();
    }

    protected override void Wake()
    {
        poser = new(Object);
        if (controller is not null) PoseNow();
    }

    protected override void Animate()
    {
        // Speed scales the laps alone; slides, mixes and layer weights keep to Time.Delta and go
        // on even at speed 0.
        float seconds = Time.Delta * Speed;
        foreach (var layer in layers)
        {
            layer.Shown = Maths.MoveTowards(layer.Shown, layer.Weight, LayerPace * Time.Delta);
            Advance(layer, seconds);
            TakeWays(layer);
        }
        Pose();
        // Comes last because a called method may play another state and so change the acts.
        calls.Tell(Object);
    }

    private (Layer, AnimatorState)? Find(string state, int layer)
    {
        // A negative layer searches them all; a layer beyond the last gives an empty range, and so
        // null.
        for (int i = Math.Max(0, layer); i < (layer < 0 ? layers.Length : Math.Min(layer + 1, layers.Length)); i++)
            foreach (var candidate in layers[i].Plan.States)
                if (candidate.Name == state) return (layers[i], candidate);
        return null;
    }

    /// <summary>
    /// Without seconds the new act replaces the others at full share; otherwise it starts at 0
    /// above them. Its mix begins at the parameter's present value, so it does not glide up from 0.
    /// </summary>
    private void Enter(Layer layer, AnimatorState state, float seconds)
    {
        if (seconds <= 0) layer.Acts.Clear();
        layer.Acts.Add(new()
        {
            State = state,
            Laps = ClipCalls.Start,
            Share = seconds <= 0 ? 1 : 0,
            SharePerSecond = seconds <= 0 ? 0 : 1 / seconds,
            Mix = state.Parameter is null ? 0 : GetFloat(state.Parameter),
        });
    }

    private void Advance(Layer layer, float seconds)
    {
        // The span lets the structs be changed in place. The list must not grow or shrink
        // meanwhile, so the removal waits until after the loop.
        var acts = CollectionsMarshal.AsSpan(layer.Acts);
        int covered = 0;
        for (int i = 0; i < acts.Length; i++)
        {
            ref var act = ref acts[i];
            act.Share = MathF.Min(1, act.Share + act.SharePerSecond * Time.Delta);
            // With shares 1, 0.4 and 1 this ends at 2, and the two older acts go.
            if (act.Share >= 1) covered = i;
            // A frame of 1/60 second closes 8/60 of the gap; the cap stops a frame longer than 1/8
            // second from overshooting.
            if (act.State.Parameter is { } parameter) act.Mix += (GetFloat(parameter) - act.Mix) * MathF.Min(1, MixPace * Time.Delta);

            double before = act.Laps;
            act.Laps += seconds * act.State.Speed / Length(act);
            // Only the newest act calls events. Laps times the clip's length gives that clip's own
            // seconds, whatever the mixed length is.
            if (i == acts.Length - 1 && layer.Weight > 0 && Leading(act) is { } clip)
                if (TellsEvents) calls.Pass(clip, before * clip.Length, act.Laps * clip.Length, clip.Loops);
        }
        layer.Acts.RemoveRange(0, covered);
    }

    private void TakeWays(Layer layer)
    {
        var act = layer.Acts[^1];
        foreach (var way in act.State.Next)
            if (Take(layer, act, way)) return;
        // The present state is passed over, or a condition that stays true would restart it every
        // frame.
        foreach (var way in layer.Plan.Always)
            if (way.To != act.State.Name && Take(layer, act, way)) return;
    }

    private bool Take(Layer layer, in Act act, Transition way)
    {
        if (act.Laps < way.After) return false;
        foreach (var condition in way.Conditions)
        {
            float value = GetFloat(condition.Parameter);
            if (value < condition.Least || value > condition.Most) return false;
        }
        // Triggers are used up only after all conditions hold, so a refused way leaves them set.
        // Layers earlier in the order get them first.
        foreach (var condition in way.Conditions)
            if (condition.IsTrigger) parameters[condition.Parameter] = 0;
        foreach (var state in layer.Plan.States)
            if (state.Name == way.To)
            {
                Enter(layer, state, way.Seconds);
                return true;
            }
        return false;
    }

    private void Pose()
    {
        poser.Begin();
        foreach (var layer in layers)
        {
            float left = 1;
            // From newest to oldest, each takes its eased share of what is left: a newest act at
            // 0.25 leaves 0.75 to those below.
            for (int i = layer.Acts.Count - 1; i >= 0; i--)
            {
                var act = layer.Acts[i];
                float share = Ease.InOut(act.Share);
                Add(act, left * share);
                left *= 1 - share;
            }
            poser.EndLayer(layer.Shown);
        }
        poser.Apply();
        posed = Time.Frame;
    }

    private void Add(in Act act, float weight)
    {
        if (act.State.Clips.Length == 0) return;
        // A new act starts just below 0, which a loop would otherwise show as the end of its lap.
        double laps = Math.Max(0, act.Laps);
        float part = act.State.Loops ? (float)(laps - Math.Floor(laps)) : (float)Math.Min(laps, 1);
        var (first, second, blend) = Neighbours(act);
        poser.Add(act.State.Clips[first].Clip, part, weight * (1 - blend));
        poser.Add(act.State.Clips[second].Clip, part, weight * blend);
    }

    /// <summary>
    /// Without clips a lap counts as one second. The lower bound keeps Advance from dividing by
    /// zero.
    /// </summary>
    private static float Length(in Act act)
    {
        if (act.State.Clips.Length == 0) return 1;
        var (first, second, blend) = Neighbours(act);
        return MathF.Max(0.001f, Maths.Lerp(act.State.Clips[first].Clip.Length, act.State.Clips[second].Clip.Length, blend));
    }

    /// <summary>
    /// The heavier clip of the two, so that a mix does not call the events of both.
    /// </summary>
    private static Clip? Leading(in Act act)
    {
        if (act.State.Clips.Length == 0) return null;
        var (first, second, blend) = Neighbours(act);
        return act.State.Clips[blend < 0.5f ? first : second].Clip;
    }

    /// <summary>The two clips between which the mix lies, and how far it is towards the second.</summary>
    private static (int First, int Second, float Blend) Neighbours(in Act act)
    {
        // Needs at least one clip, in rising order of At. With clips at 0, 2 and 6, a mix of 3
        // gives (1, 2, 0.25); outside the range the nearest end stands alone.
        var clips = act.State.Clips;
        int second = 0;
        while (second < clips.Length && clips[second].At <= act.Mix) second++;
        if (second == 0) return (0, 0, 0);
        if (second == clips.Length) return (second - 1, second - 1, 0);
        return (second - 1, second, (act.Mix - clips[second - 1].At) / (clips[second].At - clips[second - 1].At));
    }
}
