using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>The few OpenGL calls that the drawing library loads but does not offer. Usable once the window stands.</summary>
internal static unsafe class Gl
{
    public const int Renderer = 0x1F01, Version = 0x1F02;
    public const int ReadTarget = 0x8CA8, DrawTarget = 0x8CA9, Target = 0x8D40;
    public const int Rgba8 = 0x8058, Depth24 = 0x81A6, Renderbuffer = 0x8D41, ColourAttachment = 0x8CE0, DepthAttachment = 0x8D00;
    public const int ColourBit = 0x4000, DepthBit = 0x100, Nearest = 0x2600, Linear = 0x2601;
    public const int Texture2D = 0x0DE1, CompareMode = 0x884C, CompareToTexture = 0x884E;
    public const int PolygonOffsetFill = 0x8037, Multisample = 0x809D;
    private const int Triangles = 4, UnsignedInt = 0x1405, Rgba = 0x1908, UnsignedByte = 0x1401;

    private static readonly delegate* unmanaged<int, byte*> getString;
    private static readonly delegate* unmanaged<int, int, int, void*, void> drawElements;
    private static readonly delegate* unmanaged<int, int, int, void> texParameter;
    private static readonly delegate* unmanaged<int, uint*, void> genRenderbuffers, deleteRenderbuffers;
    private static readonly delegate* unmanaged<int, uint, void> bindRenderbuffer, bindFramebuffer;
    private static readonly delegate* unmanaged<int, int, int, int, int, void> renderbufferStorage;
    private static readonly delegate* unmanaged<int, int, int, uint, void> framebufferRenderbuffer;
    private static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> blitFramebuffer;
    private static readonly delegate* unmanaged<int, int, int, int, int, int, void*, void> readPixels;
    private static readonly delegate* unmanaged<int, void> clear, enable, disable;
    private static readonly delegate* unmanaged<float, float, void> polygonOffset;
    private static readonly delegate* unmanaged<void> finish;

    // An explicit constructor, so that the pointers are read at the first call and not before the window has filled them.
    static Gl()
    {
        var library = NativeLibrary.Load("raylib", typeof(Rlgl).Assembly, null);
        void* Find(string name) => *(void**)NativeLibrary.GetExport(library, "glad_" + name);
        getString = (delegate* unmanaged<int, byte*>)Find("glGetString");
        drawElements = (delegate* unmanaged<int, int, int, void*, void>)Find("glDrawElements");
        texParameter = (delegate* unmanaged<int, int, int, void>)Find("glTexParameteri");
        genRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        deleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        bindRenderbuffer = (delegate* unmanaged<int, uint, void>)Find("glBindRenderbuffer");
        bindFramebuffer = (delegate* unmanaged<int, uint, void>)Find("glBindFramebuffer");
        renderbufferStorage = (delegate* unmanaged<int, int, int, int, int, void>)Find("glRenderbufferStorageMultisample");
        framebufferRenderbuffer = (delegate* unmanaged<int, int, int, uint, void>)Find("glFramebufferRenderbuffer");
        blitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
        readPixels = (delegate* unmanaged<int, int, int, int, int, int, void*, void>)Find("glReadPixels");
        clear = (delegate* unmanaged<int, void>)Find("glClear");
        enable = (delegate* unmanaged<int, void>)Find("glEnable");
        disable = (delegate* unmanaged<int, void>)Find("glDisable");
        polygonOffset = (delegate* unmanaged<float, float, void>)Find("glPolygonOffset");
        finish = (delegate* unmanaged<void>)Find("glFinish");
    }

    public static string Text(int name) => Marshal.PtrToStringUTF8((nint)getString(name)) ?? "";
    public static void DrawTriangles(int indices, int first = 0) => drawElements(Triangles, indices, UnsignedInt, (void*)(first * sizeof(int)));
    public static void Finish() => finish();
    public static void Clear(int what) => clear(what);
    public static void Bind(int where, uint framebuffer) => bindFramebuffer(where, framebuffer);

    public static void Switch(int what, bool on)
    {
        if (on) enable(what);
        else disable(what);
    }

    /// <summary>Pushes what is drawn away from the viewer, so that a surface does not shade itself.</summary>
    public static void DepthOffset(float slope, float units)
    {
        Switch(PolygonOffsetFill, slope != 0 || units != 0);
        polygonOffset(slope, units);
    }

    /// <summary>Makes a depth texture answer comparisons, smoothed between its four nearest points.</summary>
    public static void CompareDepth(uint texture)
    {
        Rlgl.EnableTexture(texture);
        texParameter(Texture2D, CompareMode, CompareToTexture);
        texParameter(Texture2D, Rlgl.TEXTURE_MIN_FILTER, Linear);
        texParameter(Texture2D, Rlgl.TEXTURE_MAG_FILTER, Linear);
        Rlgl.DisableTexture();
    }

    /// <summary>Hangs a new buffer of several samples a pixel on the bound framebuffer.</summary>
    public static uint AttachSamples(int attachment, int format, int samples, int width, int height)
    {
        uint buffer;
        genRenderbuffers(1, &buffer);
        bindRenderbuffer(Renderbuffer, buffer);
        renderbufferStorage(Renderbuffer, samples, format, width, height);
        framebufferRenderbuffer(Target, attachment, Renderbuffer, buffer);
        return buffer;
    }

    public static void DeleteSamples(uint buffer) => deleteRenderbuffers(1, &buffer);

    /// <summary>Copies the picture of one framebuffer into another, resolving samples or scaling on the way.</summary>
    public static void Copy(uint from, int width, int height, uint to, int toWidth, int toHeight)
    {
        bindFramebuffer(ReadTarget, from);
        bindFramebuffer(DrawTarget, to);
        blitFramebuffer(0, 0, width, height, 0, 0, toWidth, toHeight, ColourBit, width == toWidth && height == toHeight ? Nearest : Linear);
    }

    /// <summary>The pixels of the bound framebuffer, the bottom row first.</summary>
    public static byte[] Read(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        fixed (byte* p = pixels) readPixels(0, 0, width, height, Rgba, UnsignedByte, p);
        return pixels;
    }
}
