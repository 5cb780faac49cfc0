/*
 * Builds the item table from two sources: Materials computes six materials at six grades, and
 * Others lists the remaining items one by one. Both go through Row, which fills in the values that
 * all items share. Reward tables and the costs of knight weapons refer to these items by code,
 * written there as plain numbers, so a code changed here must be changed there too.
 */
using static Drumroad.Rules.Tables.defGuildItemType;

namespace Drumroad.Rules.Tables;

public partial class AssetItemData_Helper
{
    /// <summary>
    /// These are item types used beside those of defGuildItemType. Meat is a type here, while the
    /// constant Meat in AssetGameReward_Helper is the item code 10003103. NoFamily marks items that
    /// have no other grades.
    /// </summary>
    private const int Meat = 15, Coupon = 50, Box = 99, NoFamily = -1;

    /// <summary>
    /// Both price lists are indexed by worth, from 0 to 5, and must keep the same length.
    /// </summary>
    private static readonly int[] MaterialGold = [10, 50, 250, 1000, 5000, 50000];
    private static readonly int[] MaterialGems = [10, 20, 30, 40, 50, 100];

    private static IEnumerable<AssetItemData> Rows() => [.. Materials(), .. Others()];

    /// <summary>Six materials at six grades.</summary>
    private static IEnumerable<AssetItemData> Materials()
    {
        // The code holds the grade in its hundreds and the material in its last digit, but the
        // sprite name has them the other way round: material 3 of grade 2 is 10001203 with sprite
        // item_32.
        for (int grade = 1; grade <= 6; grade++)
            for (int i = 1; i <= 6; i++)
            {
                // The last two materials are worth no more at the highest grade than at the one before.
                int worth = grade == 6 && i > 4 ? 4 : grade - 1;
                // For grade 6, materials 1 to 4 cost 50000 gold or 100 gems, while 5 and 6 stay at
                // 5000 or 50. Combine is off at grade 6 because no higher grade follows.
                yield return Row(10001000 + 100 * grade + i, i, Material, grade, i, $"item_{i}{grade}",
                    MaterialGold[worth], MaterialGems[worth], combine: grade < 6 ? 1 : 0);
            }
    }

    /// <summary>
    /// Family links the grades of one thing, even across types: 10009101 has family 21 at grade 2,
    /// and 10006101 has the same family at grade 3. Combine is 1 exactly where the table has the
    /// next grade of the family, so adding or removing a grade means checking the row below it. The
    /// index counts within a small group and repeats, so it cannot serve as a key.
    /// </summary>
    private static IEnumerable<AssetItemData> Others() =>
    [
        Row(10003101, 1, Trash, 0, NoFamily, "item_garbage", 200, 1),
        Row(10003102, 1, StarOrb, 0, NoFamily, "item_star", 100, 1),
        Row(10003103, 1, Meat, 0, NoFamily, "item_meat", 100, 1),
        Row(10003104, 1, Meat, 0, NoFamily, "item_meat2", 100, 1),
        Row(10004101, 1, Medicine, 1, 11, "medicine_11", 100, 1, combine: 1),
        Row(10004102, 2, Medicine, 1, 12, "medicine_12", 100, 1, combine: 1),
        Row(10004103, 3, Medicine, 1, 13, "medicine_13", 100, 1, combine: 1),
        Row(10004104, 4, Medicine, 1, 14, "medicine_14", 100, 1, combine: 1),
        Row(10004201, 1, Medicine, 2, 11, "medicine_21", 100, 1),
        Row(10004202, 2, Medicine, 2, 12, "medicine_22", 100, 1),
        Row(10004203, 3, Medicine, 2, 13, "medicine_23", 100, 1),
        Row(10004204, 4, Medicine, 2, 14, "medicine_24", 100, 1),
        Row(10005501, 1, Gold, 1, NoFamily, "item_sell1", 500, 0, dropRate: 5000),
        Row(10005502, 2, Gold, 2, NoFamily, "item_sell2", 2000, 0, dropRate: 2000),
        Row(10005503, 3, Gold, 3, NoFamily, "item_sell3", 5000, 0, dropRate: 1000),
        Row(10005504, 4, Gold, 4, NoFamily, "item_sell4", 25000, 0, dropRate: 500),
        Row(10005505, 5, Gold, 5, NoFamily, "item_sell5", 100000, 0, dropRate: 100),
        Row(10006101, 1, EquipUpgrade, 3, 21, "magicstone1", 100, 1),
        Row(10006102, 2, EquipUpgrade, 3, 22, "magicstone2", 100, 1),
        Row(10006103, 3, EquipUpgrade, 3, 23, "magicstone3", 100, 1),
        Row(10006104, 4, EquipUpgrade, 3, 24, "magicstone4", 100, 1),
        Row(10006105, 5, EquipUpgrade, 3, 25, "magicstone5", 100, 1),
        Row(10007101, 1, Scroll, 0, NoFamily, "magic_fever", 100, 1),
        Row(10007102, 2, Scroll, 0, NoFamily, "magic_block", 100, 1),
        Row(10007103, 3, Scroll, 0, NoFamily, "magic_money", 100, 1),
        Row(10007104, 4, Scroll, 0, NoFamily, "magic_time", 100, 1),
        Row(10008101, 1, Box, 1, NoFamily, "icon_equip", 100, 1),
        Row(10008102, 2, Box, 2, NoFamily, "icon_equip", 100, 1),
        Row(10008103, 3, Box, 3, NoFamily, "icon_equip", 100, 1),
        Row(10008104, 4, Box, 4, NoFamily, "icon_equip", 100, 1),
        Row(10008105, 5, Box, 5, NoFamily, "icon_equip", 100, 1),
        Row(10009101, 1, Material, 2, 21, "magicstone1_1", 50, 1, combine: 1),
        Row(10009102, 2, Material, 2, 22, "magicstone2_1", 50, 1, combine: 1),
        Row(10009103, 3, Material, 2, 23, "magicstone3_1", 50, 1, combine: 1),
        Row(10009104, 4, Material, 2, 24, "magicstone4_1", 50, 1, combine: 1),
        Row(10009105, 5, Material, 2, 25, "magicstone5_1", 50, 1, combine: 1),
        Row(10010001, 1, Material, 4, 31, "magicstone1_2", 10000, 300),
        Row(10010002, 2, Material, 4, 32, "magicstone2_2", 10000, 300),
        Row(10010003, 3, Material, 4, 33, "magicstone3_2", 10000, 300),
        Row(10010004, 4, Material, 4, 34, "magicstone4_2", 10000, 300),
        Row(10010005, 5, Material, 4, 35, "magicstone5_2", 10000, 300),
        Row(10011001, 1, Coupon, 0, NoFamily, "clearCoupon", 100, 100),
        Row(10012001, 1, Material, 0, NoFamily, "key_treasure1", 100, 0),
        Row(10012002, 1, Material, 0, NoFamily, "key_treasure2", 100, 0),
        Row(10012003, 1, Material, 0, NoFamily, "key_treasure3", 100, 0),
        Row(10012004, 1, Material, 0, NoFamily, "icon_jade", 10000, 0),
    ];

    /// <summary>
    /// The code doubles as the id, so it must be unique over Materials and Others together.
    /// dropRate and combine default to 0, and callers pass them by name because two adjacent
    /// integers are easily swapped.
    /// </summary>
    private static AssetItemData Row(
        int code, int index, int type, int grade, int family, string sprite, int gold, int gems, int dropRate = 0, int combine = 0) =>
        new(code, code, index, type, grade, family, sprite, gold, gems, 9999, 0, dropRate, combine);
}
