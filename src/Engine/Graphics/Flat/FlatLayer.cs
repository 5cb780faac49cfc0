using Drumroad.Engine.Platform;
using Drumroad.Engine.Widgets;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Draws what the interface's cameras show: into the window, or into a picture where there is none.</summary>
public static class FlatLayer
{
    /// <summary>The pixels of new icons that a frame of the running game waits for, about 4 ms of work. The others appear a little later.</summary>
    private const int Patience = 40_000;

    private static FlatPainter? painter;
    private static FlatCard? card;

    internal static void Draw(UiCamera camera, int width, int height)
    {
        painter ??= new();
        card ??= new();
        painter.Patience = Window.IsRunning ? Patience : int.MaxValue;
        painter.Paint(camera, width, height);
        card.Draw(painter, width, height);
    }

    /// <summary>The interface alone on a clear ground, drawn without a graphics card.</summary>
    public static Texture Capture(UiCamera camera, int width, int height)
    {
        var alone = new FlatPainter();
        alone.Paint(camera, width, height);
        return FlatSheet.Draw(alone, width, height);
    }
}
