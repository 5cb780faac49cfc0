using static SDL.SDL3;

namespace Drumroad.Engine.Platform;

/// <summary>The desktop that the window stands on.</summary>
public sealed class SystemDesktop : IDesktop
{
    public bool Copy(string text) => SDL_SetClipboardText(text);
    public bool Open(Uri place) => SDL_OpenURL(place.AbsoluteUri);
}
