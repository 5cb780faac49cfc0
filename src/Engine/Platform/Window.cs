using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Raylib_cs;

namespace Drumroad.Engine.Platform;

/// <summary>The game's window, and the loop that steps the world while it is open.</summary>
public static class Window
{
    private const int FramesPerSecond = 60;
    private const float LargestShare = 0.88f;
    private static readonly string[] noContext = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];
    private static bool closing;

    /// <summary>Opens the window, or writes one sentence about why it cannot, and then answers false or ends the program.</summary>
    public static bool Open(string title, int width = 720, int height = 1152, bool hidden = false)
    {
        if (!HasDisplay)
        {
            Console.Error.WriteLine($"{title} needs a desktop to open its window on, and finds none.");
            return false;
        }
        unsafe { Raylib.SetTraceLogCallback(&HearLibrary); }
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(hidden ? ConfigFlags.HiddenWindow : ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(240, 384);
        if (!hidden) Fit(width, height);
        Raylib.SetTargetFPS(FramesPerSecond);
        Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        _ = new Renderer();
        return true;
    }

    /// <summary>Steps the current world until the player closes the window or the game calls <see cref="Close"/>.</summary>
    public static void Run()
    {
        World.Current.At(Phase.Draw, Renderer.Current!.Draw);
        while (!closing && !Raylib.WindowShouldClose())
        {
            Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            FeedInput();
            World.Current.Step(Raylib.GetFrameTime());
            Raylib.EndDrawing();
        }
        Raylib.CloseWindow();
    }

    /// <summary>Whether the player is at the game and not in another window.</summary>
    public static bool HasFocus => Renderer.Current is null || Raylib.IsWindowFocused();

    /// <summary>Ends the game after this frame.</summary>
    public static void Close() => closing = true;

    /// <summary>Shrinks the window to what the monitor has room for, frame and taskbar included.</summary>
    private static void Fit(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        float room = Raylib.GetMonitorHeight(monitor) * LargestShare / height;
        if (room is <= 0 or >= 1) return;
        var (w, h) = ((int)(width * room), (int)(height * room));
        Raylib.SetWindowSize(w, h);
        Raylib.SetWindowPosition((Raylib.GetMonitorWidth(monitor) - w) / 2, (Raylib.GetMonitorHeight(monitor) - h) / 2);
    }

    private static void FeedInput()
    {
        var mouse = Raylib.GetMousePosition();
        Input.Feed(new Vector2(mouse.X, Screen.Height - mouse.Y), Raylib.IsMouseButtonDown(MouseButton.Left), Raylib.IsKeyPressed(KeyboardKey.Escape), Raylib.GetMouseWheelMove(), Typed());
    }

    private static string Typed()
    {
        string typed = "";
        for (int c; (c = Raylib.GetCharPressed()) != 0;) typed += char.ConvertFromUtf32(c);
        if (Raylib.IsKeyPressed(KeyboardKey.Backspace) || Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace)) typed += '\b';
        if (Raylib.IsKeyPressed(KeyboardKey.Enter) || Raylib.IsKeyPressed(KeyboardKey.KpEnter)) typed += '\n';
        return typed;
    }

    // Where the driver has no OpenGL 3.3, the library says so and then crashes: this is the last moment to leave in good order.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void HearLibrary(int level, sbyte* format, sbyte* arguments)
    {
        string said = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (!noContext.Any(said.Contains)) return;
        Console.Error.WriteLine("The game needs a graphics driver with OpenGL 3.3 or newer.");
        Environment.Exit(1);
    }

    /// <summary>Whether a desktop answers. Without one, opening a window crashes inside the library.</summary>
    public static bool HasDisplay => hasDisplay ??= !OperatingSystem.IsLinux() || CanReachDisplay();
    private static bool? hasDisplay;

    // The connection stays open: a virtual display starts afresh when its last client leaves, and refuses the next one meanwhile.
    private static bool CanReachDisplay()
    {
        try
        {
            return OpenDisplay(0) != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static extern nint OpenDisplay(nint name);
}
