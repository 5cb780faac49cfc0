/*
 * Gives the helper its AssetShopData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetShopData_Helper
{
    private static IEnumerable<AssetShopData> Rows()
    {
        yield break;
    }
}
