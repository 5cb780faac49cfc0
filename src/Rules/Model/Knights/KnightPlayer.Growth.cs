using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Knights;

public sealed partial class KnightPlayer
{
    /// <summary>The code of a small medicine is this much lower than that of its large one.</summary>
    private const int SmallMedicineStep = 100;

    /// <summary>Gold for the next level.</summary>
    public int LevelPrice => BALANCE.CostLevelUp(level);

    /// <summary>The code of what it drinks for its next grade.</summary>
    public int Medicine => KnightManager.GetNeedItemCodeLevelGrade(assetData._attribute);
    public int SmallMedicine => Medicine - SmallMedicineStep;
    public int MedicineNeeded => BALANCE.CostMedicine(levelGrade);
    public bool HasMedicine => Owned(Medicine) >= MedicineNeeded;

    /// <summary>The four items that the weapon's next level takes.</summary>
    public (int Code, int Count)[] WeaponMaterials => FindWeaponAsset() is not { } step ? [] :
    [
        (step._needItemCode1, step._needItemCount1), (step._needItemCode2, step._needItemCount2),
        (step._needItemCode3, step._needItemCount3), (step._needItemCode4, step._needItemCount4),
    ];

    public int GetMaxLevel() => levelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE;

    public bool SetLevelUp() => SetLevel(level + 1, true);

    /// <summary>False when the level is impossible, or already reached.</summary>
    public bool SetLevel(int newLevel, bool maxCheck)
    {
        if (newLevel < 1 || newLevel == level || maxCheck && newLevel > GetMaxLevel()) return false;
        level = newLevel;
        UpdateStatus();
        Save();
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

    public bool CheckLevelUp() => level < GetMaxLevel() && GuildManager.Instance.GetGold() >= LevelPrice;

    /// <summary>Counts the large medicine that the small ones would make.</summary>
    public bool CheckLevelGradeUp() => levelGrade < MaxLevelGrade && Owned(Medicine) + Owned(SmallMedicine) / BALANCE.ItemCombineCount >= MedicineNeeded;

    public bool CheckWeaponUpgrade() => weaponLevel < MaxWeaponLevel && IsExistWeaponUpgradeItem();

    /// <summary>Whether the player has all materials for the weapon's next level.</summary>
    public bool IsExistWeaponUpgradeItem() => WeaponMaterials is [_, ..] needs && needs.All(need => need.Code <= 0 || Owned(need.Code) >= need.Count);

    private static int Owned(int item) => GuildItemManager.Instance.GetItemCodeCount(item);
}
