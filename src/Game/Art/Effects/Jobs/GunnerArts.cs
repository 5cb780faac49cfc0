using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Far and fast tracers, rockets, at last a whole gun of fireworks, and a beam of daylight.</summary>
internal sealed class GunnerArts() : JobArts([Hues.Fire, Hues.Sky, Hues.Violet], ParticleShape.Bolt, 6, MostHits)
{
    private const int MostHits = 4, GunFromLevel = 5;
    private const float BeamEvery = 0.42f, GunEvery = 0.4f, GunFiresUntil = 2.9f;
    private const float Range = 46, BeamWidth = 6, GunWidth = 3;
    /// <summary>Degrees by which a straight line dips to follow the curve of the road.</summary>
    private const float Dip = 9;

    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var shot = Shot(new Bullet_ally { longRange = true, speed = 62 }, 1);
        shot.AddPart("bullet").Light(Sheen.Tube(7 * size, new(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Main, colours.Core, colours.Core), 8, 0.04f, 0.16f, 0.32f, 0.36f, 0), 1, new(0, 0, -5.5f * size));
        return shot.Impact(colours, 2.4f * size);
    }

    public override SceneObject Burst(int level) => level >= GunFromLevel
        ? Medley(new Act(Gun(HuesOf(level)), Spot.Aimed) { Beyond = 3 })
        : Volley(new() { bullet = () => Rocket(level), amount = 3 + level / 2, delay = 0.06f, randomPosX = 5, plusPosY = 4, randomTargetInside = true });

    protected override Act[] Strike()
    {
        var colours = Hues.Gold;
        var beam = StrikingPart(new Skill_Beam { hitrate = BeamEvery }, Lane(BeamWidth));
        var light = beam.AddPart("light", new(0, 0.4f, 2));
        light.LocalEuler = new(Dip, 0, 0);
        foreach (var (colour, wide, order) in new[] { (colours.Main.Fade(0.55f), 2, 0), (colours.Core, 1.1f, 1) })
            light.Light(Sheen.Tube(Range, new(colour, colour, colour, colour.Fade(0)), 18, 0.3f * wide, wide, wide, wide), 0.9f, order: order);
        var rush = Sheen.Tube(Range, new(colours.Core, colours.Core, colours.Core.Fade(0)), 18, 0.6f, 1.7f, 1.7f, 1.7f);
        light.Picture(rush, Flipbooks.Streaks, order: 2).Add(new Ef_ani_UV { isVertical = true, aniSpeed = -3 });
        light.Particles(new()
        {
            Rate = 70, Duration = 1.5f, Life = 0.4f, Speed = 50, Direction = Vector3.UnitZ, Spread = 5, Area = new(2, 2, 1), Size = 0.7f, Stretch = 0.06f,
            Shape = ParticleShape.Streak, Order = 3, Colours = [colours.Core, colours.Main.Fade(0)],
        });
        light.Particles(new()
        {
            Rate = 14, Duration = 1.5f, Life = 0.12f, Speed = 0, Size = 4, Shape = ParticleShape.Burst, Order = 3, Colours = [colours.Core, colours.Main],
        });
        return [new(beam, Spot.Aimed)];
    }

    private SceneObject Rocket(int level)
    {
        var colours = HuesOf(level);
        var rocket = Shot(new Bullet_ally_missile { explode = true, speed = 52 }, 1.4f);
        var figure = rocket.AddPart("figure");
        figure.Add(new RotationAxis { axisZ = true });
        figure.Solid(Props.Rocket(colours), 1.25f);
        return rocket.Trail(colours.Main, 0.8f, 0.2f).Particles(new()
        {
            Rate = 30, Life = 0.25f, Speed = 5, Direction = -Vector3.UnitZ, Spread = 25, Size = 0.8f, Shape = ParticleShape.Spark,
            Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Gold.Main.Fade(0)],
        }, new(0, 0, -1.5f));
    }

    private static SceneObject Gun(Hues colours)
    {
        var gun = StrikingPart(null, Lane(GunWidth));
        var figure = gun.Solid(Props.Carriage);
        figure.Name = "figure";
        var barrels = figure.Solid(Props.Barrels(colours), 1, new(0, 1.8f, 0));
        barrels.Name = "barrels";
        gun.Add(new ClipPlayer(
            new ClipDraft("creat", 0.5f).Size("figure", (0, 0, 0, 0), (0.35f, 1, 1, 1, Ease.OutBack)).Make(),
            new ClipDraft("shoot", 0.2f, loops: true).Turn("figure/barrels", t => new Vector3(0, 0, 600 * t))
                .Move("figure", (0, 0, 0, 0), (0.04f, 0, 0, -0.25f)).Make(),
            new ClipDraft("destroy", 0.6f).Size("figure", (0, 1, 1, 1), (0.35f, 0, 0, 0, Ease.InBack)).Make()));
        gun.Add(new Sk_machinegun { beam1 = Muzzle(-1, colours), beam2 = Muzzle(1, Hues.Gold), hitrate = GunEvery, firesUntil = GunFiresUntil });
        return gun;

        ParticleSystem Muzzle(int side, Hues sparks)
        {
            var muzzle = gun.AddPart("muzzle", new(0.4f * side, 1.9f, 2));
            muzzle.LocalEuler = new(Dip, 0, 0);
            return muzzle.Add(Waiting(new()
            {
                Rate = 9, Life = 0.5f, Speed = 75, Variety = 0.1f, Direction = Vector3.UnitZ, Spread = 1.5f, Size = 1.3f, Stretch = 0.05f,
                Shape = ParticleShape.Spark, Sizes = [1, 1], Colours = [sparks.Core, sparks.Main, sparks.Main],
            }));
        }
    }

    /// <summary>All that stands in a line, down to where the road has curved away.</summary>
    private static BoxCollider Lane(float width) => new() { Size = new(width, 18, Range), Offset = new(0, -4, Range / 2) };
}
