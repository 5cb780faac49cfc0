/*
 * Gives the helper its AssetBuildData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetBuildData_Helper
{
    private static IEnumerable<AssetBuildData> Rows()
    {
        yield break;
    }
}
