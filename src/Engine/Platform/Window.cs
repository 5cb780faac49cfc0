using System.Diagnostics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Scenes;
using SDL;
using static SDL.SDL3;

namespace Drumroad.Engine.Platform;

/// <summary>The game's window, and the loop that steps the world while it is open.</summary>
public static unsafe partial class Window
{
    private const int FramesPerSecond = 60, LeastWidth = 240, LeastHeight = 384;
    /// <summary>How much of the desktop's height it takes at most; its frame needs the rest.</summary>
    private const float LargestShare = 0.92f;

    private static SDL_Window* window;
    private static bool? hasDisplay;
    private static bool isWayland;
    private static bool closing;

    /// <summary>Whether a desktop answers.</summary>
    public static bool HasDisplay => hasDisplay ??= Connect();

    /// <summary>Somebody is watching: a frame on time counts for more than a complete one. Tests and pictures wait for everything.</summary>
    public static bool IsRunning { get; private set; }

    /// <summary>The size of the window's own picture.</summary>
    internal static (int Width, int Height) Pixels { get; private set; }

    /// <summary>Opens the window. False, with the reason in the log, without a desktop or without OpenGL 3.3.</summary>
    public static bool Open(string title, int width = 720, int height = 1152, bool hidden = false)
    {
        if (!HasDisplay) return Refuse("There is no desktop.");
        Memory.KeepLean();
        if (!hidden) (width, height) = Fit(width, height);
        if (!Create(title, width, height)) return Refuse("There is no window with OpenGL 3.3.");
        Gl.Load(name => SDL_GL_GetProcAddress(name));
        _ = new Renderer();
        if (!hidden) Show();
        Measure();
        return true;
    }

    /// <summary>The picture that stands for the window in its frame and in the taskbar.</summary>
    public static void SetIcon(Texture icon)
    {
        fixed (byte* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>Steps the current world until the player closes the window or the game calls <see cref="Close"/>.</summary>
    public static void Run()
    {
        World.Current.At(Phase.Draw, Renderer.Current!.Draw);
        IsRunning = true;
        try
        {
            Loop();
        }
        finally
        {
            SDL_HideWindow(window);
        }
    }

    /// <summary>Ends the game after this frame.</summary>
    public static void Close() => closing = true;

    private static void Loop()
    {
        var clock = Stopwatch.StartNew();
        TimeSpan last = default, due = default, frame = TimeSpan.FromSeconds(1.0 / FramesPerSecond);
        for (TakeEvents(); !closing; TakeEvents())
        {
            var now = clock.Elapsed;
            World.Current.Step((float)(now - last).TotalSeconds);
            last = now;
            SDL_GL_SwapWindow(window);
            due += frame;
            var early = due - clock.Elapsed;
            if (early > TimeSpan.Zero) SDL_DelayPrecise((ulong)early.TotalNanoseconds);
            else due -= early;
        }
    }

    private static bool Connect()
    {
        // The click that brings the window forward counts as well.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // Under a window manager that grabs clicks and replays them, X11's extended input reports them twice.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        string? driver = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) ? SDL_GetCurrentVideoDriver() : null;
        isWayland = driver == "wayland";
        return driver is not null and not "offscreen";
    }

    private static bool Refuse(string why)
    {
        Log.Note($"{why} {SDL_GetError()}");
        return false;
    }

    /// <summary>As large as the desktop likes things, but no larger than it has room for.</summary>
    private static (int Width, int Height) Fit(int width, int height)
    {
        var display = SDL_GetPrimaryDisplay();
        float scale = MathF.Max(1, SDL_GetDisplayContentScale(display));
        SDL_Rect room;
        if (SDL_GetDisplayUsableBounds(display, &room) && room.h > 0) scale = MathF.Min(scale, room.h * LargestShare / height);
        return ((int)(width * scale), (int)(height * scale));
    }

    private static bool Create(string title, int width, int height)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        // The window only receives finished pictures.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        const SDL_WindowFlags Kind = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_RESIZABLE;
        window = SDL_CreateWindow(title, width, height, Kind | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        return window is not null && SDL_GL_CreateContext(window) is not null;
    }

    private static void Show()
    {
        SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
        SDL_ShowWindow(window);
        SDL_GL_SetSwapInterval(1);
        SDL_StartTextInput(window);
    }
}
