/*
 * Gives the helper its AssetClanBoxReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetClanBoxReward_Helper
{
    private static IEnumerable<AssetClanBoxReward> Rows()
    {
        yield break;
    }
}
