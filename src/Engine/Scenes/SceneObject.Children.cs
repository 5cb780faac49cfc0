namespace Drumroad.Engine.Scenes;

public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>The child at a position, hidden ones counted; null beyond the last.</summary>
    public SceneObject? Child(int index) => (uint)index < (uint)children.Count ? children[index] : null;

    /// <summary>The object at a path of child names ("a/b"), hidden ones included.</summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            found = found.ChildOf(path.AsSpan()[part]);
            if (found is null) return null;
        }
        return found;
    }

    /// <summary>The object at a path that has to be there. A template that lacks it is a mistake and says so.</summary>
    public SceneObject Part(string path) => Find(path) ?? throw new InvalidOperationException($"{this} has nothing at \"{path}\".");

    /// <inheritdoc cref="Part(string)"/>
    public T Part<T>(string path) where T : Component =>
        Part(path).GetComponent<T>() ?? throw new InvalidOperationException($"{this} has no {typeof(T).Name} at \"{path}\".");

    private SceneObject? ChildOf(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>The first object of that name anywhere below this one.</summary>
    public SceneObject? FindDeep(string name)
    {
        foreach (var child in children)
            if (child.Name == name) return child;
        foreach (var child in children)
            if (child.FindDeep(name) is { } found) return found;
        return null;
    }

    /// <summary>Hangs the object under another as its last child, or makes it a root. It keeps its place in the world, or its local pose is reset.</summary>
    public SceneObject SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (!keepWorldPose)
        {
            (localPosition, localRotation, localScale) = (default, Quaternion.Identity, Vector3.One);
            return Hang(parent);
        }
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Hang(parent);
        Place(position, rotation);
        LocalScale = parent is null ? scale : scale / parent.WorldScale;
        return this;
    }

    /// <summary>As <see cref="SetParent"/>, with the local pose as it is.</summary>
    public SceneObject Hang(SceneObject? parent)
    {
        if (Parent is not null) Parent.children.Remove(this);
        else World.RemoveRoot(this);
        Parent = parent;
        if (parent is not null) parent.children.Add(this);
        else World.AddRoot(this);
        MarkMoved();
        if (!IsLive && !World.IsBuilding && parent?.IsLive != false) Awaken();
        RefreshActive();
        return this;
    }

    /// <summary>Moves the object to another position among its siblings.</summary>
    public void SetSibling(int index)
    {
        if (Parent is null) return;
        Parent.children.Remove(this);
        Parent.children.Insert(Math.Clamp(index, 0, Parent.children.Count), this);
    }
}
