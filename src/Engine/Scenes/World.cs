namespace Drumroad.Engine.Scenes;

/// <summary>Moments of a frame at which other services take their turn.</summary>
public enum Phase
{
    /// <summary>Reads the devices.</summary>
    Input,
    /// <summary>Widgets take the presses, before any component updates.</summary>
    Widgets,
    Triggers,
    Draw,
    /// <summary>Changed stores are written.</summary>
    Store,
    Capture,
}

/// <summary>
/// Everything that lives, and the loop that steps it. A frame runs: input, widgets, <c>Start</c> of what is new, <c>Update</c>,
/// routines, <c>Animate</c>, <c>Aim</c>, <c>LateUpdate</c>, triggers, drawing, burial of what was destroyed, scene changes, stores, captures.
/// </summary>
public sealed partial class World
{
    private readonly List<SceneObject> roots = [];
    private readonly Dictionary<string, List<SceneObject>> tagged = [];
    private readonly List<Action>[] services = [.. Enum.GetValues<Phase>().Select(_ => new List<Action>())];
    private readonly HookList updates = new(Hooks.Update);
    private readonly HookList animations = new(Hooks.Animate);
    private readonly HookList aims = new(Hooks.Aim);
    private readonly HookList lateUpdates = new(Hooks.LateUpdate);
    private readonly List<(SceneObject Object, double Due)> dying = [];
    private List<Component> newcomers = [];

    /// <summary>A new world ends the one before and starts its clock at zero.</summary>
    public World()
    {
        Current?.End();
        Current = this;
        Time.Reset();
        At(Phase.Triggers, Triggers.Step);
    }

    public static World Current { get; private set; } = new();

    public IReadOnlyList<SceneObject> Roots => roots;
    public Routines Routines { get; } = new();
    public Physics.Triggers Triggers { get; } = new();

    /// <summary>Adds a service that runs at its moment of every frame.</summary>
    public void At(Phase phase, Action step) => services[(int)phase].Add(step);

    /// <summary>One frame that took so many real seconds.</summary>
    public void Step(float seconds = 1 / 60f)
    {
        Time.Advance(seconds);
        Serve(Phase.Input);
        Serve(Phase.Widgets);
        StartNewcomers();
        updates.Run();
        Routines.Step();
        animations.Run();
        aims.Run();
        lateUpdates.Run();
        Serve(Phase.Triggers);
        Serve(Phase.Draw);
        Routines.EndFrame();
        BuryDead();
        ChangeScene();
        Serve(Phase.Store);
        Serve(Phase.Capture);
    }

    /// <summary>The first shown object with the tag.</summary>
    public SceneObject? FindTag(string tag)
    {
        if (!tagged.TryGetValue(tag, out var found)) return null;
        foreach (var o in found)
            if (o.IsActive && IsPlaced(o)) return o;
        return null;
    }

    /// <summary>A component on the first shown object with the tag.</summary>
    public T? FindTag<T>(string tag) where T : class => FindTag(tag)?.GetComponent<T>();

    /// <summary>The first shown object of that name, roots first.</summary>
    public SceneObject? FindName(string name)
    {
        foreach (var root in roots)
            if (root.IsActive && root.Name == name) return root;
        foreach (var root in roots)
            if (root.IsActive && root.FindDeep(name) is { IsActive: true } found) return found;
        return null;
    }

    /// <summary>The first component of a kind, in the order of the scene, hidden ones included.</summary>
    public T? FindComponent<T>() where T : class
    {
        foreach (var root in roots)
            if (root.FindComponentBelow<T>() is { } found) return found;
        return null;
    }

    internal void AddRoot(SceneObject o)
    {
        if (IsBuilding) building!.Add(o);
        else roots.Add(o);
    }

    internal void RemoveRoot(SceneObject o)
    {
        if (!roots.Remove(o)) building?.Remove(o);
    }

    internal void Retag(SceneObject o, string from, string to)
    {
        if (from != "" && tagged.TryGetValue(from, out var old)) old.Remove(o);
        if (to == "") return;
        if (!tagged.TryGetValue(to, out var found)) tagged[to] = found = [];
        found.Add(o);
    }

    internal void Destroy(SceneObject o, float delay) => dying.Add((o, delay > 0 ? Time.Now + delay : 0));

    internal void Join(Component component)
    {
        if (!component.IsStarted) newcomers.Add(component);
        else Enlist(component);
    }

    internal void Leave(Component component)
    {
        updates.Remove(component);
        animations.Remove(component);
        aims.Remove(component);
        lateUpdates.Remove(component);
    }

    private void Enlist(Component component)
    {
        updates.Add(component);
        animations.Add(component);
        aims.Add(component);
        lateUpdates.Add(component);
    }

    /// <summary>Objects of a new scene find each other while they wake, the later ones too.</summary>
    private bool IsPlaced(SceneObject o) => o.IsLive || roots.Contains(o.Root);

    private void StartNewcomers()
    {
        // What appears while these start has its own turn in the next frame.
        var starting = newcomers;
        newcomers = [];
        foreach (var component in starting)
        {
            if (component.IsStarted || !component.IsShown) continue;
            component.Begin();
            if (component.IsShown) Enlist(component);
        }
    }

    private void End()
    {
        // Scenes call on what survives them while they go.
        foreach (var root in roots.OrderBy(r => r.Survives).ToArray()) root.Bury();
    }

    private void BuryDead()
    {
        if (dying.Count == 0) return;
        var due = dying.FindAll(d => d.Due <= Time.Now);
        dying.RemoveAll(d => d.Due <= Time.Now);
        foreach (var (o, _) in due) o.Bury();
    }

    private void Serve(Phase phase)
    {
        foreach (var step in services[(int)phase]) step();
    }
}
