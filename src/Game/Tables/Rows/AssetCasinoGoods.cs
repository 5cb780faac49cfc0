/*
 * Gives the helper its AssetCasinoGoods rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetCasinoGoods_Helper
{
    private static IEnumerable<AssetCasinoGoods> Rows()
    {
        yield break;
    }
}
