/*
 * Shows one place in a bag: a piece of equipment, a stack of counted things, or nothing. Build
 * wraps a plain ItemSlot, adds the marks around its rim and leaves it empty; afterwards the two
 * Show methods and Clear refill the same object, so a bag can reuse its slots from page to page.
 * What lies in the slot is known only by the button's index, which Id reads.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>A place of a bag to press. What the selected knight cannot wear lies in the shade.</summary>
public sealed class GearSlot : Component
{
    private static readonly Colour shade = Colour.Rgb(0xa493aa);

    private ItemSlot slot = null!;
    private SceneObject worn = null!, isNew = null!, better = null!, locked = null!, picked = null!;

    /// <summary>Its index is the id of the piece, 0 for none.</summary>
    public Button Button { get; private set; } = null!;
    /// <summary>
    /// After a stack is shown this is the code of the item, not the id of a single piece.
    /// </summary>
    public long Id => Button.Index;
    public bool IsSelected { set => slot.IsSelected = value; }
    public bool IsPicked { set => picked.SetActive(value); }
    public bool IsNew { set => isNew.SetActive(value); }

    public void Show(TaEquipItemData item, bool fits, bool isBetter)
    {
        Button.Index = item.GetID();
        slot.Show(item.GetSpriteName(), item.GetRarity(), item.GetUpgrade(), item.GetGrade());
        slot.Icon.Colour = slot.Frame.Colour = fits ? Colour.White : shade;
        worn.SetActive(item.IsEquiped());
        // The new mark and the worn mark lie in the same corner, so a worn piece does not show the
        // first.
        isNew.SetActive(item.Data.newMark && !item.IsEquiped());
        locked.SetActive(item.IsLocked);
        better.SetActive(isBetter && !item.IsEquiped());
        // The pick is lost with each Show, so IsPicked has to be set after it.
        picked.SetActive(false);
    }

    /// <summary>A stack of counted things.</summary>
    public void Show(TaGuildItem stack)
    {
        // A piece may have been here before. Its marks and its shade are not touched below, and
        // would stay on the stack without this.
        Clear();
        Button.Index = stack.GetCode();
        slot.Show(stack.assetData._sprName, stack.assetData._grade, count: stack.GetCount());
    }

    /// <summary>
    /// Also takes back the shade, since an empty slot belongs to no knight.
    /// </summary>
    public void Clear()
    {
        Button.Index = 0;
        slot.Clear();
        slot.Icon.Colour = slot.Frame.Colour = Colour.White;
        foreach (var mark in new[] { worn, isNew, better, locked, picked }) mark.SetActive(false);
    }

    public static GearSlot Build(SceneObject parent, string name, float x, float y, float size)
    {
        var slot = parent.Slot(name, x, y, size);
        var o = slot.Object;
        foreach (var number in new[] { slot.Level, slot.Count })
        {
            (number.Size, number.Height) = (size * .22f, size * .3f);
            Ink.White.Write(number);
        }
        slot.Icon.Width = slot.Icon.Height = size * .86f;
        // Marks and the step sit on the rim, and leave the picture free.
        float corner = size * .39f, side = size * .43f, mark = size * .25f;
        slot.Level.Object.LocalPosition = new(size * .22f, size * .4f, 0);
        // For a size of 90 the marks are 22.5 wide. Those at the sides have their centre at 38.7
        // and reach to about 50, 5 beyond the slot's edge at 45.
        var gear = new GearSlot
        {
            slot = slot, Button = o.GetComponent<Button>()!,
            worn = o.Icon("icon_equiped", "icon_check", -corner, corner, mark).Object,
            locked = o.Icon("icon_lock", "icon_lock", -side, -size * .12f, mark).Object,
            better = o.Icon("icon_better", "bt_levelup", side, -size * .12f, mark).Object,
            isNew = o.Icon("icon_new", "icon_new", -corner, corner, mark).Object,
            picked = o.Icon("icon_picked", "icon_checkstamp", 0, 4, size * .72f).Object,
        };
        // Hides the marks, which are visible when made, and sets the index to 0.
        gear.Clear();
        return o.Add(gear);
    }
}
