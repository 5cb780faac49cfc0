using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Shops;

/// <summary>A till that takes no money: it says so, and hands over the goods.</summary>
public sealed class LocalStore : IStore
{
    public bool IsReady => true;
    public string GetPrice(string productId) => Find(productId)?._cost.Fraction() ?? "";
    public string GetCurrency(string productId) => Find(productId) is null ? "" : "USD";

    public void Buy(string productId, Action paid)
    {
        if (Find(productId) is { } product) Signals.Ask(new("confirm_localStore", [Localization.Get(product._name)], 0, 0, paid));
    }

    private static AssetBillingItem? Find(string productId) => AssetManager.Instance.BillingItem.Find(row => row._ProductID == productId);
}
