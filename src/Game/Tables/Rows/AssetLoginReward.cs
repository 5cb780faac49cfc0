/*
 * Gives the helper its AssetLoginReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetLoginReward_Helper
{
    private static IEnumerable<AssetLoginReward> Rows()
    {
        yield break;
    }
}
