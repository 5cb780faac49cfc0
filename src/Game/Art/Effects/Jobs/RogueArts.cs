using System.Numerics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thrown daggers, a puddle of poison, and a cloud that rains it.</summary>
internal sealed class RogueArts() : JobArts([Hues.Poison, Hues.Leaf, Hues.Venom], ParticleShape.Bubble, 7)
{
    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        var shot = Shot(new Bullet_ally(), 1.7f);
        shot.AddPart("throw").Solid(Weapons.RecipeOf("dagger" + level)!, 2.2f, new(0, 0, -0.8f));
        shot.Trail(colours.Main, 0.9f * Grown(level), 0.2f);
        return shot.Particles(Motes(level, 6) with { Shape = ParticleShape.Drop, Gravity = 14, Size = 0.5f });
    }

    public override SceneObject Burst(int level)
    {
        var colours = HuesOf(level);
        float size = 3.4f * Grown(level);
        var puddle = Shot(new Bullet_ally_plant { duration = 1.6f, startPosZ = 15 }, size);
        puddle.Light(Sheen.Ring(0, 1, new(colours.Deep.Fade(0.8f), colours.Main.Fade(0.9f), colours.Main, colours.Core, colours.Deep, colours.Deep.Fade(0))), new Battle.Effects.Flare { duration = 1.6f, endScale = new(size), fadeFrom = 0.8f }, 1, new(0, 0.25f, 0));
        return puddle
            .Particles(new() { Rate = 26, Life = 0.6f, Speed = 2.5f, Spread = 10, Area = new(size * 0.6f, 0.1f, size * 0.6f), Size = 1, Shape = ParticleShape.Bubble, Sizes = [0.2f, 1, 1.1f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0.6f)] }, new(0, 0.3f, 0))
            .Particles(new() { Burst = 12, Life = 0.5f, Speed = 10, Spread = 60, Size = 0.9f, Gravity = 26, Shape = ParticleShape.Drop, Colours = [colours.Core, colours.Main, colours.Deep.Fade(0)] });
    }

    protected override SceneObject Strike()
    {
        var cloud = StrikingPart(null, new BoxCollider { Size = new(18, 20, 16), Offset = new(0, -9, 0) });
        cloud.Add(new Skill_Particle { emitfinish_time = 1.3f, destroy_time = 2.4f, movespeed = 6 });
        cloud.Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Rate = 130, Life = 0.42f, Speed = 38, Direction = -Vector3.UnitY, Spread = 3, Area = new(7, 0.5f, 6), Size = 0.8f, Stretch = 0.02f, Shape = ParticleShape.Drop, Sizes = [1, 1], Colours = [Hues.Poison.Core, Hues.Poison.Main] } });
        var ground = cloud.AddPart("ground");
        ground.Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Rate = 60, Life = 0.4f, Speed = 6, Spread = 60, Area = new(8, 0.2f, 7), Size = 0.9f, Gravity = 20, Shape = ParticleShape.Drop, Colours = [Hues.Poison.Core, Hues.Poison.Main, Hues.Poison.Deep.Fade(0)] } });
        return cloud
            .Particles(Puffs(Hues.Poison.Deep, 4.4f, 0), new(0, -5.6f, 0)).Particles(Puffs(Hues.Poison.Main, 3.8f, 1), new(0, -5, 0)).Particles(Puffs(Hues.Poison.Core, 2.2f, 2), new(-0.8f, -4, 0));
    }

    private static ParticleSettings Puffs(Engine.Modelling.Colour colour, float size, int order) => new()
    {
        Rate = 46, Duration = 1.3f, Life = 0.9f, Speed = 1, Area = new(6.5f, 0.7f, 4), Size = size, Shape = ParticleShape.Dot, Sizes = [0.3f, 1, 0.9f, 0.2f], Order = order, Colours = [colour, colour],
    };
}
