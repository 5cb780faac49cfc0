using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>The faces that the card leaves out, as it counts them.</summary>
internal enum Cull { None, Front, Back }

/// <summary>OpenGL, and the steps of it that all drawing shares. Usable once the window stands.</summary>
internal static unsafe class Gl
{
    private const int MostWarnings = 50;

    private static readonly HashSet<uint> warned = [];
    /// <summary>Held here, since the collector does not know that the driver calls it.</summary>
    private static DebugProc? listener;

    public static GL Api { get; private set; } = null!;

    /// <summary>Takes over the current context. Whatever blends has its colours multiplied by its alpha.</summary>
    public static void Load(Func<string, nint> find)
    {
        Api = GL.GetApi(find);
        Api.DepthFunc(DepthFunction.Lequal);
        Api.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        if (!Api.IsExtensionPresent("GL_KHR_debug")) return;
        Api.Enable(EnableCap.DebugOutput);
        Api.DebugMessageCallback(listener = Hear, null);
    }

    public static string Card => Api.GetStringS(StringName.Renderer);
    public static string Version => Api.GetStringS(StringName.Version);

    /// <summary>A driver that does not speak by itself is asked.</summary>
    public static void LogErrors()
    {
        if (listener is null && Api.GetError() is var error and not GLEnum.NoError) Log.Fault($"The graphics driver reports {error}.");
    }

    public static void TestDepth(bool on) => Switch(EnableCap.DepthTest, on);
    public static void WriteDepth(bool on) => Api.DepthMask(on);
    public static void WriteColour(bool on) => Api.ColorMask(on, on, on, on);
    public static void Blend(bool on) => Switch(EnableCap.Blend, on);

    public static void Hide(Cull faces)
    {
        Switch(EnableCap.CullFace, faces != Cull.None);
        if (faces != Cull.None) Api.CullFace(faces == Cull.Front ? TriangleFace.Front : TriangleFace.Back);
    }

    /// <summary>Pushes what is drawn away from the viewer, so that a surface does not shade itself.</summary>
    public static void DepthOffset(float slope, float units)
    {
        Switch(EnableCap.PolygonOffsetFill, slope != 0 || units != 0);
        Api.PolygonOffset(slope, units);
    }

    /// <summary>Makes the picture black, covering so much.</summary>
    public static void ClearColour(float alpha)
    {
        Api.ClearColor(0, 0, 0, alpha);
        Api.Clear(ClearBufferMask.ColorBufferBit);
    }

    public static void ClearDepth() => Api.Clear(ClearBufferMask.DepthBufferBit);

    /// <summary>A smooth texture, left bound. Without pixels its content is whatever the card's memory held.</summary>
    public static uint NewTexture(int width, int height, ReadOnlySpan<byte> pixels = default, bool repeats = false)
    {
        uint texture = NewSampled(repeats);
        fixed (byte* first = pixels)
            Api.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        return texture;
    }

    /// <summary>The same with its smaller copies for the distance. A software driver would stop all drawing to make them itself.</summary>
    public static uint NewMipmappedTexture(int width, int height, ReadOnlySpan<byte> pixels, bool repeats)
    {
        uint texture = NewSampled(repeats);
        // Told first, a driver makes room for all sizes at once.
        Set(TextureParameterName.TextureMinFilter, GLEnum.LinearMipmapLinear);
        var points = MemoryMarshal.Cast<byte, uint>(pixels);
        for (int level = 0; ; level++)
        {
            Api.TexImage2D(
                TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, points);
            if (width == 1 && height == 1) return texture;
            points = Mipmap.Halve(points, ref width, ref height);
        }
    }

    /// <summary>A depth texture that answers comparisons, smoothed between its four nearest points.</summary>
    public static uint NewDepthTexture(int size)
    {
        uint texture = NewSampled(repeats: false), side = (uint)size;
        Api.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, side, side, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        Set(TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture);
        return texture;
    }

    /// <summary>A framebuffer, left bound.</summary>
    public static uint NewFramebuffer()
    {
        uint framebuffer = Api.GenFramebuffer();
        Bind(framebuffer);
        return framebuffer;
    }

    public static void Bind(uint framebuffer) => Api.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);

    public static void Attach(FramebufferAttachment place, uint texture) =>
        Api.FramebufferTexture2D(FramebufferTarget.Framebuffer, place, TextureTarget.Texture2D, texture, 0);

    /// <summary>Logs it when the driver will not draw into the bound framebuffer.</summary>
    public static void CheckFramebuffer(string what)
    {
        var status = Api.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (status != GLEnum.FramebufferComplete) Log.Fault($"The graphics driver refuses {what}: {status}.");
    }

    private static uint NewSampled(bool repeats)
    {
        uint texture = Api.GenTexture();
        Api.BindTexture(TextureTarget.Texture2D, texture);
        Set(TextureParameterName.TextureMinFilter, GLEnum.Linear);
        Set(TextureParameterName.TextureMagFilter, GLEnum.Linear);
        Set(TextureParameterName.TextureWrapS, repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        return texture;
    }

    private static void Set(TextureParameterName name, GLEnum value) => Api.TexParameter(TextureTarget.Texture2D, name, (int)value);

    private static void Switch(EnableCap what, bool on)
    {
        if (on) Api.Enable(what);
        else Api.Disable(what);
    }

    // A driver repeats itself every frame, and may speak from a thread of its own.
    private static void Hear(GLEnum source, GLEnum type, int id, GLEnum severity, int length, nint message, nint _)
    {
        if (severity == GLEnum.DebugSeverityNotification) return;
        lock (warned)
            if (warned.Count >= MostWarnings || !warned.Add((uint)id)) return;
        string text = "The graphics driver says: " + Marshal.PtrToStringUTF8(message);
        if (type == GLEnum.DebugTypeError) Log.Fault(text);
        else Log.Note(text);
    }
}
