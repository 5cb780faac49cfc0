namespace Drumroad.Game.Battle.Team;

/// <summary>A fighter's weapons, where it carries them, and how shots leave them.</summary>
public sealed class FighterArms(stageCharacter fighter)
{
    /// <summary>The size of a weapon in the hand.</summary>
    public const float HeldScale = 1.25f;

    public SceneObject? _weaponR, _weaponL;
    public SceneObject? _d_hand_R, _d_hand_L, _d_spine;
    /// <summary>0 on the back, 1 asked for, 2 in the hands.</summary>
    public int _drawWeapon;

    public int _bulletKind;
    /// <summary>Shots leave from before the body, this far ahead, and not from a weapon.</summary>
    public bool _centerFire;
    public float _firePosZ;
    /// <summary>Where shots leave the right and the left weapon.</summary>
    public SceneObject?[] _d_fire = new SceneObject?[2];

    /// <summary>Puts the weapons at once where they are asked for: into the hands or on the back.</summary>
    public void SwitchWeaponLink()
    {
        if (fighter._anim is not { } anim) return;
        anim.SetBool("equipSwitch", false);
        if (_drawWeapon >= 1)
        {
            Hold(_weaponR, _d_hand_R);
            Hold(_weaponL, _d_hand_L);
            _drawWeapon = 2;
            return;
        }
        Sheathe(_weaponR, _d_spine, isRight: true);
        Sheathe(_weaponL, _d_spine, isRight: false);
        _drawWeapon = 0;
    }

    /// <param name="side">The hand or the blow, as the weapon has it.</param>
    public Vector3 FirePoint(int side)
    {
        if (_centerFire) return fighter._body!.Position + new Vector3(0, 2, fighter._isEnemy ? -_firePosZ : _firePosZ);
        var muzzle = (uint)side < 2 && _d_fire[side].IsAlive() ? _d_fire[side] : side == 1 ? _d_hand_L : _d_hand_R;
        return muzzle!.Position;
    }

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
}
