namespace Drumroad.Basics.Storage;

public enum StoreProblem
{
    /// <summary>A file was damaged; the state before its last change has been taken instead.</summary>
    FileRestored,
    /// <summary>A file was damaged and there was no older one: it starts empty.</summary>
    FileLost,
    /// <summary>A single value was damaged; it has been set aside.</summary>
    ValueDamaged,
    /// <summary>The disk refuses the file. All stays in memory and is tried again.</summary>
    NotWritten,
}

/// <summary>The stores of the game by name, each read at its first use.</summary>
public static class Stores
{
    private static readonly Dictionary<string, Store> open = [];
    private static readonly Queue<(StoreProblem, string)> problems = [];
    private static string? folder = Folders.Data;

    /// <summary>Settings and small states of this device.</summary>
    public static Store Preferences => Named("preferences");
    /// <summary>The player's progress.</summary>
    public static Store SaveFile => Named("save");

    /// <summary>Something went wrong: what, and the file or key. Told at the end of a frame, and kept until somebody listens.</summary>
    public static event Action<StoreProblem, string>? Problem;

    public static Store Named(string name)
    {
        if (!open.TryGetValue(name, out var store)) open[name] = store = new(name, folder);
        return store;
    }

    /// <summary>Forgets everything in memory and goes on with another folder, or without files at all.</summary>
    public static void MoveTo(string? newFolder)
    {
        open.Clear();
        problems.Clear();
        folder = newFolder;
    }

    /// <summary>Writes all changes now, progress first; false when some could not be written.</summary>
    public static bool Flush() => SaveFile.Flush() && open.Values.ToArray().Aggregate(true, (good, store) => store.Flush() && good);

    /// <summary>Waits for the writes that have begun, and begins no other.</summary>
    public static void FinishWriting()
    {
        foreach (var store in open.Values.ToArray()) store.FinishWriting();
    }

    /// <summary>Begins to write what the frame has changed, and tells of problems.</summary>
    public static void EndFrame()
    {
        // Progress first: a mark among the preferences never reaches the disk before the reward that it stands for.
        if (SaveFile.EndFrame())
            foreach (var store in open.Values.ToArray()) store.EndFrame();
        while (Problem is { } listeners && problems.TryDequeue(out var problem)) listeners(problem.Item1, problem.Item2);
    }

    internal static void Report(StoreProblem problem, string subject)
    {
        Log.Note($"Storage: {problem}, {subject}");
        problems.Enqueue((problem, subject));
    }
}
