/*
 * Synthesises one short shot for each of the twelve jobs. Shots ties each name, which ends in the
 * job's number, to its recipe. Blades and arrows are built on Swish, guns on filtered noise with a
 * falling sine, and magic on gliding or struck tones. Shots are heard far more often than bursts,
 * so they are kept brief and their ringing parts quiet.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>A shot of each job, by the job's number.</summary>
    private static Effect[] Shots =>
    [
        new("shoot_1", -20, KnightShot),
        new("shoot_2", -20, BerserkerShot),
        new("shoot_3", -20, LanceKnightShot),
        new("shoot_4", -21, WizardShot),
        new("shoot_5", -20, GunnerShot),
        new("shoot_6", -20, SamuraiShot),
        new("shoot_7", -21, SorceressShot),
        new("shoot_8", -20, ArcherShot),
        new("shoot_9", -20, PirateShot),
        new("shoot_10", -21, NinjaShot),
        new("shoot_11", -21, RogueShot),
        new("shoot_12", -21, () => Run(0.018f, f => Triangle(f, f, 0.3f).Low(2600, 700).Fall(5), 0, 4, 7, 12)),
    ];

    private static Tape KnightShot()
    {
        var swish = Swish(500, 2400, 0.18f);
        var ring = Struck(1900, 0.15f, metal) * 0.12f;
        return swish + ring;
    }

    private static Tape BerserkerShot()
    {
        // Trembles 22 times a second, so about six or seven beats fit into 0.3 seconds and sound
        // like a spinning weapon.
        var whirl = Noise(0.3f).Band(350, 900).Tremble(22, 0.9f).Arc();
        var thud = Sine(110, 70, 0.1f).Fall() * 0.5f;
        return whirl + thud;
    }

    private static Tape LanceKnightShot()
    {
        var swish = Swish(900, 3600, 0.13f);
        var thrust = Noise(0.04f).Low(1200).Fall() * 0.4f;
        return swish + thrust;
    }

    private static Tape WizardShot()
    {
        var warble = Sine(380, 1250, 0.16f).Tremble(32, 0.6f).Arc() * 0.8f;
        var hiss = Noise(0.2f).Band(1200, 4200).Fall(3) * 0.5f;
        return warble + hiss;
    }

    private static Tape GunnerShot()
    {
        var bang = Noise(0.14f).Low(7000, 700).Fall(7) * 1.6f;
        var kick = Sine(210, 60, 0.1f).Fall();
        // Driving the sum squeezes bang and kick into a single hard crack; driven apart, they
        // would stay two sounds.
        return (bang + kick).Drive(2.5f);
    }

    private static Tape SamuraiShot()
    {
        var swish = Swish(1100, 4600, 0.13f);
        // Begins just after the swish and lasts until 0.32, while the swish is over at 0.13: the
        // steel sings on after the cut.
        var ring = Struck(2700, 0.3f, metal).At(0.02f) * 0.2f;
        return swish + ring;
    }

    private static Tape SorceressShot()
    {
        // Starts a note every 0.025, so the three run into one glitter rather than a tune.
        var chimes = Run(0.025f, f => Struck(f, 0.22f, bell), 24, 31, 28) * 0.8f;
        var shimmer = Noise(0.2f).High(5000).Arc() * 0.25f;
        return chimes + shimmer;
    }

    private static Tape ArcherShot()
    {
        var twang = Triangle(205, 160, 0.13f).Tremble(55, 0.5f).Fall(4);
        // The delay of 0.015 lets the string speak before the arrow flies.
        var arrow = Swish(1400, 3800, 0.14f).At(0.015f) * 0.6f;
        return twang + arrow;
    }

    private static Tape PirateShot()
    {
        // Longer and duller than the gunner's bang, closing from 3200 to 260 instead of 7000 to
        // 700, and with a deeper kick, so the two guns can be told apart.
        var bang = Noise(0.2f).Low(3200, 260).Fall(6) * 1.5f;
        var kick = Sine(150, 42, 0.18f).Fall(4);
        return (bang + kick).Drive(2);
    }

    private static Tape NinjaShot()
    {
        var ring = Struck(3300, 0.16f, metal) * 0.5f;
        var swish = Swish(2600, 5600, 0.1f);
        return ring + swish;
    }

    private static Tape RogueShot()
    {
        var dagger = Swish(1500, 4400, 0.09f);
        // Starts at 0.06, before the first has ended at 0.09, and is higher and softer, so two
        // throws are heard in one motion.
        var secondDagger = Swish(1900, 5000, 0.08f).At(0.06f) * 0.7f;
        return dagger + secondDagger;
    }
}
