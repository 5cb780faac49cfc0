using SDL;

namespace Drumroad.Engine.Platform;

/// <summary>What the player must be told when the game has no window to say it in.</summary>
public static class Alert
{
    /// <summary>For tools, where nobody would close a box.</summary>
    public static bool IsUnattended { get; set; }

    /// <summary>Says it on the terminal and in a box of the desktop, and waits until that is closed.</summary>
    public static unsafe void Show(string title, string text)
    {
        Console.Error.WriteLine(text);
        if (!IsUnattended && Window.HasDisplay) SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
    }
}
