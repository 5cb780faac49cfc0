/*
 * Builds the line-up for each kind of battle by asking a manager for the knight at each index.
 * Lists built by First are lazy: the knights are looked up when the list is walked, and again at
 * each further walk. OnTrial makes an array instead, because it empties its source.
 */
namespace Drumroad.Game.Battle.Modes;

/// <summary>Where the knights of a battle come from, in the order in which they fight. An empty place is null.</summary>
internal static class Teams
{
    private const int TrialGrade = 5, TrialWeapon = 59;
    private const int DrawnRivals = 3, DrawnRivalLevel = 10;

    private static KnightManager Roster => KnightManager.Instance;

    public static IEnumerable<KnightPlayer?> Chosen() => First(KnightManager.TeamSize, Roster.GetGameTeamPlayer);
    public static IEnumerable<KnightPlayer?> OfTheWeek() => First(KnightManager.TeamSize, Roster.GetWeeklyTeamPlayer);
    public static IEnumerable<KnightPlayer?> Rider() => [Roster.GetMainKnight()];
    /// <summary>
    /// The bound is the roster's count, not TeamSize, so GetPvpPlayer has to accept each index
    /// below it.
    /// </summary>
    public static IEnumerable<KnightPlayer?> ForTheDuel() => First(Roster.GetCount(), Roster.GetPvpPlayer);
    public static IEnumerable<KnightPlayer?> ForTheDefence() => First(Roster.GetCount(), Roster.GetDefencePlayer);
    public static IEnumerable<KnightPlayer?> ForTheRaid() => First(Roster.GetCount(), Roster.GetRaidPlayer);

    public static IEnumerable<KnightPlayer?> OfTheStage() => StageManager.Instance.m_selectStageAsset is { } stage
        ? [Roster.FindJob(stage._jobType1), Roster.FindJob(stage._jobType2), Roster.FindJob(stage._jobType3)]
        : [];

    /// <summary>Knights lent for this one run, at their best.</summary>
    public static IEnumerable<KnightPlayer?> OnTrial(int count)
    {
        // Copied before the roster is cleared; a lazy list would look the knights up only
        // afterwards, when the caller walks it.
        KnightPlayer?[] lent = [.. First(count, Roster.GetTempKnightPlayer)];
        foreach (var knight in lent) knight?.SetDefaultKnight(TrialGrade, TrialWeapon);
        Roster.ClearTempKnightPlayer();
        return lent;
    }

    public static IEnumerable<KnightPlayer?> Duellists()
    {
        var duel = PvpManager.Instance;
        // Rivals already there are kept. Otherwise a team is drawn first, so that the count read
        // below includes it.
        if (duel.enemyKnight.GetCount() == 0) duel.NewTeamEnemy(DrawnRivals, DrawnRivalLevel);
        return First(duel.enemyKnight.GetCount(), duel.enemyKnight.GetPvpPlayer);
    }

    public static IEnumerable<KnightPlayer?> OfTheArena() =>
        ArenaManager.Instance.GetArenaPlayer(GuildManager.Instance.GetData().arenaIndex) is { } rival ? First(rival.GetKnightCount(), rival.GetPvpPlayer) : [];

    /// <summary>
    /// Nulls are kept so that a knight's place equals its index: with the second place empty, the
    /// third knight stays at index 2.
    /// </summary>
    private static IEnumerable<KnightPlayer?> First(int count, Func<int, KnightPlayer?> at) => Enumerable.Range(0, count).Select(at);
}
