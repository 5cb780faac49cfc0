using System.Numerics;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A picture with depth to draw into. With several samples a pixel, <see cref="Resolve"/> makes the smooth picture of them.</summary>
internal sealed class Target : IDisposable
{
    private readonly uint framebuffer, sampled, colourSamples, depth;

    public Target(int width, int height, int samples = 1)
    {
        (Width, Height, Samples) = (width, height, samples);
        unsafe { Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1); }
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (samples > 1) sampled = Rlgl.LoadFramebuffer();
        Gl.Bind(Gl.Target, Drawn);
        if (samples > 1) colourSamples = Gl.AttachSamples(Gl.ColourAttachment, Gl.Rgba8, samples, width, height);
        depth = Gl.AttachSamples(Gl.DepthAttachment, Gl.Depth24, samples > 1 ? samples : 0, width, height);
        Gl.Bind(Gl.Target, 0);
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
        Gl.Bind(Gl.Target, Drawn);
        Rlgl.Viewport((int)(a.X * Width), (int)(a.Y * Height), (int)(a.Z * Width), (int)(a.W * Height));
    }

    public void Resolve()
    {
        if (sampled != 0) Gl.Copy(sampled, Width, Height, framebuffer, Width, Height);
    }

    /// <summary>Shows the finished picture in the window, whose picture has the size given.</summary>
    public void Show(int width, int height)
    {
        Resolve();
        Gl.Copy(framebuffer, Width, Height, 0, width, height);
        Gl.Bind(Gl.Target, 0);
    }

    public byte[] Read()
    {
        Resolve();
        Gl.Bind(Gl.Target, framebuffer);
        var pixels = Gl.Read(Width, Height);
        Gl.Bind(Gl.Target, 0);
        return pixels;
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(framebuffer);
        if (sampled != 0) Rlgl.UnloadFramebuffer(sampled);
        if (colourSamples != 0) Gl.DeleteSamples(colourSamples);
        Gl.DeleteSamples(depth);
        Rlgl.UnloadTexture(Texture);
    }
}
