/*
 * Collects what a panel draws by walking the scene tree, then hands it out by index in drawing
 * order. A shown panel enters the surrounding stack as one entry, while what lies on or below its
 * object goes into its own Content. Sorting waits for the first read by index, and is left out
 * when entries arrived in order.
 */
using System.Runtime.InteropServices;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>What one panel holds, in the order in which it is drawn: by depth, then in the order of the scene.</summary>
internal sealed class Stack
{
    private readonly record struct Entry(long Key, Component Item);

    private readonly List<Entry> entries = [];
    private bool isSorted;

    public int Count => entries.Count;

    public Component this[int index]
    {
        get
        {
            if (!isSorted) Sort();
            return entries[index].Item;
        }
    }

    /// <summary>Gathers everything shown below an object, a stack a panel.</summary>
    public void Gather(SceneObject root)
    {
        Clear();
        Take(root, this);
    }

    private static void Take(SceneObject o, Stack into)
    {
        if (!o.IsActive) return;
        var components = o.Components;
        // The panel is looked for before widgets are added, so that widgets beside it land in its
        // Content wherever they stand in the component list.
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Panel { IsShown: true } panel) continue;
            if (panel.Alpha <= 0) return;
            into.Add(panel.Depth, panel);
            into = panel.Content;
            into.Clear();
            break;
        }
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsShown) continue;
            if (components[i] is Widget widget) into.Add(widget.Depth, widget);
            else if (components[i] is HitArea area) into.Add(area.Depth, area);
        }
        var children = o.Children;
        for (int i = 0; i < children.Count; i++) Take(children[i], into);
    }

    private void Clear()
    {
        entries.Clear();
        isSorted = true;
    }

    private void Add(int depth, Component item)
    {
        // Depth fills the upper half and the arrival number the lower, so equal depths keep scene
        // order though the sort is unstable: depth 2 as fourth entry gives 2 * 2^32 + 3.
        long key = ((long)depth << 32) + entries.Count;
        if (isSorted && entries.Count > 0 && entries[^1].Key > key) isSorted = false;
        entries.Add(new(key, item));
    }

    private void Sort()
    {
        CollectionsMarshal.AsSpan(entries).Sort(static (a, b) => a.Key.CompareTo(b.Key));
        isSorted = true;
    }
}
