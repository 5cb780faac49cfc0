using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Shops;

public sealed partial class NetUser
{
    private const int KnightPackage = 2100001, GemDays = 2100002, GrowthDays = 2100008, RelayPackage = 3000001;
    private const long RelayKeepTime = 3 * 86_400_000;

    /// <summary>Sends a product that was paid for to the mailbox and enters it into the ledger.</summary>
    public void DeliverBillingItem(string productId)
    {
        if (AssetManager.Instance.BillingItem.Find(row => row._ProductID == productId) is not { } product) return;
        SendGems(product);
        if (product._rewardType == defRewardType.PacakgeItem)
            foreach (var line in GetPackageLines(product._itemIndex)) Send(product._name, line);
        Save_BillingList(product);

        switch (product._innateNumber)
        {
            case KnightPackage:
                var knight = KnightManager.GetCreatePlayer(defPlayerType.Knight, AssetManager.Instance.PackageItem.FindCode(product._itemIndex)!._characterIndex);
                if (KnightManager.Instance.CreateKnight(knight)) Signals.TellPlayer("Welcome", knight);
                break;
            case GemDays or GrowthDays:
                UpdateBillingItemRewardDate(product._code);
                break;
            case RelayPackage:
                SendRelay();
                break;
        }
        Signals.TellScreen("CheckBanner");
        Delivered?.Invoke(product);
    }

    private void SendGems(AssetBillingItem product)
    {
        if (product._BuyCash <= 0) return;
        Send(product._name, Gems(product._BuyCash));
        if (product._firstTimeCash <= 0) return;
        if (!IsBuyBillingItemToMonth(product._code)) Send("Firstbuy", Gems(product._firstTimeCash));
        else if (product._BonusCash > 0) Send("Bonus", Gems(product._BonusCash));

        static PackageLine Gems(int count) => new(defRewardType.Cash, 0, count);
    }

    /// <summary>All that is left of the week's relay.</summary>
    private static void SendRelay()
    {
        var guild = GuildManager.Instance;
        var steps = AssetManager.Instance.RelayItem.GetList();
        foreach (var step in steps.Skip(guild.GetRelayIndex()))
            MailManager.Instance.NewMail(defMailType.BillingItem, "title Relay", step._rewardType, step._rewardCode, step._rewardValue, RelayKeepTime);
        guild.SetRelayIndex(steps.Count);
        guild.SetRelayRecvTick(GameClock.Current.Now);
    }

    private static void Send(string text, PackageLine line)
    {
        if (line._itemCount > 0)
            MailManager.Instance.NewMail(defMailType.BillingItem, text, line._rewardType, line._itemIndex, line._itemCount, BALANCE.DefMailKeepTime);
    }
}
