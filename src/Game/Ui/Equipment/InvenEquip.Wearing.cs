/*
 * Shows the selected piece in the detail popup and carries out what its buttons ask about wearing.
 * OpenPopupUI copies the bag manager's selection into piece, and EquipItem, UnEquipItem and
 * SelectEquipKnight act on that field. When a change succeeds, ShowChange refreshes the popup, the
 * knight's screen and the bag, in that order. Without a wearerScreen the comparison, the total
 * ability and the tutorial hand are left out.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Equipment;

// The piece in the popup, and putting it on.
public sealed partial class InvenEquip
{
    private const float JoyFade = .1f, JoySeconds = 1.6f;
    private static readonly string[] Joys = ["emo_V", "emo_thumb", "emo_bazinga", "emo_clapping"];

    /// <summary>Shows the selected piece beside the knight.</summary>
    public void OpenPopupUI()
    {
        piece = Bags.GetSelectItem();
        // The piece is stored before these tests, so the field follows the selection even when no
        // popup opens. Composing modes, and a piece from a bag other than the shown one, end here.
        if (piece is not { } item || composeMode != Mode.Normal || Bags.GetItem(select_equipType, item.GetID()) is null) return;
        if (UI_Control.Instance.StartUI<UI_PopupDetail>(eGUISetID.Popup_Detail) is not { } popup) return;
        bool fits = Bags.IsValidEquip(item), isWornHere = item == Worn;
        if (item.Data.newMark)
        {
            item.Data.newMark = false;
            Bags.SaveData(select_equipType);
        }
        foreach (var slot in slots)
        {
            slot.IsSelected = slot.Id == item.GetID();
            if (slot.Id == item.GetID()) slot.IsNew = false;
        }

        popup.SetPos(UI_PopupDetail.BesideKnight);
        popup.SetSize(UI_PopupDetail.Width, UI_PopupDetail.Height);
        // The piece is compared with the worn one only beside a knight, and not with itself.
        GearCard.Show(popup, item, wearerScreen is null || isWornHere ? null : Worn, fits, new(Upgrade, OpenComposeUI, OpenPolishingUI, Dissolve));
        if (item.IsEquiped()) popup.SetUnEquipBtn(true, UnEquipItem);
        else
        {
            popup.SetEquipBtn(true, fits, EquipItem);
            popup.SetExtractionBtn(fits && IsCostumeEnableType(select_equipType) && item.GetGrade() <= DEFINE.MAX_EQUIP_GRADE, Extraction);
        }
        if (wearerScreen is null) return;
        wearerScreen.SetTxtTotalAbility(isWornHere ? null : item);
        wearerScreen.StepAside(true);
        bool isWearing = Step == TutorialStep.WearGlasses;
        if (!isWearing && Step != TutorialStep.UpgradeHeadwear) return;
        var (button, slotType) = isWearing ? (popup.GetEquipBtn(), defEquipSlotType.Costume3) : (popup.GetUpgradeBtn(), defEquipSlotType.Costume1);
        // The hand goes to the popup's button only if the piece belongs to the step's slot, the
        // button is shown and, for the upgrade step, the piece can grow. Otherwise Guide looks for
        // a better place to point at.
        if (select_equipType == slotType && button.ActiveSelf && (isWearing || CanGrow(item))) Point(button);
        else Guide();
    }

    /// <summary>The popup has closed.</summary>
    public void ClosePopupUI()
    {
        foreach (var slot in slots) slot.IsSelected = false;
        if (wearerScreen is null) return;
        Guide();
        wearerScreen.StepAside(false);
    }

    public void ResetSetTxtTotalAbility() => wearerScreen?.SetTxtTotalAbility(null);

    public static bool IsCostumeEnableType(int slotType) => Extracting.HasLooks(slotType);

    public void EquipItem()
    {
        if (piece is not { } item || KnightManager.Instance.selectPlayer is not { } knight) return;
        // Must be read before the piece is put on: afterwards Worn is this very piece, which
        // cannot beat itself, and the knight would not rejoice.
        bool isBetter = IsBetter(item, Worn);
        if (Bags.SetKnightEquip(knight.code, select_equipType, item.GetID()))
        {
            ShowChange();
            Celebrate("wear");
            if (isBetter) Rejoice(knight);
        }
        if (select_equipType == defEquipSlotType.Costume3) Tutorial.Instance.Finish(TutorialStep.WearGlasses);
    }

    public void UnEquipItem()
    {
        if (piece is not { } item || !Bags.TakeOff(item)) return;
        Celebrate("take_off");
        ShowChange();
    }

    /// <summary>Goes over to the knight who wears the piece.</summary>
    public void SelectEquipKnight()
    {
        if (piece is not { } item || item.Wearer is not { body: not null } wearer) return;
        // Held in a local, so that closing the bag cannot change which screen is told of the new
        // knight.
        var knightScreen = wearerScreen;
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        UI_Control.Instance.CloseUI(eGUISetID.InvenEquip);
        knightScreen?.SetTargetCha(wearer);
    }

    /// <summary>Something was put on or taken off.</summary>
    public void ShowChange()
    {
        // A closed popup stays closed. An open one is filled again, because its buttons and
        // comparison depend on who wears the piece.
        if (UI_Control.Instance.IsOpenUI(eGUISetID.Popup_Detail))
        {
            OpenPopupUI();
            // "Take off" now lies where "Equip" was, or the other way round.
            Dialogs.SkipSecondClick();
        }
        wearerScreen?.DrawUI();
        ShowItem();
    }

    private void Rejoice(KnightPlayer knight)
    {
        knight.body?.GetComponent<Animator>()?.CrossFade(Joys[Chance.Range(0, Joys.Length)], JoyFade, 0);
        knight.face?.GetComponent<Emotion>()?.EmotionOn(eEmotionKind.smile, JoySeconds);
        stars.Play();
    }

    private void Celebrate(string sound) => World.FindTag<Sound_manager>("sound")?.TempSoundLoad(sound, false);
}
