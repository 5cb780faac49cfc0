using Drumroad.Benchmark;
using Drumroad.Tools;

// Measures the game against its targets. "benchmark battle" measures only the lines with that word. Build with -c Release.
// "benchmark journey" measures the game while it runs: its start, its scenes and menus, and its memory over many places.
// "benchmark menus" is its first stop alone: the town, and every menu opened twice.
// A new measurement is one more line here: what, its target, and a method that answers with the number and its unit.
Figure[] lines =
[
    new("First table read", "1 s for a scene", Loading.Tables),
    new("Load the fullest player's state", "50 ms", PlayerLoad.Fullest),
    new("Cast twelve dressed knights", "5 s", Loading.KnightsCold),
    new("Load twelve dressed knights from files", "300 ms", Loading.KnightsWarm),
    new("Cast a head of hair", "", Loading.Hair),
    new("Cast a face", "", Loading.Face),
    new("Fullest battle, logic of a frame", "2 ms", Battle.Frame),
    new("Fullest battle, garbage of a frame", "1 KB, and steady", Battle.Garbage),
    new("Draw 100,000 triangles at 480x768, low", "66 ms in software", () => Drawing.Frame(Quality.Low, 480, 768)),
    new("Draw 100,000 triangles at 720x1152, middle", "16 ms on a card", () => Drawing.Frame(Quality.Middle, 720, 1152)),
    new("Draw 100,000 triangles at 720x1152, high", "16 ms on a card", () => Drawing.Frame(Quality.High, 720, 1152)),
    new("Memory after all this", "400 MB", () => $"{Environment.WorkingSet / 1_000_000} MB"),
];

using var data = new ScratchData();
if (args is [PlayerLoad.Writer, var folder]) return PlayerLoad.Write(folder);
if (!Window.HasDisplay) return VirtualDisplay.Rerun(args);
if (args is ["journey"]) return Journey.Run();
if (args is ["menus"]) return Journey.RunMenus();
if (args is [Journey.FirstHour]) return Journey.RunFirstHour();
if (args is [Journey.FirstVisit]) return Journey.RunFirstVisit();
if (!Window.Open("Benchmark", 64, 64, hidden: true)) return 1;
Console.WriteLine($"Drawn by {Renderer.Current!.Card}");
Figure.Print("", "measured", "target");
foreach (var line in lines)
    if (args.Length == 0 || args.Any(a => line.What.Contains(a, StringComparison.OrdinalIgnoreCase)))
        Figure.Print(line.What, line.Measure(), line.Target);
return 0;
