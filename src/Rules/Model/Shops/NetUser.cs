/*
 * Keeps the ledger of purchases and the day's costume codes, and answers whether and when a
 * product was bought. Most questions go from a code to its innate number and then to the ledger,
 * so products that share a number count as one. Both lists are loaded, cleared and written
 * together, and code that changes them calls SaveData when the change should be kept.
 */
namespace Drumroad.Rules.Model.Shops;

/// <summary>What the player has bought in the store.</summary>
public sealed partial class NetUser : PlayerData<NetUser>
{
    private const string LedgerKey = "billingList", CostumeKey = "costumeGoodsCode";

    private List<SaveBillingData> purchases = [];
    private List<int> billingCostume = [];

    /// <summary>A product was delivered to the mailbox. The screens that sell it draw themselves anew and say so.</summary>
    public static event Action<AssetBillingItem>? Delivered;

    /// <summary>
    /// Matches the exact code, so a purchase entered under another code of the same innate number
    /// is not found here.
    /// </summary>
    public SaveBillingData? FindBillingBuyItem(int code) => purchases.Find(bought => bought.code == code);
    public bool IsBuyBillingItem(int code) =>
        AssetManager.Instance.BillingItem.FindCode(code) is { } product && IsBuyBillingInnateNumber(product._innateNumber);
    public bool IsBuyBillingInnateNumber(int innateNumber) => Purchases(innateNumber).Any();
    public bool IsBuyBillingItemToDay(int code) => BuyDate(code).Date == NetTimeUtil.Now.Date;

    public bool IsBuyBillingItemToMonth(int code)
    {
        var (bought, now) = (BuyDate(code), NetTimeUtil.Now);
        return (bought.Year, bought.Month) == (now.Year, now.Month);
    }

    /// <summary>Whether the product was bought less than some days ago, and when.</summary>
    public bool IsBuyBillingItemToDay(int code, int days, out long buyTime)
    {
        buyTime = LastBuyTime(code);
        // Counts from the moment of purchase, not from midnight: bought on the 1st at 15:00 with
        // 30 days, it holds until the 31st at 15:00.
        return buyTime > 0 && NetTimeUtil.TimeFromTimestamp(buyTime).AddDays(days) > NetTimeUtil.Now;
    }

    /// <summary>Seconds to midnight.</summary>
    public static long Tomorrow() => SecondsTo(1);

    /// <summary>Seconds to the start of the next such day of the week (0 is Sunday), today excluded.</summary>
    public static long Next(int weekday)
    {
        // Adding 7 keeps the remainder from going negative: from Friday (5) to Monday (1) it is 3.
        // The same weekday gives 0, which becomes a full week below.
        int days = (weekday - (int)NetTimeUtil.Now.DayOfWeek + 7) % 7;
        return SecondsTo(days == 0 ? 7 : days);
    }

    public override void BeginDay()
    {
        Recv_Days30Reward();
        RenewalCostume();
    }

    protected override void Read()
    {
        purchases = SaveFile.LoadList<SaveBillingData>(LedgerKey) ?? [];
        billingCostume = SaveFile.Load<List<int>>(CostumeKey) ?? [];
        // The purchases must be loaded by now, because RenewalCostume saves and Write stores both
        // lists.
        if (billingCostume.Count == 0) RenewalCostume();
    }

    protected override void Forget()
    {
        purchases = [];
        billingCostume = [];
    }

    protected override void BeginNew() => DrawCostumes();

    protected override void Write()
    {
        SaveFile.Save(LedgerKey, purchases);
        SaveFile.Save(CostumeKey, billingCostume);
    }

    private static long SecondsTo(int days)
    {
        var now = NetTimeUtil.Now;
        return (long)(now.Date.AddDays(days) - now).TotalSeconds;
    }

    /// <summary>
    /// DefaultIfEmpty makes the time 0 when nothing was bought; Max alone would throw on an empty
    /// sequence.
    /// </summary>
    private long LastBuyTime(int code) => AssetManager.Instance.BillingItem.FindCode(code) is { } product
        ? Purchases(product._innateNumber).Select(bought => bought.buyTime).DefaultIfEmpty().Max()
        : 0;

    private DateTime BuyDate(int code) => NetTimeUtil.TimeFromTimestamp(LastBuyTime(code));

    private IEnumerable<SaveBillingData> Purchases(int innateNumber) =>
        purchases.Where(bought => AssetManager.Instance.BillingItem.FindCode(bought.code)?._innateNumber == innateNumber);

    private void Save_BillingList(AssetBillingItem product)
    {
        // Looks by innate number, so buying a sibling product renews the existing entry, which
        // keeps its code and lastGetTime.
        var bought = Purchases(product._innateNumber).FirstOrDefault();
        if (bought is null) purchases.Add(bought = new() { code = product._code });
        bought.buyTime = GameClock.Current.Now;
        SaveData();
    }
}
