namespace Drumroad.Basics.Storage;

/// <summary>Whole files in one call. For any thread.</summary>
public static class FMUtil
{
    /// <summary>Null when it is missing or cannot be read.</summary>
    public static byte[]? ReadFile(string path)
    {
        byte[]? bytes = null;
        if (File.Exists(path)) Disk.Try($"read {path}", () => bytes = File.ReadAllBytes(path));
        return bytes;
    }

    /// <summary>Whole or not at all, with its folder. False when the disk refuses it: what stood there before still stands.</summary>
    public static bool WriteFile(byte[] bytes, string path) => Disk.Try($"write {path}", () => Disk.Replace(path, bytes));
}
