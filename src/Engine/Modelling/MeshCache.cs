using System.Collections.Concurrent;
using Drumroad.Engine.Storage;

namespace Drumroad.Engine.Modelling;

/// <summary>A model that can be cast when it is needed. The name stands for its shape: two models of one name are the same.</summary>
public sealed record Recipe(string Name, Func<MeshData> Make);

/// <summary>Meshes by name: from memory, else from the user's cache folder, else cast anew and kept for the next start.</summary>
public static class MeshCache
{
    private static readonly ConcurrentDictionary<string, Lazy<MeshData>> made = new();

    /// <summary>The mesh, made within this call if need be.</summary>
    public static MeshData Get(Recipe recipe) => made.GetOrAdd(recipe.Name, _ => new(() => Load(recipe))).Value;

    /// <summary>Makes many meshes on worker threads and tells how many are ready. Ends early when cancelled.</summary>
    public static Task Prepare(IReadOnlyCollection<Recipe> recipes, Action<int, int>? progress = null, CancellationToken cancel = default) => Task.Run(() =>
    {
        int ready = 0;
        Parallel.ForEach(recipes, new ParallelOptions { CancellationToken = cancel }, recipe =>
        {
            Get(recipe);
            progress?.Invoke(Interlocked.Increment(ref ready), recipes.Count);
        });
    }, cancel);

    /// <summary>Drops all meshes from memory; the files stay.</summary>
    public static void Forget() => made.Clear();

    private static MeshData Load(Recipe recipe) => BuildCache.Get("meshes", recipe.Name, recipe.Make.Method.Module, MeshFile.Read, recipe.Make, MeshFile.Write);
}
