using System.Collections.Concurrent;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>What the collector found unused on the graphics card. Only the drawing thread may free it, once a frame.</summary>
internal static class Waste
{
    private static readonly ConcurrentQueue<Action> pending = new();

    public static void Add(Action free) => pending.Enqueue(free);

    public static void Empty()
    {
        while (pending.TryDequeue(out var free)) free();
    }
}
