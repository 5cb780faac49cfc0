/*
 * Builds small battle overlays in code, each under the template name in its attribute: a window
 * that asks whether to continue, and a gauge for an escort or a transport. Both gauges come from
 * Charge and differ only in name, icon and number of pieces.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Small screens that the battle's display loads when it needs them.</summary>
internal static class BattleScreens
{
    [Template("UI/set_continue")]
    private static SceneObject Continue()
    {
        var screen = Kit.Screen("set_continue");
        screen.Dim();
        var window = screen.Window("window", "continue_title", 620, 560, closes: false);
        window.Icon("heart", "heart", 0, 90, 220);
        window.Text("text", "continue_text", 0, -66, 520, 28, Ink.Soft, lines: 2);
        screen.Text("count", "9", 0, 94, 200, 96, Ink.White);
        screen.Button("bt_No", "continue_no", -142, -188, 236, 100, Tone.Grey);
        screen.Button("bt_Yes", "", 142, -188, 236, 100, Tone.Green, "icon_soul");
        // A child of the screen and not of the button, so it must move along when bt_Yes is moved.
        screen.Text("price", "5", 166, -183, 90, 40, Ink.On(Tone.Green));
        screen.Currency("gems", "icon_soul", "0", 0, 360, 200);
        return screen;
    }

    [Template("UI/gauge_escort")]
    private static SceneObject Escort() => Charge("gauge_escort", "pedlar", pieces: 5);

    [Template("UI/gauge_transport")]
    private static SceneObject Transport() => Charge("gauge_transport", "cart");

    /// <summary>The hit points of who or what must arrive safely.</summary>
    private static SceneObject Charge(string name, string icon, int pieces = 1)
    {
        var charge = new SceneObject(name) { LocalPosition = new(14, 510, 0) };
        const float width = 330;
        charge.Gauge("gauge", 0, 0, width, 34, Colour.Rgb(0xffb23e));
        // The cuts split the gauge evenly: 5 pieces put them at -99, -33, 33 and 99, and a single
        // piece gets none. The cast keeps the division from dropping its fraction.
        for (int cut = 1; cut < pieces; cut++) charge.Image("cut", "solid", width * ((float)cut / pieces - .5f), 0, 6, 30).Tint(Palette.DeepPlum);
        charge.Icon("icon", icon, -196, 3, 76);
        return charge.Pin(0, 1);
    }
}
