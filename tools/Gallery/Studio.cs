using System.Numerics;

namespace Drumroad.Gallery;

/// <summary>Sets one template before a camera and takes its picture.</summary>
internal static class Studio
{
    public static Texture? Take(string path, int width, int height, Options options)
    {
        Screen.Resize(width, height);
        var world = new World();
        DrawLayers.All.Clear();
        if (Templates.TryCreate(path) is not { } subject) return null;
        if (subject.GetComponentsBelow<Widget>().Any()) ShowFlat(subject);
        world.Step(0);
        if (options.Clip is { } clip) Strip.Play(subject, clip);
        for (float t = 0; t < options.Time; t += 1 / 60f) world.Step();
        var facing = Facing(options.View);
        if (Capture.Measure(subject, facing) is var (low, high)) PlaceCamera(low, high, facing, (float)width / height, options);
        Renderer.Current!.Draw();
        return Renderer.Current.Snapshot();
    }

    /// <summary>A whole scene as the player sees it, after it has run for a while at its own pace: what is made on worker threads needs the time.</summary>
    public static Texture Enter(string scene, int width, int height, Options options)
    {
        Screen.Resize(width, height);
        var world = new World { LoadsAtOnce = true };
        DrawLayers.All.Clear();
        if (options.Clock is { } moment) GameClock.Current = new StoppedClock((long)(moment - DateTime.UnixEpoch).TotalMilliseconds);
        Visitor.Enter(scene, options);
        for (float t = 0; t < options.Time; t += 1 / 60f)
        {
            world.Step();
            Thread.Sleep(1000 / 60);
        }
        // The first picture still lacks what reaches the card with it.
        for (int i = 0; i < 2; i++) Renderer.Current!.Draw();
        return Renderer.Current!.Snapshot();
    }

    private static void ShowFlat(SceneObject subject)
    {
        var root = new SceneObject("interface");
        new SceneObject("camera", root).Add<UiCamera>();
        subject.Hang(root);
        // Some pictures are only taken when somebody draws them.
        World.Current.At(Phase.Draw, Renderer.Current!.Draw);
    }

    public static void PlaceCamera(Vector3 low, Vector3 high, Quaternion facing, float aspect, Options options)
    {
        var camera = new SceneObject("gallery camera").Add<Camera>();
        camera.Frame(low, high, facing, aspect);
        if (options.Ground?.ToVector() is { } ground) camera.Atmosphere!.SkyColour = camera.Atmosphere.FogColour = new(ground.X, ground.Y, ground.Z);
    }

    /// <summary>How the camera looks; "three" is half from the side and a little from above.</summary>
    public static Quaternion Facing(string view) => view switch
    {
        "front" => Camera.Facing(0, 4),
        "back" => Camera.Facing(180, 4),
        "side" => Camera.Facing(90, 4),
        "three" => Camera.Facing(-30, 14),
        "game" => Camera.Facing(180, 62),
        _ => throw new FormatException($"There is no view {view}."),
    };

    private sealed record StoppedClock(long Now) : IGameClock;
}
