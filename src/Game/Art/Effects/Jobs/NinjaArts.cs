using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Knives, stars that bounce off the roadside, and a cut out of the smoke.</summary>
internal sealed class NinjaArts() : JobArts([Hues.Night, Hues.Violet, Hues.Blood], ParticleShape.Smoke, 4)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 54 }, 1.1f);
        shot.AddPart("throw").Solid(Weapons.RecipeOf("knife" + level)!, 1.9f, new(0, 0, -0.7f));
        return shot.Trail(HuesOf(level).Main, 0.6f * Grown(level), 0.16f);
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("stars");
        volley.Add(new BulletEmitter { bullet = () => Star(HuesOf(level), Grown(level)), amount = 3 + level / 2, delay = 0.08f, sideShootAngle = 9 });
        return volley;
    }

    protected override SceneObject Strike()
    {
        var strike = new SceneObject("smoke");
        var slash = strike.AddPart("slash", new(0, 3, 8));
        slash.Add(new Engine.Graphics.MeshRenderer { Mesh = Sheen.Sickle(13, 4, 200, Hues.Violet.Edge, 1), Material = Sheen.Material(0.95f) });
        strike.AddPart("smoke").Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Burst = 22, Life = 0.8f, Speed = 7, Size = 3, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.1f], Colours = [Hues.Night.Core, Hues.Night.Main, Hues.Night.Main.Fade(0)] } });
        strike.Add(new Skill_Ninja { bullet1 = Volley(9, 0), bullet2 = Volley(-5, 6) });
        return strike;

        BulletEmitter Volley(int angle, int aside) => strike.AddPart("volley")
            .Add(new BulletEmitter { bullet = () => Star(Hues.Violet, 1.4f), amount = 8, delay = 0.05f, sideShootAngle = angle, randomPosX = aside });
    }

    private static SceneObject Star(Hues colours, float size)
    {
        var shot = Shot(new Bullet_ally_reflect { penetration = true, scaleSpeed = 9, speed = 46 }, 1.4f * size);
        shot.Solid(Props.Star(colours), 1.5f * size).Spin(1400, 'y');
        return shot.Trail(colours.Main, 1.2f * size, 0.16f);
    }
}
