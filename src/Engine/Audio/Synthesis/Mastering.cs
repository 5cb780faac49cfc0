namespace Drumroad.Engine.Audio.Synthesis;

/// <summary>Brings recordings to the loudness at which they stand beside one another.</summary>
public static class Mastering
{
    /// <summary>Decibels below full scale, as the ear weighs them.</summary>
    public const float Usual = -16;
    private const float Ceiling = 0.94f;
    /// <summary>The ear adds up what it hears within this time.</summary>
    private const float EarSeconds = 0.2f;
    private const float EdgeSeconds = 0.003f;
    /// <summary>What is longer counts by its mean.</summary>
    private const float ShortSeconds = 10;

    /// <summary>Short sounds count by their loudest moment, long ones by their mean.</summary>
    public static Tape[] Level(Tape[] tapes, float loudness = Usual, bool isLoop = false)
    {
        float gain = MathF.Pow(10, (loudness - Loudness(tapes)) / 20);
        return [.. tapes.Select(t => new Tape(Finish(t.Samples, gain, isLoop)))];
    }

    public static float Loudness(Tape[] tapes)
    {
        int window = (int)(EarSeconds * Tape.Rate);
        var energies = new double[tapes[0].Samples.Length / window + 1];
        foreach (var tape in tapes)
        {
            var rumble = new Filter(60);
            var presence = new Filter(1500);
            for (int i = 0; i < tape.Samples.Length; i++)
            {
                rumble.Step(tape.Samples[i]);
                presence.Step(rumble.High);
                float heard = rumble.High + 0.58f * presence.High;
                energies[i / window] += heard * heard / window;
            }
        }
        double loudest = energies.Max();
        // What is far below the rest is a pause and does not count.
        double counted = energies.Length * EarSeconds > ShortSeconds ? energies.Where(e => e > loudest / 30).Average() : loudest;
        return (float)(10 * Math.Log10(counted + 1e-9) - 0.7);
    }

    private static float[] Finish(float[] samples, float gain, bool isLoop)
    {
        var finished = new float[samples.Length];
        int edge = (int)(EdgeSeconds * Tape.Rate);
        for (int i = 0; i < samples.Length; i++)
        {
            float sample = Bend(samples[i] * gain);
            finished[i] = isLoop ? sample : sample * Math.Min(1, Math.Min((i + 1f) / 20, (samples.Length - 1f - i) / edge));
        }
        return finished;
    }

    /// <summary>Peaks bend towards the ceiling instead of being cut.</summary>
    private static float Bend(float sample)
    {
        const float Knee = 0.6f;
        float size = MathF.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee)), sample);
    }
}
