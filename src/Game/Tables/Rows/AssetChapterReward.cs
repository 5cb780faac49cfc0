/*
 * Gives the helper its AssetChapterReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetChapterReward_Helper
{
    private static IEnumerable<AssetChapterReward> Rows()
    {
        yield break;
    }
}
