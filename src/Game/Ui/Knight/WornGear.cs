using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>What the knight wears, along the upper edge of the screen's lower part. A piece leads to its bag.</summary>
internal sealed class WornGear
{
    /// <summary>Of the sign in an empty place.</summary>
    public static readonly Colour Free = Colour.White.Fade(.45f);

    private const int Slots = 5;

    private readonly SceneObject panel, set_costume;

    public WornGear(SceneObject panel, Action<int> open, Action wearBest, Action takeOff)
    {
        (this.panel, set_costume) = (panel, panel.Part("set_costume"));
        for (int i = 0; i < Slots; i++) SlotOf(i).GetComponent<Button>()!.OnClick(pressed => open((int)pressed.Index));
        panel.Part<Button>("bt_auto").OnClick(wearBest);
        panel.Part<Button>("bt_unequip").OnClick(takeOff);
    }

    public static void Build(SceneObject costume)
    {
        costume.Image("bg", "panel", 0, -466, 816, 400).Block().Grow(1, 0);
        var slots = costume.Node("set_costume", 0, -324);
        for (int i = 0; i < Slots; i++)
        {
            float x = Layout.Row(Slots, i, 116).X;
            slots.Slot("slot" + i, x, 0, 108).GetComponent<Button>()!.Index = i;
        }
        slots.Icon("icon_setEquip", "star", -174, 46, 46).Object.SetActive(false);
        costume.WordButton("bt_auto", "icon_chest", "knight_best", -346, -324, Tone.Green);
        costume.WordButton("bt_unequip", "minus", "knight_bare", 346, -324, Tone.Grey);
    }

    public void Show(bool on) => panel.SetActive(on);

    public SceneObject SlotOf(int index) => set_costume.Part($"slot{index}");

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
            slot.Icon.Name = knight.myEquip.GetSpriteName(type);
            slot.Icon.Colour = item.IsExist() ? Colour.White : Free;
        }
        set_costume.Part("icon_setEquip").SetActive(knight.myEquip.SetBonus is not null);
    }
}
