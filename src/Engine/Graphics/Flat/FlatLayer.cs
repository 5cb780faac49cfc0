using Drumroad.Engine.Platform;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Draws flat content: into the window, or into a picture where there is none.</summary>
public static class FlatLayer
{
    /// <summary>How long a frame of the running game waits for new icons. The others appear a little later.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromMilliseconds(4);

    private static readonly FlatPainter painter = new();
    private static FlatCard? card;
    /// <summary>From the first layer that a frame prepares to the first that it draws.</summary>
    private static bool isPainting;

    internal static void Prepare(IFlatContent content, FlatBatch batch, int width, int height)
    {
        if (!isPainting) painter.BeginFrame(width * height, Window.IsRunning ? patience : null);
        isPainting = true;
        painter.Paint(content, batch, width, height);
    }

    internal static void Draw(FlatBatch batch, int width, int height)
    {
        if (isPainting) painter.EndFrame();
        isPainting = false;
        (card ??= new()).Draw(painter.Atlas, batch, width, height);
    }

    /// <summary>The content alone on a clear ground, drawn without a graphics card.</summary>
    public static Texture Capture(IFlatContent content, int width, int height)
    {
        var (alone, batch) = (new FlatPainter(), new FlatBatch());
        alone.BeginFrame(width * height, null);
        alone.Paint(content, batch, width, height);
        alone.EndFrame();
        return FlatSheet.Draw(batch, width, height);
    }
}
