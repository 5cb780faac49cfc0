using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Knives, stars that bounce off the roadside, and a cut out of the smoke that leaves two blades hunting.</summary>
internal sealed class NinjaArts() : JobArts([Hues.Night, Hues.Violet, Hues.Jade], ParticleShape.Smoke, 4, MostHits)
{
    private const int MostHits = 28, StarsInVolley = 8, Hunts = 12;
    private const float HuntFrom = 1.2f, HuntReach = 40, HuntSpeed = 75, HunterReach = 1.5f;

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 54 }, 1.1f);
        shot.AddPart("throw").Solid(Weapons.RecipeOf("knife" + level)!, 1.9f, new(0, 0, -0.7f));
        return shot.Trail(HuesOf(level).Main, 0.6f * Grown(level), 0.16f);
    }

    public override SceneObject Burst(int level) =>
        Volley(new() { bullet = () => Star(HuesOf(level), Grown(level)), amount = 3 + level / 2, delay = 0.08f, sideShootAngle = 9 });

    protected override Act[] Strike()
    {
        var strike = new SceneObject("smoke");
        var slash = strike.Picture(Sheen.Sickle(11, 4, 200, Hues.Violet.Edge, 1), Flipbooks.Sweep);
        (slash.LocalPosition, slash.LocalEuler) = (new(0, 3, 6), new(0, 0, 8));
        strike.AddPart("smoke", new(0, 2, -2)).Add(Waiting(new()
        {
            Burst = 14, Life = 0.6f, Speed = 5, Size = 2.6f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.1f],
            Colours = [Hues.Night.Core, Hues.Night.Main, Hues.Night.Main.Fade(0)],
        }));
        strike.Add(new Skill_Ninja { bullet1 = Stars(9, 0), bullet2 = Stars(-5, 6) });
        var hunters = new SpiritSword2 { sword = Hunter, height = 6, launches = Hunts, patience = 0 };
        return [new(strike), new(Holder(hunters, HuntReach)) { Delay = HuntFrom }];

        BulletEmitter Stars(int angle, int aside) => strike.AddPart("volley").Add(new BulletEmitter
        {
            bullet = () => Star(Hues.Violet, 1.1f), amount = StarsInVolley, delay = 0.05f, sideShootAngle = angle, randomPosX = aside, aimSpread = 1.5f * Fan,
        });
    }

    private static SceneObject Hunter()
    {
        var blade = Hunter(new SpiritSword_p2 { speed = 30, huntSpeed = HuntSpeed }, HunterReach);
        blade.Solid(Props.LongSword(Hues.Violet), 3.2f, new(0, 0, -1.4f), EffectKit.Bright);
        return blade.Trail(Hues.Violet.Main, 0.8f, 0.2f);
    }

    private static SceneObject Star(Hues colours, float size)
    {
        var shot = Shot(new Bullet_ally_reflect { penetration = true, scaleSpeed = 9, speed = 46 }, 1.4f * size);
        shot.Solid(Props.Star(colours), 1.5f * size).Spin(1400, 'y');
        return shot.Trail(colours.Main, 1.2f * size, 0.16f);
    }
}
