/*
 * Builds the objects of the capsule shop and of its bonus popup. The shop has three layers,
 * contents, set_pull and set_show, which the rest of the class switches on and off as the player
 * moves from the shelf to the rope and on to the show. Node names are the contract: Wake,
 * DrawPrice and DrawMarks find buttons, labels and marks by these paths, so a renamed node has to
 * be renamed there too. Prices and sales are left empty here and written at each return to the
 * shelf.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UI_GachaShop
{
    private const float ShelfHeight = 356, Column = 252;
    /// <summary>A column of the shelf for each way to pay.</summary>
    private static readonly int[] currencies = [defMoneyType.Cash, defMoneyType.Coin, defMoneyType.Clover];

    [Template("UI/set_gachaShop")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_gachaShop");
        var contents = screen.Node("contents");
        contents.Ribbon("title", "machine_title", 0, 436, 400).Object.Parent!.Pin(0, 1);
        contents.RoundButton("bt_close", "close", 346, 436, Tone.Red).Pin(1, 1);
        Shelf(contents.Node("items", 0, -640 + ShelfHeight / 2 + 8).Pin(0, -1));
        LeftSide(contents.Node("left", -326, 0).Pin(-1, 0));
        RightSide(contents.Node("set_shortcut", 340, 0).Pin(1, 0));
        // Stands 44 above the shelf's top edge, at -640 + 356 + 44 = -240, and is pinned to the
        // bottom like the shelf so that both move together.
        var clover = contents.Node("set_clover", Column - 16, -640 + ShelfHeight + 44).Pin(0, -1);
        clover.Currency("balance", "icon_clover", "", 0, 0, 190);
        clover.RoundButton("bt_info", "info", 124, 0, Tone.Blue, 54);

        var pull = screen.Node("set_pull");
        var title = pull.Node("set_title", 0, 430).Pin(0, 1);
        title.Ribbon("name", "", 0, 0, 470);
        title.Card("card", 0, -92, 560, 76);
        title.Text("txt_info", "", 0, -92, 530, 25, lines: 2);
        var guide = pull.Node("guide_drag");
        var hand = guide.Icon("hand", "finger", 292, -40, 130);
        hand.Object.Add(new TweenPosition
        {
            From = new(292, -40, 0), To = new(292, -400, 0),
            Duration = 1.3f, Ease = Ease.InOut, Repeat = Repeat.Loop, PlaysOnShow = true,
        });
        guide.Text("text", "machine_pull", 0, -560, 720, 46, Ink.White).Pin(0, -1);

        var show = screen.Node("set_show");
        // A wholly transparent picture that still serves as a button, so a press anywhere on it
        // skips the show. Its sound is left blank.
        show.Image("skip", "solid", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Tint(Colour.White.Fade(0)).Grow(1, 1).Object.Add(new Button { Sound = "" });
        show.Text("text", "machine_skip", 0, -596, 500, 26, Ink.White).Pin(0, -1);
        screen.Add<UI_GachaShop>();
        return screen;
    }

    private static void Shelf(SceneObject items)
    {
        items.Image("bg", "panel", 0, 0, 790, ShelfHeight).Block();
        for (int place = 0; place < Surprises.Goods.Count; place++)
        {
            var goods = Surprises.Goods[place];
            var (money, price) = Surprises.PriceOf(goods);
            // Goods without a price get no button. The places of the others do not shift, which is
            // why code that looks up items by place has to allow for a gap.
            if (price <= 0) continue;
            // The order of currencies decides the column, and a money type missing from that list
            // would give -1.
            int column = Array.IndexOf(currencies, money);
            float x = Layout.Row(currencies.Length, column, Column + 4).X;
            // The first goods of a currency bring the card, icon and title, and put a green button
            // at y 8. Later goods find that card and go to y -88 in orange, so a column has room
            // for two.
            bool isFirst = items.Find($"card{column}") is null;
            if (isFirst)
            {
                items.Card($"card{column}", x, 2, Column, ShelfHeight - 34);
                items.Icon($"icon{column}", goods._iconName, x - 70, 104, 96);
                items.Text($"txt_title{column}", goods._name, x + 44, 104, 128, 24, lines: 2);
            }
            // The button is named after its place in Surprises.Goods; Wake turns that same number
            // into its Index.
            var button = items.Button($"{place}", "", x, isFirst ? 8 : -88, 228, 84, isFirst ? Tone.Green : Tone.Orange).Object;
            button.Text("num_count", $"×{goods._goodsCount}", -72, 5, 62, 28, Ink.White);
            button.Icon("icon_cost", defMoneyType.GetModeyIcon(money), -12, 5, 44);
            button.Text("num_cost", "", 60, 5, 86, 30, Ink.White);
            var sale = button.Image("icon_event", Looks.Button(Tone.Red), 92, 38, 76, 44).Object;
            sale.Text("text", "", 0, 3, 64, 22, Ink.White);
        }
    }

    /// <summary>What the faithful get, the free capsule, and what may come out.</summary>
    private static void LeftSide(SceneObject side)
    {
        var free = side.Icon("bt_free", "shopicon_slot2", 0, 296, 112).Object;
        free.Icon("icon_watch", "icon_watch", 38, -30, 50);
        free.Text("text", "", 0, -68, 130, 25, Ink.White);
        free.Add<Button>();

        var bonus = side.Icon("set_repeat", "gift", 0, 110, 96).Object;
        // Label and value are set in ShowGoodsUI_On from the player's points.
        bonus.Gauge("gauge_repeat", 0, -66, 120, 34, Palette.Gold);
        bonus.Text("text", "machine_bonusButton", 0, -102, 130, 23, Ink.White);
        bonus.Mark("txt_Event", 44, 40, "icon_event", 40);
        bonus.Add<Button>();

        side.MenuButton("bt_rate", "info", "machine_rates", 0, -86, 78);
    }

    private static void RightSide(SceneObject side)
    {
        (string Name, string Icon, string Text)[] ways =
        [
            ("bt_event", "shop", "hub_shop"),
            ("bt_gem", "icon_soul", "Cash"),
            ("bt_gold", "icon_coin", "Gold"),
            ("bt_levelup", "bt_levelup", "machine_levels"),
        ];
        // Entries stand 112 apart from the top: 300, 188, 76 and -36. Each has a mark, which
        // DrawMarks lights or hides by the entry's name.
        for (int i = 0; i < ways.Length; i++)
        {
            var (name, icon, text) = ways[i];
            side.MenuButton(name, icon, text, 0, 300 - i * 112, 74).Object.Mark("icon_event", 32, 28, "icon_new", 36);
        }
    }

    /// <summary>
    /// No component is added to this screen; OnStartGachaRewardInfo sets its event mark and its
    /// button.
    /// </summary>
    [Template("UI/set_gacha_reward_info")]
    private static SceneObject BuildBonusInfo()
    {
        var screen = Kit.Screen("set_gacha_reward_info");
        screen.Dim();
        var window = screen.Window("window", "machine_bonus", 640, 560);
        window.Icon("rays", "rays", 0, 84, 320).Object.Add(Liveliness.Turning(14));
        RewardTile.Build(window, "reward", 0, 84, 170).Show(defRewardType.FreeGacha, Surprises.BonusDraw, 1);
        window.Mark("txt_Event", 96, 160, "icon_event", 60);
        window.Text("txt_info", "machine_bonusInfo", 0, -88, 560, 26, lines: 3);
        window.Button("bt_reward", "button_ok", 0, -196, 260, 96);
        return screen;
    }
}
