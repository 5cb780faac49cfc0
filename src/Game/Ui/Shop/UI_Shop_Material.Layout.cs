/*
 * Builds the material shop's window with two views in the same space: set_buy with the goods and
 * set_sell with the finds from the bag. The tabs and the words below are shared by both. The part
 * names and the numbers used as names are what Wake, ShowBuyItem and ShowSellItem look up.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UI_Shop_Material
{
    /// <summary>
    /// MostGoods is also the length of itemList, and both views loop up to these limits, so cards,
    /// tiles and loops stay in step.
    /// </summary>
    private const int MostGoods = 6, MostFinds = 6, FindsPerRow = 3;

    [Template("UI/set_shop_material")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_shop_material");
        var window = screen.Window("window", "goods_title", 770, 1076, 0, -92);
        window.Tabs("tabs", 0, 396, 700, "goods_tabDaily", "goods_tabStaples", "goods_tabCubes");
        window.Well("shelf", 0, 98, 726, 600);

        var buy = window.Node("set_buy");
        // Two columns: i % 2 * 2 - 1 gives -1 or 1. Card 3 lands at x = 178 and y = 290 - 192 =
        // 98.
        for (int i = 0; i < MostGoods; i++) GoodsCard.Build(buy, $"{i}", (i % 2 * 2 - 1) * 178, 290 - i / 2 * 192);
        var refresh = buy.Button("bt_refresh", "goods_refresh", -116, -440, 430, 96, Tone.Orange, "retry").Object;
        refresh.Part<Label>("text").Width = 220;
        refresh.Part("text").LocalPosition = new(-18, 5, 0);
        refresh.Icon("icon_price", "icon_soul", 118, 5, 50);
        refresh.Text("num_price", $"{BALANCE.MaterialShopRefreshCost}", 170, 5, 44, 34, Ink.White, Align.Left);
        // Takes the same place as bt_refresh. ShowBuyItem shows at most one of them, by the tab.
        buy.Currency("set_cube", "icon_redcube", "", -116, -440, 300);

        var sell = window.Node("set_sell");
        sell.Text("txt_title", "goods_found", 0, 346, 660, 30);
        for (int i = 0; i < MostFinds; i++)
        {
            // No position yet: ShowSellItem sets it, since the grid depends on how many finds
            // there are.
            var find = sell.Node($"{i}");
            RewardTile.Build(find, "tile", 0, 0, 150);
        }
        var total = sell.Currency("value", "icon_coin", "", 0, -122, 360);
        total.Size = 34;
        sell.Button("bt_sell", "goods_sell", -116, -440, 430, 96, icon: "icon_coin");

        window.Card("words", -116, -300, 430, 136);
        window.Image("puff0", "card", 124, -300, 30, 30);
        window.Image("puff1", "card", 152, -288, 18, 18);
        window.Text("txt_words", "", -116, -300, 390, 26, lines: 3);
        screen.Add<UI_Shop_Material>();
        return screen;
    }
}
