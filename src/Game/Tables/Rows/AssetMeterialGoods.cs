/*
 * Gives the helper its AssetMeterialGoods rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetMeterialGoods_Helper
{
    private static IEnumerable<AssetMeterialGoods> Rows()
    {
        yield break;
    }
}
