/*
 * Steps a fractional place through a clip's 16-bit samples and adds them, shaped by pitch and
 * volume, to a stereo buffer that already holds other sound. Mix does this for what is heard,
 * while Skip moves the same place silently; both ask Wrap whether the place still lies within the
 * clip. Release only sets up the fade, and a later Mix or Skip turns it into IsOver.
 */
namespace Drumroad.Engine.Audio;

/// <summary>One clip being played. The game sets it, the mixer moves it on.</summary>
internal sealed class Playback(AudioClip clip, double start)
{
    /// <summary>Changes of volume take at least so many seconds, so that nothing clicks.</summary>
    public const float ShortestFade = 0.005f;

    private short[]? samples;
    /// <summary>
    /// Change of level per output frame: a full swing from 1 to 0 takes the whole fade, one from
    /// 0.5 to 0 half of it.
    /// </summary>
    private float ramp = 1 / (ShortestFade * AudioClip.Rate);
    private double place = start * AudioClip.Rate;
    /// <summary>
    /// Below 0 until the first Mix with samples, which then jumps to its target, so that a clip's
    /// attack is not softened.
    /// </summary>
    private float level = -1;

    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loops { get; set; }
    /// <summary>Fades out and waits where it is.</summary>
    public bool IsHeld { get; set; }
    public bool IsReleased { get; private set; }
    public bool IsOver { get; private set; }

    public double Seconds
    {
        get => place / AudioClip.Rate;
        set => place = value * AudioClip.Rate;
    }

    /// <summary>Fades it out.</summary>
    public void Release(float seconds = ShortestFade)
    {
        ramp = 1 / (Math.Max(seconds, ShortestFade) * AudioClip.Rate);
        IsReleased = true;
    }

    /// <summary>Adds its next stretch to interleaved stereo samples.</summary>
    public void Mix(Span<float> stereo)
    {
        samples ??= clip.Samples;
        if (samples is null)
        {
            // With no samples the place stands still, and a release has nothing to fade, so it
            // ends at once.
            IsOver = IsReleased;
            return;
        }

        int channels = clip.Channels, length = samples.Length / channels;
        float target = IsReleased || IsHeld ? 0 : Volume;
        if (level < 0) level = target;
        for (int i = 0; i < stereo.Length && !IsOver; i += 2)
        {
            level = level < target ? Math.Min(level + ramp, target) : Math.Max(level - ramp, target);
            // Stops only once the fade has reached 0, before the place moves; a release overrides
            // the hold, or a held clip could not end.
            if (IsHeld && !IsReleased && level == 0) return;
            if (IsReleased && level == 0 || !Wrap(length))
            {
                IsOver = true;
                return;
            }

            // Blends neighbours: place 2.25 takes 0.75 of frame 2 and 0.25 of frame 3. The last
            // frame blends into the first in a loop, otherwise with itself.
            int at = (int)place, next = at + 1 < length ? at + 1 : Loops ? 0 : at;
            float part = (float)(place - at), scale = level / short.MaxValue;
            float left = samples[at * channels] * (1 - part) + samples[next * channels] * part;
            float right = channels == 1 ? left : samples[at * channels + 1] * (1 - part) + samples[next * channels + 1] * part;
            stereo[i] += left * scale;
            stereo[i + 1] += right * scale;
            place += Pitch;
        }
    }

    /// <summary>Moves on without being heard.</summary>
    public void Skip(float seconds)
    {
        place += seconds * Pitch * AudioClip.Rate;
        IsOver |= IsReleased || !Wrap(clip.Samples?.Length / clip.Channels ?? 0);
    }

    private bool Wrap(int length)
    {
        if (place < length && place >= 0) return true;
        if (!Loops || length == 0) return false;
        // The floor serves both directions: with 100 frames, 250 becomes 50 and -1 becomes 99.
        place -= Math.Floor(place / length) * length;
        return place < length;
    }
}
