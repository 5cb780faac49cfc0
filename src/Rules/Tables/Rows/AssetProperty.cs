/*
 * Yields twelve rows from 310000001 up that differ only in their numbers.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetProperty_Helper
{
    private static IEnumerable<AssetProperty> Rows()
    {
        for (var n = 0; n < 12; n++)
            yield return new(310000001 + n, 310000001 + n, n, n + 1, 20, 100, 50, 10, 2);
    }
}
