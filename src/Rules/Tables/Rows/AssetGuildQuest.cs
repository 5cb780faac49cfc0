namespace Drumroad.Rules.Tables;

public partial class AssetGuildQuest_Helper
{
    /// <summary>For each of the five knight grades: six knight levels, five upgrade levels, then the twelve jobs.</summary>
    private static IEnumerable<AssetGuildQuest> Rows()
    {
        for (int i = 0; i < 115; i++)
        {
            int step = i % 23;
            int level = step < 6 ? 5 * (step + 1) : 0, upgrade = step is >= 6 and < 11 ? step - 5 : 0, job = step >= 11 ? step - 10 : 0;
            yield return new(i + 1, ObjectDefine.eCode.GuildQuest + i, i, i + 1, i / 23 + 1, 1, level, job, upgrade, -1);
        }
    }
}
