using System.Reflection;

namespace Drumroad.Engine.Scenes;

/// <summary>Marks a static method without parameters that builds the object of one path.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>Marks a static method that builds a whole family: it gets what follows the prefix and answers null for a name it does not know.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateFamilyAttribute(string prefix) : Attribute
{
    public string Prefix => prefix;
}

/// <summary>Builders of ready-made objects by path. Case does not matter.</summary>
public static class Templates
{
    private const BindingFlags Builders = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<string, Func<SceneObject>> single = new(StringComparer.OrdinalIgnoreCase);
    private static readonly List<(string Prefix, Func<string, SceneObject?> Build)> families = [];
    private static readonly HashSet<Assembly> scanned = [];

    public static IReadOnlyCollection<string> Paths => single.Keys;

    /// <summary>Registers every builder of an assembly, once.</summary>
    public static void Register(Assembly assembly)
    {
        if (!scanned.Add(assembly)) return;
        foreach (var method in assembly.GetTypes().SelectMany(t => t.GetMethods(Builders)))
        {
            foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                single[template.Path] = method.CreateDelegate<Func<SceneObject>>();
            foreach (var family in method.GetCustomAttributes<TemplateFamilyAttribute>())
                families.Add((family.Prefix, method.CreateDelegate<Func<string, SceneObject?>>()));
        }
        families.Sort((a, b) => b.Prefix.Length - a.Prefix.Length);
    }

    /// <summary>Makes the object of a path and wakes it. Under a parent it keeps its own local pose. A path that nobody builds is a fault.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        var made = TryCreate(path, parent);
        if (made is null) Log.Fault($"There is no template \"{path}\".");
        return made;
    }

    /// <summary>The same for a path that may have no builder: null then, and no fault.</summary>
    public static SceneObject? TryCreate(string path, SceneObject? parent = null) => Create(() => Make(path), parent);

    /// <summary>Makes an object by a builder of the caller's, in the same way.</summary>
    public static SceneObject? Create(Func<SceneObject?> builder, SceneObject? parent = null)
    {
        var world = World.Current;
        var roots = new List<SceneObject>();
        var made = world.Build(roots, builder);
        if (made is null) return null;
        if (parent is not null) return made.Hang(parent);
        world.Admit([made]);
        return made;
    }

    private static SceneObject? Make(string path)
    {
        if (single.TryGetValue(path, out var build)) return build();
        foreach (var (prefix, family) in families)
            if (path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase) && family(path[prefix.Length..]) is { } made) return made;
        return null;
    }
}
