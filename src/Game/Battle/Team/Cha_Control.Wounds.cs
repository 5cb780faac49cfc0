/*
 * Decides what a hit does and follows a death to its end. BulletHit passes a blow through
 * CanBeHit, the shield and the stand of the fighter before Vitals takes the damage; the survivor
 * goes to Recover, the fallen to Dead. Dead lays the body down and then, by side, counts the loss,
 * ends the stage or finds a new leader, and in modes fought in turn TagCharacter puts a reserve
 * knight into the same place of cha. Indices therefore stay valid through deaths, while the
 * stageCharacter behind one may be exchanged.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.Team;

/// <summary>What happens to a fighter that is hit, how it falls, and who takes its place.</summary>
public sealed partial class Cha_Control
{
    /// <summary>
    /// Slowed by 40 a second, a pace of 20 lasts half a second and turns the body by about 5 in
    /// all. SinkShare is the part of the way to the drum's centre covered in the second after that.
    /// </summary>
    private const float FallPace = 20, FallBrake = 40, SinkShare = 0.02f;
    /// <summary>Seconds with closed eyes: longer than anybody thinks about the offer to go on.</summary>
    private const float FallenFace = 20;
    /// <summary>
    /// A roll below 85 lets the hit through, so about 15 in 100 are dodged.
    /// </summary>
    private const int RivalDodge = 85;

    private int deadEnemyCount;

    internal int deadAllyCount { get; set; }
    /// <summary>Somebody has taken a fallen comrade's place.</summary>
    internal bool tagOn { get; private set; }

    /// <summary>Something struck a fighter; true when the hit counted. If not, a shot flies on.</summary>
    public bool BulletHit(bulletStat bullet, int chaIndex)
    {
        var fighter = cha[chaIndex];
        if (!CanBeHit(fighter)) return false;
        // An active shield takes the whole hit, however strong, and is spent at once whatever its
        // count. True is returned so that the shot ends here.
        if (fighter.Ability._shieldCount > 0 && fighter.Ability._extraEf is { IsDestroyed: false, IsActive: true } shield)
        {
            fighter.Ability._shieldCount = 0;
            EffectOn(10, shield.Position);
            shield.SetActive(false);
            return true;
        }
        // The stands do more than answer: they may roll aside, shake the camera or cast. During a
        // dash they are not asked at all, and the shot flies on.
        if (Dash.speedBoost || !(bullet._isPvpBullet ? StandRival(fighter) : StandMonster(fighter))) return false;

        var player = fighter._knightPlayer!;
        var place = fighter._body!.Position + new Vector3(0, 2, 2);
        Fx.ShowWound(place);
        // The fighter still flinches and the shot is used up, but Vitals never hears of it.
        if (fighter.Strikes(eAbilityType.nullify_damage))
        {
            Display.SkillTxtOn(chaIndex, eAbilityType.nullify_damage);
            StartRoutine(Recover(chaIndex, bullet._isPvpBullet));
            return true;
        }
        int damage = bullet._damage;
        if (bullet._explode && player.GetAbilityValue(eAbilityType.explode_guard) is > 0 and var guard)
        {
            Display.SkillTxtOn(chaIndex, eAbilityType.explode_guard);
            // A guard of 50 turns 201 into 100.5, and the cast cuts that to 100.
            damage = (int)(damage * ((100 - guard) * 0.01f));
        }
        // True means the blow was deadly; then Dead takes over, and neither flinching nor rage may
        // follow.
        if (Vitals.Damage(damage, chaIndex, bullet._isPvpBullet ? HitKind.Knight : HitKind.Monster, place, bullet._isFatal))
        {
            Dead(chaIndex);
            return true;
        }
        StartRoutine(Recover(chaIndex, bullet._isPvpBullet));
        // Not started while _afterDamage is set, so rage is not heaped on rage.
        if (!fighter.Power._afterDamage && player.GetAbilityValue(eAbilityType.rage) is > 0 and var rage)
        {
            StartRoutine(Boosts.PowerBoostDuration(chaIndex, rage * 0.01f, true));
            Display.SkillTxtOn(chaIndex, eAbilityType.rage);
        }
        return true;
    }

    /// <summary>A knight ran into a monster: in the fortress of the undead that is its end.</summary>
    public void Crash(int chaIndex)
    {
        // CanBeHit is asked last because asking has an effect: it may use up the _behit mark.
        if (Mode.TouchKills && !Dash.speedBoost && CanBeHit(cha[chaIndex])) Dead(chaIndex);
    }

    /// <summary>The fighter dies as soon as it does not cast.</summary>
    public void DeadReady(int chaIndex) => StartRoutine(DieAfterCast(chaIndex));

    /// <summary>Whether a hit counts. The second of two in quick succession is swallowed.</summary>
    private bool CanBeHit(stageCharacter fighter)
    {
        if (!fighter._life || !fighter._ready || stageFinish) return false;
        // This assigns and returns in one: the mark is cleared and the hit refused. A first hit
        // counts, a second during Recover is swallowed, and a third counts again even if Recover
        // still waits.
        if (fighter._behit) return fighter._behit = false;
        return !fighter._superArmor;
    }

    private bool StandRival(stageCharacter fighter)
    {
        // Only a mode fought alone allows a dodge, and only when the last evasion has cooled down;
        // otherwise the hit stands.
        if (!Mode.FightsAlone || fighter.Steps._evadeCool || Chance.Range(0, 100) < RivalDodge) return true;
        Dodging.RollAside(fighter, toTheRight: Chance.Range(0, 2) == 0);
        return false;
    }

    private bool StandMonster(stageCharacter fighter)
    {
        if (Ultimates.IsAllyCasting) return false;
        Vibration(false);
        if (Formation.autoOn)
        {
            // Under automatic steering a ready ultimate answers the blow: it is cast and the hit
            // does not count. This needs the automatic skill switched on.
            if (!Display.GetAutoSkill() || !fighter._ultimateSkillReady) return true;
            Ultimates.UltimateSkillCast(fighter._index);
            return false;
        }
        // Under the player's hand the knight is thrown back: its collider moves 1 at once, its
        // target place 3.
        fighter.Steps._childCollider!.Position -= Vector3.UnitZ;
        fighter.Steps._chaTargetPos.Z -= 3;
        return true;
    }

    private IEnumerator Recover(int chaIndex, bool isPvpBullet)
    {
        var fighter = cha[chaIndex];
        // If an earlier hit is still being recovered from, that routine does the restoring, and a
        // second would only disturb it.
        if (fighter._behit) yield break;
        if (!isPvpBullet)
        {
            Sound.Blocked();
            fighter._anim?.Play("block");
            fighter._anim?.SetLayerWeight(1, 0);
            fighter.Begin(Formation.autoOn ? Busy.Reeling : Busy.Blocking);
        }
        fighter._behit = true;
        ColorChange(chaIndex, ToonLook.Hit);
        yield return Wait.Seconds(isPvpBullet ? 0.2f : 0.05f);
        // Both marks are ended because the steering may have changed during the wait, so autoOn no
        // longer tells which was begun.
        fighter.End(Busy.Blocking | Busy.Reeling);
        fighter._behit = false;
        RestoreColour(chaIndex);
    }

    private IEnumerator DieAfterCast(int chaIndex)
    {
        while (cha[chaIndex]._ultimateSkillOn) yield return null;
        Dead(chaIndex);
    }

    private void Dead(int chaIndex)
    {
        var fighter = cha[chaIndex];
        // LayDown clears _life, so a second call stops here and the same death is not counted
        // twice.
        if (!fighter._life) return;
        LayDown(fighter);
        if (fighter._isEnemy) RivalDied(fighter);
        else AllyDied(fighter);
    }

    /// <summary>
    /// Only the fall itself: counting, succession and the end of the stage are left to RivalDied
    /// and AllyDied, so a caller that uses this directly gets none of them.
    /// </summary>
    internal void LayDown(stageCharacter fighter)
    {
        SetShootMode(fighter._index, 0);
        fighter._anim?.SetLayerWeight(1, 0);
        fighter._life = false;
        fighter.StopRage();
        fighter.Power.EndBoosts();

        if (fighter._knightPlayer!.pet is { IsActive: true } pet) pet.GetComponent<PetMove_Stage>()!.DestroyObj();
        if (fighter.Shots._bulletEx.IsAlive()) fighter.Shots._bulletEx.EndWithKnight();
        fighter.Ability.Show(false);
        Magic.RemoveUltimateSkill(fighter._index);
        Vitals.Dead(fighter._index);

        fighter._anim?.Play("dead");
        fighter.Emotion?.EmotionOn(eEmotionKind.tired, FallenFace);
        var body = fighter._body!;
        body.GetComponent<Cha_Animator_Receiver>()?.Erase();
        if (body.GetComponent<Collider>() is { } collider) collider.IsOn = false;
        if (fighter.Gaze._script_ai is { } look) look.weight = 0;
        fighter.Steps._childCollider?.SetActive(false);
        fighter._shadow?.Destroy();
        // From here the routine has charge of the body and destroys it after about one and a half
        // seconds, unless the stage ends during the tipping.
        StartRoutine(DeadRotation(body));
        fighter.EndAll();
        fighter._behit = fighter._ultimateSkillReady = fighter.Power._dodgeAttack = fighter.Steps._rideOn = false;
    }

    private void RivalDied(stageCharacter rival)
    {
        Road.Slots.RemoveEtcObj(rival._body!);
        rival._gauge?.Object.Destroy();
        // Measured against the whole plan, reserve included: with five rivals planned, three
        // deaths do not clear the stage.
        if (++deadEnemyCount >= Plan.Rivals.Count)
        {
            Ending.StageClear();
            return;
        }
        // Where nobody else of the side lives, the leader's index stays, and the knight tagged
        // into that place leads.
        ChangeMainIndex(isEnemy: true);
        if (Mode.FightsInTurn) TagNext(rival, Plan.Rivals);
        Boosts.Avenge(Enemies);
    }

    private void AllyDied(stageCharacter knight)
    {
        deadAllyCount++;
        // Two ways to fail: the whole team has fallen, or the leader has fallen in a mode with
        // friends, however many still live.
        if (deadAllyCount >= Plan.Team.Count || knight._index == mainAllyIndex && Mode.HasFriends)
        {
            View.ShowFallen(knight._body!);
            Ending.StageFail();
            return;
        }
        ChangeMainIndex(isEnemy: false);
        if (Mode.FightsInTurn) TagNext(knight, Plan.Team);
        else if (!Ultimates.IsAllyCasting)
        {
            View.ShowFallen(knight._body!);
            StartRoutine(ResetCamDelay(0.05f));
        }
        Boosts.Avenge(Allies);
    }

    private IEnumerator ResetCamDelay(float delay)
    {
        yield return Wait.Seconds(delay);
        // Asked again because a cast may have begun during the delay, and the reset would pull the
        // camera off the caster.
        if (!Ultimates.IsAllyCasting) View.ResetCam();
    }

    /// <summary>Where a side's leader has fallen, the next who lives takes over.</summary>
    internal void ChangeMainIndex(bool isEnemy)
    {
        // Rivals sit behind the allies in cha, so their search starts at allyChaCount. With three
        // on each side and rival 4 fallen, it tries 5, 3, 4; if none lives, the index stays.
        int first = isEnemy ? allyChaCount : 0, count = isEnemy ? enemyChaCount : allyChaCount, main = isEnemy ? mainEnemyIndex : mainAllyIndex;
        if (cha[main]._life) return;
        for (int i = 1; i <= count; i++)
        {
            int next = first + (main - first + i) % count;
            if (!cha[next]._life) continue;
            if (isEnemy) mainEnemyIndex = next;
            else
            {
                mainAllyIndex = next;
                cha[next].Steps._autoMove = false;
            }
            return;
        }
    }

    private void TagNext(stageCharacter fallen, IEnumerable<KnightPlayer> reserve)
    {
        // Takes the first unused knight in the plan's order; when none is left, the place stays
        // fallen.
        if (reserve.FirstOrDefault(knight => !knight.used) is { } next)
            StartRoutine(TagCharacter(0.2f, fallen._index, fallen._isEnemy, next));
    }

    private IEnumerator TagCharacter(float delay, int chaIndex, bool isEnemy, KnightPlayer player)
    {
        // Marked before the wait, so that another fall within the delay picks a different knight.
        tagOn = player.used = true;
        yield return Wait.Seconds(delay);
        if (stageFinish) yield break;
        cha[chaIndex].DropGear();
        // The new fighter takes over the old index, so the gear of the old one must be dropped
        // before the reference is lost.
        cha[chaIndex] = new stageCharacter();
        Outfitter.SetCharacter(cha[chaIndex], chaIndex, player, isEnemy);
        Vitals.ChargeUltimate(chaIndex, 0.5f);
        yield return null;
        StartRoutine(Outfitter.SummonCha(0, 0.3f, 0.5f, chaIndex));
        if (!isEnemy) Outfitter.Ef_Summon(chaIndex);
    }

    /// <summary>Tips over with the turning world, then sinks into it.</summary>
    internal IEnumerator DeadRotation(SceneObject body)
    {
        // Bodies facing opposite ways get opposite axes, so both sides tip the same way as seen
        // from themselves.
        var axis = body.Forward.Z > 0 ? -Vector3.UnitX : Vector3.UnitX;
        for (float pace = FallPace; pace > 0; pace -= FallBrake * Time.Delta)
        {
            if (stageFinish || !body.IsAlive()) yield break;
            body.RotateAround(Drum.Centre, axis, pace * Time.Delta);
            yield return null;
        }
        // Hung on the road so that it is carried along while it sinks.
        body.SetParent(Road.Object);
        var sink = (Drum.Centre - body.Position) * SinkShare;
        for (float left = 1; left > 0 && body.IsAlive(); left -= Time.Delta)
        {
            body.Position += sink * Time.Delta;
            yield return null;
        }
        if (body.IsAlive()) body.Destroy();
    }
}
