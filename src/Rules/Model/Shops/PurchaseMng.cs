namespace Drumroad.Rules.Model.Shops;

/// <summary>Sells the products of the store and has them delivered.</summary>
public sealed class PurchaseMng(IStore store)
{
    public static PurchaseMng inst { get; set; } = new(new LocalStore());

    /// <summary>Until then shops show no prices.</summary>
    public bool isInitComplete => store.IsReady;
    public string getPrice(string productId) => store.GetPrice(productId);
    public string getCurrency(string productId) => store.GetCurrency(productId);
    public void buy(string productId) => store.Buy(productId, () => NetUser.Instance.DeliverBillingItem(productId));
}
