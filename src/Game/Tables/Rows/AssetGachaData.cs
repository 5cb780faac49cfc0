/*
 * Gives the helper its AssetGachaData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetGachaData_Helper
{
    private static IEnumerable<AssetGachaData> Rows()
    {
        yield break;
    }
}
