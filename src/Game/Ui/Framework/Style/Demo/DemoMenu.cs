/*
 * Builds one sample screen from fixed values: a currency row, then a window with a stage, stats,
 * tabs, a scrolling grid of slots and a foot with page buttons. Each part is created through a
 * method of its parent, so a parent must exist before what it holds, and the finished tree is
 * returned from its root. No handler is attached to a button, tab or slot here.
 */
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Game.Ui.Framework.Style.Demo;

/// <summary>A whole screen as the game's screens are built.</summary>
internal static class DemoMenu
{
    [Template("UI/demo_menu")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("demo_menu");
        screen.Backdrop();
        screen.Currency("gold", "icon_coin", "152,400", -270, 590, 220, canAdd: true).Object.Parent!.Pin(0, 1);
        screen.Currency("gems", "icon_soul", "1,280", -24, 590, 200, canAdd: true).Object.Parent!.Pin(0, 1);

        var window = screen.Window("window", "Equipment", 764, 1130, 0, -52).Grow(0, 1);
        // The title and close button are looked up by name, not made here, so both must already
        // stand in the window under these names. The "!" only quiets the compiler and checks
        // nothing.
        window.Find("title")!.Pin(0, 1);
        window.Find("bt_close")!.Pin(0, 1);

        var stage = window.Image("stage", "stage", -198, 300, 300, 372).Object.Pin(0, 1);
        stage.Icon("portrait", "hair_Knight1", 0, 24, 270);
        stage.Plate("name", "Lv.24  Knight", 0, -154, 264);

        var stats = window.Node("stats", 160, 300).Pin(0, 1);
        stats.Stat("attack", "sword", "Attack", "1,284", 0, 158, 384, "+96");
        stats.Stat("defence", "shield", "Defence", "326", 0, 94, 384);
        stats.Stat("health", "heart", "Health", "5,410", 0, 30, 384, "+240");
        stats.Stat("critical", "bolt", "Critical", "18.5%", 0, -34, 384, "+2%");
        stats.Button("bt_upgrade", "Upgrade", -97, -136, 188, 96, Tone.Orange);
        stats.Button("bt_wear", "Wear", 97, -136, 188, 96);

        window.Tabs("tabs", 0, 26, 690, "Head", "Body", "Glasses", "Pet", "Wing").Pin(0, 1);
        var well = window.Well("items", 0, -212, 716, 484).Grow(0, 1);
        var view = well.Scroll("view", 0, 0, 706, 470).Grow(0, 1);
        var content = view.Object.Find("content")!.Pin(0, 1);
        string[] things = ["hair_Knight1", "hair_Sorceress1", "hair_Archer1", "hair_Bard1", "hair_Pirates1", "hair_Ninja1", "hair_Wizard1"];
        for (int i = 0; i < 24; i++)
        {
            var place = Layout.GridFrom(4, i, 168, 160);
            var slot = content.Slot("slot" + i, place.X, place.Y - 88);
            // For i = 1 the grade sum is (7 + 4) % 5 + 1 = 2, and it stays within 1 to 5 for each
            // i. The number is 9 on every third slot, else 3 where i % 4 is 1, else 0; slot 9
            // meets both tests and gets 9.
            slot.Show(things[i % things.Length], (i * 7 + 4) % 5 + 1, i % 3 == 0 ? 9 : i % 4 == 1 ? 3 : 0, (i * 7 + 4) % 5 + 1);
            slot.IsSelected = i == 1;
        }

        var foot = window.Node("foot", 0, -508).Pin(0, -1);
        foot.RoundButton("bt_back", "back", -306, 0, Tone.Violet);
        foot.Text("page", "2 / 5", 0, 0, 200, 32);
        foot.RoundButton("bt_next", "arrow_right", 306, 0, Tone.Violet);
        return screen;
    }
}
