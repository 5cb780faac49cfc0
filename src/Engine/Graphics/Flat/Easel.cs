using System.Collections.Concurrent;
using System.Diagnostics;
using Drumroad.Engine.Scenes;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>
/// Paints new images beside the frame that wants them. <see cref="FlatPainter"/> calls <see cref="Paint"/> for each while it lays out a layer,
/// <see cref="Begin"/> after every layer, and <see cref="Finish"/> before the first is drawn. Then all are on their pages,
/// but for slow ones that may be late: a later frame's <see cref="Finish"/> brings these.
/// </summary>
internal sealed class Easel
{
    /// <summary>So many new images at once are a menu that opens. Its first frames need all cores, so what may be late begins after them.</summary>
    private const int Crowd = 20, CrowdedFrames = 2;

    private readonly record struct Job(AtlasPiece Piece, Lazy<byte[]> Pixels);

    /// <summary>What the frame cannot do without, and how many of it the workers know of.</summary>
    private readonly List<Job> urgent = [];
    private int begun;
    /// <summary>What may be late: still to begin, and begun in this frame or an earlier one.</summary>
    private readonly List<Job> waiting = [], late = [];
    private int crowdedUntil;
    /// <summary>This frame's share of the late ones, and when it was begun.</summary>
    private (Task Work, long Since)? awaited;

    public void Paint(AtlasPiece piece, Action<SKCanvas> paint, bool mayBeLate = false)
    {
        var (width, height) = (piece.Width, piece.Height);
        piece.IsLate = mayBeLate;
        (mayBeLate ? waiting : urgent).Add(new(piece, new(() => Render(Atlas.Pool.Rent(width * height * 4), width, height, paint))));
    }

    public void Begin()
    {
        if (begun < urgent.Count) PaintBeside(urgent[begun..]);
        begun = urgent.Count;
        if (begun > Crowd && Time.Frame > crowdedUntil) crowdedUntil = Time.Frame + CrowdedFrames;
        if (waiting.Count == 0 || Time.Frame < crowdedUntil) return;
        awaited = (PaintBeside([.. waiting]), Stopwatch.GetTimestamp());
        late.AddRange(waiting);
        waiting.Clear();
    }

    /// <summary>Paints what is urgent and no worker has begun, from the other end. What may be late is given only so long.</summary>
    public void Finish(TimeSpan patience)
    {
        for (int i = urgent.Count - 1; i >= 0; i--) Hang(urgent[i]);
        urgent.Clear();
        if (awaited is var (work, since)) work.Wait(Math.Max(0, (int)(patience - Stopwatch.GetElapsedTime(since)).TotalMilliseconds));
        (begun, awaited) = (0, null);
        foreach (var job in late)
            if (job.Pixels.IsValueCreated) Hang(job);
        late.RemoveAll(static job => !job.Piece.IsLate);
    }

    public static unsafe byte[] Render(byte[] pixels, int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Array.Clear(pixels, 0, info.BytesSize);
        fixed (byte* first = pixels)
        {
            using var bitmap = new SKBitmap();
            bitmap.InstallPixels(info, (nint)first);
            using var canvas = new SKCanvas(bitmap);
            paint(canvas);
        }
        return pixels;
    }

    /// <summary>On half of the cores, in their order: the frame needs the others.</summary>
    private static Task PaintBeside(List<Job> jobs)
    {
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        return Task.Run(() => Parallel.ForEach(Partitioner.Create(jobs, loadBalance: true), options, static job => _ = job.Pixels.Value))
            .Logged("Painting the interface");
    }

    private static void Hang(Job job)
    {
        var piece = job.Piece;
        piece.Page.Patches.Add(new(piece.X, piece.Y, piece.Width, piece.Height, job.Pixels.Value));
        piece.IsLate = false;
    }
}
