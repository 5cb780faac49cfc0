/*
 * Checks the fortune wheel in two ways: through its screen, where candy is bet, and through
 * FortuneWheel itself, where gems buy a limited number of rounds.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class FortuneWheelTests : ShopFixture
{
    [Fact]
    public void A_bet_multiplies_what_the_wheel_brings()
    {
        // Brings the candy to exactly three, whatever the player starts with. Five presses on plus
        // then ask for more than that, and the bet must stop at three.
        GuildItemManager.Instance.NewItem(FortuneWheel.Candy, 3 - FortuneWheel.CandyOwned);
        var screen = Open(eGUISetID.Roulette);
        for (int i = 0; i < 5; i++) Press(screen, "window/set_cost/bt_plus");
        PressTwice(screen, "window/bt_rotate");
        Assert.Equal(0, FortuneWheel.CandyOwned);
        Assert.Null(ItemPopupManager.Instance.GetItemPopup());

        // Whoever leaves early still gets the prize, and everything is free again.
        UI_Control.Instance.CloseUI(eGUISetID.Roulette);
        var prize = ItemPopupManager.Instance.GetItemPopup()!.m_ltRewardItem;
        Assert.Equal(3, prize.Count);
        Assert.Equal(15, GuildItemManager.Instance.GetItemCodeCount(prize[0].m_Code));
        Open(eGUISetID.Roulette);
        Assert.True(screen.Part("window/bt_rotate").IsActive);
    }

    [Fact]
    public void Five_rounds_for_gems_grow_dearer_and_pay_more_than_they_cost()
    {
        Assert.Null(FortuneWheel.SpinForGems());
        Guild.ChargeMoney(defMoneyType.Cash, 2000);
        // The prices add up to 2810, yet 2000 gems are enough: each round brings at least one gem
        // more than it costs, so 2004 or more are there for the last one at 1750. The sixth is
        // refused although the purse is then fuller than at the start.
        foreach (int price in (int[])[10, 50, 250, 750, 1750])
        {
            Assert.Equal(price, FortuneWheel.GemPrice);
            int before = Guild.GetCash();
            Assert.NotNull(FortuneWheel.SpinForGems());
            Assert.InRange(Guild.GetCash(), before + 1, before + 250);
        }
        Assert.Null(FortuneWheel.SpinForGems());
    }
}
