using System.Reflection;

namespace Drumroad.Engine.Scenes;

/// <summary>Marks a static method without parameters that builds the scene of a name in steps, yielding its progress from 0 to 1.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>A scene being made in steps.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(string name, IEnumerator<float> steps) => (Name, Steps) = (name, steps);

    public string Name { get; }
    /// <summary>From 0 to 0.9 while it is made; it stays there until released.</summary>
    public float Progress { get; internal set; }
    public bool IsReady { get; internal set; }
    internal IEnumerator<float> Steps { get; }
    internal List<SceneObject> Roots { get; } = [];
    internal bool IsReleased { get; private set; }

    /// <summary>Lets the finished scene replace the present one at the end of the frame.</summary>
    public void Release() => IsReleased = true;
}

public sealed partial class World
{
    private static readonly Dictionary<string, Func<IEnumerable<float>>> scenes = [];
    private SceneLoad? loading;

    /// <summary>The name of the scene that is running.</summary>
    public string SceneName { get; private set; } = "";

    /// <summary>Scenes and all else that is awaited come within one frame, however slow their workers, so that a seeded run repeats.</summary>
    public bool LoadsAtOnce { get; init; }

    public static void RegisterScenes(Assembly assembly)
    {
        foreach (var method in assembly.GetTypes().SelectMany(t => t.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)))
            if (method.GetCustomAttribute<SceneAttribute>() is { } scene) scenes[scene.Name] = method.CreateDelegate<Func<IEnumerable<float>>>();
    }

    /// <summary>Makes the scene in one go and enters it at the end of the frame.</summary>
    public void LoadScene(string name)
    {
        loading = Begin(name);
        Finish(loading);
        loading.Release();
    }

    /// <summary>Makes the scene a step a frame and holds it until released.</summary>
    public SceneLoad LoadSceneInSteps(string name) => loading = Begin(name);

    private static SceneLoad Begin(string name) =>
        scenes.TryGetValue(name, out var build)
            ? new(name, build().GetEnumerator())
            : throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));

    private void ChangeScene()
    {
        if (loading is not { } next) return;
        if (!next.IsReady) Advance(next);
        if (LoadsAtOnce) Finish(next);
        if (!next.IsReady || !next.IsReleased) return;
        loading = null;
        foreach (var root in roots.Where(r => !r.Survives).ToArray()) root.Bury();
        Time.FreeAll();
        SceneName = next.Name;
        Admit(next.Roots);
    }

    private void Finish(SceneLoad load)
    {
        for (var pause = new SpinWait(); !load.IsReady; pause.SpinOnce()) Advance(load);
    }

    private void Advance(SceneLoad load)
    {
        bool more = Build(load.Roots, load.Steps.MoveNext);
        load.IsReady = !more;
        load.Progress = more ? Math.Clamp(load.Steps.Current, 0, 1) * 0.9f : 0.9f;
    }
}
