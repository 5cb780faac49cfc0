using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

public abstract partial class StripHub
{
    private const float MenuSize = 74, DockTop = -405;

    /// <summary>What lies over the menus of every hub: the top bar, the knights' words, the way back, and money in flight.</summary>
    protected static void Frame(SceneObject hub)
    {
        TopBar(hub.Node("topBar").Pin(0, 1));
        var speech = hub.Node("txt_speech", 0, SpeechHeight);
        speech.Add(new Panel { Depth = 4 });
        speech.Image("bg", "card", 0, 0, 560, 96);
        speech.Image("tail", "tail", 0, -60, 40, 32);
        speech.Text("text", "", 0, 0, 510, 27, lines: 2);
        speech.SetActive(false);

        hub.RoundButton("bt_close", "back", -344, -584, Tone.Violet, 92).Pin(-1, -1).Object.SetActive(false);
        var emitter = hub.Node("goldEmitter");
        emitter.Add(new Panel { Depth = 20 });
        emitter.Add<Emitter_mesh>();
    }

    /// <summary>The panel under the menus. Only its upper edge is seen; the others lie beyond the window.</summary>
    protected static void Dock(SceneObject hub)
    {
        const float beyond = 40, height = DockTop + Canvas.LeastHeight / 2 + beyond;
        hub.Image("dock", "panel", 0, DockTop - height / 2, Canvas.LeastWidth + 2 * beyond, height).Pin(0, -1).Grow(1, 0).Block();
    }

    protected static Button Menu(SceneObject row, string name, string icon, string text, float x, float y, float size = MenuSize)
    {
        var button = row.MenuButton(name, icon, text, x, y, size);
        button.Object.Part("mark").Name = "icon_new";
        return button;
    }

    private static void TopBar(SceneObject bar)
    {
        bar.Add<Panel>();
        var level = bar.Node("shortcut_main_l").Pin(-1, 0).Node("set_level", -342, 574);
        level.Image("edge", "round", 0, -3, 108, 108).Tint(Palette.DeepPlum);
        level.Image("track", "round", 0, 0, 98, 98).Tint(Colour.Rgb(0x6d5a8e));
        level.Image("gauge", "round", 0, 0, 98, 98).Tint(Palette.Gold).Fill = Fill.Round;
        level.Image("disc", "round", 0, 0, 78, 78).Tint(Colour.Rgb(0xee5f4b));
        level.Text("txt", "hub_level", 0, 19, 60, 17, Ink.White);
        level.Text("num_amount", "1", 0, -7, 66, 36, Ink.White);
        level.Add(new HitArea { Size = new(108) });
        level.Add(new Button());

        Purse("box_gold", "gold", "icon_coin", -182, 202);
        Purse("box_cash", "cash", "icon_soul", 29, 178);
        Purse("box_coin", "coin", "icon_medal", 227, 178);

        var bread = bar.Image("gauge_bread", "chip", -170, 528, 226, 54).Object.Pin(-1, 0);
        bread.Icon("icon", "icon_bread", -95, 1, 60);
        bread.Text("num_amount", "", -24, 1, 80, 25, Ink.Plain, Align.Right);
        bread.Text("txt_time", "", 50, 0, 60, 20, new(Palette.Gold));
        Plus(bread, 226);

        void Purse(string name, string num, string icon, float x, float width)
        {
            var count = bar.Currency(name, icon, "0", x, 592, width, canAdd: true);
            // From the icon's edge to the button's, so that five digits keep their size.
            (count.Size, count.Width) = (26, width - 92);
            count.Object.Name = "num_" + num;
            count.Object.Parent!.Pin(-1, 0);
            count.Object.Add(new Counter());
        }
    }

    private static void Plus(SceneObject chip, float width)
    {
        var plus = chip.Image("bt_plus", Looks.Button(Tone.Green), width / 2 - 14, 0, 46, 46).Object;
        plus.Icon("icon", "icon_plus", 0, 2, 26);
        plus.Add(new HitArea { Size = new(64) });
        plus.Add(new Button());
    }
}
