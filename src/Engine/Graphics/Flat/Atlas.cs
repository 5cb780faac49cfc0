using System.Buffers;
using Drumroad.Engine.Scenes;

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

    private sealed class Sheet(int width, int height)
    {
        public Page Page { get; } = new(width, height);
        public Skyline Room { get; } = new(width, height);
        public List<AtlasPiece> Pieces { get; } = [];
    }

    private readonly List<Sheet> sheets = [];

    /// <summary>Lends room for pixels: so many new arrays would call the collector just when a menu opens.</summary>
    public static ArrayPool<byte> Pool { get; private set; } = ArrayPool<byte>.Create();

    /// <summary>Pages that the card can let go.</summary>
    public List<Page> Dropped { get; } = [];

    public static void EmptyPool() => Pool = ArrayPool<byte>.Create();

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
        Dropped.Add(emptiest.Page);
    }

    /// <summary>Gives an image its place, which is clear until it is painted.</summary>
    public AtlasPiece Reserve(int width, int height)
    {
        var (sheet, x, y) = Place(width + Gap, height + Gap);
        var piece = new AtlasPiece(sheet.Page, x, y, width, height);
        sheet.Pieces.Add(piece);
        return piece;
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
