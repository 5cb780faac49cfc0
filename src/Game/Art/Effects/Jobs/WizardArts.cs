using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Balls of fire that burst, falling sparks, and a meteor that brings smaller ones and sets the road on fire.</summary>
internal sealed class WizardArts() : JobArts([Hues.Violet, Hues.Fire, Hues.Jade], ParticleShape.Flame, 5, MostHits)
{
    private const int MostHits = 60, SmallMeteors = 6, Sparks = 4;
    private const float FallSpeed = 50, Lands = Skill_Drop.Height / FallSpeed;
    private const float FireReach = 6.5f, BurnEvery = 0.08f, Burns = 3.6f, DiesDown = 0.6f;
    private const float SmallReach = 3.5f, SmallEvery = 0.22f, SmallSlope = 2.5f, SmallSpeed = 20, SmallWay = 10, SmallScatter = 4;

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { explode = true, speed = 40 }, 1.6f * Grown(level));
        Orb(shot, HuesOf(level), 1.1f * Grown(level));
        return shot;
    }

    public override SceneObject Burst(int level) => Volley(new()
    {
        bullet = () => Spark(level), amount = Sparks, delay = 0.1f, randomPosX = 6, plusPosY = 3, randomTargetRange = true, aimSpread = Fan,
    });

    protected override Act[] Strike()
    {
        var small = Enumerable.Range(0, SmallMeteors).Select(i => new Act(SmallMeteor(), Spot.Target)
        {
            Delay = Lands + i * SmallEvery,
            Offset = new(SmallScatter * MathF.Sin(i * 2.4f + 1), SmallWay * SmallSlope, SmallScatter / 2 * MathF.Cos(i * 2.4f) - SmallWay),
        });
        return [new(GreatMeteor()), new(Fire(), Spot.Target) { Delay = Lands }, new(Crater(), Spot.Target) { Delay = Lands }, .. small];
    }

    private SceneObject Spark(int level)
    {
        var shot = Shot(new Bullet_homing { drop = true, explode = true, aimed = true }, 1.4f);
        Orb(shot, HuesOf(level), 0.8f * Grown(level));
        return shot;
    }

    private static SceneObject GreatMeteor()
    {
        var strike = new SceneObject("meteor");
        var rock = Rock(strike, 3.4f);
        var fire = strike.AddPart("fire", new(0, 3, 0)).Add(Waiting(Flames(2.2f) with { Rate = 60, Area = new(2, 1, 2) }));
        var blast = strike.AddPart("blast").Impact(Hues.Fire, 11, new(0, 2, 0)).Rubble(16, 22).RoadRing(Hues.Fire.Edge, 10, 0.5f);
        strike.Add(new Skill_Drop { core = rock, pt_fire = fire, blast = blast, posZ = 19, speed = FallSpeed });
        return strike;
    }

    private static SceneObject SmallMeteor()
    {
        var meteor = StrikingPart(new Sk_meteo { speed = SmallSpeed, slope = SmallSlope, lies = 0.6f }, Column(SmallReach), hits: new() { gentle = true });
        Rock(meteor, 1.1f);
        meteor.AddPart("landing").Impact(Hues.Fire, 4, new(0, 1, 0)).Rubble(4, 12);
        return meteor;
    }

    /// <summary>A meteor with its blaze above it.</summary>
    private static SceneObject Rock(SceneObject whole, float size)
    {
        var rock = whole.AddPart("rock");
        rock.Solid(Props.Crust, size).Spin(200);
        rock.Glow(size);
        var blaze = new Ramp(Hues.Fire.Core.Fade(0), Hues.Gold.Main.Fade(0.7f), Hues.Fire.Main.Fade(0.4f), Hues.Fire.Main.Fade(0));
        rock.Light(Sheen.Tube(4.5f * size, blaze, 14, 1.05f * size, size, 0.6f * size, 0.1f), 0.85f).LocalEuler = new(-90, 0, 0);
        return rock;
    }

    /// <summary>Low flames, so that what stands in them is still seen.</summary>
    private static SceneObject Fire()
    {
        var burning = new Snake_base { startdelay = 0.1f, hitrate = BurnEvery, burns = Burns, stays = Burns + DiesDown };
        var fire = StrikingPart(burning, Column(FireReach), hits: new() { gentle = true });
        fire.Add(new ParticleSystem { Settings = Flames(2.4f) with { Rate = 80, Area = new(FireReach * 0.75f, 0, FireReach * 0.65f) } });
        var embers = new Ramp(Hues.Gold.Main.Fade(0.7f), Hues.Fire.Main.Fade(0.6f), Hues.Fire.Deep.Fade(0.5f), Hues.Fire.Deep.Fade(0));
        fire.Light(Sheen.Ring(0, FireReach, embers), 0.8f, new(0, 0.1f, 0), order: -1).LocalScale = new(FireReach);
        return fire;
    }

    /// <summary>It smokes when the fire is over.</summary>
    private static SceneObject Crater()
    {
        var crater = new SceneObject("crater").Cracks(5.5f, Burns + 3);
        crater.Add(new Particle_Emit { show_time = Burns - 0.5f, emitfinish_time = Burns + 1.5f, destroy_time = Burns + 3 });
        crater.Add(Waiting(new()
        {
            Rate = 7, Life = 1.3f, Speed = 3.5f, Spread = 12, Area = new(2, 0, 1.5f), Size = 2, Sway = 1, Shape = ParticleShape.Smoke,
            Sizes = [0.4f, 1, 1.3f], Colours = [Hues.Night.Core.Fade(0.5f), Hues.Night.Core.Fade(0.3f), Hues.Night.Core.Fade(0)],
        }));
        return crater;
    }

    private static ParticleSettings Flames(float size) => new()
    {
        Life = 0.45f, Speed = 4, Spread = 12, Size = size, Shape = ParticleShape.Flame, IsTurned = false, Sizes = [0.5f, 1, 0.2f],
        Colours = [Hues.Fire.Core, Hues.Gold.Main, Hues.Fire.Main, Hues.Fire.Main.Fade(0)],
    };

    private static void Orb(SceneObject shot, Hues colours, float size)
    {
        shot.AddPart("orb").Solid(Props.Orb(colours), 0.7f * size, material: EffectKit.Bright);
        shot.Trail(colours.Main, 1.7f * size, 0.16f).Trail(colours.Core, 0.9f * size, 0.12f).Particles(new()
        {
            Rate = 22, Life = 0.3f, Speed = 1.5f, Size = size, Area = new(0.3f, 0.3f, 0.3f), Shape = ParticleShape.Flame,
            Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
        });
    }
}
