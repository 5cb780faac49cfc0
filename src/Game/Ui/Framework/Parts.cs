using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Ui.Framework;

/// <summary>How components reach what their template holds.</summary>
public static class Parts
{
    /// <summary>The component at a path of names. A template that lacks it is a mistake and says so.</summary>
    public static T Part<T>(this SceneObject o, string path) where T : Component =>
        o.Find(path)?.GetComponent<T>() ?? throw new InvalidOperationException($"{o} has no {typeof(T).Name} at \"{path}\".");
}
