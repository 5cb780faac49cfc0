using Drumroad.Engine.Graphics.Gpu;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Sends a painter's triangles to the graphics card: one upload a frame, one call a page.</summary>
internal sealed unsafe class FlatCard
{
    private const string VertexCode = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 colour;
        uniform vec2 size;
        out vec2 texel;
        out vec4 tint;
        void main() {
            texel = uv;
            tint = vec4(colour.rgb * colour.a, colour.a);
            gl_Position = vec4(place.x / size.x * 2.0 - 1.0, 1.0 - place.y / size.y * 2.0, 0.0, 1.0);
        }
        """;

    // Pages hold colours that are already multiplied by their alpha.
    private const string PixelCode = """
        #version 330
        in vec2 texel;
        in vec4 tint;
        uniform sampler2D page;
        out vec4 pixel;
        void main() { pixel = texture(page, texel) * tint; }
        """;

    private sealed class Upload(uint id) : IDisposable
    {
        public uint Id => id;
        public void Dispose() => Rlgl.UnloadTexture(id);
    }

    private readonly uint shader, layout;
    private readonly int sizePlace;
    private uint buffer;
    private int room;

    public FlatCard()
    {
        var made = Raylib.LoadShaderFromMemory(VertexCode, PixelCode);
        shader = made.Id;
        sizePlace = Raylib.GetShaderLocation(made, "size");
        layout = Rlgl.LoadVertexArray();
    }

    public void Draw(FlatPainter painter, int width, int height)
    {
        foreach (var page in painter.Atlas.Dropped) page.Card?.Dispose();
        painter.Atlas.Dropped.Clear();
        var batch = painter.Batch;
        if (batch.Runs.Count == 0) return;

        Rlgl.DrawRenderBatchActive();
        foreach (var run in batch.Runs)
            if (run.Page.Texture is null) Send(run.Page);
        Send(batch.Vertices);

        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableShader(shader);
        var size = new System.Numerics.Vector2(width, height);
        Rlgl.SetUniform(sizePlace, &size, (int)ShaderUniformDataType.Vec2, 1);
        Rlgl.EnableVertexArray(layout);
        Rlgl.ActiveTextureSlot(0);
        foreach (var run in batch.Runs)
        {
            Rlgl.EnableTexture(run.Page.Texture is { } texture ? GpuTexture.Of(texture) : ((Upload)run.Page.Card!).Id);
            Rlgl.DrawVertexArray(run.Start, run.Count);
        }
        Rlgl.DisableTexture();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    private static void Send(Page page)
    {
        if (page.Card is null)
        {
            uint id = Rlgl.LoadTexture(null, page.Width, page.Height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
            page.Card = new Upload(id);
        }
        foreach (var patch in page.Patches)
            fixed (byte* pixels = patch.Pixels)
                Rlgl.UpdateTexture(((Upload)page.Card).Id, patch.X, patch.Y, patch.Width, patch.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        page.Patches.Clear();
    }

    private void Send(ReadOnlySpan<FlatVertex> vertices)
    {
        fixed (FlatVertex* first = vertices)
        {
            if (vertices.Length <= room)
            {
                Rlgl.UpdateVertexBuffer(buffer, first, vertices.Length * sizeof(FlatVertex), 0);
                return;
            }
        }
        if (buffer != 0) Rlgl.UnloadVertexBuffer(buffer);
        room = Math.Max(4096, vertices.Length * 2);
        Rlgl.EnableVertexArray(layout);
        var empty = new FlatVertex[room];
        vertices.CopyTo(empty);
        fixed (FlatVertex* first = empty) buffer = Rlgl.LoadVertexBuffer(first, room * sizeof(FlatVertex), true);
        Rlgl.SetVertexAttribute(0, 2, Rlgl.FLOAT, false, sizeof(FlatVertex), 0);
        Rlgl.SetVertexAttribute(1, 2, Rlgl.FLOAT, false, sizeof(FlatVertex), 8);
        Rlgl.SetVertexAttribute(2, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(FlatVertex), 16);
        for (uint i = 0; i < 3; i++) Rlgl.EnableVertexAttribute(i);
        Rlgl.DisableVertexArray();
    }
}
