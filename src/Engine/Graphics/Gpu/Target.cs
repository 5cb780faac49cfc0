using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A picture with depth to draw into. With several samples a pixel, <see cref="Resolve"/> makes the smooth picture of them.</summary>
internal sealed class Target : IDisposable
{
    private const uint Window = 0;

    private readonly uint framebuffer, sampled, colourSamples, depth;

    public Target(int width, int height, int samples = 1)
    {
        (Width, Height, Samples) = (width, height, samples);
        Texture = Gl.NewTexture(width, height);
        framebuffer = Gl.NewFramebuffer();
        Gl.Attach(FramebufferAttachment.ColorAttachment0, Texture);
        if (samples > 1)
        {
            Gl.CheckFramebuffer($"a picture of {width} x {height}");
            sampled = Gl.NewFramebuffer();
            colourSamples = AttachSamples(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8);
        }
        depth = AttachSamples(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
        Gl.CheckFramebuffer($"a picture of {width} x {height} with depth and {samples} samples");
    }

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }
    /// <summary>The finished picture, bottom row first.</summary>
    public uint Texture { get; }
    private uint Drawn => sampled != 0 ? sampled : framebuffer;

    /// <summary>All drawing goes here from now on, into the whole picture or a part of it (left, bottom, width, height from 0 to 1).</summary>
    public void Begin(Vector4? area = null)
    {
        var a = area ?? new(0, 0, 1, 1);
        Gl.Bind(Drawn);
        Gl.Api.Viewport((int)(a.X * Width), (int)(a.Y * Height), (uint)(a.Z * Width), (uint)(a.W * Height));
    }

    public void Resolve()
    {
        if (sampled != 0) Copy(sampled, framebuffer, Width, Height);
    }

    /// <summary>Shows the finished picture in the window, whose picture has the size given.</summary>
    public void Show(int width, int height)
    {
        Resolve();
        Copy(framebuffer, Window, width, height);
        Gl.Bind(Window);
    }

    /// <summary>The pixels, the bottom row first.</summary>
    public byte[] Read()
    {
        var pixels = new byte[Width * Height * 4];
        Read(0, Height, pixels);
        return pixels;
    }

    /// <summary>So many rows, from one that is counted from the bottom.</summary>
    public void Read(int first, int rows, Span<byte> pixels)
    {
        Resolve();
        Gl.Bind(framebuffer);
        Gl.Api.ReadPixels(0, first, (uint)Width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        Gl.Bind(Window);
    }

    public void Dispose()
    {
        Gl.Api.DeleteFramebuffers([framebuffer, sampled]);
        Gl.Api.DeleteRenderbuffers([colourSamples, depth]);
        Gl.Api.DeleteTexture(Texture);
    }

    /// <summary>Hangs a new buffer on the bound framebuffer.</summary>
    private uint AttachSamples(FramebufferAttachment place, InternalFormat format)
    {
        uint buffer = Gl.Api.GenRenderbuffer();
        Gl.Api.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        Gl.Api.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples > 1 ? (uint)Samples : 0, format, (uint)Width, (uint)Height);
        Gl.Api.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    /// <summary>Resolves samples or scales on the way.</summary>
    private void Copy(uint from, uint to, int toWidth, int toHeight)
    {
        Gl.Api.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        Gl.Api.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        var filter = Width == toWidth && Height == toHeight ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        Gl.Api.BlitFramebuffer(0, 0, Width, Height, 0, 0, toWidth, toHeight, ClearBufferMask.ColorBufferBit, filter);
    }
}
