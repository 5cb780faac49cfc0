using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A square picture of distances alone, for shadows.</summary>
internal sealed class DepthMap : IDisposable
{
    private readonly uint framebuffer;

    public DepthMap(int size)
    {
        Size = size;
        Texture = Gl.NewDepthTexture(size);
        framebuffer = Gl.NewFramebuffer();
        Gl.Attach(FramebufferAttachment.DepthAttachment, Texture);
        // A strict driver refuses a framebuffer that names a colour buffer which it lacks.
        Gl.Api.DrawBuffer(DrawBufferMode.None);
        Gl.Api.ReadBuffer(ReadBufferMode.None);
        Gl.CheckFramebuffer($"a shadow map of {size} points");
    }

    public int Size { get; }
    public uint Texture { get; }

    public void Begin()
    {
        Gl.Bind(framebuffer);
        Gl.Api.Viewport(0, 0, (uint)Size, (uint)Size);
    }

    public void Clear()
    {
        Begin();
        Gl.ClearDepth();
    }

    public void Dispose()
    {
        Gl.Api.DeleteFramebuffer(framebuffer);
        Gl.Api.DeleteTexture(Texture);
    }
}
