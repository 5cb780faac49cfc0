/*
 * Flattens a table of seven days by four attributes into 28 arena buff rows.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetArenaBuffdata_Helper
{
    /// <summary>By day from Sunday on: melee, range, gun, magic.</summary>
    private static readonly int[][] Buffs =
    [
        [15, 15, 30, 30],
        [50, 20, 0, -20],
        [-20, 50, 20, 0],
        [0, -20, 50, 20],
        [20, 0, -20, 50],
        [0, 0, 0, 0],
        [30, 30, 15, 15],
    ];

    private static IEnumerable<AssetArenaBuffdata> Rows()
    {
        // The column plus one is the defAttribute number: i = 6 gives id 7, day 1, attribute 3,
        // buff 0.
        for (int i = 0; i < 28; i++) yield return new(i + 1, i / 4, Buffs[i / 4][i % 4], i % 4 + 1, i);
    }
}
