/*
 * Generates the prizes of the three clan boxes, pairing each prize with the rate at the same
 * position.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetClanBoxReward_Helper
{
    /// <summary>
    /// Shared by all boxes, so each box needs six prizes in this order. The rates add up to 19200,
    /// not to 10000.
    /// </summary>
    private static readonly int[] Rates = [10000, 5000, 2500, 700, 700, 300];

    private static readonly (int Type, int Code, int Count)[][] Boxes =
    [
        [(Gold, 0, 25000), (Gold, 0, 50000), (Gold, 0, 75000), (Gold, 0, 250000), (Heart, 0, 60), (FreeGacha, 650001040, 1)],
        [(Coin, 0, 50), (Coin, 0, 125), (Coin, 0, 200), (Coin, 0, 500), (Heart, 0, 180), (FreeGacha, 650001041, 1)],
        [(Cash, 0, 5), (Cash, 0, 10), (Cash, 0, 15), (Cash, 0, 20), (Heart, 0, 250), (FreeGacha, 650001046, 1)],
    ];

    private static IEnumerable<AssetClanBoxReward> Rows()
    {
        for (int box = 1; box <= Boxes.Length; box++)
            for (int i = 0; i < Rates.Length; i++)
            {
                var (type, prize, count) = Boxes[box - 1][i];
                // The last prize of box 2 gets 710002005; the factor leaves room for 1000 prizes
                // per box.
                int code = ObjectDefine.eCode.ClanBoxReward + 1000 * box + i;
                yield return new(code, code, 0, box, Rates[i], type, prize, count);
            }
    }
}
