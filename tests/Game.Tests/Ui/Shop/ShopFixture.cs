namespace Drumroad.Game.Tests.Ui.Shop;

/// <summary>Shops without a town around them, and a player with an empty purse.</summary>
public abstract class ShopFixture : ScreenFixture
{
    protected ShopFixture()
    {
        for (int money = 1; money <= 6; money++) Guild.ChargeMoney(money, -Guild.GetMoney(money));
    }
}
