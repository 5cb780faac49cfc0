using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightPlayer
{
    /// <summary>A large medicine does as much as five small ones, whose code is this much lower.</summary>
    private const int SmallPerLarge = 5, SmallMedicine = -100;

    public int GetMaxLevel() => levelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE;

    public bool SetLevelUp() => SetLevel(level + 1, true);

    /// <summary>False when the level is impossible, or already reached.</summary>
    public bool SetLevel(int newLevel, bool maxCheck)
    {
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

    /// <summary>Whether the player can afford any step of growth.</summary>
    public bool CheckUpgradeKnight() => CheckLevelUp() || CheckLevelGradeUp() || CheckWeaponUpgrade();

    public bool CheckLevelUp() => level < GetMaxLevel() && GuildManager.Instance.GetGold() >= BALANCE.CostLevelUp(level);

    public bool CheckLevelGradeUp()
    {
        int medicine = KnightManager.GetNeedItemCodeLevelGrade(assetData._attribute);
        return levelGrade < MaxLevelGrade && Owned(medicine) * SmallPerLarge + Owned(medicine + SmallMedicine) >= BALANCE.CostMedicine(levelGrade) * SmallPerLarge;
    }

    public bool CheckWeaponUpgrade() => weaponLevel < MaxWeaponLevel && IsExistWeaponUpgradeItem();

    /// <summary>Whether the player has all materials for the weapon's next level.</summary>
    public bool IsExistWeaponUpgradeItem() => FindWeaponAsset() is { } step
        && Has(step._needItemCode1, step._needItemCount1) && Has(step._needItemCode2, step._needItemCount2)
        && Has(step._needItemCode3, step._needItemCount3) && Has(step._needItemCode4, step._needItemCount4);

    private static bool Has(int item, int count) => item <= 0 || Owned(item) >= count;
    private static int Owned(int item) => GuildItemManager.Instance.GetItemCodeCount(item);
}
