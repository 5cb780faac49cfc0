using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Runs;

/// <summary>Who goes into the dungeon of the day: the knight of its job leads, and two others follow.</summary>
public static class WeeklyTeam
{
    private static KnightManager Roster => KnightManager.Instance;

    public static KnightPlayer? Leader => Roster.GetWeeklyTeamPlayer(0);
    public static IEnumerable<KnightPlayer> Members => Enumerable.Range(0, KnightManager.TeamSize).Select(Roster.GetWeeklyTeamPlayer).OfType<KnightPlayer>();
    public static bool IsComplete => Members.Count() == KnightManager.TeamSize;

    /// <summary>Nobody leads while the knight of the job is away, or has not joined.</summary>
    public static void SetLeader(int job) => Roster.SetWeeklyTeamPlayer(0, Roster.AtHome.FirstOrDefault(knight => knight.GetJobIndex() == job));

    /// <summary>Gives a follower's place to a knight, or frees it when the knight has it already.</summary>
    public static bool Choose(int slot, KnightPlayer knight)
    {
        if (knight.GetEnterRaid()) return Refusal.Because("noticeMsg_1");
        if (slot == 0 || knight == Leader) return Refusal.Because("error_fixedKnight");
        Roster.SetWeeklyTeamPlayer(slot, knight == Roster.GetWeeklyTeamPlayer(slot) ? null : knight);
        return true;
    }

    /// <summary>The strongest who are at home follow.</summary>
    public static void Fill()
    {
        int slot = 1;
        foreach (var knight in Roster.AtHome.Where(knight => knight != Leader).Take(KnightManager.TeamSize - 1).ToArray())
            Roster.SetWeeklyTeamPlayer(slot++, knight);
    }

    public static bool SetOut(AssetStageData? dungeon)
    {
        if (GuildManager.Instance.GetWeeklyCount() <= 0) return Refusal.Because("errorMsg_018");
        if (!IsComplete) return Refusal.Because("errorMsg_014");
        return StageManager.Instance.SetStageMode(GAMEMODE.WEEKLY, dungeon);
    }
}
