namespace Drumroad.Basics.Storage;

/// <summary>For files that the game can do without: a full or locked disk is noted, and the game goes on.</summary>
public static class Disk
{
    /// <summary>False when the disk refused.</summary>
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
