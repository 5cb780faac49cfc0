/*
 * Turns events of the attack clips into shots, and decides when a fighter may shoot at all.
 * BulletShoot takes the next shot from the fighter's ring, aims it, lets Pose adapt it to the
 * weapon, and hands it to Launch. A second path runs beside it: CountToExtraAttack counts down and
 * starts AttackExtra, which plays the clip "ex1", while BulletShootExtra sends off the extra
 * bullet. SetShootMode holds the gate for both, since AttackExtra waits as long as the shoot mode
 * is 0.
 */
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>The attack clips fire: each has an event where a shot leaves the weapon. Shots fly and hit by themselves.</summary>
public sealed partial class Cha_Control
{
    /// <summary>
    /// The 25th shot sets the ability free and puts the count back to 0, so the next release comes
    /// 25 shots later.
    /// </summary>
    private const int ShotsToAbility = 25;

    /// <summary>How the shots of a weapon leave it.</summary>
    private static class Weapon
    {
        public const int Swung = 0, Thrown = 1, Bow = 2, Gun = 3, Knives = 5, Fan = 8;
    }

    /// <summary>The turns of a blade's trace, by the blow's number.</summary>
    private static readonly Vector3[] swings =
        [new(0, 0, -90), new(0, 0, 220), new(0, 0, -40), new(0, 0, 160), new(0, 0, 40), new(0, 0, 160), new(0, 30, 0), new(0, -20, 180)];

    /// <param name="sideDir">The hand, the blow or the place in a volley, as the weapon has it.</param>
    public void BulletShoot(int chaIndex, int sideDir)
    {
        var fighter = cha[chaIndex];
        // Leaves before the ring index and the shot count move, so a halted fighter loses neither.
        if (fighter._attackStop || !fighter._body.IsAlive()) return;
        var shots = fighter.Shots;
        var shot = shots._bulletTrans[shots._curBulletIndex];
        var from = fighter.Arms.FirePoint(sideDir);
        var aim = Targeting.Aim(fighter, from);
        // Keeps the aim inside the fighter's side range and never below level: with a range of 5,
        // an aim of (8, -2) becomes (5, 0).
        aim = aim with { X = Math.Clamp(aim.X, -fighter.Gaze._sideRange, fighter.Gaze._sideRange), Y = MathF.Max(aim.Y, 0) };
        // Must come before Launch and ReleaseAbility, because it may shift both the start and the
        // aim.
        Pose(fighter, shot, sideDir, ref from, ref aim);
        if (++shots._shootCount >= ShotsToAbility)
        {
            shots._shootCount = 0;
            ReleaseAbility(fighter, aim);
        }
        fighter.SoundShot();
        Launch(shot, from, aim);
        // Wraps to 0 after the last place of the ring. A shot still flying when its turn comes
        // again is cut short and relaunched.
        shots._curBulletIndex = (shots._curBulletIndex + 1) % FighterShots.Ring;
        Yell(chaIndex);
    }

    /// <summary>A thrown weapon is back in the hand.</summary>
    public void AttackThrowOn(int chaIndex, int attackIndex)
    {
        // Pose shrinks the same weapon to nothing when it is thrown, so this event has to follow
        // to make it visible again. Numbers other than 0 and 1 give null and change nothing.
        var weapon = attackIndex switch { 0 => cha[chaIndex].Arms._weaponR, 1 => cha[chaIndex].Arms._weaponL, _ => null };
        if (weapon.IsAlive()) weapon.LocalScale = new(FighterArms.HeldScale);
    }

    public void BulletShootExtra(int chaIndex)
    {
        var fighter = cha[chaIndex];
        // Asked again here because the fighter may have died, or the stage ended, since the attack
        // was begun.
        if (stageFinish || !fighter._life || fighter.Power._skill[2] == 0) return;
        var place = fighter._body!.Position;
        if (!fighter._isEnemy) StartRoutine(Fx.FogOnRotDissolveLoop(place + new Vector3(0, 3, 1.5f), 2, 0.2f));
        // The sides face each other along Z: an enemy shoots towards -Z and slightly upward, an
        // ally straight along +Z.
        Launch(fighter.Shots._bulletEx, place, fighter._isEnemy ? new(0, 1, -3) : Vector3.UnitZ);
        fighter.Shots._bulletEx?.MagicStart();
    }

    public void Ef_ImpactGround(int chaIndex) => EffectOn(3, cha[chaIndex]._body!.Position + new Vector3(0, 0, 5));

    /// <summary>Event of the clip in which the weapons change their place.</summary>
    public void SwitchWeapon(int chaIndex)
    {
        Sound.DragOff();
        cha[chaIndex].Arms.SwitchWeaponLink();
    }

    /// <summary>Lets a fighter shout now and then. It counts how often it was asked, not the time.</summary>
    public void Yell(int chaIndex)
    {
        var fighter = cha[chaIndex];
        // Each call takes off 0.2 until the value is below zero. From 0.5 it goes to 0.3, 0.1 and
        // -0.1, so three calls stay silent and the fourth shouts.
        if (fighter._delay_yell >= 0)
        {
            fighter._delay_yell -= 0.2f;
            return;
        }
        Sound.Yell(chaIndex);
        fighter._delay_yell = stageCharacter.NextYell();
    }

    /// <summary>Nobody shoots before the weapons are out, nor after the end.</summary>
    internal void SetShootMode(int chaIndex, int mode)
    {
        var fighter = cha[chaIndex];
        // Until _drawWeapon is 2, a wish to shoot is turned into 0 and not remembered; the caller
        // has to ask again later.
        if (fighter.Arms._drawWeapon != 2 || stageFinish) mode = 0;
        if (mode == fighter.Shots._shootMode) return;
        fighter.Shots._shootMode = mode;
        fighter._anim?.SetInt("shootMode", mode);
        // Set on a change in either direction, also to 0. CanBeHit refuses hits on a fighter that
        // is not ready, so this also opens it to harm.
        fighter._ready = true;
    }

    internal IEnumerator SwitchWeaponAction(int chaIndex, bool draw, float delay)
    {
        // Changed before the wait, not with the clip: as neither 0 nor 1 is 2, SetShootMode
        // refuses to shoot from this moment.
        cha[chaIndex].Arms._drawWeapon = draw ? 1 : 0;
        yield return Wait.Seconds(delay);
        cha[chaIndex]._anim?.SetBool("equipSwitch", true);
    }

    internal void CountToExtraAttack(stageCharacter fighter)
    {
        // Stands before the countdown, so the wait is frozen while the fighter is not ready or
        // already in an extra attack.
        if (fighter.Power._skill[2] <= 0 || !fighter._ready || fighter._exAttack) return;
        if (fighter.Shots._delay_skill >= 0)
        {
            // Takes off one frame's time per call, so the wait is right only if this is called
            // once a frame for each fighter.
            fighter.Shots._delay_skill -= Time.Delta;
            return;
        }
        fighter.Shots._delay_skill = Chance.Range(5f, 7f);
        // Allies wait less by their ability: a draw of 6 seconds with a value of 2 leaves 4.
        if (!fighter._isEnemy) fighter.Shots._delay_skill -= fighter._knightPlayer!.GetAbilityValue(eAbilityType.skill_coolTime);
        StartRoutine(AttackExtra(fighter._index));
    }

    private IEnumerator AttackExtra(int chaIndex)
    {
        var fighter = cha[chaIndex];
        fighter.Begin(Busy.Gathering);
        // Holds the attack back until the fighter is free and shooting. Death or loss of readiness
        // is checked after each frame, as both can happen during the wait.
        while (fighter._attackStop || fighter.Shots._shootMode == 0)
        {
            yield return null;
            if (!fighter._life || !fighter._ready) yield break;
        }
        if (stageFinish) yield break;

        if (fighter._ef_gather.IsAlive())
        {
            fighter._ef_gather.Euler = new(0, Chance.Range(0, 360), 0);
            fighter._ef_gather.Restart();
        }
        Sound.Dodge();
        fighter.Gaze._curLookWeight = fighter.Gaze._lookWeight = 0;
        // Layer 1 is faded out so that it does not cover the clip played on layer 0.
        fighter._anim?.SetLayerWeight(1, 0);
        fighter._anim?.Play("ex1", 0);
        fighter.Begin(Busy.Bursting);
        if (fighter.Strikes(eAbilityType.bullet_eraser))
        {
            Display.SkillTxtOn(chaIndex, eAbilityType.bullet_eraser);
            EraseAllBullet();
            if (!fighter._isEnemy) Fx.ef_eraser.EraseBulletOn();
        }

        yield return Wait.Seconds(0.5f);
        fighter.End(Busy.Gathering | Busy.Bursting);
    }

    private void Pose(stageCharacter fighter, SceneObject? shot, int side, ref Vector3 from, ref Vector3 aim)
    {
        var arms = fighter.Arms;
        // Start and aim come by reference and go back changed to BulletShoot. A kind without a
        // case leaves the shot as it is.
        switch (arms._bulletKind)
        {
            case Weapon.Swung:
                // As uint a negative side becomes a huge number, so one comparison guards both
                // ends of swings; outside it the blade gets no turn.
                if (shot.IsAlive()) shot.Part("figure").LocalEuler = (uint)side < (uint)swings.Length ? swings[side] : default;
                break;
            case Weapon.Thrown:
                if ((side == 0 ? arms._weaponR : arms._weaponL) is { } thrown) thrown.LocalScale = default;
                // Side 0 tilts the figure by -40, side 1 by 40.
                if (shot.IsAlive()) shot.Part("figure").LocalEuler = new(0, 0, (side - 0.5f) * 80);
                break;
            case Weapon.Bow:
                from.X += side * 0.8f;
                break;
            case Weapon.Gun:
                if (arms._weaponR.IsAlive()) Fx.pt_shell.Emit(1, arms._weaponR.Position);
                break;
            case Weapon.Knives:
                // Sides 0 to 3 give -120, -40, 40 and 120.
                if (shot.IsAlive()) shot.Part("figure").LocalEuler = new(0, 0, (side - 1.5f) * 80);
                break;
            case Weapon.Fan:
                // The middle shot is the largest: 1.6 at side 0, 1.0 at 1 or -1. Outer shots start
                // 1.6 further out per place but aim 1 further in, so their paths draw together.
                if (shot.IsAlive()) shot.LocalScale = new(1.6f - 0.6f * Math.Abs(side));
                from.X += side * 1.6f;
                aim.X -= side;
                break;
        }
    }

    /// <summary>Every so many shots the knight's own ability strikes along.</summary>
    private static void ReleaseAbility(stageCharacter fighter, Vector3 aim)
    {
        if (fighter.Ability._extraEf is not { IsDestroyed: false } effect) return;
        switch (fighter._knightPlayer!.myAbility._type)
        {
            case eAbilityType.freeze or eAbilityType.stream:
                Launch(effect, fighter._body!.Position, aim);
                break;
            case eAbilityType.fire_pillar:
                Launch(effect, fighter._body!.Position, aim);
                effect.MagicStart();
                break;
            case eAbilityType.pet_master:
                // LookRotation can yield null, and then the effect keeps the turn it had.
                if (Maths.LookRotation(aim, Vector3.UnitY) is { } turn) effect.Rotation = turn;
                effect.MagicStart();
                break;
        }
    }

    /// <summary>Sends an object on its way. One that still flies begins anew.</summary>
    private static void Launch(SceneObject? shot, Vector3 from, Vector3 aim)
    {
        if (!shot.IsAlive()) return;
        // Moved while switched off, so that whatever begins on activation already finds the new
        // place and direction.
        shot.SetActive(false);
        shot.Place(from, Maths.LookRotation(aim, Vector3.UnitY) ?? shot.Rotation);
        shot.SetActive(true);
    }
}
