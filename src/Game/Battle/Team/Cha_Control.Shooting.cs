using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>The attack clips fire: each has an event where a shot leaves the weapon. Shots fly and hit by themselves.</summary>
public sealed partial class Cha_Control
{
    private const int ShotsToAbility = 25;
    private const float HeldScale = 1.25f;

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
        if (fighter._attackStop || !fighter._body.IsAlive()) return;
        var shot = fighter._bulletTrans[fighter._curBulletIndex];
        var from = FirePoint(fighter, sideDir);
        var aim = Aim(fighter, from);
        aim = aim with { X = Math.Clamp(aim.X, -fighter._sideRange, fighter._sideRange), Y = MathF.Max(aim.Y, 0) };
        Pose(fighter, shot, sideDir, ref from, ref aim);
        if (++fighter._shootCount >= ShotsToAbility)
        {
            fighter._shootCount = 0;
            ReleaseAbility(fighter, aim);
        }
        SoundShot(fighter);
        Launch(shot, from, aim);
        fighter._curBulletIndex = (fighter._curBulletIndex + 1) % stageCharacter.Shots;
        Yell(chaIndex);
    }

    /// <summary>A thrown weapon is back in the hand.</summary>
    public void AttackThrowOn(int chaIndex, int attackIndex)
    {
        var weapon = attackIndex switch { 0 => cha[chaIndex]._weaponR, 1 => cha[chaIndex]._weaponL, _ => null };
        if (weapon.IsAlive()) weapon.LocalScale = new(HeldScale);
    }

    public void BulletShootExtra(int chaIndex)
    {
        var fighter = cha[chaIndex];
        if (stageFinish || !fighter._life || fighter._skill[2] == 0) return;
        var place = fighter._body!.Position;
        if (!fighter._isEnemy) StartRoutine(FogOnRotDissolveLoop(place + new Vector3(0, 3, 1.5f), 2, 0.2f));
        Launch(fighter._bulletEx, place, fighter._isEnemy ? new(0, 1, -3) : Vector3.UnitZ);
        fighter._bulletEx?.OfferMessage("MagicStart");
    }

    public void Ef_ImpactGround(int chaIndex) => EffectOn(3, cha[chaIndex]._body!.Position + new Vector3(0, 0, 5));

    /// <summary>Event of the clip in which the weapons change their place.</summary>
    public void SwitchWeapon(int chaIndex)
    {
        script_sound?.DragOff();
        SwitchWeaponLink(chaIndex);
    }

    private IEnumerator AttackExtra(int chaIndex)
    {
        var fighter = cha[chaIndex];
        fighter._exAttack = true;
        while (fighter._ultimateSkillOn || fighter._attackStop || fighter._shootMode == 0)
        {
            yield return null;
            fighter = cha[chaIndex];
            if (!fighter._life || !fighter._ready) yield break;
        }
        if (stageFinish) yield break;

        if (fighter._ef_gather.IsAlive())
        {
            fighter._ef_gather.Euler = new(0, Chance.Range(0, 360), 0);
            Restart(fighter._ef_gather);
        }
        script_sound?.Dodge();
        fighter._curLookWeight = fighter._lookWeight = 0;
        fighter._anim?.SetLayerWeight(1, 0);
        fighter._anim?.Play("ex1", 0);
        fighter._attackStop = true;
        if (Strikes(fighter, eAbilityType.bullet_eraser))
        {
            script_ui?.SkillTxtOn(chaIndex, eAbilityType.bullet_eraser);
            EraseAllBullet();
            if (!fighter._isEnemy) ef_eraser.EraseBulletOn();
        }

        yield return Wait.Seconds(0.5f);
        fighter = cha[chaIndex];
        if (!fighter._life || !fighter._ready) yield break;
        fighter._exAttack = false;
        ResetMotion(chaIndex);
    }

    private IEnumerator SwitchWeaponAction(int chaIndex, bool draw, float delay)
    {
        cha[chaIndex]._drawWeapon = draw ? 1 : 0;
        yield return Wait.Seconds(delay);
        cha[chaIndex]._anim?.SetBool("equipSwitch", true);
    }

    /// <summary>Puts the weapons at once where they are asked for: into the hands or on the back.</summary>
    private void SwitchWeaponLink(int chaIndex)
    {
        var fighter = cha[chaIndex];
        if (fighter._anim is null) return;
        fighter._anim.SetBool("equipSwitch", false);
        if (fighter._drawWeapon >= 1)
        {
            Hold(fighter._weaponR, fighter._d_hand_R);
            Hold(fighter._weaponL, fighter._d_hand_L);
            fighter._drawWeapon = 2;
            return;
        }
        Sheathe(fighter._weaponR, fighter._d_spine, isRight: true);
        Sheathe(fighter._weaponL, fighter._d_spine, isRight: false);
        fighter._drawWeapon = 0;
    }

    /// <summary>Nobody shoots before the weapons are out, nor after the end.</summary>
    private void SetShootMode(int chaIndex, int mode)
    {
        var fighter = cha[chaIndex];
        if (fighter._drawWeapon != 2 || stageFinish) mode = 0;
        if (mode == fighter._shootMode) return;
        fighter._shootMode = mode;
        fighter._anim?.SetInt("shootMode", mode);
        fighter._ready = true;
    }

    private static Vector3 FirePoint(stageCharacter fighter, int sideDir)
    {
        if (fighter._centerFire) return fighter._body!.Position + new Vector3(0, 2, fighter._isEnemy ? -fighter._firePosZ : fighter._firePosZ);
        var muzzle = (uint)sideDir < 2 && fighter._d_fire[sideDir].IsAlive() ? fighter._d_fire[sideDir] : sideDir == 1 ? fighter._d_hand_L : fighter._d_hand_R;
        return muzzle!.Position;
    }

    private Vector3 Aim(stageCharacter fighter, Vector3 from)
    {
        targetHeight = 0;
        if (fighter._isEnemy) return NearestAlly(from.X) - from + new Vector3(0, 5, 0);
        if (!targetCollider.IsAlive() && !IsOnCart) return new(0, 0, 30);
        targetHeight = Vector3.Distance(targetColliderPos, Drum.Centre) - Respawn.Radius - 3;
        return targetColliderPos - from;
    }

    private Vector3 NearestAlly(float x)
    {
        var nearest = myPos;
        foreach (var ally in Allies)
        {
            if (ally._index == mainAllyIndex || !ally._life || !ally._body.IsAlive()) continue;
            var place = ally._body.Position;
            if (MathF.Abs(place.X - x) < MathF.Abs(nearest.X - x)) nearest = place;
        }
        return nearest;
    }

    private void Pose(stageCharacter fighter, SceneObject? shot, int side, ref Vector3 from, ref Vector3 aim)
    {
        var figure = shot?.Child(0);
        switch (fighter._bulletKind)
        {
            case Weapon.Swung:
                if (figure is not null) figure.LocalEuler = (uint)side < (uint)swings.Length ? swings[side] : default;
                break;
            case Weapon.Thrown:
                if ((side == 0 ? fighter._weaponR : fighter._weaponL) is { } thrown) thrown.LocalScale = default;
                if (figure is not null) figure.LocalEuler = new(0, 0, (side - 0.5f) * 80);
                break;
            case Weapon.Bow:
                from.X += side * 0.8f;
                break;
            case Weapon.Gun:
                if (fighter._weaponR.IsAlive()) pt_shell.Emit(1, fighter._weaponR.Position);
                break;
            case Weapon.Knives:
                if (figure is not null) figure.LocalEuler = new(0, 0, (side - 1.5f) * 80);
                break;
            case Weapon.Fan:
                if (shot is not null) shot.LocalScale = new(1.6f - 0.6f * Math.Abs(side));
                from.X += side * 1.6f;
                aim.X -= side;
                break;
        }
    }

    /// <summary>Every so many shots the knight's own ability strikes along.</summary>
    private static void ReleaseAbility(stageCharacter fighter, Vector3 aim)
    {
        if (!fighter._extraEf.IsAlive()) return;
        switch (fighter._knightPlayer!.myAbility._type)
        {
            case eAbilityType.freeze or eAbilityType.stream:
                Launch(fighter._extraEf, fighter._body!.Position, aim);
                break;
            case eAbilityType.fire_pillar:
                Launch(fighter._extraEf, fighter._body!.Position, aim);
                fighter._extraEf.SendMessage("MagicStart");
                break;
            case eAbilityType.pet_master:
                if (Maths.LookRotation(aim, Vector3.UnitY) is { } turn) fighter._extraEf.Rotation = turn;
                fighter._extraEf.SendMessage("MagicStart");
                break;
        }
    }

    /// <summary>Sends an object on its way. One that still flies begins anew.</summary>
    private static void Launch(SceneObject? shot, Vector3 from, Vector3 aim)
    {
        if (!shot.IsAlive()) return;
        shot.SetActive(false);
        shot.Place(from, Maths.LookRotation(aim, Vector3.UnitY) ?? shot.Rotation);
        shot.SetActive(true);
    }

    private static void Restart(SceneObject effect) => effect.SetActive(false).SetActive(true);

    private static void Hold(SceneObject? weapon, SceneObject? hand)
    {
        if (!weapon.IsAlive()) return;
        weapon.SetParent(hand, keepWorldPose: false);
        weapon.LocalScale = new(HeldScale);
    }

    private static void Sheathe(SceneObject? weapon, SceneObject? spine, bool isRight)
    {
        if (!weapon.IsAlive()) return;
        var (low, high) = weapon.GetComponent<MeshRenderer>()?.Mesh?.Bounds ?? default;
        float middle = (low.Z + high.Z) / 2;
        weapon.SetParent(spine, keepWorldPose: false);
        weapon.LocalEuler = new(isRight ? 40 : 140, 0, 0);
        weapon.LocalPosition = isRight ? new(0.4f - high.X, 0.2f, -middle) : new(0.2f - high.X, -0.2f, middle);
    }

    /// <summary>Draws whether an ability that works in so many cases of a hundred works now.</summary>
    private static bool Strikes(stageCharacter fighter, int ability)
    {
        float value = fighter._knightPlayer!.GetAbilityValue(ability);
        return value > 0 && Chance.Range(0, 100) < value;
    }
}
