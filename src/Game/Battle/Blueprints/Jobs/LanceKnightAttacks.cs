/*
 * Builds piercing thrusts, a volley of spears with a flurry at close range, and a charge with a
 * trail of images. Hull and the colliders decide what is struck, and LanceKnightArts dresses the
 * result. Burst, Ready and the ultimate each join several acts into one medley, whose spots and
 * delays place the parts against each other.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Thrusts that go through a whole row, and a charge of the horse along the road.</summary>
internal sealed class LanceKnightAttacks() : JobAttacks(LanceKnightArts.Style, MostHits)
{
    private const int MostHits = 10;
    private const float ShotReach = 0.8f, ThrustLength = 6;
    private const int Spears = 4;
    private const float SpearEvery = 0.08f, SpearReach = 1.2f;
    private const float StabReach = 16, StabWidth = 6, StabHeight = 8;
    /// <summary>Tiles of the flurry from one hit to the next: it strikes once.</summary>
    private const int StabEvery = 16;
    /// <summary>Degrees of drum a second.</summary>
    private const float ChargeSpeed = 24;
    private const float ChargeReach = 6, TrampleEvery = 0.06f;
    private const int Afterimages = 8;
    private const float AfterimageEvery = 0.16f;

    /// <summary>
    /// The rank changes only the looks here: the thrust keeps its radius of 0.8 at any rank.
    /// </summary>
    public override SceneObject Shot(Rank rank) => LanceKnightArts.Shot(Hull.Shot(new Bullet_ally { penetration = true }, Thrust(ShotReach)), rank);

    public override SceneObject Burst(Rank rank)
    {
        var spears = Volley(new() { bullet = () => Spear(rank), amount = Spears, delay = SpearEvery, randomRegenY = 5, plusPosY = 1 });
        return Medley(new Act(spears), new Act(Flurry(rank), Spot.Aimed));
    }

    /// <summary>
    /// The base's gathering stays and becomes one act; the arrival of the horse is a second act
    /// beside it.
    /// </summary>
    public override SceneObject Ready() => Medley(new Act(base.Ready()), new Act(LanceKnightArts.Arrival().Add<Skill_Ride>().Object));

    protected override Act[] Acts()
    {
        var charge = Hull.Strike(new Skill_Bullet { speed = ChargeSpeed, startPosY = 0 }, Hull.Column(ChargeReach), hits: new() { hitHigh = true });
        charge.Add(new DamagePulse { hitrate = TrampleEvery });
        LanceKnightArts.Charge(charge);
        // Each image stands one interval behind the charge. The second comes after 0.32 seconds,
        // when the horse has run 7.68 degrees, and lies at 0.16 * 24 = 3.84; the first lies at 0.
        // The query builds new objects whenever it is run through, so spread it only once.
        var afterimages = Enumerable.Range(1, Afterimages)
            .Select(i => new Act(Afterimage(), Spot.Aimed) { Delay = i * AfterimageEvery, Beyond = (i - 1) * AfterimageEvery * ChargeSpeed });
        return [new(charge, Spot.Aimed), .. afterimages];
    }

    private static SceneObject Spear(Rank rank) =>
        LanceKnightArts.Spear(Hull.Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 6 }, Thrust(SpearReach)), rank);

    /// <summary>Quick thrusts at what stands close.</summary>
    private static SceneObject Flurry(Rank rank)
    {
        // The offset of half the length puts the near end of the box at the flurry's own origin:
        // it reaches from 0 to 16 forward, not 8 to either side.
        var flurry = Hull.Strike(null, new BoxCollider { Size = new(StabWidth, StabHeight, StabReach), Offset = new(0, 1, StabReach / 2) });
        // The art runs while the behaviour is being set up, since it dresses the flurry and gives
        // back the sheet that Ef_rapidstab needs.
        flurry.Add(new Ef_rapidstab { sheet = LanceKnightArts.Flurry(flurry, rank, StabWidth, StabReach), showtime = 0, damagerate = StabEvery });
        return flurry;
    }

    private static SceneObject Afterimage()
    {
        var size = new Vector3(LanceKnightArts.HorseSize);
        var mirage = new Mirage { startscale = size, bouncescale = new Vector3(1, 1, 1.3f) * size, speed = 5 };
        return LanceKnightArts.Afterimage(Hull.Bare("afterimage", mirage));
    }

    private static CapsuleCollider Thrust(float reach) => new() { Radius = reach, Height = ThrustLength, Axis = 2 };
}
