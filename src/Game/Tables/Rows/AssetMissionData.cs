/*
 * Gives the helper its AssetMissionData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetMissionData_Helper
{
    private static IEnumerable<AssetMissionData> Rows()
    {
        yield break;
    }
}
