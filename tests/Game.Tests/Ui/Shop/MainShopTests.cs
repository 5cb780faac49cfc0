/*
 * Uses the main shop as a customer does: opens it on a tab, presses a tile, agrees to the question
 * and reads the purse, the knights or the page title. The local Open selects the tab while the
 * screen starts and returns the UI_Shop, so paths go through its Object. The base class empties
 * the purse, so the sums are exact.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class MainShopTests : ShopFixture
{
    [Fact]
    public void Gold_costs_gems_or_is_not_given()
    {
        var shop = Open(UI_Shop.GoldTab);
        Guild.ChargeMoney(defMoneyType.Cash, 9);
        // Nine gems pay for one sale at five; the second try finds four and changes nothing. The
        // answer of Agree is ignored, because the second try need not bring up a question.
        for (int i = 0; i < 2; i++)
        {
            Press(shop.Object, "window/set_goods/1/0");
            Agree();
        }
        Assert.Equal((4, 30_000), (Guild.GetCash(), Guild.GetGold()));
    }

    [Fact]
    public void A_drag_that_begins_on_a_tile_turns_the_page()
    {
        var shop = Open(UI_Shop.EventTab).Object;
        Run(1);
        string first = shop.Part<Label>("window/title/text").Text;
        // PlaceOf gives null for what the pointer cannot reach, so a covered tile fails the test
        // here.
        var tile = Pointer.PlaceOf(shop.Part("window/set_goods/0/pages/page/context/1/tile"))!.Value;
        Pointer.Drag(tile, tile with { X = tile.X - 150 });
        Run(1);
        Assert.NotEqual(first, shop.Part<Label>("window/title/text").Text);
    }

    [Fact]
    public void The_package_with_a_knight_is_sold_once()
    {
        var shop = Open(UI_Shop.EventTab);
        var product = AssetManager.Instance.BillingItem.FindItem(2100001);
        int knights = KnightManager.Instance.GetCount();
        Press(shop.Object, "window/set_goods/0/pages/page/bt_buyNow");
        Agree();
        Assert.Equal(knights + 1, KnightManager.Instance.GetCount());
        Assert.Equal("errorMsg_701", Packages.Refusal(product));
        Dialogs.ClosePopup();
        Run(1);

        string next = shop.Object.Part<Label>("window/title/text").Text;
        // The pages run in a ring, and seven steps to the right must end on the title they began
        // with. If the number of event pages changes, this count has to follow.
        for (int page = 0; page < 7; page++)
        {
            Press(shop.Object, "window/set_goods/0/bt_right");
            Run(1);
        }
        Assert.Equal(next, shop.Object.Part<Label>("window/title/text").Text);
    }

    [Fact]
    public void Thirty_days_pass_before_the_next_thirty()
    {
        var product = AssetManager.Instance.BillingItem.FindItem(2100002);
        NetUser.Instance.DeliverBillingItem(product._ProductID);
        // After 29 days the package is still refused. At exactly 30 it is allowed, so the limit
        // itself counts as passed.
        Clock.Now += 29 * GameClock.Day;
        Assert.NotNull(Packages.Refusal(product));
        Clock.Now += GameClock.Day;
        Assert.Null(Packages.Refusal(product));
    }

    private static UI_Shop Open(int tab) => UI_Control.Instance.StartUI<UI_Shop>(eGUISetID.Shop, shop => shop.SelectTab_Init(tab, 0))!;
}
