/*
 * Plays the game by script and prints what its stops cost beside their targets. A road is a lazy
 * sequence of steps: Play hooks it to the world's capture phase and calls the game's own entry
 * point, and each frame then takes the road one step on, until it ends and the window closes.
 * Roads are put together from smaller sequences such as Enter, Open, Rest and Frame. These share
 * one stopwatch, so a time must be read before the next sequence restarts it. Run sends two roads
 * to child processes, then plays the long one here.
 */
using System.Diagnostics;
using System.Reflection;
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Tools;

namespace Drumroad.Benchmark;

/// <summary>
/// Runs the game itself, and takes the time at every stop. Two short ways have processes and empty caches of their own: a new player's first hour,
/// and the first visit to the town by the player who owns all that fits. The long way is this one's too, with the usual cache,
/// which the first journey of a new build fills.
/// </summary>
internal sealed class Journey
{
    /// <summary>The argument with which this program only goes from the title to the town.</summary>
    public const string FirstVisit = "--first-visit";
    /// <summary>The argument with which it goes a new player's way: the tale, the first fight, the town, the first road, every menu.</summary>
    public const string FirstHour = "--first-hour";

    /// <summary>
    /// Seconds. The first three go to Rest, while Open compares InMenu with a sum of frame times
    /// and so turns it into milliseconds.
    /// </summary>
    private const double AtTitle = 3, InScene = 4, InPassing = 1.5, InMenu = 0.5;
    /// <summary>Town and battle take turns, so both counts end in the town.</summary>
    private const int SettledAfter = 5, Changes = 31;
    private const int UsualFrames = 15;
    /// <summary>Shorter than anybody's first fight and first story in the town.</summary>
    private const double FirstFight = 30, FirstVisitToTown = 10;
    private const double MostGrowth = 10;

    private static readonly eGUISetID[] menus =
    [
        eGUISetID.GameMode_Explore, eGUISetID.Quest, eGUISetID.KnightInfo, eGUISetID.InvenGuildItem, eGUISetID.Book, eGUISetID.Shop, eGUISetID.GachaShop,
        eGUISetID.DailyMission, eGUISetID.MailList, eGUISetID.OptionInfo,
    ];

    /// <summary>
    /// Set by Play just before the game's entry point is called, and read by Road in its first
    /// step, so the difference is the whole start up to the first captured frame.
    /// </summary>
    private static long begun;

    /// <summary>
    /// Shared by all steps of a road. Rest, Frame and PassCurtain restart it, so Passed means the
    /// time since the latest of them did.
    /// </summary>
    private readonly Stopwatch clock = new();
    private int slowMenus;

    private double Passed => clock.Elapsed.TotalMilliseconds;
    private static double Memory => Environment.WorkingSet / 1e6;
    /// <summary>
    /// CreateDirectory also answers for a folder that exists, and makes one that is missing, so an
    /// absent cache counts as 0 files and does not throw.
    /// </summary>
    private static int CachedFiles => Directory.CreateDirectory(Folders.Cache).EnumerateFiles("*", SearchOption.AllDirectories).Count();
    private static double MostMemory => Renderer.Current!.Usual == Quality.Low ? 550 : 400;

    public static int Run()
    {
        // One after the other, as RunApart waits for its child. The first exit code other than 0
        // ends the whole run and becomes its result.
        foreach (string first in new[] { FirstHour, FirstVisit })
            if (RunApart([first], cache: Path.Combine(Folders.Data, first)) is not 0 and var failure) return failure;
        // Counted again after the road: a different number shows that the cache changed during the
        // measurement, so the times include work that a full cache saves.
        int cached = CachedFiles;
        int code = Play(new Journey().Road());
        if (CachedFiles != cached) Console.WriteLine("Some models were cast on the way. Run again for the figures of a full cache.");
        return code;
    }

    public static int RunMenus() => Play(new Journey().MenuRoad());

    public static int RunFirstVisit() => Play(new Journey().FirstRoad());

    public static int RunFirstHour() => Play(new Journey().NewRoad(), isNew: true);

    /// <summary>
    /// Starts this same program again with other arguments and waits for its exit code. The cache
    /// folder is set in the child's environment alone, so this process keeps its own.
    /// </summary>
    private static int RunApart(string[] args, string? cache = null)
    {
        var start = new ProcessStartInfo(VirtualDisplay.OwnCommand[0], [.. VirtualDisplay.OwnCommand[1..], .. args]);
        if (cache is not null) start.Environment["DRUMROAD_CACHE"] = cache;
        using var process = Process.Start(start)!;
        process.WaitForExit();
        return process.ExitCode;
    }

    /// <param name="steps">Goes on by a frame with every step.</param>
    private static int Play(IEnumerable<object?> steps, bool isNew = false)
    {
        // Nothing of this process may be warm before the game begins.
        if (!isNew && RunApart([PlayerLoad.Writer, Folders.Data]) is not 0 and var failure) return failure;
        Alert.IsUnattended = true;
        using var road = steps.GetEnumerator();
        // The road's body has not run yet: its first line waits for the first MoveNext, in the
        // first capture. That is why the roads can use Renderer.Current, though they are made
        // before the game starts.
        World.Current.At(Phase.Capture, () =>
        {
            if (!road.MoveNext()) Window.Close();
        });
        begun = Stopwatch.GetTimestamp();
        // Blocks until the game ends. DoNotWrapExceptions lets a failure in the game, or in a
        // step, come out as itself and not inside a TargetInvocationException. The cast needs an
        // entry point that returns an int.
        return (int)typeof(GameManager).Assembly.EntryPoint!.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [Array.Empty<string>()], null)!;
    }

    private IEnumerable<object?> FirstRoad()
    {
        Console.WriteLine($"Drawn by {Renderer.Current!.Card}, on {Environment.ProcessorCount} cores");
        Figure.Print("", "measured", "target");
        foreach (var frame in Rest(AtTitle)) yield return frame;
        // Processor time of the whole process over all its threads, so the difference below can
        // exceed the time on the clock: four cores busy for 2 s make 8 s.
        var worked = Environment.CpuUsage.TotalTime;
        foreach (var frame in Enter("House")) yield return frame;
        Figure.Judge("First entry to the town, nothing cached", Passed, 5000, "ms");
        Figure.Print("  work of all cores", $"{(Environment.CpuUsage.TotalTime - worked).TotalSeconds:0.0} s", "");
        while (MeshCache.IsBusy) yield return null;
        // The clock still runs from the closed curtain, so this figure includes the entry judged
        // above.
        Figure.Print("  until all out of sight is made too", $"{Passed:0} ms", "");
    }

    private IEnumerable<object?> NewRoad()
    {
        Console.WriteLine("A new player, nothing cached");
        foreach (var frame in Rest(AtTitle)) yield return frame;
        GameManager.Instance.NewStart();
        while (World.Current.SceneName != "Intro" || GameManager.Instance.loadSceneOn) yield return null;
        List<double> tale = [];
        while (!GameManager.Instance.loadSceneOn)
            foreach (var frame in Frame(tale)) yield return frame;
        // The middle frame and the one at 95 of 100 in sorted order. With 200 frames these are the
        // entries at index 100 and 190.
        double usual = tale.Order().ElementAt(tale.Count / 2), slow = tale.Order().ElementAt(tale.Count * 95 / 100);
        Figure.Print("  frames of the tale", $"{usual:0} ms", $"95 of 100 within {slow:0} ms");
        // Here the game changes the scene by itself, so only the curtain is awaited; Enter would
        // ask for a second move.
        foreach (var frame in PassCurtain()) yield return frame;
        Judge("the first fight");

        foreach (var frame in Rest(FirstFight)) yield return frame;
        foreach (var frame in Enter("House")) yield return frame;
        Judge("House");
        foreach (var frame in Rest(FirstVisitToTown)) yield return frame;

        Tutorial.Instance.FinishedSteps = -1;
        // Adds two knights, each of a job the player does not have yet, before the stage is
        // entered.
        foreach (var job in AssetManager.Instance.KnightList.GetList().Where(job => !KnightManager.Instance.IsExistJob(job._job)).Take(2))
            KnightManager.Instance.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, job._code));
        ChooseStage(0);
        foreach (var frame in Enter("Stage")) yield return frame;
        Judge("Stage");
        foreach (var frame in Rest(InScene)) yield return frame;
        foreach (var frame in Enter("House")) yield return frame;
        Judge("House");
        // LookAround opens every menu once in the town, and the second pass opens each again,
        // which makes the two openings that JudgeMenus counts on.
        foreach (var frame in LookAround("House").Concat(menus.SelectMany(Open))) yield return frame;
        JudgeMenus();
    }

    private IEnumerable<object?> MenuRoad()
    {
        foreach (var frame in Rest(AtTitle)) yield return frame;
        foreach (var frame in Enter("House")) yield return frame;
        Judge("House");
        foreach (var frame in LookAround("House")) yield return frame;
        foreach (var frame in menus.SelectMany(Open)) yield return frame;
        JudgeMenus();
    }

    private IEnumerable<object?> Road()
    {
        Figure.Judge("First picture after the start", Stopwatch.GetElapsedTime(begun).TotalMilliseconds, 2000, "ms");
        clock.Restart();
        _ = AssetManager.Instance;
        Figure.Judge("Wait for the tables there", Passed, 50, "ms");
        foreach (var frame in Rest(AtTitle)) yield return frame;
        Figure.Judge("Memory at the title", Memory, MostMemory, "MB");

        clock.Restart();
        if (!SceneManager.Instance.StartScene(eSceneType.House)) throw new InvalidOperationException("The player's state was refused.");
        Figure.Judge("Load the fullest player's state", Passed, 50, "ms");
        double settled = 0, most = 0, longest = 0;
        for (int change = 1; change <= Changes; change++)
        {
            string scene = change % 2 == 1 ? "House" : "Stage";
            // Spreads the battles over the list of stages: change 2 gives 0, and change 30 gives
            // 28 / 31, about 0.9. The share stays below 1, as ChooseStage needs.
            if (scene == "Stage") ChooseStage((change - 2f) / Changes);
            foreach (var frame in Enter(scene)) yield return frame;
            if (change < SettledAfter) Judge(scene);
            else longest = Math.Max(longest, Passed);
            // The first four stops are looked at in full, two of them in the town, so each menu
            // opens twice here too. Later stops only rest briefly, and their entries count towards
            // the longest alone.
            foreach (var frame in change < SettledAfter ? LookAround(scene) : Rest(InPassing)) yield return frame;
            most = Math.Max(most, Memory);
            if (change == SettledAfter) settled = Memory;
        }
        JudgeMenus();
        Figure.Judge("Longest of the later scene changes", longest, 1000, "ms");
        Figure.Judge($"Memory after {SettledAfter} scene changes", settled, MostMemory, "MB");
        Figure.Judge($"Memory after {Changes}, through different places", Memory, MostMemory, "MB");
        // From the fifth change to the last, both in the town, so like is compared with like. 300
        // MB that become 330 MB are a growth of 10 %.
        Figure.Judge("  growth", (Memory / settled - 1) * 100, MostGrowth, "%");
        Figure.Judge("  most in any of these scenes", most, MostMemory, "MB");
        Figure.Print("  peak, loading included", $"{Process.GetCurrentProcess().PeakWorkingSet64 / 1e6:0} MB", "");
    }

    /// <param name="share">Of the whole road, from 0 to 1.</param>
    private static void ChooseStage(float share)
    {
        // The share must be below 1, since 1 would give an index one past the end. With 50 stages,
        // 0.5 picks index 25. The choice is made before Enter starts the move to the stage.
        var stages = AssetManager.Instance.StageList.FindStageList(defMapType.Explorer);
        (StageManager.Instance.m_gameMode, StageManager.Instance.m_selectStageAsset) = (GAMEMODE.EXPLORE, stages[(int)(share * stages.Count)]);
    }

    private void Judge(string entered) => Figure.Judge($"Enter {entered}, beside the fades", Passed, 1000, "ms");

    private void JudgeMenus() => Figure.Judge("Menus that missed their two frames", slowMenus, 0, $"of {2 * menus.Length}");

    /// <summary>Leaves the clock at the time spent behind the curtain.</summary>
    private IEnumerable<object?> Enter(string scene)
    {
        // This method has no yield of its own, so the move begins at the call, and the curtain is
        // then followed step by step.
        GameManager.Instance.MoveScene(scene);
        return PassCurtain();
    }

    private IEnumerable<object?> PassCurtain()
    {
        // Waits until the curtain is opaque, and only then starts the clock, so the fade is not
        // counted. The caller must read Passed at once when the sequence ends, before another one
        // restarts the clock.
        var curtain = World.Current.Roots.Select(root => root.FindDeep("curtain")).First(found => found is not null)!.GetComponent<Panel>()!;
        while (curtain.Alpha < 1) yield return null;
        clock.Restart();
        while (GameManager.Instance.loadSceneOn) yield return null;
    }

    private IEnumerable<object?> LookAround(string scene)
    {
        foreach (var frame in Rest(InScene)) yield return frame;
        // Taken after a first rest, so the entrance does not count. Only what this thread
        // allocates is seen, shared out over the frames between: 1,200,000 bytes in 240 frames
        // print as 5000.
        var (bytes, frames) = (GC.GetAllocatedBytesForCurrentThread(), Time.Frame);
        foreach (var frame in Rest(InScene)) yield return frame;
        Figure.Print("  garbage of a frame", $"{(GC.GetAllocatedBytesForCurrentThread() - bytes) / (Time.Frame - frames)} bytes", "");
        Figure.Judge("  memory in it", Memory, MostMemory, "MB");
        if (scene == "Stage") yield break;
        foreach (var frame in menus.SelectMany(Open)) yield return frame;
    }

    /// <summary>No frame from the click until the menu is at rest may last as long as two usual ones.</summary>
    private IEnumerable<object?> Open(eGUISetID menu)
    {
        List<double> before = [], opening = [];
        while (before.Count < UsualFrames)
            foreach (var frame in Frame(before)) yield return frame;
        // The click runs inside the timed frame, so the work of StartUI counts as part of the
        // first opening frame.
        foreach (var frame in Frame(opening, () => UI_Control.Instance.StartUI(menu))) yield return frame;
        if (!UI_Control.Instance.IsOpenUI(menu)) throw new InvalidOperationException($"{menu} did not open.");
        while (opening.Sum() < InMenu * 1000)
            foreach (var frame in Frame(opening)) yield return frame;
        // The middle of 15 sorted frames is the one at index 7, and a single slow frame hardly
        // moves it. If it is 16 ms the limit is 32 ms, and a longest frame of 33 ms makes the menu
        // a slow one.
        double twoFrames = 2 * before.Order().ElementAt(UsualFrames / 2);
        Figure.Judge($"  open {menu}, longest frame", opening.Max(), twoFrames, "ms");
        if (opening.Max() > twoFrames) slowMenus++;
        UI_Control.Instance.CloseAllUI();
    }

    private IEnumerable<object?> Frame(List<double> times, Action? begin = null)
    {
        // Measures from this step to the next, with begin included, and adds one time only when
        // the caller asks for the step after the yield. The loops that count or sum the list rely
        // on that to end.
        clock.Restart();
        begin?.Invoke();
        yield return null;
        times.Add(Passed);
    }

    private IEnumerable<object?> Rest(double seconds)
    {
        clock.Restart();
        while (clock.Elapsed.TotalSeconds < seconds) yield return null;
    }
}
