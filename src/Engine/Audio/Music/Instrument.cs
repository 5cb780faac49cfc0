/*
 * Builds the sounds of the band out of plain waves and noise. A player's name leads to a function
 * that renders a note from frequency and seconds, and a drum's letter leads straight to a finished
 * tape. Plucked players run through String, which starts from the shape made by Bent; blown ones
 * mostly through Wind and Blow to Breathe, which shapes the loudness. Register, Side, Level and
 * Room are only carried here, for the caller to apply.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Engine.Audio.Music;

/// <summary>A player of the band: how it sounds, where it sits and how high it plays.</summary>
/// <param name="Play">A note from its frequency and length in seconds.</param>
/// <param name="Register">The half step above middle C around which its chords lie, and on whose octave its tunes stand.</param>
/// <param name="Side">From -1 (left) to 1.</param>
internal sealed record Instrument(Func<float, float, Tape> Play, int Register, float Side, float Level, float Room)
{
    /// <summary>
    /// Not all players keep to the length they are asked for: the pluck rings at least 0.9 seconds,
    /// the harp 1.8, while pizz, marimba and bells have a fixed length of their own.
    /// </summary>
    private static readonly Dictionary<string, Instrument> band = new()
    {
        ["pluck"] = new((f, s) => String(f, Math.Max(s, 0.9f), 0.5f), 0, -0.35f, 0.65f, 0.2f),
        ["harp"] = new((f, s) => String(f, 1.8f, 0.25f), 6, 0.4f, 0.5f, 0.45f),
        ["pizz"] = new((f, _) => String(f, 0.3f, 0.6f).Fall(3), 0, 0.3f, 1, 0.3f),
        ["flute"] = new(Flute, 12, 0.1f, 0.42f, 0.35f),
        ["whistle"] = new((f, s) => Wind(Sine(f * 0.97f, f, 0.04f).Then(Sine(f, f, s)), s).Tremble(5.5f, 0.15f) * 0.6f, 24, -0.1f, 0.62f, 0.4f),
        ["clarinet"] = new((f, s) => Wind(Square(f, f, s + 0.06f).Low(f * 9), s) * 0.5f, 0, 0.25f, 0.42f, 0.3f),
        ["marimba"] = new((f, _) => Struck(f, 0.7f, 1, 3.93f, 9.2f) + Noise(0.012f).Band(1800).Fall() * 0.3f, 12, 0.35f, 0.45f, 0.25f),
        ["bells"] = new((f, _) => Struck(f, 1.4f, 1, 2.76f, 5.4f) * 0.6f, 24, -0.4f, 0.34f, 0.45f),
        ["brass"] = new(Brass, 0, -0.2f, 0.5f, 0.3f),
        ["trumpet"] = new(Brass, 12, -0.2f, 0.46f, 0.3f),
        ["strings"] = new(Strings, 0, 0, 0.26f, 0.5f),
        ["bass"] = new(Bass, -20, 0, 0.4f, 0.03f),
    };

    /// <summary>
    /// "flute2" and "flute3" give the same flute, so that one instrument can have several lines in
    /// a section, where lines are told apart by name. An unknown name throws.
    /// </summary>
    public static Instrument Named(string name) => band[name.TrimEnd('2', '3')];

    /// <summary>A drum by its letter.</summary>
    public static Tape Drum(char letter) => letter switch
    {
        'k' => Sine(170, 52, 0.24f).Fall(4) * 0.8f + Noise(0.01f).Low(5000).Fall() * 0.45f,
        's' => Noise(0.18f).High(1400).Fall(6) * 0.55f + Sine(230, 170, 0.1f).Fall() * 0.6f,
        'r' => Struck(820, 0.06f, 1, 1.7f, 2.9f) * 0.8f + Noise(0.01f).High(3000) * 0.2f,
        'c' => (Noise(0.012f).Then(Noise(0.011f) * 0.9f).Then(Noise(0.13f).Fall(7))).Band(1500, sharpness: 1.2f) * 0.9f,
        'h' => Noise(0.05f).High(7500).Fall(6) * 0.42f,
        'o' => Noise(0.26f).High(6800).Fall(4) * 0.3f,
        'b' => Noise(0.07f).Band(6400, sharpness: 1.5f).Arc() * 0.5f,
        't' => Sine(170, 95, 0.3f).Fall(4) * 0.9f,
        'T' => Sine(240, 140, 0.26f).Fall(4) * 0.9f,
        'd' => Sine(110, 64, 0.45f).Fall(4) * 0.75f + Noise(0.05f).Low(900).Fall() * 0.5f,
        'x' => Noise(1.4f).High(4200).Fall(5) * 0.4f,
        _ => throw new FormatException($"There is no drum '{letter}'."),
    };

    /// <summary>A plucked string: its bent shape runs round a loop and loses its edges.</summary>
    private static Tape String(float frequency, float seconds, float softness)
    {
        // Losing the edges takes half a sample of each round.
        float period = Rate / frequency - 0.5f;
        // The line has whole samples but the period seldom does. For a period of 100.2 the line is
        // 101 long and is read 0.8 of a sample ahead, which makes the round 100.2 again. Without
        // this, high notes would be audibly out of tune.
        int length = (int)MathF.Ceiling(period);
        float part = length - period;
        var line = Bent(length, softness);
        var samples = new float[(int)(seconds * Rate)];
        // The factor for one round that brings the string to a thousandth after the given seconds,
        // or after half a second if they are fewer. At 200 Hz and 1 second that is 200 rounds of
        // about 0.966.
        float last = 0, loss = MathF.Pow(0.001f, 1 / (frequency * Math.Max(seconds, 0.5f)));
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            // At the end of the line this is 0, which already holds the next round.
            int next = at + 1 == length ? 0 : at + 1;
            float heard = line[at] + (line[next] - line[at]) * part;
            samples[i] = heard;
            // Written only after it was read. The mean with the sample before dulls the tone a
            // little more in each round, as on a real string.
            line[at] = (heard + last) * 0.5f * loss;
            last = heard;
            at = next;
        }
        return new Tape(samples).Fall(0.5f);
    }

    /// <summary>A string pulled aside at a fifth of its length. A soft finger leaves fewer overtones.</summary>
    private static float[] Bent(int length, float softness)
    {
        var shape = new float[length];
        // Stops at 23 overtones, or earlier so that each wave still has more than three samples.
        for (int overtone = 1; overtone < Math.Min(24, length / 3); overtone++)
        {
            // The sine is zero for the overtones 5, 10, 15 and 20, which stand still at the place
            // of the pluck. At softness 0.5 each further overtone is also damped to 0.78 of the
            // one before.
            float level = MathF.Sin(MathF.PI * overtone / 5) / overtone * MathF.Exp(-softness * (overtone - 1) * 0.5f);
            // Whole waves fit into the line, so its end meets its beginning without a jump.
            for (int i = 0; i < length; i++) shape[i] += level * MathF.Sin(MathF.Tau * overtone * i / length);
        }
        return shape;
    }

    private static Tape Flute(float f, float s)
    {
        // The 0.06 seconds beyond the asked length leave room for most of the fading in Blow, so
        // the note does not die early.
        var tone = Sine(f, f, s + 0.06f) + Sine(f * 2, f * 2, s + 0.06f) * 0.3f + Sine(f * 3, f * 3, s + 0.06f) * 0.1f;
        var breath = Noise(s + 0.06f).Band(f * 2) * 0.08f + Noise(s + 0.06f).High(6000).Fall(3) * 0.06f;
        return Wind(tone.Tremble(5, 0.2f) + breath, s) * 0.75f;
    }

    private static Tape Brass(float f, float s)
    {
        // Two saws a little out of tune beat against each other and sound fuller than one.
        var tone = Saw(f * 0.998f, f, s + 0.08f) + Saw(f * 1.003f, f * 1.002f, s + 0.08f);
        return Wind(tone.Low(f * 2.4f, f * 6).Low(8000), s) * 0.55f;
    }

    private static Tape Strings(float f, float s)
    {
        // Longer than for the blown players, because the release of 0.3 seconds is longer too. The
        // strings go to Breathe directly, without Wind's vibrato.
        float length = s + 0.25f;
        var tone = Saw(f * 0.996f, f * 0.996f, length) + Saw(f, f, length) + Saw(f * 1.005f, f * 1.005f, length);
        // The limit follows the pitch up to 700 Hz and stays at 7000 above that.
        return Breathe(tone.Low(Math.Min(f * 10, 7000)), 0.12f, 0.3f) * 0.35f;
    }

    /// <summary>Its overtones carry it on speakers that are too small for its own pitch.</summary>
    private static Tape Bass(float f, float s) => Blow((Triangle(f, f, s + 0.1f) * 0.8f + Saw(f, f, s + 0.1f).Low(f * 12, f * 4) * 0.6f).Fall(2), s);

    private static Tape Wind(Tape tone, float s) => Blow(tone.Vibrato(5.4f, 0.008f), s);

    /// <summary>
    /// The attack takes 0.03 seconds, but at most a quarter of the note: one of 0.08 seconds rises
    /// in 0.02.
    /// </summary>
    private static Tape Blow(Tape tone, float s) => Breathe(tone, Math.Min(0.03f, s / 4), 0.07f);

    private static Tape Breathe(Tape tone, float attack, float release)
    {
        var samples = tone.Samples;
        // In samples. Both are divisors below, so attack and release must be above 0.
        float rise = attack * Rate, fall = release * Rate;
        var shaped = new float[samples.Length];
        // The first sample is 0 and the last close to it, which avoids clicks. In a tone shorter
        // than attack and release together the two slopes overlap, and it never reaches full
        // loudness.
        for (int i = 0; i < shaped.Length; i++) shaped[i] = samples[i] * Math.Min(1, i / rise) * Math.Min(1, (shaped.Length - i) / fall);
        return new(shaped);
    }
}
