/*
 * Gives the helper its AssetItemData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetItemData_Helper
{
    private static IEnumerable<AssetItemData> Rows()
    {
        yield break;
    }
}
