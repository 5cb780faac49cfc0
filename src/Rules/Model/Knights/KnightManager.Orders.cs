/*
 * Turns a position in a line-up into a knight by way of a list of jobs; JobOrder keeps the lists
 * for defence and raid, and GuildManager gives the one for PvP.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Knights;

// The orders in which the whole roster fights, as jobs.
public sealed partial class KnightManager
{
    /// <summary>
    /// The roster runs strongest first, so jobs 3, 1, 2 there give 2, 1, 3 here and 3, 1, 2 for the
    /// raid until the player arranges them.
    /// </summary>
    private readonly JobOrder defence = new("defenseJobIndex", weakestFirst: true);
    private readonly JobOrder raid = new("raidJobIndex", weakestFirst: false);

    public IReadOnlyList<int> GetDefenceJobIndex() => defence.Of(ltKnightPlayer);
    public IReadOnlyList<int> GetRaidJobIndex() => raid.Of(ltKnightPlayer);
    public void SetDefenceJobIndex(IReadOnlyList<int> jobs) => defence.Set(jobs);
    public void SetRaidJobIndex(IReadOnlyList<int> jobs) => raid.Set(jobs);

    public KnightPlayer? GetDefencePlayer(int position) => At(GetDefenceJobIndex(), position);
    public KnightPlayer? GetRaidPlayer(int position) => At(GetRaidJobIndex(), position);
    public KnightPlayer? GetPvpPlayer(int position) => At(GuildManager.Instance.GetPvpKnightList(), position);

    /// <summary>
    /// Null for a position outside the list, and for a job that no knight in the roster has.
    /// </summary>
    private KnightPlayer? At(IReadOnlyList<int> jobs, int position) => position >= 0 && position < jobs.Count ? FindJob(jobs[position]) : null;
}
