/*
 * Mixes the short sounds of work in town, the dressing room and the forge. Effects.All collects
 * the OfTown list with the other one-shot effects and turns each entry into a clip that does not
 * loop. A recipe builds its layers as tapes, moves the later ones back with At, and returns their
 * sum. The number in the list is the loudness handed to Mastering.Level, so the factors within a
 * recipe set the layers against each other.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>Work in town, a stroke each, and the dressing room and forge.</summary>
    private static Effect[] OfTown =>
    [
        new("mining", -22, Mining),
        new("wood", -22, Logging),
        new("fishing", -24, Fishing),
        new("farming", -24, Farming),
        new("sleep", -30, Snore),
        new("metal", -23, Hammer),
        new("potion", -25, () => Run(0.09f, f => Sine(f, f * 1.9f, 0.07f).Arc(), 0, 7, 3, 10, 5, 12)),
        new("wear", -20, Wear),
        new("take_off", -23, TakeOff),
        new("forge", -20, Forge),
        new("forge_done", -17, Forged),
        new("forge_fail", -21, () => Run(0.14f, f => Triangle(f, f * 0.92f, 0.24f).Low(1400).Fall(2), 7, 5, 1)),
        new("bake", -26, Baking),
    ];

    private static Tape Mining()
    {
        var pick = Struck(1450, 0.25f, stone);
        var chips = Noise(0.05f).High(1800).Fall();
        // The chips last 0.05 s and the gravel starts at 0.06 s, so it trickles after the blow.
        var gravel = Noise(0.2f).Band(900, 500).Fall().At(0.06f) * 0.3f;
        return pick + chips + gravel;
    }

    private static Tape Logging()
    {
        var axe = Struck(240, 0.16f, wood);
        var chips = Noise(0.04f).Band(1500).Fall();
        return axe + chips;
    }

    private static Tape Fishing()
    {
        var splash = Noise(0.4f).Band(700, 2600).Fall(5);
        // The last of the three drops starts at 0.12 + 2 * 0.07 = 0.26 s, still within the splash
        // of 0.4 s.
        var drops = Run(0.07f, f => Sine(f * 2, f * 3.4f, 0.06f).Arc() * 0.5f, 0, 5, 3).At(0.12f);
        return splash + drops;
    }

    private static Tape Farming()
    {
        var soil = Noise(0.12f).Band(650, 300).Fall();
        var rustle = Noise(0.18f).Band(2400, 1500).Fall().At(0.1f) * 0.35f;
        return soil + rustle;
    }

    private static Tape Snore()
    {
        var breathIn = Noise(0.9f).Band(280, 420).Tremble(24, 0.8f).Arc();
        // The breath in ends at 0.9 s, which leaves a gap of 0.2 s before this one.
        var breathOut = Noise(0.8f).Band(1900, 1200).Arc().At(1.1f) * 0.25f;
        return breathIn + breathOut;
    }

    private static Tape Hammer()
    {
        var anvil = Struck(1180, 0.6f, metal);
        var tick = Noise(0.01f).High(3000) * 0.5f;
        return anvil + tick;
    }

    private static Tape Wear()
    {
        var cloth = Noise(0.14f).Band(700, 2600).Arc() * 0.8f;
        var buckle = Struck(420, 0.18f, wood).At(0.08f);
        var sparkle = Run(0.05f, f => Struck(f, 0.4f, bell) * 0.6f, 12, 19, 24).At(0.11f);
        return cloth + buckle + sparkle;
    }

    private static Tape TakeOff()
    {
        // The band sweeps down here, where Wear sweeps it up; that tells the two apart.
        var cloth = Noise(0.18f).Band(2400, 600).Arc();
        var buckle = Struck(300, 0.12f, wood).At(0.1f) * 0.5f;
        return cloth + buckle;
    }

    private static Tape Forge()
    {
        // The sixth blow falls at 5 * 0.11 = 0.55 s, under the bellows, which swell for 0.75 s.
        var hammers = Run(0.11f, f => Struck(f * 4, 0.25f, metal), 0, 2, 4, 5, 7, 9);
        var bellows = Noise(0.75f).Band(400, 4800).Rise(0.8f) * 0.6f;
        return hammers + bellows;
    }

    private static Tape Forged()
    {
        var boom = Sine(160, 50, 0.3f).Fall(4);
        var steam = Noise(0.3f).High(3000).Fall(3) * 0.5f;
        // Room takes the whole run, so the five bells share one echo.
        var sparkle = Run(0.045f, f => Struck(f, 0.7f, bell), 12, 16, 19, 24, 28).Room(0.6f);
        return boom + steam + sparkle;
    }

    private static Tape Baking()
    {
        var sizzle = Noise(0.9f).Band(4200).Tremble(17, 0.6f).Arc();
        var knock = Struck(700, 0.1f, wood) * 0.4f;
        return sizzle + knock;
    }
}
