/*
 * Carries out what the popup's buttons offer for the chosen piece: upgrading, dissolving, making
 * it a look, merging and polishing. The first three ask through GearDeals, and only after a deal
 * has succeeded do their callbacks redraw the bag and, where it matters, the knight's screen.
 * Merging instead switches composeMode, which turns the bag into a list of partners until
 * CloseComposeUI. The state shared with the rest of the class is piece, composeMode, the page
 * numbers and wearerScreen, which may be null.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

// What can be made of the piece in the popup.
public sealed partial class InvenEquip
{
    public void Upgrade()
    {
        if (piece is not { } item) return;
        // Runs only when the upgrade went through. The popup is opened again because it would
        // still show the old values; a refusal goes to PopupCancel.
        GearDeals.AskUpgrade(item, () =>
        {
            ShowItem();
            wearerScreen?.DrawUI();
            OpenPopupUI();
            RefreshMagicStoneUI(true);
        }, PopupCancel);
        // Only now is the question open, so the lesson can point at its yes button. PopupCancel
        // points back at the upgrade button if the player refuses.
        if (Step == TutorialStep.UpgradeHeadwear) Point(Dialogs.GetPopUpYesButton());
    }

    public void Dissolve()
    {
        if (piece is not { } item) return;
        GearDeals.AskDissolve([item], () =>
        {
            // The piece is gone, so the popup that shows it has to close before the bag is
            // redrawn.
            UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
            ShowItem();
            RefreshMagicStoneUI(true);
        });
    }

    /// <summary>Makes the piece a look of the knight for good.</summary>
    public void Extraction()
    {
        // Item and knight are held in locals, so the later answers act on these two even if the
        // selection changes meanwhile.
        if (piece is not { } item || KnightManager.Instance.selectPlayer is not { } knight || !Extracting.Allows(item, knight)) return;
        // A knight who already has a look in this slot gets a different question.
        string question = knight.LookOf(select_equipType) != 0 ? "Change Notice3" : "Change Notice";
        GearDeals.Ask(question, () => Warn(item, () => ExtractionConfirm(item, knight)), price: new(Extracting.Gems, "icon_soul"));
    }

    /// <summary>Opens the merging of two or three finished pieces, and offers the others below.</summary>
    public void OpenComposeUI()
    {
        // Takes the selection from Bags anew instead of relying on the piece kept here.
        piece = Bags.GetSelectItem();
        if (piece is not { } item || item.GetGrade() > DEFINE.MAX_EQUIP_GRADE) return;
        if (item.IsLocked)
        {
            Dialogs.SimpleError("Locked Item");
            return;
        }
        bool isLast = item.GetGrade() == DEFINE.MAX_EQUIP_GRADE;
        if (UI_Control.Instance.StartUI(isLast ? eGUISetID.Popup_Transcend : eGUISetID.Popup_Compose) is null) return;
        // Set only once the popup has opened; if it does not, the bag stays in its former mode.
        composeMode = isLast ? Mode.Transcend : Mode.Compose;
        SetSelectPageIndex(0);
        ShowItem_Compose();
    }

    /// <summary>The merging is over.</summary>
    public void CloseComposeUI()
    {
        // Without a knight's screen the merging returns to InvenGuildItem, and this bag is not
        // redrawn.
        if (wearerScreen is null)
        {
            UI_Control.Instance.StartUI(eGUISetID.InvenGuildItem);
            return;
        }
        composeMode = Mode.Normal;
        SetSelectPageIndex(select_page_index);
        ShowItem();
    }

    public void OpenPolishingUI() => UI_Control.Instance.StartUI(eGUISetID.Polishing);

    public void PopupCancel()
    {
        if (Step == TutorialStep.UpgradeHeadwear && select_equipType == defEquipSlotType.Costume1)
            Point(UI_Control.Instance.GetUIObj(eGUISetID.Popup_Detail)?.GetComponent<UI_PopupDetail>()?.GetUpgradeBtn());
    }

    private void ShowItem_Compose()
    {
        wearerScreen?.SetActiveCostume(false);
        wearerScreen?.SetActiveStatus(false);
        bt_multi.SetActive(false);
        bt_close.SetActive(false);
        var partners = Merging.PartnersOf(piece!);
        // The number of the last page, counted from 0. If a page held 10, then 10 partners would
        // give 0 and 11 would give 1; no partners give 0 as well.
        maxComposePage = Math.Max(0, partners.Count - 1) / InvenManager.ItemsPerPage;
        DrawSlots(partners, select_page_index_compose);
        DrawItemPage();
    }

    /// <summary>
    /// Call it only while merging: any mode but Compose is treated as Transcend. A locked piece is
    /// refused with a message.
    /// </summary>
    private void OfferMaterial(TaEquipItemData item)
    {
        if (item.IsLocked) Dialogs.SimpleError("Locked Item");
        else if (composeMode == Mode.Compose) UI_Control.Instance.GetUIObj(eGUISetID.Popup_Compose)?.GetComponent<UI_Compose>()!.SetMaterial(item);
        else UI_Control.Instance.GetUIObj(eGUISetID.Popup_Transcend)?.GetComponent<UI_Transcend>()!.SetMaterial(item);
    }

    /// <summary>
    /// A plain piece, not upgraded and at most of MAX_EQUIP_GRADE, goes on at once; a more valuable
    /// one needs a second yes.
    /// </summary>
    private static void Warn(TaEquipItemData item, Action go)
    {
        if (item.GetGrade() <= DEFINE.MAX_EQUIP_GRADE && item.Data.upgrade == 0) go();
        else GearDeals.Ask("notice Dissolve", go);
    }

    private void ExtractionConfirm(TaEquipItemData item, KnightPlayer knight)
    {
        // If the extraction fails, popup and bag stay as they are.
        if (!Extracting.Extract(item, knight)) return;
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        ShowItem();
        wearerScreen?.DrawUI();
        ResetSetTxtTotalAbility();
        Dialogs.SimpleError("Change Completed");
    }
}
