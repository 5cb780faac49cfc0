/*
 * Builds the relay screen: a grid with one tile per entry of Relay.Steps, an info line, and a foot
 * that holds the take button, the waiting clock or the closing message, with the buy button beside
 * them. All of these are made at once, and ShowUI later decides which are visible. Wake finds them
 * by the names given here, and the tiles by their number.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Rewards;

public sealed partial class UI_Present3
{
    private const int PerRow = 5;
    private const float Span = 140, Foot = -398;
    private static readonly Colour taken = Colour.Rgb(0xcbbda6), next = Colour.Rgb(0xffe45c), milestone = Colour.Rgb(0xd9f2ff);

    [Template("UI/set_present3")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_present3");
        var window = screen.Window("window", "relay_title", 770, 1076, 0, -92);
        window.Text("txt_resetTime", "", 0, 456, 560, 24, Ink.Soft);

        var items = window.Well("items", 0, 72, 726, 726);
        for (int i = 0; i < Relay.Steps.Count; i++) Tile(items, i);
        // A sibling of the tiles, so ShowUI can move it onto the next one by copying that tile's
        // local position.
        items.Image("ef_next", "select", 0, 0, 142, 142).Object.Add(Liveliness.Pulsing(.97f, 1.04f, .5f));

        window.Card("infobox", 0, -328, 716, 60).Text("txt_title", "", 0, 0, 680, 24);

        // Take button and clock share one place, which works because ShowUI never shows both.
        var ready = window.Node("set_present", -172, Foot - 34);
        ready.Button("bt_take", "relay_take", 0, 0, 360, 116, icon: "film").Object.Add(Liveliness.Pulsing(.98f, 1.03f, .5f));
        var wait = window.Image("set_wait", "chip", -172, Foot - 34, 360, 104).Object;
        wait.Icon("icon", "clock", -128, 0, 70);
        wait.Text("txt_title", "relay_wait", 36, 22, 220, 22, Ink.Plain);
        wait.Text("txt_time", "", 36, -16, 220, 38, Ink.Gold);
        var done = window.Node("set_completed", 0, Foot - 34);
        done.Icon("icon", "trophy", -270, 0, 100);
        done.Text("text", "relay_done", 50, 0, 520, 30, lines: 2);

        var buy = window.Button("bt_buyNow", "relay_buy", 186, Foot - 34, 330, 116, Tone.Orange).Object;
        // The button's caption moves up to make room for the price below it.
        buy.Part("text").LocalPosition = new(0, 24, 0);
        buy.Text("txt_price2", "", 0, -18, 280, 34, Ink.On(Tone.Orange));
        Burst.Create(window, "star", 14, 34);
        SmallPrint.Build(screen);
        screen.Add<UI_Present3>();
        return screen;
    }

    private static void Tile(SceneObject items, int i)
    {
        var place = Layout.GridFrom(PerRow, i, Span, Span);
        // The whole grid is lifted by 2 * 140 = 280 from where GridFrom puts it.
        var tile = items.Node($"{i}", place.X, place.Y + 2 * Span);
        tile.Image("bg", "card", 0, 0, Span - 8, Span - 8);
        RewardTile.Build(tile, "reward", 0, -8, 96);
        tile.Text("num_step", $"{i + 1}", -46, 50, 34, 21, Ink.Soft);
        tile.Icon("taken", "icon_checkstamp", 34, 32, 58);
        // As large as the card, 140 - 8 = 132 a side, so neighbouring tiles do not share clicks.
        tile.Add(new HitArea { Size = new(Span - 8) });
        // Counts from 0 as Relay.Steps does, while the number on the tile counts from 1.
        tile.Add(new Button { Index = i });
    }
}
