/*
 * Carries out an upgrade without any draw of luck. Upgrade asks Allows, takes the stones, and only
 * then raises the level through InvenManager, which also saves the bag. A refused payment leaves
 * level and mission progress as they were.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>One step up for a piece, paid with the magic stones of its kind.</summary>
public static class Upgrading
{
    /// <summary>
    /// Priced by the stored level, not the shown one: a top-grade piece stored at 2 shows +12 but
    /// costs what level 2 costs.
    /// </summary>
    public static int StonesFor(TaEquipItemData item) => BALANCE.CostUpgradeEquip(item.GetGrade(), item.Data.upgrade);
    public static bool HasStonesFor(TaEquipItemData item) => GuildItemManager.Instance.GetMagicStoneCount(item.SlotIndex) >= StonesFor(item);

    /// <summary>A refusal is told.</summary>
    public static bool Allows(TaEquipItemData item)
    {
        if (item.IsFinished) return Refusal.Because("errorMsg_019");
        return HasStonesFor(item) || Refusal.Because("errorMsg_005");
    }

    public static bool Upgrade(TaEquipItemData item)
    {
        if (!Allows(item)) return false;
        int stone = GuildItemManager.GetMagicStoneItemCode(item.SlotIndex);
        if (!RewardManager.Instance.Create(defRewardType.Item, stone, -StonesFor(item), defRewardPacket.EquipUpgrade)) return false;
        InvenManager.Instance.SetUpgradeItem(item, item.Data.upgrade + 1);

        var toast = new ItemPopupData();
        toast.AddItem(defRewardType.EquipItem, item.GetCode(), $"+{item.GetUpgrade()}");
        Signals.ShowReward(toast);
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.EquipUpgrade);
        return true;
    }
}
