/*
 * Runs the stores against real files in a temporary folder of each test: crashes, damage, refused
 * writes and round trips. Stores is static, so the constructor points it at the folder and Dispose
 * has to lead it away again. Note gathers the reported problems in a list, which tests compare
 * after a Step, since that lets a world serve the stores once. Reopen writes everything and then
 * moves to the same folder again, so that later reads come from the disk.
 */
using System.Diagnostics;
using Drumroad.Basics.Storage;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests.Storage;

public sealed class StoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drumroad-").FullName;
    private readonly List<(StoreProblem Problem, string Subject)> told = [];

    public StoreTests()
    {
        Stores.MoveTo(folder);
        Stores.Problem += Note;
    }

    /// <summary>
    /// The order matters: pending writes must finish and the stores must leave the folder before it
    /// is deleted.
    /// </summary>
    public void Dispose()
    {
        Stores.Problem -= Note;
        Stores.FinishWriting();
        Stores.MoveTo(null);
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Killed_writer_loses_only_what_was_under_way()
    {
        // The fixed seed gives the same row of delays, 0 to 39 ms, on each run.
        var chance = new Random(5);
        for (int round = 0; round < 15; round++)
        {
            string[] command = [typeof(Writer).Assembly.Location, Writer.Command, folder];
            using var writer = Process.Start(new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true })!;
            // Blocks until the writer has reported its first safe count, so the kill hits a writer
            // in full work.
            int safe = int.Parse(writer.StandardOutput.ReadLine()!);
            Thread.Sleep(chance.Next(40));
            // Lines printed before the kill may still be in the pipe; reading on to its end makes
            // the last of them the safe count.
            writer.Kill();
            while (writer.StandardOutput.ReadLine() is { } line) safe = int.Parse(line);
            writer.WaitForExit();

            Stores.MoveTo(folder);
            int count = Stores.SaveFile.GetInt("count");
            // The writer flushes at each multiple of three and prints afterwards. With 12 as the
            // last line, the file may hold 12, or up to 15 if the kill came between that flush and
            // its line.
            Assert.InRange(count, safe, safe + 3);
            // The text is computed from the count, so a save that mixed two states would show
            // here.
            Assert.Equal(Writer.Text(count), Stores.SaveFile.GetText("text"));
            Step();
            Assert.Empty(told);
        }
    }

    [Fact]
    public void Values_come_back_exactly()
    {
        var store = Stores.SaveFile;
        store.SetLong("long", long.MaxValue - 1);
        store.SetFloat("float", 0.1f);
        store.SetBool("bool", true);
        store.SetText("text", "Zoë\r\n🥁");
        store.SetText("empty", "");
        store.SetInts("none", []);
        store.SetInts("ints", [3, -1]);
        Reopen();

        store = Stores.SaveFile;
        Assert.Equal(long.MaxValue - 1, store.GetLong("long"));
        Assert.Equal(0.1f, store.GetFloat("float"));
        Assert.True(store.GetBool("bool"));
        Assert.Equal("Zoë\r\n🥁", store.GetText("text"));
        // An empty text is a value of its own: the default is for missing keys only.
        Assert.Equal("", store.GetText("empty", "default"));
        Assert.Equal([3, -1], store.GetInts("ints"));
        Assert.True(store.Has("none"));
        Assert.False(store.Has("never"));
        Assert.Equal(7, store.GetInt("never", 7));
    }

    [Theory]
    [InlineData(1, StoreProblem.FileRestored, 1)]
    [InlineData(2, StoreProblem.FileLost, 0)]
    public void Damaged_files_are_kept_and_the_older_one_serves(int damaged, StoreProblem problem, int found)
    {
        // Two flushes leave two files, the current one with n = 2 and the older one with n = 1. In
        // sorted order the current one comes first, so damaging one file leaves 1 to be found, and
        // damaging both leaves nothing but the default 0.
        for (int i = 1; i <= 2; i++)
        {
            Stores.SaveFile.SetInt("n", i);
            Stores.Flush();
        }
        foreach (var file in Directory.GetFiles(folder).Order().Take(damaged))
        {
            var bytes = File.ReadAllBytes(file);
            // One flipped bit near the end is enough to break the checksum.
            bytes[^2] ^= 1;
            File.WriteAllBytes(file, bytes);
        }
        Stores.MoveTo(folder);

        Assert.Equal(found, Stores.SaveFile.GetInt("n"));
        Stores.SaveFile.SetInt("n", 9);
        Reopen();
        Assert.Equal(9, Stores.SaveFile.GetInt("n"));
        // One problem is told for the store, even when both of its files were damaged.
        Assert.Equal([(problem, "save")], told);
        Assert.Equal(damaged, Directory.GetFiles(folder, "*.damaged*").Length);
    }

    [Fact]
    public void Refused_files_stay_in_memory_until_the_disk_takes_them()
    {
        // A plain file stands at the folder's path, so nothing can be created beneath it.
        string blocked = Path.Combine(folder, "blocked");
        File.WriteAllText(blocked, "a file where the folder should be");
        Stores.MoveTo(blocked);
        Stores.SaveFile.SetInt("n", 5);

        Assert.False(Stores.Flush());
        Assert.False(Stores.Flush());
        Step();
        // Two flushes failed, but the problem is told once.
        Assert.Equal([(StoreProblem.NotWritten, "save")], told);
        Assert.Equal(5, Stores.SaveFile.GetInt("n"));

        File.Delete(blocked);
        Assert.True(Stores.Flush());
        Stores.MoveTo(blocked);
        Assert.Equal(5, Stores.SaveFile.GetInt("n"));
    }

    [Fact]
    public void Preferences_wait_for_the_progress_that_they_speak_of()
    {
        // A directory with the name of the file that is written first makes each write of the save
        // fail.
        string inTheWay = Directory.CreateDirectory(Path.Combine(folder, "save.dat.new")).FullName;
        Stores.SaveFile.SetInt("hearts", 5);
        Stores.Preferences.SetInt("heartsTaken", 1);

        Step();
        Stores.FinishWriting();
        Assert.False(Stores.Flush());
        // The preferences could have been written, but they are held back: on the disk they would
        // say that the hearts were taken while the save lacks them.
        Assert.Empty(Directory.GetFiles(folder));

        Directory.Delete(inTheWay);
        Assert.True(Stores.Flush());
        Assert.Equal(2, Directory.GetFiles(folder).Length);
    }

    [Fact]
    public void Unusable_values_are_set_aside()
    {
        var store = Stores.SaveFile;
        store.SetText("level", "high");
        store.SetText("guild", """{"name": "Dru""");

        Assert.Equal(1, store.GetInt("level", 1));
        Assert.Null(store.Load<Guild>("guild"));
        // The unusable text moves to a key with "#damaged1" at its end, so nothing is lost and the
        // plain key is free again.
        Assert.Equal("high", store.GetText("level#damaged1"));
        Assert.Equal("""{"name": "Dru""", store.GetText("guild#damaged1"));
        Assert.False(store.Has("guild"));
        Step();
        Assert.Equal([(StoreProblem.ValueDamaged, "level"), (StoreProblem.ValueDamaged, "guild")], told);
    }

    [Theory]
    [InlineData("01000000 0141 61 FFFFFFFF")]
    [InlineData("01000000 0141 61 FFFFFF7F")]
    [InlineData("01000000 FFFFFFFFFFFF")]
    [InlineData("01000000 FFFFFFFF0F")]
    [InlineData("01000000 0141 F09F9880")]
    public void Nonsense_under_a_good_checksum_counts_as_damaged(string hex)
    {
        var body = Convert.FromHexString(hex.Replace(" ", ""));
        // The SHA-256 is computed over the very body that follows it, so the checksum holds and
        // only the parsing can refuse; it has to answer null and not throw.
        Assert.Null(Store.From([.. "DRM1"u8, .. System.Security.Cryptography.SHA256.HashData(body), .. body]));
    }

    [Fact]
    public void Copied_bytes_replace_a_store_only_when_sound()
    {
        Stores.SaveFile.SetInt("n", 5);
        var bytes = Stores.SaveFile.ToBytes();
        var copy = Stores.Named("cloudSave");

        Assert.False(copy.Replace(bytes[..^1]));
        Assert.True(copy.Replace(bytes));
        Reopen();
        Assert.Equal(5, Stores.Named("cloudSave").GetInt("n"));
    }

    [Fact]
    public void Folder_belongs_to_one_game_at_a_time()
    {
        using (var first = Folders.Claim(folder))
        {
            Assert.NotNull(first);
            // A second claim gets null while the first is held; disposing the first frees the
            // folder.
            Assert.Null(Folders.Claim(folder));
        }
        Folders.Claim(folder)!.Dispose();
    }

    [Fact]
    public void Records_take_any_order_and_missing_members()
    {
        // 9007199254740993 is 2^53 + 1, which a double cannot hold, so the number must be read as
        // a long. Missing members keep their initial values, while lists that are null, by the
        // text or from the start, become empty.
        var guild = Json.Read<Guild>("""{"_cash": 9007199254740993, "unknown": 1, "costumes": null}""")!;

        Assert.Equal((9007199254740993, "new", 0, 0), (guild._cash, guild.name, guild.knights.Count, guild.costumes.Length));
        Assert.Equal("""{"Rate":0.1,"name":"new","_cash":9007199254740993,"knights":[],"costumes":[]}""", Json.Write(guild));
    }

    private void Note(StoreProblem problem, string subject) => told.Add((problem, subject));

    private void Reopen()
    {
        Step();
        Assert.True(Stores.Flush());
        Stores.MoveTo(folder);
    }

    private static void Step()
    {
        var world = new World();
        Stores.Serve(world);
        world.Step();
    }

    /// <summary>
    /// Mixes fields, a property that can be set and one that can only be read; Count is not written
    /// to the JSON.
    /// </summary>
    private sealed class Guild
    {
        public string name = "new";
        public long _cash = 1;
        public List<int> knights = null!;
        public int[] costumes = [1];
        public float Rate { get; set; } = 0.1f;
        public int Count => knights.Count;
    }
}
