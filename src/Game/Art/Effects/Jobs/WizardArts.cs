/*
 * Builds orbs of magic, meteors, burning ground and the crater that is left. Shot and Spark are
 * the same Orb in two sizes, and both meteors share Rock. GreatMeteor hands back its rock, flames
 * and blast one by one, so that the caller can time the fall and the landing, while SmallMeteor
 * returns only the whole. Flames sets the look of fire but no rate, so each user adds its own rate
 * and area. Fire and Crater are separate objects, tied only by the burning time that the caller
 * gives Crater.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class WizardArts
{
    public static JobStyle Style { get; } = new([Hues.Violet, Hues.Fire, Hues.Jade], ParticleShape.Flame, 5);

    public static SceneObject Shot(SceneObject shot, Rank rank) => Orb(shot, Style.HuesOf(rank), 1.1f * rank.Size);

    public static SceneObject Spark(SceneObject shot, Rank rank) => Orb(shot, Style.HuesOf(rank), 0.8f * rank.Size);

    /// <returns>What falls, its flames, and what shows where it lands.</returns>
    public static (SceneObject Rock, ParticleSystem Fire, SceneObject Blast) GreatMeteor(SceneObject meteor)
    {
        var rock = Rock(meteor, 3.4f);
        var fire = meteor.AddPart("fire", new(0, 3, 0)).Waiting(Flames(2.2f) with { Rate = 60, Area = new(2, 1, 2) });
        var blast = meteor.AddPart("blast").Impact(Hues.Fire, 11, new(0, 2, 0)).Rubble(16, 22).RoadRing(Hues.Fire.Edge, 10, 0.5f);
        return (rock, fire, blast);
    }

    public static SceneObject SmallMeteor(SceneObject meteor)
    {
        Rock(meteor, 1.1f);
        meteor.AddPart("landing").Impact(Hues.Fire, 4, new(0, 1, 0)).Rubble(4, 12);
        return meteor;
    }

    /// <summary>Low flames, so that what stands in them is still seen.</summary>
    public static SceneObject Fire(SceneObject fire, float radius)
    {
        fire.Add(new ParticleSystem { Settings = Flames(2.4f) with { Rate = 80, Area = new(radius * 0.75f, 0, radius * 0.65f) } });
        var embers = new Ramp(Hues.Gold.Main.Fade(0.7f), Hues.Fire.Main.Fade(0.6f), Hues.Fire.Deep.Fade(0.5f), Hues.Fire.Deep.Fade(0));
        fire.Light(Sheen.Ring(0, radius, embers), 0.8f, new(0, 0.1f, 0), order: -1).LocalScale = new(radius);
        return fire;
    }

    /// <summary>It smokes when the fire is over, after so many seconds.</summary>
    public static SceneObject Crater(float burns)
    {
        var crater = new SceneObject("crater").Cracks(5.5f, burns + 3);
        // With burns = 4 the smoke starts at 3.5 and stops at 5.5, and the crater goes at 7,
        // together with its cracks. A puff lives about 1.3 seconds, so the last ones are over by
        // about 6.8. A value of burns below 0.5 would make the first time negative.
        crater.Add(new Particle_Emit { show_time = burns - 0.5f, emitfinish_time = burns + 1.5f, destroy_time = burns + 3 });
        // The smoke is only laid ready here; the component above holds its times.
        crater.Waiting(new()
        {
            Rate = 7, Life = 1.3f, Speed = 3.5f, Spread = 12, Area = new(2, 0, 1.5f), Size = 2, Sway = 1, Shape = ParticleShape.Smoke,
            Sizes = [0.4f, 1, 1.3f], Colours = [Hues.Night.Core.Fade(0.5f), Hues.Night.Core.Fade(0.3f), Hues.Night.Core.Fade(0)],
        });
        return crater;
    }

    /// <summary>A meteor with its blaze above it.</summary>
    private static SceneObject Rock(SceneObject whole, float size)
    {
        var rock = whole.AddPart("rock");
        // Only the solid part spins. The glow and the blaze are added to the rock itself, so the
        // blaze keeps pointing the same way.
        rock.Solid(Props.Crust, size).Spin(200);
        rock.Glow(size);
        var blaze = new Ramp(Hues.Fire.Core.Fade(0), Hues.Gold.Main.Fade(0.7f), Hues.Fire.Main.Fade(0.4f), Hues.Fire.Main.Fade(0));
        rock.Light(Sheen.Tube(4.5f * size, blaze, 14, 1.05f * size, size, 0.6f * size, 0.1f), 0.85f).LocalEuler = new(-90, 0, 0);
        return rock;
    }

    private static ParticleSettings Flames(float size) => new()
    {
        Life = 0.45f, Speed = 4, Spread = 12, Size = size, Shape = ParticleShape.Flame, IsTurned = false, Sizes = [0.5f, 1, 0.2f],
        Colours = [Hues.Fire.Core, Hues.Gold.Main, Hues.Fire.Main, Hues.Fire.Main.Fade(0)],
    };

    private static SceneObject Orb(SceneObject shot, Hues colours, float size)
    {
        shot.AddPart("figure").Solid(Props.Orb(colours), 0.7f * size, material: EffectKit.Bright);
        // The wide trail in the main colour lasts 0.16 seconds and the narrow one in the core
        // colour 0.12, so the bright streak lies within the darker one and ends sooner.
        return shot.Trail(colours.Main, 1.7f * size, 0.16f).Trail(colours.Core, 0.9f * size, 0.12f).Particles(new()
        {
            Rate = 22, Life = 0.3f, Speed = 1.5f, Size = size, Area = new(0.3f, 0.3f, 0.3f), Shape = ParticleShape.Flame, Colours = colours.Sparks,
        });
    }
}
