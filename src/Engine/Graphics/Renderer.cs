using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Draws the world into the window: every shown camera and flat layer in the order of their depths.</summary>
public sealed partial class Renderer
{
    private readonly List<(float Depth, Camera? Camera, IDrawLayer? Layer)> order = [];
    private Target? picture;

    internal Renderer()
    {
        Card = Gl.Card;
        Quality = Usual = IsSoftware(Card) ? Quality.Low : Quality.High;
        Current = this;
    }

    /// <summary>The renderer of the open window; null when the game runs without one.</summary>
    public static Renderer? Current { get; private set; }

    /// <summary>What draws, as the driver names it.</summary>
    public string Card { get; }
    /// <summary>The version of OpenGL and of the driver.</summary>
    public string Driver { get; } = Gl.Version;

    /// <summary>What this machine can do well.</summary>
    public Quality Usual { get; }
    /// <summary>The usual one at start; may change at any time.</summary>
    public Quality Quality { get; set; }
    /// <summary>Bloom of every camera that paints a sky, beside its own.</summary>
    public float Bloom { get; set; }

    private int Samples => Quality switch { Quality.High => 4, Quality.Middle => 2, _ => 1 };

    /// <summary>Draws one frame of the current world.</summary>
    public void Draw()
    {
        Waste.Empty();
        if (!isCompiled) CompileAhead();
        if (picture is null || picture.Width != Screen.Width || picture.Height != Screen.Height || picture.Samples != Samples)
        {
            picture?.Dispose();
            picture = new(Screen.Width, Screen.Height, Samples);
            fine = default;
        }
        Order();
        picture.Begin();
        if (order is not [{ Camera: { CoversAll: true } first }, ..]) Gl.ClearColour(alpha: 1);
        else if (KeepsLastPicture(first)) order.RemoveAt(0);
        foreach (var (_, _, layer) in order) layer?.Prepare(Screen.Width, Screen.Height);
        foreach (var (_, camera, layer) in order)
        {
            if (camera is not null)
            {
                if (IsCoarse(camera)) DrawCoarse(camera, picture);
                else DrawFine(camera, picture);
                picture.Begin();
            }
            layer?.Draw(Screen.Width, Screen.Height);
        }
        picture.Show(Window.Pixels.Width, Window.Pixels.Height);
        Gl.LogErrors();
    }

    /// <summary>Brings a large texture to the card now, so that the frame which first shows it does not have to.</summary>
    public void SendAhead(Texture? texture) => GpuTexture.Of(texture);

    /// <summary>Waits until the card has drawn everything.</summary>
    public void Finish() => Gl.Api.Finish();

    private void DrawFine(Camera camera, Target target)
    {
        Draw(camera, target);
        if (camera.CoversAll) fine = (camera, Time.Frame);
        float shine = camera.ClearsSky ? MathF.Max(camera.Bloom, Bloom) : camera.Bloom;
        if (shine > 0 && Quality != Quality.Low) Shine(target, shine);
        if (camera.Blur > 0) Blur(target, camera.Blur);
    }

    private static bool IsSoftware(string card) =>
        new[] { "llvmpipe", "softpipe", "swiftshader", "software", "gdi generic", "basic render" }
            .Any(s => card.Contains(s, StringComparison.OrdinalIgnoreCase));

    private void Order()
    {
        order.Clear();
        foreach (var camera in DrawList.Of(World.Current).Cameras) order.Add((camera.Depth, camera, null));
        foreach (var layer in DrawLayers.All)
            if (layer.IsShown) order.Add((layer.Depth, null, layer));
        // At one depth, layers lie over cameras.
        order.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : (a.Camera is null).CompareTo(b.Camera is null));
        order.RemoveRange(0, Math.Max(0, order.FindLastIndex(static next => next.Camera is { CoversAll: true })));
    }
}
