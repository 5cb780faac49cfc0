/*
 * Lists a cycle of 28 daily rewards, one row for each day. Kinds 20 and 99 name an item code, the
 * others leave it 0. Where vip is not 0, it never falls from one such day to the next, going from
 * 1 up to 10.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetTodayReward_Helper
{
    private static IEnumerable<AssetTodayReward> Rows() =>
    [
        Row(1, 1, 0, 10000, 0),
        Row(2, 9, 0, 18, 1),
        Row(3, 20, 10003102, 2, 0),
        Row(4, 2, 0, 5, 2),
        Row(5, 3, 0, 100, 0),
        Row(6, 9, 0, 20, 0),
        Row(7, 99, 650001036, 1, 3),
        Row(8, 1, 0, 25000, 3),
        Row(9, 9, 0, 20, 0),
        Row(10, 20, 10003102, 4, 0),
        Row(11, 2, 0, 6, 4),
        Row(12, 3, 0, 150, 0),
        Row(13, 9, 0, 22, 0),
        Row(14, 99, 650001036, 1, 5),
        Row(15, 20, 10003103, 2, 5),
        Row(16, 9, 0, 22, 0),
        Row(17, 20, 10003102, 6, 0),
        Row(18, 2, 0, 7, 6),
        Row(19, 3, 0, 200, 0),
        Row(20, 9, 0, 24, 7),
        Row(21, 99, 650001036, 1, 8),
        Row(22, 20, 10003103, 3, 8),
        Row(23, 9, 0, 24, 0),
        Row(24, 20, 10003102, 8, 9),
        Row(25, 2, 0, 8, 9),
        Row(26, 3, 0, 250, 0),
        Row(27, 9, 0, 26, 0),
        Row(28, 99, 650001036, 2, 10),
    ];

    /// <summary>
    /// Day 1 gets code 370000001 and index 0, so the index is always one behind the day.
    /// </summary>
    private static AssetTodayReward Row(int day, int kind, int reward, int count, int vip) =>
        new(370000000 + day, 370000000 + day, day - 1, day, kind, reward, count, vip);
}
