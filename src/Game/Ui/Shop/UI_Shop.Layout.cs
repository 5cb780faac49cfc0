/*
 * Builds the object tree of the shop and rearranges a package page to suit the number of things in
 * it. Build runs once and makes the three tabs, the pack cards and, through Events, a single
 * package page with all the tiles it may ever need. Arrange runs for each package drawn, called by
 * DrawLines, and sets the sizes and places that Build leaves open. The other parts of the class
 * find everything by path, so names and nesting must agree with them.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UI_Shop
{
    /// <summary>
    /// Three rows of 5 make up the 15 tiles. Up to FewLines they stand large in a single row.
    /// </summary>
    private const int Packs = 6, MostLines = 15, FewLines = 4, LinesInRow = 5;
    private static readonly Colour chosenDot = Colour.Rgb(0xff9a3d), otherDot = Colour.Rgb(0xb89a78);

    [Template("UI/set_shop")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_shop");
        var window = screen.Window("window", "hub_shop", 770, 1076, 0, -92);
        // The labels stand in the order of EventTab, GoldTab and CashTab, since the chosen tab's
        // number is used as the shop type.
        window.Tabs("tabs", 0, 396, 700, "shop_tabEvents", "Gold", "Cash");
        window.Well("shelf", 0, -28, 726, 852);
        var goods = window.Node("set_goods");
        Events(goods.Node($"{EventTab}"));
        // Cards are found later as tab number and place, such as set_goods/1/0, and both lists get
        // the same six places.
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
        // Cuts the page off at the edge while it slides. PageWidth, 740, is more than the 716 seen
        // here, so a page that has slid out is gone from view.
        var clip = pages.Add(new Panel { Clips = true });
        clip.ClipSize = new(716, 842);
        pages.Add(new HitArea { Size = clip.ClipSize });
        pages.Add<PageDrag>();
        var page = pages.Node("page");
        // The height is 0 only until Arrange sets it.
        page.Image("stage", "stage", 0, 0, 330, 0);
        page.Icon("rays", "rays", 0, 0, 320).Object.Add(Liveliness.Turning(16));
        page.Icon("img_goods", "", 0, 0, 240);
        page.Plate("txt_limit", "", 174, 372, 320, 60);
        page.Text("txt_subTitle", "", 174, 0, 316, 29, lines: 5);
        page.Text("txt_notice", "", 174, 92, 316, 24, Ink.Soft);
        page.Card("free", 174, 0, 320, 72).Text("text", "offer_free", 0, 0, 286, 22, Ink.Good, lines: 2);
        var context = page.Node("context");
        // DrawLines fills these by number and Arrange hides the ones left over.
        for (int i = 0; i < MostLines; i++)
        {
            var tile = context.Node($"{i}");
            RewardTile.Build(tile, "tile", 0, 0, 138).TellOnClick();
            tile.Text("txt_name", "", 0, -96, 164, 22, lines: 2);
        }
        var buy = page.Button("bt_buyNow", "", 0, -338, 380, 110, Tone.Orange).Object;
        buy.Add(Liveliness.Pulsing(.98f, 1.03f, .6f));

        events.RoundButton("bt_left", "arrow_left", -310, -366, Tone.Violet, 84);
        events.RoundButton("bt_right", "arrow_right", 310, -366, Tone.Violet, 84);
        var dots = events.Node("dots", 0, -494);
        // They all start in the middle, as ShowEvent spreads out those in use.
        for (int i = 0; i < Pages; i++) dots.Icon($"{i}", "round", 0, 0, 20);

        var empty = events.Node("empty");
        empty.Icon("icon", "shop", 0, 60, 200);
        empty.Text("text", "shop_empty", 0, -110, 560, 32, lines: 3);
    }

    /// <summary>Many things take the room of the big picture, so that each keeps its name.</summary>
    private void Arrange(int lines)
    {
        const float top = 404, stageX = -180, wordsX = 174;
        // Four things still count as few, and the fifth changes the whole arrangement.
        bool isMany = lines > FewLines;
        float height = isMany ? 220 : 464;
        page.Part<Sprite>("stage").Height = height;
        // The upper edge stays at 404 while the height changes, so the centre moves: 404 - 110 =
        // 294 for many, 404 - 232 = 172 for few.
        foreach (string part in (string[])["stage", "rays", "img_goods"]) page.Part(part).LocalPosition = new(stageX, top - height / 2, 0);
        page.Part("rays").LocalScale = page.Part("img_goods").LocalScale = new(isMany ? .66f : 1);
        page.Part("txt_subTitle").LocalPosition = new(wordsX, isMany ? 298 : 226, 0);
        page.Part<Label>("txt_subTitle").Height = isMany ? 74 : 190;
        // Half the card's height of 72 is added, so its lower edge meets that of the stage: at 220
        // for many, at -24 for few.
        page.Part("free").LocalPosition = new(wordsX, top - height + 36, 0);
        page.Part("context").LocalPosition = new(0, isMany ? -24 : -150, 0);
        for (int i = 0; i < MostLines; i++)
        {
            var line = page.Part($"context/{i}").SetActive(i < lines);
            // Seven things make a row of five and a row of two. Four in one row take 4 * 168 =
            // 672, which fits the 716 of the clip.
            line.LocalPosition = isMany ? Layout.Grid(lines, LinesInRow, i, 140, 150) : Layout.Row(lines, i, 168);
            line.Part("tile").LocalScale = new(isMany ? .68f : 1);
            // A name 164 wide shrinks to about 138 and so stays within its column of 140.
            line.Part("txt_name").LocalScale = new(isMany ? .84f : 1);
            line.Part("txt_name").LocalPosition = new(0, isMany ? -73 : -96, 0);
        }
    }
}
