/*
 * Builds three packages that pay gems as levels are reached. Package spreads each over evenly
 * spaced levels.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetLevelupPackage_Helper
{
    // The last step of a package pays double.
    private static IEnumerable<AssetLevelupPackage> Rows() =>
    [
        .. Package(1, firstRow: 1, steps: 10, level: 4, levelStep: 4, gems: 150),
        .. Package(2, firstRow: 11, steps: 8, level: 45, levelStep: 5, gems: 320),
        .. Package(3, firstRow: 19, steps: 10, level: 82, levelStep: 2, gems: 500),
    ];

    /// <summary>
    /// firstRow must follow the previous package's last row, or ids collide. Package 1 covers
    /// levels 4 to 40, paying 150 nine times, then 300.
    /// </summary>
    private static IEnumerable<AssetLevelupPackage> Package(int number, int firstRow, int steps, int level, int levelStep, int gems)
    {
        for (var step = 0; step < steps; step++)
            yield return new(firstRow + step, 730000000 + firstRow + step, step, 3000001 + number, number, level + levelStep * step,
                defRewardType.Cash, 0, step == steps - 1 ? 2 * gems : gems);
    }
}
