/*
 * Changes a knight's level, the grade that caps it, and the weapon's level. SetLevel and
 * SetLevelGrade refuse a value out of range, while ChangeWeaponLevel clamps it. An accepted change
 * is stored first, then goes through UpdateStatus and Save, so true means that something really
 * changed.
 */
using Drumroad.Game.Tables;

namespace Drumroad.Game.Model.Knights;

public sealed partial class KnightPlayer
{
    public int GetMaxLevel() => levelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE;

    public bool SetLevelUp() => SetLevel(level + 1, true);

    /// <summary>False when the level is impossible, or already reached.</summary>
    public bool SetLevel(int newLevel, bool maxCheck)
    {
        // The && binds tighter than the ||: without maxCheck only the upper limit falls away, and
        // levels below 1 are still refused.
        if (newLevel < 1 || newLevel == level || maxCheck && newLevel > GetMaxLevel()) return false;
        level = newLevel;
        UpdateStatus();
        Save();
        KnightManager.Instance.SortKnightList();
        return true;
    }

    /// <summary>Raises how far the level can go.</summary>
    public bool SetLevelGrade(int grade)
    {
        if (grade is < 1 or > MaxLevelGrade || grade == levelGrade) return false;
        levelGrade = grade;
        UpdateStatus();
        Save();
        return true;
    }

    public bool AddWeaponLevel() => weaponLevel < MaxWeaponLevel && ChangeWeaponLevel(weaponLevel + 1);

    public bool ChangeWeaponLevel(int newLevel)
    {
        // A level above the maximum becomes the maximum, so a weapon that is already there gets
        // false and no save.
        newLevel = Math.Clamp(newLevel, 0, MaxWeaponLevel);
        if (newLevel == weaponLevel) return false;
        weaponLevel = newLevel;
        UpdateStatus();
        Save();
        return true;
    }

    /// <summary>The grade of the weapon some levels from now.</summary>
    public int GetWeaponEquipGrade(int plusLevel) =>
        AssetManager.Instance.KnightWeapon[weaponLevel + plusLevel]?._equipGrade ?? 1;
}
