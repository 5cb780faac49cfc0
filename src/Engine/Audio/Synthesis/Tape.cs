namespace Drumroad.Engine.Audio.Synthesis;

/// <summary>
/// A stretch of sound in the making. Every step answers a new tape, so that a layer reads as one line and layers add up:
/// <c>Noise(0.2f).Band(800, 2400).Fall() + Sine(220, 110, 0.2f).Fall() * 0.5f</c>.
/// </summary>
public sealed partial class Tape(float[] samples)
{
    public const int Rate = 44100;

    public float[] Samples => samples;
    public float Seconds => samples.Length / (float)Rate;

    /// <summary>Both at once.</summary>
    public static Tape operator +(Tape a, Tape b)
    {
        var sum = new float[Math.Max(a.Samples.Length, b.Samples.Length)];
        a.Samples.CopyTo(sum, 0);
        for (int i = 0; i < b.Samples.Length; i++) sum[i] += b.Samples[i];
        return new(sum);
    }

    public static Tape operator *(Tape tape, float level) => tape.Map((s, _) => s * level);

    /// <summary>Begins so many seconds later.</summary>
    public Tape At(float seconds) => new([.. new float[Count(seconds)], .. samples]);

    public Tape Then(Tape next) => new([.. samples, .. next.Samples]);

    public Tape Cut(float seconds) => new(samples[..Math.Min(Count(seconds), samples.Length)]);

    private static int Count(float seconds) => (int)(seconds * Rate);

    /// <summary>Each sample with its place from 0 to 1.</summary>
    private Tape Map(Func<float, float, float> change)
    {
        var changed = new float[samples.Length];
        for (int i = 0; i < changed.Length; i++) changed[i] = change(samples[i], i / (float)changed.Length);
        return new(changed);
    }
}
