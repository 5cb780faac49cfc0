/*
 * Gives the helper its AssetGachaMeterial rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetGachaMeterial_Helper
{
    private static IEnumerable<AssetGachaMeterial> Rows()
    {
        yield break;
    }
}
