using Drumroad.Engine.Graphics.Gpu;
using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Sends a painter's triangles to the graphics card: one upload a frame, one call a page.</summary>
internal sealed class FlatCard
{
    /// <summary>Clear pages in stock: as many as the atlas wants, and the one that it begins before it lets another go.</summary>
    private const int StockPages = Atlas.WantedWindows + 1;

    private static readonly byte[] blank = new byte[Atlas.PageSize * Atlas.PageSize * 4];

    /// <summary>Clear pages, made in the first frames and used again and again: a new one would hold up the menu that needs it.</summary>
    private readonly Stack<uint> spare = new();
    private int stocked;
    private readonly GpuProgram shader = new("flat.vert", "flat.frag");
    private readonly VertexArray<FlatVertex> vertices = new(VertexInput.Floats(2, 0), VertexInput.Floats(2, 8), VertexInput.Colour(16));

    public void Draw(Atlas atlas, FlatBatch batch, int width, int height)
    {
        foreach (var page in atlas.Dropped) TakeBack(page);
        atlas.Dropped.Clear();
        if (stocked < StockPages)
        {
            spare.Push(Gl.NewTexture(Atlas.PageSize, Atlas.PageSize, blank));
            stocked++;
        }
        if (batch.Runs.Count == 0) return;

        // All before the first call: a page that changes while it is drawn from makes the card stop and finish.
        foreach (var run in batch.Runs) Send(run.Page);
        vertices.Send(batch.Vertices);
        Gl.TestDepth(false);
        Gl.Hide(Cull.None);
        Gl.Blend(true);
        shader.Use();
        shader.Set("size", new Vector2(width, height));
        foreach (var run in batch.Runs)
        {
            shader.Set("page", 0, Send(run.Page));
            vertices.Draw(run.Start, run.Count);
        }
    }

    /// <summary>Brings the card's copy of a page up to date and answers with its number.</summary>
    private uint Send(Page page)
    {
        if (page.Texture is { } texture) return GpuTexture.Of(texture);
        // A new page is clear, since scaled sprites sample the gaps between its pieces.
        if (page.Card == 0) page.Card = IsUsual(page) && spare.TryPop(out uint id) ? id : Gl.NewTexture(page.Width, page.Height, Blank(page));
        foreach (var patch in page.Patches)
        {
            Write(page, patch);
            Atlas.Pool.Return(patch.Pixels);
        }
        page.Patches.Clear();
        return page.Card;
    }

    private void TakeBack(Page page)
    {
        if (page.Card == 0) return;
        if (IsUsual(page) && spare.Count < StockPages)
        {
            Write(page, new(0, 0, page.Width, page.Height, blank));
            spare.Push(page.Card);
        }
        else Gl.Api.DeleteTexture(page.Card);
    }

    private static bool IsUsual(Page page) => page is { Width: Atlas.PageSize, Height: Atlas.PageSize };

    private static byte[] Blank(Page page) => IsUsual(page) ? blank : new byte[page.Width * page.Height * 4];

    private static void Write(Page page, Page.Patch patch)
    {
        var (x, y, width, height, pixels) = patch;
        Gl.Api.BindTexture(TextureTarget.Texture2D, page.Card);
        Gl.Api.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
    }
}
