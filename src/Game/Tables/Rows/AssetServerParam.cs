/*
 * Gives the helper its AssetServerParam rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetServerParam_Helper
{
    private static IEnumerable<AssetServerParam> Rows()
    {
        yield break;
    }
}
