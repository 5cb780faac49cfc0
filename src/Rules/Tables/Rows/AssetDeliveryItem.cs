/*
 * Generates the delivery goods, with prices and points set by grade and the first reward by
 * material.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetDeliveryItem_Helper
{
    private static readonly int[] Coins = [10, 50, 250, 1000, 5000];
    private static readonly int[] Points = [10, 50, 100, 300, 1000];
    private static readonly int[] FirstRewards = [20021001, 20022001, 20023001, 70000000, 20021001, 20022001];

    /// <summary>Six materials at five grades.</summary>
    private static IEnumerable<AssetDeliveryItem> Rows()
    {
        for (int i = 0; i < 30; i++)
        {
            // For i = 17 this is material 4, grade 3: code 10001304, name item_43, 250 coins, 100
            // points and first reward 70000002, from the pet family.
            int material = i / 5 + 1, grade = i % 5 + 1;
            yield return new(i + 1, 10001000 + 100 * grade + material, material, defGuildItemType.Material, grade, material - 1,
                $"item_{material}{grade}", Coins[grade - 1], 10 * grade, 999, Points[grade - 1], 100,
                material == 4 ? 13 : defRewardType.EquipItem, FirstRewards[material - 1] + grade - 1, 1);
        }
    }
}
