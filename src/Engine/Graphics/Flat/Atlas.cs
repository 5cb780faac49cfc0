using System.Buffers;
using System.Collections.Concurrent;
using System.Diagnostics;
using Drumroad.Engine.Scenes;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A texture that flat things are drawn from. What changed waits in <see cref="Patches"/> for the card that draws it.</summary>
internal sealed class Page(int width, int height)
{
    public readonly record struct Patch(int X, int Y, int Width, int Height, byte[] Pixels);

    public int Width => width;
    public int Height => height;
    public List<Patch> Patches { get; } = [];
    /// <summary>The texture that the page stands for, if it is no page of the atlas.</summary>
    public Texture? Texture { get; init; }
    /// <summary>The number of the card's copy; 0 while it has none.</summary>
    public uint Card { get; set; }
    public bool IsGone { get; set; }
}

/// <summary>A drawn image somewhere on a page.</summary>
internal sealed class AtlasPiece(Page page, int x, int y, int width, int height)
{
    public Page Page => page;
    public int X => x;
    public int Y => y;
    public int Width => width;
    public int Height => height;
    public int LastFrame { get; set; }
    /// <summary>Its place is clear: a worker has yet to paint it, and no frame waits for that.</summary>
    public bool IsLate { get; set; }
}

/// <summary>Packs drawn images onto few large pages. When there are too many, the emptiest page goes and what is still shown of it is drawn again.</summary>
internal sealed class Atlas
{
    public const int PageSize = 1024;
    /// <summary>The pages may hold so many times what the window has in pixels.</summary>
    public const int WantedWindows = 5;
    private const int Gap = 1;
    /// <summary>So many urgent images at once are a menu that opens. Its first frames need all cores, so what may be late begins after them.</summary>
    private const int Crowd = 20, CrowdedFrames = 2;

    private sealed class Sheet(int width, int height)
    {
        public Page Page { get; } = new(width, height);
        public Skyline Room { get; } = new(width, height);
        public List<AtlasPiece> Pieces { get; } = [];
    }

    private readonly record struct Job(AtlasPiece Piece, Lazy<byte[]> Pixels);

    private readonly List<Sheet> sheets = [];
    private readonly List<Page> dropped = [];
    /// <summary>What the frame cannot do without, what it can, and what the workers have of the latter.</summary>
    private readonly List<Job> urgent = [], leisurely = [], late = [];
    /// <summary>How many of the urgent ones the workers know of.</summary>
    private int started;
    private int crowdedUntil;
    /// <summary>The frame's own late ones, and when they were begun.</summary>
    private (Task Work, long Begun)? awaited;

    /// <summary>Lends room for pixels: so many new arrays would call the collector just when a menu opens.</summary>
    public static ArrayPool<byte> Pool { get; private set; } = ArrayPool<byte>.Create();

    /// <summary>Pages that the card can let go.</summary>
    public List<Page> Dropped => dropped;

    public static void EmptyPool() => Pool = ArrayPool<byte>.Create();

    /// <summary>Gives an image its place now. It is painted with all others of the frame, on any thread.</summary>
    public AtlasPiece Draw(int width, int height, Action<SKCanvas> paint, bool mayBeLate = false)
    {
        var piece = Reserve(width, height);
        piece.IsLate = mayBeLate;
        (mayBeLate ? leisurely : urgent).Add(new(piece, new(() => Render(Pool.Rent(width * height * 4), width, height, paint))));
        return piece;
    }

    public void StartPainting()
    {
        if (started < urgent.Count) PaintBeside(urgent[started..]);
        started = urgent.Count;
        if (started > Crowd && Time.Frame > crowdedUntil) crowdedUntil = Time.Frame + CrowdedFrames;
        if (leisurely.Count == 0 || Time.Frame < crowdedUntil) return;
        awaited = (PaintBeside([.. leisurely]), Stopwatch.GetTimestamp());
        late.AddRange(leisurely);
        leisurely.Clear();
    }

    /// <summary>Paints what is urgent and no worker has begun, from the other end. What may be late is given only so long.</summary>
    public void EndFrame(TimeSpan patience)
    {
        for (int i = urgent.Count - 1; i >= 0; i--) Patch(urgent[i]);
        urgent.Clear();
        if (awaited is var (work, begun)) work.Wait(Math.Max(0, (int)(patience - Stopwatch.GetElapsedTime(begun)).TotalMilliseconds));
        (started, awaited) = (0, null);
        foreach (var job in late)
            if (job.Pixels.IsValueCreated) Patch(job);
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

    /// <summary>Keeps the memory in bounds; nothing of the frame has been drawn yet.</summary>
    public void BeginFrame(int windowPixels)
    {
        long held = 0;
        foreach (var sheet in sheets) held += sheet.Page.Width * sheet.Page.Height;
        if (held <= (long)WantedWindows * Math.Max(windowPixels, PageSize * PageSize)) return;
        var emptiest = sheets.MinBy(Shown)!;
        if (Shown(emptiest) > PageSize * PageSize / 4) return;
        sheets.Remove(emptiest);
        emptiest.Page.IsGone = true;
        dropped.Add(emptiest.Page);
    }

    private AtlasPiece Reserve(int width, int height)
    {
        var (sheet, x, y) = Place(width + Gap, height + Gap);
        var piece = new AtlasPiece(sheet.Page, x, y, width, height);
        sheet.Pieces.Add(piece);
        return piece;
    }

    /// <summary>On half of the cores, in their order: the frame needs the others.</summary>
    private static Task PaintBeside(List<Job> jobs)
    {
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        return Task.Run(() => Parallel.ForEach(Partitioner.Create(jobs, loadBalance: true), options, static job => _ = job.Pixels.Value))
            .Logged("Painting the interface");
    }

    private static void Patch(Job job)
    {
        var piece = job.Piece;
        piece.Page.Patches.Add(new(piece.X, piece.Y, piece.Width, piece.Height, job.Pixels.Value));
        piece.IsLate = false;
    }

    private static long Shown(Sheet sheet) => sheet.Pieces.Where(p => p.LastFrame >= Time.Frame - 1).Sum(p => (long)p.Width * p.Height);

    private (Sheet Sheet, int X, int Y) Place(int width, int height)
    {
        foreach (var sheet in sheets)
            if (sheet.Room.Place(width, height) is var (x, y)) return (sheet, x, y);
        var added = Math.Max(width, height) > PageSize ? new Sheet(width, height) : new(PageSize, PageSize);
        sheets.Add(added);
        added.Room.Place(width, height);
        return (added, 0, 0);
    }
}
