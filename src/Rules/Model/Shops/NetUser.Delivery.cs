/*
 * Hands over a product by its store id once the till reports it paid. Gems and package lines go
 * out as mail, then the purchase enters the ledger, then extras tied to certain innate numbers
 * follow, and listeners are told last. The ledger entry has to come after the gems and before the
 * daily gifts, because both read it.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Shops;

public sealed partial class NetUser
{
    /// <summary>Sends a product that was paid for to the mailbox and enters it into the ledger.</summary>
    public void DeliverBillingItem(string productId)
    {
        if (AssetManager.Instance.BillingItem.Find(row => row._ProductID == productId) is not { } product) return;
        // Must run before Save_BillingList: ExtraOf looks for a purchase this month, and an entry
        // saved first would turn a first purchase into a repeat.
        SendGems(product);
        if (product._rewardType == defRewardType.PacakgeItem)
            foreach (var line in GetPackageLines(product._itemIndex)) Send(product._name, line);
        Save_BillingList(product);

        switch (product._innateNumber)
        {
            case Packages.Gunner:
                var package = AssetManager.Instance.PackageItem.FindCode(product._itemIndex)!;
                var knight = KnightManager.GetCreatePlayer(defPlayerType.Knight, package._characterIndex);
                if (KnightManager.Instance.CreateKnight(knight)) Signals.TellJoined(knight);
                break;
            case Packages.GemDays or Packages.GrowthDays:
                // Finds the entry saved above, so the first gift leaves on the day of purchase
                // unless one was already sent today.
                UpdateBillingItemRewardDate(product._code);
                break;
            case Relay.PackageNumber:
                Relay.SendRest();
                break;
        }
        Signals.TellPackages();
        Delivered?.Invoke(product);
    }

    private void SendGems(AssetBillingItem product)
    {
        if (product._BuyCash <= 0) return;
        Send(product._name, Gems(product._BuyCash));
        // A product without first-purchase gems gets no repeat bonus either, whatever its
        // _BonusCash.
        if (product._firstTimeCash <= 0) return;
        var (isFirst, extra) = Packages.ExtraOf(product);
        Send(isFirst ? "Firstbuy" : "Bonus", Gems(extra));

        static PackageLine Gems(int count) => new(defRewardType.Cash, 0, count);
    }

    private static void Send(string text, PackageLine line)
    {
        if (line._itemCount > 0)
            MailManager.Instance.NewMail(defMailType.BillingItem, text, line._rewardType, line._itemIndex, line._itemCount, BALANCE.DefMailKeepTime);
    }
}
