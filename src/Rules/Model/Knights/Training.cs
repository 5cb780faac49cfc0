/*
 * Raises a knight against payment: each method turns away a knight at its limit or without the
 * goods, then has RewardManager take the price as a negative amount, and changes the knight only
 * if that succeeded. The result is true only when payment and change both went through.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Knights;

/// <summary>The three ways in which a knight grows: levels for gold, grades for medicine, its weapon for material.</summary>
public static class Training
{
    public static bool LevelUp(KnightPlayer knight)
    {
        // The cap has two texts: one while the grade can still rise, another at the top grade.
        if (knight.level >= knight.GetMaxLevel()) return Refusal.Because(knight.levelGrade < KnightData.MaxLevelGrade ? "errorMsg_013" : "errorMsg_015");
        return RewardManager.Instance.Create(defRewardType.Gold, 0, -knight.LevelPrice, defRewardPacket.LevelUp) && knight.SetLevelUp();
    }

    public static bool GradeUp(KnightPlayer knight)
    {
        if (knight.levelGrade >= KnightData.MaxLevelGrade) return false;
        if (!knight.HasMedicine) return Refusal.Because("errorMsg_010");
        return RewardManager.Instance.Create(defRewardType.Item, knight.Medicine, -knight.MedicineNeeded, defRewardPacket.LevelGradeUp)
            && knight.SetLevelGrade(knight.levelGrade + 1);
    }

    public static bool ForgeWeapon(KnightPlayer knight)
    {
        if (knight.weaponLevel >= KnightData.MaxWeaponLevel) return false;
        if (!knight.IsExistWeaponUpgradeItem()) return Refusal.Because("errorMsg_017");
        var packet = new CUserRewardPacket(defRewardPacket.WeaponUpgrade);
        // The materials share one packet, so a single call to Create decides over them together.
        foreach (var (code, count) in knight.WeaponMaterials) packet.AddReward(defRewardType.Item, code, -count);
        return RewardManager.Instance.Create(packet) && knight.AddWeaponLevel();
    }
}
