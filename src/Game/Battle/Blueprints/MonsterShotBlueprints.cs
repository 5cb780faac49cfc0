/*
 * Builds the shots of monsters, either by number through Build or by a template name of their own.
 * Build looks in the table first, then takes 30 to 39 as dream shots, and otherwise answers null.
 * Nearly all ways lead through Shot, which makes the object with its layer, stats and collider and
 * adds the flight if there is one; round shots pass through Ball on the way. MonsterShots then
 * gives the looks. Some flights also need parts that the looks create, and these are filled in
 * last.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>The shots of monsters by number: how each flies, what it looks like and how large it is.</summary>
internal static class MonsterShotBlueprints
{
    /// <summary>The share of a shot's size that strikes: a near miss is one.</summary>
    private const float Body = 0.45f;
    /// <summary>
    /// BlastRadius is the reach of the explosion and also the usual mark of a thrown shot, so the
    /// mark shows what the blast will cover. A dropped shot's mark starts at 1.5 / 6 = 0.25 and has
    /// grown to 1.5 on landing.
    /// </summary>
    private const float BlastRadius = 1.5f, MeteorSize = 1.8f;
    /// <summary>How many times larger the mark of what drops has grown when it lands.</summary>
    private const float DropMark = 6;
    private const float FinishSpeed = 25, FinishSize = 2.2f;
    /// <summary>
    /// Radii and heights of what bursts out of the road. Only the running spike multiplies its
    /// radius by a size; the standing one and the fin use theirs as they are.
    /// </summary>
    private const float SpikeReach = 1.6f, StandingSpikeReach = 1.7f, SpikeHeight = 7, SpikeStands = 0.5f, FinReach = 2.2f;
    /// <summary>
    /// The stamp strikes within 0.8 * 3 = 2.4, a little inside its mark, so standing on the very
    /// edge is still a miss. The reach follows when the mark is changed.
    /// </summary>
    private const float StompMark = 3, StompReach = 0.8f * StompMark, StompWarning = 1.1f;
    private const float BlowReach = 5, PillarReach = 1.8f, PillarHeight = 12, BeamReach = 1.8f;

    /// <summary>
    /// Holds recipes, not objects: each call makes a new flight and a new shot, so no two shots
    /// share state. A number entered twice raises no error, as the later entry silently replaces
    /// the earlier one. The last argument of Flying, where given, names the axis of the spin.
    /// </summary>
    private static readonly Dictionary<int, Func<SceneObject>> shots = new()
    {
        [0] = () => Flying(new Bullet_Enemy_flex(), Missiles.Seed, 1.3f),
        [1] = () => Flying(new Bullet_Enemy_direct(), Missiles.Blob(Hues.Leaf), 1),
        [2] = () => Thrown(new Bullet_Enemy_Arc { randRotation = true }, Missiles.Cap, 1.1f),
        [3] = () => Flying(new Bullet_Enemy_direct { speed = 20 }, Missiles.Thorn(Hues.Leaf), 1.2f),
        [4] = () => Flying(new Bullet_Enemy_wave(), Missiles.Blob(Hues.Sky), 1),
        [5] = () => Flying(new Bullet_Enemy_accelate { accel = 22 }, Missiles.Butter, 1.1f, 'y'),
        [6] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Ice), 1.2f),
        [7] = () => Flying(new Bullet_Enemy_wave(), Missiles.Flower, 1.2f, 'z'),
        [8] = () => Flame(new Bullet_Enemy_direct(), Hues.Fire, 1),
        [9] = () => Flying(new Bullet_Enemy_reflection(), Missiles.Wool, 1.2f, 'x'),
        [10] = () => Flying(new Bullet_Enemy_homing { speed = 24, distance = 4 }, Missiles.Crow, 1.2f),
        [11] = () => Thrown(new Bullet_Enemy_Arc { randRotation = true }, Missiles.Pumpkin, 1.1f),
        [12] = () => Flying(new Bullet_Enemy_boomerang(), Missiles.Biscuit, 1.3f, 'y'),
        [13] = () => Flying(new Bullet_Enemy_reflection { speed = 19 }, Missiles.Turtle, 1.3f, 'y'),
        [14] = () => Flying(new Bullet_Enemy_flex(), Missiles.Blob(Hues.Gold), 0.9f),
        [15] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Ember), 1),
        [16] = () => Flying(new Bullet_Enemy_wave(), Missiles.Wool, 1.2f, 'y'),
        [17] = () => Flying(new Bullet_Enemy_delay { speed = 24, distance = 6 }, Missiles.Sweet, 1.2f, 'z'),
        [18] = () => Flying(new Bullet_Enemy_refraction(), Props.Crystal(Hues.Violet, 3), 1, 'z'),
        [19] = () => Flying(new Bullet_Enemy_flex { speed = 18 }, Missiles.PaperPlane, 1.4f),
        [20] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Sky), 1.2f),
        [21] = () => Dropped(Props.Crystal(Hues.Ice, 0), 1.8f),
        [22] = () => Flame(new Bullet_Enemy_homing { speed = 22 }, Hues.Gold, 1),
        [23] = () => Flame(new Bullet_Enemy_accelate { accel = 24 }, Hues.Ember, 1.2f),
        [24] = () => Flying(new Bullet_Enemy_direct { speed = 13 }, Props.Rock(Hues.Sand), 1.1f, 'x'),

        // From flyers
        [91] = () => Thrown(new Bullet_Enemy_Target { speed = 17 }, Missiles.Egg, 1.1f),

        // Over the knights' heads, at the dealer behind them
        [92] = () => Thrown(new Bullet_Enemy_Arc { dz = -5, followsUntil = 0.6f, randRotation = true }, Props.Rock(Hues.Sand), 1.1f),

        // From the masters of the chapters: an ordinary shot, and one for their second attack
        [102] = () => Flame(new Bullet_Enemy_direct(), Hues.Ember, 1.2f),
        [104] = () => Flying(new Bullet_Enemy_flex(), Missiles.Acorn, 1.3f, 'z'),
        [105] = () => Flame(new Bullet_Enemy_wave(), Hues.Venom, 1.1f),
        [106] = () => Flying(new Bullet_Enemy_delay { delay = 0.6f, speed = 21 }, Missiles.Gear, 1.4f, 'y'),
        [107] = () => Flying(new Bullet_Enemy_reflection(), Props.Note(Hues.Gold), 1.2f),
        [1001] = () => Spike(Hues.Sand, 1),
        [1002] = () => Flame(new Bullet_Enemy_bress(), Hues.Fire, 0.75f),
        [1003] = () => Stomp(Hues.Ice),
        [1004] = () => Flying(new Bullet_Enemy_boomerang(), Missiles.Acorn, 1.8f, 'y'),
        [1005] = () => Flame(new Bullet_Enemy_homing { speed = 30, distance = 6 }, Hues.Venom, 2),
        [1006] = () => Spike(Hues.Gold, 0.8f),
        [1007] = () => Flying(new Bullet_Enemy_reflection { speed = 21 }, Props.Note(Hues.Violet), 1.5f),
        [1008] = Fin,

        // From the far dreams
        [108] = () => Flame(new Bullet_Enemy_wave(), Hues.Night, 1.3f),
        [109] = () => Flying(new Bullet_Enemy_flex(), Props.Star(Hues.Gold), 1.4f, 'y'),
        [110] = () => Flying(new Bullet_Enemy_direct(), Props.Crystal(Hues.Frost, 3), 1.3f, 'z'),
        [111] = () => Flying(new Bullet_Enemy_delay(), Missiles.PaperPlane, 1.8f),
        [1009] = () => Flame(new Bullet_Enemy_refraction(), Hues.Night, 1.6f),
        [1010] = () => Dropped(Props.Rock(Hues.Violet), 1.3f),
        [1011] = () => Spike(Hues.Frost, 1),
        [1012] = () => Flying(new Bullet_Enemy_homing { speed = 28 }, Props.Star(Hues.Venom), 2, 'y'),

        // From the giants of the clan's raids: blows, what they throw, and what bursts out after a blow
        [10001] = () => Blow(Hues.Ember),
        [10004] = () => Flying(new Bullet_Enemy_Raid_direct { speed = 34 }, Missiles.Egg, 2.4f),
        [10005] = () => Blow(Hues.Violet),
        [11001] = () => Flying(new Bullet_Enemy_Raid_arc(), Props.Rock(Hues.Sand), 2),
        [11002] = () => Flame(new Bullet_Enemy_Raid_direct { speed = 30 }, Hues.Leaf, 2.2f),
        [11003] = () => Flame(new Bullet_Enemy_Raid_direct { speed = 42 }, Hues.Fire, 1.8f),
        [11004] = Pillar,
        [11005] = () => StandingSpike(Hues.Violet),
        [11006] = Beam,
        [100001] = () => Flying(new Bullet_Enemy_direct(), Props.Rock(Hues.Sand), 1.2f, 'x'),
        [100003] = () => StandingSpike(Hues.Sand),
        [100005] = () => Flame(new Bullet_Enemy_wave(), Hues.Violet, 1.2f),
        [100006] = () => Flame(new Bullet_Enemy_accelate(), Hues.Ember, 1.2f),
    };

    /// <summary>Answers null for a number without a shot of its own; the pool then takes the first.</summary>
    [TemplateFamily("BulletEnemy/bulletEnemy")]
    private static SceneObject? Build(string number) =>
        !int.TryParse(number, out int n) ? null : shots.TryGetValue(n, out var make) ? make() : n is >= 30 and < 40 ? Dream(n - 30) : null;

    [Template("BulletEnemy/explode")]
    private static SceneObject Explosion()
    {
        // The blast gets no flight, so Shot adds only stats and collider, and the behaviour is
        // added afterwards.
        var blast = Shot(new SphereCollider { Radius = BlastRadius });
        blast.Add<Bullet_Enemy_Explode>();
        return MonsterShots.Explosion(blast);
    }

    /// <summary>
    /// A dropped shot with a random target, set ablaze afterwards. Both steps take MeteorSize, so
    /// the flames fit the rock; its collider has a radius of 0.45 * 1.8 = 0.81.
    /// </summary>
    [Template("BulletEnemy/meteo")]
    private static SceneObject Meteor() => MonsterShots.Ablaze(Dropped(Props.Crust, MeteorSize, randTarget: true), MeteorSize);

    /// <summary>What nobody survives when the time is up.</summary>
    [Template("BulletEnemy/finishBullet")]
    private static SceneObject Finish() => Flame(new Bullet_Enemy_direct { speed = FinishSpeed }, Hues.Night, FinishSize);

    /// <summary>Ground that bursts under a giant's blow.</summary>
    [Template("BulletEnemy/pt_ground")]
    private static SceneObject BrokenGround() => BattleEffects.GroundBreak();

    /// <summary>
    /// Takes 0 to 9, because Build lets only 30 to 39 through and subtracts 30. The kind picks the
    /// hues, and its half picks the shot: number 34 is kind 4, a spinning star on a wave, and 35 is
    /// kind 5, a flame.
    /// </summary>
    private static SceneObject Dream(int kind)
    {
        var hues = MonsterShots.DreamHues(kind);
        return kind < 5 ? Flying(new Bullet_Enemy_wave(), Props.Star(hues), 1.2f, 'y') : Flame(new Bullet_Enemy_flex(), hues, 1.1f);
    }

    /// <summary>
    /// The size is handed on twice: Ball makes the smaller collider of it, the art the full look.
    /// Without a spin the art is given null.
    /// </summary>
    private static SceneObject Flying(EnemyBullet flight, Recipe look, float size, char? spin = null) =>
        MonsterShots.Flying(Ball(flight, size), look, size, spin);

    /// <summary>
    /// As Flying, but the look is a flame in the given hues, so it needs neither a recipe nor a
    /// spin.
    /// </summary>
    private static SceneObject Flame(EnemyBullet flight, Hues hues, float size) => MonsterShots.Flame(Ball(flight, size), hues, size);

    /// <summary>Something that comes down and bursts; a mark on the road runs along below it.</summary>
    private static SceneObject Thrown(LandingBullet flight, Recipe look, float size, float markRadius = BlastRadius)
    {
        // The flight is already on the shot when its shadow is set, since the art needs the
        // finished shot to make the mark. This works because flight is still the same instance; a
        // copy would never get its shadow.
        var shot = Ball(flight, size);
        flight.shadow = MonsterShots.Thrown(shot, look, size, markRadius);
        return shot;
    }

    /// <summary>Something that falls out of the sky on a mark.</summary>
    private static SceneObject Dropped(Recipe look, float size, bool randTarget = false) =>
        Thrown(new Bullet_Enemy_Drop { randTarget = randTarget }, look, size, BlastRadius / DropMark);

    /// <summary>Spikes that run along the road.</summary>
    private static SceneObject Spike(Hues hues, float size)
    {
        // The size widens the spike but leaves its height at 7: at 0.8 the radius is 1.28. The
        // look takes the same size.
        var reach = new CapsuleCollider { Radius = SpikeReach * size, Height = SpikeHeight };
        return MonsterShots.Spike(Shot(reach, new Bullet_Enemy_spike_simple { duration = SpikeStands }), hues, size);
    }

    private static SceneObject StandingSpike(Hues hues)
    {
        // Raised by 2, the capsule reaches from -1.5 to 5.5, so most of it stands above the shot's
        // origin. Unlike the running spike it penetrates.
        var reach = new CapsuleCollider { Radius = StandingSpikeReach, Height = SpikeHeight, Offset = new(0, 2, 0) };
        return MonsterShots.StandingSpike(Shot(reach, new Bullet_Enemy_Raid_spike(), penetrates: true), hues);
    }

    private static SceneObject Fin() => MonsterShots.Fin(Shot(new SphereCollider { Radius = FinReach }, new Bullet_Enemy_spike()));

    /// <summary>The ground bursts where a giant's arm comes down.</summary>
    private static SceneObject Blow(Hues hues) =>
        MonsterShots.Blow(Shot(new SphereCollider { Radius = BlowReach }, new Bullet_Enemy_Raid_close(), penetrates: true), hues);

    /// <summary>A heavy boss stamps, and where the knights stood spikes burst out of the road.</summary>
    private static SceneObject Stomp(Hues hues)
    {
        // The flight is kept in a variable because it is completed in two steps: it goes onto the
        // shot first, and then takes the mark and the blow that the art makes for that shot. Both
        // must be set before the stamp is handed out.
        var flight = new Bullet_Enemy_close { duration = StompWarning };
        var stomp = Shot(new SphereCollider { Radius = StompReach }, flight, penetrates: true);
        (flight.mark, flight.blow) = MonsterShots.Stomp(stomp, hues, StompMark);
        return stomp;
    }

    private static SceneObject Pillar()
    {
        // The capsule reaches from 5 - 6 = -1 to 11: it starts just below the origin, so that
        // there is no gap at the foot.
        var reach = new CapsuleCollider { Radius = PillarReach, Height = PillarHeight, Offset = new(0, 5, 0) };
        return MonsterShots.Pillar(Shot(reach, new Bullet_Enemy_Raid_pillar(), penetrates: true));
    }

    /// <summary>
    /// A penetrating sphere of fixed reach; the rank or size of the monster plays no part in it.
    /// </summary>
    private static SceneObject Beam() => MonsterShots.Beam(Shot(new SphereCollider { Radius = BeamReach }, new Bullet_Enemy_Raid_beam(), penetrates: true));

    /// <summary>
    /// Only 0.45 of the size becomes the radius: a shot of size 1.2 strikes within 0.54. Change
    /// Body to make all round shots stricter or milder at once, without touching their looks.
    /// </summary>
    private static SceneObject Ball(EnemyBullet flight, float size) => Shot(new SphereCollider { Radius = Body * size }, flight);

    /// <summary>What every shot of a monster is made of besides its look.</summary>
    private static SceneObject Shot(Collider reach, EnemyBullet? flight = null, bool penetrates = false)
    {
        // The layer marks the object as a monster's shot, and each one gets its own Bullet_Stat.
        // Penetration is off unless the caller asks for it, as the blows, the stamp, the standing
        // spikes, the pillar and the beam do. The art comes after this, in the callers.
        var shot = new SceneObject("shot") { Layer = Layers.MonsterShot };
        shot.Add(new Bullet_Stat { penetration = penetrates });
        shot.Add(reach);
        if (flight is not null) shot.Add(flight);
        return shot;
    }
}
