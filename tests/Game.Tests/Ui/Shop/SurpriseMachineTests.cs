/*
 * Checks the capsule machine by its rules, through Surprises, and by its show, through the
 * GachaShop screen. On the screen a capsule is chosen first and paid only when the rope is pulled
 * far enough; the show that follows can be skipped. Pieces that find no room in the bag go to the
 * mail. The free capsule depends on Clock.Now, which its test moves by hand.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Shop;

public sealed class SurpriseMachineTests : ShopFixture
{
    /// <summary>
    /// Places among the goods, which also number the tiles on the screen.
    /// </summary>
    private const int TenForGems = 1, OneForMedals = 3;

    [Fact]
    public void Ten_capsules_cost_their_price_and_earn_a_point()
    {
        var goods = Surprises.Goods[TenForGems];
        // One gem below the price of 225: the refusal takes no gems and gives no point.
        Guild.ChargeMoney(defMoneyType.Cash, 224);
        Assert.Null(Surprises.Draw(goods));
        Assert.Equal((224, 0), (Guild.GetCash(), Guild.GetGachaPoint()));
        Guild.ChargeMoney(defMoneyType.Cash, 1);
        var pieces = Surprises.Draw(goods)!;
        Assert.Equal((10, 0, 1), (pieces.Length, Guild.GetCash(), Guild.GetGachaPoint()));
        Assert.Equal(4, AssetManager.Instance.EquipList.FindCode((int)pieces[^1].assetCode)!._grade);
    }

    [Fact]
    public void What_finds_the_bag_full_is_shown_with_an_envelope()
    {
        // Leaves one free place for each of the five types. Of ten capsules at most five then fit,
        // and the first one drawn does, so between five and nine end up in the mail.
        foreach (int type in Enumerable.Range(0, 5).Select(InvenManager.GetSlotType))
            while (InvenManager.Instance.GetItemCount(type) < InvenManager.ItemsPerPage - 1)
                InvenManager.Instance.NewItem(0, AssetManager.Instance.EquipList.Find(row => row._type == type)!._code);
        Guild.ChargeMoney(defMoneyType.Cash, 225);
        Press(Open(eGUISetID.GachaShop), $"contents/items/{TenForGems}");
        Drag(340);
        Pointer.Back();
        Run(3);
        var band = World.FindName("toasts")!;
        Assert.InRange(MailManager.Instance.mailList.Count, 5, 9);
        Assert.Equal(MailManager.Instance.mailList.Count, band.GetComponentsBelow<Sprite>().Count(sprite => sprite is { IsShown: true, Name: "mail" }));
        Assert.StartsWith("Bag full!", band.FindDeep("txt_note")!.GetComponent<Label>()!.Text);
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
        // With the clock set back, the wait shown is one full period and not 21. The stored time
        // does not move: 21 periods forward is one period after the first draw, which is still too
        // early, and one tick more is enough.
        Clock.Now -= 20 * DEFINE.DAILY_ADS_GOODS_TIME;
        Assert.Equal(DEFINE.DAILY_ADS_GOODS_TIME, Surprises.TimeToFree);
        Clock.Now += 21 * DEFINE.DAILY_ADS_GOODS_TIME;
        Assert.Null(Surprises.DrawFree());
        Clock.Now++;
        Assert.NotNull(Surprises.DrawFree());
    }

    [Fact]
    public void One_pull_of_the_rope_pays_once_however_impatient_the_player_is()
    {
        Guild.ChargeMoney(defMoneyType.Coin, 250);
        var screen = Open(eGUISetID.GachaShop);
        Press(screen, $"contents/items/{OneForMedals}");
        // A pull of 300 is too short and costs nothing. The first one of 340 takes 125 medals, the
        // next takes none.
        Drag(300);
        Assert.Equal(250, Guild.GetCoin());
        Drag(340);
        Drag(340);
        Assert.Equal(125, Guild.GetCoin());

        // The second pull has skipped the show.
        Assert.Equal(defRewardType.EquipItem, Assert.Single(ItemPopupManager.Instance.GetItemPopup()!.m_ltRewardItem).m_Type);
        Pointer.Back();
        Assert.True(screen.Part("contents").IsActive);
        Run(5);
        Assert.Equal(125, Guild.GetCoin());
    }

    /// <summary>
    /// Y grows upwards, so the pull runs down from 260; a length of 340 ends at -80.
    /// </summary>
    private static void Drag(float length) => Pointer.Drag(new(0, 260), new(0, 260 - length));
}
