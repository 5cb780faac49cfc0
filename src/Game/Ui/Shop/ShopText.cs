using System.Globalization;
using Drumroad.Game.Model.Shops;
using Drumroad.Game.Tables;
using Drumroad.Game.Texts;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Numbers and prices as all shops write them.</summary>
internal static class ShopText
{
    public static string Grouped(long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>The store's own price, or an invitation while the store is not ready.</summary>
    public static string Price(AssetBillingItem product)
    {
        var till = PurchaseMng.inst;
        return till.isInitComplete ? $"{till.getPrice(product._ProductID)} {Localization.Get(till.getCurrency(product._ProductID))}" : Localization.Get("offer_buy");
    }
}
