/*
 * Makes a knight's weapon models and places them. SetWeapon replaces the models kept on the
 * knight, then hangs them on the body's spine through PutOnBack or lays them out under a parent
 * through ShowWeaponOnly. Weapons laid out are centred by their mesh bounds and reach their place
 * at once or through the MoveTarget routine. Hanging them back clears weaponMove, which stops
 * slides still under way.
 */
namespace Drumroad.Game.Art.Knights;

/// <summary>The knights' weapons: on the back, in the hands or shown alone.</summary>
public sealed partial class CharacterManager
{
    private const float PairGap = 0.4f, SlidePace = 30;

    /// <summary>
    /// Shared by the slides of both hands: clearing it ends them at their next step, so that none
    /// pulls a weapon off the back again.
    /// </summary>
    private bool weaponMove;

    /// <summary>Makes both weapons anew, on the back or, for a screen, alone under a parent.</summary>
    public void SetWeapon(KnightPlayer knight, SceneObject? parent = null)
    {
        var (right, left) = (knight.assetData._weaponName_R, knight.assetData._weaponName_L);
        // An empty name leaves that hand's present weapon alone; a name without a template still
        // removes it, as CreatWeapon then gives null.
        if (right != "")
        {
            knight.weapon_R?.Destroy();
            knight.weapon_R = CreatWeapon(right, knight.GetWeaponGrade(), true);
        }
        if (left != "")
        {
            knight.weapon_L?.Destroy();
            knight.weapon_L = CreatWeapon(left, knight.GetWeaponGrade(), false);
        }
        if (parent is null) PutOnBack(knight);
        else ShowWeaponOnly(knight, parent, true, false);
    }

    public static SceneObject? CreatWeapon(string name, int grade, bool isRight)
    {
        if (Templates.Create($"Weapon/wp_{name}{grade}") is not { } weapon) return null;
        weapon.Name = $"wp_{name}{grade}_{(isRight ? "R" : "L")}";
        weapon.Position = new(0, 0, -12);
        return weapon;
    }

    /// <summary>Hangs a weapon on the back; of a pair both hang higher.</summary>
    public static void WeponLinkSpine(SceneObject? weapon, SceneObject? spine, bool isRight, bool isPair)
    {
        if (weapon is null || spine is null) return;
        weapon.SetParent(spine, keepWorldPose: false);
        // Both of a pair hang at height 0.6, while two different weapons hang at 0.2 and -0.2.
        float side = isPair ? 0 : 0.2f, up = isPair ? 0.6f : 0, middle = MiddleOf(weapon).Z;
        weapon.LocalEuler = new(isRight ? 40 : 140, 0, 0);
        weapon.LocalPosition = isRight ? new(0.2f, side + up, -middle) : new(side, up - side, middle);
        if (!isRight) weapon.LocalScale = new(1, -1, 1);
    }

    /// <summary>Shows the weapons without their knight, or puts them back.</summary>
    public void ShowWeaponOnly(KnightPlayer knight, SceneObject? parent, bool on, bool moveOn)
    {
        weaponMove = on;
        if (!on)
        {
            PutOnBack(knight);
            return;
        }
        var (rightName, leftName) = (knight.assetData._weaponName_R, knight.assetData._weaponName_L);
        if (knight.weapon_R is { } right) Show(right, knight.weapon_L, 1, Weapons.Weapons.BroadsideOf(rightName));
        if (knight.weapon_L is { } left) Show(left, knight.weapon_R, -1, Weapons.Weapons.BroadsideOf(leftName) + 180);

        // Each lies along z and makes room for the other of a pair, which shows its other side.
        void Show(SceneObject weapon, SceneObject? other, int side, float roll)
        {
            // With breadths 1 on the right and 2 on the left, the centres stand at 1.2 and -0.7:
            // that leaves the gap of 0.4 and centres the pair as a whole. Subtracting the turned
            // middle puts the mesh's centre there, not its origin.
            float aside = other is null ? 0 : side * (BreadthOf(other) + PairGap) / 2;
            var target = new Vector3(aside, 0, 0) - Vector3.Transform(MiddleOf(weapon), Maths.Euler(0, 0, roll));
            weapon.SetParent(parent);
            weapon.LocalEuler = new(0, 0, roll);
            // Undoes the mirroring that WeponLinkSpine gives a left weapon.
            weapon.LocalScale = Vector3.One;
            if (moveOn) StartRoutine(MoveTarget(weapon, target));
            else weapon.LocalPosition = target;
        }
    }

    /// <summary>
    /// The diagonal of the cross-section, so that it is enough at any roll: sides of 3 and 4 give
    /// 5.
    /// </summary>
    public static float BreadthOf(SceneObject? weapon) => SizeOf(weapon) is var size ? new Vector2(size.X, size.Y).Length() : 0;

    /// <summary>
    /// The pattern does not match null, so a missing weapon, renderer or mesh gives a size of zero.
    /// </summary>
    public static Vector3 SizeOf(SceneObject? weapon) => weapon?.GetComponent<MeshRenderer>()?.Mesh?.Bounds is var (low, high) ? high - low : default;

    private static void PutOnBack(KnightPlayer knight)
    {
        if (knight.body is not { } body) return;
        bool isPair = knight.assetData._weaponName_L == knight.assetData._weaponName_R;
        WeponLinkSpine(knight.weapon_R, GetTransformSpine(body), true, isPair);
        WeponLinkSpine(knight.weapon_L, GetTransformSpine(body), false, isPair);
    }

    private IEnumerator MoveTarget(SceneObject weapon, Vector3 target)
    {
        // The exact comparison relies on MoveTowards landing on the target itself; a weapon
        // destroyed on the way ends the slide too.
        while (weapon.IsAlive() && weaponMove && weapon.LocalPosition != target)
        {
            weapon.LocalPosition = Maths.MoveTowards(weapon.LocalPosition, target, SlidePace * Time.Delta);
            yield return null;
        }
    }

    private static Vector3 MiddleOf(SceneObject weapon)
    {
        if (weapon.GetComponent<MeshRenderer>()?.Mesh is not { } mesh) return default;
        var (low, high) = mesh.Bounds;
        return (low + high) / 2;
    }
}
