namespace Drumroad.Game.Tables;

public partial class AssetEquipData_Helper
{
    private static IEnumerable<AssetEquipData> Rows()
    {
        yield break;
    }
}
