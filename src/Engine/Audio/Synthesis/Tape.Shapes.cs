namespace Drumroad.Engine.Audio.Synthesis;

public sealed partial class Tape
{
    /// <summary>A filter's frequency moves every so many samples.</summary>
    private const int Stretch = 32;

    /// <summary>Dies away like something struck.</summary>
    public Tape Fall(float steepness = 5) => Map((s, t) => s * MathF.Exp(-steepness * t) * (1 - t));
    /// <summary>Grows from silence over a part of its length.</summary>
    public Tape Rise(float part = 1) => Map((s, t) => t < part ? s * t / part : s);
    /// <summary>Swells and fades.</summary>
    public Tape Arc() => Map(static (s, t) => s * MathF.Sin(MathF.PI * t));
    /// <summary>Trembles so many times a second.</summary>
    public Tape Tremble(float rate, float depth = 0.5f)
    {
        float turns = rate * Seconds * MathF.Tau;
        return Map((s, t) => s * (1 - depth * (0.5f + 0.5f * MathF.Cos(turns * t))));
    }

    /// <summary>Sways in pitch by a share of it, so many times a second. As with a player's breath, it sets in after the note has begun.</summary>
    public Tape Vibrato(float rate, float depth, float onset = 0.25f)
    {
        var swayed = new float[samples.Length];
        float turn = MathF.Tau * rate / Rate;
        for (int i = 0; i < swayed.Length; i++)
        {
            float shift = depth / turn * Math.Min(1, i / (onset * Rate)) * MathF.Sin(turn * i), whole = MathF.Floor(shift);
            int at = i + (int)whole;
            if (at >= 0 && at + 1 < samples.Length) swayed[i] = float.Lerp(samples[at], samples[at + 1], shift - whole);
        }
        return new(swayed);
    }

    /// <summary>Presses it together: warmer and louder, at last rough.</summary>
    public Tape Drive(float strength) => Map((s, _) => MathF.Tanh(s * strength));

    public Tape Low(float from, float? to = null, float sharpness = 0.7f) => Pass(from, to, sharpness, static f => f.Low);
    public Tape High(float from, float? to = null, float sharpness = 0.7f) => Pass(from, to, sharpness, static f => f.High);
    public Tape Band(float from, float? to = null, float sharpness = 2) => Pass(from, to, sharpness, static f => f.Band);

    /// <summary>Lets it ring in a room that takes so many seconds to fall silent.</summary>
    public Tape Room(float seconds, float level = 0.25f)
    {
        var ringing = new float[samples.Length + Count(seconds)];
        samples.CopyTo(ringing, 0);
        return this + new Tape(new Reverb(seconds, 0).Run(ringing)) * level;
    }

    /// <summary>Melts the last seconds into the first, so that it loops without a seam.</summary>
    public Tape Looped(float overlap)
    {
        int count = Count(overlap), length = samples.Length - count;
        var loop = samples[..length];
        for (int i = 0; i < count; i++)
        {
            float part = i / (float)count;
            loop[i] = samples[i] * MathF.Sqrt(part) + samples[length + i] * MathF.Sqrt(1 - part);
        }
        return new(loop);
    }

    private Tape Pass(float from, float? to, float sharpness, Func<Filter, float> output)
    {
        var filter = new Filter(from, sharpness);
        var passed = new float[samples.Length];
        float growth = (to ?? from) / from;
        for (int i = 0; i < passed.Length; i++)
        {
            if (to is not null && i % Stretch == 0) filter.Tune(from * MathF.Pow(growth, i / (float)passed.Length), sharpness);
            filter.Step(samples[i]);
            passed[i] = output(filter);
        }
        return new(passed);
    }
}
