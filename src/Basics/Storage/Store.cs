using System.Security.Cryptography;
using System.Text;

namespace Drumroad.Basics.Storage;

/// <summary>
/// Typed values by key. They live in memory and change at once for readers; the file follows at the end of the frame.
/// For the game's thread only.
/// </summary>
public sealed class Store
{
    private const int SecondsBetweenTries = 5;
    private const string AsideMark = "#damaged";
    private static readonly byte[] mark = "DRM1"u8.ToArray();

    private readonly string name;
    private readonly SafeFile? file;
    private Dictionary<string, object> values = [];
    private bool isChanged;
    private Task<Exception?>? writing;
    private long nextTry;
    private bool isFailing;

    /// <summary>Reads the file of that name, or keeps everything in memory only when there is no folder.</summary>
    internal Store(string name, string? folder)
    {
        this.name = name;
        if (folder is null) return;
        file = new(Path.Combine(folder, name + ".dat"));
        var read = file.Read(Parse, out bool isDamaged);
        if (read is not null) values = read;
        if (isDamaged) Stores.Report(read is null ? StoreProblem.FileLost : StoreProblem.FileRestored, name);
    }

    public IReadOnlyCollection<string> Keys => values.Keys;

    /// <summary>A store in memory from the bytes of a file; null when they are damaged.</summary>
    public static Store? From(byte[] bytes) => Parse(bytes) is { } read ? new("copy", null) { values = read } : null;

    /// <summary>Whether the key is there, be its value empty.</summary>
    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int missing = 0) => Get(key, missing, static v => v switch { int i => i, long l when l == (int)l => (int)l, _ => null });
    public long GetLong(string key, long missing = 0) => Get(key, missing, static v => v switch { long l => l, int i => i, _ => null });
    public float GetFloat(string key, float missing = 0) => Get(key, missing, static v => v switch { float f => f, int i => i, _ => null });
    public bool GetBool(string key, bool missing = false) => Get(key, missing, static v => v as bool?);
    public string GetText(string key, string missing = "") => Get(key, static v => v as string) ?? missing;
    /// <summary>A copy of the numbers, empty when missing.</summary>
    public int[] GetInts(string key) => Get(key, static v => v as int[])?.ToArray() ?? [];

    public void SetInt(string key, int value) => Set(key, value);
    public void SetLong(string key, long value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetBool(string key, bool value) => Set(key, value);
    public void SetText(string key, string value) => Set(key, value);
    public void SetInts(string key, IEnumerable<int> value) => Set(key, value.ToArray());

    public void Delete(string key) => isChanged |= values.Remove(key);

    /// <summary>Moves a value that cannot be used to a key of its own, so that its default can take the place.</summary>
    public void SetAside(string key)
    {
        if (!values.Remove(key, out var value)) return;
        Set(AsideKey(key, CountAside(key) + 1), value);
        Stores.Report(StoreProblem.ValueDamaged, key);
    }

    /// <summary>A key, then those of its values that were set aside, the newest first.</summary>
    public IEnumerable<string> WithSetAside(string key)
    {
        yield return key;
        for (int number = CountAside(key); number > 0; number--) yield return AsideKey(key, number);
    }

    /// <summary>The whole store as the bytes of its file.</summary>
    public byte[] ToBytes()
    {
        using var body = new MemoryStream();
        using var writer = new BinaryWriter(body, Encoding.UTF8);
        writer.Write(mark);
        writer.Write(new byte[SHA256.HashSizeInBytes]);
        writer.Write(values.Count);
        foreach (var (key, value) in values) WriteValue(writer, key, value);
        writer.Flush();
        var bytes = body.ToArray();
        SHA256.HashData(bytes.AsSpan(mark.Length + SHA256.HashSizeInBytes), bytes.AsSpan(mark.Length));
        return bytes;
    }

    /// <summary>Replaces everything by the bytes of a store's file. Damaged bytes change nothing and answer false.</summary>
    public bool Replace(byte[] bytes)
    {
        if (Parse(bytes) is not { } read) return false;
        values = read;
        isChanged = true;
        return true;
    }

    /// <summary>For a whole file whose content is of no use: takes the one before it instead, if that is better.</summary>
    public void FallBack(Func<Store, bool> isUsable)
    {
        writing?.Wait();
        var older = new Store(name, null);
        if (file?.ReadOlder(bytes => older.Replace(bytes) && isUsable(older) ? older.values : null) is not { } read) return;
        values = read;
        isChanged = true;
        Stores.Report(StoreProblem.FileRestored, name);
    }

    /// <summary>Writes now what has changed. False when it could not be written: it stays in memory and is tried again.</summary>
    public bool Flush()
    {
        writing?.Wait();
        TakeResult();
        if (!isChanged || file is null) return true;
        BeginWriting();
        writing!.Wait();
        TakeResult();
        return !isChanged;
    }

    internal void FinishWriting() => writing?.Wait();

    /// <summary>Begins to write what has changed. True when everything is on the disk already.</summary>
    internal bool EndFrame()
    {
        if (file is null) return true;
        if (writing is { IsCompleted: false }) return false;
        TakeResult();
        if (!isChanged) return true;
        if (Environment.TickCount64 >= nextTry) BeginWriting();
        return false;
    }

    private int CountAside(string key)
    {
        int count = 0;
        while (Has(AsideKey(key, count + 1))) count++;
        return count;
    }

    private static string AsideKey(string key, int number) => $"{key}{AsideMark}{number}";

    private T Get<T>(string key, T missing, Func<object, T?> convert) where T : struct
    {
        if (!values.TryGetValue(key, out var value)) return missing;
        if (convert(value) is { } found) return found;
        SetAside(key);
        return missing;
    }

    private T? Get<T>(string key, Func<object, T?> convert) where T : class
    {
        if (!values.TryGetValue(key, out var value)) return null;
        var found = convert(value);
        if (found is null) SetAside(key);
        return found;
    }

    private void Set(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        isChanged = true;
    }

    private void BeginWriting()
    {
        isChanged = false;
        var content = ToBytes();
        writing = Task.Run(() =>
        {
            try
            {
                file!.Write(content);
                return null;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return e;
            }
        });
    }

    private void TakeResult()
    {
        if (writing is null) return;
        var failure = writing.Result;
        writing = null;
        if (failure is not null)
        {
            isChanged = true;
            nextTry = Environment.TickCount64 + SecondsBetweenTries * 1000;
            if (!isFailing) Stores.Report(StoreProblem.NotWritten, name);
        }
        isFailing = failure is not null;
    }

    private static void WriteValue(BinaryWriter writer, string key, object value)
    {
        writer.Write(key);
        switch (value)
        {
            case int i: writer.Write('i'); writer.Write(i); break;
            case long l: writer.Write('l'); writer.Write(l); break;
            case float f: writer.Write('f'); writer.Write(f); break;
            case bool b: writer.Write('b'); writer.Write(b); break;
            case string s: writer.Write('s'); writer.Write(s); break;
            case int[] a:
                writer.Write('a');
                writer.Write(a.Length);
                foreach (int i in a) writer.Write(i);
                break;
        }
    }

    private static Dictionary<string, object>? Parse(byte[] bytes)
    {
        int start = mark.Length + SHA256.HashSizeInBytes;
        if (bytes.Length < start || !bytes.AsSpan().StartsWith(mark)) return null;
        if (!SHA256.HashData(bytes.AsSpan(start)).AsSpan().SequenceEqual(bytes.AsSpan(mark.Length, SHA256.HashSizeInBytes))) return null;
        using var reader = new BinaryReader(new MemoryStream(bytes, start, bytes.Length - start), Encoding.UTF8);
        var read = new Dictionary<string, object>();
        try
        {
            for (int left = reader.ReadInt32(); left > 0; left--) read[reader.ReadString()] = ReadValue(reader);
            return read;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException or ArgumentException)
        {
            return null;
        }
    }

    private static object ReadValue(BinaryReader reader) => reader.ReadChar() switch
    {
        'i' => reader.ReadInt32(),
        'l' => reader.ReadInt64(),
        'f' => reader.ReadSingle(),
        'b' => reader.ReadBoolean(),
        's' => reader.ReadString(),
        'a' => ReadInts(reader),
        var odd => throw new InvalidDataException($"There is no value of kind '{odd}'."),
    };

    private static int[] ReadInts(BinaryReader reader)
    {
        uint count = reader.ReadUInt32();
        if (count > reader.BaseStream.Length / sizeof(int)) throw new InvalidDataException($"There is no room for {count} numbers.");
        var numbers = new int[count];
        for (int i = 0; i < numbers.Length; i++) numbers[i] = reader.ReadInt32();
        return numbers;
    }
}
