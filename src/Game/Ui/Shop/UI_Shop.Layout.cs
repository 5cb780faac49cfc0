using Drumroad.Engine.Animation;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Ui.Daily;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UI_Shop
{
    private const int Packs = 6, MostLines = 15, FewLines = 4;
    private static readonly Colour chosenDot = Colour.Rgb(0xff9a3d), otherDot = Colour.Rgb(0xb89a78);

    [Template("UI/set_shop")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_shop");
        var window = screen.Window("window", "hub_shop", 770, 1076, 0, -92);
        window.Tabs("tabs", 0, 396, 700, "shop_tabEvents", "Gold", "Cash");
        window.Well("shelf", 0, -28, 726, 852);
        var goods = window.Node("set_goods");
        Events(goods.Node($"{EventTab}"));
        foreach (int tab in (int[])[GoldTab, CashTab])
        {
            var list = goods.Node($"{tab}");
            for (int i = 0; i < Packs; i++)
            {
                var place = Layout.Grid(Packs, 3, i, PackCard.Width + 8, PackCard.Height + 10);
                PackCard.Build(list, i, place.X, place.Y - 8);
            }
        }
        goods.Part($"{CashTab}").Text("cash30", "", 0, -494, 700, 23, Ink.Soft, lines: 2);
        SmallPrint.Build(screen);
        screen.Add<UI_Shop>();
        return screen;
    }

    private static void Events(SceneObject events)
    {
        var pages = events.Node("pages", 0, -28);
        var clip = pages.Add(new Panel { Clips = true });
        clip.ClipSize = new(716, 842);
        pages.Add(new HitArea { Size = clip.ClipSize });
        var page = pages.Node("page");
        page.Image("stage", "stage", -180, 172, 330, 464);
        page.Icon("rays", "rays", -180, 172, 320).Object.Add(new TweenRotation { To = new(0, 0, -360), Duration = 16, Repeat = Repeat.Loop, PlaysOnShow = true });
        page.Icon("img_goods", "", -180, 172, 240);
        page.Plate("txt_limit", "", 174, 352, 320, 60);
        page.Text("txt_subTitle", "", 174, 216, 316, 29, lines: 5);
        page.Text("txt_notice", "", 174, 92, 316, 24, Ink.Soft);
        page.Card("free", 174, -10, 320, 100).Text("text", "offer_free", 0, 0, 286, 23, Ink.Good, lines: 2);
        var context = page.Node("context", 0, -158);
        for (int i = 0; i < MostLines; i++)
        {
            var tile = context.Node($"{i}");
            RewardTile.Build(tile, "tile", 0, 0, 138);
            tile.Text("txt_name", "", 0, -96, 164, 22, lines: 2);
        }
        var buy = page.Button("bt_buyNow", "", 0, -338, 380, 110, Tone.Orange).Object;
        buy.Add(new TweenScale { From = new(.98f), To = new(1.03f), Duration = .6f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });

        events.RoundButton("bt_left", "arrow_left", -310, -366, Tone.Violet, 84);
        events.RoundButton("bt_right", "arrow_right", 310, -366, Tone.Violet, 84);
        var dots = events.Node("dots", 0, -494);
        for (int i = 0; i < Pages; i++) dots.Icon($"{i}", "round", 0, 0, 20);

        var empty = events.Node("empty");
        empty.Icon("icon", "shop", 0, 60, 200);
        empty.Text("text", "shop_empty", 0, -110, 560, 32, lines: 3);
    }
}
