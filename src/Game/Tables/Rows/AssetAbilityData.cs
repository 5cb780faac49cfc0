/*
 * Gives the helper its AssetAbilityData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetAbilityData_Helper
{
    private static IEnumerable<AssetAbilityData> Rows()
    {
        yield break;
    }
}
