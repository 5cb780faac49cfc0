/*
 * Mixes one long sound for each job's ultimate, found by the number at the end of its name.
 * Effects.All takes the list in with the other one-shot effects, and each recipe returns a single
 * tape of summed layers. Volleys of blows come from Run, which calls a local function for each
 * note, or from a loop that places each hit by its index. Swish and Crack are shared with the rest
 * of the class, as are the partials in metal, stone, wood and bell.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>The ultimate of each job, by the job's number.</summary>
    private static Effect[] Ultimates =>
    [
        new("ultimate_1", -14, KnightUltimate),
        new("ultimate_2", -13, BerserkerUltimate),
        new("ultimate_3", -14, LanceKnightUltimate),
        new("ultimate_4", -13, WizardUltimate),
        new("ultimate_5", -14, GunnerUltimate),
        new("ultimate_6", -15, SamuraiUltimate),
        new("ultimate_7", -14, SorceressUltimate),
        new("ultimate_8", -15, ArcherUltimate),
        new("ultimate_9", -13, PirateUltimate),
        new("ultimate_10", -15, NinjaUltimate),
        new("ultimate_11", -16, RogueUltimate),
        new("ultimate_12", -15, BardUltimate),
    ];

    private static Tape KnightUltimate()
    {
        // Seven blows start 0.1 s apart, the last at 0.6 s. The pitch reaches the clang only;
        // swish and thud are the same in each blow.
        return Run(0.1f, Sword, 0, 4, 7, 5, 9, 12, 16);

        static Tape Sword(float f)
        {
            var swish = Swish(3200, 700, 0.16f);
            var clang = Struck(f * 3, 0.5f, metal) * 0.5f;
            var thud = Sine(150, 50, 0.16f).Fall();
            return swish + clang + thud;
        }
    }

    private static Tape BerserkerUltimate()
    {
        var swing = Swish(300, 2600, 0.4f);
        var blast = Noise(0.7f).Low(5000, 200).Fall(5) * 2;
        var boom = Sine(110, 34, 0.5f).Fall(3);
        // Drive works on the sum of blast and boom, so the two distort together. The crack is
        // added afterwards and stays out of it.
        var impact = (blast + boom).Drive(2) + Crack(180, stone);
        // The swing lasts 0.4 s and the impact starts as it ends. Change both numbers together.
        return swing + impact.At(0.4f);
    }

    private static Tape LanceKnightUltimate()
    {
        var rush = Noise(0.8f).Band(500, 3600).Fall(2) * 1.2f;
        var drone = Saw(140, 420, 0.6f).Low(1800).Fall(3) * 0.4f;
        var ring = Struck(1700, 0.7f, metal) * 0.3f;
        return rush + drone + ring;
    }

    private static Tape WizardUltimate()
    {
        var plunge = Noise(0.6f).Band(3800, 500).Rise();
        var blast = Noise(1.1f).Low(6000, 180).Fall(4) * 2;
        var boom = Sine(120, 30, 0.8f).Fall(3);
        // The blast comes in 0.1 s before the plunge of 0.6 s is over, so no gap opens at its
        // loudest point.
        return plunge + (blast + boom).Drive(2).At(0.5f);
    }

    private static Tape GunnerUltimate()
    {
        var hum = Saw(90, 130, 1.7f).Low(700, 2600).Tremble(31, 0.5f).Fall(1.5f);
        var sizzle = Noise(1.6f).Band(2200, 5200).Tremble(43, 0.6f).Fall(2) * 0.6f;
        return hum + sizzle;
    }

    private static Tape SamuraiUltimate()
    {
        return Run(0.07f, Slash, 0, 7, 3, 10, 5, 12, 7, 14, 10, 17);

        static Tape Slash(float f)
        {
            var swish = Swish(1400, 5200, 0.1f);
            var ring = Struck(f * 5, 0.25f, metal) * 0.3f;
            return swish + ring;
        }
    }

    private static Tape SorceressUltimate()
    {
        return Run(0.09f, Icicle, 0, 3, 5, 7, 10, 12, 15, 17).Room(0.6f);

        static Tape Icicle(float f)
        {
            var chime = Struck(f * 2, 0.5f, bell);
            var crack = Crack(f * 2.6f, stone) * 0.5f;
            return chime + crack;
        }
    }

    private static Tape ArcherUltimate()
    {
        var rain = Swish(900, 2800, 0.4f);
        for (int i = 0; i < 16; i++)
        {
            // Arrows start 0.06 s apart, from 0.15 s to 0.15 + 15 * 0.06 = 1.05 s. Each knock
            // follows its arrow by 0.07 s, before the swish of 0.09 s has ended.
            var arrow = Swish(4800, 1500, 0.09f).At(0.15f + i * 0.06f);
            // The remainder is taken before the sum, so the pitch stays from 420 to 579 and jumps
            // about without chance: 420, 457, 494, 531, 568, then 445.
            var knock = Struck(420 + i * 37 % 160, 0.07f, wood).At(0.22f + i * 0.06f) * 0.5f;
            rain = rain + arrow + knock;
        }
        return rain;
    }

    private static Tape PirateUltimate()
    {
        var blast = Noise(0.4f).Low(3400, 260).Fall(5) * 1.6f;
        var boom = Sine(120, 40, 0.3f).Fall(4);
        // The shots ignore their pitch; the four zeros only count them. They start at 0, 0.22,
        // 0.44 and 0.66 s.
        var broadside = Run(0.22f, _ => (blast + boom).Drive(2), 0, 0, 0, 0);
        var sea = Noise(1.8f).Low(900).Tremble(3, 0.7f).Arc() * 0.9f;
        var shipsBell = Struck(520, 1.2f, bell) * 0.4f;
        return broadside + sea + shipsBell;
    }

    private static Tape NinjaUltimate()
    {
        var smoke = Noise(0.4f).Low(1600, 400).Fall(4);
        var dash = Swish(1200, 6400, 0.2f);
        var slashes = Run(0.05f, Slash, 0, 5, 7, 12, 5, 7, 12, 17);
        // The smoke ends at 0.4 s, and 0.1 s of silence precedes the dash.
        return smoke + (dash + slashes).At(0.5f);

        static Tape Slash(float f) => Swish(3000, 5600, 0.06f) + Struck(f * 6, 0.12f, metal) * 0.3f;
    }

    private static Tape RogueUltimate()
    {
        var cloud = Noise(1.4f).Band(600, 1500).Arc() * 0.8f;
        for (int i = 0; i < 18; i++)
        {
            // Both ends shift by the same remainder, so each bubble rises by 360 wherever it
            // starts: 260 to 620 for the first, 321 to 681 for the second. The last begins at 1.29
            // s and ends at 1.36 s, inside the cloud of 1.4 s.
            var bubble = Sine(260 + i * 61 % 300, 620 + i * 61 % 300, 0.07f).Arc() * 0.5f;
            cloud += bubble.At(0.1f + i * 0.07f);
        }
        return cloud;
    }

    private static Tape BardUltimate()
    {
        return Run(0.11f, Pluck, 0, 4, 7, 12, 16, 19, 24).Room(0.7f);

        static Tape Pluck(float f)
        {
            var tone = Triangle(f, f, 0.6f).Low(3200, 800).Fall(4);
            var overtone = Struck(f * 2, 0.5f, bell) * 0.3f;
            return tone + overtone;
        }
    }
}
