using System.Runtime.CompilerServices;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>What a world shows at present: its cameras and all they can see.</summary>
internal sealed class DrawList
{
    private static readonly ConditionalWeakTable<World, DrawList> lists = [];

    public static DrawList Of(World world) => lists.GetOrCreateValue(world);

    public List<Camera> Cameras { get; } = [];
    public Crowd<Drawable> Drawables { get; } = new();
}

/// <summary>A set without order whose members are added, removed and listed fast.</summary>
internal sealed class Crowd<T> where T : class
{
    private readonly Dictionary<T, int> places = [];

    /// <summary>For reading only.</summary>
    public List<T> Members { get; } = [];

    public void Add(T member)
    {
        if (places.TryAdd(member, Members.Count)) Members.Add(member);
    }

    public void Remove(T member)
    {
        if (!places.Remove(member, out int place)) return;
        var last = Members[^1];
        Members.RemoveAt(Members.Count - 1);
        if (ReferenceEquals(last, member)) return;
        Members[place] = last;
        places[last] = place;
    }
}
