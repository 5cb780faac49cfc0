/*
 * Builds what some abilities place beside a knight: a shield, a crystal, a wave, logs, lightning,
 * fire pillars and an eagle. Most take a behaviour and a reach from Hull and are then dressed by
 * AbilityArts. The logs and pillars come from emitters, which are given a method as their bullet
 * and so can build a new object for each shot.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What knights of some abilities keep beside them.</summary>
internal static class AbilityBlueprints
{
    private const float CrystalReach = 2.6f, EagleReach = 1.8f;
    private const int WaveSpeed = 40;
    private const float WaveReach = 3.4f;
    /// <summary>
    /// Three logs, a tenth of a second apart, so the last follows the first by about 0.2 seconds.
    /// </summary>
    private const int Logs = 3, LogSpeed = 30;
    private const float LogEvery = 0.1f, LogReach = 1.6f;
    /// <summary>
    /// Four pillars at 0.12 seconds each start within about 0.36 seconds, while one burns for 1.1,
    /// so for a while all four burn together.
    /// </summary>
    private const int Pillars = 4, PillarsAside = 5, PillarAhead = 12;
    private const float PillarEvery = 0.12f, PillarBurns = 1.1f, PillarReach = 2.4f;

    /// <summary>
    /// Hull.Bare adds neither layer nor collider, so the hull only follows its target and has no
    /// reach of its own.
    /// </summary>
    [Template("Bullet/ex_shield")]
    private static SceneObject Shield() => AbilityArts.Bubble(Hull.Bare("shield", new FollowTargetPos()));

    /// <summary>
    /// Sets no speed, unlike the wave and the logs, which share this behaviour; the value of
    /// Bullet_ally_decrease holds.
    /// </summary>
    [Template("Bullet/ex_iceCrystal")]
    private static SceneObject IceCrystal() => AbilityArts.IceCrystal(Hull.Shot(new Bullet_ally_decrease(), CrystalReach));

    /// <summary>A wave that washes the road clean.</summary>
    [Template("Bullet/ex_stream")]
    private static SceneObject Stream() => AbilityArts.Wave(Hull.Shot(new Bullet_ally_decrease { speed = WaveSpeed }, WaveReach));

    /// <summary>A log in the place of the knight that was there, and others that roll off.</summary>
    [Template("Bullet/ex_log")]
    private static SceneObject Decoy()
    {
        // The standing log is only the decoy. The emitter sits on a part of its own, so the logs
        // that roll off are separate shots with their own reach.
        var decoy = AbilityArts.StandingLog();
        var rolling = decoy.AddPart("rolling");
        rolling.Add(new BulletEmitter { bullet = RollingLog, amount = Logs, delay = LogEvery, plusPosY = 1, randomTarget = true });
        return decoy;
    }

    [Template("Bullet/ex_lightning")]
    private static SceneObject Lightning() => BattleEffects.Lightning();

    /// <summary>
    /// The volley itself has no reach; each Pillar brings its own.
    /// </summary>
    [Template("Bullet/ex_firePillar")]
    private static SceneObject FirePillars() =>
        Hull.Bare("pillars", new BulletEmitter { bullet = Pillar, amount = Pillars, delay = PillarEvery, plusPosY = 0, randomPosX = PillarsAside });

    [Template("Bullet/ex_eagle")]
    private static SceneObject Eagle()
    {
        // Built by hand and not by Hull.Shot, because the flight needs the trail that
        // AbilityArts.Eagle returns, and that call needs the object first. The layer and the
        // collider that Hull.Shot would add are therefore set here.
        var eagle = new SceneObject("eagle") { Layer = Layers.AllyShot };
        eagle.Add(new Bullet_ally_eagle { trail = AbilityArts.Eagle(eagle), hitHigh = true });
        eagle.Add(new SphereCollider { Radius = EagleReach });
        return eagle;
    }

    /// <summary>
    /// Must build a new object on each call, since Decoy's emitter uses it for several logs.
    /// </summary>
    private static SceneObject RollingLog() => AbilityArts.RollingLog(Hull.Shot(new Bullet_ally_decrease { speed = LogSpeed }, LogReach));

    /// <summary>
    /// Here the reach of 2.4 belongs to a planted shot: PillarAhead sets where it starts and
    /// PillarBurns how long it lasts.
    /// </summary>
    private static SceneObject Pillar() =>
        AbilityArts.FirePillar(Hull.Shot(new Bullet_ally_plant { duration = PillarBurns, startPosZ = PillarAhead }, PillarReach));
}
