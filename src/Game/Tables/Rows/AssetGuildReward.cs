/*
 * Gives the helper its AssetGuildReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetGuildReward_Helper
{
    private static IEnumerable<AssetGuildReward> Rows()
    {
        yield break;
    }
}
