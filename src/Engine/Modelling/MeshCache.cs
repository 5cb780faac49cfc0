using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Drumroad.Engine.Storage;

namespace Drumroad.Engine.Modelling;

/// <summary>A model that can be cast when it is needed. The name stands for its shape: two models of one name are the same.</summary>
public sealed record Recipe(string Name, Func<MeshData> Make);

/// <summary>Meshes by name: from memory, else from the user's cache folder, else cast anew and kept for the next start.</summary>
public static class MeshCache
{
    /// <summary>Meshes of other builds are removed when this old.</summary>
    private static readonly TimeSpan Stale = TimeSpan.FromDays(14);

    private static readonly ConcurrentDictionary<string, Lazy<MeshData>> made = new();
    private static readonly ConcurrentDictionary<System.Reflection.Module, string> folders = new();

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

    private static MeshData Load(Recipe recipe)
    {
        var file = Path.Combine(folders.GetOrAdd(recipe.Make.Method.Module, FolderOf), FileName(recipe.Name));
        try
        {
            if (File.Exists(file) && MeshFile.Read(File.ReadAllBytes(file)) is { } kept) return kept;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }

        var mesh = recipe.Make();
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            var draft = $"{file}.{Environment.ProcessId}";
            File.WriteAllBytes(draft, MeshFile.Write(mesh));
            File.Move(draft, file, overwrite: true);
        }
        // Without a cache the game only starts more slowly.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return mesh;
    }

    /// <summary>A folder for each build, so that a changed model is never taken from an old file.</summary>
    private static string FolderOf(System.Reflection.Module maker)
    {
        var root = Path.Combine(Folders.Cache, "meshes");
        var build = $"{typeof(MeshCache).Module.ModuleVersionId:N}{maker.ModuleVersionId:N}";
        var folder = Path.Combine(root, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(build)))[..16]);
        try
        {
            if (Directory.Exists(folder)) Directory.SetLastWriteTimeUtc(folder, DateTime.UtcNow);
            else if (Directory.Exists(root))
                foreach (var old in Directory.GetDirectories(root))
                    if (Directory.GetLastWriteTimeUtc(old) < DateTime.UtcNow - Stale) Directory.Delete(old, recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return folder;
    }

    private static string FileName(string name) => string.Concat(name.ToLowerInvariant().Select(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' ? c : '+')) + ".mesh";
}
