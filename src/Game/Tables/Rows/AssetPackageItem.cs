/*
 * Gives the helper its AssetPackageItem rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetPackageItem_Helper
{
    private static IEnumerable<AssetPackageItem> Rows()
    {
        yield break;
    }
}
