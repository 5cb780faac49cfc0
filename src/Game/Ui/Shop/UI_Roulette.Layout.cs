/*
 * Builds the object tree of the fortune wheel screen, which the other half of the class then
 * drives. Build makes the window, both wheels with their numbered fields, the needle and the
 * controls below. It leaves most texts and pictures empty, for DrawFields and RefreshUI to fill.
 * The names and nesting given here are a contract, because Wake and the drawing methods find every
 * part by its path.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UI_Roulette
{
    /// <summary>
    /// Each count sets the angle of a field and also the picture, wheel_12 or wheel_8. DrawFields
    /// needs at least as many fields here as FortuneWheel has goods.
    /// </summary>
    private const int MaterialFields = 12, GemFields = 8;
    private const float WheelSize = 640, WheelY = 138;

    [Template("UI/set_roulette")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_roulette");
        var window = screen.Window("window", "wheel_title", 770, 1076, 0, -92);
        window.Icon("rays", "rays", 0, WheelY, 760);
        var materials = Wheel(window, "roulette1", MaterialFields);
        for (int i = 0; i < MaterialFields; i++)
        {
            var field = materials.Part($"{i}");
            field.Icon("icon", "", 0, 208, 94);
            field.Icon("icon_grade", "", -36, 242, 32);
            field.Text("num_count", "", 26, 174, 60, 26, Ink.White);
        }
        var gems = Wheel(window, "roulette2", GemFields);
        for (int i = 0; i < GemFields; i++)
        {
            var field = gems.Part($"{i}");
            field.Icon("icon", "icon_soul", 0, 220, 76);
            field.Text("num_count", "", 0, 160, 130, 36);
        }
        // The pivot sits 12 above the rim, at 138 + 320 + 12 = 470, and the picture hangs from it,
        // so that turning the pivot swings the tip.
        var pivot = window.Node("needle", 0, WheelY + WheelSize / 2 + 12);
        pivot.Icon("picture", "needle", 0, -22, 84);
        window.WideWordButton("bt_switch", "", "", -320, 420);

        var cost = window.Node("set_cost", -116, -300);
        cost.Currency("owned", "item_star", "", 0, 50, 250);
        cost.RoundButton("bt_minus", "minus", -150, -34, Tone.Violet);
        cost.RoundButton("bt_plus", "icon_plus", 150, -34, Tone.Violet);
        var bet = cost.Card("bet", 0, -34, 196, 76);
        bet.Icon("icon", "item_star", -46, 0, 60);
        bet.Text("num_betting", "", 34, 0, 96, 38);

        // Takes the same place as set_cost, so only one of the two may be active at a time.
        var price = window.Node("set_gem", -116, -300);
        price.Currency("price", "icon_soul", "", 0, 40, 250);
        price.Gauge("gauge_use", 0, -34, 380, 44, Palette.Energy, 1);
        var words = window.Card("words", -116, -330, 430, 150);
        words.Image("puff0", "card", 240, 0, 30, 30);
        words.Image("puff1", "card", 268, 12, 18, 18);
        words.Text("text", "wheel_words", 0, 0, 390, 28, lines: 3);
        window.Button("bt_rotate", "wheel_spin", -116, -448, 420, 116, Tone.Green, "houseicon15");
        screen.Add<UI_Roulette>();
        return screen;
    }

    private static SceneObject Wheel(SceneObject window, string name, int fields)
    {
        var wheel = window.Icon(name, $"wheel_{fields}", 0, WheelY, WheelSize).Object;
        // Field i is turned back by i spans, so turning the wheel forward by i spans brings it
        // upright under the needle. With 12 fields, field 3 stands at -90 and a turn of 90 lifts
        // it to the top.
        for (int i = 0; i < fields; i++) wheel.Node($"{i}").LocalEuler = new(0, 0, -360f / fields * i);
        return wheel;
    }
}
