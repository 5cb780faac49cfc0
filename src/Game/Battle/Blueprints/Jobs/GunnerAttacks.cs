/*
 * Builds the gunner's tracers, his burst and his beam. The burst changes its kind with the level:
 * a volley of rockets at first, then a single gun. Gun and beam both strike along a box made by
 * Lane, whose length is also the one the beam is drawn with, so look and reach agree.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Far and fast tracers, rockets, at last a whole gun of fireworks, and a beam of daylight.</summary>
internal sealed class GunnerAttacks() : JobAttacks(GunnerArts.Style, MostHits)
{
    private const int MostHits = 4;
    private const float ShotSpeed = 62, ShotReach = 1;
    private const int Rockets = 3, RocketsAside = 5;
    private const float RocketEvery = 0.06f, RocketSpeed = 52, RocketReach = 1.4f;
    /// <summary>
    /// Levels 5 and 6 get the gun, as Attacks allows no level above 6.
    /// </summary>
    private const int GunFromLevel = 5;
    private const float GunAhead = 3, GunWidth = 3, GunEvery = 0.4f, GunFiresUntil = 2.9f;
    private const float BeamWidth = 6, BeamEvery = 0.42f;
    /// <summary>How far the gun and the beam reach.</summary>
    private const float Range = 46;

    public override SceneObject Shot(Rank rank) => GunnerArts.Shot(Hull.Shot(new Bullet_ally { longRange = true, speed = ShotSpeed }, ShotReach), rank);

    public override SceneObject Burst(Rank rank)
    {
        // Leaves before the volley, so rockets exist only for levels 1 to 4, and 3 + level / 2
        // gives 3, 4, 4 and 5 of them.
        if (rank.Level >= GunFromLevel) return Medley(new Act(Gun(rank), Spot.Aimed) { Beyond = GunAhead });
        return Volley(new()
        {
            bullet = () => Rocket(rank), amount = Rockets + rank.Level / 2, delay = RocketEvery,
            randomPosX = RocketsAside, plusPosY = 4, randomTargetInside = true,
        });
    }

    protected override Act[] Acts()
    {
        // The strike has to exist before GunnerArts.Beam can dress it; the same Range goes to
        // both.
        var beam = Hull.Strike(new Skill_Beam { hitrate = BeamEvery }, Lane(BeamWidth));
        return [new(GunnerArts.Beam(beam, Range), Spot.Aimed)];
    }

    /// <summary>
    /// Called once for each rocket of the volley, so each needs a hull of its own.
    /// </summary>
    private static SceneObject Rocket(Rank rank) =>
        GunnerArts.Rocket(Hull.Shot(new Bullet_ally_missile { explode = true, speed = RocketSpeed }, RocketReach), rank);

    private static SceneObject Gun(Rank rank)
    {
        // Passes no behaviour yet: Sk_machinegun needs the two beams that GunnerArts.Gun returns,
        // and that call needs this object. It is added last for that reason.
        var gun = Hull.Strike(null, Lane(GunWidth));
        var (left, right) = GunnerArts.Gun(gun, rank);
        gun.Add(new Sk_machinegun { beam1 = left, beam2 = right, hitrate = GunEvery, firesUntil = GunFiresUntil });
        return gun;
    }

    /// <summary>All that stands in a line, down to where the road has curved away.</summary>
    private static BoxCollider Lane(float width) => new() { Size = new(width, 18, Range), Offset = new(0, -4, Range / 2) };
}
