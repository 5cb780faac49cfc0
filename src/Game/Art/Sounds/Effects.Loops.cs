/*
 * Synthesises the backgrounds and the rubbing sound, which are meant to repeat without end. Wind
 * lies under three of them, with birds, crickets or a crackling fire added. Looped comes last
 * there, so that all layers are joined at one seam, while Rub is cut to a whole number of beats
 * instead.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>What goes on and on.</summary>
    private static Effect[] Loops =>
    [
        new("d_sound", -27, Rub),
        new("outDoor_daylight", -31, () => (Wind(14) + Birds(13)).Looped(2)),
        new("outDoor_night", -32, Night),
        new("inDoor", -33, Hearth),
    ];

    private static Tape Rub()
    {
        var rub = Noise(0.96f).Band(500) * 0.1f;
        for (int tick = 0; tick < 12; tick++) rub += Struck(900 + tick % 3 * 60, 0.03f, wood).At(tick * 0.08f);
        // Twelve ticks of 0.08 make exactly 0.96, so the beat goes on evenly when it starts again.
        return rub.Cut(0.96f);
    }

    private static Tape Night()
    {
        var cricket = Sine(4300, 4300, 14).Tremble(28, 1).Tremble(1.5f, 1) * 0.03f;
        var farCricket = Sine(3850, 3850, 14).Tremble(23, 1).Tremble(1.1f, 1) * 0.025f;
        return (Wind(14) + cricket + farCricket).Looped(2);
    }

    private static Tape Hearth()
    {
        var fire = Wind(12).Low(220);
        for (int i = 0; i < 40; i++)
        {
            var crackle = Noise(0.012f).Band(1200 + i * 97 % 1800).Fall();
            // The remainder scatters the crackles without a random source: i 1 lands at 10.19 and
            // i 2 at 8.88. None starts after 11.49, within the twelve seconds of wind.
            fire += crackle.At(i * 7919 % 1150 / 100f) * (0.1f + i % 5 * 0.05f);
        }
        return fire.Looped(1);
    }

    private static Tape Wind(float seconds)
    {
        var rumble = Noise(seconds).Low(420).Tremble(0.37f, 0.7f) * 0.5f;
        var gusts = Noise(seconds).Band(900).Tremble(0.21f, 0.9f) * 0.12f;
        return rumble + gusts;
    }

    private static Tape Birds(float seconds)
    {
        // The fixed seed gives the same song each time.
        var chance = new Random(3);
        var birds = new Tape([]);
        for (float at = 0.5f; at < seconds - 1; at += 0.6f + chance.NextSingle() * 1.6f)
        {
            float pitch = 2300 + chance.Next(1700), turn = 0.8f + chance.NextSingle() * 0.5f;
            // Two to four chirps. The last ends at most 0.56 after at, so stopping a second early
            // keeps every phrase whole.
            for (int i = chance.Next(2, 5); i > 0; i--) birds += Sine(pitch, pitch * turn, 0.08f).Arc().At(at + i * 0.12f) * 0.14f;
        }
        return birds;
    }
}
