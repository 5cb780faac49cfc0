/*
 * Draws templates or a scene of the game into a picture file, or lists template paths. Options are
 * read first, then the templates and scenes of the assemblies are registered, since Matches
 * searches what is registered. A list needs no window and ends before one is opened. The exit code
 * is 0 for success, 1 for a failure or logged faults, and 2 for a command line that was refused.
 */
using Drumroad.Gallery;
using Drumroad.Game.App;
using Drumroad.Tools;

if (args is ["--icon", var iconFile])
{
    ProgramIcon.Write(iconFile);
    return 0;
}

try
{
    var options = Options.Read(args);
    Templates.Register(typeof(GameManager).Assembly);
    Templates.Register(typeof(DressedKnight).Assembly);
    World.RegisterScenes(typeof(GameManager).Assembly);
    var paths = options.Patterns.SelectMany(Matches).Distinct().ToList();
    if (options.IsList)
    {
        foreach (string path in paths) Console.WriteLine(path);
        return 0;
    }
    if (!Window.HasDisplay) return VirtualDisplay.Rerun(args);
    if (!Window.Open("Gallery", 64, 64, hidden: true)) return 1;
    Renderer.Current!.Quality = options.Quality;

    var (width, height) = options.Size ?? (720, 1152);
    // The first arm that fits wins: a scene goes before a sheet, and a sheet before a strip.
    // Strips and single pictures use only the first path.
    var picture = options switch
    {
        { Scene: { } scene } => Studio.Enter(scene, width, height, options),
        { IsSheet: true } => Sheet.Take(paths, options),
        { Moments: > 0 } => Strip.Take(paths[0], options),
        _ => Studio.Take(paths[0], width, height, options),
    };
    if (picture is null)
    {
        Console.Error.WriteLine($"Nobody builds \"{paths[0]}\".");
        return 1;
    }
    picture.Save(options.File);
    Console.WriteLine($"{options.File}: {(options.IsSheet ? $"{paths.Count} templates" : options.Scene ?? paths[0])}");
    return Log.Faults.Count == 0 ? 0 : 1;
}
catch (FormatException e)
{
    Console.Error.WriteLine(e.Message);
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

// A path that is no known template may still belong to a family, so it is tried as it stands.
static List<string> Matches(string pattern)
{
    // A full path stands for itself alone, even where longer paths contain it.
    if (Templates.Paths.FirstOrDefault(p => p.Equals(pattern, StringComparison.OrdinalIgnoreCase)) is { } exact) return [exact];
    // Each part must occur somewhere, in any order: "a*b" finds "b/a" as well.
    var parts = pattern.Split('*');
    var found = Templates.Paths
        .Where(p => parts.All(part => p.Contains(part, StringComparison.OrdinalIgnoreCase)))
        .Order(StringComparer.OrdinalIgnoreCase)
        .ToList();
    return found.Count > 0 ? found : [pattern];
}
