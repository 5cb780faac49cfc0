using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thrusts that go through a whole row, and a charge along the road.</summary>
internal sealed class LanceKnightArts() : JobArts([Hues.Leaf, Hues.Sky, Hues.Gold], ParticleShape.Spark, 3)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { penetration = true }, 1, new CapsuleCollider { Radius = 0.8f, Height = 6, Axis = 2 });
        Thrust(shot.AddPart("thrust"), HuesOf(level), Grown(level));
        return level > 2 ? shot.Particles(Motes(level)) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("thrusts");
        volley.Add(new BulletEmitter { bullet = () => Spear(level), amount = 3 + level / 2, delay = 0.08f, randomRegenY = 5, plusPosY = 1 });
        return volley;
    }

    private SceneObject Spear(int level)
    {
        var shot = Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 6 }, 1, new CapsuleCollider { Radius = 1.2f, Height = 6, Axis = 2 });
        shot.Solid(Weapons.RecipeOf("spear" + level)!, 1.8f);
        Thrust(shot, HuesOf(level), Grown(level));
        shot.Light(Sheen.Tube(1, HuesOf(level).Fade, 8, 0.5f, 0.1f), 0.7f).Add<Bullet_spear_Dash>();
        return shot;
    }

    protected override SceneObject Strike()
    {
        var colours = Hues.Leaf;
        var strike = StrikingPart(new Skill_Bullet { speed = 46, startPosY = 3 }, new SphereCollider { Radius = 6 }, hitHigh: true);
        strike.Solid(Weapons.RecipeOf("spear6")!, 7, new(0, 0, -2));
        for (int i = 0; i < 3; i++)
            strike.Light(Sheen.Tube(5, new(colours.Core, colours.Core, colours.Main.Fade(0.9f), colours.Deep.Fade(0.7f), colours.Deep.Fade(0)), 16, 0.2f, 2.2f + i * 0.7f, 3.6f + i), 0.8f, new(0, 0, 8 - i * 3.6f)).LocalEuler = new(0, 180, 0);
        return strike.Particles(new() { Rate = 90, Life = 0.5f, Speed = 12, Spread = 70, Size = 1.8f, Shape = ParticleShape.Smoke, Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)] }, new(0, -2.4f, 0));
    }

    /// <summary>A spearhead of light with a long tail.</summary>
    private static void Thrust(SceneObject whole, Hues colours, float size) =>
        whole.Light(Sheen.Tube(6 * size, new(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Deep, colours.Main, colours.Core, colours.Main), 8, 0.05f, 0.2f, 0.45f, 0.75f, 0), 1, new(0, 0, -3.5f * size));
}
