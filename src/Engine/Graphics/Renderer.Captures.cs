using System.Buffers;
using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private const int RowsInSlice = 32, RehearsalSize = 8;

    /// <summary>Kept for the next capture, which is mostly of the same size: to make it takes longer than to draw into it.</summary>
    private Target? canvas;

    /// <summary>Captures are drawn larger and shrunk, which smooths finer than the card does. Wide ones need it less.</summary>
    private static int CaptureScale(int width) => width > 300 ? 2 : 3;

    /// <summary>What a camera sees, before a clear background. A hidden camera works as well. Not from within drawing.</summary>
    internal Texture Capture(Camera camera, int width, int height)
    {
        var usual = Quality;
        Quality = Quality.High;
        int scale = CaptureScale(width);
        if (canvas is null || (canvas.Width, canvas.Height) != (width * scale, height * scale))
        {
            canvas?.Dispose();
            canvas = new(width * scale, height * scale);
        }
        canvas.Begin();
        Gl.ClearColour(alpha: 0);
        Draw(camera, canvas, isClear: true);
        var pixels = new byte[width * height * 4];
        byte[] large = ArrayPool<byte>.Shared.Rent(pixels.Length * scale * scale);
        canvas.Read(0, canvas.Height, large);
        Shrink(large, pixels, width, scale);
        ArrayPool<byte>.Shared.Return(large);
        Quality = usual;
        return new(width, height, pixels);
    }

    /// <summary>The same for the solid meshes of a camera's subject, a mesh a step: null until the last step. Frames may be drawn in between.</summary>
    internal IEnumerable<Texture?> CaptureInSlices(Camera camera, int width, int height)
    {
        int scale = CaptureScale(width);
        var meshes = camera.Subject!.GetComponentsBelow<MeshRenderer>().ToArray();
        using var ownShadows = new DepthMap(FineShadows);
        ownShadows.Clear();
        yield return null;
        using var target = new Target(width * scale, height * scale);
        var (view, air, aspect) = Look(camera, target);
        target.Begin();
        Gl.ClearColour(alpha: 0);
        yield return null;
        target.Begin();
        Gl.ClearDepth();
        yield return null;
        foreach (var mesh in meshes)
        {
            Finely(() => CastShadows(camera, [mesh]));
            yield return null;
        }
        foreach (var mesh in meshes)
        {
            Finely(() => DrawAlone(mesh));
            yield return null;
        }
        var (pixels, slice) = (new byte[width * height * 4], new byte[target.Width * RowsInSlice * scale * 4]);
        for (int top = 0; top < height; top += RowsInSlice)
        {
            int rows = Math.Min(RowsInSlice, height - top);
            target.Read((height - top - rows) * scale, rows * scale, slice);
            Shrink(slice, pixels.AsSpan(top * width * 4, rows * width * 4), width, scale);
            yield return null;
        }
        yield return new(width, height, pixels);

        void Finely(Action draw)
        {
            var usual = (Quality, shadows);
            (Quality, shadows) = (Quality.High, ownShadows);
            sunView = SunView(camera, view, air);
            draw();
            (Quality, shadows) = usual;
        }

        void DrawAlone(MeshRenderer mesh)
        {
            target.Begin();
            BeginSolids();
            pass++;
            solids.Clear();
            solids.Add((mesh, 0));
            DrawSolid(mesh, camera, view, air);
            DrawOutlines(camera, view, air, aspect);
        }
    }

    internal void Rehearse(Camera camera)
    {
        using var target = new Target(RehearsalSize, RehearsalSize, Samples);
        Draw(camera, target, isClear: true);
    }

    /// <summary>The frame as it was last drawn.</summary>
    public Texture Snapshot() => new(picture!.Width, picture.Height, TopFirst(picture.Read(), picture.Width * 4));

    /// <summary>Averages each block of points into one. The card's bottom row comes first, the picture's top row.</summary>
    private static void Shrink(ReadOnlySpan<byte> large, Span<byte> small, int width, int scale)
    {
        int row = width * 4, height = small.Length / row, points = scale * scale;
        var sums = new int[row];
        for (int y = 0; y < height; y++)
        {
            Array.Clear(sums);
            int from = (height - 1 - y) * row * points;
            for (int line = 0; line < scale; line++)
                for (int x = 0; x < row; x += 4)
                    for (int beside = 0; beside < scale; beside++)
                        for (int channel = 0; channel < 4; channel++) sums[x + channel] += large[from++];
            for (int x = 0; x < row; x++) small[y * row + x] = (byte)(sums[x] / points);
        }
    }

    private static byte[] TopFirst(byte[] pixels, int row)
    {
        var turned = new byte[pixels.Length];
        for (int from = 0, to = pixels.Length - row; to >= 0; from += row, to -= row) Array.Copy(pixels, from, turned, to, row);
        return turned;
    }
}
