using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>All pictures by name. Case does not matter. "name_ol" is the white outline of "name" where nobody drew one.</summary>
public static class SpriteBook
{
    private const string OutlineEnding = "_ol";

    private static readonly Dictionary<string, FlatArt?> known = new(StringComparer.OrdinalIgnoreCase);
    private static readonly List<Func<string, FlatArt?>> families = [];
    private static readonly List<Predicate<string>> promises = [];

    /// <summary>Rises with every change, so that what is drawn is looked up again.</summary>
    internal static int Version { get; private set; }

    public static void Add(string name, FlatArt art)
    {
        known[name] = art;
        // An outline made from the picture before, or missed for want of one, is made anew.
        if (known.GetValueOrDefault(name + OutlineEnding) is null or OutlineArt) known.Remove(name + OutlineEnding);
        Version++;
    }

    /// <summary>Asks a maker for every name that has not been added; it answers null for what it does not know.</summary>
    /// <param name="promise">The names that it does know, but adds only when their pictures are ready.</param>
    public static void AddFamily(Func<string, FlatArt?> maker, Predicate<string>? promise = null)
    {
        if (promise is not null) promises.Add(promise);
        families.Add(maker);
        ForgetMissing();
    }

    public static FlatArt? Find(string name)
    {
        if (name.Length == 0) return null;
        if (!known.TryGetValue(name, out var art)) known[name] = art = Make(name);
        return art;
    }

    /// <summary>Logs a fault for a name that has no picture and will get none.</summary>
    internal static void Expect(string name, SceneObject user)
    {
        if (name.Length == 0 || known.GetValueOrDefault(name) is not null || IsPromised(name) || Find(name) is not null) return;
        Log.Fault($"There is no picture \"{name}\" for \"{user.Name}\".");
    }

    private static bool IsPromised(string name) => name.EndsWith(OutlineEnding, StringComparison.OrdinalIgnoreCase)
        ? IsPromised(name[..^OutlineEnding.Length])
        : promises.Exists(promise => promise(name));

    private static FlatArt? Make(string name)
    {
        foreach (var family in families)
            if (family(name) is { } art) return art;
        if (!name.EndsWith(OutlineEnding, StringComparison.OrdinalIgnoreCase)) return null;
        return Find(name[..^OutlineEnding.Length]) is { } inner ? new OutlineArt(inner) : null;
    }

    private static void ForgetMissing()
    {
        foreach (var name in known.Where(k => k.Value is null).Select(k => k.Key).ToList()) known.Remove(name);
        Version++;
    }
}
