/*
 * Marks several pieces on the shown page and dissolves them together. While multi-select is on, a
 * click on a piece reaches Pick and a grade button reaches MultiSelect_byGrade; both keep
 * chosenIds and the slots' IsPicked marks in step, then call SetMultiSelectButton. DrawSlots
 * empties chosenIds, so a choice lasts only until the next redraw.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

// Picking many pieces to dissolve them at once.
public sealed partial class InvenEquip
{
    private readonly List<long> chosenIds = [];
    private bool multiSelectMode;

    private TaEquipItemData[] Picked => [.. chosenIds.Select(Bags.FindItem).OfType<TaEquipItemData>()];

    /// <summary>Begins to pick, or ends it.</summary>
    public void MultiSelectModeOn()
    {
        // Works as a switch, so a caller that wants to end picking must know that it is on.
        // ShowItem below empties the choice either way.
        multiSelectMode = !multiSelectMode;
        if (multiSelectMode) UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        ShowItem();
    }

    /// <summary>Picks every piece of a grade on this page that may go.</summary>
    public void MultiSelect_byGrade(Button pressed)
    {
        chosenIds.Clear();
        foreach (var slot in slots)
        {
            bool isMeant = Bags.GetItem(select_equipType, slot.Id) is { } item && item.GetGrade() == pressed.Index && !item.IsEquiped() && !item.IsLocked;
            slot.IsPicked = isMeant;
            if (isMeant) chosenIds.Add(slot.Id);
        }
        SetMultiSelectButton();
    }

    public void DissolveAll() => GearDeals.AskDissolve(Picked, () =>
    {
        MultiSelectModeOn();
        RefreshMagicStoneUI(true);
    });

    private void Pick(TaEquipItemData item)
    {
        // The order matters: a locked piece is refused at once, a chosen one is let go, and only
        // one not yet chosen is tested for being worn. The searches need the piece to lie on the
        // drawn page.
        if (item.IsLocked) Dialogs.SimpleError("Locked Items");
        else if (chosenIds.Remove(item.GetID())) Array.Find(slots, slot => slot.Id == item.GetID())!.IsPicked = false;
        else if (item.IsEquiped()) Dialogs.SimpleError("errorMsg_024");
        else
        {
            chosenIds.Add(item.GetID());
            Array.Find(slots, slot => slot.Id == item.GetID())!.IsPicked = true;
        }
        SetMultiSelectButton();
    }

    private void SetMultiSelectButton()
    {
        set_multiSelect.SetActive(multiSelectMode);
        bt_multi.GetComponent<Sprite>()!.Name = Looks.Button(multiSelectMode ? Tone.Orange : Tone.Blue);
        int stones = Dissolving.StonesFrom(Picked);
        set_multiSelect.Part("bt_dissolve").SetActive(chosenIds.Count > 0);
        set_multiSelect.Part("guide_multiSelect").SetActive(chosenIds.Count == 0);
        set_multiSelect.Part<Label>("bt_dissolve/text").Text = Localization.Get("gear_dissolveFor", stones);
        set_multiSelect.Part<Sprite>("bt_dissolve/icon").Name = GearCard.StoneIcon(select_slotIndex);
    }
}
