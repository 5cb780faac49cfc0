using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Arrows that fly far, in an arch, or as rain.</summary>
internal sealed class ArcherArts() : JobArts([Hues.Leaf, Hues.Gold, Hues.Sky], ParticleShape.Leaf, 3, MostHits)
{
    private const int MostHits = 28;
    private const float RainEvery = 0.06f, Rains = 1.9f, RainAside = 2;
    private static readonly Vector3 rainReach = new(18, 22, 18);

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { longRange = true, speed = 52 }, 1.1f);
        shot.AddPart("arrow").Solid(Props.Arrow(HuesOf(level)), 1.5f * Grown(level));
        if (IsFiner(level)) shot.AddPart("twin", new(0.7f, 0, -0.8f)).Solid(Props.Arrow(HuesOf(level)), Grown(level));
        shot.Trail(HuesOf(level).Main, 0.5f * Grown(level), 0.22f);
        return level > 2 ? shot.Particles(Motes(level, 0)) : shot;
    }

    public override SceneObject Burst(int level) =>
        Volley(new() { bullet = () => Arrow(level), amount = 5 + level / 2, delay = 0.05f, arrange = true, plusPosY = -2, aimSpread = 2 * Fan });

    protected override Act[] Strike()
    {
        const int Arrows = 44;
        var shower = new Skill_Particle { hitrate = RainEvery, emitfinish_time = Rains, destroy_time = Rains + 1 };
        var rain = StrikingPart(shower, new BoxCollider { Size = rainReach, Offset = new(0, -rainReach.Y / 3, 0) }, hits: new() { gentle = true });
        var ground = rain.AddPart("ground");
        ground.Add(Waiting(new()
        {
            Rate = 24, Life = 0.15f, Speed = 0, Area = new(7, 0.2f, 5), Size = 1.8f, Shape = ParticleShape.Burst, Colours = [Hues.Gold.Core, Hues.Gold.Main],
        }));
        for (int i = 0; i < Arrows; i++)
        {
            // Evenly over the patch, and in no order that the eye would follow.
            float x = (i * 0.618f % 1 - 0.5f) * (rainReach.X - 3), z = (i * 0.382f * 0.7f % 1 - 0.65f) * (rainReach.Z - 4);
            var arrow = ground.AddPart("arrow", new(x, -z * z / (2 * Drum.Radius), z));
            arrow.LocalEuler = new(80 + i * 7 % 14, 0, 0);
            arrow.Rotate(0, x * 1.5f + i * 5 % 12 - 6, 0);
            arrow.Add(new Plunge { delay = (Rains - 0.2f) * i / Arrows });
            arrow.AddPart("figure").Solid(Props.Arrow(Hues.Gold), 1.9f, new(0, 0, -1.4f), EffectKit.Bright).Trail(Hues.Gold.Core, 0.45f, 0.1f);
        }
        return [new(rain, Spot.Target) { Beyond = -Skill_Particle.Ahead, MostAside = RainAside }];
    }

    private SceneObject Arrow(int level)
    {
        var shot = Shot(new Bullet_ally_delay { delay = 0.25f, speed = 56 }, 1.3f);
        shot.Solid(Props.Arrow(HuesOf(level)), 1.7f * Grown(level));
        return shot.Trail(HuesOf(level).Main, 0.7f, 0.25f);
    }
}
