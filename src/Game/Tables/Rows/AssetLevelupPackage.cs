/*
 * Gives the helper its AssetLevelupPackage rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetLevelupPackage_Helper
{
    private static IEnumerable<AssetLevelupPackage> Rows()
    {
        yield break;
    }
}
