using System.Reflection;
using Drumroad.Game.App;
using Drumroad.Tools;
using Drumroad.Tour;

// Starts the game itself on a fresh save and goes with a real mouse from the title onto the road, back home and out.
// "tour <folder>" keeps a picture of every stop. It fails on a crash, on a logged fault,
// on a stop that is not reached and on an empty picture.
if (!Window.HasDisplay) return VirtualDisplay.Rerun(args);

Alert.IsUnattended = true;
using var data = new ScratchData();
var guide = new Guide(args.Length > 0 ? args[0] : null);
World.Current.At(Phase.Capture, guide.Step);
object? code = typeof(GameManager).Assembly.EntryPoint!.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [Array.Empty<string>()], null);
return guide.HasArrived && Log.Faults.Count == 0 ? (int)code! : 1;
