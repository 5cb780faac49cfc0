/*
 * Starts the game, runs it until the window's loop ends and turns the outcome into an exit code: 0
 * after a flush that succeeded, 1 for a refusal, a crash or a failed flush, 2 for unexpected
 * arguments. The top-level code claims the data folder and sets up the log and the fault handlers.
 * Play then prepares data on workers, opens the window and enters the first scene. Crash and the
 * failed checks end in Refuse, which shows the player an alert.
 */
using System.Reflection;
using System.Runtime.InteropServices;
using Drumroad.Game.App;

const string Title = "Drumroad";

if (args.Length > 0)
{
    Console.Error.WriteLine($"{Title} takes no arguments and got \"{args[0]}\".");
    return 2;
}
// The using holds the claim until the top-level code returns; null means that it could not be had,
// and the start ends there.
using var claim = Folders.Claim(Folders.Data);
if (claim is null) return Refuse("alert_running");

Log.KeepIn(Path.Combine(Folders.Data, "game.log"));
Log.Note($"{Title} {VersionManager.GameVersion} on {RuntimeInformation.OSDescription} ({RuntimeInformation.ProcessArchitecture})");
TaskScheduler.UnobservedTaskException += (_, lost) => Log.Fault($"A worker failed: {lost.Exception.GetBaseException()}");
// The catch below sees only this thread. An exception that escapes on another one is reported
// here, and the process leaves with Crash's code.
AppDomain.CurrentDomain.UnhandledException += (_, thrown) => Environment.Exit(Crash(thrown.ExceptionObject));
try
{
    return Play();
}
catch (Exception e)
{
    return Crash(e);
}

static int Play()
{
    // Other threads get ready while the window opens.
    SvgArt.WarmUp();
    Task.Run(() => AssetManager.Instance).Logged("Reading the tables");
    Task.Run(PlayerState.WarmUp).Logged("Warming up");
    var builders = Task.Run(() =>
    {
        var game = Assembly.GetExecutingAssembly();
        Templates.Register(game);
        World.RegisterScenes(game);
    });
    if (!Window.Open(Title)) return Refuse(Window.HasDisplay ? "alert_noOpenGl" : "alert_noDesktop");
    Log.Note($"Drawn by {Renderer.Current!.Card}, OpenGL {Renderer.Current.Driver}");
    ShowIcon();
    Speaker.Open();
    Desktop.Current = new SystemDesktop();
    // Scenes and templates must be registered before LoadScene asks for "Login". A failure of the
    // worker is thrown again here and so reaches the catch around Play.
    builders.Wait();

    Stores.Serve(World.Current);
    PictureOptions.Apply();
    _ = GameManager.Instance;
    World.Current.LoadScene("Login");
    Code.CompileAhead(CodeOfFrames()).Logged("Compiling ahead");
    Window.Run();
    Speaker.Close();
    return Stores.Flush() ? 0 : 1;
}

// Compiled code takes memory, so what mostly fills the cache on workers is left out.
static IEnumerable<Type> CodeOfFrames()
{
    // Each text may match anywhere in a namespace. The last dot in ".Art.Knights." spares types
    // that sit directly in Art.Knights and drops those in namespaces below it; ".Art.Pets" drops
    // both.
    string[] makers = [".Art.Monsters", ".Art.Pets", ".Art.Sounds", ".Art.World", ".Art.Knights.", ".Art.Town.", ".Audio."];
    Assembly[] assemblies = [typeof(World).Assembly, Assembly.GetExecutingAssembly(), typeof(PlayerState).Assembly, typeof(Log).Assembly];
    return assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => !makers.Any((type.Namespace ?? "").Contains));
}

static void ShowIcon()
{
    using var file = new BinaryReader(Assembly.GetExecutingAssembly().GetManifestResourceStream("Drumroad.ico")!);
    if (Texture.Read(file.ReadBytes((int)file.BaseStream.Length)) is { } icon) Window.SetIcon(icon);
    else Log.Fault("The icon cannot be read.");
}

// The frame that threw may have paid without giving: what it changed must not reach the disk.
static int Crash(object cause)
{
    Stores.FinishWriting();
    Log.Note($"Crash in the scene \"{World.Current.SceneName}\": {cause}");
    string report = Path.Combine(Folders.Data, "crash.log");
    return Log.SaveAs(report) ? Refuse("alert_crash", report) : Refuse("alert_crashUnwritten");
}

static int Refuse(string key, params object[] values)
{
    Speaker.Close();
    string own = Localization.Get(key, values), english = Localization.InEnglish(key, values);
    // The box of X11 leaves out every line for which its old fonts lack a letter.
    Alert.Show(Title, OperatingSystem.IsLinux() && own != english ? $"{own}\n\n{english}" : own);
    return 1;
}
