/*
 * Generates the slots of the casino wheels: one wheel of materials and six gem wheels that share
 * one set of chances. Slot derives the code from the index, so indexes have to be unique across
 * both kinds.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetCasinoGoods_Helper
{
    private const int MaterialWheel = 11, GemWheel = 12;

    private static readonly (int Index, int Chance, int Item)[] Materials =
    [
        (100, 1000, 10001101), (101, 400, 10004101), (102, 500, 10006101),
        (103, 1000, 10001102), (200, 400, 10004102), (201, 500, 10006102),
        (202, 1000, 10001103), (203, 400, 10004103), (300, 500, 10006103),
        (301, 1000, 10001104), (302, 400, 10004104), (303, 500, 10006104),
    ];

    /// <summary>
    /// The eight chances add up to 1000 and apply to each gem wheel by position.
    /// </summary>
    private static readonly int[] GemChances = [100, 200, 260, 240, 100, 60, 30, 10];

    /// <summary>
    /// Each wheel needs eight prizes to match the chances. Even the smallest prize exceeds the
    /// price, as 15 does for 10.
    /// </summary>
    private static readonly (int Price, int[] Gems)[] GemWheels =
    [
        (10, [15, 16, 17, 18, 19, 20, 21, 25]),
        (50, [60, 63, 66, 69, 72, 75, 78, 80]),
        (250, [260, 265, 270, 275, 280, 285, 290, 300]),
        (750, [760, 770, 780, 790, 800, 810, 820, 850]),
        (1750, [1760, 1780, 1800, 1820, 1840, 1860, 1880, 2000]),
        (3750, [3760, 3790, 3820, 3850, 3880, 3910, 3940, 4000]),
    ];

    /// <summary>
    /// Gem slots take eight indexes per wheel from 1100: the fourth slot of the third wheel is
    /// 1119, price 250, chance 240, 275 gems.
    /// </summary>
    private static IEnumerable<AssetCasinoGoods> Rows()
    {
        foreach (var (index, chance, item) in Materials) yield return Slot(index, MaterialWheel, 0, Item, 1, chance, item, 5);
        for (int wheel = 0; wheel < GemWheels.Length; wheel++)
            for (int i = 0; i < GemChances.Length; i++)
                yield return Slot(1100 + 8 * wheel + i, GemWheel, wheel + 1, Cash, GemWheels[wheel].Price, GemChances[i], 0, GemWheels[wheel].Gems[i]);
    }

    /// <summary>
    /// The kind fills two columns, so price and prize are of the same kind.
    /// </summary>
    private static AssetCasinoGoods Slot(int index, int goodsType, int wheel, int kind, int price, int chance, int reward, int count) =>
        new(ObjectDefine.eCode.Casino + index, ObjectDefine.eCode.Casino + index, index, goodsType, wheel, kind, price, chance, kind, reward, count);
}
