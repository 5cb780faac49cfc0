namespace Drumroad.Rules.Model.Shops;

/// <summary>Packages that belong together, counted from 0. Each is sold once.</summary>
/// <param name="FirstNumber">The innate number of the first; the others follow it.</param>
/// <param name="IsInOrder">Only the one after the last that was bought is for sale.</param>
public sealed record PackageSeries(int FirstNumber, int Count, bool IsInOrder = false)
{
    public static readonly PackageSeries LevelClubs = new(3000002, 3), Wings = new(4000001, 5, IsInOrder: true), Bundles = new(5000001, 3);

    public bool IsComplete => Enumerable.Range(0, Count).All(IsOwned);

    /// <summary>The place after the last one that the player has.</summary>
    public int Reached => Enumerable.Range(1, Count).LastOrDefault(number => IsOwned(number - 1));

    public AssetBillingItem this[int place] => AssetManager.Instance.BillingItem.FindItem(FirstNumber + place);

    public bool IsOwned(int place) => NetUser.Instance.IsBuyBillingInnateNumber(FirstNumber + place);
    public bool IsForSale(int place) => IsInOrder ? place == Reached : !IsOwned(place);

    public void Buy(int place)
    {
        if (IsForSale(place)) PurchaseMng.inst.buy(this[place]._ProductID);
    }
}
