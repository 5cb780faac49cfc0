namespace Drumroad.Engine.Scenes;

/// <summary>A named node of the scene with a pose, ordered children and components.</summary>
public sealed partial class SceneObject
{
    private string tag = "";
    private bool activeSelf = true;

    /// <summary>Inside a template or scene builder the object sleeps until the whole is made; elsewhere it lives at once.</summary>
    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        World = World.Current;
        IsLive = !World.IsBuilding;
        IsActive = true;
        if (parent is not null) SetParent(parent, keepWorldPose: false);
        else World.AddRoot(this);
    }

    public World World { get; }
    public string Name { get; set; }
    /// <summary>What the triggers, rays and cameras sort objects by.</summary>
    public int Layer { get; set; }
    /// <summary>Whether the object outlives scene changes (counts on roots).</summary>
    public bool Survives { get; set; }
    public bool IsDestroyed { get; private set; }
    internal bool IsLive { get; private set; }

    public string Tag
    {
        get => tag;
        set
        {
            World.Retag(this, tag, value);
            tag = value;
        }
    }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf => activeSelf;
    /// <summary>Whether it and all its parents are switched on.</summary>
    public bool IsActive { get; private set; }

    public SceneObject SetActive(bool active)
    {
        if (activeSelf == active) return this;
        activeSelf = active;
        RefreshActive();
        return this;
    }

    /// <summary>Gives the object the name by which a behaviour asks for it.</summary>
    public SceneObject Named(string name)
    {
        Name = name;
        return this;
    }

    /// <summary>Sets the layer of this object and everything below it.</summary>
    public void SetLayer(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayer(layer);
    }

    /// <summary>Removes the object with all below it at the end of the frame, or of the frame after so many scaled seconds.</summary>
    public void Destroy(float delay = 0) => World.Destroy(this, delay);

    /// <summary>
    /// Calls a method by name on every component of this object, with none or one argument. It is a fault when none has that method.
    /// A hidden object gets no message.
    /// </summary>
    public void SendMessage(string method, object? argument = null)
    {
        if (IsActive && !IsDestroyed && !Deliver(method, argument)) Log.Fault($"Nothing on {this} hears \"{method}\".");
    }

    /// <summary>As <see cref="SendMessage"/>, for news that this object need not care about. Only a name that no component at all has is a fault.</summary>
    public void OfferMessage(string method, object? argument = null)
    {
        if (IsActive && !IsDestroyed && !Deliver(method, argument) && !Messages.Exists(method)) Log.Fault($"No component hears \"{method}\".");
    }

    private bool Deliver(string method, object? argument)
    {
        bool isHeard = false;
        foreach (var component in components.ToArray()) isHeard |= Messages.Send(component, method, argument);
        return isHeard;
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    /// <summary>Ends the sleep of a finished template or scene: wakes all below in order.</summary>
    internal void Awaken()
    {
        IsLive = true;
        for (int i = 0; i < components.Count; i++) components[i].Awaken();
        for (int i = 0; i < children.Count; i++) children[i].Awaken();
    }

    internal void Bury()
    {
        if (IsDestroyed) return;
        SetActive(false);
        foreach (var child in children.ToArray()) child.Bury();
        foreach (var component in components.ToArray()) component.Bury();
        IsDestroyed = true;
        World.Retag(this, tag, "");
        if (Parent is { IsDestroyed: false }) Parent.children.Remove(this);
        World.RemoveRoot(this);
    }

    private void RefreshActive()
    {
        bool active = activeSelf && (Parent?.IsActive ?? true);
        if (active == IsActive) return;
        IsActive = active;
        for (int i = 0; i < components.Count; i++)
        {
            if (!active) World.Routines.StopAll(components[i]);
            components[i].Refresh();
        }
        for (int i = 0; i < children.Count; i++) children[i].RefreshActive();
    }
}

public static class Life
{
    /// <summary>Whether the reference still leads to something: false for null and for what was destroyed.</summary>
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this SceneObject? o) => o is { IsDestroyed: false };
    /// <inheritdoc cref="IsAlive(SceneObject?)"/>
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? c) => c is { IsGone: false };
}
