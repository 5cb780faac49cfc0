/*
 * Passes on the equipment rows that EquipmentRows.All supplies.
 */
using Drumroad.Rules.Tables.Rows.Equipment;

namespace Drumroad.Rules.Tables;

public partial class AssetEquipData_Helper
{
    private static IEnumerable<AssetEquipData> Rows() => EquipmentRows.All();
}
