/*
 * Lists the shop offers: draws in shop 1, fixed amounts in shops 2 and 3. Each row is priced in
 * exactly one of the four currencies and has 0 in the others. Draws fill in capsules and a grade
 * range and leave the amount 0; the other offers do the reverse.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetShopData_Helper
{
    /// <summary>
    /// Ten draws for gems cost 225, the price of nine, while ten for coins cost the full 1250. Rows
    /// 1 and 3 share shop, kind and slot, so only the id tells all rows apart.
    /// </summary>
    private static IEnumerable<AssetShopData> Rows() =>
    [
        Row(1, 1, 0, 0, 0, 25, 0, 0, 3, 5, 0, 1, "shopicon_slot2", "gacha2"),
        Row(2, 1, 0, 1, 0, 225, 0, 0, 3, 5, 0, 10, "shopicon_slot3", "gacha3"),
        Row(3, 1, 0, 0, 1, 0, 0, 0, 3, 5, 0, 1, "shopicon_slot2", "gacha2"),
        Row(4, 1, 0, 2, 0, 0, 0, 125, 1, 4, 0, 1, "shopicon_slot1", "gacha1"),
        Row(5, 1, 0, 3, 0, 0, 0, 1250, 1, 4, 0, 10, "shopicon_slot4", "gacha13"),
        Row(6, 1, 1, 4, 0, 0, 40, 0, 1, 5, 0, 1, "shopicon_slot5", "gacha5"),
        Row(7, 1, 1, 5, 0, 0, 350, 0, 1, 5, 0, 10, "shopicon_slot6", "gacha6"),
        Row(8, 3, 3, 0, 0, 5, 0, 0, 0, 0, 30000, 0, "", ""),
        Row(9, 3, 3, 1, 0, 10, 0, 0, 0, 0, 60000, 0, "", ""),
        Row(10, 3, 3, 2, 0, 30, 0, 0, 0, 0, 180000, 0, "", ""),
        Row(11, 3, 3, 3, 0, 50, 0, 0, 0, 0, 300000, 0, "", ""),
        Row(12, 3, 3, 4, 0, 100, 0, 0, 0, 0, 600000, 0, "", ""),
        Row(13, 3, 3, 5, 0, 300, 0, 0, 0, 0, 1800000, 0, "", ""),
        Row(14, 2, 0, 0, 350000, 0, 0, 0, 0, 0, 5, 0, "icon_material", "gacha_material"),
        Row(15, 2, 0, 1, 700000, 0, 0, 0, 0, 0, 10, 0, "icon_material", "gacha_material"),
        Row(16, 2, 1, 2, 0, 10, 0, 0, 0, 0, 50, 0, "icon_bread", "gacha_breadPack"),
        Row(17, 2, 1, 3, 0, 20, 0, 0, 0, 0, 100, 0, "icon_bread", "gacha_breadPack"),
        Row(18, 2, 1, 4, 0, 40, 0, 0, 0, 0, 200, 0, "icon_bread", "gacha_breadPack"),
        Row(19, 2, 1, 5, 0, 60, 0, 0, 0, 0, 300, 0, "icon_bread", "gacha_breadPack"),
    ];

    /// <summary>
    /// The index is one less than the id.
    /// </summary>
    private static AssetShopData Row(
        int id, int shop, int kind, int slot, int gold, int gems, int clovers, int coins,
        int minGrade, int maxGrade, int amount, int capsules, string icon, string name) =>
        new(id, 80000000 + id, id - 1, shop, kind, slot, 0, gold, gems, clovers, coins, minGrade, maxGrade, amount, capsules, icon, name, 1);
}
