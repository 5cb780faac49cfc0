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
        }
        picture.Begin();
        Gl.ClearColour(alpha: 1);
        Gl.ClearDepth();
        foreach (var (_, camera, layer) in Order())
        {
            if (camera is not null)
            {
                Draw(camera, picture);
                float shine = camera.ClearsSky ? MathF.Max(camera.Bloom, Bloom) : camera.Bloom;
                if (shine > 0 && Quality != Quality.Low) Shine(picture, shine);
                if (camera.Blur > 0) Blur(picture, camera.Blur);
                picture.Begin();
            }
            layer?.Draw(Screen.Width, Screen.Height);
        }
        picture.Show(Window.Pixels.Width, Window.Pixels.Height);
        Gl.LogErrors();
    }

    /// <summary>Waits until the card has drawn everything, for measuring.</summary>
    public void Finish() => Gl.Api.Finish();

    private static bool IsSoftware(string card) =>
        new[] { "llvmpipe", "softpipe", "swiftshader", "software", "gdi generic", "basic render" }.Any(s => card.Contains(s, StringComparison.OrdinalIgnoreCase));

    private List<(float Depth, Camera? Camera, IDrawLayer? Layer)> Order()
    {
        order.Clear();
        foreach (var camera in DrawList.Of(World.Current).Cameras) order.Add((camera.Depth, camera, null));
        foreach (var layer in DrawLayers.All)
            if (layer.IsShown) order.Add((layer.Depth, null, layer));
        // At one depth, layers lie over cameras.
        order.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : (a.Camera is null).CompareTo(b.Camera is null));
        return order;
    }
}
