using Drumroad.Engine.Platform;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Draws flat content: into the window, or into a picture where there is none.</summary>
public static class FlatLayer
{
    /// <summary>The pixels of new icons that a frame of the running game waits for, about 4 ms of work. The others appear a little later.</summary>
    private const int Patience = 40_000;

    private static FlatPainter? painter;
    private static FlatCard? card;

    internal static void Draw(IFlatContent content, int width, int height)
    {
        painter ??= new();
        card ??= new();
        painter.Patience = Window.IsRunning ? Patience : int.MaxValue;
        painter.Paint(content, width, height);
        card.Draw(painter, width, height);
    }

    /// <summary>The content alone on a clear ground, drawn without a graphics card.</summary>
    public static Texture Capture(IFlatContent content, int width, int height)
    {
        var alone = new FlatPainter();
        alone.Paint(content, width, height);
        return FlatSheet.Draw(alone, width, height);
    }
}
