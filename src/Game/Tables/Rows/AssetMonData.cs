/*
 * Gives the helper its AssetMonData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetMonData_Helper
{
    private static IEnumerable<AssetMonData> Rows()
    {
        yield break;
    }
}
