/*
 * Runs the window that lists item stacks and bags of equipment. A tab sets tabIndex, SetTabIndex
 * counts the entries and sizes the list, and FillRow fills each row from the live data. A click
 * keeps either a stack or a piece, at most one of them, and OpenPopupUI shows it and shortens the
 * list. Deals made in the popup return to OpenPopupUI while the thing still exists, or to ShowLess
 * when it is gone.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Everything that the player owns: items in stacks, and the five bags of equipment.</summary>
public sealed partial class InvenGuildItem : Component
{
    private const int Items = -1;

    /// <summary>-1 for the items, else the bag.</summary>
    private int tabIndex = Items;
    private TaGuildItem? selectItemData;
    private TaEquipItemData? piece;

    private bool IsItems => tabIndex == Items;
    private IReadOnlyList<TaEquipItemData> Bag => InvenManager.Instance.GetItemList(InvenManager.GetSlotType(tabIndex)) ?? [];

    public void OnStartUI()
    {
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        // Another screen may have closed it while it gave way.
        Object.Part("window").SetActive(true);
        // Only the selection is dropped; tabIndex stays, and SetTabIndex brings the tab row in
        // line with it.
        selected = 0;
        SetTabIndex();
    }

    public void OnCloseUI() => UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);

    /// <summary>The popup has closed: the list has the whole window again.</summary>
    public void ClosePopupUI()
    {
        // Cleared before the redraw, so that FillRow marks no slot. The row number is kept.
        selected = 0;
        MakeRoom(0);
        list.Redraw();
    }

    public void Redraw() => list.Redraw();

    /// <summary>Leaves the screen to the polishing of a piece, and shows afterwards what became of it.</summary>
    public void GiveWay(bool on)
    {
        Object.Part("window").SetActive(!on);
        if (!on) OpenPopupUI();
    }

    public void SellItem()
    {
        // The stack is caught here and handed to the confirmation, so the answer applies to the
        // one in the question even if selectItemData changes meanwhile.
        if (selectItemData is not { } stack) return;
        string question = Localization.Get("confirm_sell", stack.GetCount());
        Dialogs.CommonPopup(eCommonPopupType.YESNO, question, () => SellItemConfirm(stack), price: new(stack.SellPrice, "icon_coin"));
    }

    public void CombineItem() => Combine(1);
    public void CombineItem10() => Combine(10);

    /// <summary>Merges the piece in a bag that is opened just for that.</summary>
    public void OpenComposeUI()
    {
        if (piece is not { } item) return;
        if (item.IsLocked)
        {
            Dialogs.SimpleError("Locked Item");
            return;
        }
        // The bag gets the kind of equipment but no knight, so it neither compares pieces nor
        // guides beginners.
        var bag = UI_Control.Instance.StartUI<InvenEquip>(eGUISetID.InvenEquip, bag => bag.Init(null, item.GetEquipSlotType()));
        UI_Control.Instance.CloseUI(eGUISetID.InvenGuildItem);
        bag?.OpenComposeUI();
    }

    protected override void Wake()
    {
        tabs.Changed += tab =>
        {
            // Tab 0 gives -1, the items; tab 1 gives bag 0, and so on.
            tabIndex = tab - 1;
            UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
            SetTabIndex();
        };
        list.Fill = FillRow;
    }

    private void SetTabIndex()
    {
        int count = IsItems ? GuildItemManager.Instance.GetInvenItemCount() : Bag.Count;
        // Chosen silently, because the Changed handler calls this method and would start it over.
        tabs.ChooseSilently(tabIndex + 1);
        MakeRoom(0);
        // Rounds up to whole rows: 13 entries need (13 + 5) / 6 = 3 rows, 12 need 2, and 0 need
        // none.
        list.Show((count + Columns - 1) / Columns);
        txt_empty.SetActive(count == 0);
    }

    private void FillRow(SceneObject row, int entry)
    {
        var stacks = GuildItemManager.Instance.itemList;
        var bag = Bag;
        int max = InvenManager.Instance.GetItemMax(InvenManager.GetSlotType(tabIndex));
        for (int i = 0; i < Columns; i++)
        {
            var slot = row.Child(i)!.GetComponent<GearSlot>()!;
            int index = entry * Columns + i;
            if (IsItems && index < stacks.Count) slot.Show(stacks[index]);
            else if (!IsItems && index < bag.Count) slot.Show(bag[index], fits: true, isBetter: false);
            else slot.Clear();
            // Without the test for 0, slots with the id 0 would be marked while nothing is
            // selected.
            slot.IsSelected = selected != 0 && slot.Id == selected;
            // Places beyond the bag's size are hidden, unless a piece lies there. With a size of
            // 20 and 19 pieces, the row from 18 to 23 shows only 18 and 19.
            slot.Object.SetActive(IsItems || index < max || index < bag.Count);
        }
    }

    private void SendMessageClick(Button pressed)
    {
        // A click on an empty place closes the popup.
        if (pressed.Index == 0)
        {
            UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
            return;
        }
        selectItemData = IsItems ? GuildItemManager.Instance.GetItem((int)pressed.Index) : null;
        piece = IsItems ? null : InvenManager.Instance.FindItem(pressed.Index);
        // Shares the choice with InvenManager, from where the equipment bag reads it when it opens
        // its own popup.
        if (piece is not null) InvenManager.Instance.SetSelectItem(piece);
        OpenPopupUI();
    }

    private void OpenPopupUI()
    {
        if (UI_Control.Instance.StartUI(eGUISetID.Popup_Detail)?.GetComponent<UI_PopupDetail>() is not { } popup) return;
        popup.SetSize(PopupWidth, 0);
        popup.SetPos(Foot);
        if (piece is { } item)
        {
            item.Data.newMark = false;
            GearCard.Show(popup, item, null, true, new(Upgrade, OpenComposeUI, () => UI_Control.Instance.StartUI(eGUISetID.Polishing), Dissolve));
            // Arrange runs once the popup is filled, and the height it returns is what the list
            // gives up. The cast is there for IndexOf, which IReadOnlyList lacks, and relies on
            // GetItemList giving a List.
            Select(item.GetID(), ((List<TaEquipItemData>)Bag).IndexOf(item), popup.Arrange());
        }
        else if (selectItemData is { } stack)
        {
            Show(popup, stack);
            Select(stack.GetCode(), GuildItemManager.Instance.itemList.IndexOf(stack), popup.Arrange());
        }
    }

    private void Show(UI_PopupDetail popup, TaGuildItem stack)
    {
        popup.SetTitle(true, stack.GetItemNameString());
        popup.SetInfo(true, stack.GetItemInfoString());
        popup.SetIconImg(true, stack.assetData._sprName, 0, 0, stack.assetData._grade);
        popup.SetSellBtn(true, SellItem);
        if (stack.assetData._combine < 1) return;
        if (stack.GetCount() >= BALANCE.ItemCombineCount) popup.SetCombineBtn(true, CombineItem, CombineItem10, BALANCE.CostCombine(stack.assetData._grade));
        else popup.SetError(true, Localization.Get("combineError"));
    }

    private void Upgrade()
    {
        if (piece is { } item) GearDeals.AskUpgrade(item, OpenPopupUI);
    }

    private void Dissolve()
    {
        if (piece is { } item) GearDeals.AskDissolve([item], ShowLess);
    }

    private void Combine(int count)
    {
        if (selectItemData is not { } stack) return;
        GuildItemManager.Instance.CombineItem(stack, count, () =>
        {
            // A merge may use up the stack. If some is left, the popup opens again with the new
            // count.
            if (GuildItemManager.Instance.GetItem(stack.GetCode()) is null) ShowLess();
            else OpenPopupUI();
        });
    }

    private void SellItemConfirm(TaGuildItem stack)
    {
        if (GuildItemManager.Sell(stack)) ShowLess();
    }

    /// <summary>Something is gone; the list stays where it was.</summary>
    private void ShowLess()
    {
        // SetTabIndex sizes the list anew, so the jump comes after it. It aims one row higher to
        // keep the neighbours in sight, and row 0 stays 0.
        int row = selectedRow;
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        SetTabIndex();
        list.Jump(Math.Max(0, row - 1));
    }
}
