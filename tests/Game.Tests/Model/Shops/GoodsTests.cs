/*
 * Checks the wanderer's shop: a purchase needs the full price and happens once, and a renewal
 * rarely brings goods of high grade.
 */
namespace Drumroad.Game.Tests.Model.Shops;

public sealed class GoodsTests : NewPlayer
{
    private static MaterialShopMng Shop => MaterialShopMng.Instance;

    [Fact]
    public void Goods_are_sold_once_to_who_can_pay()
    {
        var row = AssetManager.Instance.MaterialGoods.Find(goods => goods._buyType == defMoneyType.Gold && goods._rewardType == defRewardType.Item)!;
        // Stock is drawn by chance, so a known row is put in the first place, where it can be
        // found again after Reload.
        var goods = Shop.m_ltGoodsData[0] = new(new() { m_Code = row._code }, row);
        GuildManager.Instance.GetData().SetGold(row._buyCost - 1);
        Assert.False(Shop.BuyGoods(goods));
        Assert.Equal(0, AchiveManager.Instance.GetProgress(defMissionType.ShopWanderer));
        Assert.False(goods.m_Data.m_Buying);

        GuildManager.Instance.GetData().SetGold(row._buyCost);
        Assert.True(Shop.BuyGoods(goods));
        Assert.Equal(0, GuildManager.Instance.GetGold());
        Reload();
        // With the price in hand again, only the saved mark of the first purchase can refuse the
        // second.
        GuildManager.Instance.GetData().SetGold(row._buyCost);
        Assert.False(Shop.BuyGoods(Shop.m_ltGoodsData[0]));
    }

    [Fact]
    public void Dear_goods_are_rare()
    {
        var grades = new int[5];
        for (int i = 0; i < 500; i++)
        {
            Shop.RenewalShop();
            foreach (var goods in Shop.m_ltGoodsData) grades[goods.m_Assset._itemGrade]++;
        }
        // Six goods in 500 renewals make 3000 draws. The ranges allow 15 to 25 percent for grade 2
        // and about 7 to 14 for grade 3.
        Assert.Equal(0, grades[4]);
        Assert.InRange(grades[2], 450, 750);
        Assert.InRange(grades[3], 200, 410);
    }
}
