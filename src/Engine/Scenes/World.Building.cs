namespace Drumroad.Engine.Scenes;

public sealed partial class World
{
    private List<SceneObject>? building;

    /// <summary>Whether a template or scene is being made: its objects sleep until it is whole.</summary>
    public bool IsBuilding => building is not null;

    /// <summary>Runs a builder whose objects stay asleep, and collects its roots.</summary>
    internal T Build<T>(List<SceneObject> collected, Func<T> builder)
    {
        var outer = building;
        building = collected;
        try
        {
            return builder();
        }
        finally
        {
            building = outer;
        }
    }

    /// <summary>Puts finished roots into the world and wakes them in order.</summary>
    internal void Admit(List<SceneObject> finished)
    {
        if (IsBuilding)
        {
            building!.AddRange(finished);
            return;
        }
        roots.AddRange(finished);
        foreach (var root in finished) root.Awaken();
    }
}
