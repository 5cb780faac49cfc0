namespace Drumroad.Basics.Storage;

/// <summary>Whole files in one call. For any thread.</summary>
public static class FMUtil
{
    /// <summary>Null when it is missing or cannot be read.</summary>
    public static byte[]? ReadFile(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Note($"{path} cannot be read: {e.Message}");
            return null;
        }
    }

    /// <summary>Whole or not at all, with its folder. False when the disk refuses it: what stood there before still stands.</summary>
    public static bool WriteFile(byte[] bytes, string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            string temporary = path + ".new";
            using (var file = new FileStream(temporary, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            File.Move(temporary, path, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Note($"{path} cannot be written: {e.Message}");
            return false;
        }
    }
}
