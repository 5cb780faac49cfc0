using System.Collections.Concurrent;

namespace Drumroad.Engine.Caches;

/// <summary>
/// Large things that can be made again, such as textures, by key. What a scene has asked for stays for all of that scene,
/// and after it only as long as somebody uses it. Any thread may ask.
/// </summary>
public sealed class SceneCache<TKey, TValue>(Func<TKey, TValue> make) where TKey : notnull where TValue : class
{
    private sealed class Slot
    {
        public WeakReference<TValue?> Made { get; } = new(null);
    }

    private readonly ConcurrentDictionary<TKey, Slot> slots = new();

    /// <summary>Made within this call if need be.</summary>
    public TValue Get(TKey key)
    {
        var slot = slots.GetOrAdd(key, static _ => new());
        lock (slot)
        {
            if (!slot.Made.TryGetTarget(out var value)) slot.Made.SetTarget(value = make(key));
            SceneCache.Hold(value);
            return value;
        }
    }

    /// <summary>Null for what is not in memory; it never waits.</summary>
    public TValue? Find(TKey key) => slots.TryGetValue(key, out var slot) && slot.Made.TryGetTarget(out var value) ? value : null;
}

/// <summary>What all caches hold for the present scene.</summary>
public static class SceneCache
{
    private static readonly ConcurrentDictionary<object, bool> held = new(ReferenceEqualityComparer.Instance);

    /// <summary>For a new scene: what the one before asked for stays in memory only where it is used.</summary>
    public static void LetGo() => held.Clear();

    internal static void Hold(object made) => held.TryAdd(made, true);
}
