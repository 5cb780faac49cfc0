namespace Drumroad.Engine.Platform;

/// <summary>What the player's hand does in this frame: one pointer, the back key, typed text. The window feeds it, or a test.</summary>
public static class Input
{
    /// <summary>In pixels from the window's bottom left.</summary>
    public static Vector2 Pointer { get; private set; }
    public static bool IsDown { get; private set; }
    public static bool WentDown { get; private set; }
    public static bool WentUp { get; private set; }
    public static bool WentBack { get; private set; }
    /// <summary>Notches of the wheel, away from the player positive.</summary>
    public static float Wheel { get; private set; }
    /// <summary>What was typed, with \b for backspace and \n for enter.</summary>
    public static string Typed { get; private set; } = "";

    public static void Feed(Vector2 pointer, bool isDown, bool back = false, float wheel = 0, string typed = "")
    {
        WentDown = isDown && !IsDown;
        WentUp = !isDown && IsDown;
        (Pointer, IsDown, WentBack, Wheel, Typed) = (pointer, isDown, back, wheel, typed);
    }
}
