namespace Drumroad.Basics.Storage;

/// <summary>Files on a disk that may be full or locked. For any thread.</summary>
public static class Disk
{
    /// <summary>
    /// Replaces a file as a whole, or makes it with its folder. Whatever happens, the old content or the new one is there, and whole.
    /// What can be made again is not waited for until it has reached the disk, and several games may make it at once.
    /// </summary>
    /// <param name="older">Where the old content goes, if it is to be kept.</param>
    /// <exception cref="IOException">The disk refuses it.</exception>
    /// <exception cref="UnauthorizedAccessException">The disk refuses it.</exception>
    public static void Replace(string file, ReadOnlySpan<byte> content, string? older = null, bool canBeMadeAgain = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        string draft = canBeMadeAgain ? $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}" : file + ".new";
        var stream = new FileStream(draft, FileMode.Create, FileAccess.Write, FileShare.None);
        try
        {
            using (stream)
            {
                stream.Write(content);
                stream.Flush(flushToDisk: !canBeMadeAgain);
            }
            if (older is not null && File.Exists(file)) File.Move(file, older, overwrite: true);
            File.Move(draft, file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Half a file would take the room that the next try needs.
            Delete(draft);
            throw;
        }
    }

    /// <summary>For files that the game can do without: a refusal is noted and answers false.</summary>
    public static bool Try(string what, Action use)
    {
        try
        {
            use();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Note($"Could not {what}: {e.Message}");
            return false;
        }
    }

    public static void Delete(string file)
    {
        if (File.Exists(file)) Try($"delete {file}", () => File.Delete(file));
    }
}
