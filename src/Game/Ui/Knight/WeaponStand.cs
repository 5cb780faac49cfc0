/*
 * Puts one knight's weapon on a small stage of its own, fitted to a fixed room. Take remembers the
 * knight as owner and hands it to CharacterManager with the holder; Renew and GiveBack work on
 * that owner and do nothing while there is none. The outer object carries the sway and the inner
 * one the lean and the scale, so Sway can overwrite its rotation on each call without touching the
 * fit.
 */
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Holds a knight's weapon beside it, to be looked at.</summary>
internal sealed class WeaponStand
{
    private const float SingleLean = 25, SwayDegrees = 24, SwayPace = 1.3f, LargestScale = 1.3f, WeaponRoom = 3.4f;
    private static readonly Quaternion upright = Maths.Euler(-85, 0, 0);

    private readonly SceneObject stand = new SceneObject("weaponParent") { LocalPosition = Place }.SetActive(false);
    private readonly SceneObject holder;
    private KnightPlayer? owner;

    public WeaponStand() => holder = new SceneObject("weapon", stand);

    public static Vector3 Place { get; } = new(-4.7f, 52.6f, 3);

    public void Take(KnightPlayer knight)
    {
        owner = knight;
        stand.SetActive(true);
        // A lone weapon leans by 25 degrees; with something in weapon_L there is no lean.
        holder.LocalRotation = Maths.Euler(0, 0, knight.weapon_L is null ? SingleLean : 0) * upright;
        Fit(knight);
        CharacterManager.Instance.ShowWeaponOnly(knight, holder, true, true);
        InvenKnightEquip.Ai?.SetLookObj(stand);
    }

    /// <summary>Shows what became of the weapon.</summary>
    public void Renew()
    {
        if (owner is null) return;
        CharacterManager.Instance.SetWeapon(owner, holder);
        Fit(owner);
    }

    public void GiveBack()
    {
        if (owner is null) return;
        CharacterManager.Instance.ShowWeaponOnly(owner, holder, false, false);
        owner = null;
        stand.SetActive(false);
    }

    public void Sway() => stand.LocalEuler = new(0, SwayDegrees * MathF.Sin((float)Time.Now * SwayPace), 0);

    public void Destroy() => stand.Destroy();

    private void Fit(KnightPlayer knight)
    {
        float length = CharacterManager.SizeOf(knight.weapon_R ?? knight.weapon_L).Length();
        float breadth = CharacterManager.BreadthOf(knight.weapon_R) + CharacterManager.BreadthOf(knight.weapon_L);
        // The larger extent decides: 4 gives a scale of .85, while 2 would give 1.7 and is held at
        // 1.3. An extent of 0 divides to infinity and ends at 1.3 too.
        holder.LocalScale = new(MathF.Min(LargestScale, WeaponRoom / MathF.Max(length, breadth)));
    }
}
