using Drumroad.Engine.Graphics.Gpu;
using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Sends a painter's triangles to the graphics card: one upload a frame, one call a page.</summary>
internal sealed class FlatCard
{
    private sealed class Upload(uint id) : IDisposable
    {
        public uint Id => id;
        public void Dispose() => Gl.Api.DeleteTexture(id);
    }

    private readonly GpuProgram shader = new("flat.vert", "flat.frag");
    private readonly VertexArray<FlatVertex> vertices = new(VertexInput.Floats(2, 0), VertexInput.Floats(2, 8), VertexInput.Colour(16));

    public void Draw(FlatPainter painter, int width, int height)
    {
        foreach (var page in painter.Atlas.Dropped) page.Card?.Dispose();
        painter.Atlas.Dropped.Clear();
        var batch = painter.Batch;
        if (batch.Runs.Count == 0) return;

        vertices.Send(batch.Vertices);
        Gl.TestDepth(false);
        Gl.Hide(Cull.None);
        Gl.Blend(true);
        shader.Use();
        shader.Set("size", new Vector2(width, height));
        foreach (var run in batch.Runs)
        {
            shader.Set("page", 0, run.Page.Texture is { } texture ? GpuTexture.Of(texture) : Send(run.Page));
            vertices.Draw(run.Start, run.Count);
        }
    }

    /// <summary>Brings the card's copy of a page up to date and answers with its number.</summary>
    private static uint Send(Page page)
    {
        // A new page is cleared, since scaled sprites sample the gaps between its pieces.
        page.Card ??= new Upload(Gl.NewTexture(page.Width, page.Height, new byte[page.Width * page.Height * 4]));
        uint id = ((Upload)page.Card).Id;
        Gl.Api.BindTexture(TextureTarget.Texture2D, id);
        foreach (var (x, y, width, height, pixels) in page.Patches)
            Gl.Api.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        page.Patches.Clear();
        return id;
    }
}
