namespace Drumroad.Rules.Model.Shops;

/// <summary>A purchase in the ledger. Times are milliseconds of the game clock.</summary>
public sealed class SaveBillingData
{
    /// <summary>The product as it was first bought; buying it again renews the time only.</summary>
    public int code;
    public long buyTime;
    /// <summary>When the last gift of a thirty-day package was sent; 0 before the first.</summary>
    public long lastGetTime;
}
