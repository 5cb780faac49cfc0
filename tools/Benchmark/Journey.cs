using System.Diagnostics;
using System.Reflection;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Storage;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Tools;

namespace Drumroad.Benchmark;

/// <summary>Runs the game itself for the player who owns all that fits, and takes the time at every stop. The first journey of a new build casts the models.</summary>
internal sealed class Journey
{
    private const double AtTitle = 6, InScene = 4;
    private static readonly eGUISetID[] menus =
    [
        eGUISetID.GameMode_Explore, eGUISetID.Quest, eGUISetID.KnightInfo, eGUISetID.InvenGuildItem, eGUISetID.Book, eGUISetID.Shop, eGUISetID.GachaShop,
        eGUISetID.DailyMission, eGUISetID.MailList, eGUISetID.OptionInfo,
    ];

    private readonly IEnumerator<object?> road;
    private readonly Stopwatch clock = new();

    private Journey() => road = Road().GetEnumerator();

    public static int Run()
    {
        // Nothing of this process may be warm before the game begins.
        string[] command = [.. VirtualDisplay.OwnCommand, PlayerLoad.Writer, Folders.Data];
        using var writer = Process.Start(command[0], command[1..]);
        writer.WaitForExit();
        if (writer.ExitCode != 0) return writer.ExitCode;

        Alert.IsUnattended = true;
        var journey = new Journey();
        World.Current.At(Phase.Capture, () =>
        {
            if (!journey.road.MoveNext()) Window.Close();
        });
        return (int)typeof(GameManager).Assembly.EntryPoint!.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [Array.Empty<string>()], null)!;
    }

    /// <summary>Goes on by a frame with every step.</summary>
    private IEnumerable<object?> Road()
    {
        Line.Print("First picture after the start", Since(Process.GetCurrentProcess().StartTime), "2 s");
        clock.Restart();
        _ = AssetManager.Instance;
        Line.Print("Wait for the tables there", Passed, "50 ms");
        foreach (var frame in Rest(AtTitle)) yield return frame;

        clock.Restart();
        bool isLoaded = SceneManager.Instance.StartScene(eSceneType.House);
        Line.Print("Load the fullest player's state", isLoaded ? Passed : "refused", "50 ms");
        foreach (string scene in (string[])["House", "Stage", "House", "Stage"])
        {
            foreach (var frame in Enter(scene)) yield return frame;
            foreach (var frame in Rest(InScene)) yield return frame;
            var (bytes, frames) = (GC.GetAllocatedBytesForCurrentThread(), Time.Frame);
            foreach (var frame in Rest(InScene)) yield return frame;
            Line.Print("  garbage of a frame", $"{(GC.GetAllocatedBytesForCurrentThread() - bytes) / (Time.Frame - frames)} bytes", "");
            Line.Print("  memory in it", $"{Environment.WorkingSet / 1_000_000} MB", "400 MB");
            if (scene == "Stage") continue;
            foreach (var menu in menus)
                foreach (var frame in Open(menu)) yield return frame;
        }
    }

    private IEnumerable<object?> Enter(string scene)
    {
        if (scene == "Stage") (StageManager.Instance.m_gameMode, StageManager.Instance.m_selectStageAsset) = (GAMEMODE.EXPLORE, AssetManager.Instance.StageList[0]);
        GameManager.Instance.MoveScene(scene);
        var curtain = World.Current.Roots.Select(root => root.FindDeep("curtain")).First(found => found is not null)!.GetComponent<Panel>()!;
        while (curtain.Alpha < 1) yield return null;
        clock.Restart();
        while (GameManager.Instance.loadSceneOn) yield return null;
        Line.Print($"Enter {scene}, beside the fades", Passed, "1000 ms");
    }

    /// <summary>A menu stands when the frame that opened it has been drawn.</summary>
    private IEnumerable<object?> Open(eGUISetID menu)
    {
        clock.Restart();
        yield return null;
        double usual = clock.Elapsed.TotalMilliseconds;
        clock.Restart();
        var opened = UI_Control.Instance.StartUI(menu);
        yield return null;
        Line.Print($"  open {menu}", opened is null ? "refused" : $"{clock.Elapsed.TotalMilliseconds:0} ms", $"{2 * usual:0} ms, two frames");
        foreach (var frame in Rest(0.5)) yield return frame;
        UI_Control.Instance.CloseAllUI();
    }

    private IEnumerable<object?> Rest(double seconds)
    {
        clock.Restart();
        while (clock.Elapsed.TotalSeconds < seconds) yield return null;
    }

    private string Passed => $"{clock.Elapsed.TotalMilliseconds:0} ms";
    private static string Since(DateTime start) => $"{(DateTime.Now - start).TotalMilliseconds:0} ms";
}
