/*
 * Lists the rewards of seven login days; Row derives id, code and zero-based index from the day.
 * Rewards are codes from the item and gacha tables, or 0.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetLoginReward_Helper
{
    private static IEnumerable<AssetLoginReward> Rows() =>
    [
        Row(1, 2, 0, 180),
        Row(2, 1, 0, 3000000),
        Row(3, 20, 10011001, 50),
        Row(4, 9, 0, 1000),
        Row(5, 99, 650001003, 1),
        Row(6, 99, 650001004, 1),
        Row(7, 20, 10009105, 100),
    ];

    private static AssetLoginReward Row(int day, int kind, int reward, int count) =>
        new(370000000 + day, 370000000 + day, day - 1, day, kind, reward, count, 0);
}
