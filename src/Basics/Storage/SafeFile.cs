namespace Drumroad.Basics.Storage;

/// <summary>
/// A file that is replaced as a whole or not at all. The content before the last one stays beside it (".old"),
/// and files that turned out damaged are moved aside (".damaged") before anything takes their place.
/// </summary>
internal sealed class SafeFile(string path)
{
    private readonly HashSet<string> damaged = [];
    private readonly string older = path + ".old";

    /// <summary>The newest content that can be parsed, or null. <paramref name="isDamaged"/> tells whether there was one that could not.</summary>
    public T? Read<T>(Func<byte[], T?> parse, out bool isDamaged) where T : class
    {
        T? found = null;
        foreach (var file in (string[])[path, older])
        {
            if (!File.Exists(file)) continue;
            found = FMUtil.ReadFile(file) is { } content ? parse(content) : null;
            if (found is not null) break;
            damaged.Add(file);
        }
        isDamaged = damaged.Count > 0;
        return found;
    }

    /// <summary>The content before the last one, or null. Whoever gets it has given up the last one, which then counts as damaged.</summary>
    public T? ReadOlder<T>(Func<byte[], T?> parse) where T : class
    {
        if (FMUtil.ReadFile(older) is not { } content || parse(content) is not { } found) return null;
        if (File.Exists(path)) damaged.Add(path);
        return found;
    }

    /// <exception cref="IOException">The content could not be written; what stood there before still stands.</exception>
    public void Write(byte[] content)
    {
        SetDamagedAside();
        Disk.Replace(path, content, older);
    }

    private void SetDamagedAside()
    {
        foreach (var file in damaged.ToArray())
        {
            if (File.Exists(file)) File.Move(file, FreeName(file));
            damaged.Remove(file);
        }
    }

    private static string FreeName(string file)
    {
        for (int i = 1; ; i++)
            if ($"{file}.damaged{i}" is var name && !File.Exists(name)) return name;
    }
}
