/*
 * Gives the helper its AssetStory rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class AssetStory_Helper
{
    private static IEnumerable<AssetStory> Rows()
    {
        yield break;
    }
}
