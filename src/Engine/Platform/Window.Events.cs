/*
 * Turns the system's events into frames of input and slows the loop while nobody may see the
 * window. The loop calls TakeEvents before each step: it drains the system's queue through Take,
 * which keeps the flags for focus and minimising and puts the hand's doings into an InputQueue,
 * and at its end one frame of them goes to Input. Between the two, Sleep or Doze may hold up the
 * loop; both go on taking events, since these change the flags they wait on.
 */
using Drumroad.Basics.Storage;
using Drumroad.Engine.Audio;
using SDL;
using static SDL.SDL3;
using static SDL.SDL_EventType;

namespace Drumroad.Engine.Platform;

public static unsafe partial class Window
{
    /// <summary>Between two frames that nobody may see.</summary>
    private const int MillisecondsOfDozing = 200;

    private static readonly InputQueue hand = new();
    private static Vector2 points;
    private static bool hasFocus = true, isMinimised;

    /// <summary>Wayland never tells that a window is minimised, only that it has lost the focus.</summary>
    private static bool MayBeMinimised => isMinimised || isWayland && !hasFocus;

    /// <summary>Takes all that has happened since the last frame and gives the game its share for the next.</summary>
    private static void TakeEvents()
    {
        // Set before the events are taken: a loss of focus among them makes it false, and a return
        // in the same batch does not undo that until the next frame.
        Screen.IsWatched = hasFocus;
        SDL_Event next;
        while (SDL_PollEvent(&next)) Take(next);
        Speaker.Hold(MayBeMinimised);
        if (isMinimised) Sleep();
        else if (MayBeMinimised) Doze();
        // Asked anew, because the events taken while waiting may have changed the flags or closed
        // the game.
        Speaker.Hold(MayBeMinimised || closing);
        hand.Feed();
    }

    /// <summary>No frame until the window is back. The player may never come back, so all is written first.</summary>
    private static void Sleep()
    {
        Screen.IsWatched = false;
        Stores.Flush();
        SDL_Event next;
        while (isMinimised && !closing && SDL_WaitEvent(&next)) Take(next);
    }

    /// <summary>Few frames for a window that nobody may see.</summary>
    private static void Doze()
    {
        SDL_Event next;
        // The end is fixed once, so that events do not prolong the doze: after one at 150 ms, only
        // 50 are left to wait.
        long end = Environment.TickCount64 + MillisecondsOfDozing;
        while (!hasFocus && !closing && end - Environment.TickCount64 is > 0 and var left && SDL_WaitEventTimeout(&next, (int)left)) Take(next);
    }

    private static void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                hand.Move(Screen.FromPoints(new(e.motion.x, e.motion.y), points));
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == SDL_BUTTON_LEFT:
                hand.Button(Screen.FromPoints(new(e.button.x, e.button.y), points), e.button.down);
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                hand.Turn(e.wheel.y);
                break;
            case SDL_EVENT_TEXT_INPUT:
                hand.Type(e.text.GetText() ?? "");
                break;
            case SDL_EVENT_KEY_DOWN:
                Take(e.key);
                break;
            case SDL_EVENT_WINDOW_RESIZED or SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Measure();
                break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                Screen.IsWatched = hasFocus = false;
                break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED:
                hasFocus = true;
                break;
            case SDL_EVENT_WINDOW_MINIMIZED or SDL_EVENT_WINDOW_HIDDEN:
                isMinimised = true;
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED or SDL_EVENT_WINDOW_SHOWN:
                isMinimised = false;
                break;
            case SDL_EVENT_QUIT:
                Close();
                break;
        }
    }

    private static void Take(in SDL_KeyboardEvent press)
    {
        // This stands before the check for repeats, so that a held backspace goes on deleting,
        // while escape and enter count once for each press.
        if (press.key == SDL_Keycode.SDLK_BACKSPACE) hand.Type("\b");
        if (press.repeat) return;
        if (press.key == SDL_Keycode.SDLK_ESCAPE) hand.Back();
        if (press.key is SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER) hand.Type("\n");
    }

    private static void Measure()
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        // At least one point each way, because Screen.FromPoints divides by this size.
        points = Vector2.Max(new(width, height), Vector2.One);
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Pixels = (width, height);
        Screen.Resize(width, height);
    }
}
