/*
 * Builds the fight's particle systems and markers in one pass and keeps them in fields, so that
 * the fighting code need only place and restart them. MakeEffects has to run before any of them is
 * used, because most of the fields hold null until then. Ef_Summon only chooses the place for the
 * light of an arriving ally.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>All effects are made before the fight; in it they are only moved and played.</summary>
public sealed partial class Cha_Control
{
    private SceneObject helper = null!, aim = null!;
    private SceneObject[] dashEffects = [];
    private Boom pt_boom = null!;
    private ParticleSystem ef_guard = null!, ef_criticalFog = null!, ef_burstMode = null!, ef_bossDead = null!;
    private ParticleSystem pt_blood = null!, pt_hit_melee = null!, pt_hit_range = null!, pt_hit_magic = null!, pt_hit_critical = null!, pt_swerve = null!;
    private MultiMeshParticle_Homming ef_hearts = null!;
    private EraseBullet ef_eraser = null!;
    private Ef_ani_loop_simple ef_hitFlash = null!;
    private ParticleSystem pt_shell = null!, pt_heal = null!, pt_getCoin = null!;

    private void MakeEffects()
    {
        dashEffects = KnightEffects.Dash(Object);
        helper = Templates.Create("helper_circle", Object)!.SetActive(false);
        KeepFromCloseUps(helper);
        aim = Templates.Create("aim")!.SetActive(false);
        pt_boom = Boom.Create(spawn, this);
        // Both rings must be filled up to MAXFOG: ShowFog walks slots 0 to 4 and round again
        // without checking for null. Of the two, only the dissolving fog is kept from close-ups
        // here.
        for (int i = 0; i < MAXFOG; i++)
        {
            c_ef_fog_dissolve[i] = KnightEffects.DissolveFog();
            KeepFromCloseUps(c_ef_fog_dissolve[i]);
            c_ef_fog_step[i] = KnightEffects.StepFog();
        }
        (ef_guard, ef_criticalFog, ef_burstMode, ef_bossDead) = (KnightEffects.Guard(), KnightEffects.CriticalFog(), KnightEffects.BurstMode(), KnightEffects.BossDead());
        (pt_blood, pt_hit_melee, pt_hit_range, pt_hit_magic) = (KnightEffects.HitSpray(), KnightEffects.HitMelee(), KnightEffects.HitRange(), KnightEffects.HitMagic());
        (pt_hit_critical, pt_swerve) = (KnightEffects.HitCritical(), KnightEffects.Swerve());
        (pt_shell, pt_heal, pt_getCoin) = (KnightEffects.Shells(), KnightEffects.Heal(), KnightEffects.CoinTaken());
        (ef_hearts, ef_eraser, ef_hitFlash) = (KnightEffects.Hearts(), KnightEffects.Eraser(), KnightEffects.HitFlash());
        // Particle systems and the hit flash are listed as plain components, since the loop needs
        // nothing but the object each sits on. A new hit effect that should stay out of close-ups
        // belongs in this list.
        Component[] sparks = [pt_blood, pt_hit_melee, pt_hit_range, pt_hit_magic, pt_hit_critical, ef_criticalFog, ef_hitFlash, pt_getCoin];
        foreach (var spark in sparks) KeepFromCloseUps(spark.Object);
    }

    /// <summary>Light where an ally comes in. Before a boss they come from out of sight, and the light waits for them at the front.</summary>
    private void Ef_Summon(int chaIndex) => script_ef?.EfOnSummon_Ally(bossAppear ? myPos : cha[chaIndex]._chaTargetPos);
}
