using System.Collections.Concurrent;
using System.Reflection;
using Drumroad.Engine.Caches;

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

        /// <summary>It waits for its turn behind the meshes in view.</summary>
        public bool Follows { get; set; }

        public MeshData Fill(Recipe recipe)
        {
            if (recipe.Make.Method != maker) Log.Fault($"Two recipes are named \"{recipe.Name}\".");
            lock (this)
            {
                if (made is null || !made.TryGetTarget(out var mesh)) made = new(mesh = Load(recipe));
                if (mesh.Triangles.Length == 0 && !recipe.MayBeEmpty) Log.Fault($"The mesh \"{recipe.Name}\" is empty.");
                Follows = false;
                return mesh;
            }
        }
    }

    // Their files do not tell upper from lower case.
    private static readonly ConcurrentDictionary<string, Slot> slots = new(StringComparer.OrdinalIgnoreCase);
    private static readonly TaskFactory oneWorker = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);
    private static Task following = Task.CompletedTask;

    /// <summary>Whether meshes are still to <see cref="Follow"/>.</summary>
    public static bool IsBusy => !following.IsCompleted;

    /// <summary>The mesh, made within this call if need be.</summary>
    public static MeshData Get(Recipe recipe) => SlotOf(recipe).Fill(recipe);

    /// <summary>Makes many meshes on worker threads and tells how many are ready. Ends early when cancelled.</summary>
    public static Task Prepare(IReadOnlyCollection<Recipe> recipes, Action<int, int>? progress = null, CancellationToken cancel = default) => Task.Run(() =>
    {
        int ready = 0;
        Parallel.ForEach(recipes, new ParallelOptions { CancellationToken = cancel }, recipe =>
        {
            SceneCache.Hold(Get(recipe));
            progress?.Invoke(Interlocked.Increment(ref ready), recipes.Count);
        });
    }, cancel);

    /// <summary>Has one worker make meshes that only a later scene will ask for, in their order, and keeps no more than their files.</summary>
    public static Task MakeAhead(IReadOnlyCollection<Recipe> recipes) => oneWorker.StartNew(() =>
    {
        foreach (var recipe in recipes) Get(recipe);
    });

    /// <summary>Makes meshes once something more urgent is done. A scene can begin without them: see <see cref="Graphics.MeshRenderer.Recipe"/>.</summary>
    public static Task Follow(Task urgent, IReadOnlyCollection<Recipe> recipes)
    {
        foreach (var recipe in recipes) SlotOf(recipe).Follows = true;
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        var inOrder = Partitioner.Create(recipes, EnumerablePartitionerOptions.NoBuffering);
        var made = urgent.ContinueWith(_ => Parallel.ForEach(inOrder, options, recipe => SceneCache.Hold(Get(recipe))), TaskScheduler.Default);
        return following = made.Logged("Casting what is out of sight");
    }

    /// <summary>The mesh, unless it is still to <see cref="Follow"/>.</summary>
    internal static MeshData? GetUnlessFollowing(Recipe recipe) => SlotOf(recipe).Follows ? null : Get(recipe);

    /// <summary>Drops all meshes from memory; the files stay.</summary>
    public static void Forget()
    {
        SceneCache.LetGo();
        slots.Clear();
    }

    private static Slot SlotOf(Recipe recipe) => slots.GetOrAdd(recipe.Name, static (_, first) => new(first), recipe);

    private static MeshData Load(Recipe recipe) => BuildCache.Get("meshes", recipe.Name, recipe.Make.Method.Module, MeshFile.Read, recipe.Make, MeshFile.Write);
}
