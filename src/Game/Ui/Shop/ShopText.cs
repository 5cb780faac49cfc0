namespace Drumroad.Game.Ui.Shop;

/// <summary>Prices as all shops write them.</summary>
internal static class ShopText
{
    /// <summary>The store's own price, or an invitation while the store is not ready.</summary>
    public static string Price(AssetBillingItem product)
    {
        var till = PurchaseMng.inst;
        if (!till.isInitComplete) return Localization.Get("offer_buy");
        return Localization.Get(till.getCurrency(product._ProductID), till.getPrice(product._ProductID));
    }
}
