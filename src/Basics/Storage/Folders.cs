namespace Drumroad.Basics.Storage;

/// <summary>Where the game keeps its files. DRUMROAD_DATA and DRUMROAD_CACHE move them.</summary>
public static class Folders
{
    private const string Own = "Drumroad";

    /// <summary>What the player would miss.</summary>
    public static string Data { get; } = Moved("DRUMROAD_DATA") ?? Path.Combine(Usual, Own);

    /// <summary>What can be made again: it may vanish at any time.</summary>
    public static string Cache { get; } = Moved("DRUMROAD_CACHE") ?? UsualCache;

    /// <summary>
    /// Takes a folder for this process until the answer is disposed.
    /// Null when another process has it, whose files would get lost between the two.
    /// </summary>
    public static IDisposable? Claim(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (UnauthorizedAccessException)
        {
            return Stream.Null;
        }
        catch (IOException)
        {
            return File.Exists(Path.Combine(folder, "running")) ? null : Stream.Null;
        }
    }

    private static string Usual => Special(Environment.SpecialFolder.LocalApplicationData) is { Length: > 0 } found ? found : AppContext.BaseDirectory;

    private static string UsualCache =>
        OperatingSystem.IsWindows() ? Path.Combine(Usual, Own, "cache") :
        OperatingSystem.IsMacOS() ? Path.Combine(Special(Environment.SpecialFolder.UserProfile), "Library", "Caches", Own) :
        Path.Combine(Variable("XDG_CACHE_HOME") ?? Path.Combine(Special(Environment.SpecialFolder.UserProfile), ".cache"), Own);

    private static string? Moved(string variable) => Variable(variable) is { } folder ? Path.GetFullPath(folder) : null;
    private static string? Variable(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;
    private static string Special(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
