using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Equipment;

// Eight pages a bag. The first are open, the next one can be bought.
public sealed partial class InvenEquip
{
    private int select_page_index, select_page_index_compose, maxComposePage;

    /// <summary>False for a page that cannot exist.</summary>
    public bool SetSelectPageIndex(int page)
    {
        if (select_equipType == -1 || page is < 0 or >= InvenManager.MaxPages) return false;
        if (composeMode == Mode.Normal) select_page_index = page;
        else select_page_index_compose = page;
        bool isLocked = composeMode == Mode.Normal && page >= Bags.GetMaxItemPage(select_equipType);
        set_unlock.SetActive(isLocked);
        items.SetActive(!isLocked);
        if (!isLocked) return true;
        set_unlock.Part<Label>("bt_buy/text").Text = InvenManager.PagePrice.Grouped();
        set_unlock.Part("pop_event").SetActive(InvenManager.PageDiscount > 0);
        set_unlock.Part<Label>("pop_event/text").Text = (-InvenManager.PageDiscount).Percent();
        return true;
    }

    /// <summary>Turns the page. The first locked one, which can be bought, can be reached too.</summary>
    public bool NextPage(int dir)
    {
        if (multiSelectMode) MultiSelectModeOn();
        int limit = composeMode == Mode.Normal ? Math.Min(Bags.GetMaxItemPage(select_equipType), InvenManager.MaxPages - 1) : maxComposePage;
        int target = (composeMode == Mode.Normal ? select_page_index : select_page_index_compose) + dir;
        if (target < 0 || target > limit) return false;
        TurnTo(target);
        return true;
    }

    public void BuyEquipSlotConfirm()
    {
        if (!Bags.BuyPage(select_equipType)) return;
        // The next page can be bought with the same button.
        Dialogs.SkipSecondClick();
        Celebrate("snd_openBox");
        TurnTo(select_page_index);
    }

    private void TurnTo(int page)
    {
        SetSelectPageIndex(page);
        if (composeMode == Mode.Normal) ShowItem();
        else ShowItem_Compose();
    }

    private void DrawItemPage()
    {
        int open = composeMode == Mode.Normal ? Bags.GetMaxItemPage(select_equipType) : maxComposePage + 1;
        int page = composeMode == Mode.Normal ? select_page_index : select_page_index_compose;
        for (int i = 0; i < pages.Length; i++) DressPage(pages[i], i < open, i == page);
    }
}
