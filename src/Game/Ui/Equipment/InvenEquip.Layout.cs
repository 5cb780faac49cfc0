using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.House.Hub;
using Drumroad.Game.Model.Equipment;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class InvenEquip
{
    private const int Columns = 8, TopGrade = 6, MostFlying = 10;
    private const float Top = -386, SlotSize = 84, Span = 90, PageSpan = 58;

    private GearSlot[] slots = [];
    private SceneObject[] ltEquipPageObj = [];
    private SceneObject items = null!, set_unlock = null!, set_magicStone = null!, set_multiSelect = null!, bt_multi = null!, bt_close = null!;
    private Label txt_empty = null!;
    private Burst stars = null!;

    private void FindParts()
    {
        var sheet = Object.Part("sheet");
        items = sheet.Part("view/items");
        slots = [.. items.GetComponentsBelow<GearSlot>()];
        ltEquipPageObj = [.. sheet.Part("pages").Children];
        set_unlock = sheet.Part("set_unlock");
        set_magicStone = sheet.Part("set_magicStone");
        set_multiSelect = Object.Part("set_multiSelect");
        bt_multi = sheet.Part("bt_multi");
        bt_close = sheet.Part("bt_close");
        txt_empty = items.Part<Label>("txt_empty");
        stars = Object.Part<Burst>("knight/burst");

        foreach (var slot in slots) slot.Button.OnClick(OnButton_ItemClick);
        for (int i = 0; i < ltEquipPageObj.Length; i++)
        {
            int page = i;
            ltEquipPageObj[i].GetComponent<Button>()!.OnClick(() => TurnTo(page));
        }
        sheet.Part<PageSwipe>("view").Turn = NextPage;
        sheet.Part<Button>("bt_multi").OnClick(MultiSelectModeOn);
        set_unlock.Part<Button>("bt_buy").OnClick(BuyEquipSlotConfirm);
        set_multiSelect.Part<Button>("bt_dissolve").OnClick(DissolveAll);
        for (int grade = 1; grade <= TopGrade; grade++) set_multiSelect.Part<Button>("grade" + grade).OnClick(MultiSelect_byGrade);
    }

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
        // Behind the knight who has stepped aside.
        Burst.Create(screen.Node("knight", -210, 60), "star", 18, 40);
        var picking = screen.Image("set_multiSelect", "card_dark", 0, Top + 62, 784, 92).Pin(0, -1).Block().Object;
        for (int grade = 1; grade <= TopGrade; grade++)
        {
            var button = picking.Icon("grade" + grade, $"star_circle_{grade}", -350 + (grade - 1) * 70, 0, 62).Object;
            button.Add(new HitArea { Size = new(68, 72) });
            button.Add(new Button { Index = grade });
        }
        picking.Text("guide_multiSelect", "gear_pick", 216, 0, 320, 23, Ink.White, lines: 2);
        picking.Button("bt_dissolve", "", 222, 2, 310, 76, Tone.Red, "magicstone1");

        // The sheet goes on below the window's edge.
        var sheet = screen.Node("sheet", 0, Top).Pin(0, -1);
        sheet.Image("bg", "window", 0, -height / 2 - 20, 824, height + 40).Grow(1, 0).Block();
        var stones = sheet.Image("set_magicStone", "chip", -312, -33, 150, 48).Object;
        stones.Icon("icon", "magicstone1", -56, 1, 56);
        stones.Text("num", "0", 16, 0, 92, 26, Ink.Plain).Object.Add(new Counter());
        var pages = sheet.Node("pages", 8, -33);
        for (int i = 0; i < InvenManager.MaxPages; i++)
        {
            var page = pages.Node("page" + i, Layout.Row(InvenManager.MaxPages, i, PageSpan).X);
            page.Icon("icon", "dot", 0, 0, 26);
            page.Add(new HitArea { Size = new(64) });
            page.Add(new Button());
        }
        sheet.RoundButton("bt_multi", "icon_check", 286, -32, Tone.Blue, 64);
        sheet.RoundButton("bt_close", "close", 362, -24, Tone.Red, 70);

        var view = sheet.Node("view", 0, -154);
        view.Add(new Panel { Clips = true, ClipSize = new(784, 186) }).Grow(1, 0);
        view.Add(new HitArea());
        var items = view.Node("items");
        for (int i = 0; i < InvenManager.ItemsPerPage; i++)
        {
            var place = Layout.Grid(InvenManager.ItemsPerPage, Columns, i, Span, Span);
            GearSlot.Build(items, "item" + i, place.X, place.Y, SlotSize);
        }
        items.Text("txt_empty", "", 0, 0, 600, 28, Ink.Soft, lines: 2);
        view.Add(new PageSwipe { Page = items });

        var unlock = sheet.Node("set_unlock", 0, -154);
        unlock.Text("text", "gear_morePages", -130, 0, 440, 28, lines: 2);
        unlock.PriceButton("bt_buy", "icon_soul", "40", 226, 0, 220);
        unlock.Plate("pop_event", "", 330, 50, 100, 40).Object.Parent!.SetActive(false);
        screen.Add<InvenEquip>();
        return screen;
    }
}
