using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A square picture of distances alone, for shadows.</summary>
internal sealed class DepthMap : IDisposable
{
    private readonly uint framebuffer;

    public DepthMap(int size)
    {
        Size = size;
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Gl.CompareDepth(Texture);
        framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(framebuffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public int Size { get; }
    public uint Texture { get; }

    public void Begin()
    {
        Gl.Bind(Gl.Target, framebuffer);
        Rlgl.Viewport(0, 0, Size, Size);
        Gl.Clear(Gl.DepthBit);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(framebuffer);
        Rlgl.UnloadTexture(Texture);
    }
}
