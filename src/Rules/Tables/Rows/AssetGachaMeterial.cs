namespace Drumroad.Rules.Tables;

public partial class AssetGachaMeterial_Helper
{
    private const int Draw = ObjectDefine.eCode.GachaMaterial + 100000;

    /// <summary>Four items of a kind each: block of codes, number of the first, grade, first item, least and most, chance out of 1000.</summary>
    private static readonly (int Block, int Number, int Grade, int Item, int Min, int Max, int Probability)[] Quartets =
    [
        (1, 1, 1, 10001101, 3, 25, 1000),
        (1, 5, 2, 10001201, 1, 5, 400),
        (1, 9, 4, 10001301, 1, 5, 100),
        (1, 13, 4, 10001401, 1, 1, 50),
        (2, 1, 3, 10006101, 3, 10, 400),
        (3, 1, 2, 10004101, 3, 10, 100),
    ];

    private static IEnumerable<AssetGachaMeterial> Rows()
    {
        int index = 0;
        foreach (var (block, number, grade, item, min, max, probability) in Quartets)
            for (int i = 0; i < 4; i++)
            {
                int code = Draw + 1000 * block + number + i;
                yield return new(code, code, Draw, 1, grade, index++, defRewardType.Item, item + i, min, max, probability, 0, 0, 0);
            }
    }
}
