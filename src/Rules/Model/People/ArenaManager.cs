/*
 * Draws a ladder of made-up teams at the first request and again once the date differs from that
 * of the last draw; in between, a step keeps its opponent. The ladder is held in memory only.
 */
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.People;

/// <summary>The ladder of the arena: an opponent a step, others each day.</summary>
public sealed class ArenaManager : Singleton<ArenaManager>
{
    private const int RanksPerStep = 100;

    private ArenaPlayerData[] ladder = [];
    private DateTime day;

    /// <summary>Who stands on a step, counted from 1.</summary>
    public ArenaPlayerData? GetArenaPlayer(int arenaIndex)
    {
        if (day != NetTimeUtil.Now.Date) Draw();
        return ladder.ElementAtOrDefault(arenaIndex - 1);
    }

    private void Draw()
    {
        day = NetTimeUtil.Now.Date;
        HashSet<string?> names = [];
        ladder = [.. Enumerable.Range(1, BALANCE.ARENA_ENEMY_COUNT).Select(step =>
        {
            var team = new EnemyKnightList();
            // Repeats until the leader's name is new to this ladder.
            do
            {
                team.Clear();
                team.AddRandom(KnightManager.TeamSize, step - 1);
            }
            while (!names.Add(team.m_FriendData?.strNickName));
            // With ten steps, step 1 ranks within 901 to 1000 and step 10 within 1 to 100; the
            // bands never overlap.
            int worst = RanksPerStep * (BALANCE.ARENA_ENEMY_COUNT - step + 1);
            return new ArenaPlayerData(step, worst - Chance.Range(0, RanksPerStep), team);
        })];
    }
}
