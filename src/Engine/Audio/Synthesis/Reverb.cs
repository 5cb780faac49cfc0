/*
 * Run feeds the input to eight delay lines side by side, averages them, and sends that through two
 * blurs one after the other. The result holds echoes without the dry input, which the caller adds.
 * It is as long as the input, so silence must be appended for the tail to be heard.
 */
namespace Drumroad.Engine.Audio.Synthesis;

/// <summary>The ringing of a room: echoes that run in circles of unequal length, then two steps that blur them.</summary>
internal sealed class Reverb(float seconds, int side)
{
    private static readonly int[] circles = [1103, 1187, 1283, 1373, 1481, 1571, 1693, 1787];
    private static readonly int[] blurs = [241, 547];
    /// <summary>The other ear hears slightly longer ways.</summary>
    private const int Apart = 29;
    private const float Dullness = 0.35f;

    public float[] Run(float[] input)
    {
        var sum = new float[input.Length];
        foreach (int circle in circles) AddCircle(input, sum, circle + side * Apart);
        foreach (int blur in blurs) Blur(sum, blur + side * Apart);
        return sum;
    }

    private void AddCircle(float[] input, float[] sum, int length)
    {
        var line = new float[length];
        // Leaves a thousandth after the given seconds: for 1 second and length 1103, 0.84 a round
        // over some 40 rounds.
        float keep = MathF.Pow(0.001f, length / (seconds * Tape.Rate)), dull = 0;
        for (int i = 0, at = 0; i < input.Length; i++, at = at + 1 == length ? 0 : at + 1)
        {
            float heard = line[at];
            // A running mean that takes more from high tones each round, so they die first.
            dull = heard * (1 - Dullness) + dull * Dullness;
            line[at] = input[i] + dull * keep;
            sum[i] += heard / circles.Length;
        }
    }

    private static void Blur(float[] samples, int length)
    {
        var line = new float[length];
        for (int i = 0, at = 0; i < samples.Length; i++, at = at + 1 == length ? 0 : at + 1)
        {
            float late = line[at];
            line[at] = samples[i] + late * 0.5f;
            // A single 1 comes out as -0.5 at once, then 1, 0.5, 0.25, each a length apart.
            samples[i] = late - samples[i] * 0.5f;
        }
    }
}
