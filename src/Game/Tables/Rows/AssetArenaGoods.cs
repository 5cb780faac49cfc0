/*
 * Gives the helper its AssetArenaGoods rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetArenaGoods_Helper
{
    private static IEnumerable<AssetArenaGoods> Rows()
    {
        yield break;
    }
}
