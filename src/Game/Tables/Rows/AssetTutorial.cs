/*
 * Gives the helper its AssetTutorial rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetTutorial_Helper
{
    private static IEnumerable<AssetTutorial> Rows()
    {
        yield break;
    }
}
