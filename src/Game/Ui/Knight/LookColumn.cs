/*
 * Shows four buttons for the looks a knight can wear over its gear, and lets each be shown or
 * hidden. The sign of a look's code carries its state: above 0 it is shown, below 0 it is owned by
 * the slot but hidden, and 0 means none. A press stores the button's index in chosen and opens the
 * details popup; SetCostumeVisible later acts on that same choice.
 */
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The looks that can be shown over what the knight wears.</summary>
internal sealed class LookColumn
{
    /// <summary>
    /// Build, the constructor and Draw all count to LookCount, so the buttons exist for each index
    /// they ask for.
    /// </summary>
    private const int LookCount = 4, LooksFromLevel = 7;
    private static readonly Colour hidden = Colour.From(new(.2f), .8f);

    private readonly InvenKnightEquip screen;
    private readonly SceneObject column;
    /// <summary>
    /// Set by the last press and kept after the popup closes; until a press it is 0, the first
    /// look.
    /// </summary>
    private int chosen;

    public LookColumn(InvenKnightEquip screen, SceneObject column)
    {
        (this.screen, this.column) = (screen, column);
        for (int i = 0; i < LookCount; i++) column.Part<Button>($"look{i}").OnClick(OpenPopupUI);
    }

    private int SlotType => InvenManager.GetSlotType(chosen);

    public static void Build(SceneObject looks)
    {
        looks.Image("bg", "card_dark", 0, 10, 84, 326).Block();
        looks.Text("title", "knight_looks", 0, 151, 78, 21, Ink.Gold);
        for (int i = 0; i < LookCount; i++)
        {
            var look = looks.Image("look" + i, "frame_empty", 0, 100 - i * 70, 66, 66).Object;
            look.Icon("icon", "", 0, 0, 52);
            look.Add(new Button { Index = i });
        }
    }

    /// <summary>
    /// The guild's level is read at each call, so a column that stayed hidden below level 7 appears
    /// at the next Show(true) after it is reached.
    /// </summary>
    public void Show(bool on) => column.SetActive(on && GuildManager.Instance.GetLevel() >= LooksFromLevel);

    public void Draw(KnightPlayer knight)
    {
        for (int look = 0; look < LookCount; look++)
        {
            int slotType = InvenManager.GetSlotType(look), code = knight.LookOf(slotType);
            var icon = column.Part<Sprite>($"look{look}/icon");
            // The sign is dropped for the lookup: codes 120 and -120 give the same icon, the
            // second in the hidden tint. Code 0 gives the slot's base icon.
            icon.Name = code == 0 ? InvenManager.GetBaseIconName(slotType) : InvenManager.GetSpriteName(Math.Abs(code));
            icon.Colour = code > 0 ? Colour.White : code < 0 ? hidden : WornGear.Free;
        }
    }

    /// <summary>Shows the chosen look, or what the knight wears below it.</summary>
    public void SetCostumeVisible(KnightPlayer knight)
    {
        // Turning the sign switches the look: 120 becomes -120 and hides it, and the next call
        // brings it back. An empty slot stays at 0 and is left alone.
        int code = -knight.LookOf(SlotType);
        if (code == 0) return;
        knight.ChangeLook(SlotType, code);
        // The code is already the new one here, so above 0 means that the look has just been put
        // on show.
        Dialogs.SimpleError(code > 0 ? "Change Completed" : "Change Release");
        UI_Control.Instance.OpenScreen<UI_PopupDetail>(eGUISetID.Popup_Detail)?.SetVisibleBtn(true, code > 0);
        Draw(knight);
    }

    private void OpenPopupUI(Button pressed)
    {
        // Must be set before SlotType is read, which depends on it.
        chosen = (int)pressed.Index;
        int code = InvenKnightEquip.Knight?.LookOf(SlotType) ?? 0;
        if (code == 0) Dialogs.SimpleError("How To Change");
        if (AssetManager.Instance.EquipList.FindCode(Math.Abs(code)) is not { } row) return;
        if (UI_Control.Instance.StartUI<UI_PopupDetail>(eGUISetID.Popup_Detail) is not { } popup) return;

        popup.SetPos(UI_PopupDetail.BesideKnight);
        popup.SetSize(UI_PopupDetail.Width, UI_PopupDetail.Height);
        popup.SetTitle(row);
        popup.SetIconImg(true, InvenManager.GetSpriteName(row._code), row._grade, 0, row._rarity);
        int line = 0;
        foreach (int ability in new[] { row._abilCode1, row._abilCode2, row._abilCode3, row._abilCode4 })
            if (AssetManager.Instance.AbilityList.FindCode(ability) is { } asleep)
                popup.SetAbilityText(line++, true, GearText.Asleep(asleep, asleep._value * BALANCE.RarityValue(row._rarity)));
        // Unlike the four above, this value is not multiplied by rarity.
        if (AssetManager.Instance.AbilityList.FindCode(row._abilExCode1) is { } own) popup.SetAbilityText(line, true, GearText.Ability(own, own._value));
        popup.SetVisibleBtn(true, code > 0);
        popup.SetInfo(true, GearText.Owner(row));
        // Comes last, so that the screen makes room only once the popup has really opened.
        screen.StepAside(true);
    }
}
