/*
 * Finds by reflection which frame hooks a component's class overrides, and runs the shown
 * components hook by hook. Component.Awaken stores the flags from HookTable before the component
 * can be shown, and HookList.Add relies on them. Removing leaves a hole that the next Run closes,
 * so places stay put during a run.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drumroad.Engine.Scenes;

[Flags]
internal enum Hooks { None = 0, Update = 1, Animate = 2, Aim = 4, LateUpdate = 8 }

/// <summary>Which frame hooks a class of components overrides.</summary>
internal static class HookTable
{
    private const BindingFlags Methods = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;

    private static readonly ConcurrentDictionary<Type, Hooks> known = new();

    public static Hooks Of(Type type) => known.GetOrAdd(type, static t =>
    {
        var hooks = Hooks.None;
        // Each flag must bear the name of its method in Component. A class that overrides Update
        // and Aim gets 1 | 4 = 5.
        foreach (var hook in Enum.GetValues<Hooks>())
            if (hook != Hooks.None && t.GetMethod(hook.ToString(), Methods, [])?.DeclaringType != typeof(Component))
                hooks |= hook;
        return hooks;
    });
}

/// <summary>The shown components that take part in one hook, in the order in which they were shown.</summary>
internal sealed class HookList(Hooks hook)
{
    private readonly List<Component?> members = [];
    private readonly Dictionary<Component, int> places = [];
    private int holes;

    public void Add(Component component)
    {
        if ((component.Hooks & hook) == 0 || !places.TryAdd(component, members.Count)) return;
        members.Add(component);
    }

    public void Remove(Component component)
    {
        if (!places.Remove(component, out int place)) return;
        members[place] = null;
        holes++;
    }

    public void Run()
    {
        if (holes > 0) Close();
        // Counted beforehand, so that a component added during the run waits for the next one.
        int count = members.Count;
        for (int i = 0; i < count; i++)
            members[i]?.Run(hook);
    }

    private void Close()
    {
        int kept = 0;
        for (int i = 0; i < members.Count; i++)
        {
            if (members[i] is not { } member) continue;
            members[kept] = member;
            // The place must follow the move, or Remove would empty another's slot: in A, hole, C,
            // the last goes from 2 to 1.
            places[member] = kept++;
        }
        members.RemoveRange(kept, members.Count - kept);
        holes = 0;
    }
}
