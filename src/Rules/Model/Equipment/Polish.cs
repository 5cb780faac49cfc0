/*
 * Runs one paid attempt to move a piece to its next rarity, with price and odds read live from its
 * current grade and rarity. Try refuses before anything is paid, settles stones and gold in one
 * packet, and only then lets Raise change the piece. Null means nothing was drawn for, false means
 * paid but unlucky.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>A try at raising the rarity of a piece. Stones and gold are gone whether it works or not.</summary>
public sealed class Polish(TaEquipItemData item)
{
    public AssetItemData Stone => AssetManager.Instance.ItemList.FindCode(BALANCE.GetRarityStoneCode_SlotType(item.GetEquipSlotType()))!;
    public int StonesNeeded => BALANCE.GetNeedRarityItemCount(item.GetGrade());
    public int StonesOwned => GuildItemManager.Instance.GetItemCodeCount(Stone._code);
    public bool HasStones => StonesOwned >= StonesNeeded;
    public int Gold => BALANCE.GetRarityUpgradeGold(item.GetGrade());
    /// <summary>From 0 to 1.</summary>
    public float Odds => BALANCE.GetProertyRarityUpgrade(item.GetGrade(), item.GetRarity());

    /// <summary>Pays and draws: whether it worked, or null when it was refused.</summary>
    public bool? Try()
    {
        if (!IsAllowed()) return null;
        // Drawn before the payment but acted on only after it. With Odds at 0.3, a draw of 0.25
        // works and 0.3 does not.
        bool isLucky = Chance.Range(0f, 1f) < Odds;
        var packet = new CUserRewardPacket(defRewardPacket.EquipRarityUpgrade);
        packet.AddReward(defRewardType.Item, Stone._code, -StonesNeeded);
        packet.AddReward(defRewardType.Gold, 0, -Gold);
        if (!RewardManager.Instance.Create(packet)) return null;

        if (isLucky) Raise();
        var toast = new ItemPopupData { m_event = isLucky ? 1 : -1 };
        toast.AddItem(defRewardType.EquipItem, item.GetCode(), item.GetUpgrade() > 0 ? $"+{item.GetUpgrade()}" : "");
        Signals.ShowReward(toast);
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.Polishing);
        return isLucky;
    }

    /// <summary>
    /// SetCode swaps the piece's row and refreshes its wearer but does not save, so its bag is
    /// saved here.
    /// </summary>
    private void Raise()
    {
        item.SetCode(item.RarerCode);
        InvenManager.Instance.SaveData(item.GetEquipSlotType());
        HistoryManager.Instance.AddID(item.GetCode());
    }

    private bool IsAllowed()
    {
        // Looking up the rarer code now keeps SetCode from failing once the price is paid.
        if (item.IsRarest || !InvenManager.IsValidData(item.RarerCode)) return Refusal.Because("errorMsg_019");
        return HasStones || Refusal.Because("errorMsg_052");
    }
}
