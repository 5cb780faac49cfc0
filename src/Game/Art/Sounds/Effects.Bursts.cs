/*
 * Synthesises one longer attack sound for each of the twelve jobs. Bursts ties the name, which
 * ends in the job's number, to its recipe, so the numbering has to stay as it is when entries
 * move. Many recipes write one stroke as a local function of a pitch and let Run repeat it over a
 * list of notes, a fixed step apart; the others lay a few long layers over one another. Where
 * strokes last longer than the step, they overlap and blur into one flurry.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>The extra attack of each job, by the job's number.</summary>
    private static Effect[] Bursts =>
    [
        new("burst_1", -18, KnightBurst),
        new("burst_2", -18, BerserkerBurst),
        new("burst_3", -18, LanceKnightBurst),
        new("burst_4", -18, WizardBurst),
        new("burst_5", -18, GunnerBurst),
        new("burst_6", -18, SamuraiBurst),
        new("burst_7", -18, SorceressBurst),
        new("burst_8", -18, ArcherBurst),
        new("burst_9", -18, PirateBurst),
        new("burst_10", -18, NinjaBurst),
        new("burst_11", -18, RogueBurst),
        new("burst_12", -18, BardBurst),
    ];

    private static Tape KnightBurst()
    {
        // Trembling 17 times a second chops the noise into about twelve passes of the blade within
        // 0.7 seconds.
        var whirl = Noise(0.7f).Band(700, 1900).Tremble(17, 0.9f).Arc();
        var clang = Struck(900, 0.4f, metal) * 0.5f;
        return whirl + clang;
    }

    private static Tape BerserkerBurst()
    {
        // Slower and lower than the knight's whirl, about ten passes in 0.9 seconds, which makes
        // the weapon sound heavier.
        var whirl = Noise(0.9f).Band(400, 1200).Tremble(11, 0.8f).Arc() * 1.4f;
        var growl = Sine(90, 140, 0.6f).Arc() * 0.4f;
        return whirl + growl;
    }

    private static Tape LanceKnightBurst()
    {
        // Only the ring takes its pitch from the notes; the swish is the same in all four thrusts,
        // so the row climbs without turning into a melody.
        return Run(0.08f, Thrust, 0, 2, 4, 7);

        static Tape Thrust(float f)
        {
            var swish = Swish(900, 4200, 0.1f);
            var ring = Struck(f * 4, 0.12f, metal) * 0.2f;
            return swish + ring;
        }
    }

    private static Tape WizardBurst()
    {
        return Run(0.07f, Spell, 7, 12, 9, 14, 16);

        static Tape Spell(float f)
        {
            // Each spell glides up to 2.4 times its note and lasts 0.12, longer than the step of
            // 0.07, so the next one starts inside it.
            var warble = Sine(f, f * 2.4f, 0.12f).Tremble(30, 0.5f).Fall(2);
            var spark = Noise(0.08f).High(3000).Fall() * 0.4f;
            return warble + spark;
        }
    }

    private static Tape GunnerBurst()
    {
        // The last rocket starts at 0.18 and hisses for 0.35, so the whole volley takes about half
        // a second.
        return Run(0.06f, Rocket, 0, 3, 0, 5);

        static Tape Rocket(float f)
        {
            var hiss = Noise(0.35f).Band(600, 2400).Rise(0.3f).Fall(3);
            // Climbs one octave, from half the pitch up to the pitch itself.
            var drone = Saw(f / 2, f, 0.2f).Low(900).Fall() * 0.4f;
            return hiss + drone;
        }
    }

    private static Tape SamuraiBurst()
    {
        return Run(0.06f, Slash, 0, 5, 7, 12, 14);

        static Tape Slash(float f)
        {
            var swish = Swish(1600, 5400, 0.09f);
            var ring = Struck(f * 6, 0.2f, metal) * 0.2f;
            return swish + ring;
        }
    }

    private static Tape SorceressBurst()
    {
        // A step of 0.03 is so short that the four notes shatter almost at once, the last at 0.09.
        var chimes = Run(0.03f, f => Struck(f * 3, 0.35f, bell), 12, 19, 15, 24);
        var ice = Crack(900, stone);
        var shimmer = Noise(0.3f).High(4500).Fall() * 0.4f;
        return chimes + ice + shimmer;
    }

    private static Tape ArcherBurst()
    {
        return Run(0.05f, Shot, 0, 2, 4, 5, 7);

        static Tape Shot(float f)
        {
            var twang = Triangle(f * 0.8f, f * 0.6f, 0.1f).Tremble(55, 0.5f).Fall(4);
            // Leaves 0.02 after the string, so that the twang is heard first.
            var arrow = Swish(1400, 3900, 0.12f).At(0.02f) * 0.6f;
            return twang + arrow;
        }
    }

    private static Tape PirateBurst()
    {
        // Three bumps at 0, 0.12 and 0.24; the fuse burns on alone after them, up to 0.8.
        var barrels = Run(0.12f, Bump, 0, 3, 0);
        var fuse = Noise(0.8f).High(5200).Tremble(38, 0.9f).Fall(1) * 0.35f;
        return barrels + fuse;

        // The wood follows the note, while the sine beneath stays put and gives all barrels the
        // same weight.
        static Tape Bump(float f) => Struck(f, 0.14f, wood) + Sine(130, 80, 0.1f).Fall();
    }

    private static Tape NinjaBurst()
    {
        return Run(0.08f, Throw, 0, 4, 7, 11);

        static Tape Throw(float f)
        {
            var swish = Swish(2400, 6000, 0.08f);
            // Rings for 0.3 against a step of 0.08, so the blades of all four throws sound on
            // together.
            var ring = Struck(f * 8, 0.3f, metal) * 0.25f;
            return swish + ring;
        }
    }

    private static Tape RogueBurst()
    {
        var puff = Noise(0.3f).Low(1200, 300).Fall(4) * 1.3f;
        // The delay shifts the whole run, not each bubble, and lets the puff open the sound.
        var bubbles = Run(0.07f, f => Sine(f * 0.8f, f * 1.7f, 0.08f).Arc() * 0.7f, 0, 5, 2, 8, 4, 9).At(0.08f);
        return puff + bubbles;
    }

    private static Tape BardBurst()
    {
        return Run(0.07f, Pluck, 7, 12, 16, 19);

        static Tape Pluck(float f)
        {
            // The filter closes from 3000 to 900 while the note dies away, as a plucked string
            // loses its brightness first.
            var tone = Triangle(f, f, 0.4f).Low(3000, 900).Fall(4);
            var overtone = Struck(f * 2, 0.3f, bell) * 0.2f;
            return tone + overtone;
        }
    }
}
