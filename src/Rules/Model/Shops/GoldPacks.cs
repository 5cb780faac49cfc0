/*
 * Sells the shop rows of one type: the gems to pay and the gold to receive go into one reward
 * packet, and Buy returns whether the reward manager accepted it.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

/// <summary>Gold for gems.</summary>
public static class GoldPacks
{
    private const int GoldShop = 3;

    public static IReadOnlyList<AssetShopData> Goods { get; } = AssetManager.Instance.ShopItem.FindAll(row => row._shopType == GoldShop);

    public static bool Buy(AssetShopData goods)
    {
        var packet = new CUserRewardPacket(defRewardPacket.BuyGold);
        packet.AddReward(defRewardType.Cash, 0, -goods._buyGem);
        packet.AddReward(defRewardType.Gold, 0, goods._goodsAmount);
        return RewardManager.Instance.Create(packet);
    }
}
