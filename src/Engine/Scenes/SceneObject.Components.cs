namespace Drumroad.Engine.Scenes;

public sealed partial class SceneObject
{
    private readonly List<Component> components = [];

    public IReadOnlyList<Component> Components => components;

    /// <summary>Adds a component; on a live object it wakes inside this call.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        if (IsLive) component.Awaken();
        return component;
    }

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => GetComponent<T>() ?? Add<T>();

    public T? GetComponentAbove<T>() where T : class => GetComponent<T>() ?? Parent?.GetComponentAbove<T>();

    /// <summary>The components of a kind on this object and everything below, in order, hidden ones included.</summary>
    public IEnumerable<T> GetComponentsBelow<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) yield return found;
        foreach (var child in children)
            foreach (var found in child.GetComponentsBelow<T>()) yield return found;
    }

    internal T? FindComponentBelow<T>() where T : class
    {
        if (GetComponent<T>() is { } own) return own;
        foreach (var child in children)
            if (child.FindComponentBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>Removes a component at once.</summary>
    public void Remove(Component component)
    {
        if (!components.Remove(component)) return;
        component.Bury();
    }
}
