/*
 * Makes the fight's shared particle effects, fogs and hit flash once, in the field initialisers
 * and the constructor, and afterwards replays those same objects wherever the Show and Fog methods
 * are told to. The two kinds of fog each take turns through an array of their own, with ShowFog
 * choosing the object and moving the index on. The two methods that return IEnumerator do nothing
 * when merely called: whoever runs them steps through the puffs and the waits between them.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Blueprints;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>The effects that all fighters share. They are made before the fight; in it they are only moved and played.</summary>
internal sealed class FightEffects
{
    /// <summary>
    /// Length of both fog arrays and the modulus in ShowFog, so they must agree. A sixth puff moves
    /// and restarts the first object, even if its fog still shows.
    /// </summary>
    private const int MAXFOG = 5;
    private const int HeartsPerHeal = 3;
    /// <summary>Who drains every foe he hits would otherwise vanish behind a heap of hearts.</summary>
    private const float HeartsEvery = 0.6f;
    private const float HeartHeight = 4;

    private readonly SceneObject[] dissolvingFogs = new SceneObject[MAXFOG], stepFogs = new SceneObject[MAXFOG];
    private readonly ParticleSystem ef_guard = KnightEffects.Guard(), ef_criticalFog = KnightEffects.CriticalFog();
    private readonly ParticleSystem pt_blood = KnightEffects.HitSpray(), pt_hit_melee = KnightEffects.HitMelee(), pt_hit_range = KnightEffects.HitRange();
    private readonly ParticleSystem pt_hit_magic = KnightEffects.HitMagic(), pt_hit_critical = KnightEffects.HitCritical();
    private readonly ParticleSystem pt_swerve = KnightEffects.Swerve(), pt_heal = KnightEffects.Heal(), pt_getCoin = KnightEffects.CoinTaken();
    private readonly MultiMeshParticle_Homming ef_hearts = KnightEffects.Hearts();
    private readonly Ef_ani_loop_simple ef_hitFlash = KnightEffects.HitFlash();
    /// <summary>
    /// By fighter index, the time before which further heals of that fighter show nothing.
    /// </summary>
    private readonly Dictionary<int, double> nextHearts = [];
    private int nextDissolvingFog, nextStepFog;

    public Boom pt_boom { get; }
    public ParticleSystem ef_burstMode { get; } = KnightEffects.BurstMode();
    public ParticleSystem ef_bossDead { get; } = KnightEffects.BossDead();
    public ParticleSystem pt_shell { get; } = KnightEffects.Shells();
    public EraseBullet ef_eraser { get; } = TeamBlueprints.Eraser();

    public FightEffects(Cha_Control knights)
    {
        pt_boom = Boom.Create(knights.Road.Object, knights);
        for (int i = 0; i < MAXFOG; i++)
        {
            dissolvingFogs[i] = KnightEffects.DissolveFog();
            dissolvingFogs[i].KeepFromCloseUps();
            stepFogs[i] = KnightEffects.StepFog();
        }
        Component[] sparks =
            [pt_blood, pt_hit_melee, pt_hit_range, pt_hit_magic, pt_hit_critical, ef_criticalFog, ef_hitFlash, pt_getCoin, pt_heal, ef_hearts];
        foreach (var spark in sparks) spark.Object.KeepFromCloseUps();
        // Seen where the boss is, and left out where it is.
        ef_bossDead.Object.Layer = Layers.BossPart;
    }

    public void ShowHit(bulletStat bullet, Vector3 pos, bool isCritical)
    {
        pt_blood.Emit(pt_blood.Settings.Burst, pos);
        // Any attribute other than Magic and Melee gets the ranged sparks.
        var sparks = bullet._attribute switch { defAttribute.Magic => pt_hit_magic, defAttribute.Melee => pt_hit_melee, _ => pt_hit_range };
        sparks.Emit(sparks.Settings.Burst, pos);
        // A bullet with _camShake flashes too, but without the critical sparks below.
        if (isCritical || bullet._camShake)
        {
            ef_hitFlash.Object.Root.Position = pos;
            ef_hitFlash.Object.Root.Restart();
            ef_hitFlash.EfOn();
        }
        if (isCritical) pt_hit_critical.Emit(pt_hit_critical.Settings.Burst, pos);
    }

    public void ShowWound(Vector3 place)
    {
        ef_guard.PlayAt(place);
        ef_criticalFog.PlayAt(place);
    }

    public void ShowHeal(int chaIndex, Vector3 feet)
    {
        // An index not yet stored reads as 0, so a fighter's first heal shows. A heal at 10.0
        // stores 10.6: one at 10.3 is dropped whole, burst and hearts alike, and one at 10.7 shows
        // again.
        if (Time.Now < nextHearts.GetValueOrDefault(chaIndex)) return;
        nextHearts[chaIndex] = Time.Now + HeartsEvery;
        pt_heal.PlayAt(feet);
        ef_hearts.Object.Position = feet with { Y = feet.Y + HeartHeight };
        for (int i = 0; i < HeartsPerHeal; i++) ef_hearts.Shoot();
    }

    public void ShowSwerve(Vector3 feet) => pt_swerve.Emit(pt_swerve.Settings.Burst, feet + new Vector3(0, 2, 0));
    public void ShowPickup(Vector3 feet) => pt_getCoin.PlayAt(feet + new Vector3(0, 5, 0));

    /// <summary>
    /// If LookRotation yields no turn for the direction, the fog is placed unturned.
    /// </summary>
    public void FogOnStep(Vector3 pos, Vector3 direction) =>
        ShowFog(stepFogs, ref nextStepFog, pos, Maths.LookRotation(direction, Vector3.UnitY) ?? Quaternion.Identity);

    public void FogOnRotDissolve(Vector3 pos) => ShowFog(dissolvingFogs, ref nextDissolvingFog, pos, Maths.Euler(Chance.Range(0, 360), 90, -90));

    public IEnumerator FogOnRotDissolveLoop(Vector3 pos, int count, float delay)
    {
        for (int i = 0; i < count; i++)
        {
            // The puffs form a row along Z, 2 apart: a count of 3 from Z 0 gives 0, 2 and 4.
            FogOnRotDissolve(pos + new Vector3(0, 0, 2 * i));
            yield return Wait.Seconds(delay);
        }
    }

    public IEnumerator RepeatFogOnStep(SceneObject body, int count, float delay)
    {
        // Checked again after each wait, so the loop ends once the body is gone. Position and
        // heading are read afresh for each puff, which lets the fog follow a moving body.
        for (int i = 0; i < count && body.IsAlive(); i++)
        {
            FogOnStep(body.Position, body.Forward);
            yield return Wait.Seconds(delay);
        }
    }

    private static void ShowFog(SceneObject[] ring, ref int next, Vector3 pos, Quaternion turn)
    {
        var fog = ring[next];
        // The index comes by reference, so each array keeps its own turn. With five objects, 4 is
        // followed by (4 + 1) % 5 = 0.
        next = (next + 1) % MAXFOG;
        fog.Place(pos, turn);
        fog.Restart();
    }
}
