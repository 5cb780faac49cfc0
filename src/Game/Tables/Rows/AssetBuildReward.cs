/*
 * Gives the helper its AssetBuildReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetBuildReward_Helper
{
    private static IEnumerable<AssetBuildReward> Rows()
    {
        yield break;
    }
}
