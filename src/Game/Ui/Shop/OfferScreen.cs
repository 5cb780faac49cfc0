using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Sells products of the store. When one was delivered it says so and shows what is left.</summary>
public abstract class OfferScreen : Component
{
    protected override void Wake() => NetUser.Delivered += Thank;
    protected override void Destroyed() => NetUser.Delivered -= Thank;

    protected abstract void AfterPurchase();

    /// <summary>What the screen calls a product.</summary>
    protected virtual string NameOf(AssetBillingItem product) => Localization.Get(product._name);

    private void Thank(AssetBillingItem product)
    {
        if (!IsShown) return;
        Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("confirm_buyBillingItem", NameOf(product)));
        AfterPurchase();
    }
}
