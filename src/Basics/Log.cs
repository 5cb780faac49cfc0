using System.Collections.Concurrent;

namespace Drumroad.Basics;

/// <summary>What a developer needs to know about a game on another machine. Any thread may write.</summary>
public static class Log
{
    private const int MostLines = 1000;

    private static readonly ConcurrentDictionary<string, bool> faults = new();
    private static readonly List<string> lines = [];
    private static string? file;

    /// <summary>Every fault so far, each once. Tests and tools fail on any.</summary>
    public static IReadOnlyCollection<string> Faults => [.. faults.Keys];

    /// <summary>From now on the log is also kept in a file, which begins anew.</summary>
    public static void KeepIn(string path)
    {
        lock (lines) file = SaveAs(path) ? path : null;
    }

    /// <summary>Writes all of it so far into a file; false when the disk refuses.</summary>
    public static bool SaveAs(string path)
    {
        lock (lines) return Try(() => File.WriteAllLines(path, lines));
    }

    /// <summary>A fact, or trouble that is not the game's own mistake: the card's name, a full disk.</summary>
    public static void Note(string text)
    {
        Console.Error.WriteLine(text);
        string line = $"{DateTime.Now:yyyy-MM-dd HH:mm:ss} {text}";
        lock (lines)
        {
            if (lines.Count == MostLines)
            {
                // The first lines name the machine, the last ones the trouble.
                lines.RemoveRange(MostLines / 4, MostLines / 2);
                if (file is not null) SaveAs(file);
            }
            lines.Add(line);
            if (file is { } path) Try(() => File.AppendAllLines(path, [line]));
        }
    }

    /// <summary>A mistake of the game that it plays on after, such as a name that finds nothing. The same text counts once.</summary>
    public static void Fault(string text)
    {
        if (faults.TryAdd(text, true)) Note("Fault: " + text);
    }

    /// <summary>For work that nobody waits for: its exception would vanish, and becomes a fault instead.</summary>
    public static T Logged<T>(this T work, string what) where T : Task
    {
        work.ContinueWith(failed => Fault($"{what} failed: {failed.Exception!.GetBaseException()}"), TaskContinuationOptions.OnlyOnFaulted);
        return work;
    }

    /// <summary>The faults since the last call.</summary>
    public static string[] TakeFaults() => [.. faults.Keys.Where(fault => faults.TryRemove(fault, out _)).Order()];

    private static bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
