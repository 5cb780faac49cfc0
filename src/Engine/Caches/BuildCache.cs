using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Drumroad.Basics.Storage;

namespace Drumroad.Engine.Caches;

/// <summary>Files that take time to make and can be made again: one folder a build, so that nothing is ever taken from older code.</summary>
public static class BuildCache
{
    /// <summary>This build and the one used last before it.</summary>
    private const int BuildsKept = 2;

    /// <summary>Each is tidied by one thread only: a folder that is being emptied looks like the newest to another.</summary>
    private static readonly ConcurrentDictionary<(string, Module), Lazy<string>> folders = new();

    /// <summary>What was kept under a kind and name by the same maker, or else made now and kept.</summary>
    public static T Get<T>(string kind, string name, Module maker, Func<byte[], T?> read, Func<T> make, Func<T, byte[]> write) where T : class
    {
        if (Find(kind, name, maker, read) is { } kept) return kept;
        var made = make();
        Keep(kind, name, maker, write(made));
        return made;
    }

    /// <summary>Null for what was never kept. A file that is unusable or fails its checksum counts as missing.</summary>
    public static T? Find<T>(string kind, string name, Module maker, Func<byte[], T?> read) where T : class
    {
        string file = FileOf(kind, name, maker);
        try
        {
            return File.Exists(file) && Unseal(File.ReadAllBytes(file)) is { } content ? read(content) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void Keep(string kind, string name, Module maker, byte[] content)
    {
        try
        {
            Disk.Replace(FileOf(kind, name, maker), [.. content, .. BitConverter.GetBytes(Sum(content))], canBeMadeAgain: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Without a cache the game only starts more slowly.
        }
    }

    /// <summary>The content before the checksum at a file's end; null when they disagree.</summary>
    private static byte[]? Unseal(byte[] file)
    {
        int length = file.Length - sizeof(uint);
        return length >= 0 && BitConverter.ToUInt32(file, length) == Sum(file.AsSpan(0, length)) ? file[..length] : null;
    }

    private static uint Sum(ReadOnlySpan<byte> bytes)
    {
        uint sum = BitOperations.Crc32C(0, (uint)~bytes.Length);
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (ulong word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (byte rest in bytes[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }

    private static string FileOf(string kind, string name, Module maker) =>
        Path.Combine(folders.GetOrAdd((kind, maker), static key => new(() => FolderOf(key))).Value, FileName(name));

    private static string FolderOf((string Kind, Module Maker) key)
    {
        string root = Path.Combine(Folders.Cache, key.Kind);
        byte[] build = [.. OwnCode(key.Maker.Assembly).SelectMany(code => code.ManifestModule.ModuleVersionId.ToByteArray())];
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

    /// <summary>An assembly and all of ours that it stands on: a change in any of them may change what it makes.</summary>
    private static IEnumerable<Assembly> OwnCode(Assembly maker) => maker.GetReferencedAssemblies()
        .Where(name => name.Name!.StartsWith(nameof(Drumroad), StringComparison.Ordinal))
        .Select(Assembly.Load)
        .Prepend(maker);

    private static string FileName(string name) =>
        string.Concat(name.ToLowerInvariant().Select(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' ? c : '+'));
}
