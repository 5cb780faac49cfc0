using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Far and fast tracers, rockets, and a beam.</summary>
internal sealed class GunnerArts() : JobArts([Hues.Fire, Hues.Sky, Hues.Violet], ParticleShape.Bolt, 6)
{
    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var shot = Shot(new Bullet_ally { longRange = true, speed = 62 }, 1);
        shot.AddPart("bullet").Light(Sheen.Tube(7 * size, new(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Main, colours.Core, colours.Core), 8, 0.04f, 0.16f, 0.32f, 0.36f, 0), 1, new(0, 0, -5.5f * size));
        return shot.Impact(colours, 2.4f * size);
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("rockets");
        volley.Add(new BulletEmitter { bullet = () => Rocket(level), amount = 3 + level / 2, delay = 0.06f, randomPosX = 5, plusPosY = 4, randomTargetInside = true });
        return volley;
    }

    private SceneObject Rocket(int level)
    {
        var colours = HuesOf(level);
        var rocket = Shot(new Bullet_ally_missile { explode = true, speed = 52 }, 1.4f);
        var figure = rocket.AddPart("figure");
        figure.Add(new RotationAxis { axisZ = true });
        figure.Solid(Props.Arrow(colours), 1.7f);
        return rocket.Trail(colours.Main, 1.1f, 0.25f)
            .Particles(new() { Rate = 34, Life = 0.5f, Speed = 1, Size = 1.1f, Shape = ParticleShape.Smoke, Sizes = [0.4f, 1], Colours = [colours.Core, Hues.Sand.Core.Fade(0.7f), Hues.Sand.Core.Fade(0)] }, new(0, 0, -2));
    }

    protected override SceneObject Strike()
    {
        var colours = Hues.Sky;
        var beam = StrikingPart(new Skill_Beam(), new BoxCollider { Size = new(6, 8, 46), Offset = new(0, -3, 24) });
        var light = beam.AddPart("light");
        // Down along the curve of the road.
        light.LocalEuler = new(14, 0, 0);
        for (int i = 0; i < 3; i++)
        {
            var colour = i switch { 0 => colours.Deep, 1 => colours.Main, _ => colours.Core };
            float wide = 2.8f - 0.8f * i;
            light.Light(Sheen.Tube(42, new(colour, colour, colour.Fade(0)), 18, 0.4f * wide, wide, wide, wide), 0.9f, order: i);
        }
        var rush = light.Light(Sheen.Tube(42, new(colours.Core, colours.Core, colours.Core.Fade(0)), 18, 0.9f, 2.4f, 2.4f, 2.4f), 0.9f);
        var surface = rush.GetComponent<MeshRenderer>()!;
        surface.Material = surface.Material.Copy();
        (surface.Material.Texture, surface.Material.Order) = (Flipbooks.Streaks, 3);
        rush.Add(new Ef_ani_UV { isVertical = true, aniSpeed = -3 });
        return beam
            .Particles(new() { Rate = 90, Duration = 1.5f, Life = 0.4f, Speed = 40, Direction = new(0, -0.16f, 1), Spread = 5, Area = new(2.4f, 2.4f, 1), Size = 0.8f, Stretch = 0.06f, Shape = ParticleShape.Streak, Order = 3, Colours = [colours.Core, colours.Main.Fade(0)] })
            .Particles(new() { Rate = 14, Duration = 1.5f, Life = 0.12f, Speed = 0, Size = 5, Shape = ParticleShape.Burst, Order = 3, Colours = [colours.Core, colours.Main] });
    }
}
