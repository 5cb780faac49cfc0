/*
 * Gives the helper its AssetFlag rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetFlag_Helper
{
    private static IEnumerable<AssetFlag> Rows()
    {
        yield break;
    }
}
