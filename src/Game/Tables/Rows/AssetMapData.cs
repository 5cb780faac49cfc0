/*
 * Gives the helper its AssetMapData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetMapData_Helper
{
    private static IEnumerable<AssetMapData> Rows()
    {
        yield break;
    }
}
