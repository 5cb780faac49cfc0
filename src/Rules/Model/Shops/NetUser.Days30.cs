using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

// Packages that send a gift a day for thirty days, the day of the purchase included. A day without play is lost.
public sealed partial class NetUser
{
    private const long GiftKeepTime = GameClock.Day;

    /// <summary>Whole days that a package still runs, 0 on the last one; -1 when it does not.</summary>
    public long CheckBilling30Day(int code)
    {
        if (FindBillingBuyItem(code) is not { } bought) return -1;
        var left = NetTimeUtil.TimeFromTimestamp(bought.buyTime).Date.AddDays(DEFINE.DAYS_30) - NetTimeUtil.Now;
        return left > TimeSpan.Zero ? left.Days : -1;
    }

    /// <summary>Sends the gifts of the day that have not been sent yet.</summary>
    public void Recv_Days30Reward()
    {
        foreach (var product in Packages.OfDays) UpdateBillingItemRewardDate(product._code);
    }

    private void UpdateBillingItemRewardDate(int code)
    {
        if (CheckBilling30Day(code) < 0 || AssetManager.Instance.BillingItem.FindCode(code) is not { } product) return;
        var bought = FindBillingBuyItem(code)!;
        if (NetTimeUtil.TimeFromTimestamp(bought.lastGetTime).Date == NetTimeUtil.Now.Date) return;

        IEnumerable<PackageLine> gifts = product._itemIndex == 0
            ? [new(defRewardType.Cash, 0, product._BonusCash)]
            : GetPackageLines(product._itemIndex);
        foreach (var gift in gifts.Where(gift => gift._itemCount > 0))
            MailManager.Instance.NewMail(defMailType.Days30Reward, "mail_info_8", gift._rewardType, gift._itemIndex, gift._itemCount, GiftKeepTime);
        bought.lastGetTime = GameClock.Current.Now;
        SaveData();
    }
}
