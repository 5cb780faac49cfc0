using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Shops;

/// <summary>What the wanderer's shop always has: surprise materials and bread.</summary>
public static class Staples
{
    /// <summary>Goods that are a new name for the player.</summary>
    public const int Name = 2;
    private const int StapleShop = 2, Surprise = 0;
    private const int Rolls = 1000;

    public static IReadOnlyList<AssetShopData> Goods { get; } = AssetManager.Instance.ShopItem.FindAll(row => row._shopType == StapleShop);

    public static (int Money, int Price) PriceOf(AssetShopData goods) =>
        goods._buyGem > 0 ? (defMoneyType.Cash, goods._buyGem) : (defMoneyType.Gold, goods._buyGold);

    /// <summary>False when the player cannot pay or carry it.</summary>
    public static bool Buy(AssetShopData goods)
    {
        var (money, price) = PriceOf(goods);
        if (price <= 0) return false;
        var packet = new CUserRewardPacket(goods._goodsType == Surprise ? defRewardPacket.Gacha : defRewardPacket.BuyShopBread);
        packet.AddReward(money, 0, -price);
        foreach (var row in AssetManager.Instance.ShopReward.FindAll(row => row._shopCode == goods._code))
            packet.rewardList.Add(row._rewardType == defRewardType.ItemGacha ? Draw(row._rewardCode) : new(row._rewardType, row._rewardCode, row._rewardcount));
        return RewardManager.Instance.Create(packet, () => AchiveManager.Instance.UpdateMissionProgress(defMissionType.ShopWanderer));
    }

    public static bool IsName(string name) => name.Length is >= DEFINE.MIN_NICKNAME_LEN and <= DEFINE.MAX_NICKNAME_LEN;

    /// <summary>Gives the player a new name for the price of a name plate; without one it is free.</summary>
    public static bool Rename(string name, AssetShopData? plate)
    {
        var packet = new CUserRewardPacket(defRewardPacket.NicknameChange, showUI: false);
        if (plate is not null && PriceOf(plate) is (var money, > 0 and var price)) packet.AddReward(money, 0, -price);
        return IsName(name) && RewardManager.Instance.Create(packet, () => UserManager.Instance.SetNickName(name, true));
    }

    /// <summary>A roll opens the rare materials and leaves the common ones in.</summary>
    private static CRewardData Draw(int gacha)
    {
        int roll = Rolls - Chance.Range(0, Rolls);
        var found = AssetManager.Instance.MeterialGacha.FindAll(row => row._gachaCode == gacha && row._probability >= roll);
        var row = found[Chance.Range(0, found.Count)];
        return new(row._rewardType, row._itemCode, Chance.Range(row._minCount, row._maxCount));
    }
}
