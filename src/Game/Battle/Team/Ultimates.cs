/*
 * Takes an ultimate from a full gauge to the end of its cast, for both sides. UltimateSkillCast
 * marks the fighter as casting, poses it, stops the clock and prepares the magic; for an ally,
 * TakeStage also brings light and camera to it. The strike comes from the clip's event or, failing
 * that, from the countdown in AwaitStrikes, and both go through UltimateSkillImPact. That starts
 * UltimateSkillFinish, which ends the pose, heals the side, pays out the after-effects and lets
 * the clock go on once nobody casts. Casts may overlap, so shared things such as darkness and
 * clock are released there only after asking who still casts.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>The world stands still and darkens, the camera goes to the caster, and the job's strike follows.</summary>
internal sealed class Ultimates(Cha_Control knights)
{
    /// <summary>A clip that never comes to its impact must not hold the world for ever.</summary>
    private const float LatestImpact = 3;
    /// <summary>How far casters keep from each other.</summary>
    private const float CastersApart = 3.5f;
    private const float CloseUpDistance = 10.5f, CloseUpLens = 54, CloseUpPace = 14, RoadHalf = 5;
    private static readonly Vector3 closeUpMiddle = new(0, 3, 0);

    private enum Extra { None, LookLeft, LookRight, Fog }

    /// <summary>How the camera shows a caster: from how far to its right, and how high.</summary>
    private readonly record struct Shot(float Aside, float Height, Extra Extra = Extra.None, eEmotionKind Mood = eEmotionKind.exciting);

    /// <summary>
    /// Serves a job that has no entry in the table below.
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

    /// <summary>Share of the time that an ultimate still wins; each halves it.</summary>
    private float afterTimeCount = 1;

    /// <summary>The latest casters of both sides; at first none.</summary>
    public int allyIndex_ultimateSkill { get; private set; } = -1;
    public int enemyIndex_ultimateSkill { get; private set; } = -1;
    public bool IsAllyCasting => IsCasting(isEnemy: false);
    public bool IsRivalCasting => IsCasting(isEnemy: true);

    /// <summary>A gauge has become full, or was used. In the duel nobody waits.</summary>
    public void UltimateSkillReady(bool on, int chaIndex)
    {
        knights.cha[chaIndex]._ultimateSkillReady = on;
        // The cast calls back here with false to clear the flag, which cannot start another cast.
        if (on && knights.Mode.FightsAlone && !knights.stageFinish) UltimateSkillCast(chaIndex);
    }

    /// <summary>Casts for the next ready knight after the latest caster.</summary>
    public void UltimateSkillNext()
    {
        // Counts to allyChaCount itself, so the latest caster is asked again, but last. With four
        // allies and 1 as the latest, the order is 2, 3, 0, 1. The index is used directly on cha,
        // so allies must hold the first places of that list.
        for (int i = 1; i <= knights.allyChaCount; i++)
        {
            // The starting value of -1 makes the first search begin at 0.
            int next = (allyIndex_ultimateSkill + i) % knights.allyChaCount;
            if (!knights.cha[next]._life || !knights.cha[next]._ultimateSkillReady) continue;
            knights.Formation.HoldLine();
            UltimateSkillCast(next);
            return;
        }
    }

    public void UltimateSkillCast(int chaIndex)
    {
        var caster = knights.cha[chaIndex];
        // Nothing may change above this line: a refused cast must leave gauge, clock and view as
        // they were.
        if (!caster._life || caster._ultimateSkillOn || knights.stageFinish || knights.Dash.WinsAtOnce) return;
        var shot = shots.GetValueOrDefault(caster._job, usualShot);
        // From here on IsCasting counts this fighter, until UltimateSkillFinish ends it. The
        // strike is refused without this mark.
        caster.Begin(Busy.Casting);
        knights.View.Rig?.ResetTimeScale();
        knights.Rules.UltimateBegan();
        // The current weight is cleared together with the wanted one, so the head lets go at once
        // and does not fade out of its look.
        caster.Gaze._curLookWeight = caster.Gaze._lookWeight = 0;
        caster.Arms.SwitchWeaponLink();
        Act(caster, shot);
        UltimateSkillReady(false, chaIndex);
        knights.Vitals.UseUltimateSkill(chaIndex);

        if (caster._isEnemy)
        {
            enemyIndex_ultimateSkill = chaIndex;
            // The value cannot be missing, since the direction is neither zero nor parallel to the
            // up axis.
            caster._body!.Rotation = Maths.LookRotation(new(0, 1, -3), Vector3.UnitY)!.Value;
        }
        else TakeStage(caster, shot);

        // Layer 1 is silenced so that the casting clip on layer 0 shows alone. ResetMotion gives
        // the layer its weight back.
        caster._anim?.SetLayerWeight(1, 0);
        caster._anim?.SetBool("magicCastOn", true);
        caster._anim?.Play("chargeAttack", 0);
        knights.Clock.Stop(Standstill.Ultimate);
        // Must follow TakeStage, which may move _chaTargetPos to the place where an ally casts.
        knights.Magic.UltimateSkillReady(chaIndex, caster.Steps._chaTargetPos, caster._isEnemy);
        // Arms the countdown. Until this is above 0, UltimateSkillImPact turns every call away.
        caster._untilStrike = LatestImpact;
    }

    /// <summary>Event of the casting clip: the strike.</summary>
    public void UltimateSkillImPact(int chaIndex)
    {
        var caster = knights.cha[chaIndex];
        // Clip event and countdown may both arrive. The first sets the time to 0, so the second
        // stops here and the strike and its finish happen once a cast.
        if (!caster._ultimateSkillOn || caster._untilStrike <= 0) return;
        caster._untilStrike = 0;
        // If the stage ended during the cast, the blow is left out, but the finish must still run
        // to end the pose and release the clock.
        if (!knights.stageFinish) Strike(caster);
        knights.StartRoutine(UltimateSkillFinish(chaIndex, UltimateSkillDuration(caster._job)));
    }

    /// <summary>Event of the casting clip: the darkness goes and the view returns.</summary>
    public void ResetAction(int chaIndex)
    {
        BurstModeOff();
        if (!knights.cha[chaIndex]._isEnemy) knights.View.ResetCam();
    }

    /// <summary>
    /// Expects one call a frame, since each call takes one Time.Delta off the countdown.
    /// </summary>
    public void AwaitStrikes()
    {
        foreach (var caster in knights.cha)
        {
            if (caster._untilStrike <= 0) continue;
            // Compares before subtracting, because UltimateSkillImPact needs the time to be still
            // above 0. With 0.01 left and a frame of 0.016 it strikes now.
            if (caster._untilStrike <= Time.Delta) UltimateSkillImPact(caster._index);
            else caster._untilStrike -= Time.Delta;
        }
    }

    private void Strike(stageCharacter caster)
    {
        var place = caster._body!.Position;
        knights.Fx.ef_burstMode.PlayAt(place + new Vector3(0, 5, 0));
        knights.Magic.UltimateSkillOn(caster._index, place, caster._isEnemy);
        knights.Sound.SkillImpact();
    }

    private bool IsCasting(bool isEnemy)
    {
        foreach (var fighter in knights.cha)
            if (fighter._isEnemy == isEnemy && fighter._ultimateSkillOn) return true;
        return false;
    }

    /// <summary>How long the strike of a job lasts.</summary>
    private static float UltimateSkillDuration(int job) => job switch
    {
        defKnightJob.LanceKnight or defKnightJob.Bard => 0.6f,
        defKnightJob.Wizard => 1.8f,
        defKnightJob.Pirates or defKnightJob.Ninja => 1.6f,
        _ => 1,
    };

    private void Act(stageCharacter caster, Shot shot)
    {
        // Without a living face only the mood and the glance are left out; the fog below does not
        // depend on it.
        if (caster.Emotion is { } face)
        {
            face.EmotionOnDirect(shot.Mood);
            if (shot.Extra == Extra.LookLeft) knights.StartRoutine(face.LookLeft(1));
            if (shot.Extra == Extra.LookRight) knights.StartRoutine(face.LookRight(1));
        }
        if (shot.Extra == Extra.Fog) knights.StartRoutine(knights.Fx.RepeatFogOnStep(caster._body!, 6, 0.2f));
    }

    /// <summary>The caster leads, everything else waits.</summary>
    private void TakeStage(stageCharacter caster, Shot shot)
    {
        // Lanes of the allies who are already casting. The caster must be excluded by name, since
        // Begin has marked it too.
        float[] taken = [.. knights.Allies.Where(a => a != caster && a._ultimateSkillOn).Select(a => a.Steps._chaTargetPos.X)];
        allyIndex_ultimateSkill = caster._index;
        caster._body!.Rotation = Quaternion.Identity;
        // The first caster steps in front of the boss, or of the current target if no boss lives.
        // A later one starts from its own lane and looks for room beside the others.
        var target = knights.Boss.Figure.IsAlive() ? knights.Boss.Figure : knights.Targeting.targetObj;
        float wanted = taken.Length == 0 && target.IsAlive() ? target.Position.X : caster.Steps._chaTargetPos.X;
        // Who flanks a leader at the edge wants a place beyond it.
        wanted = Math.Clamp(wanted, -knights.Mode.SideLimit, knights.Mode.SideLimit);
        caster.Steps._chaTargetPos.X = taken.Length > 0 ? FreePlace(wanted, taken) : wanted;
        caster.Steps._chaTargetPos.Z = 1;
        knights.ColorChange(caster._index, ToonLook.Ultimate);
        BurstModeOn();

        var body = caster._body;
        // From the verge the camera would look through trees and fences.
        float x = caster.Steps._chaTargetPos.X, aside = Math.Clamp(x + shot.Aside, -RoadHalf, RoadHalf) - x;
        knights.View.Rig?.SetCamDirect(body.Position + new Vector3(0, 6, CloseUpDistance), body.Position + closeUpMiddle);
        // The offset counts from the caster, while the limit holds for the road. A caster at 4
        // with an aside of 3 would put the camera at 7; it is held at 5, which leaves an offset of
        // 1.
        knights.View.ZoomCam(true, new(aside, shot.Height, CloseUpDistance), closeUpMiddle, body, body, CloseUpPace, 3, CloseUpLens);
        knights.View.ShowOnlyKnights();
        knights.Display.ShowSkillName(caster._knightPlayer!.GetJobName());
        knights.Formation.RunControl(0);
        knights.EraseAllBullet();
        knights.Display.ShowEvadeGauges(false);
    }

    /// <summary>The place nearest to the wanted one at which a caster stands beside those who cast already.</summary>
    private float FreePlace(float wanted, float[] taken)
    {
        // Candidates are the wanted place and both sides of each caster. With one caster at 0 and
        // 0 wanted, these are 0, -3.5 and 3.5; 0 is too close, and of the two equally near ones
        // the first, -3.5, wins if the side limit allows it.
        float[] places = [wanted, .. taken.Select(x => x - CastersApart), .. taken.Select(x => x + CastersApart)];
        // The small allowance keeps a place exactly CastersApart away from failing through
        // rounding.
        return places.Where(x => MathF.Abs(x) <= knights.Mode.SideLimit && taken.All(other => MathF.Abs(x - other) > CastersApart - 0.01f))
            .MinBy(x => MathF.Abs(x - wanted));
    }

    private IEnumerator UltimateSkillFinish(int chaIndex, float delay)
    {
        // Bullets are cleared again at each step, as new ones may appear during the strike. A
        // strike of 1 second takes about five steps.
        for (; delay > 0; delay -= 0.2f)
        {
            knights.EraseAllBullet();
            yield return Wait.Seconds(0.2f);
        }
        var caster = knights.cha[chaIndex];
        var knight = caster._knightPlayer!;
        caster._anim?.SetBool("magicCastOn", false);
        // Comes before the questions about who still casts, or the caster would count itself and
        // darkness and clock would never be released.
        caster.End(Busy.Casting);
        if (!caster._isEnemy)
        {
            // Another ally still in its cast keeps the darkness and the close-up.
            if (!IsAllyCasting)
            {
                BurstModeOff();
                knights.View.ResetCam();
            }
            knights.EraseAllBullet();
            knights.RestoreColour(chaIndex);
            caster.Emotion?.EmotionOnDirect(eEmotionKind.noface);
        }
        yield return HealParty(caster._isEnemy);

        if (!caster._isEnemy && knight.GetAbilityValue(eAbilityType.after_time) is > 0 and var seconds)
        {
            // One factor serves the whole team, not each knight. With an ability of 8 seconds in
            // each case, the first ultimate gives 8, the next 4, then 2.
            knights.Clock.PlusTime(seconds * afterTimeCount);
            afterTimeCount /= 2;
        }
        // The ability is in hundredths: 20 becomes a boost of 0.2. Unlike the extra time, it is
        // open to both sides.
        if (knight.GetAbilityValue(eAbilityType.after_power) is > 0 and var power)
            knights.StartRoutine(knights.Boosts.PowerBoostDuration(chaIndex, power * 0.01f, false));
        knights.SetShootMode(chaIndex, knights.Targeting.shootModeIndex);
        // The last of overlapping casts, of either side, sets the world going again.
        if (!IsAllyCasting && !IsRivalCasting) knights.Clock.GoOn(Standstill.Ultimate);
        knights.Rules.UltimateEnded();
    }

    /// <summary>Each healer of a side heals all who live, one a frame.</summary>
    private IEnumerator HealParty(bool isEnemy)
    {
        // The side is copied once, because the loops below run over many frames.
        var side = (isEnemy ? knights.Enemies : knights.Allies).ToArray();
        foreach (var healer in side)
        {
            if (healer._knightPlayer!.GetAbilityValue(eAbilityType.party_heal) is not (> 0 and var share)) continue;
            foreach (var fighter in side)
            {
                // Asked when the fighter's turn comes, so one who fell in the meantime is passed
                // over. Two healers and four living fighters take eight frames, and each fighter
                // is healed twice.
                if (!fighter._life) continue;
                knights.Ef_Heal(fighter._index);
                knights.Vitals.HealRate(fighter._index, share);
                yield return null;
            }
        }
    }

    /// <summary>
    /// Lights the place of the latest ally caster, so TakeStage must set the index and
    /// _chaTargetPos first.
    /// </summary>
    private void BurstModeOn()
    {
        knights.Sound.SkillStart();
        knights.Road.Light.Darken(Darkness.Ultimate, knights.cha[allyIndex_ultimateSkill].Steps._chaTargetPos);
    }

    private void BurstModeOff() => knights.Road.Light.Lighten(Darkness.Ultimate);
}
