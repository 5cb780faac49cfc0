using System.Reflection;
using Drumroad.Engine.Audio;
using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Storage;
using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Tables;

if (args.Length > 0)
{
    Console.Error.WriteLine($"Drumroad takes no arguments and got \"{args[0]}\".");
    return 2;
}
using var claim = Folders.Claim(Folders.Data);
if (claim is null)
{
    Console.Error.WriteLine("Drumroad is running already.");
    return 1;
}

// Other threads get ready while the window opens.
SvgArt.WarmUp();
_ = Task.Run(() => AssetManager.Instance);
_ = Task.Run(PlayerState.WarmUp);
var builders = Task.Run(() =>
{
    var game = Assembly.GetExecutingAssembly();
    Templates.Register(game);
    World.RegisterScenes(game);
});
if (!Window.Open("Drumroad")) return 1;
Speaker.Open();
Desktop.Current = new SystemDesktop();
builders.Wait();

Stores.Serve(World.Current);
PictureOptions.Apply();
_ = GameManager.Instance;
World.Current.LoadScene("Login");
Window.Run();
Speaker.Close();
return Stores.Flush() ? 0 : 1;
