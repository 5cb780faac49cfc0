using System.Reflection;
using Drumroad.Game.App;
using Drumroad.Tools;
using Drumroad.Tour;

// Starts the game itself and plays it with a real mouse. It fails on a crash, on a logged fault, on a stop that is not reached and on an empty picture.
Func<Guide, IEnumerable<Stop>>? way = args.FirstOrDefault() switch
{
    "newcomer" => Newcomer.Way,
    "veteran" => guide => new Veteran(guide).Way(),
    _ => null,
};
if (way is null)
{
    Console.Error.WriteLine("tour newcomer|veteran [FOLDER-FOR-PICTURES]");
    return 2;
}
if (!Window.HasDisplay) return VirtualDisplay.Rerun(args);

Alert.IsUnattended = true;
using var data = new ScratchData();
var guide = new Guide(way, args.ElementAtOrDefault(1));
World.Current.At(Phase.Capture, guide.Step);
object? code = typeof(GameManager).Assembly.EntryPoint!.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [Array.Empty<string>()], null);
return guide.HasArrived && Log.Faults.Count == 0 ? (int)code! : 1;
