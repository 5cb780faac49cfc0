using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;

namespace Drumroad.Engine.Storage;

/// <summary>Files that take time to make and can be made again: one folder a build, so that nothing is ever taken from older code.</summary>
public static class BuildCache
{
    /// <summary>Folders of other builds are removed when not used for so long.</summary>
    private static readonly TimeSpan Stale = TimeSpan.FromDays(14);

    private static readonly ConcurrentDictionary<(string, Module), string> folders = new();

    /// <summary>What was kept under a kind and name by the same maker, or else made now and kept. Unusable files count as missing.</summary>
    public static T Get<T>(string kind, string name, Module maker, Func<byte[], T?> read, Func<T> make, Func<T, byte[]> write) where T : class
    {
        string file = Path.Combine(folders.GetOrAdd((kind, maker), FolderOf), FileName(name));
        try
        {
            if (File.Exists(file) && read(File.ReadAllBytes(file)) is { } kept) return kept;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }

        var made = make();
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            string draft = $"{file}.{Environment.ProcessId}";
            File.WriteAllBytes(draft, write(made));
            File.Move(draft, file, overwrite: true);
        }
        // Without a cache the game only starts more slowly.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return made;
    }

    private static string FolderOf((string Kind, Module Maker) key)
    {
        string root = Path.Combine(Folders.Cache, key.Kind);
        byte[] build = [.. typeof(BuildCache).Module.ModuleVersionId.ToByteArray(), .. key.Maker.ModuleVersionId.ToByteArray()];
        string folder = Path.Combine(root, Convert.ToHexStringLower(SHA256.HashData(build))[..16]);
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

    private static string FileName(string name) => string.Concat(name.ToLowerInvariant().Select(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' ? c : '+'));
}
