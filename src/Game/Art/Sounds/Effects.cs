using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

/// <summary>The short sounds. Each file begins with its list; a recipe names its layers, one a line, and adds them up.</summary>
public static partial class Effects
{
    /// <summary>The partials of what is struck, as multiples of its pitch.</summary>
    private static readonly float[] bell = [1, 2.76f, 5.4f], wood = [1, 2.57f, 4.2f], metal = [1, 1.48f, 2.13f, 2.91f], stone = [1, 1.83f, 3.4f];

    public static IEnumerable<AudioClip> All
    {
        get
        {
            Effect[] once = [.. OfInterface, .. OfBattle, .. Shots, .. Bursts, .. Ultimates, .. OfTown];
            return [.. once.Select(effect => effect.Clip(isLoop: false)), .. Loops.Select(effect => effect.Clip(isLoop: true))];
        }
    }

    private static Tape Swish(float from, float to, float seconds) => Noise(seconds).Band(from, to).Arc();

    private static Tape Crack(float pitch, float[] material)
    {
        var knock = Struck(pitch, 0.15f, material);
        var snap = Noise(0.025f).High(1200).Fall() * 0.8f;
        return knock + snap;
    }

    /// <param name="Loudness">How loud it stands in the game, in decibels.</param>
    private sealed record Effect(string Name, float Loudness, Func<Tape> Play)
    {
        public AudioClip Clip(bool isLoop) => new(Name, 1, () => Mastering.Level([Play()], Loudness, isLoop: isLoop));
    }
}
