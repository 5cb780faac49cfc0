using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Shards of ice in threes, a crystal that breaks out below the target, at last ice that holds it and bursts, and a road of ice.</summary>
internal sealed class SorceressArts() : JobArts([Hues.Ice, Hues.Sky, Hues.Frost], ParticleShape.Flake, 6, MostHits)
{
    private const int MostHits = 4, Spikes = 10, PrisonFromLevel = 5;
    /// <summary>Degrees of drum to the first spike, and from each to the next.</summary>
    private const int FirstSpike = 5, SpikeSpan = 3;
    private const float SpikeEvery = 0.07f, SpikeStands = 0.9f, SpikeReach = 8;
    private const float CrystalReach = 3.2f, Holds = 1.1f, ShatterReach = 6;

    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level) * 1.25f;
        var shot = Shot(new Bullet_ally(), size);
        shot.AddPart("shard").Solid(Props.Crystal(colours, level < 3 ? 0 : 3), size).Spin(500, 'z');
        if (IsFiner(level))
            foreach (int side in (int[])[-1, 1]) shot.Solid(Props.Crystal(colours, 0), 0.45f * size, new(1.1f * side * size, 0, -0.7f));
        shot.Trail(colours.Main.Fade(0.85f), size * 0.95f, 0.15f);
        return level > 2 ? shot.Particles(Motes(level)) : shot;
    }

    public override SceneObject Burst(int level) => level >= PrisonFromLevel ? Medley(new Act(Prison(level), Spot.Target)) : Crystal(level);

    protected override Act[] Strike()
    {
        var road = new SceneObject("road of ice").RoadRing(Hues.Ice.Edge, 10, 0.6f);
        road.Add(new Skill_Summon_Ground
        {
            target = Spike, delay = SpikeEvery, amount = Spikes, startPosZ = FirstSpike, span = SpikeSpan, grow = true, startScale = new(0.3f),
        });
        return [new(road, Spot.Aimed)];
    }

    private SceneObject Crystal(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var ice = new SceneObject("ice");
        ice.Add(new Bullet_ally_ice { duration = 0.9f, startPosZ = 12 });
        StrikingPart(null, Column(CrystalReach * size), ice, new() { hitHigh = true });
        var growth = new Flare { duration = 0.7f, startScale = new(0.2f, 0, 0.2f), endScale = new(0.8f * size), fadeFrom = 1 };
        ice.Solid(Props.Spike(colours, 5), material: EffectKit.Figures.Copy()).Add(growth);
        return ice.Particles(Splinters(colours, 14)).RoadRing(colours.Edge, 5 * size, 0.4f).Impact(colours, 4);
    }

    /// <summary>A low ring of ice around the target's feet.</summary>
    private SceneObject Prison(int level)
    {
        const int Crystals = 9;
        var colours = HuesOf(level);
        float reach = CrystalReach * Grown(level);
        var prison = StrikingPart(new Sk_chainbreak { holds = Holds }, Column(reach), hits: new() { gentle = true, freezes = true });
        prison.Add(new ParticleSystem { Settings = Motes(level, 0) with { Area = new(reach, 0.5f, reach), Size = 1, Gravity = -8 } });
        StrikingPart(null, Column(ShatterReach), prison, new() { hitHigh = true })
            .Impact(colours, 7, new(0, 2, 0)).Particles(Splinters(colours, 26) with { Area = new(3, 1, 3) }).RoadRing(colours.Edge, ShatterReach, 0.4f);
        var ring = prison.AddPart("ring");
        ring.Add(new Flare { duration = 0.5f, startScale = new(1.4f, 0, 1.4f) });
        for (int i = 0; i < Crystals; i++)
        {
            var turn = Maths.Euler(0, i * 360f / Crystals, 0);
            var crystal = ring.Solid(Props.Spike(colours, 3), 0.45f + i % 3 * 0.08f, Vector3.Transform(new Vector3(0, 0, 0.8f * reach), turn));
            crystal.LocalRotation = turn * Maths.Euler(-18, 0, 0);
        }
        return prison.Sound("chain");
    }

    private static SceneObject Spike()
    {
        var spike = StrikingPart(new Skill_Spike { finishdelay = SpikeStands }, new SphereCollider { Radius = SpikeReach }, hits: new() { hitHigh = true });
        foreach (int side in (int[])[-1, 0, 1]) spike.Solid(Props.Spike(Hues.Ice, 7), side == 0 ? 1.25f : 0.95f, new(3.6f * side, 0, 0));
        return spike.Particles(Splinters(Hues.Ice, 8), new(0, 1, 0));
    }

    private static ParticleSettings Splinters(Hues colours, int count) => new()
    {
        Burst = count, Life = 0.6f, Speed = 13, Spread = 60, Size = 0.9f, Gravity = 26, Spin = 300, Shape = ParticleShape.Shard,
        Sizes = [1, 0.6f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
    };
}
