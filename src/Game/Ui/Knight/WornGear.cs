/*
 * Shows the knight's five equipment slots with the buttons that fill or empty them all. Build
 * makes the objects once by name, and the constructor finds them by the same names and attaches
 * the handlers. A pressed slot becomes the chosen one, which decides the type of bag that
 * ShowInvenEquip opens. Changes to the whole set go through InvenManager and then Redraw, which
 * has the owning screen draw itself again.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>What the knight wears, along the upper edge of the screen's lower part. A piece leads to its bag.</summary>
internal sealed class WornGear
{
    /// <summary>The colour of the sign in an empty place.</summary>
    public static readonly Colour Free = Colour.White.Fade(.45f);

    private const int Slots = 5, ThanksLines = 3;

    private readonly InvenKnightEquip screen;
    private readonly SceneObject panel, slots;
    /// <summary>
    /// Index of the slot pressed last. It starts at 0, so a bag opened before any press is that of
    /// the first slot.
    /// </summary>
    private int chosen;

    public WornGear(InvenKnightEquip screen, SceneObject panel)
    {
        (this.screen, this.panel, slots) = (screen, panel, panel.Part("set_costume"));
        for (int i = 0; i < Slots; i++) SlotOf(i).GetComponent<Button>()!.OnClick(OnButton_EquipSlotClick);
        panel.Part<Button>("bt_auto").OnClick(AutoEquip);
        panel.Part<Button>("bt_unequip").OnClick(UnEquipAll);
    }

    public static void Build(SceneObject costume)
    {
        costume.Image("bg", "panel", 0, -466, 816, 400).Block().Grow(1, 0);
        var slots = costume.Node("set_costume", 0, -324);
        for (int i = 0; i < Slots; i++)
        {
            float x = Layout.Row(Slots, i, 116).X;
            // The click handler reads this Index back to learn which slot was pressed, so it must
            // match the number in the name.
            slots.Slot("slot" + i, x, 0, 108).GetComponent<Button>()!.Index = i;
        }
        slots.Icon("icon_setEquip", "star", -174, 46, 46).Object.SetActive(false);
        costume.WordButton("bt_auto", "icon_chest", "knight_best", -346, -324, Tone.Green);
        costume.WordButton("bt_unequip", "minus", "knight_bare", 346, -324, Tone.Grey);
    }

    public void Show(bool on) => panel.SetActive(on);

    public SceneObject SlotOf(int index) => slots.Part($"slot{index}");

    /// <summary>
    /// Selects one slot and deselects the others; an index outside 0 to 4 leaves none selected.
    /// </summary>
    public void Mark(int index)
    {
        for (int i = 0; i < Slots; i++) SlotOf(i).GetComponent<ItemSlot>()!.IsSelected = i == index;
    }

    public void Draw(KnightPlayer knight)
    {
        for (int i = 0; i < Slots; i++)
        {
            int type = InvenManager.GetSlotType(i);
            var slot = SlotOf(i).GetComponent<ItemSlot>()!;
            var item = knight.myEquip.GetItemSlot(type)!;
            if (item.IsExist()) slot.Show(item.GetSpriteName(), item.GetRarity(), item.GetUpgrade(), item.GetGrade());
            else slot.Clear();
            // An empty place gets its sign here as well, since the name comes from the type and
            // not from the piece; the Free colour tells it from a worn one.
            slot.Icon.Name = knight.myEquip.GetSpriteName(type);
            slot.Icon.Colour = item.IsExist() ? Colour.White : Free;
        }
        slots.Part("icon_setEquip").SetActive(knight.myEquip.SetBonus is not null);
    }

    /// <summary>Opens the bag of the chosen slot on a piece, or else on the one that is worn.</summary>
    public void ShowInvenEquip(TaEquipItemData? item)
    {
        Mark(chosen);
        int type = InvenManager.GetSlotType(chosen);
        var shown = item ?? InvenKnightEquip.Knight?.myEquip.GetItemSlot(type);
        var bag = UI_Control.Instance.StartUI<InvenEquip>(eGUISetID.InvenEquip, bag => bag.Init(screen, type));
        // With nothing worn and no piece given, or no bag opened, a detail popup left from an
        // earlier slot is closed instead of showing the wrong piece.
        if (shown?.IsExist() == true && bag is not null)
        {
            InvenManager.Instance.SetSelectItem(shown);
            bag.OpenPopupUI();
        }
        else UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
    }

    private void OnButton_EquipSlotClick(Button pressed)
    {
        chosen = (int)pressed.Index;
        ShowInvenEquip(null);
    }

    /// <summary>Puts on the best of everything that nobody else wears.</summary>
    private void AutoEquip()
    {
        if (InvenKnightEquip.Knight is not { } knight) return;
        // Read before WearBest changes the gear, so that the comparison below can tell a real
        // gain; an equal or lower attack gets no cheer.
        int attack = knight.attackUI;
        InvenManager.Instance.WearBest(knight);
        Redraw();
        if (knight.attackUI > attack) screen.Voice.Cheer(eEmotionKind.smile, "knight_thanks", ThanksLines);
    }

    private void UnEquipAll()
    {
        // TakeOffAll reports whether to draw again; on false the screen stays as it is.
        if (InvenKnightEquip.Knight is { } knight && InvenManager.Instance.TakeOffAll(knight)) Redraw();
    }

    private void Redraw()
    {
        screen.DrawUI();
        // The bag may not be open, in which case the screen alone is drawn.
        UI_Control.Instance.OpenScreen<InvenEquip>(eGUISetID.InvenEquip)?.ShowChange();
    }
}
