using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

/// <summary>The capsules of the machine: what they cost, what they bring, and what a faithful player gets on top.</summary>
public static class Surprises
{
    private const int MachineShop = 1, TenGemCapsules = 80000002;
    public const int BonusDraw = 650001004;
    private const int FreeDraw = 650001036;

    private static GuildManager Guild => GuildManager.Instance;

    public static IReadOnlyList<AssetShopData> Goods { get; } = AssetManager.Instance.ShopItem.FindAll(row => row._shopType == MachineShop && row._show == 1);

    /// <summary>Milliseconds until another capsule comes for a video. A clock that was set back never lengthens them.</summary>
    public static long TimeToFree => Math.Clamp(Guild.GetShopAdReward() - UserManager.GetServerTimeTick() + 1, 0, DEFINE.DAILY_ADS_GOODS_TIME);

    /// <summary>A price of 0 is paid with a video.</summary>
    public static (int Money, int Price) PriceOf(AssetShopData goods) =>
        goods._buyGem > 0 ? (defMoneyType.Cash, goods._buyGem + SaleOf(goods)) :
        goods._buyCoin > 0 ? (defMoneyType.Coin, goods._buyCoin) : (defMoneyType.Clover, goods._buyClover);

    /// <summary>What a sale adds to the price: less than 0 as a rule.</summary>
    public static int SaleOf(AssetShopData goods) => goods._code == TenGemCapsules ? ServerAsset.Instance.GetInt("Gacha_Price_Sale_10", 0) : 0;

    /// <summary>Pays and draws in one go. The equipment, in the order of the capsules, or null when it was refused.</summary>
    public static CRewardData[]? Draw(AssetShopData goods)
    {
        var (money, price) = PriceOf(goods);
        var contents = AssetManager.Instance.ShopReward.FindAll(row => row._shopCode == goods._code);
        if (price <= 0 || contents.Count == 0) return null;
        var packet = new CUserRewardPacket(defRewardPacket.Gacha, showUI: false);
        packet.AddReward(money, 0, -price);
        foreach (var row in contents) packet.AddReward(row._rewardType, row._rewardCode, row._rewardcount);
        return Draw(packet, () =>
        {
            if (goods._code == TenGemCapsules) Guild.ChangeGachaPoint(1);
        });
    }

    /// <summary>One for a video that was watched.</summary>
    public static CRewardData[]? DrawFree()
    {
        if (TimeToFree > 0) return null;
        var packet = new CUserRewardPacket(defRewardPacket.Gacha, showUI: false);
        packet.AddReward(defRewardType.FreeGacha, FreeDraw, 1);
        return Draw(packet, () => Guild.SetShopAdReward(UserManager.GetServerTimeTick()));
    }

    /// <summary>Sends the bonus by post. False while there are too few points.</summary>
    public static bool TakeBonus()
    {
        if (Guild.GetGachaPoint() < BALANCE.EquipGachaRewardPoint) return false;
        MailManager.Instance.NewMail(defMailType.RewardItem, "Repeat Reward", defRewardType.FreeGacha, BonusDraw, 1, BALANCE.DefMailKeepTime);
        Guild.ChangeGachaPoint(-BALANCE.EquipGachaRewardPoint);
        return true;
    }

    private static CRewardData[]? Draw(CUserRewardPacket packet, Action drawn) =>
        RewardManager.Instance.Create(packet, drawn) ? [.. RewardManager.Instance.item_gacha] : null;
}
