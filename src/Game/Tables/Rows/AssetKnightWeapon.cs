/*
 * Gives the helper its AssetKnightWeapon rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetKnightWeapon_Helper
{
    private static IEnumerable<AssetKnightWeapon> Rows()
    {
        yield break;
    }
}
