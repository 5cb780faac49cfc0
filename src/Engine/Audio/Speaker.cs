/*
 * Opens the default playback device through SDL and feeds it from the mixer. Once Open has resumed
 * the stream, SDL calls Fill whenever it wants more, on its own thread rather than the game's. A
 * null stream stands for no sound, and Hold and Close then do nothing.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Drumroad.Engine.Audio;

/// <summary>The sound card. Without one the game plays on silently.</summary>
public static unsafe class Speaker
{
    private const int Channels = 2, SamplesAtOnce = 1024 * Channels;

    private static SDL_AudioStream* stream;
    private static bool isHeld;

    public static bool IsOpen => stream is not null;

    public static void Open()
    {
        if (IsOpen) return;
        HushLinux();
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = AudioClip.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        // SDL opens the device paused. Marking it as held makes the Hold(false) below a real
        // change; otherwise it would return early and nothing would play.
        isHeld = IsOpen;
        if (IsOpen) Hold(false);
        else Log.Note($"There is no sound. {SDL_GetError()}");
    }

    public static void Close()
    {
        if (!IsOpen) return;
        SDL_DestroyAudioStream(stream);
        stream = null;
    }

    /// <summary>While it is held, everything that plays waits where it is.</summary>
    internal static void Hold(bool hold)
    {
        if (!IsOpen || hold == isHeld) return;
        isHeld = hold;
        if (hold) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Without a card, the sound library of Linux would fill the terminal with complaints.</summary>
    private static void HushLinux()
    {
        // Must run before SDL opens the device, as the complaints come during that. The library is
        // not freed, so the handler stays set.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint _, SDL_AudioStream* hungry, int bytesWanted, int bytesInAll)
    {
        // Reserved once outside the loop, so that a large request does not grow the stack: 5000
        // floats go out as 2048, 2048 and 904.
        float* samples = stackalloc float[SamplesAtOnce];
        for (int left = bytesWanted / sizeof(float); left > 0; left -= SamplesAtOnce)
        {
            int count = Math.Min(left, SamplesAtOnce);
            Mixer.Mix(new(samples, count));
            SDL_PutAudioStreamData(hungry, (nint)samples, count * sizeof(float));
        }
    }
}
