/*
 * Gives the helper its AssetArenaBuffdata rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetArenaBuffdata_Helper
{
    private static IEnumerable<AssetArenaBuffdata> Rows()
    {
        yield break;
    }
}
