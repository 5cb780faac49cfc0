/*
 * Builds shards, a burst that changes its kind with the level, and a road of ice spikes. Burst
 * chooses between Crystal and Prison; the ultimate hands Spike to a summoner, which places the
 * spikes one after the other. Crystal and Prison both keep a striking part below a parent object,
 * and SorceressArts dresses the whole.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Shards of ice in threes, a crystal that breaks out below the target, at last ice that holds it and bursts, and a road of ice.</summary>
internal sealed class SorceressAttacks() : JobAttacks(SorceressArts.Style, MostHits)
{
    private const int MostHits = 4;
    private const float ShotReach = 1.25f;
    private const int CrystalAhead = 12, PrisonFromLevel = 5;
    private const float CrystalReach = 3.2f, CrystalStands = 0.9f, Holds = 1.1f, ShatterReach = 6;
    /// <summary>Degrees of drum to the first spike, and from each to the next.</summary>
    private const int FirstSpike = 5, SpikeSpan = 3;
    private const int Spikes = 10;
    private const float SpikeEvery = 0.07f, SpikeStands = 0.9f, SpikeReach = 8;

    public override SceneObject Shot(Rank rank) => SorceressArts.Shot(Hull.Shot(new Bullet_ally(), ShotReach * rank.Size), rank);

    /// <summary>
    /// Level 4 still gets the crystal, level 5 the prison. The prison is wrapped in a medley
    /// because only an act can carry Spot.Target; the crystal brings its own distance in startPosZ.
    /// </summary>
    public override SceneObject Burst(Rank rank) => rank.Level >= PrisonFromLevel ? Medley(new Act(Prison(rank), Spot.Target)) : Crystal(rank);

    protected override Act[] Acts()
    {
        // Ten spikes, the first at 5 degrees and the last at 5 + 9 * 3 = 32.
        var road = Hull.Bare("road of ice", new Skill_Summon_Ground
        {
            target = Spike, delay = SpikeEvery, amount = Spikes, startPosZ = FirstSpike, span = SpikeSpan, grow = true, startScale = new(0.3f),
        });
        return [new(SorceressArts.Frost(road), Spot.Aimed)];
    }

    private static SceneObject Crystal(Rank rank)
    {
        var ice = Hull.Bare("ice", new Bullet_ally_ice { duration = CrystalStands, startPosZ = CrystalAhead });
        // The striking column is a child of the ice, so it goes wherever the ice is placed.
        Hull.Strike(null, Hull.Column(CrystalReach * rank.Size), ice, new() { hitHigh = true });
        return SorceressArts.Crystal(ice, rank);
    }

    private static SceneObject Prison(Rank rank)
    {
        float reach = CrystalReach * rank.Size;
        var prison = Hull.Strike(new Sk_chainbreak { holds = Holds }, Hull.Column(reach), hits: new() { gentle = true, freezes = true });
        // The blast is a hull of its own below the prison: the prison holds gently, the blast hits
        // high. Its reach stays 6, while the prison's grows with the rank. Sk_chainbreak gets no
        // reference to it here, so keep its name and its place.
        var blast = Hull.Strike(null, Hull.Column(ShatterReach), prison, new() { hitHigh = true }).Named("blast");
        SorceressArts.Shatter(blast, rank, ShatterReach);
        return SorceressArts.Prison(prison, rank, reach);
    }

    private static SceneObject Spike()
    {
        var reach = new SphereCollider { Radius = SpikeReach };
        return SorceressArts.Spike(Hull.Strike(new Skill_Spike { finishdelay = SpikeStands }, reach, hits: new() { hitHigh = true }));
    }
}
