using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Gallery;

/// <summary>Sets one template before a camera and takes its picture.</summary>
internal static class Studio
{
    public static Texture? Take(string path, int width, int height, Options options)
    {
        Screen.Resize(width, height);
        var world = new World();
        DrawLayers.All.Clear();
        if (Templates.Create(path) is not { } subject) return null;
        if (subject.GetComponentsBelow<Widget>().Any()) ShowFlat(subject);
        if (options.Clip is { } clip) subject.SendMessage("Play", clip);
        for (float t = 0; t < options.Time; t += 1 / 60f) world.Step();
        new SceneObject("gallery camera").Add<Camera>().Frame(subject, Facing(options.View), (float)width / height);
        Renderer.Current!.Draw();
        return Renderer.Current.Snapshot();
    }

    private static void ShowFlat(SceneObject subject)
    {
        var root = new SceneObject("interface");
        new SceneObject("camera", root).Add<UiCamera>();
        subject.Hang(root);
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
}
