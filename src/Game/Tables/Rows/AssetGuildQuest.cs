/*
 * Gives the helper its AssetGuildQuest rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetGuildQuest_Helper
{
    private static IEnumerable<AssetGuildQuest> Rows()
    {
        yield break;
    }
}
