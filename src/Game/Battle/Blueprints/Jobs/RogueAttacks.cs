/*
 * Builds a plain dagger, a burst of puddle and swarm on the same spot, and a cloud of poison as
 * the ultimate's single act. Hull joins each behaviour to its reach, and RogueArts is given the
 * same sizes and times, so that looks and strikes agree.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Thrown daggers, a puddle of poison with a swarm over it, and a cloud that rains it.</summary>
internal sealed class RogueAttacks() : JobAttacks(RogueArts.Style, MostHits)
{
    private const int MostHits = 4;
    private const float ShotReach = 1.7f;
    private const float PuddleReach = 3.4f, PuddleLies = 1.6f, StingEvery = 0.7f, Stings = 1.4f;
    private const float CloudHeight = 10.5f, RainEvery = 0.4f, Rains = 1.6f, RainAside = 3;
    private static readonly Vector3 rainReach = new(16, 22, 16);

    public override SceneObject Shot(Rank rank) => RogueArts.Shot(Hull.Shot(new Bullet_ally(), ShotReach), rank);

    public override SceneObject Burst(Rank rank)
    {
        // One reach serves both colliders and both looks, so puddle and swarm cover the same
        // ground: at size 1.1 it is 3.74.
        float reach = PuddleReach * rank.Size;
        var puddle = Hull.Shot(new Bullet_ally_plant { duration = PuddleLies }, Hull.Column(reach));
        RogueArts.Puddle(puddle, rank, reach, PuddleLies);
        var swarm = Hull.Strike(new Sk_flybug { hitrate = StingEvery, stings = Stings }, Hull.Column(reach), hits: new() { gentle = true });
        RogueArts.Swarm(swarm, reach);
        return Medley(new Act(puddle, Spot.Target), new Act(swarm, Spot.Target));
    }

    protected override Act[] Acts()
    {
        // The cloud outlives its rain by 0.6, ending at 2.2, so that the last drops are not cut
        // off with it.
        var shower = new Skill_Particle { height = CloudHeight, hitrate = RainEvery, emitfinish_time = Rains, destroy_time = Rains + 0.6f };
        var cloud = Hull.Strike(shower, Hull.Shower(rainReach));
        RogueArts.Cloud(cloud, Rains);
        // Beyond takes back exactly Skill_Particle.Ahead, so a change of that constant shifts this
        // spot too.
        return [new(cloud, Spot.Target) { Beyond = -Skill_Particle.Ahead, MostAside = RainAside }];
    }
}
