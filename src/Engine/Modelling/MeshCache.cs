using System.Collections.Concurrent;
using System.Reflection;
using Drumroad.Engine.Storage;

namespace Drumroad.Engine.Modelling;

/// <summary>A model that can be cast when it is needed. The name stands for its shape: two models of one name are the same.</summary>
public sealed record Recipe(string Name, Func<MeshData> Make)
{
    /// <summary>For a part that only some models have. Any other empty mesh is a fault.</summary>
    public bool MayBeEmpty { get; init; }
}

/// <summary>Meshes by name: from memory, else from the user's cache folder, else cast anew and kept for the next start.</summary>
public static class MeshCache
{
    /// <summary>Holds a mesh only as long as somebody uses it: to read it again is cheap.</summary>
    private sealed class Slot(Recipe first)
    {
        private readonly MethodInfo maker = first.Make.Method;
        private WeakReference<MeshData>? made;

        public MeshData Fill(Recipe recipe)
        {
            if (recipe.Make.Method != maker) Log.Fault($"Two recipes are named \"{recipe.Name}\".");
            lock (this)
            {
                if (made is not null && made.TryGetTarget(out var present)) return present;
                var mesh = Load(recipe);
                if (mesh.Triangles.Length == 0 && !recipe.MayBeEmpty) Log.Fault($"The mesh \"{recipe.Name}\" is empty.");
                made = new(mesh);
                return mesh;
            }
        }
    }

    // Their files do not tell upper from lower case.
    private static readonly ConcurrentDictionary<string, Slot> slots = new(StringComparer.OrdinalIgnoreCase);
    /// <summary>Nobody uses these yet, but somebody will.</summary>
    private static readonly ConcurrentBag<MeshData> prepared = [];

    /// <summary>The mesh, made within this call if need be.</summary>
    public static MeshData Get(Recipe recipe) => slots.GetOrAdd(recipe.Name, static (_, first) => new(first), recipe).Fill(recipe);

    /// <summary>Makes many meshes on worker threads and tells how many are ready. Ends early when cancelled.</summary>
    public static Task Prepare(IReadOnlyCollection<Recipe> recipes, Action<int, int>? progress = null, CancellationToken cancel = default) => Task.Run(() =>
    {
        int ready = 0;
        Parallel.ForEach(recipes, new ParallelOptions { CancellationToken = cancel }, recipe =>
        {
            prepared.Add(Get(recipe));
            progress?.Invoke(Interlocked.Increment(ref ready), recipes.Count);
        });
    }, cancel);

    /// <summary>For a new scene: what was prepared for the one before stays in memory only where it is used.</summary>
    public static void LetGo() => prepared.Clear();

    /// <summary>Drops all meshes from memory; the files stay.</summary>
    public static void Forget()
    {
        LetGo();
        slots.Clear();
    }

    private static MeshData Load(Recipe recipe) => BuildCache.Get("meshes", recipe.Name, recipe.Make.Method.Module, MeshFile.Read, recipe.Make, MeshFile.Write);
}
