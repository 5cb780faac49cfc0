/*
 * Gives the helper its AssetProperty rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetProperty_Helper
{
    private static IEnumerable<AssetProperty> Rows()
    {
        yield break;
    }
}
