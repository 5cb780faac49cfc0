/*
 * Lists the goods sold for red cubes in the arena shop. Each line gives what differs between
 * goods, and Row adds the shared columns and uses the code as the ID too. Rewards are either
 * items, with a code from the Item family, or gacha draws, with a code from the GachaEquip family.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetArenaGoods_Helper
{
    /// <summary>
    /// Codes run without gaps, but the second number jumps, as from 107 to 200, so neither can be
    /// worked out from the other. The fourth number starts again at 0 within the list and is not
    /// unique. The first five goods cost 200 cubes per piece at each size, 10000 for 50.
    /// </summary>
    private static IEnumerable<AssetArenaGoods> Rows() =>
    [
        Row(700000000, 100, 2, 0, 200, 250, Item, 10006105, 1),
        Row(700000001, 101, 2, 1, 1000, 250, Item, 10006105, 5),
        Row(700000002, 102, 2, 2, 2000, 250, Item, 10006105, 10),
        Row(700000003, 103, 2, 3, 4000, 250, Item, 10006105, 20),
        Row(700000004, 104, 2, 4, 10000, 250, Item, 10006105, 50),
        Row(700000005, 105, 2, 0, 22500, 500, FreeGacha, 650001044, 1),
        Row(700000006, 106, 3, 1, 45000, 350, FreeGacha, 650001046, 1),
        Row(700000007, 107, 3, 2, 2150, 500, FreeGacha, 650001036, 1),
        Row(700000008, 200, 1, 0, 750, 320, FreeGacha, 650001002, 1),
        Row(700000009, 201, 1, 1, 1250, 320, FreeGacha, 650001007, 1),
        Row(700000010, 202, 1, 2, 1250, 320, FreeGacha, 650001012, 1),
        Row(700000011, 203, 1, 3, 1050, 320, FreeGacha, 650001017, 1),
        Row(700000012, 300, 1, 4, 1050, 320, FreeGacha, 650001022, 1),
        Row(700000013, 303, 2, 0, 7050, 200, FreeGacha, 650001003, 1),
        Row(700000014, 501, 2, 1, 8500, 200, FreeGacha, 650001008, 1),
        Row(700000015, 502, 2, 2, 8500, 200, FreeGacha, 650001013, 1),
        Row(700000016, 503, 2, 3, 8000, 200, FreeGacha, 650001018, 1),
        Row(700000017, 504, 2, 4, 8000, 200, FreeGacha, 650001023, 1),
        Row(700000018, 505, 3, 0, 16800, 150, FreeGacha, 650001004, 1),
        Row(700000019, 506, 3, 1, 19200, 150, FreeGacha, 650001009, 1),
        Row(700000020, 507, 3, 2, 19200, 150, FreeGacha, 650001014, 1),
        Row(700000021, 508, 3, 3, 18000, 150, FreeGacha, 650001019, 1),
        Row(700000022, 601, 3, 4, 18000, 150, FreeGacha, 650001024, 1),
    ];

    /// <summary>
    /// RedCube has the same number, 4, in defRewardType and defMoneyType, so it can serve as the
    /// buy type.
    /// </summary>
    private static AssetArenaGoods Row(int code, int index, int grade, int itemIndex, int cost, int property, int type, int reward, int count) =>
        new(code, code, index, "", 10, grade, itemIndex, RedCube, cost, property, type, reward, count);
}
