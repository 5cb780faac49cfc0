using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Gallery;

/// <summary>Sets one template before a camera and takes its picture.</summary>
internal static class Studio
{
    private const float FieldOfView = 30, Margin = 1.08f;

    public static Texture? Take(string path, int width, int height, Options options)
    {
        Screen.Resize(width, height);
        var world = new World();
        DrawLayers.All.Clear();
        if (Templates.Create(path) is not { } subject) return null;
        if (subject.GetComponentsBelow<Widget>().Any()) ShowFlat(subject);
        if (options.Clip is { } clip) subject.SendMessage("Play", clip);
        for (float t = 0; t < options.Time; t += 1 / 60f) world.Step();
        var (low, high) = Measure(subject);
        Frame(low, high, (float)width / height, options.View);
        Renderer.Current!.Draw();
        return Renderer.Current.Snapshot();
    }

    private static void ShowFlat(SceneObject subject)
    {
        var root = new SceneObject("interface");
        new SceneObject("camera", root).Add<UiCamera>();
        subject.Hang(root);
    }

    public static (Vector3 Low, Vector3 High) Measure(SceneObject subject)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var mesh in subject.GetComponentsBelow<MeshRenderer>())
        {
            if (!mesh.IsShown || mesh.Mesh is null) continue;
            var (l, h) = mesh.Measure();
            (low, high) = (Vector3.Min(low, l), Vector3.Max(high, h));
        }
        return (low, high);
    }

    public static void Frame(Vector3 low, Vector3 high, float aspect, string view)
    {
        if (low.X > high.X) return;

        // Where the camera stands, seen from the subject; a figure faces +z.
        var (turn, lift) = view switch { "front" => (0, 0), "back" => (180, 0), "side" => (90, 0), "three" => (-30, 14), _ => throw new FormatException($"There is no view {view}.") };
        var stand = Maths.Euler(0, turn, 0);
        var way = Vector3.Transform(new Vector3(0, MathF.Sin(lift * Maths.Degrees), MathF.Cos(lift * Maths.Degrees)), stand);
        var (centre, size) = ((low + high) / 2, high - low);
        float tan = MathF.Tan(FieldOfView / 2 * Maths.Degrees);
        float wide = new Vector2(size.X, size.Z).Length() * (view is "front" or "back" ? size.X / MathF.Max(new Vector2(size.X, size.Z).Length(), 1e-6f) : 1);
        float distance = MathF.Max(size.Y, wide / aspect) / 2 / tan * Margin + new Vector2(size.X, size.Z).Length() / 2;

        var camera = new SceneObject("gallery camera").Add<Camera>();
        camera.Object.Position = centre + way * distance;
        camera.Object.LookAt(centre);
        (camera.FieldOfView, camera.Near, camera.Far) = (FieldOfView, distance * 0.02f, distance * 4);
        (camera.ShadowDistance, camera.ShadowRadius) = (distance, size.Length() / 2);
        camera.Atmosphere = new()
        {
            Sun = Vector3.Transform(new Vector3(0.42f, 0.80f, 0.55f), stand),
            FogColour = new(1, 0.84f, 0.66f), SkyColour = new(1, 0.95f, 0.86f), FogStart = distance * 3, FogEnd = distance * 4,
        };
    }
}
