using System.Numerics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Arrows that fly far, in an arch, or as rain.</summary>
internal sealed class ArcherArts() : JobArts([Hues.Leaf, Hues.Gold, Hues.Rose], ParticleShape.Leaf, 3)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { longRange = true, speed = 52 }, 1.1f);
        shot.AddPart("arrow").Solid(Props.Arrow(HuesOf(level)), 1.5f * Grown(level));
        if (IsFiner(level)) shot.AddPart("twin", new(0.7f, 0, -0.8f)).Solid(Props.Arrow(HuesOf(level)), Grown(level));
        shot.Trail(HuesOf(level).Main, 0.5f * Grown(level), 0.22f);
        return level > 2 ? shot.Particles(Motes(level, 0)) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("arch");
        volley.Add(new BulletEmitter { bullet = () => Arrow(level), amount = 5 + level / 2, delay = 0.05f, arrange = true, plusPosY = -2 });
        return volley;
    }

    private SceneObject Arrow(int level)
    {
        var shot = Shot(new Bullet_ally_delay { delay = 0.25f, speed = 56 }, 1.3f);
        shot.Solid(Props.Arrow(HuesOf(level)), 1.7f * Grown(level));
        return shot.Trail(HuesOf(level).Main, 0.7f, 0.25f);
    }

    protected override SceneObject Strike()
    {
        var rain = StrikingPart(null, new BoxCollider { Size = new(18, 20, 18), Offset = new(0, -9, 0) });
        rain.Add(new Skill_Particle { emitfinish_time = 1.2f, destroy_time = 2, movespeed = 8 });
        rain.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new() { Rate = 110, Life = 0.5f, Speed = 40, Direction = new(0, -1, 0.25f), Spread = 2, Area = new(8, 2, 8), Size = 3.6f, Variety = 0.1f, Stretch = 0.01f, Shape = ParticleShape.Arrow, Sizes = [1, 1], Colours = [Hues.Leaf.Deep, Hues.Leaf.Deep] },
        });
        var ground = rain.AddPart("ground");
        ground.Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Rate = 40, Life = 0.18f, Speed = 0, Area = new(8, 0.2f, 8), Size = 3, Shape = ParticleShape.Burst, Colours = [Hues.Leaf.Core, Hues.Leaf.Main] } });
        return rain.Particles(new() { Rate = 40, Duration = 1.2f, Life = 1, Speed = 4, Area = new(8, 1, 8), Size = 1, Gravity = 9, Spin = 300, Sway = 3, Shape = ParticleShape.Leaf, Sizes = [1, 0.8f], Colours = [Hues.Leaf.Main, Hues.Leaf.Deep.Fade(0)] });
    }
}
