/*
 * Carries an ultimate from the full gauge to the return to normal play. UltimateSkillCast freezes
 * the caster, starts its clip and, for an ally, gives it light and camera through TakeStage. The
 * strike comes from the clip's event or, if that stays away, from the timer in AwaitStrikes; both
 * end in UltimateSkillImPact, which starts UltimateSkillFinish. Several allies may cast at once,
 * so light and camera are given back only when none of them has _ultimateSkillOn set.
 */
using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.Battle.Team;

/// <summary>Ultimates: the world stands still and darkens, the camera goes to the caster, and the job's strike follows.</summary>
public sealed partial class Cha_Control
{
    /// <summary>A clip that never comes to its impact must not hold the world for ever.</summary>
    private const float LatestImpact = 3;
    /// <summary>
    /// RoadHalf bounds the X at which the close-up camera may stand, from -5 to 5.
    /// </summary>
    private const float CloseUpDistance = 10.5f, CloseUpLens = 54, CloseUpPace = 14, RoadHalf = 5;
    private static readonly Vector3 burstDark = new(0.3f, 0.3f, 0.5f), closeUpMiddle = new(0, 3, 0);

    private enum Extra { None, LookLeft, LookRight, Fog }

    /// <summary>How the camera shows a caster: from how far to its right, and how high.</summary>
    private readonly record struct Shot(float Aside, float Height, Extra Extra = Extra.None, eEmotionKind Mood = eEmotionKind.exciting);

    /// <summary>
    /// Stands in for any job that has no entry in shots.
    /// </summary>
    private static readonly Shot usualShot = new(3, 3);
    private static readonly Dictionary<int, Shot> shots = new()
    {
        [defKnightJob.Knight] = new(4, 2.5f, Extra.LookRight),
        [defKnightJob.Berserker] = new(1, 2),
        [defKnightJob.LanceKnight] = new(3, 4),
        [defKnightJob.Wizard] = new(3, 2),
        [defKnightJob.Gunner] = new(-3, 3),
        [defKnightJob.Samurai] = new(-1, 5, Extra.LookLeft),
        [defKnightJob.Sorceress] = new(2, 2),
        [defKnightJob.Archer] = new(-3, 2),
        [defKnightJob.Pirates] = new(2, 2),
        [defKnightJob.Ninja] = new(0, 5, Mood: eEmotionKind.tired),
        [defKnightJob.Rogue] = new(3, 2, Extra.Fog),
        [defKnightJob.Bard] = new(1, 3),
    };

    /// <summary>The latest casters of both sides; at first none.</summary>
    private int allyIndex_ultimateSkill = -1, enemyIndex_ultimateSkill = -1;
    /// <summary>
    /// The ally flag stays up until the last casting ally is done. burstOn remembers that the world
    /// was darkened, so that it is lit again only once.
    /// </summary>
    private bool ultimateSkill_ing_ally, ultimateSkill_ing_enemy, burstOn;
    /// <summary>Share of the time that an ultimate still wins; each halves it.</summary>
    private float afterTimeCount = 1;

    /// <summary>How long the strike of a job lasts.</summary>
    private static float UltimateSkillDuration(int job) => job switch
    {
        defKnightJob.LanceKnight or defKnightJob.Bard => 0.6f,
        defKnightJob.Wizard => 1.8f,
        defKnightJob.Pirates or defKnightJob.Ninja => 1.6f,
        _ => 1,
    };

    /// <summary>A gauge has become full, or was used. In the duel nobody waits.</summary>
    public void UltimateSkillReady(bool on, int chaIndex)
    {
        // Stored before the cast, which calls back with false to use the gauge up. That second
        // call cannot cast again, so the two methods do not chase each other.
        cha[chaIndex]._ultimateSkillReady = on;
        if (on && gameMode == GAMEMODE.PVP && !stageFinish) UltimateSkillCast(chaIndex);
    }

    /// <summary>Casts for the next ready knight after the latest caster.</summary>
    public void UltimateSkillNext()
    {
        for (int i = 1; i <= allyChaCount; i++)
        {
            // With three allies and 1 as the latest, the order is 2, 0, 1; at the start, -1 gives
            // 0, 1, 2. Without allies the loop never runs, so nothing is divided by zero.
            int next = (allyIndex_ultimateSkill + i) % allyChaCount;
            if (!cha[next]._life || !cha[next]._ultimateSkillReady) continue;
            mainAllyPosX = helper.Position.X;
            UltimateSkillCast(next);
            return;
        }
    }

    public void UltimateSkillCast(int chaIndex)
    {
        var caster = cha[chaIndex];
        // A refused cast returns before the gauge is touched, so the fighter stays ready.
        if (!caster._life || caster._ultimateSkillOn || stageFinish) return;
        var shot = shots.GetValueOrDefault(caster._job, usualShot);
        // _attackStop makes BulletShoot return at once, and _ultimateSkillOn makes DieAfterCast
        // wait, so a death asked for through DeadReady comes only after the strike.
        caster._ultimateSkillOn = caster._fixPos = caster._attackStop = true;
        Time.Scale = 1;
        caster._curLookWeight = caster._lookWeight = 0;
        SwitchWeaponLink(chaIndex);
        Act(caster, shot);
        UltimateSkillReady(false, chaIndex);
        script_ui?.UseUltimateSkill(chaIndex);

        if (caster._isEnemy)
        {
            (ultimateSkill_ing_enemy, enemyIndex_ultimateSkill) = (true, chaIndex);
            caster._body!.Rotation = Maths.LookRotation(new(0, 1, -3), Vector3.UnitY)!.Value;
        }
        else TakeStage(caster, shot);

        caster._anim?.SetLayerWeight(1, 0);
        caster._anim?.SetBool("magicCastOn", true);
        caster._anim?.Play("chargeAttack", 0);
        script_ui?.TimeStop(true);
        script_magic?.UltimateSkillReady(chaIndex, caster._chaTargetPos, caster._isEnemy);
        // A value above zero means the strike is still owed. UltimateSkillImPact accepts it only
        // in that state.
        caster._untilStrike = LatestImpact;
    }

    /// <summary>Event of the casting clip: the strike.</summary>
    public void UltimateSkillImPact(int chaIndex)
    {
        var caster = cha[chaIndex];
        // Clip event and timer may both arrive. The first sets the time to 0 and the second turns
        // back here, so one cast gets one finish.
        if (!caster._ultimateSkillOn || caster._untilStrike <= 0) return;
        caster._untilStrike = 0;
        var place = caster._body!.Position;
        ShowAt(ef_burstMode, place + new Vector3(0, 5, 0));
        script_magic?.UltimateSkillOn(chaIndex, place, caster._isEnemy);
        script_sound?.SkillImpact();
        StartRoutine(UltimateSkillFinish(chaIndex, UltimateSkillDuration(caster._job)));
    }

    /// <summary>
    /// The face is optional; the fog does not depend on it.
    /// </summary>
    private void Act(stageCharacter caster, Shot shot)
    {
        if (EmotionOf(caster) is { } face)
        {
            face.EmotionOnDirect(shot.Mood);
            if (shot.Extra == Extra.LookLeft) StartRoutine(face.LookLeft(1));
            if (shot.Extra == Extra.LookRight) StartRoutine(face.LookRight(1));
        }
        if (shot.Extra == Extra.Fog) StartRoutine(RepeatFogOnStep(caster._body!, 6, 0.2f));
    }

    /// <summary>The caster leads, everything else waits.</summary>
    private void TakeStage(stageCharacter caster, Shot shot)
    {
        // The caster is already marked as casting, so it must be left out of the search. Only the
        // first moves to the target's X; a later one keeps its own, so that two casters are not
        // sent to the same spot.
        bool isFirst = !Allies.Any(a => a != caster && a._ultimateSkillOn);
        (ultimateSkill_ing_ally, allyIndex_ultimateSkill) = (true, caster._index);
        caster._body!.Rotation = Quaternion.Identity;
        var target = boss.IsAlive() ? boss : targetObj;
        if (isFirst && target.IsAlive()) caster._chaTargetPos.X = target.Position.X;
        caster._chaTargetPos.Z = 1;
        ColorChange(caster._index, ToonLook.Ultimate);
        BurstModeOn();

        // The camera's place is clamped first and then turned back into an offset from the caster.
        // At X 4 with an aside of 3 it would stand at 7; held at 5, the aside shrinks to 1.
        var body = caster._body;
        // From the verge the camera would look through trees and fences.
        float x = caster._chaTargetPos.X, aside = Math.Clamp(x + shot.Aside, -RoadHalf, RoadHalf) - x;
        // Jumps to the front of the caster first, so that the zoom below starts from there and not
        // from the running view.
        if (script_cam.IsAlive()) script_cam.SetCamDirect(body.Position + new Vector3(0, 6, CloseUpDistance), body.Position + closeUpMiddle);
        ZoomCam(true, new(aside, shot.Height, CloseUpDistance), closeUpMiddle, body, body, CloseUpPace, 3, CloseUpLens);
        LeaveOut(Camera_Main.Clutter | Camera_Main.Bystanders | Camera_Main.Boss);
        script_ui?.ShowSkillName(caster._knightPlayer!.GetJobName());
        RunControl(0);
        EraseAllBullet();
        script_ui?.ShowEvadeGauges(false);
    }

    private void AwaitStrikes()
    {
        foreach (var caster in cha)
        {
            if (caster._untilStrike <= 0) continue;
            // Strikes while some time is still left: if the rest were taken off first, it would
            // reach zero and UltimateSkillImPact would refuse. Counts by the frame, so it wants
            // one call per frame.
            if (caster._untilStrike <= Time.Delta) UltimateSkillImPact(caster._index);
            else caster._untilStrike -= Time.Delta;
        }
    }

    private IEnumerator UltimateSkillFinish(int chaIndex, float delay)
    {
        for (; delay > 0; delay -= 0.2f)
        {
            // Repeated every 0.2 seconds, so that bullets fired during the strike vanish too. A
            // rest shorter than a step still waits the full step.
            EraseAllBullet();
            yield return Wait.Seconds(0.2f);
        }
        var caster = cha[chaIndex];
        var knight = caster._knightPlayer!;
        caster._lookWeight = 1;
        caster._anim?.SetBool("magicCastOn", false);
        // Has to be cleared before the search for other casters below; otherwise the caster would
        // find itself and light and camera would never return.
        caster._ultimateSkillOn = false;
        ResetMotion(chaIndex);
        if (caster._isEnemy) ultimateSkill_ing_enemy = false;
        else
        {
            if (!Allies.Any(a => a._ultimateSkillOn))
            {
                ultimateSkill_ing_ally = false;
                if (burstOn) BurstModeOff();
                ResetCam(3);
            }
            EraseAllBullet();
            ColorChange(chaIndex, defaultToonTex);
            EmotionOf(caster)?.EmotionOnDirect(eEmotionKind.noface);
        }
        // The clock stays stopped until the healing is through, because TimeStop(false) follows
        // only afterwards.
        yield return HealParty(caster._isEnemy);

        if (!caster._isEnemy && knight.GetAbilityValue(eAbilityType.after_time) is > 0 and var seconds)
        {
            script_ui?.PlusTime(seconds * afterTimeCount);
            // Shared by all allies for the whole battle: an ability of 10 seconds gives 10, then
            // 5, then 2.5, whoever casts.
            afterTimeCount /= 2;
        }
        if (knight.GetAbilityValue(eAbilityType.after_power) is > 0 and var power) StartRoutine(PowerBoostDuration(chaIndex, power * 0.01f, false));
        SetShootMode(chaIndex, shootModeIndex);
        script_ui?.TimeStop(false);
        if (gameMode == GAMEMODE.TUTORIAL) script_ui?.ShowUltimateSkillMark();
    }

    /// <summary>Each healer of a side heals all who live, one a frame.</summary>
    private IEnumerator HealParty(bool isEnemy)
    {
        // Copied because the walk stretches over many frames in which the side may change. Two
        // healers and three living fighters take six frames; _life is asked at each one's turn, so
        // whoever falls meanwhile is passed over.
        var side = (isEnemy ? Enemies : Allies).ToArray();
        foreach (var healer in side)
        {
            if (healer._knightPlayer!.GetAbilityValue(eAbilityType.party_heal) is not (> 0 and var share)) continue;
            foreach (var fighter in side)
            {
                if (!fighter._life) continue;
                Ef_Heal(fighter._index);
                script_ui?.HealRate(fighter._index, share);
                yield return null;
            }
        }
    }

    /// <summary>
    /// Reads the caster through allyIndex_ultimateSkill, which starts at -1, so TakeStage must set
    /// the index and the target place first.
    /// </summary>
    private void BurstModeOn()
    {
        burstOn = true;
        script_sound?.SkillStart();
        script_spawn.StartSkillCast(true, cha[allyIndex_ultimateSkill]._chaTargetPos, burstDark);
    }

    /// <summary>
    /// The full colour (1, 1, 1) takes the place of burstDark and lifts the darkness.
    /// </summary>
    private void BurstModeOff()
    {
        burstOn = false;
        script_spawn.StartSkillCast(false, default, Vector3.One);
    }
}
