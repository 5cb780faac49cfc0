using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Deals with a piece of equipment. Each asks first, then changes everything in one transaction or nothing.</summary>
public static class GearDeals
{
    public const int UpgradeStep = 12;
    private const int DissolveLevel = 7, CommonGrade = 3;

    /// <param name="work">Shows the work before it is done.</param>
    public static void AskUpgrade(TaEquipItemData item, Action<Action> work, Action done, Action? refused = null)
    {
        int slot = item.SlotIndex;
        void Begin()
        {
            if (CanUpgrade(item)) work(() => Upgrade(item, done));
        }
        Ask("confirm_upgrade", Begin, refused, new(BALANCE.CostUpgradeEquip(item.GetGrade(), item.Data.upgrade), GearCard.StoneIcon(slot)));
    }

    /// <summary>Pays with the magic stones of the slot.</summary>
    private static bool Upgrade(TaEquipItemData item, Action done)
    {
        if (!CanUpgrade(item)) return false;
        int upgrade = item.Data.upgrade, slot = item.SlotIndex, cost = BALANCE.CostUpgradeEquip(item.GetGrade(), upgrade);
        var packet = new CUserRewardPacket(defRewardPacket.EquipUpgrade) { paramStr = $"{item.GetID()}", resultStr1 = $"{upgrade + 1}" };
        packet.AddReward(defRewardType.Item, GuildItemManager.GetMagicStoneItemCode(slot), -cost);
        return RewardManager.Instance.Create(packet, () =>
        {
            var toast = new ItemPopupData();
            toast.AddItem(defRewardType.EquipItem, item.GetCode(), $"+{item.GetUpgrade()}");
            ItemPopupManager.Instance.NewItemPopup(toast);
            AchiveManager.Instance.UpdateMissionProgress(defMissionType.EquipUpgrade);
            done();
        });
    }

    private static bool CanUpgrade(TaEquipItemData item)
    {
        if (item.Data.upgrade >= InvenManager.GetMaxEquipUpgrade(item.GetGrade())) return Refuse("errorMsg_019");
        if (GameManager.Instance.GetTutorialIndex() == UpgradeStep) GameManager.Instance.CompleteTutorialIndex();
        return HasStonesFor(item) || Refuse("errorMsg_005");
    }

    /// <summary>Whether the piece's next step can be paid.</summary>
    public static bool HasStonesFor(TaEquipItemData item) =>
        GuildItemManager.Instance.GetMagicStoneCount(item.SlotIndex)
        >= BALANCE.CostUpgradeEquip(item.GetGrade(), item.Data.upgrade);

    public static void AskDissolve(IReadOnlyList<TaEquipItemData> items, Action done)
    {
        if (items.Count == 0) return;
        if (items.Any(item => item.IsLocked))
        {
            Refuse("Locked Item");
            return;
        }
        var stones = new PriceTag(items.Sum(item => item.GetDissolveMagicStone()), GearCard.StoneIcon(InvenManager.GetSlotIndex(items[0].GetEquipSlotType())));
        void Confirm() => Ask("confirm_dissolve", () => Dissolve(items, done), null, stones);
        if (items.Any(item => item.GetGrade() > CommonGrade || item.Data.upgrade > 0)) Ask("notice Dissolve", Confirm);
        else Confirm();
    }

    /// <summary>Turns pieces of one kind into its magic stones.</summary>
    private static bool Dissolve(IReadOnlyList<TaEquipItemData> items, Action done)
    {
        if (!IsGrownUp()) return false;
        bool isOne = items.Count == 1;
        var packet = new CUserRewardPacket(isOne ? defRewardPacket.Dissolve : defRewardPacket.DissolveAll) { paramStr = isOne ? $"{items[0].GetID()}" : null };
        foreach (var item in items)
        {
            packet.AddReward(defRewardType.EquipItem, item.GetID(), -1);
            packet.AddReward(defRewardType.Item, GuildItemManager.GetMagicStoneItemCode(item.SlotIndex), item.GetDissolveMagicStone());
        }
        return RewardManager.Instance.Create(packet, () =>
        {
            AchiveManager.Instance.UpdateMissionProgress(defMissionType.Dissolve);
            done();
        });
    }

    /// <summary>Whether the player may give things away for good; beginners are told from when on.</summary>
    public static bool IsGrownUp()
    {
        if (GuildManager.Instance.GetLevel() >= DissolveLevel) return true;
        GameManager.Instance.SimpleError_Direct(Localization.Get("errorMsg_021", DissolveLevel));
        return false;
    }

    public static void Ask(string key, Action yes, Action? no = null, PriceTag? price = null) =>
        GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, Localization.Get(key), yes, no, price);

    public static bool Refuse(string key)
    {
        GameManager.Instance.SimpleError(key);
        return false;
    }
}
