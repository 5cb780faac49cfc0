/*
 * Generates the rewards for chapter clears, for chapter stars and for knight grades, in that
 * order. For each chapter or grade a function lists the rewards, Set turns them into rows, and
 * Rows numbers them with an index that starts again at 0 for each kind.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetChapterReward_Helper
{
    private const int Clears = 1, Stars = 2, Gift = 3;
    private const int Orb = 10003102, WingStone = 10006105;

    /// <summary>
    /// One entry for each of chapters 41 to 48.
    /// </summary>
    private static readonly int[] WingStonesOfStars = [5, 7, 9, 11, 13, 15, 20, 25];
    private static readonly int[] GoldOfGifts = [1500, 1800, 2100, 2400, 2700, 3000, 3500, 4000, 4500, 5000];
    private static readonly int[] CoinsOfGifts = [6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 20, 25, 50, 50];

    private static IEnumerable<AssetChapterReward> Rows()
    {
        int index = 0;
        for (int c = 1; c <= 64; c++)
            foreach (var row in Set(Clears, c, ForClears(c))) yield return row with { _index = index++ };

        index = 0;
        for (int c = 1; c <= 64; c++)
        {
            // An array is needed so that two rows can change places. The IDs stay with the places,
            // so they still rise in order, while the position column moves along with the reward.
            var rows = Set(Stars, c, ForStars(c)).ToArray();
            // The second chapter hands out its item before its coins.
            if (c == 2) (rows[2], rows[3]) = (rows[3] with { ID = rows[2].ID }, rows[2] with { ID = rows[3].ID });
            foreach (var row in rows) yield return row with { _index = index++ };
        }

        index = 0;
        // Grades stand in the chapter column here. The IDs of grade 14 are shifted by one and
        // begin at 231401.
        for (int grade = 1; grade <= 14; grade++)
            foreach (var row in Set(Gift, grade, OfKnight(grade))) yield return row with { ID = row.ID + (grade == 14 ? 1 : 0), _index = index++ };
    }

    private static IEnumerable<AssetChapterReward> Set(int clearType, int chapter, (int Type, int Code, int Value)[] rewards)
    {
        // Chapter 5 of the clears gives 210500, and its rewards add 0 and 1. Chapters have to stay
        // below 100, or the IDs would run into the next kind.
        int id = 200000 + 10000 * clearType + 100 * chapter;
        return rewards.Select((reward, i) =>
            new AssetChapterReward(id + i, clearType, id, 0, chapter, i, reward.Type, reward.Code, reward.Value));
    }

    /// <summary>
    /// Gold climbs in stretches: 3300 in chapter 4, 3800 in chapter 5, 13200 in chapter 52, then
    /// 11000 again in chapter 53.
    /// </summary>
    private static (int, int, int)[] ForClears(int c) =>
    [
        (Gold, 0, c <= 4 ? 2900 + 100 * c : c <= 52 ? 3800 + 200 * (c - 5) : 11000 + 200 * (c - 53)),
        c <= 40 ? (Cash, 0, 1) : c <= 52 ? (Item, WingStone, 1) : (Clover, 0, 10),
    ];

    /// <summary>
    /// Gold is 49000 in chapter 40, 350000 in 41 and 900000 in 52, then drops to 50000 in 54 and
    /// climbs by 100000 a chapter.
    /// </summary>
    private static (int, int, int)[] ForStars(int c) =>
    [
        (Gold, 0, c <= 40 ? 9000 + 1000 * c : c <= 52 ? 350000 + 50000 * (c - 41) : c == 53 ? 350000 : 50000 + 100000 * (c - 54)),
        (Cash, 0, c <= 40 ? 5 : 20),
        c switch
        {
            <= 32 => (Coin, 0, 40),
            <= 40 => (Coin, 0, 50),
            <= 48 => (Item, WingStone, WingStonesOfStars[c - 41]),
            <= 51 => (FreeGacha, 650001041, 1),
            52 => (FreeGacha, 650001042, 1),
            _ => (FreeGacha, 650001036, 1),
        },
        (Item, Orb, c switch { <= 8 => 3, <= 16 => 5, <= 24 => 7, <= 32 => 10, <= 40 => 15, _ => 30 }),
    ];

    private static (int, int, int)[] OfKnight(int grade) =>
    [
        grade <= 10 ? (Gold, 0, GoldOfGifts[grade - 1]) : (Cash, 0, grade <= 12 ? 1 : 2),
        (Coin, 0, CoinsOfGifts[grade - 1]),
        (Item, Orb, grade switch { <= 5 => 1, <= 10 => 2, 11 => 3, _ => 10 }),
    ];
}
