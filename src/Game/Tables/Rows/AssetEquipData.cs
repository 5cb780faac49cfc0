/*
 * Gives the helper its AssetEquipData rows by passing on EquipmentRows.All.
 */
using Drumroad.Game.Tables.Rows.Equipment;

namespace Drumroad.Game.Tables;

public partial class AssetEquipData_Helper
{
    private static IEnumerable<AssetEquipData> Rows() => EquipmentRows.All();
}
