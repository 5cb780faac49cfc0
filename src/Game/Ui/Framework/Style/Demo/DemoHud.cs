/*
 * Builds a sample battle screen with fixed values: money, clock and pause button along the top,
 * damage numbers in the middle, and three knight cards along the bottom. Places are given for a
 * window of 800 by 1280 with the origin at its centre, and Pin then ties the outer parts to an
 * edge or corner. Nothing here changes after it is built.
 */
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;

namespace Drumroad.Game.Ui.Framework.Style.Demo;

/// <summary>What lies over a battle: everything keeps to the edges of the window.</summary>
internal static class DemoHud
{
    [Template("UI/demo_hud")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("demo_hud");
        screen.Image("sky", "sky", 0, 0, 800, 1280).Grow(1, 1);
        // Currency hands back a part inside the widget, so it is the parent that has to be pinned;
        // otherwise the inner part alone would be tied to the corner.
        screen.Currency("gold", "icon_coin", "1,250", -288, 588, 190).Object.Parent!.Pin(-1, 1);
        var clock = screen.Image("clock", "panel", 0, 586, 196, 74).Object.Pin(0, 1);
        clock.Text("text", "2:14", 0, 2, 160, 42, Ink.White);
        clock.Stars("stars", 2, 3, 0, -64, 50);
        screen.RoundButton("bt_pause", "pause", 346, 586).Pin(1, 1);

        screen.Text("damage", "326", 130, 60, 200, 44, Ink.Gold);
        screen.Text("critical", "CRITICAL", -150, 146, 240, 27, Ink.Gold);
        screen.Text("critical_damage", "1,284", -150, 96, 300, 64, new Ink(Colour.White, Palette.Bad, .13f));

        (string Name, string Icon, float Health, float Power)[] team = [("Knight", "hair_Knight1", .86f, 1), ("Sorceress", "hair_Sorceress1", .62f, .45f), ("Archer", "hair_Archer1", .95f, .7f)];
        for (int i = 0; i < team.Length; i++)
        {
            var (name, icon, health, power) = team[i];
            var card = screen.Image("knight" + i, "panel", Layout.Row(3, i, 256).X, -556, 246, 138).Object.Pin(0, -1);
            // A full power gauge changes the card twice: frame 5 instead of 3 here, and the READY!
            // text below. Of these three just the Knight, with a power of 1, gets both.
            var portrait = card.Image("portrait", Looks.Frame(power >= 1 ? 5 : 3), -64, 4, 104, 104).Object;
            portrait.Icon("icon", icon, 0, 4, 88);
            card.Text("name", name, 54, 38, 116, 24, Ink.White);
            card.Gauge("health", 54, 6, 114, 26, Colour.Rgb(0x76dc58), health);
            card.Gauge("power", 54, -26, 114, 22, Colour.Rgb(0xffb23e), power);
            if (power >= 1) card.Text("ready", "READY!", -64, -50, 120, 27, Ink.Gold);
        }
        return screen;
    }
}
