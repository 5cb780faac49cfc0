using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Shards of ice in threes, a crystal that breaks out below the target, and a road of ice.</summary>
internal sealed class SorceressArts() : JobArts([Hues.Ice, Hues.Sky, Hues.Frost], ParticleShape.Flake, 6)
{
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

    public override SceneObject Burst(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var ice = new SceneObject("ice");
        ice.Add(new Bullet_ally_ice { duration = 0.9f, startPosZ = 12 });
        ice.Particles(new() { Burst = 16, Life = 0.6f, Speed = 9, Size = 0.8f, Gravity = 16, Spin = 300, Shape = ParticleShape.Shard, Sizes = [1, 0.6f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0)] });
        ice.Particles(new() { Burst = 12, Life = 0.7f, Speed = 5, Spread = 90, Size = 1.5f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [colours.Core.Fade(0.9f), colours.Main.Fade(0.5f), colours.Main.Fade(0)] });
        StrikingPart(null, new SphereCollider { Radius = 3.2f * size }, ice, hitHigh: true);
        var spikes = ice.AddPart("spikes", new(0, -2.5f, 0));
        spikes.Solid(Props.Spike(colours, 5), size, material: Kit.Figures.Copy()).Add(new Flare { duration = 0.85f, startScale = new(0.2f, 0, 0.2f), endScale = new(size), fadeFrom = 1 });
        ice.Light(Sheen.Ring(0.5f, 5 * size, colours.Edge), new Flare { duration = 0.4f, endScale = new(5 * size) }, 0.9f, new(0, -2, 0));
        return ice.Impact(colours, 5);
    }

    protected override SceneObject Strike()
    {
        var strike = new SceneObject("road of ice");
        strike.Add(new Skill_Summon_Ground { target = Spike, delay = 0.09f, amount = 9, startPosZ = 5, span = 3, grow = true, startScale = new(0.42f) });
        return strike.Light(Sheen.Ring(0.6f, 16, Hues.Ice.Edge), new Flare { duration = 0.6f, endScale = new(16) }, 0.8f, new(0, 0.4f, 2)).Parent!;
    }

    private static SceneObject Spike()
    {
        var spike = StrikingPart(new Skill_Spike { finishdelay = 1.6f }, new SphereCollider { Radius = 4.5f, Offset = new(0, 2, 0) }, hitHigh: true);
        spike.Solid(Props.Spike(Hues.Ice, 7), 1.2f);
        return spike
            .Particles(new() { Burst = 10, Life = 0.7f, Speed = 13, Spread = 60, Size = 0.9f, Gravity = 26, Spin = 300, Shape = ParticleShape.Shard, Sizes = [1, 0.6f], Colours = [Hues.Ice.Core, Hues.Ice.Main, Hues.Ice.Main.Fade(0)] }, new(0, 1, 0))
            .Particles(new() { Burst = 7, Life = 0.8f, Speed = 6, Spread = 80, Size = 2.4f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Ice.Core.Fade(0.9f), Hues.Ice.Core.Fade(0)] }, new(0, 0.6f, 0));
    }
}
