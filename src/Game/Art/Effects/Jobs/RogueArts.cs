using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thrown daggers, a puddle of poison with a swarm over it, and a cloud that rains it.</summary>
internal sealed class RogueArts() : JobArts([Hues.Poison, Hues.Leaf, Hues.Jade], ParticleShape.Bubble, 7, MostHits)
{
    private const int MostHits = 4;
    private const float PuddleReach = 3.4f, PuddleLies = 1.6f, StingEvery = 0.7f, Stings = 1.4f;
    private const float RainEvery = 0.4f, Rains = 1.6f, RainAside = 3;
    private static readonly Vector3 rainReach = new(16, 22, 16);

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
        float size = PuddleReach * Grown(level);
        var puddle = Shot(new Bullet_ally_plant { duration = PuddleLies }, size, Column(size));
        var slime = new Ramp(colours.Deep.Fade(0.7f), colours.Main.Fade(0.7f), colours.Main, colours.Deep, colours.Deep.Fade(0));
        puddle.RoadRing(slime, size, PuddleLies, inner: 0).Particles(new()
        {
            Rate = 16, Life = 0.6f, Speed = 2.5f, Spread = 10, Area = new(size * 0.6f, 0.1f, size * 0.6f), Size = 0.9f, Shape = ParticleShape.Bubble,
            Sizes = [0.2f, 1, 1.1f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0.6f)],
        }, new(0, 0.3f, 0));
        return Medley(new Act(puddle, Spot.Target), new Act(Swarm(size), Spot.Target));
    }

    protected override Act[] Strike()
    {
        const float CloudSize = 5.6f, CloudHeight = 10.5f, Lift = 0.6f;
        var colours = Hues.Poison;
        var shower = new Skill_Particle { height = CloudHeight, hitrate = RainEvery, emitfinish_time = Rains, destroy_time = Rains + 0.6f };
        var cloud = StrikingPart(shower, new BoxCollider { Size = rainReach, Offset = new(0, -rainReach.Y / 3, 0) });
        cloud.Add(Waiting(new()
        {
            Rate = 110, Life = 0.35f, Speed = 30, Variety = 0.1f, Direction = -Vector3.UnitY, Spread = 7, Area = new(5, 0, 2), Size = 0.55f,
            Stretch = 0.03f, Shape = ParticleShape.Drop, Sizes = [1, 1], Colours = [colours.Main, colours.Core],
        }));
        cloud.AddPart("ground").Add(Waiting(new()
        {
            Rate = 50, Life = 0.35f, Speed = 6, Spread = 60, Area = new(7, 0.2f, 5), Size = 0.7f, Gravity = 20, Shape = ParticleShape.Drop,
            Colours = [colours.Core, colours.Main, colours.Deep.Fade(0)],
        }));
        var heap = cloud.AddPart("heap", new(0, Lift, 0));
        heap.Solid(Props.Cloud(colours), CloudSize);
        var swell = new ClipDraft("swell", Rains + 0.6f)
            .Size("", (0, 0, 0, 0), (0.25f, 1, 1, 1, Ease.OutBack), (Rains, 1.08f, 1, 1), (Rains + 0.4f, 0, 0, 0, Ease.InBack));
        heap.Add(new ClipPlayer(swell.Make()) { Default = "swell" });
        return [new(cloud, Spot.Target) { Beyond = -Skill_Particle.Ahead, MostAside = RainAside }];
    }

    /// <summary>Midges: dark specks, and the glint of their wings.</summary>
    private static SceneObject Swarm(float reach)
    {
        var midges = new ParticleSettings
        {
            Rate = 26, Life = 0.9f, Speed = 3, Sway = 7, Area = new(reach * 0.6f, 1.2f, reach * 0.4f), Size = 0.5f, Shape = ParticleShape.Dot,
            Sizes = [0.5f, 1, 1, 0.3f], Colours = [Hues.Night.Deep],
        };
        return StrikingPart(new Sk_flybug { hitrate = StingEvery, stings = Stings }, Column(reach), hits: new() { gentle = true })
            .Particles(midges, new(0, 2.5f, -1))
            .Particles(midges with { Size = 0.8f, Shape = ParticleShape.Spark, Spin = 900, Colours = [Hues.Poison.Core] }, new(0, 2.5f, -1));
    }
}
