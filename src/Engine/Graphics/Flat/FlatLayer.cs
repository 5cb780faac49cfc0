using Drumroad.Engine.Widgets;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Draws what the interface's cameras show: into the window, or into a picture where there is none.</summary>
public static class FlatLayer
{
    private static FlatPainter? painter;
    private static FlatCard? card;

    /// <summary>
    /// How long new pictures may hold up a frame of the window. The others are drawn on worker threads and appear a little later.
    /// Without a limit every frame is complete.
    /// </summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.MaxValue;

    internal static void Draw(UiCamera camera, int width, int height)
    {
        painter ??= new();
        card ??= new();
        painter.Patience = Patience;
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
