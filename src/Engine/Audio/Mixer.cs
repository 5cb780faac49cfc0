namespace Drumroad.Engine.Audio;

/// <summary>Adds up all that plays. Called from the sound card's own thread.</summary>
public static class Mixer
{
    /// <summary>Up to here the sum stays as it is; beyond, it bends instead of clipping.</summary>
    private const float Knee = 0.7f;

    private static readonly Lock gate = new();
    private static readonly List<Playback> playing = [];

    internal static void Add(Playback playback)
    {
        lock (gate) playing.Add(playback);
    }

    /// <summary>Fills interleaved stereo samples.</summary>
    public static void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (gate)
        {
            foreach (var playback in playing) playback.Mix(stereo);
            playing.RemoveAll(static p => p.IsOver);
        }
        foreach (ref float sample in stereo)
        {
            float size = Math.Abs(sample);
            if (size > Knee) sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), sample);
        }
    }
}
