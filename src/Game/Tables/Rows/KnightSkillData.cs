/*
 * Gives the helper its KnightSkillData rows: an empty sequence, never null.
 */
namespace Drumroad.Game.Tables;

public partial class KnightSkillData_Helper
{
    private static IEnumerable<KnightSkillData> Rows()
    {
        yield break;
    }
}
