/*
 * Fills the detail popup in two ways: for an owned piece, compared with the worn one and with
 * buttons to improve or dissolve it, and for a piece of the table, found by its code, with shop
 * and book buttons. Both write the ability lines through ShowAbilities; only the owned piece goes
 * through OfferGrowth. The class keeps no state: the popup and the actions come from the caller,
 * or the popup is opened here.
 */
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>Fills the popup with a piece of equipment.</summary>
public static class GearCard
{
    /// <summary>
    /// The _eventType of an ordinary piece. Any other value rules out polishing, upgrading and
    /// merging, and the shop button too.
    /// </summary>
    private const int NoEvent = 0;

    /// <summary>A piece that the player owns, beside what the selected knight wears in its place.</summary>
    public static void Show(UI_PopupDetail popup, TaEquipItemData item, TaEquipItemData? worn, bool fits, GearActions actions)
    {
        var row = item.assetEquip;
        popup.SetTitle(row);
        popup.SetInfo(true, GearText.Owner(row, fits));
        popup.SetIconImg(true, row._resName, row._grade, item.GetUpgrade(), row._rarity);
        popup.SetEquipItemUID(item.GetID());
        popup.SetLockBtn(true, item.IsLocked);
        ShowAbilities(popup, item, worn);
        // An empty outfit text switches this line off.
        popup.SetError(GearText.Outfit(row) != "", GearText.Outfit(row));
        if (row._eventType == NoEvent) OfferGrowth(popup, item, actions);
        // A worn piece cannot be dissolved from here. If another knight than the selected one
        // wears it, that knight's portrait is shown instead; if the selected one does, neither
        // appears.
        if (!item.IsEquiped()) popup.SetDissolveBtn(true, StoneIcon(item.SlotIndex), actions.Dissolve);
        else if (item.Wearer is { } wearer && wearer != KnightManager.Instance.selectPlayer) popup.SetPortrait(wearer);
    }

    /// <summary>A piece of the table, owned or not.</summary>
    public static void Show(int code)
    {
        // The row is looked up before the popup is started, so an unknown code does not leave an
        // empty popup open.
        if (AssetManager.Instance.EquipList.FindCode(code) is not { } row) return;
        if (UI_Control.Instance.StartUI<UI_PopupDetail>(eGUISetID.Popup_Detail) is not { } popup) return;
        popup.SetPos(new(0, -80, 0));
        popup.SetSize(UI_PopupDetail.Width, UI_PopupDetail.Height);
        popup.SetError(row._eventType != NoEvent, Localization.Get("Event Item"));
        popup.SetShopBtn(row._eventType == NoEvent);
        popup.SetBookBtn(!UI_Control.Instance.IsOpenUI(eGUISetID.Book));
        popup.SetIconImg(true, row._resName, row._grade, 0, row._rarity);
        // ShowAbilities reads from an item, so one is made for this call with nothing but the
        // code. Null for the worn piece means that nothing is compared.
        ShowAbilities(popup, new(new BaseEquipItem { code = code }), null);
        popup.SetTitle(row);
        popup.SetInfo(true, GearText.Owner(row, true));
    }

    /// <summary>
    /// Slots count from 0 and the stone pictures from 1: slot 0 uses magicstone1.
    /// </summary>
    public static string StoneIcon(int slot) => $"magicstone{slot + 1}";

    private static void ShowAbilities(UI_PopupDetail popup, TaEquipItemData item, TaEquipItemData? worn)
    {
        int line = 0;
        void Add(string text) => popup.SetAbilityText(line++, true, text);

        foreach (var ability in item.abilityList)
        {
            float value = item.ValueOf(ability);
            // Without an existing worn piece the value stands alone. If the worn piece lacks the
            // ability, the line is marked as gained; otherwise the difference follows, so 12
            // against 10 shows +2.
            if (worn?.IsExist() != true) Add(GearText.Ability(ability, value));
            else if (worn.GetAbilityAsset(ability._type) is null) Add(GearText.Gained(ability, value));
            else Add(GearText.Ability(ability, value) + GearText.Change(value - worn.GetAbilityValue(ability._type)));
        }
        if (GearText.Costume(item.assetEquip) is { Length: > 0 } costume) Add(costume);
        // Losses come last and fill only the lines left up to MostAbilities; the rest are dropped.
        // With no worn piece the list is empty.
        foreach (var lost in worn?.abilityList.Where(had => item.GetAbilityAsset(had._type) is null) ?? [])
            if (line < UI_PopupDetail.MostAbilities) Add(GearText.Lost(lost, worn!.ValueOf(lost)));
    }

    private static void OfferGrowth(UI_PopupDetail popup, TaEquipItemData item, GearActions actions)
    {
        if (!item.IsRarest)
        {
            var polish = new Polish(item);
            popup.SetPolishingBtn(true, actions.Polish, $"{polish.StonesNeeded}", Price(polish.HasStones), polish.Stone._sprName);
        }
        // Upgrading and merging exclude each other: an unfinished piece gets the first, a finished
        // one the second, up to MAX_EQUIP_GRADE. The flag is true at exactly that grade, where
        // OpenComposeUI starts Popup_Transcend; above it neither is offered.
        if (!item.IsFinished)
            popup.SetUpgradeBtn(true, actions.Upgrade, $"{Upgrading.StonesFor(item)}", Price(Upgrading.HasStonesFor(item)), StoneIcon(item.SlotIndex));
        else if (item.GetGrade() <= DEFINE.MAX_EQUIP_GRADE) popup.SetComposeBtn(true, item.GetGrade() == DEFINE.MAX_EQUIP_GRADE, actions.Compose);
    }

    /// <summary>
    /// Pale red marks a price that the player's stones do not cover.
    /// </summary>
    private static Colour Price(bool isPayable) => isPayable ? Colour.White : Colour.Rgb(0xffb4a6);
}
