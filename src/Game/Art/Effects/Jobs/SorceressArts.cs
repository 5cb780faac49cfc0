/*
 * Builds ice: thrown crystals, spikes out of the road, a prison around a target and the burst that
 * ends it. Prison and Shatter are separate calls that share no object, so the caller passes the
 * same rank and radius to both if they are to match. Splinters gives the flying shards for
 * Crystal, Shatter and Spike. Most colours come from Style by rank, but Frost and Spike take no
 * rank and use the ice hue.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class SorceressArts
{
    public static JobStyle Style { get; } = new([Hues.Ice, Hues.Sky, Hues.Frost], ParticleShape.Flake, 6);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        float size = rank.Size * 1.25f;
        shot.AddPart("figure").Solid(Props.Crystal(colours, rank.IsPlain ? 0 : 3), size).Spin(500, 'z');
        // The two small crystals are added to the shot and not to the figure, so they do not turn
        // with its spin.
        if (rank.IsFiner)
            foreach (int side in BothSides) shot.Solid(Props.Crystal(colours, 0), 0.45f * size, new(1.1f * side * size, 0, -0.7f));
        shot.Trail(colours.Main.Fade(0.85f), size * 0.95f, 0.15f);
        return rank.IsPlain ? shot : shot.Particles(Style.Motes(rank));
    }

    /// <summary>It breaks out of the road.</summary>
    public static SceneObject Crystal(SceneObject ice, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        // The start scale has no height, so the ice grows upwards out of the road instead of
        // swelling on all sides.
        var growth = new Flare { duration = 0.7f, startScale = new(0.2f, 0, 0.2f), endScale = new(0.8f * rank.Size), fadeFrom = 1 };
        // A copy of the shared figure material, so that what happens to this ice's material does
        // not reach other figures.
        ice.Solid(Props.Spike(colours, 5), material: EffectKit.Figures.Copy()).Add(growth);
        return ice.Particles(Splinters(colours, 14)).RoadRing(colours.Edge, 5 * rank.Size, 0.4f).Impact(colours, 4);
    }

    /// <summary>A low ring of ice around the target's feet.</summary>
    public static SceneObject Prison(SceneObject prison, Rank rank, float radius)
    {
        const int Crystals = 9;
        var spike = Props.Spike(Style.HuesOf(rank), 3);
        prison.Add(new ParticleSystem { Settings = Style.Motes(rank, 0) with { Area = new(radius, 0.5f, radius), Size = 1, Gravity = -8 } });
        var ring = prison.AddPart("ring");
        ring.Add(new Flare { duration = 0.5f, startScale = new(1.4f, 0, 1.4f) });
        for (int i = 0; i < Crystals; i++)
        {
            // Nine crystals stand 40 degrees apart and their sizes repeat as 0.45, 0.53 and 0.61.
            // The fifth, i = 4, is turned by 160 degrees and has size 0.53.
            var turn = Maths.Euler(0, i * 360f / Crystals, 0);
            var crystal = ring.Solid(spike, 0.45f + i % 3 * 0.08f, Vector3.Transform(new Vector3(0, 0, 0.8f * radius), turn));
            // The tilt is applied first and the turn after it, so each crystal leans the same way
            // as seen from the middle.
            crystal.LocalRotation = turn * Maths.Euler(-18, 0, 0);
        }
        return prison.Sound("chain");
    }

    /// <summary>The prison bursts.</summary>
    public static void Shatter(SceneObject burst, Rank rank, float radius)
    {
        var colours = Style.HuesOf(rank);
        burst.Impact(colours, 7, new(0, 2, 0))
            .Particles(Splinters(colours, 26) with { Area = new(3, 1, 3) })
            .RoadRing(colours.Edge, radius, 0.4f);
    }

    /// <summary>Where the road of ice begins.</summary>
    public static SceneObject Frost(SceneObject road) => road.RoadRing(Hues.Ice.Edge, 10, 0.6f);

    public static SceneObject Spike(SceneObject spike)
    {
        foreach (int side in (int[])[-1, 0, 1]) spike.Solid(Props.Spike(Hues.Ice, 7), side == 0 ? 1.25f : 0.95f, new(3.6f * side, 0, 0));
        return spike.Particles(Splinters(Hues.Ice, 8), new(0, 1, 0));
    }

    private static ParticleSettings Splinters(Hues colours, int count) => new()
    {
        Burst = count, Life = 0.6f, Speed = 13, Spread = 60, Size = 0.9f, Gravity = 26, Spin = 300, Shape = ParticleShape.Shard,
        Sizes = [1, 0.6f], Colours = colours.Sparks,
    };
}
