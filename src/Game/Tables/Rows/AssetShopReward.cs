/*
 * Gives the helper its AssetShopReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetShopReward_Helper
{
    private static IEnumerable<AssetShopReward> Rows()
    {
        yield break;
    }
}
