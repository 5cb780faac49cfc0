using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

// What can be made of the piece in the popup.
public sealed partial class InvenEquip
{
    private const int LookCost = 3, LastLookGrade = 5, ReadyUpgrade = 9;

    public void Upgrade()
    {
        if (pEquipItem is not { } item) return;
        GearDeals.AskUpgrade(item, UI_PopupDetail.Work, () =>
        {
            ShowItem();
            OpenPopupUI();
            RefreshMagicStoneUI(true);
            RedrawKnight(item.IsEquiped());
        }, PopupCancel);
        if (Step == GearDeals.UpgradeStep) Point(GameManager.Instance.GetPopUpYesButton());
    }

    public void Dissolve()
    {
        if (pEquipItem is not { } item) return;
        GearDeals.AskDissolve([item], () =>
        {
            UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
            ShowItem();
            RefreshMagicStoneUI(true);
        });
    }

    /// <summary>Makes the piece a look of the knight for good.</summary>
    public void Extraction()
    {
        if (pEquipItem is not { } item || KnightManager.Instance.selectPlayer is not { } knight || !GearDeals.IsGrownUp()) return;
        if (item.IsLocked) GearDeals.Refuse("Locked Items");
        else if (JudgeExtraction(item, knight))
            GearDeals.Ask(knight.LookOf(select_equipType) != 0 ? "Change Notice3" : "Change Notice", () => Warn(item, () => ExtractionConfirm(item, knight)), null, new PriceTag(LookCost, "icon_soul"));
    }

    /// <summary>Opens the merging of two or three finished pieces, and offers the others below.</summary>
    public void OpenComposeUI()
    {
        pEquipItem = Bags.GetSelectItem();
        if (pEquipItem is not { } item || item.GetGrade() > LastLookGrade) return;
        if (item.IsLocked)
        {
            GearDeals.Refuse("Locked Item");
            return;
        }
        bool isLast = item.GetGrade() == LastLookGrade;
        if (UI_Control.Instance.StartUI(isLast ? eGUISetID.Popup_Transcend : eGUISetID.Popup_Compose) is null) return;
        composeMode = isLast ? Mode.Transcend : Mode.Compose;
        SetSelectPageIndex(0);
        ShowItem_Compose();
    }

    /// <summary>The merging is over.</summary>
    public void CloseComposeUI()
    {
        if (script_knightInfo is null)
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
        if (Step == GearDeals.UpgradeStep && select_equipType == defEquipSlotType.Costume1)
            Point(UI_Control.Instance.GetUIObj(eGUISetID.Popup_Detail)?.GetComponent<UI_PopupDetail>()?.GetUpgradeBtn());
    }

    private void ShowItem_Compose()
    {
        script_knightInfo?.SetActiveCostume(false);
        script_knightInfo?.SetActiveStatus(false);
        bt_multi.SetActive(false);
        bt_close.SetActive(false);
        var partners = (Bags.GetItemList(select_equipType) ?? []).FindAll(item => item != pEquipItem && item.GetGrade() == pEquipItem!.GetGrade() && item.Data.upgrade >= ReadyUpgrade);
        maxComposePage = Math.Max(0, partners.Count - 1) / InvenManager.ItemsPerPage;
        DrawSlots(partners, select_page_index_compose);
        DrawItemPage();
    }

    private void OfferMaterial(TaEquipItemData item)
    {
        if (item.IsLocked) GearDeals.Refuse("Locked Item");
        else if (composeMode == Mode.Compose) UI_Control.Instance.GetUIObj(eGUISetID.Popup_Compose)?.GetComponent<UI_Compose>()!.SetMaterial(item);
        else UI_Control.Instance.GetUIObj(eGUISetID.Popup_Transcend)?.GetComponent<UI_Transcend>()!.SetMaterial(item);
    }

    private bool JudgeExtraction(TaEquipItemData item, KnightPlayer knight)
    {
        if (!IsCostumeEnableType(select_equipType)) return false;
        if (!item.FitsSex(knight.assetData._sex)) return GearDeals.Refuse("errorMsg_009");
        if (!item.IsPossibleEquip(-1, knight.assetData._job)) return GearDeals.Refuse("errorMsg_012");
        return !item.IsEquiped() || GearDeals.Refuse("Change Notice2");
    }

    private static void Warn(TaEquipItemData item, Action go)
    {
        if (item.GetGrade() <= LastLookGrade && item.Data.upgrade == 0) go();
        else GearDeals.Ask("notice Dissolve", go);
    }

    private void ExtractionConfirm(TaEquipItemData item, KnightPlayer knight)
    {
        if (!JudgeExtraction(item, knight)) return;
        int code = item.GetCode(), before = knight.LookOf(select_equipType);
        var packet = new CUserRewardPacket(defRewardPacket.Extraction) { paramStr = $"{item.GetID()}", resultStr1 = $"{knight.code}" };
        packet.AddReward(defRewardType.Cash, 0, -LookCost);
        packet.AddReward(defRewardType.EquipItem, item.GetID(), -1);
        // A hidden look is kept as a negative code.
        if (before != 0) packet.AddReward(defRewardType.EquipItem, Math.Abs(before), 1);
        RewardManager.Instance.Create(packet, () => ChangeLook(knight, code));
    }

    private void ChangeLook(KnightPlayer knight, int code)
    {
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        ShowItem();
        knight.ChangeLook(select_equipType, code);
        RedrawKnight(true);
        ResetSetTxtTotalAbility();
        GameManager.Instance.SimpleError("Change Completed");
    }
}
