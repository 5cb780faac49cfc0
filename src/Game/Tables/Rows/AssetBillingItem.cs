/*
 * Gives the helper its AssetBillingItem rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetBillingItem_Helper
{
    private static IEnumerable<AssetBillingItem> Rows()
    {
        yield break;
    }
}
