/*
 * Prints a row for each explorer stage of the chapters, both ends included, and for each kind of
 * player. The same squad is retrained before each row, and Try plays it once for each seed. A run
 * that throws is printed and left out of the averages, yet it still counts in the number of runs
 * after the slash.
 */
namespace Drumroad.Trial;

/// <summary>Plays every stage of some chapters with teams of several strengths.</summary>
internal static class Road
{
    private static readonly (string Name, float Share, Habits Habits)[] players =
        [("sensible", 1, Habits.Attentive), ("weak", 0.6f, Habits.Attentive), ("careless", 1, Habits.Careless)];

    public static void Walk(int first, int last, int runs)
    {
        using var game = new Playground(runs);
        var squad = new Squad(defKnightJob.Knight, defKnightJob.Berserker, defKnightJob.Sorceress);
        Console.WriteLine("stage  player    attack  asked  won    left  fallen  stars   gold");
        foreach (var stage in AssetManager.Instance.StageList.FindStageList(defMapType.Explorer).Where(s => s._chapterNum >= first && s._chapterNum <= last))
            foreach (var player in players)
            {
                // Training starts again from bare weapons and gear without upgrades, so the "weak"
                // row keeps nothing of the "sensible" one. If a stage asks for 1000, a share of
                // 0.6 stops the growth once the attack reaches 570, given the squad's tolerance of
                // 0.95.
                squad.Train(stage, player.Share);
                var outcomes = Enumerable.Range(1, runs).Select(seed => Try(game, stage, player.Habits, seed)).OfType<Outcome>().ToArray();
                if (outcomes.Length == 0) continue;
                var won = outcomes.Where(o => o.IsWon).ToArray();
                Console.WriteLine(
                    $"{stage._chapterNum,2}-{stage._stageNum}   {player.Name,-9} {squad.Attack,6} {Squad.Recommended(stage),6}  {won.Length}/{runs}  " +
                    $"{Mean(won, o => o.Left),4:0} s  {Mean(outcomes, o => o.Fallen),6:0.0}  " +
                    $"{Mean(won, o => o.Stars),5:0.0}  {Mean(outcomes, o => o.Gold),5:0}");
            }
    }

    /// <summary>
    /// Without a single win there is nothing to average, and 0 is printed instead of an exception.
    /// </summary>
    private static float Mean(IReadOnlyCollection<Outcome> outcomes, Func<Outcome, float> figure) => outcomes.Count == 0 ? 0 : outcomes.Average(figure);

    private static Outcome? Try(Playground game, AssetStageData stage, Habits habits, int seed)
    {
        try
        {
            return StageTrial.Play(game, stage, habits, seed);
        }
        catch (Exception e)
        {
            Console.WriteLine($"{stage._chapterNum}-{stage._stageNum} {e}");
            return null;
        }
    }
}
