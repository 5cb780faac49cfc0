using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Balls of fire that burst, falling sparks, and a meteor.</summary>
internal sealed class WizardArts() : JobArts([Hues.Violet, Hues.Fire, Hues.Rose], ParticleShape.Flame, 5)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { explode = true, speed = 40 }, 1.6f * Grown(level));
        Orb(shot, HuesOf(level), 1.1f * Grown(level));
        return shot;
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("sparks");
        volley.Add(new BulletEmitter { bullet = () => Spark(level), amount = 4 + level / 2, delay = 0.07f, randomPosX = 6, plusPosY = 3, randomTargetRange = true });
        return volley;
    }

    private SceneObject Spark(int level)
    {
        var shot = Shot(new Bullet_homing { drop = true, explode = true }, 1.4f);
        Orb(shot, HuesOf(level), 0.8f * Grown(level));
        return shot;
    }

    protected override SceneObject Strike()
    {
        var strike = new SceneObject("meteor");
        var rock = strike.AddPart("rock");
        rock.Solid(Props.Rock(Hues.Ember), 3.2f).Spin(260);
        rock.Light(Sheen.Tube(15, new(Hues.Fire.Core, Hues.Fire.Main, Hues.Fire.Main.Fade(0.8f), Hues.Ember.Deep.Fade(0)), 16, 3.4f, 4, 2.6f, 0.4f), 0.85f).LocalEuler = new(-90, 0, 0);
        var fire = strike.AddPart("fire").Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Rate = 80, Life = 0.6f, Speed = 5, Area = new(2, 2, 2), Size = 2.6f, Shape = ParticleShape.Flame, Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Deep.Fade(0)] } });
        var blast = strike.AddPart("blast").Impact(Hues.Fire, 12, new(0, 2, 0))
            .Particles(new() { Burst = 24, Life = 0.8f, Speed = 18, Spread = 80, Size = 3.6f, Drag = 0.985f, Shape = ParticleShape.Smoke, Sizes = [0.6f, 1, 0.4f], Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Main, Hues.Night.Main.Fade(0.3f)] })
            .Particles(new() { Burst = 18, Life = 0.9f, Speed = 24, Spread = 60, Size = 1.3f, Gravity = 34, Spin = 400, Shape = ParticleShape.Shard, Colours = [Hues.Fire.Main, Hues.Ember.Deep, Hues.Ember.Deep] });
        blast.Light(Sheen.Ring(0.6f, 14, Hues.Fire.Edge), new Flare { duration = 0.5f, endScale = new(14) }, 0.9f, new(0, 0.5f, 0));
        strike.Add(new Skill_Drop { core = rock, pt_fire = fire, blast = blast, posZ = 16, speed = 62 });
        return strike;
    }

    private void Orb(SceneObject shot, Hues colours, float size)
    {
        shot.AddPart("orb").Solid(Props.Rock(colours), 0.75f * size, material: Kit.Bright).Spin(500);
        shot.Trail(colours.Main, 1.9f * size, 0.2f).Trail(colours.Core, 0.9f * size, 0.14f)
            .Particles(new() { Rate = 30, Life = 0.35f, Speed = 1.5f, Size = 1.2f * size, Area = new(0.3f, 0.3f, 0.3f), Shape = ParticleShape.Flame, Sizes = [1, 0.2f], Colours = [colours.Core, colours.Main, colours.Deep.Fade(0)] });
    }
}
