using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Takes single pictures off screen: portraits, icons of equipment. Without a window there are none.</summary>
public static class Capture
{
    // Icons are looked at small: their outlines are drawn bolder.
    private const float IconOutline = 3;

    /// <summary>What a camera sees at this moment, before a clear background; it may be hidden.</summary>
    public static Texture? Take(Camera camera, int width, int height) => Renderer.Current?.Capture(camera, width, height);

    /// <summary>One shown object alone, filling the picture. The camera stands turned and lifted by so many degrees from straight before it.</summary>
    /// <param name="part">A box along the camera's axes that is to fill the picture instead.</param>
    public static Texture? Take(SceneObject subject, int width, int height, float turn = -30, float lift = 14, (Vector3 Low, Vector3 High)? part = null)
    {
        if (Renderer.Current is null) return null;
        var camera = new SceneObject("capture").Add<Camera>();
        camera.Subject = subject;
        camera.Outline = IconOutline;
        var facing = Camera.Facing(turn, lift);
        if ((part ?? Measure(subject, facing)) is var (low, high)) camera.Frame(low, high, facing, (float)width / height);
        var taken = Take(camera, width, height);
        camera.Object.Destroy();
        camera.IsOn = false;
        return taken;
    }

    /// <summary>
    /// Draws a shown object where nobody sees it. The frame that first shows it then finds its meshes on the card,
    /// and the shaders that a driver only finishes when they are used.
    /// </summary>
    public static void Rehearse(SceneObject subject)
    {
        if (Renderer.Current is not { } renderer || Measure(subject, Quaternion.Identity) is not var (low, high)) return;
        var camera = new SceneObject("rehearsal").Add(new Camera { Subject = subject });
        camera.Frame(low, high, Quaternion.Identity, 1);
        renderer.Rehearse(camera);
        camera.Object.SetActive(false).Destroy();
    }

    /// <summary>
    /// The box that holds all shown meshes of an object, or its effects if it has none, along the axes given.
    /// Null if there is nothing to see.
    /// </summary>
    public static (Vector3 Low, Vector3 High)? Measure(SceneObject subject, Quaternion axes)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var mesh in subject.GetComponentsBelow<MeshRenderer>())
        {
            if (!mesh.IsShown || mesh.Mesh is null) continue;
            var (l, h) = mesh.Measure(axes);
            (low, high) = (Vector3.Min(low, l), Vector3.Max(high, h));
        }
        if (low.X <= high.X) return (low, high);
        foreach (var effect in subject.GetComponentsBelow<Effect>())
        {
            var (centre, radius) = effect.IsShown ? effect.Ball() : (default, -1);
            if (radius <= 0) continue;
            centre = Vector3.Transform(centre, Quaternion.Inverse(axes));
            (low, high) = (Vector3.Min(low, centre - new Vector3(radius)), Vector3.Max(high, centre + new Vector3(radius)));
        }
        return low.X <= high.X ? (low, high) : null;
    }
}
