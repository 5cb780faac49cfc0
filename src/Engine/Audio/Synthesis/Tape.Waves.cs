namespace Drumroad.Engine.Audio.Synthesis;

public sealed partial class Tape
{
    /// <summary>A pure tone that glides from one frequency to another.</summary>
    public static Tape Sine(float from, float to, float seconds) => Wave(from, to, seconds, static (phase, _) => MathF.Sin(MathF.Tau * phase));
    public static Tape Triangle(float from, float to, float seconds) =>
        Wave(from, to, seconds, static (phase, _) => 1 - 4 * MathF.Abs((phase + 0.25f) % 1 - 0.5f));
    public static Tape Saw(float from, float to, float seconds) => Wave(from, to, seconds, static (phase, step) => Saw((phase + 0.5f) % 1, step));
    public static Tape Square(float from, float to, float seconds) =>
        Wave(from, to, seconds, static (phase, step) => (phase < 0.5f ? 1 : -1) + Bend(phase, step) - Bend((phase + 0.5f) % 1, step));

    public static Tape Noise(float seconds)
    {
        var chance = new Random(Count(seconds));
        var samples = new float[Count(seconds)];
        for (int i = 0; i < samples.Length; i++) samples[i] = chance.NextSingle() * 2 - 1;
        return new(samples);
    }

    /// <summary>Something hit once: partials at multiples of the frequency, the higher ones softer and shorter. Bells, wood, metal, glass.</summary>
    public static Tape Struck(float frequency, float seconds, params ReadOnlySpan<float> partials)
    {
        var sum = new float[Count(seconds)];
        for (int p = 0; p < partials.Length; p++)
        {
            float turn = MathF.Tau * frequency * partials[p] / Rate, fall = -5 * (1 + p * 0.8f) / sum.Length, level = 0.6f / (p + 1);
            if (turn > MathF.PI) continue;
            for (int i = 0; i < sum.Length; i++) sum[i] += level * MathF.Exp(fall * i) * MathF.Sin(turn * i);
        }
        return new(sum);
    }

    /// <summary>The frequency of a note, in half steps above middle C.</summary>
    public static float Note(float halfSteps) => 261.63f * MathF.Pow(2, halfSteps / 12);

    /// <summary>The same recipe one after the other for several notes, in half steps above middle C.</summary>
    public static Tape Run(float interval, Func<float, Tape> play, params ReadOnlySpan<int> notes)
    {
        var run = new Tape([]);
        for (int i = 0; i < notes.Length; i++) run += play(Note(notes[i])).At(i * interval);
        return run;
    }

    private static Tape Wave(float from, float to, float seconds, Func<float, float, float> shape)
    {
        var samples = new float[Count(seconds)];
        float step = from / Rate, growth = MathF.Pow(to / from, 1f / samples.Length), phase = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            samples[i] = shape(phase, step);
            phase = (phase + step) % 1;
            step *= growth;
        }
        return new(samples);
    }

    /// <summary>One sample of a saw wave, from its phase and the phase's step per sample.</summary>
    internal static float Saw(float phase, float step) => 2 * phase - 1 - Bend(phase, step);

    /// <summary>Rounds the jump of an edge over the samples beside it, which keeps false tones away.</summary>
    private static float Bend(float phase, float step)
    {
        if (phase < step) return -(1 - phase / step) * (1 - phase / step);
        if (phase > 1 - step) return (1 + (phase - 1) / step) * (1 + (phase - 1) / step);
        return 0;
    }
}
