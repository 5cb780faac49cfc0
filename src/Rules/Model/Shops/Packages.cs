namespace Drumroad.Rules.Model.Shops;

/// <summary>How often the store's products can be bought.</summary>
public static class Packages
{
    /// <summary>Types of products: once in a life, once in thirty days, once a day.</summary>
    public const int Once = 1, Days = 2, Daily = 3, OnceToo = 4;

    /// <summary>The innate numbers of single products.</summary>
    public const int Gunner = 2100001, GemDays = 2100002, FirstGems = 2100003, Set1 = 2100004, Set2 = 2100005, Set3 = 2100006, GrowthDays = 2100008;

    /// <summary>The products that send a gift a day.</summary>
    public static List<AssetBillingItem> OfDays => AssetManager.Instance.BillingItem.FindAll(row => row._type == Days);

    private static NetUser Ledger => NetUser.Instance;

    /// <summary>The key of the reason why a product cannot be bought now; none when it can.</summary>
    public static string? Refusal(AssetBillingItem? product) => product?._type switch
    {
        null => "errorMsg_703",
        Once or OnceToo when Ledger.IsBuyBillingItem(product._code) => "errorMsg_701",
        Days when Ledger.IsBuyBillingItemToDay(product._code, DEFINE.DAYS_30, out _) => "errorMsg_702",
        Daily when Ledger.IsBuyBillingItemToDay(product._code) => "errorMsg_702",
        _ => null,
    };

    /// <summary>Takes a product to the till, or tells why not.</summary>
    public static void Buy(AssetBillingItem? product)
    {
        if (Refusal(product) is { } reason) Signals.Refuse(reason);
        else PurchaseMng.inst.buy(product!._ProductID);
    }

    /// <summary>The gems that come on top of a pack: many with the first purchase of the month, fewer later.</summary>
    public static (bool IsFirst, int Gems) ExtraOf(AssetBillingItem pack) =>
        Ledger.IsBuyBillingItemToMonth(pack._code) ? (false, pack._BonusCash) : (true, pack._firstTimeCash);
}
