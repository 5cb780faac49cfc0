/*
 * Builds the knight's bag as the template UI/set_invenEquip and finds its parts again for the
 * running screen. Build lays out the sheet at the bottom with stones, page dots, one page of slots
 * and the offer to unlock more, and above it the bar for picking by grade. FindParts then looks
 * these up by name and ties their buttons to the methods of the class, so a name changed in one
 * has to be changed in the other. DressPage and GradeButton care for single dots and grade
 * buttons.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class InvenEquip
{
    private const int Columns = 8, MostFlying = 10;
    /// <summary>
    /// Steps are a little wider than a slot of 90: 97 across leaves a gap of 7, 94 down one of 4.
    /// </summary>
    private const float Top = -386, SlotSize = 90, Across = 97, Down = 94, PageSpan = 56;

    private GearSlot[] slots = [];
    private SceneObject[] pages = [];
    private SceneObject items = null!, set_unlock = null!, set_magicStone = null!, set_multiSelect = null!, bt_multi = null!, bt_close = null!;
    private Label txt_empty = null!;
    private Burst stars = null!;

    /// <summary>
    /// Has to run before anything uses these fields, which are empty or null until then.
    /// </summary>
    private void FindParts()
    {
        var sheet = Object.Part("sheet");
        items = sheet.Part("view/items");
        slots = [.. items.GetComponentsBelow<GearSlot>()];
        // The dots are the children in the order Build made them, so the place in the array is the
        // number of the page.
        pages = [.. sheet.Part("pages").Children];
        set_unlock = sheet.Part("set_unlock");
        set_magicStone = sheet.Part("set_magicStone");
        set_multiSelect = Object.Part("set_multiSelect");
        bt_multi = sheet.Part("bt_multi");
        bt_close = sheet.Part("bt_close");
        txt_empty = items.Part<Label>("txt_empty");
        stars = Object.Part<Burst>("knight/burst");

        foreach (var slot in slots) slot.Button.OnClick(OnButton_ItemClick);
        for (int i = 0; i < pages.Length; i++)
        {
            // The copy is needed: a lambda that captured i itself would see its value after the
            // loop, and each dot would turn to pages.Length.
            int page = i;
            pages[i].GetComponent<Button>()!.OnClick(() => TurnTo(page));
        }
        sheet.Part<PageSwipe>("view").Turn = NextPage;
        sheet.Part<Button>("bt_multi").OnClick(MultiSelectModeOn);
        set_unlock.Part<Button>("bt_buy").OnClick(BuyEquipSlotConfirm);
        set_multiSelect.Part<Button>("bt_dissolve").OnClick(DissolveAll);
        // Grades count from 1. The buttons share one handler and differ by the index that
        // GradeButton gives them.
        for (int grade = 1; grade <= AssetEquipData.TopGrade; grade++) set_multiSelect.Part<Button>("grade" + grade).OnClick(MultiSelect_byGrade);
    }

    /// <summary>
    /// A page still to be bought shows a pale lock instead of a dot. The chosen page is orange and
    /// half as large again, even when it is locked.
    /// </summary>
    private static void DressPage(SceneObject page, bool isOpen, bool isChosen)
    {
        page.Part<Sprite>("icon").Name = isOpen ? "dot" : "icon_lock";
        page.Part<Sprite>("icon").Colour = isChosen ? Colour.Rgb(0xff8a3c) : isOpen ? Colour.Rgb(0xb48a68) : Colour.White.Fade(.55f);
        page.Part("icon").LocalScale = new(isChosen ? 1.5f : 1);
    }

    [Template("UI/set_invenEquip")]
    private static SceneObject Build()
    {
        const float height = 290;
        var screen = Kit.Screen("set_invenEquip");
        // At the knight who has stepped aside.
        Burst.Create(screen.Node("knight", -210, 60), "star", 18, 40);
        // The bar reaches from -370 to -278, which leaves 16 between it and the upper edge of the
        // sheet at -386.
        var picking = screen.Image("set_multiSelect", "card_dark", 0, Top + 62, 784, 92).Pin(0, -1).Block().Object;
        // Buttons of 78 stand in steps of 80. The sixth ends at 97, just before the dissolve
        // button, which begins at 104.
        for (int grade = 1; grade <= AssetEquipData.TopGrade; grade++) GradeButton(picking, grade, -342 + (grade - 1) * 80);
        picking.Text("guide_multiSelect", "gear_pick", 242, 0, 270, 23, Ink.White, lines: 2);
        // Lies over the guide text, so only one of the two can be shown at a time.
        picking.Button("bt_dissolve", "", 242, 2, 276, 76, Tone.Red, "magicstone1");

        // The sheet goes on below the window's edge.
        var sheet = screen.Node("sheet", 0, Top).Pin(0, -1);
        // The centre at -165 and the height of 330 put the upper edge exactly at the sheet's
        // origin and let the lower one run 40 past the nominal height.
        sheet.Image("bg", "window", 0, -height / 2 - 20, 824, height + 40).Grow(1, 0).Block();
        var stones = sheet.Image("set_magicStone", "chip", -312, -33, 150, 48).Object;
        stones.Icon("icon", "magicstone1", -56, 1, 56);
        stones.Text("num", "0", 16, 0, 92, 26, Ink.Plain).Object.Add(new Counter());
        var pages = sheet.Node("pages", -6, -33);
        for (int i = 0; i < InvenManager.MaxPages; i++)
        {
            var page = pages.Node("page" + i, Layout.Row(InvenManager.MaxPages, i, PageSpan).X);
            page.Icon("icon", "dot", 0, 0, 26);
            // The dot is only 26 wide; the larger area makes it easier to hit with a finger.
            page.Add(new HitArea { Size = new(64) });
            page.Add(new Button());
        }
        var multi = sheet.Image("bt_multi", Looks.Button(Tone.Blue), 274, -26, 100, 70).Object;
        multi.Icon("icon", "dissolve", 0, 14, 36);
        multi.Text("text", "gear_dissolve", 0, -14, 84, 18, Ink.White);
        multi.Add(new Button());
        sheet.RoundButton("bt_close", "close", 362, -24, Tone.Red, 70);

        var view = sheet.Node("view", 0, -158);
        // Cuts off what slides out during a swipe. Eight columns take 7 * 97 + 90 = 769 of the
        // 800, and two rows take 94 + 90 = 184 of the 194.
        view.Add(new Panel { Clips = true, ClipSize = new(800, 194) }).Grow(1, 0);
        view.Add(new HitArea());
        var items = view.Node("items");
        // Only one page of slots is built; turning the page fills the same slots with other
        // pieces.
        for (int i = 0; i < InvenManager.ItemsPerPage; i++)
        {
            var place = Layout.Grid(InvenManager.ItemsPerPage, Columns, i, Across, Down);
            GearSlot.Build(items, "item" + i, place.X, place.Y, SlotSize);
        }
        items.Text("txt_empty", "", 0, 0, 600, 28, Ink.Soft, lines: 2);
        view.Add(new PageSwipe { Page = items });

        // Takes nearly the same place as the view, since it stands in for the slots on a page not
        // yet bought.
        var unlock = sheet.Node("set_unlock", 0, -154);
        unlock.Text("text", "gear_morePages", -130, 0, 440, 28, lines: 2);
        unlock.PriceButton("bt_buy", "icon_soul", "40", 226, 0, 220);
        unlock.Plate("pop_event", "", 330, 50, 100, 40).Object.Parent!.SetActive(false);
        // Added last, when the parts that FindParts looks for exist.
        screen.Add<InvenEquip>();
        return screen;
    }

    /// <summary>As many stars as the grade, in two rows where one is too short.</summary>
    private static void GradeButton(SceneObject parent, int grade, float x)
    {
        const int longestRow = 3;
        const float star = 21;
        var button = parent.Image("grade" + grade, Looks.Button(Tone.Blue), x, 2, 78, 74).Object;
        // Up to 3 stars stand in one row. Beyond that half of them, rounded up, form a row: 4
        // makes 2 and 2, 5 makes 3 and 2.
        int perRow = grade <= longestRow ? grade : (grade + 1) / 2;
        for (int i = 0; i < grade; i++)
        {
            var place = Layout.Grid(grade, perRow, i, star, star);
            button.Icon("star" + i, "star_line_1", place.X, place.Y + 3, star + 2);
        }
        button.Add(new Button { Index = grade });
    }
}
