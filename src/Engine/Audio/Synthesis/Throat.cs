/*
 * Say turns text into sound sample by sample. Ends gives each letter its share of the time,
 * Resolve finds the mouth shape for the current letter, and Move lets the mouth glide towards it.
 * A saw wave and noise, mixed by that shape, then pass through three band filters whose outputs
 * are summed. Text must hold at least one letter, and each must be a key of the sounds table, or
 * the lookup throws.
 */
namespace Drumroad.Engine.Audio.Synthesis;

/// <summary>A small throat that speaks syllables such as "hey" or "yahu": a buzz and a breath through three moving resonances.</summary>
public sealed record Throat
{
    /// <summary>
    /// Three resonances in hertz, the strength of buzz and hiss, and the letter's share of time
    /// relative to the others. A First of 0 marks a sound without a shape of its own.
    /// </summary>
    private readonly record struct Speech(float First, float Second, float Third, float Voice, float Breath, float Weight);

    private const float Vibrato = 5.5f;
    /// <summary>How fast the mouth moves, as a share of the way per sample.</summary>
    private const float MouthSpeed = 1 / (0.014f * Tape.Rate), BreathSpeed = 1 / (0.006f * Tape.Rate);

    private static readonly Dictionary<char, Speech> sounds = new()
    {
        ['a'] = new(820, 1300, 2650, 1, 0.05f, 1), ['e'] = new(540, 1900, 2600, 1, 0.05f, 1), ['i'] = new(310, 2300, 3050, 1, 0.05f, 1),
        ['o'] = new(520, 920, 2500, 1, 0.05f, 1), ['u'] = new(340, 870, 2350, 1, 0.05f, 1),
        ['y'] = new(290, 2350, 3000, 0.8f, 0.05f, 0.3f), ['w'] = new(310, 700, 2200, 0.8f, 0.05f, 0.3f),
        ['m'] = new(270, 1050, 2200, 0.55f, 0, 0.5f), ['n'] = new(280, 1650, 2600, 0.55f, 0, 0.4f),
        ['l'] = new(380, 1150, 2700, 0.7f, 0, 0.3f), ['r'] = new(420, 1250, 1700, 0.7f, 0.05f, 0.3f),
        ['h'] = new(0, 0, 0, 0.05f, 0.8f, 0.35f), ['s'] = new(2600, 4800, 7000, 0, 1.2f, 0.45f),
        ['k'] = new(900, 2100, 3200, 0, 1.4f, 0.14f), ['t'] = new(1800, 3600, 5200, 0, 1.4f, 0.12f), ['p'] = new(500, 900, 1800, 0, 1.2f, 0.12f),
        ['-'] = new(0, 0, 0, 0, 0, 0.4f),
    };

    /// <summary>The usual pitch in hertz.</summary>
    public float Pitch { get; init; } = 200;
    /// <summary>1 is a grown man; smaller throats sound younger.</summary>
    public float Size { get; init; } = 0.85f;
    public float Breath { get; init; } = 0.1f;
    /// <summary>
    /// Strength of the random drift in pitch; the drift stays within five times this value, in half
    /// steps.
    /// </summary>
    public float Roughness { get; init; }

    /// <summary>Speaks along a melody of half steps around the usual pitch, its points spread evenly.</summary>
    public Tape Say(string text, float seconds, params ReadOnlySpan<float> melody)
    {
        var samples = new float[(int)(seconds * Tape.Rate)];
        // A fixed seed makes the same call give the same sound each time.
        var chance = new Random(text.Length + (int)Pitch);
        var ends = Ends(text);
        var (first, second, third) = (new Filter(500), new Filter(1500), new Filter(2500));
        // Starts in the first letter's shape, so there is no glide into it.
        var mouth = Resolve(text, 0);
        float phase = 0, wobble = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            float t = i / (float)samples.Length;
            while (t >= ends[at] && at < text.Length - 1) at++;
            mouth = Move(mouth, Resolve(text, at));
            // Retuning costs a tangent for each filter, so it is done every 16 samples; the mouth
            // moves too little in between to matter.
            if (i % 16 == 0)
            {
                Tune(ref first, mouth.First, 7);
                Tune(ref second, mouth.Second, 10);
                Tune(ref third, mouth.Third, 12);
                wobble = wobble * 0.9f + (chance.NextSingle() - 0.5f) * Roughness;
            }

            float bend = Along(melody, t) + 0.25f * MathF.Sin(MathF.Tau * Vibrato * i / Tape.Rate) + wobble;
            // Twelve half steps double the frequency. The step is the share of a cycle per sample,
            // which Saw also needs to round its edge.
            float step = Pitch * MathF.Pow(2, bend / 12) / Tape.Rate;
            phase = (phase + step) % 1;
            float buzz = Tape.Saw(phase, step);
            float air = chance.NextSingle() * 2 - 1;
            // The voice's own breath swells with the phase, so it pulses at the pitch; the
            // letter's hiss is steady and sounds even where Voice is 0, as in "s".
            float source = mouth.Voice * (buzz + air * Breath * phase) + mouth.Breath * 0.25f * air;
            first.Step(source);
            second.Step(source);
            third.Step(source);
            // The last eighth fades evenly to silence, so the end does not click.
            samples[i] = (first.Band - 1.3f * second.Band + 1.1f * third.Band) * Math.Min(1, (1 - t) * 8);
        }
        return new(samples);
    }

    /// <summary>
    /// By reference, because Filter is a struct and a copy would lose the tuning. Size 0.85 lifts
    /// 820 Hz to about 965.
    /// </summary>
    private void Tune(ref Filter filter, float frequency, float sharpness) => filter.Tune(frequency / Size, sharpness);

    private static float[] Ends(string text)
    {
        float sum = text.Sum(c => sounds[c].Weight), end = 0;
        // For "hey" the weights 0.35, 1 and 0.3 give ends near 0.21, 0.82 and 1. Rounding may
        // leave the last just under 1, hence the bound on the index in Say.
        return [.. text.Select(c => end += sounds[c].Weight / sum)];
    }

    /// <summary>A breath takes the shape of the vowel after it.</summary>
    private static Speech Resolve(string text, int at)
    {
        var sound = sounds[text[at]];
        if (sound.First > 0) return sound;
        // Looks on until a letter has a shape, falling back to "a" at the end of the text; only
        // the shape is borrowed, not voice or breath.
        var shape = at + 1 < text.Length ? Resolve(text, at + 1) : sounds['a'];
        return shape with { Voice = sound.Voice, Breath = sound.Breath };
    }

    /// <summary>
    /// Covers a fixed share of the remaining way, so it slows as it nears: about 63% after 14 ms
    /// for the resonances and 6 ms for voice and breath.
    /// </summary>
    private static Speech Move(Speech from, Speech to) => new(
        from.First + (to.First - from.First) * MouthSpeed,
        from.Second + (to.Second - from.Second) * MouthSpeed,
        from.Third + (to.Third - from.Third) * MouthSpeed,
        from.Voice + (to.Voice - from.Voice) * BreathSpeed,
        from.Breath + (to.Breath - from.Breath) * BreathSpeed,
        0);

    private static float Along(ReadOnlySpan<float> melody, float t)
    {
        if (melody.Length == 0) return 0;
        float place = t * (melody.Length - 1);
        int at = Math.Min((int)place, melody.Length - 1);
        // Eases in and out of each point: for 0, 4, -2 at t 0.375, place is 0.75, smooth 0.84 and
        // the result about 3.4.
        float part = place - at, smooth = part * part * (3 - 2 * part);
        return melody[at] + (melody[Math.Min(at + 1, melody.Length - 1)] - melody[at]) * smooth;
    }
}
