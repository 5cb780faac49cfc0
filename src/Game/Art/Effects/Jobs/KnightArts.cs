using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Sickles of light, the thrown shield, and swords out of the sky.</summary>
internal sealed class KnightArts() : JobArts([Hues.Steel, Hues.Sky, Hues.Gold], ParticleShape.Star, 5)
{
    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level) * 1.15f;
        var shot = Shot(new Bullet_ally(), 2 * size);
        var blow = shot.AddPart("blow");
        blow.Solid(Props.Sickle(colours), size, material: Kit.Bright);
        blow.Light(Sheen.Sickle(3 * size, 2.2f * size, 190, new(colours.Main.Fade(0), colours.Main.Fade(0.3f), colours.Main.Fade(0.8f), colours.Main.Fade(0))), 0.8f, new(0, 0, -0.8f));
        if (IsFiner(level)) blow.Solid(Props.Sickle(colours), 0.7f * size, new(0, 0, -1.7f * size), Kit.Bright);
        return level > 2 ? shot.Particles(Motes(level, 16) with { Area = new(2.2f, 0.3f, 0.2f), Shape = ParticleShape.Spark }) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var colours = HuesOf(level);
        var shield = Shot(new Boomerang(), 2.6f);
        return shield
            .Trail(colours.Main.Fade(0.8f), 1.6f, 0.35f, new(0, 0, 1)).Trail(colours.Core, 0.7f, 0.25f, new(0, 0, -1))
            .Particles(Motes(level, 20) with { Area = new(1, 1, 1) });
    }

    protected override SceneObject Strike()
    {
        var strike = new SceneObject("swords");
        strike.Add(new Skill_Summon_Sky { target = Sword, delay = 0.1f, amount = 7, span = 3, ahead = 16 });
        return strike;
    }

    private static SceneObject Sword()
    {
        var sword = StrikingPart(new Skill_SpikeSKy { finishdelay = 1.5f }, new CapsuleCollider { Radius = 2.6f, Height = 10 }, hitHigh: true);
        var figure = sword.AddPart("sword");
        var blade = figure.Solid(Weapons.RecipeOf("sword5")!, 4.6f, new(0, 3, 0));
        blade.LocalEuler = new(90, 0, 0);
        figure.Light(Sheen.Tube(11, new(Hues.Gold.Main.Fade(0), Hues.Gold.Main.Fade(0.5f), Hues.Gold.Main.Fade(0)), 10, 1, 1.1f, 0.3f), 0.4f, new(0, 5, 0)).LocalEuler = new(90, 0, 0);
        sword.AddPart("landing", new(0, -4.6f, 0)).Impact(Hues.Gold, 6)
            .Particles(new() { Burst = 8, Life = 0.7f, Speed = 13, Spread = 55, Size = 1, Gravity = 30, Spin = 400, Shape = ParticleShape.Shard, Colours = [Hues.Sand.Main, Hues.Sand.Deep, Hues.Sand.Deep] })
            .Light(Sheen.Ring(0.6f, 4.5f, Hues.Gold.Edge), new Flare { duration = 0.35f, endScale = new(4.5f) }, 0.9f, new(0, 0.2f, 0));
        return sword.Trail(Hues.Gold.Main, 1.6f, 0.18f, new(0, 2, 0));
    }
}
