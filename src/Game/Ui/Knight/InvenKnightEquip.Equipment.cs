/*
 * Draws the knight's five equipment slots and the four looks that can cover them, and handles the
 * presses on both. DrawEquipItem takes the knight from KnightManager into targetKnightPlayer,
 * which the other methods then work on. A slot press stores select_itemSlot and opens the bag
 * through ShowInvenEquip; a look press stores select_custumeSlot and opens the details, where
 * SetCostumeVisible later acts on that stored slot. A look is kept as a signed code: positive is
 * shown, negative is owned but hidden, 0 is none.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>What the knight wears, and the looks that can be shown over it.</summary>
public sealed partial class InvenKnightEquip
{
    /// <summary>
    /// Slots and looks share InvenManager.GetSlotType, so look 0 to 3 belong to the same slot types
    /// as equipment slot 0 to 3.
    /// </summary>
    private const int Slots = 5, LookCount = 4, LooksFromLevel = 7;
    private const int PotionBuilding = 5;
    /// <summary>
    /// Tints for a look that is switched off and for an empty place, where the base icon shines
    /// through faintly.
    /// </summary>
    private static readonly Colour hidden = Colour.From(new System.Numerics.Vector3(.2f), .8f), free = Colour.White.Fade(.45f);

    /// <summary>
    /// The last pressed slot and look. They must be set before ShowInvenEquip and
    /// SetCostumeVisible, which turn them into a slot type.
    /// </summary>
    private int select_itemSlot, select_custumeSlot;

    public SceneObject GetSlotButton(int slotIndex) => set_costume.Part($"slot{slotIndex}");

    public void MarkSlot(int slotIndex)
    {
        // One pass both selects and deselects, so at most one slot is marked; an index outside 0
        // to 4 clears the marks.
        for (int i = 0; i < Slots; i++) GetSlotButton(i).GetComponent<ItemSlot>()!.IsSelected = i == slotIndex;
    }

    /// <summary>
    /// Asking for the looks is not enough: below guild level 7 the column stays off even with true.
    /// </summary>
    public void ShowLookCostume(bool on) => set_lookCostume.SetActive(on && GuildManager.Instance.GetLevel() >= LooksFromLevel);

    public void DrawEquipItem()
    {
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        if (targetKnightPlayer is not { } knight) return;
        for (int look = 0; look < LookCount; look++)
        {
            int slotType = InvenManager.GetSlotType(look), code = knight.LookOf(slotType);
            var icon = set_lookCostume.Part<Sprite>($"look{look}/icon");
            // The sign only says whether the look is visible, so the sprite is found by the
            // absolute code.
            icon.Name = code == 0 ? InvenManager.GetBaseIconName(slotType) : InvenManager.GetSpriteName(Math.Abs(code));
            icon.Colour = code > 0 ? Colour.White : code < 0 ? hidden : free;
        }
        for (int i = 0; i < Slots; i++)
        {
            int type = InvenManager.GetSlotType(i);
            var slot = GetSlotButton(i).GetComponent<ItemSlot>()!;
            var item = knight.myEquip.GetItemSlot(type)!;
            if (item.IsExist()) slot.Show(item.GetSpriteName(), item.GetRarity(), item.GetUpgrade(), item.GetGrade());
            else slot.Clear();
            // Icon and tint are set after Show or Clear, so that these values are the ones that
            // stay. An empty slot also gets a sprite here, in the faint tint.
            slot.Icon.Name = knight.myEquip.GetSpriteName(type);
            slot.Icon.Colour = item.IsExist() ? Colour.White : free;
        }
    }

    public void OnButton_EquipSlotClick(Button pressed)
    {
        select_itemSlot = (int)pressed.Index;
        ShowInvenEquip(null);
    }

    public void ShowInvenEquip(TaEquipItemData? item)
    {
        MarkSlot(select_itemSlot);
        int type = InvenManager.GetSlotType(select_itemSlot);
        // Without an item from the caller, the one worn in the selected slot is shown; it may be
        // missing or empty, which the test below catches.
        var shown = item ?? targetKnightPlayer?.myEquip.GetItemSlot(type);
        var bag = UI_Control.Instance.StartUI<InvenEquip>(eGUISetID.InvenEquip, bag => bag.Init(this, type));
        if (shown?.IsExist() == true && bag is not null)
        {
            // The item has to be selected before the bag opens its details.
            InvenManager.Instance.SetSelectItem(shown);
            bag.OpenPopupUI();
        }
        else UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
    }

    /// <summary>The details of a look.</summary>
    public void OpenPopupUI(Button pressed)
    {
        select_custumeSlot = (int)pressed.Index;
        int code = targetKnightPlayer?.LookOf(InvenManager.GetSlotType(select_custumeSlot)) ?? 0;
        if (code == 0) GameManager.Instance.SimpleError("How To Change");
        // A hidden look has its details too, hence the absolute code. Without a row nothing below
        // runs, so the camera and the arrows stay as they are.
        if (AssetManager.Instance.EquipList.FindCode(Math.Abs(code)) is not { } row) return;
        if (UI_Control.Instance.StartUI<UI_PopupDetail>(eGUISetID.Popup_Detail) is not { } popup) return;

        popup.SetPos(UI_PopupDetail.BesideKnight);
        popup.SetSize(UI_PopupDetail.Width, UI_PopupDetail.Height);
        popup.SetTitle(row);
        popup.SetIconImg(true, InvenManager.GetSpriteName(row._code), row._grade, 0, row._rarity);
        int line = 0;
        foreach (int ability in new[] { row._abilCode1, row._abilCode2, row._abilCode3, row._abilCode4 })
            if (AssetManager.Instance.AbilityList.FindCode(ability) is { } worn)
                popup.SetAbilityText(line++, true, Localization.Get(worn._name, GearText.Number(worn._value * BALANCE.RarityValue(row._rarity))));
        // This ability is shown with its plain value, while those above are multiplied by the
        // rarity.
        if (AssetManager.Instance.AbilityList.FindCode(row._abilExCode1) is { } own)
            popup.SetAbilityText(line, true, Localization.Get(own._name, $"[c][0066ff]{GearText.Number(own._value)}[-][/c]"));
        popup.SetVisibleBtn(true, code > 0);
        popup.SetInfo(true, GearText.Owner(row));
        script_UI_House?.MoveCam_chaInfo(BesidePopup);
        ShowArrows(false);
        ShowLookCostume(false);
    }

    /// <summary>The details of a look have closed.</summary>
    public void ClosePopupUI()
    {
        // Takes back the three changes made at the end of OpenPopupUI: camera, arrows and looks.
        script_UI_House?.MoveCam_chaInfo(0);
        ShowArrows(true);
        ShowLookCostume(true);
    }

    /// <summary>Shows the chosen look, or what the knight wears below it.</summary>
    public void SetCostumeVisible()
    {
        if (targetKnightPlayer is not { } knight) return;
        // Turning the sign switches the look: 1234 becomes -1234 and is hidden, the next press
        // makes it 1234 again. The code 0 has no sign to turn and ends the method.
        int slotType = InvenManager.GetSlotType(select_custumeSlot), code = -knight.LookOf(slotType);
        if (code == 0) return;
        knight.ChangeLook(slotType, code);
        GameManager.Instance.SimpleError(code > 0 ? "Change Completed" : "Change Release");
        UI_Control.Instance.OpenScreen<UI_PopupDetail>(eGUISetID.Popup_Detail)?.SetVisibleBtn(true, code > 0);
        DrawEquipItem();
    }

    /// <summary>Puts on the best of everything that nobody else wears.</summary>
    public void AutoEquip()
    {
        if (targetKnightPlayer is not { } knight) return;
        // The attack is read before the change, so that the knight gives thanks only if it really
        // rose.
        int attack = knight.attackUI;
        InvenManager.Instance.WearBest(knight);
        DrawEquipItem();
        SetTxtTotalAbility(null);
        if (knight.attackUI > attack) Cheer(eEmotionKind.smile, "knight_thanks", 3);
        RedrawBag();
    }

    public void UnEquipAll()
    {
        // When TakeOffAll returns false, nothing is redrawn and the sort order is left alone.
        if (targetKnightPlayer is not { } knight || !InvenManager.Instance.TakeOffAll(knight)) return;
        DrawCharStatus();
        DrawEquipItem();
        RedrawBag();
        changeSort = true;
    }

    /// <summary>Sends a knight to where the missing thing is made.</summary>
    public void WorkNow()
    {
        // The building is worked out before CloseAllUI, because IsMedicine and IsMaterial look at
        // the open popups. Potions give 5, materials their type, anything else 0.
        int building = IsMedicine ? PotionBuilding : IsMaterial ? selectMaterialType : 0;
        UI_Control.Instance.CloseAllUI();
        script_HouseControl?.ButtonCharacterAction(building, false);
    }

    private static void RedrawBag() => UI_Control.Instance.OpenScreen<InvenEquip>(eGUISetID.InvenEquip)?.ShowChange();

    private void FindEquipment()
    {
        // One handler serves all slots and tells them apart by the button's Index.
        for (int i = 0; i < Slots; i++) GetSlotButton(i).GetComponent<Button>()!.OnClick(OnButton_EquipSlotClick);
        for (int i = 0; i < LookCount; i++) set_lookCostume.Part<Button>($"look{i}").OnClick(OpenPopupUI);
        set_costume.Parent!.Part<Button>("bt_auto").OnClick(AutoEquip);
        set_costume.Parent!.Part<Button>("bt_unequip").OnClick(UnEquipAll);
    }
}
