using System.Collections;

namespace Drumroad.Engine.Scenes;

/// <summary>
/// A behaviour on a scene object. Its life, in this order:
/// <list type="bullet">
/// <item><see cref="Wake"/>: once, inside the call that adds it to a live object or makes the template or scene it belongs to;
/// parents before children, hidden ones too.</item>
/// <item><see cref="Enabled"/> and <see cref="Disabled"/>: at every real change between shown and hidden, inside the call that changes it.</item>
/// <item><see cref="Start"/>: once, at the beginning of the first frame in which it is shown.</item>
/// <item>Each frame while shown: <see cref="Update"/>, then all routines, <see cref="Animate"/>, <see cref="Aim"/>, <see cref="LateUpdate"/>.</item>
/// <item><see cref="Destroyed"/>: at the end of the frame in which it or its object was destroyed.</item>
/// </list>
/// Only the hooks that a class overrides are called.
/// </summary>
public abstract partial class Component
{
    private bool isOn = true;

    public SceneObject Object { get; internal set; } = null!;
    public World World => Object.World;

    /// <summary>Switches this behaviour alone. Its routines go on.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            Refresh();
        }
    }

    /// <summary>Whether it takes part in the frames: switched on, and its object is shown with all parents.</summary>
    public bool IsShown { get; private set; }

    protected virtual void Wake() { }
    protected virtual void Enabled() { }
    protected virtual void Disabled() { }
    protected virtual void Start() { }
    protected virtual void Update() { }
    /// <summary>Poses the object for this frame: animators and clip players.</summary>
    protected virtual void Animate() { }
    /// <summary>Corrects the pose: looking at something.</summary>
    protected virtual void Aim() { }
    protected virtual void LateUpdate() { }
    protected virtual void Destroyed() { }
    /// <summary>Another collider has come into reach of one on this object.</summary>
    protected virtual void TriggerEnter(Physics.Collider own, Physics.Collider other) { }
    protected virtual void TriggerExit(Physics.Collider own, Physics.Collider other) { }

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    /// <summary>Starts a routine: it runs at once up to its first wait, and ends when this component's object is hidden or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.Routines.Start(this, steps);
    public void StopRoutines() => World.Routines.StopAll(this);

    /// <summary>Calls once after so many scaled seconds. Calls survive hiding; only cancelling or destroying ends them.</summary>
    public void CallLater(Action call, float seconds) => World.Routines.Call(this, call, seconds, null);
    public void CallRepeatedly(Action call, float first, float interval) => World.Routines.Call(this, call, first, interval);
    /// <summary>Cancels the planned calls of one method, or all.</summary>
    public void CancelCalls(Action? call = null) => World.Routines.CancelCalls(this, call);

    internal bool IsAwake { get; private set; }
    internal bool IsStarted { get; private set; }
    internal bool IsGone { get; private set; }
    internal Hooks Hooks { get; private set; }

    internal void Run(Hooks hook)
    {
        switch (hook)
        {
            case Hooks.Update: Update(); break;
            case Hooks.Animate: Animate(); break;
            case Hooks.Aim: Aim(); break;
            case Hooks.LateUpdate: LateUpdate(); break;
        }
    }

    internal void Begin()
    {
        IsStarted = true;
        Start();
    }

    internal void Meet(Physics.Collider own, Physics.Collider other) => TriggerEnter(own, other);
    internal void Part(Physics.Collider own, Physics.Collider other) => TriggerExit(own, other);

    internal void Awaken()
    {
        if (IsAwake || IsGone) return;
        IsAwake = true;
        Hooks = HookTable.Of(GetType());
        Wake();
        Refresh();
    }

    internal void Refresh()
    {
        bool shown = IsAwake && !IsGone && isOn && Object.IsActive;
        if (shown == IsShown) return;
        IsShown = shown;
        if (shown)
        {
            World.Join(this);
            Enabled();
        }
        else
        {
            World.Leave(this);
            Disabled();
        }
    }

    internal void Bury()
    {
        if (IsGone) return;
        isOn = false;
        Refresh();
        IsGone = true;
        World.Routines.Forget(this);
        if (IsAwake) Destroyed();
    }
}
