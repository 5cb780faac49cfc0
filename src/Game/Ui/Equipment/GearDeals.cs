using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>The questions before a deal with a piece of equipment, which the knight's bag and the big one share.</summary>
public static class GearDeals
{
    public static void AskUpgrade(TaEquipItemData item, Action done, Action? refused = null)
    {
        Ask("confirm_upgrade", Begin, refused, new(Upgrading.StonesFor(item), GearCard.StoneIcon(item.SlotIndex)));

        void Begin()
        {
            // Trying is enough to finish the lesson.
            if (!item.IsFinished) Tutorial.Instance.Finish(TutorialStep.UpgradeHeadwear);
            if (Upgrading.Allows(item)) UI_PopupDetail.Work(Finish);
        }

        void Finish()
        {
            if (Upgrading.Upgrade(item)) done();
        }
    }

    /// <param name="items">Of one kind.</param>
    public static void AskDissolve(IReadOnlyList<TaEquipItemData> items, Action done)
    {
        if (!Dissolving.Allows(items)) return;
        if (items.Any(Dissolving.IsPrecious)) Ask("notice Dissolve", Confirm);
        else Confirm();

        void Confirm() => Ask("confirm_dissolve", Finish, price: new(Dissolving.StonesFrom(items), GearCard.StoneIcon(items[0].SlotIndex)));

        void Finish()
        {
            if (Dissolving.Dissolve(items)) done();
        }
    }

    public static void Ask(string key, Action yes, Action? no = null, PriceTag? price = null) =>
        Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get(key), yes, no, price);
}
