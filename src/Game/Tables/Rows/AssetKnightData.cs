/*
 * Gives the helper its AssetKnightData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetKnightData_Helper
{
    private static IEnumerable<AssetKnightData> Rows()
    {
        yield break;
    }
}
