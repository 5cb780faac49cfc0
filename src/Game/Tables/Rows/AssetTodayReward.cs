/*
 * Gives the helper its AssetTodayReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetTodayReward_Helper
{
    private static IEnumerable<AssetTodayReward> Rows()
    {
        yield break;
    }
}
