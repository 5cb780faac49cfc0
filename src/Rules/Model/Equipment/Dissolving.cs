/*
 * Trades pieces for stones in a single RewardManager transaction, so one piece that cannot be
 * taken stops the whole batch. StonesFrom adds up the same amounts per piece that Dissolve grants.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>Turns pieces into the magic stones of their kind.</summary>
public static class Dissolving
{
    /// <summary>
    /// The last grade that is not precious by itself: an unimproved piece of grade 3 is common, one
    /// of grade 4 is not.
    /// </summary>
    private const int LastCommonGrade = 3;

    public static int StonesFrom(IEnumerable<TaEquipItemData> items) => items.Sum(item => item.GetDissolveMagicStone());

    /// <summary>Whether the player is to be asked twice.</summary>
    public static bool IsPrecious(TaEquipItemData item) => item.GetGrade() > LastCommonGrade || item.Data.upgrade > 0;

    /// <summary>A refusal is told.</summary>
    public static bool Allows(IReadOnlyList<TaEquipItemData> items) =>
        items.Count > 0 && (!items.Any(item => item.IsLocked) || Refusal.Because("Locked Item"));

    public static bool Dissolve(IReadOnlyList<TaEquipItemData> items)
    {
        if (!Allows(items) || !GuildItemManager.MayGiveAway()) return false;
        var packet = new CUserRewardPacket(items.Count == 1 ? defRewardPacket.Dissolve : defRewardPacket.DissolveAll);
        foreach (var item in items)
        {
            // A piece that is taken is named by its own id, not its item code. A piece listed
            // twice would add up to a price of 2, which CanPay refuses.
            packet.AddReward(defRewardType.EquipItem, item.GetID(), -1);
            packet.AddReward(defRewardType.Item, GuildItemManager.GetMagicStoneItemCode(item.SlotIndex), item.GetDissolveMagicStone());
        }
        // Mission progress is reported once for each batch, however many pieces it held.
        return RewardManager.Instance.Create(packet, () => AchiveManager.Instance.UpdateMissionProgress(defMissionType.Dissolve));
    }
}
