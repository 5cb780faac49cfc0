/*
 * Computes sixty skill rows, five grades for each of twelve jobs: n = 7 gives job 2, grade 3.
 */
namespace Drumroad.Rules.Tables;

public partial class KnightSkillData_Helper
{
    private static IEnumerable<KnightSkillData> Rows()
    {
        for (var n = 0; n < 60; n++)
        {
            var (job, grade) = (n / 5 + 1, n % 5 + 1);
            yield return new(n + 1, 60000001 + n, n, job, grade, "", 30, 1, 10, 1.3f, 1000 * grade, 1.2f);
        }
    }
}
