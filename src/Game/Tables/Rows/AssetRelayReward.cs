/*
 * Gives the helper its AssetRelayReward rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetRelayReward_Helper
{
    private static IEnumerable<AssetRelayReward> Rows()
    {
        yield break;
    }
}
