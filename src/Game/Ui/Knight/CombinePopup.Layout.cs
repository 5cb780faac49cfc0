/*
 * Builds the popup for one recipe: a row of ingredients, an arrow, the result and two buttons that
 * combine once or ten times. Names of icons, counts and prices stay empty here, because Draw fills
 * them by path each time.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

public sealed partial class CombinePopup
{
    [Template("UI/pop_combine")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_combine");
        // Unseen, it only keeps presses from the screen behind.
        popup.Dim(0);
        var window = popup.Window("window", "knight_combine1", 784, 470, 0, -395).Pin(0, -1);
        window.Text("txt_title", "", 0, 160, 640, 30);
        var from = window.Node("img_item_from", -120, 68);
        // Draw walks item0 and onwards up to the same constant, so the two loops have to keep one
        // count.
        for (int i = 0; i < BALANCE.ItemCombineCount; i++) from.Icon("item" + i, "", Layout.Row(BALANCE.ItemCombineCount, i, 80).X, 22, 76);
        from.Text("txt_name", "", -66, -36, 260, 23, Ink.Soft);
        from.Text("txt_count", "", 130, -36, 130, 28);
        window.Icon("arrow", "arrow_right", 138, 84, 56).Tint(Palette.Plum);
        var to = window.Icon("img_item_to", "", 250, 84, 100).Object;
        to.Text("num_count", "", 66, -28, 80, 28, Ink.White);
        to.Image("spr_star", "", 0, -58, 20, 20);
        BuildGoButton(window, -168);
        Buy("bt_combine", "knight_combine1", -186);
        Buy("bt_combine2", "knight_combine10", 186);
        return popup.Add<CombinePopup>().Object;

        // The button is put together from an image because it carries a label at 28 and a coin
        // with its price at -18.
        void Buy(string name, string text, float x)
        {
            var button = window.Image(name, Looks.Button(Tone.Green), x, -60, 350, 112).Object;
            button.Text("text", text, 0, 28, 300, 30, Ink.On(Tone.Green));
            button.Icon("icon", "icon_coin", -78, -18, 44);
            button.Text("num_cost", "", 26, -18, 170, 28, Ink.White);
            button.Add(new Button());
        }
    }
}
