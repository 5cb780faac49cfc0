using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>What the dungeons of the day's jobs ask for and bring.</summary>
public static class WeeklyDungeon
{
    public const int ClearsPerReward = 10, RewardDraw = 650001002;
    private const int StagesPerLevel = 6;

    public static bool IsRewardDue => GuildManager.Instance.GetWeeklyClearCount() >= ClearsPerReward;

    public static int RequiredAttack(int level) => StageManager.RecommendedAttack(level * StagesPerLevel);

    /// <summary>The chance in percent that a find is of a grade (0 to 4). Deeper levels have better ones.</summary>
    public static float ChanceOf(int grade, int level)
    {
        var chances = BALANCE.WeeklyEquipGrade;
        if (grade > 0) return (1 + BALANCE.WeeklyEquipGrade_Add * (level - 1)) * (.1f * chances[grade]);
        return Math.Clamp(100 - Enumerable.Range(1, chances.Length - 1).Sum(better => ChanceOf(better, level)), 0, 100);
    }

    /// <summary>One piece, of a grade drawn by these chances.</summary>
    public static List<CRewardData> Draw(AssetStageData stage, int level)
    {
        var rows = AssetManager.Instance.GameReward.FindRewardList(stage._rewardCode);
        int grade = rows.Count - 1;
        for (float roll = Chance.Range(0f, 100); grade > 0 && (roll -= ChanceOf(grade, level)) >= 0;) grade--;
        return [.. rows.Skip(grade).Take(1).Select(GuildManager.GetConfirmedRewardData)];
    }

    /// <summary>A draw for ten wins.</summary>
    public static bool ClaimReward()
    {
        if (!IsRewardDue || !RewardManager.Instance.Create(defRewardType.FreeGacha, RewardDraw, 1, defRewardPacket.RepeatWeeklyMode)) return false;
        GuildManager.Instance.AddWeeklyClearCount(-ClearsPerReward);
        return true;
    }
}
