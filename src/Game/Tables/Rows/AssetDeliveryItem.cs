/*
 * Gives the helper its AssetDeliveryItem rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetDeliveryItem_Helper
{
    private static IEnumerable<AssetDeliveryItem> Rows()
    {
        yield break;
    }
}
