using System.Collections.Concurrent;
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
    /// <summary>What the card keeps of it.</summary>
    public IDisposable? Card { get; set; }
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
}

/// <summary>Packs drawn images onto few large pages. When there are too many, the emptiest page goes and what is still shown of it is drawn again.</summary>
internal sealed class Atlas
{
    private const int PageSize = 1024, Gap = 1;
    /// <summary>The pages may hold so many times what the window has in pixels.</summary>
    private const int WantedWindows = 6;

    private sealed class Sheet(int width, int height)
    {
        public Page Page { get; } = new(width, height);
        public Skyline Room { get; } = new(width, height);
        public List<AtlasPiece> Pieces { get; } = [];
    }

    private readonly List<Sheet> sheets = [];
    private readonly List<Page> dropped = [];
    private readonly List<(AtlasPiece Piece, Action<SKCanvas> Paint)> unpainted = [];

    /// <summary>Pages that the card can let go.</summary>
    public List<Page> Dropped => dropped;

    /// <summary>Gives an image its place now. It is painted with all others of the frame, on any thread.</summary>
    public AtlasPiece Draw(int width, int height, Action<SKCanvas> paint)
    {
        var piece = Reserve(width, height);
        unpainted.Add((piece, paint));
        return piece;
    }

    public AtlasPiece Add(int width, int height, byte[] pixels)
    {
        var piece = Reserve(width, height);
        Patch(piece, pixels);
        return piece;
    }

    public void EndFrame()
    {
        if (unpainted.Count == 0) return;
        var jobs = Partitioner.Create(unpainted, loadBalance: true);
        Parallel.ForEach(jobs, static job => Patch(job.Piece, Render(job.Piece.Width, job.Piece.Height, job.Paint)));
        unpainted.Clear();
    }

    public static byte[] Render(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            paint(canvas);
        }
        return bitmap.GetPixelSpan().ToArray();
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

    private static void Patch(AtlasPiece piece, byte[] pixels)
    {
        lock (piece.Page) piece.Page.Patches.Add(new(piece.X, piece.Y, piece.Width, piece.Height, pixels));
    }

    private static long Shown(Sheet sheet) => sheet.Pieces.Where(p => p.LastFrame >= Time.Frame - 1).Sum(p => (long)p.Width * p.Height);

    private (Sheet Sheet, int X, int Y) Place(int width, int height)
    {
        foreach (var sheet in sheets)
            if (sheet.Room.Place(width, height) is var (x, y)) return (sheet, x, y);
        var added = new Sheet(Math.Max(PageSize, width), Math.Max(PageSize, height));
        sheets.Add(added);
        added.Room.Place(width, height);
        return (added, 0, 0);
    }
}
