/*
 * Trades gems and a piece for a knight's new look in one RewardManager transaction. The look
 * changes only in the success callback, so a failed payment leaves knight, piece and gems as they
 * were.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>Makes a piece a knight's look for good. The look that it had comes back as a piece.</summary>
public static class Extracting
{
    public const int Gems = BALANCE.EquipExtractionCost;

    /// <summary>Wings have no looks.</summary>
    public static bool HasLooks(int slotType) => slotType is >= defEquipSlotType.Costume1 and <= defEquipSlotType.Pet;

    /// <summary>A refusal is told.</summary>
    public static bool Allows(TaEquipItemData item, KnightPlayer knight)
    {
        if (!GuildItemManager.MayGiveAway()) return false;
        if (item.IsLocked) return Refusal.Because("Locked Items");
        if (!HasLooks(item.GetEquipSlotType())) return false;
        if (!item.FitsSex(knight.assetData._sex)) return Refusal.Because("errorMsg_009");
        // Sex has its own check and message above, so -1 is passed here in its place.
        if (!item.IsPossibleEquip(-1, knight.assetData._job)) return Refusal.Because("errorMsg_012");
        return !item.IsEquiped() || Refusal.Because("Change Notice2");
    }

    public static bool Extract(TaEquipItemData item, KnightPlayer knight)
    {
        if (!Allows(item, knight)) return false;
        // The old look has to be read before ChangeLook replaces it. The sign is dropped because
        // the number serves as an item code below; 0 means that there is nothing to give back.
        int slotType = item.GetEquipSlotType(), before = Math.Abs(knight.LookOf(slotType));
        var packet = new CUserRewardPacket(defRewardPacket.Extraction);
        packet.AddReward(defRewardType.Cash, 0, -Gems);
        packet.AddReward(defRewardType.EquipItem, item.GetID(), -1);
        // Granted by item code, whereas the row above takes by id. Payments are taken first, so
        // the outgoing piece has left its bag by then.
        if (before != 0) packet.AddReward(defRewardType.EquipItem, before, 1);
        return RewardManager.Instance.Create(packet, () => knight.ChangeLook(slotType, item.GetCode()));
    }
}
