/*
 * Shows the widgets of the kit in one window with made-up values, from top to bottom: icons, round
 * buttons, a button in each tone, then money, gauges, switches, stars, input and item slots. Each
 * block has a fixed starting height, so a block that grows by a row runs into the one beneath
 * unless those below are moved. No handler is attached to any button here.
 */
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Game.Ui.Framework.Style.Demo;

/// <summary>Every part of the kit on one screen, to look at.</summary>
internal static class DemoKit
{
    [Template("UI/demo_kit")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("demo_kit");
        screen.Backdrop();
        var window = screen.Window("window", "The Kit", 760, 1180, 0, -24);

        string[] icons =
        [
            "icon_coin", "icon_soul", "icon_medal", "icon_redcube", "icon_diamond", "icon_clover", "icon_bread", "heart", "star", "star_empty",
            "sword", "shield", "helmet", "home", "bag", "shop", "gift", "calendar", "quest", "map",
            "book", "trophy", "mail", "lock", "key", "clock", "icon_watch", "bolt", "moon", "sun",
            "random", "check", "icon_alarm", "icon_new", "star_circle_1", "star_circle_2", "star_circle_3", "star_circle_4", "star_circle_5", "star_circle_6",
        ];
        // Forty icons at ten per row make four rows of 70, which take up 280 of the height before
        // the round buttons begin.
        for (int i = 0; i < icons.Length; i++)
        {
            var place = Layout.GridFrom(10, i, 70, 70);
            window.Icon(icons[i], icons[i], place.X, 480 + place.Y, 60);
        }

        string[] signs = ["close", "back", "arrow_right", "arrow_up", "arrow_down", "plus", "minus", "pause", "play", "retry", "settings", "sound", "sound_off", "music", "info", "search", "share", "icon_eye_open"];
        for (int i = 0; i < signs.Length; i++)
        {
            var place = Layout.GridFrom(9, i, 78, 82);
            // The tone goes round through the values 0 to 4, so the sixth sign has the first one's
            // tone again. The cast does not check that such a tone exists.
            window.RoundButton("bt_" + signs[i], signs[i], place.X, 188 + place.Y, (Tone)(i % 5), 70);
        }

        // The tones are read from the enum, so a new one appears here by itself; every third one
        // begins another row of 104.
        var tones = Enum.GetValues<Tone>();
        for (int i = 0; i < tones.Length; i++)
        {
            var place = Layout.GridFrom(3, i, 236, 104);
            window.Button("bt_" + tones[i], tones[i].ToString(), place.X, 6 + place.Y, 224, 92, tones[i]);
        }

        window.Currency("gold", "icon_coin", "152,400", -240, -192, 220, canAdd: true);
        window.Currency("gems", "icon_soul", "1,280", 0, -192);
        window.PriceButton("bt_buy", "icon_soul", "300", 240, -196);
        // The filling and the text are given separately, and nothing keeps them in step: .7 has to
        // be matched by hand with 70 / 100.
        window.Gauge("gauge", -190, -262, 330, 38, Colour.Rgb(0x62cf56), .7f, "70 / 100");
        window.Gauge("gauge2", 170, -262, 330, 26, Colour.Rgb(0xffb23e), .35f);
        window.Switch("on", -290, -324);
        window.Switch("off", -160, -324, isOn: false);
        window.Slide("slider", 120, -324, 360, .6f);
        window.Stars("stars", 2, 3, -255, -392);
        window.Input("input", "Your name", 20, -392, 280);
        window.Plate("plate", "Lv.24  Knight", 270, -392, 190);
        // Rarity runs from 1 but places in the row from 0, hence the minus one. The five take
        // places 0 to 4 of six, and the empty slot after the loop takes place 5.
        for (int rarity = 1; rarity <= 5; rarity++)
            window.Slot("slot" + rarity, Layout.Row(6, rarity - 1, 120).X, -506, 112).Show("sword", rarity, rarity, rarity);
        window.Slot("free", Layout.Row(6, 5, 120).X, -506, 112).Clear();
        return screen;
    }
}
