/*
 * Builds the rank popup's node tree: two rank cards with an arrow between them, the medicine's
 * picture, its cost and the confirm button. The texts left empty here are filled by Draw in the
 * other half of the class, which finds them by path, so a renamed node must be renamed there too.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

public sealed partial class RankPopup
{
    [Template("UI/set_pop_levelUP")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("set_pop_levelUP");
        var window = popup.Window("window", "knight_rank", 776, 380, 0, -438).Pin(0, -1);
        Rank("title_from", "num_fromLV", -210);
        Rank("title_to", "num_toLV", 210);
        window.Icon("arrow", "arrow_right", 0, 74, 66).Tint(Palette.Plum);

        var icon = window.Image("set_icon", "stage", -292, -84, 128, 128).Object;
        icon.Icon("img_item", "", 0, 0, 100);
        var cost = window.Node("set_cost", -60, -84);
        cost.Text("txt_itemTitle", "", 10, 38, 300, 26);
        cost.Text("txt_need", "knight_needed", -80, -14, 130, 22, Ink.Soft, Align.Right);
        cost.Text("txt_count", "", 28, -14, 72, 32);
        var item = cost.Image("bt_item", Looks.Button(Tone.Blue), 132, -16, 120, 76).Object;
        item.Icon("img_item", "", -28, 4, 48);
        item.Text("num_amount", "", 24, 4, 56, 24, Ink.On(Tone.Blue));
        item.Add(new Button());
        window.Button("bt_confirm", "knight_drink", 258, -88, 210, 108);
        return popup.Add<RankPopup>().Object;

        // Adds one card with its title and level limit around x, so -210 and 210 give mirrored
        // halves. Only title and num differ in name, as Draw writes to those alone.
        void Rank(string title, string num, float x)
        {
            window.Card("card_" + title, x, 74, 290, 104);
            window.Text(title, "", x, 96, 262, 26);
            window.Text("txt_upTo", "knight_upTo", x - 30, 54, 150, 22, Ink.Soft, Align.Right);
            window.Text(num, "", x + 82, 54, 64, 30, Ink.Dark, Align.Left);
        }
    }
}
