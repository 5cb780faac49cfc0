/*
 * Gives the helper its AssetStageData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetStageData_Helper
{
    private static IEnumerable<AssetStageData> Rows()
    {
        yield break;
    }
}
