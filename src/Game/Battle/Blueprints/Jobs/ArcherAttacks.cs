/*
 * Builds the archer's shot, her burst of arrows and her rain. Hull gives each its behaviour and
 * reach, and ArcherArts dresses it for the rank. Shot and Burst are asked for by level, while Acts
 * describes the ultimate attack for the base class.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Arrows that fly far, in an arch, or as rain.</summary>
internal sealed class ArcherAttacks() : JobAttacks(ArcherArts.Style, MostHits)
{
    private const int MostHits = 28;
    private const float ShotSpeed = 52, ShotReach = 1.1f;
    private const int Arrows = 5;
    private const float ArrowEvery = 0.05f, ArrowWaits = 0.25f, ArrowSpeed = 56, ArrowReach = 1.3f;
    /// <summary>
    /// Rain for 1.9 seconds with a beat each 0.06 would make about 31 beats, more than the 28
    /// handed to the base as MostHits.
    /// </summary>
    private const float RainEvery = 0.06f, Rains = 1.9f, RainAside = 2;
    private static readonly Vector3 rainReach = new(18, 22, 18);

    public override SceneObject Shot(Rank rank) => ArcherArts.Shot(Hull.Shot(new Bullet_ally { longRange = true, speed = ShotSpeed }, ShotReach), rank);

    /// <summary>
    /// Level / 2 is whole-number division, so the volley grows at each even level: 5 arrows at
    /// level 1, 6 at 2 and 3, 7 at 4 and 5, 8 at 6.
    /// </summary>
    public override SceneObject Burst(Rank rank) => Volley(new()
    {
        bullet = () => Arrow(rank), amount = Arrows + rank.Level / 2, delay = ArrowEvery, arrange = true, plusPosY = -2, aimSpread = 2 * Fan,
    });

    /// <summary>
    /// Beyond is the negative of Skill_Particle.Ahead, which cancels the distance that the skill
    /// itself lies ahead, so the rain comes down on the target.
    /// </summary>
    protected override Act[] Acts()
    {
        // Lives a second longer than it emits, so the last arrows can land before the object goes.
        var shower = new Skill_Particle { hitrate = RainEvery, emitfinish_time = Rains, destroy_time = Rains + 1 };
        var rain = Hull.Strike(shower, Hull.Shower(rainReach), hits: new() { gentle = true });
        ArcherArts.Rain(rain, rainReach, Rains);
        return [new(rain, Spot.Target) { Beyond = -Skill_Particle.Ahead, MostAside = RainAside }];
    }

    /// <summary>
    /// Called by the volley for each arrow, so each has its own hull; it waits 0.25 seconds before
    /// it flies.
    /// </summary>
    private static SceneObject Arrow(Rank rank) =>
        ArcherArts.Arrow(Hull.Shot(new Bullet_ally_delay { delay = ArrowWaits, speed = ArrowSpeed }, ArrowReach), rank);
}
