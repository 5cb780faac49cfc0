using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    /// <summary>Captures are drawn larger and shrunk, which smooths finer than the card does. Wide ones need it less.</summary>
    private static int CaptureScale(int width) => width > 600 ? 2 : 3;

    /// <summary>What a camera sees, before a clear background. A hidden camera works as well. Not from within drawing.</summary>
    internal Texture Capture(Camera camera, int width, int height)
    {
        var usual = Quality;
        Quality = Quality.High;
        int scale = CaptureScale(width);
        using var target = new Target(width * scale, height * scale);
        target.Begin();
        Gl.ClearColour(alpha: 0);
        Draw(camera, target, isClear: true);
        var pixels = target.Read();
        Quality = usual;
        return new(width, height, Shrink(pixels, width, height, scale));
    }

    /// <summary>The frame as it was last drawn.</summary>
    public Texture Snapshot() => new(picture!.Width, picture.Height, TopFirst(picture.Read(), picture.Width * 4));

    /// <summary>Averages each block of points into one. The card's bottom row comes first, the picture's top row.</summary>
    private static byte[] Shrink(byte[] pixels, int width, int height, int scale)
    {
        int points = scale * scale;
        var small = new byte[width * height * 4];
        Span<int> sum = stackalloc int[4];
        for (int i = 0; i < width * height; i++)
        {
            sum.Clear();
            for (int j = 0; j < points; j++)
            {
                int row = (height - 1 - i / width) * scale + j / scale, from = (row * width * scale + i % width * scale + j % scale) * 4;
                for (int c = 0; c < 4; c++) sum[c] += pixels[from + c];
            }
            for (int c = 0; c < 4; c++) small[i * 4 + c] = (byte)(sum[c] / points);
        }
        return small;
    }

    private static byte[] TopFirst(byte[] pixels, int row)
    {
        var turned = new byte[pixels.Length];
        for (int from = 0, to = pixels.Length - row; to >= 0; from += row, to -= row) Array.Copy(pixels, from, turned, to, row);
        return turned;
    }
}
