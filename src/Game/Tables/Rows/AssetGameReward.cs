/*
 * Gives the helper its AssetGameReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetGameReward_Helper
{
    private static IEnumerable<AssetGameReward> Rows()
    {
        yield break;
    }
}
