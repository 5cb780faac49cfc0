using System.Runtime.InteropServices;
using Drumroad.Engine.Audio.Synthesis;
using Drumroad.Engine.Caches;

namespace Drumroad.Engine.Audio;

/// <summary>A sound. One made from a recipe is rendered by a worker thread at its first use; until then it is silent and has no length.</summary>
public sealed class AudioClip
{
    public const int Rate = Tape.Rate;

    private readonly Func<Tape[]>? recipe;
    private int isBegun;

    public AudioClip(string name, short[] samples, int channels = 1) => (Name, Samples, Channels) = (name, samples, channels);

    /// <summary>The recipe gives a tape for each channel, one or two.</summary>
    public AudioClip(string name, int channels, Func<Tape[]> recipe) => (Name, Channels, this.recipe) = (name, channels, recipe);

    public string Name { get; }
    public int Channels { get; }
    /// <summary>In seconds.</summary>
    public float Length => (Samples?.Length ?? 0) / (float)(Rate * Channels);
    internal short[]? Samples { get; private set; }

    /// <summary>Has it made ready in the background.</summary>
    public void Prepare()
    {
        if (recipe is null || Interlocked.Exchange(ref isBegun, 1) != 0) return;
        Task.Run(() => Samples = BuildCache.Get("sounds", Name, recipe.Method.Module, Unpack, Render, Pack)).Logged($"The sound \"{Name}\"");
    }

    /// <summary>Gives its memory back; the next use fetches it from the cache.</summary>
    public void Forget()
    {
        if (recipe is null) return;
        Samples = null;
        isBegun = 0;
    }

    /// <summary>The samples of a recipe, its channels interleaved.</summary>
    public short[] Render()
    {
        var tapes = recipe!();
        var samples = new short[tapes[0].Samples.Length * tapes.Length];
        for (int i = 0; i < samples.Length; i++)
        {
            float sample = tapes[i % tapes.Length].Samples[i / tapes.Length];
            samples[i] = (short)Math.Clamp(sample * short.MaxValue, short.MinValue, short.MaxValue);
        }
        return samples;
    }

    private static byte[] Pack(short[] samples) => MemoryMarshal.AsBytes(samples.AsSpan()).ToArray();
    private static short[] Unpack(byte[] bytes) => MemoryMarshal.Cast<byte, short>(bytes).ToArray();
}
