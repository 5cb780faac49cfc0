using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;

namespace Drumroad.Engine.Storage;

/// <summary>Files that take time to make and can be made again: one folder a build, so that nothing is ever taken from older code.</summary>
public static class BuildCache
{
    /// <summary>This build and the one used last before it.</summary>
    private const int BuildsKept = 2;

    private static readonly ConcurrentDictionary<(string, Module), string> folders = new();

    /// <summary>What was kept under a kind and name by the same maker, or else made now and kept.</summary>
    public static T Get<T>(string kind, string name, Module maker, Func<byte[], T?> read, Func<T> make, Func<T, byte[]> write) where T : class
    {
        if (Find(kind, name, maker, read) is { } kept) return kept;
        var made = make();
        Keep(kind, name, maker, write(made));
        return made;
    }

    /// <summary>Null for what was never kept. Unusable files count as missing.</summary>
    public static T? Find<T>(string kind, string name, Module maker, Func<byte[], T?> read) where T : class
    {
        string file = FileOf(kind, name, maker);
        try
        {
            return File.Exists(file) ? read(File.ReadAllBytes(file)) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void Keep(string kind, string name, Module maker, byte[] content)
    {
        string file = FileOf(kind, name, maker);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            string draft = $"{file}.{Environment.ProcessId}";
            File.WriteAllBytes(draft, content);
            File.Move(draft, file, overwrite: true);
        }
        // Without a cache the game only starts more slowly.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    private static string FileOf(string kind, string name, Module maker) => Path.Combine(folders.GetOrAdd((kind, maker), FolderOf), FileName(name));

    private static string FolderOf((string Kind, Module Maker) key)
    {
        string root = Path.Combine(Folders.Cache, key.Kind);
        byte[] build = [.. typeof(BuildCache).Module.ModuleVersionId.ToByteArray(), .. key.Maker.ModuleVersionId.ToByteArray()];
        string folder = Path.Combine(root, Convert.ToHexStringLower(SHA256.HashData(build))[..16]);
        try
        {
            Directory.CreateDirectory(folder).LastWriteTimeUtc = DateTime.UtcNow;
            var others = Directory.GetDirectories(root).Where(other => other != folder).OrderByDescending(Directory.GetLastWriteTimeUtc);
            foreach (string old in others.Skip(BuildsKept - 1)) Directory.Delete(old, recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return folder;
    }

    private static string FileName(string name) => string.Concat(name.ToLowerInvariant().Select(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' ? c : '+'));
}
