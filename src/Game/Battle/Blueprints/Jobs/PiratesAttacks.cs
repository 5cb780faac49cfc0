/*
 * Builds piercing bullets, a volley of bombs with a fuse, and a ship as the only act of the
 * ultimate. Shots and ship get their reach through Hull, while a bomb starts bare and gets its
 * layer and its listener by hand. PiratesArts gives the looks.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Glowing bullets that go through everything, rolling bombs, and a ship that sails over the road.</summary>
internal sealed class PiratesAttacks() : JobAttacks(PiratesArts.Style, MostHits)
{
    private const int MostHits = 5;
    private const float ShotSpeed = 48, ShotReach = 1.02f;
    private const int Bombs = 2, BombSpeed = 34, BombSlows = 30;
    private const float BombEvery = 0.12f, Fuse = 1;
    /// <summary>In degrees of drum.</summary>
    private const int ShipFrom = -14, ShipSpeed = 34;
    private const float Sails = 1.7f, RamEvery = 0.08f;
    private static readonly Vector3 shipReach = new(16, 10, 12), shipMiddle = new(0, 3, 0);

    public override SceneObject Shot(Rank rank) =>
        PiratesArts.Shot(Hull.Shot(new Bullet_ally { speed = ShotSpeed, penetration = true, scaleSpeed = 0 }, ShotReach * rank.Size), rank);

    /// <summary>
    /// Levels count in pairs, rounded up: 3 bombs at levels 1 and 2, 4 at levels 3 and 4.
    /// </summary>
    public override SceneObject Burst(Rank rank) => Volley(new()
    {
        bullet = () => Bomb(rank), amount = Bombs + (rank.Level + 1) / 2, delay = BombEvery, plusPosY = 1, randomTarget = true, aimSpread = Fan,
    });

    protected override Act[] Acts()
    {
        // The voyage runs from -14 to -14 + 34 * 1.7 = 43.8 degrees. Changing the speed or the
        // time alone also moves its end.
        var voyage = Hull.Bare("ship", new Skill_Rotation { startRotX = ShipFrom, rotSpeed = ShipSpeed, duration = Sails });
        var reach = new BoxCollider { Size = shipReach, Offset = shipMiddle };
        var ship = Hull.Strike(new DamagePulse { hitrate = RamEvery }, reach, voyage, new() { hitHigh = true });
        // The ship hangs below the voyage, one drum radius up, so turning the voyage carries it
        // along an arc.
        ship.LocalPosition = new(0, Drum.Radius, 0);
        PiratesArts.Ship(ship);
        return [new(voyage)];
    }

    private static SceneObject Bomb(Rank rank)
    {
        var bomb = Hull.Bare("bomb", new Bullet_ally_bomb { speed = BombSpeed, decrease = BombSlows, fuse = Fuse });
        bomb.Layer = Layers.AllyShot;
        // The art must come first, since the listener sits on the "figure" of what it returns.
        // Fuse goes to the looks as well as to the flight.
        PiratesArts.Bomb(bomb, rank, Fuse).Part("figure").Add<ColisionListener>();
        return bomb;
    }
}
