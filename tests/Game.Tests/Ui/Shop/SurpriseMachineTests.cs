using System.Numerics;
using Drumroad.Engine.Platform;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Shops;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class SurpriseMachineTests : ShopFixture
{
    private const int TenForGems = 1, OneForMedals = 3;

    [Fact]
    public void Ten_capsules_cost_their_price_and_earn_a_point()
    {
        var goods = Surprises.Goods[TenForGems];
        Guild.ChargeMoney(defMoneyType.Cash, 224);
        Assert.Null(Surprises.Draw(goods));
        Assert.Equal((224, 0), (Guild.GetCash(), Guild.GetGachaPoint()));
        Guild.ChargeMoney(defMoneyType.Cash, 1);
        int[] codes = Surprises.Draw(goods)!;
        Assert.Equal((10, 0, 1), (codes.Length, Guild.GetCash(), Guild.GetGachaPoint()));
        Assert.Equal(4, AssetManager.Instance.EquipList.FindCode(codes[^1])!._grade);
    }

    [Fact]
    public void Five_points_bring_one_bonus()
    {
        Guild.ChangeGachaPoint(5);
        Assert.True(Surprises.TakeBonus());
        Assert.False(Surprises.TakeBonus());
        Assert.Equal(Surprises.BonusDraw, Assert.Single(MailManager.Instance.mailList).ItemCode);
    }

    [Fact]
    public void A_free_capsule_comes_every_twelve_hours()
    {
        Assert.Single(Surprises.DrawFree()!);
        Clock.Now += 12 * 3_600_000;
        Assert.Null(Surprises.DrawFree());
        Clock.Now++;
        Assert.NotNull(Surprises.DrawFree());
    }

    [Fact]
    public void One_pull_of_the_rope_pays_once_however_impatient_the_player_is()
    {
        Screen.Resize(800, 1280);
        Guild.ChargeMoney(defMoneyType.Coin, 250);
        var screen = Open(eGUISetID.GachaShop);
        Press(screen, $"contents/items/{OneForMedals}");
        Drag(300);
        Assert.Equal(250, Guild.GetCoin());
        Drag(340);
        Drag(340);
        Assert.Equal(125, Guild.GetCoin());

        var machine = screen.GetComponent<UI_GachaShop>()!;
        machine.Back();
        Assert.Equal(defRewardType.EquipItem, Assert.Single(ItemPopupManager.Instance.GetItemPopup()!.m_ltRewardItem).m_Type);
        machine.Back();
        Assert.True(screen.Part("contents").IsActive);
        Run(5);
        Assert.Equal(125, Guild.GetCoin());
    }

    private void Drag(float length)
    {
        for (int i = 0; i <= 10; i++)
        {
            Input.Feed(new Vector2(400, 900 - length * i / 10), true);
            Run(.01f);
        }
        Input.Feed(default, false);
        Run(.01f);
    }
}
