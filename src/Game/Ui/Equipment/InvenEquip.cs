/*
 * Draws one bag of equipment page by page and decides what a click in it means. Init has to come
 * before OnStartUI, which sorts and draws the bag that Init chose. ShowItem is the common redraw
 * of the normal mode: it fills the slots, then the page marks, then places the tutorial hand. A
 * click picks, offers material or opens the details, depending on multiSelectMode and composeMode.
 * Update draws again when the selected knight is no longer the one in drawnFor.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>
/// The bag of one kind of equipment, along the lower quarter of the window. Prepare it at every opening:
/// <c>StartUI&lt;InvenEquip&gt;(eGUISetID.InvenEquip, bag => bag.Init(this, slotType))</c>.
/// </summary>
public sealed partial class InvenEquip : Component
{
    private enum Mode { Normal, Compose, Transcend }

    private IKnightScreen? wearerScreen;
    private UI_House? hub;
    /// <summary>
    /// An equipment type of -1 means that no bag is chosen yet, and SetSelectPageIndex then
    /// refuses. The stone count is the last one drawn, from which RefreshMagicStoneUI works out the
    /// gain.
    /// </summary>
    private int select_equipType = -1, select_slotIndex, curMagicStoneCount;
    private TaEquipItemData? piece;
    /// <summary>
    /// The knight for whom the slots were last drawn, since fit and "better" marks depend on him.
    /// </summary>
    private KnightPlayer? drawnFor;
    private Mode composeMode;

    private static InvenManager Bags => InvenManager.Instance;

    /// <param name="knight">None when the bag is opened for itself.</param>
    /// <param name="equipType">A <see cref="defEquipSlotType"/>.</param>
    public void Init(IKnightScreen? knight, int equipType)
    {
        wearerScreen = knight;
        select_equipType = equipType;
        select_slotIndex = InvenManager.GetSlotIndex(equipType);
    }

    public void OnStartUI()
    {
        // Set before the page is chosen: in another mode SetSelectPageIndex would write the
        // composing page and skip the test for a locked one.
        composeMode = Mode.Normal;
        multiSelectMode = false;
        Bags.SortItemList(select_equipType);
        SetSelectPageIndex(0);
        RefreshMagicStoneUI(false);
        ShowItem();
        wearerScreen?.ShowSubMenu(false);
    }

    public void OnCloseUI()
    {
        // Comes first, because ending the picking redraws the bag and marks the slot on the
        // knight's screen again. MarkSlot(-1) below has to have the last word.
        if (multiSelectMode) MultiSelectModeOn();
        composeMode = Mode.Normal;
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        if (wearerScreen is null) return;
        ResetSetTxtTotalAbility();
        wearerScreen.ShowSubMenu(true);
        wearerScreen.MarkSlot(-1);
        if (Step == TutorialStep.UpgradeHeadwear) Point(wearerScreen.GetSlotButton(0));
    }

    /// <summary>Draws the bag as it is.</summary>
    public void ShowItem()
    {
        // Calling this also ends composing. The mode is set first because DrawSlots, DrawItemPage
        // and Guide read it.
        composeMode = Mode.Normal;
        wearerScreen?.SetActiveCostume(!multiSelectMode);
        wearerScreen?.SetActiveStatus(true);
        wearerScreen?.MarkSlot(select_slotIndex);
        bt_multi.SetActive(wearerScreen is not null);
        bt_close.SetActive(true);
        DrawSlots(Bags.GetItemList(select_equipType) ?? [], select_page_index);
        DrawItemPage();
        Guide();
    }

    public void RefreshMagicStoneUI(bool animation)
    {
        int count = GuildItemManager.Instance.GetMagicStoneCount(select_slotIndex);
        set_magicStone.Part<Sprite>("icon").Name = GearCard.StoneIcon(select_slotIndex);
        set_magicStone.Part<Counter>("num").Show(count, animation);
        // Stones fly only for a gain: from 12 to 15 it is 3 of them, or MostFlying if that is
        // less. The old count is overwritten last, as the difference needs it.
        if (animation && count > curMagicStoneCount)
            World.FindComponent<Emitter_mesh>()?.EmitOn_Stone(select_slotIndex, Math.Min(count - curMagicStoneCount, MostFlying), set_magicStone.Part("icon"));
        curMagicStoneCount = count;
    }

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        FindParts();
    }

    /// <summary>Another knight has come before the mirror.</summary>
    protected override void Update()
    {
        // Runs at every update but draws once per change, since DrawSlots sets drawnFor to the new
        // knight.
        if (wearerScreen is null || composeMode != Mode.Normal || drawnFor == KnightManager.Instance.selectPlayer) return;
        Bags.SortItemList(select_equipType);
        ShowItem();
    }

    private void DrawSlots(IReadOnlyList<TaEquipItemData> shown, int page)
    {
        drawnFor = KnightManager.Instance.selectPlayer;
        // The marks go with the drawing, and nothing may be picked without one.
        chosenIds.Clear();
        // Follows the clearing of chosenIds, so the dissolve button is hidden and the guide text
        // is ready.
        SetMultiSelectButton();
        var worn = Worn;
        bool isMerging = composeMode != Mode.Normal;
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Object.SetActive(shown.Count > 0);
            // Past the end of the list this gives null, so the rest of the last page is cleared.
            var item = shown.ElementAtOrDefault(page * slots.Length + i);
            if (item is null) slots[i].Clear();
            else slots[i].Show(item, fits: isMerging || Bags.IsValidEquip(item), isBetter: !isMerging && IsBetter(item, worn));
            slots[i].IsSelected = item is not null && item == piece && UI_Control.Instance.IsOpenUI(eGUISetID.Popup_Detail);
        }
        txt_empty.Object.SetActive(shown.Count == 0);
        txt_empty.Text = Localization.Get(isMerging ? "gear_noPartner" : "gear_empty");
    }

    private void OnButton_ItemClick(Button pressed)
    {
        // The button's Index carries the id of the piece, not its place on the page; 0 stands for
        // no piece.
        if (pressed.Index == 0 || Bags.GetItem(select_equipType, pressed.Index) is not { } item) return;
        if (multiSelectMode) Pick(item);
        else if (composeMode != Mode.Normal) OfferMaterial(item);
        else
        {
            Bags.SetSelectItem(item);
            OpenPopupUI();
        }
    }

    /// <summary>What the selected knight wears in this slot.</summary>
    private TaEquipItemData? Worn => KnightManager.Instance.selectPlayer?.myEquip.GetItemSlot(select_equipType);

    /// <summary>
    /// A bare slot counts as 0, and a tie is not better: 120 against a worn 120 gives false.
    /// </summary>
    private bool IsBetter(TaEquipItemData item, TaEquipItemData? worn) =>
        wearerScreen is not null && Bags.IsValidEquip(item) && item.GetMainValue() > (worn?.GetMainValue() ?? 0);

    private static int Step => Tutorial.Instance.TownStep;

    private void Point(SceneObject? target) => hub?.Mark_Tutorial(true, target, default);

    /// <summary>Leads beginners to a piece that they can wear or improve. Where there is none, the step has nothing to teach.</summary>
    private void Guide()
    {
        if (wearerScreen is null || composeMode != Mode.Normal) return;
        switch (Step)
        {
            case TutorialStep.WearGlasses:
                GuideTo(defEquipSlotType.Costume3, item => !item.IsEquiped() && Bags.IsValidEquip(item));
                break;
            case TutorialStep.UpgradeHeadwear:
                GuideTo(defEquipSlotType.Costume1, CanGrow);
                break;
        }
    }

    private void GuideTo(int slotType, Predicate<TaEquipItemData> isMeant)
    {
        // Were there 20 slots a page, place 47 would be page 2, slot 7. The cases below go from
        // the outside in: end the picking, change to the right bag, and only there let a missing
        // piece (place -1) complete the step; else point at the slot, or at the button of its
        // page.
        int place = Bags.GetItemList(slotType)!.FindIndex(isMeant), page = place / slots.Length;
        // On a locked page the hand at the way out would lie on the price.
        if (multiSelectMode) Point(items.ActiveSelf ? bt_multi : pages[0]);
        else if (select_equipType != slotType) Point(wearerScreen!.GetSlotButton(InvenManager.GetSlotIndex(slotType)));
        else if (place < 0) Tutorial.Instance.CompleteTutorialIndex();
        else Point(page == select_page_index ? slots[place % slots.Length].Object : pages[page]);
    }

    /// <summary>
    /// Shared by Guide and the popup, so both agree on which pieces the upgrade step may point at.
    /// </summary>
    private static bool CanGrow(TaEquipItemData item) => item.assetEquip._eventType == 0 && !item.IsFinished && Upgrading.HasStonesFor(item);
}
