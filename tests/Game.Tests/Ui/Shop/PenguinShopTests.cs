/*
 * Checks the material shop, the change of name and the staples. The screen tests press buttons and
 * then read the managers, while the staples are bought straight through Staples.Buy. The purse
 * starts empty, so the amount a test charges is the whole sum at hand.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class PenguinShopTests : ShopFixture
{
    private const int Spoon = 10005501, Boot = 10003101;

    [Fact]
    public void The_penguin_buys_all_finds_at_once()
    {
        GuildItemManager.Instance.NewItem(Spoon, 5);
        GuildItemManager.Instance.NewItem(Boot, 2);
        var shop = Open(eGUISetID.ShopMaterial);
        // The second press must do nothing: five spoons and two boots are paid once, with 2900,
        // and no question stays open.
        PressTwice(shop, "window/set_sell/bt_sell");
        Assert.Equal((2900, 0, 0), (Guild.GetGold(), GuildItemManager.Instance.GetItemCodeCount(Spoon), GuildItemManager.Instance.GetItemCodeCount(Boot)));
        Assert.True(shop.Part("window/set_buy").IsActive);
        Assert.Null(Dialogs.GetPopUpYesButton());
    }

    [Fact]
    public void Other_goods_cost_five_gems()
    {
        var shop = Open(eGUISetID.ShopMaterial);
        var old = MaterialShopMng.Instance.m_ltGoodsData;
        var cubes = RedCubeShopMng.Instance.m_ltGoodsData;
        Guild.ChargeMoney(defMoneyType.Cash, 5);
        // Five gems pay for the first round only. The lists are compared by reference, so new
        // goods show as a new list object, while the red cube shop has to keep the one it had.
        for (int i = 0; i < 2; i++)
        {
            Press(shop, "window/set_buy/bt_refresh");
            Agree();
        }
        Assert.Equal(0, Guild.GetCash());
        Assert.NotSame(old, MaterialShopMng.Instance.m_ltGoodsData);
        Assert.Same(cubes, RedCubeShopMng.Instance.m_ltGoodsData);
    }

    [Fact]
    public void A_name_has_at_least_two_letters()
    {
        Open(eGUISetID.ShopMaterial);
        // The second name has three characters but only one letter without its blanks, so it is
        // refused and the name from the first round stays.
        foreach (string name in (string[])["Drummer", " x "])
        {
            Open(eGUISetID.ChangeNick);
            var screen = UI_Control.Instance.GetUIObj(eGUISetID.ChangeNick)!;
            screen.Part<TextInput>("window/inputBox").Text = name;
            Press(screen, "window/bt_change");
        }
        Assert.Equal("Drummer", UserManager.Instance.NickName);
    }

    [Theory]
    [InlineData(0, defMoneyType.Gold, 350_000)]
    [InlineData(2, defMoneyType.Cash, 10)]
    public void What_is_always_there_costs_its_price_or_nothing(int place, int money, int price)
    {
        var goods = Staples.Goods[place];
        int bread = Guild.GetHeartCount(defHeart.Stage);
        int Materials() => GuildItemManager.Instance.itemList.Sum(item => item.GetCount());
        int before = Materials();
        // One short of the price, the refusal must leave money, materials and bread as they were.
        // The single coin or gem added later makes up the exact price, and the purse ends at 0.
        Guild.ChargeMoney(money, price - 1);
        Assert.False(Staples.Buy(goods));
        Assert.Equal((price - 1, before, bread), (Guild.GetMoney(money), Materials(), Guild.GetHeartCount(defHeart.Stage)));
        Guild.ChargeMoney(money, 1);
        Assert.True(Staples.Buy(goods));
        Assert.Equal(0, Guild.GetMoney(money));
        // One check serves both goods: it accepts either more materials or exactly 50 more bread.
        Assert.True(Materials() > before || Guild.GetHeartCount(defHeart.Stage) == bread + 50);
    }
}
