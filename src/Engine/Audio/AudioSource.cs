using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Audio;

/// <summary>
/// Plays one clip at a time; a new one cuts off the one before. Silent while its object is hidden.
/// When the game is paused, what plays waits; what is started during the pause is heard.
/// </summary>
public sealed class AudioSource : Component
{
    private Playback? current;
    private float volume = 1;
    private float pitch = 1;
    private bool loops;
    private double start;
    private bool startedInPause;

    /// <summary>Goes on while the game is paused: music.</summary>
    public bool IgnoresPause { get; set; }
    public AudioClip? Clip { get; set; }
    /// <summary>Whether it plays by itself whenever it is shown.</summary>
    public bool PlaysWhenShown { get; set; }

    /// <summary>How long it takes to fall silent when it is stopped or goes over to another clip.</summary>
    public float FadeSeconds { get; set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 1);
            if (current is not null) current.Volume = volume;
        }
    }

    /// <summary>How fast it runs: 2 is an octave higher.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = Math.Max(value, 0);
            if (current is not null) current.Pitch = pitch;
        }
    }

    /// <summary>By how much of its pitch each playing may differ, so that a repeated sound does not rattle.</summary>
    public float PitchSpread { get; set; }

    public bool Loop
    {
        get => loops;
        set
        {
            loops = value;
            if (current is not null) current.Loops = value;
        }
    }

    /// <summary>Where it plays, in seconds of the clip; when it does not play, where it will start.</summary>
    public float Position
    {
        get => (float)(IsPlaying ? current!.Seconds : start);
        set
        {
            start = value;
            if (IsPlaying) current!.Seconds = value;
        }
    }

    public bool IsPlaying => current is { IsOver: false, IsReleased: false };

    public void Play()
    {
        Stop();
        if (!IsShown || Clip is null) return;
        // Not the game's own chance: what is heard must not change what happens.
        float detuned = pitch * (1 + PitchSpread * (Random.Shared.NextSingle() * 2 - 1));
        current = new(Clip, start) { Volume = volume, Pitch = detuned, Loops = loops };
        start = 0;
        startedInPause = Time.Scale == 0;
        if (!Speaker.IsOpen) return;
        Clip.Prepare();
        Mixer.Add(current);
    }

    public void Stop()
    {
        current?.Release(FadeSeconds);
        current = null;
    }

    protected override void Enabled()
    {
        if (PlaysWhenShown) Play();
    }

    protected override void Disabled() => Stop();

    protected override void Update()
    {
        if (current is null) return;
        current.IsHeld = Time.Scale == 0 && !IgnoresPause && !startedInPause;
        if (!Speaker.IsOpen && !current.IsHeld) current.Skip(Time.RealDelta);
    }
}
