/*
 * Trains one squad afresh for each level, then lets both players try both quests, which makes four
 * rows a level. Each row replays the seeds from 1 to the number of runs, so the rows of a level
 * meet the same seeds. The game and the squad are shared by the whole table.
 */
namespace Drumroad.Trial;

/// <summary>Plays the two quests in which something is guarded, idly and attentively, with a team that suits their level.</summary>
internal static class Quests
{
    /// <summary>
    /// Stage number inside the chapter whose number equals the quest's level; the squad is trained
    /// to what that stage recommends.
    /// </summary>
    private const int FairStage = 3;
    private static readonly (string Name, int Mode, int Stage)[] quests =
        [("escort", GAMEMODE.ESCORT, 110020201), ("transport", GAMEMODE.TRANSPORT, 110020301)];
    private static readonly (string Name, Habits Habits)[] players = [("idle", Habits.Idle), ("attentive", Habits.Attentive)];

    public static void Compare(IEnumerable<int> levels, int runs)
    {
        using var game = new Playground(runs);
        var squad = new Squad(defKnightJob.Knight, defKnightJob.Berserker, defKnightJob.Sorceress);
        var stages = AssetManager.Instance.StageList;
        Console.WriteLine("quest      level  player      won  charge lost  charge left  fallen");
        foreach (int level in levels)
        {
            // A quest's monsters are those at the end of the chapter of its level.
            squad.Train(stages.FindStage(level, FairStage)!, 1);
            foreach (var quest in quests)
                foreach (var player in players)
                {
                    // The array keeps the battles from being fought again for each of the four
                    // figures below. At least one run is needed, as an average of nothing throws.
                    var outcomes = Enumerable.Range(1, runs).Select(seed =>
                    {
                        DailyDungeonManager.Instance.FindIndex(0)!.m_Data.m_Level = level;
                        return StageTrial.Play(game, stages.FindCode(quest.Stage)!, player.Habits, seed, quest.Mode);
                    }).ToArray();
                    Console.WriteLine(
                        $"{quest.Name,-10} {level,5}  {player.Name,-9} {outcomes.Count(o => o.IsWon),3}/{runs} {outcomes.Count(o => o.Charge <= 0),9}/{runs} " +
                        $"{outcomes.Average(o => o.Charge),12:P0} {outcomes.Average(o => o.Fallen),7:0.0}");
                }
        }
    }
}
