/*
 * Puts drawn costumes into the daily packages. billingCostume holds head codes in the order of
 * CostumeProducts, so a package finds its outfit by its place among those products. DrawCostumes
 * fills the list; GetPackageLines looks up the head, finds its body and swaps both into the
 * package's lines.
 */
namespace Drumroad.Rules.Model.Shops;

// The costume packages hold another outfit each day.
public sealed partial class NetUser
{
    private const int CostumeGrade = 4, CostumeRarity = 5;
    private const int HeadLine = 2, BodyLine = 3;

    private static List<AssetBillingItem> CostumeProducts => AssetManager.Instance.BillingItem.FindAll(row => row._type == Packages.Daily);

    /// <summary>What a package holds today. Shops show this, and deliver it.</summary>
    public IReadOnlyList<PackageLine> GetPackageLines(int packageCode)
    {
        if (AssetManager.Instance.PackageItem.FindCode(packageCode) is not { } package) return [];
        int place = CostumeProducts.FindIndex(product => product._itemIndex == packageCode);
        // A package that is not a daily product, or whose head or body cannot be found, keeps its
        // own lines.
        if (place < 0 || AssetManager.Instance.EquipList.FindCode(billingCostume.ElementAtOrDefault(place)) is not { } head || FindBody(head) is not { } body)
            return package._lines;
        return package._lines
            .SetItem(HeadLine, new(defRewardType.EquipItem, head._code, 1))
            .SetItem(BodyLine, new(defRewardType.EquipItem, body._code, 1));
    }

    private void RenewalCostume()
    {
        DrawCostumes();
        SaveData();
    }

    /// <summary>
    /// Draws without saving; RenewalCostume adds the save.
    /// </summary>
    private void DrawCostumes()
    {
        var heads = AssetManager.Instance.EquipList.FindAll(row =>
            row is { _type: defEquipSlotType.Costume1, _grade: CostumeGrade, _rarity: CostumeRarity, _eventType: 0 } && FindBody(row) is not null);
        // Asks for no more places than there are heads: 3 products and 2 heads make it 2.
        TaStdUtil.OutRandomRangeNumber(0, heads.Count - 1, Math.Min(CostumeProducts.Count, heads.Count), out var drawn);
        billingCostume = [.. drawn.Select(place => heads[place]._code)];
    }

    /// <summary>The body that goes with a head.</summary>
    private static AssetEquipData? FindBody(AssetEquipData head) => AssetManager.Instance.EquipList.Find(row =>
        row._type == defEquipSlotType.Costume2 && row._index == head._index && row._rarity == head._rarity);
}
