/*
 * Synthesises the sounds of a fight from noise, plain waves and struck materials. OfBattle binds
 * each name and its level to a recipe, handed over as a function and not as a finished tape. A
 * recipe makes a few short layers, shapes each with filters and fades, and lays them over one
 * another with +, where * sets the loudness of a layer and At its delay. The recipes share no
 * state, so one can be retuned alone, save that the three bullet hits all come from Hit.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>What every battle sounds of, whoever fights it.</summary>
    private static Effect[] OfBattle =>
    [
        new("footstep", -31, Footstep),
        new("bulletHit0", -21, () => Hit(260)),
        new("bulletHit1", -21, () => Hit(310)),
        new("bulletHit2", -21, () => Hit(220)),
        new("enemyDestroy", -13, MonsterBursts),
        new("explode", -15, Explosion),
        new("woodBreak0", -18, WoodBreaks),
        new("woodBreak1", -18, StoneBreaks),
        new("woodBreak2", -18, MetalBreaks),
        new("dodge", -21, Dodge),
        new("skill_start", -18, SkillGathers),
        new("sneeze", -13, Sneeze),
        new("skill_impact", -16, SkillStrikes),
        new("chain", -19, ChainLightning),
    ];

    private static Tape Footstep()
    {
        var scuff = Noise(0.06f).Low(900, 300).Fall();
        var thud = Sine(120, 70, 0.06f).Fall();
        return scuff + thud;
    }

    private static Tape MonsterBursts()
    {
        var pop = Sine(620, 110, 0.16f).Fall(3);
        var puff = Noise(0.4f).Low(4200, 400).Fall(5) * 0.8f;
        // Comes in at 0.08, once the loud start of the pop is over, and quietly enough to stay
        // behind it.
        var twinkle = Run(0.04f, f => Struck(f, 0.2f, bell), 19, 24).At(0.08f) * 0.25f;
        return pop + puff + twinkle;
    }

    private static Tape Explosion()
    {
        var blast = Noise(0.9f).Low(7000, 300).Fall(5) * 2;
        var boom = Sine(140, 40, 0.5f).Fall(4);
        // Driven after they are added, so that blast and boom distort as one sound; the factor of
        // 2 above also decides how hard.
        return (blast + boom).Drive(1.8f);
    }

    private static Tape WoodBreaks()
    {
        var crack = Crack(330, wood);
        // Lower, softer and a moment later, so that the ear hears a second piece give way and not
        // an echo.
        var secondCrack = Crack(270, wood).At(0.05f) * 0.7f;
        var splinters = Noise(0.2f).Band(1400, 600).Fall() * 0.6f;
        return crack + secondCrack + splinters;
    }

    private static Tape StoneBreaks()
    {
        var crack = Crack(620, stone);
        var secondCrack = Crack(480, stone).At(0.04f);
        var rubble = Noise(0.3f).Low(1800, 300).Fall() * 0.8f;
        return crack + secondCrack + rubble;
    }

    private static Tape MetalBreaks()
    {
        // The notes jump about so as not to sound like a tune. The fifth starts at 0.14, and the
        // factor of 5 lifts them all to the pitch of small metal.
        var clatter = Run(0.035f, f => Struck(f * 5, 0.16f, metal), 0, 5, 2, 9, 4) * 0.7f;
        var shards = Noise(0.12f).High(2500).Fall() * 0.5f;
        return clatter + shards;
    }

    private static Tape Dodge()
    {
        var rush = Noise(0.24f).Band(600, 3400).Arc();
        var whistle = Sine(320, 760, 0.16f).Arc() * 0.3f;
        return rush + whistle;
    }

    private static Tape SkillGathers()
    {
        var rush = Noise(0.5f).Band(500, 5200).Rise(0.8f) * 0.7f;
        // Six notes, 0.06 apart, so the last begins at 0.3 and carries on after the rush has ended
        // at 0.5.
        var climb = Run(0.06f, f => Triangle(f, f * 1.01f, 0.3f).Fall(3), 0, 7, 12, 16, 19, 24) * 0.5f;
        return rush + climb;
    }

    private static Tape Sneeze()
    {
        var spray = Noise(0.7f).Band(5200, 700).Fall(2) * 1.5f;
        var voice = Triangle(340, 110, 0.5f).Fall(3);
        var boom = Sine(120, 40, 0.5f).Fall(4);
        return spray + voice + boom;
    }

    private static Tape SkillStrikes()
    {
        var boom = Sine(160, 44, 0.4f).Fall(4) * 1.4f;
        var blast = Noise(0.35f).Low(9000, 900).Fall() * 1.3f;
        // With a step of 0 the three notes start together, as a chord.
        var chord = Run(0, f => Struck(f, 0.6f, bell), 12, 19, 24) * 0.35f;
        // The chord joins after the drive, which keeps the bells free of distortion.
        return (boom + blast).Drive(1.5f) + chord;
    }

    private static Tape ChainLightning()
    {
        // The high pass takes away the low body of the saw and leaves its rasp. It trembles at 47
        // and the crackle at 61, so the two flutters do not fall into step.
        var buzz = Saw(90, 140, 0.55f).High(900).Tremble(47, 1).Fall(2) * 0.5f;
        var crackle = Noise(0.55f).Band(3600, 2200).Tremble(61, 1).Fall(3) * 1.5f;
        return buzz + crackle;
    }

    private static Tape Hit(float pitch)
    {
        // Everything follows the pitch, so one number retunes the whole hit: 260 drops to 91 here,
        // and the noise below sweeps from 2340 to 780.
        var punch = Sine(pitch, pitch * 0.35f, 0.16f).Fall(4);
        var smack = Noise(0.14f).Band(pitch * 9, pitch * 3).Fall(4) * 1.4f;
        return punch + smack;
    }
}
