/*
 * Gives the helper its AssetQuestEvent rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetQuestEvent_Helper
{
    private static IEnumerable<AssetQuestEvent> Rows()
    {
        yield break;
    }
}
