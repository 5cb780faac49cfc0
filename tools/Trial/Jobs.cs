using Drumroad.Game.Tables;

namespace Drumroad.Trial;

/// <summary>Compares the jobs: what each does in the same battles, for the attack that it shows.</summary>
internal static class Jobs
{
    private const int Count = defKnightJob.MAX - 1;
    private static readonly (int Chapter, int Stage)[] stages = [(1, 5), (3, 4), (5, 5)];

    public static void Compare(int runs)
    {
        using var game = new Playground(runs);
        var damage = Enumerable.Range(0, Count + 1).Select(_ => new List<float>()).ToArray();
        for (int first = 1; first <= Count; first++)
        {
            int[] jobs = [first, first % Count + 1, (first + 4) % Count + 1];
            foreach (var (chapter, number) in stages)
                for (int seed = 1; seed <= runs; seed++)
                {
                    // A new player each time: some jobs rush through roads that they have won.
                    var squad = new Squad(jobs);
                    var stage = AssetManager.Instance.StageList.FindStage(chapter, number)!;
                    squad.Train(stage, 1);
                    var outcome = StageTrial.Play(game, stage, Habits.Attentive, seed);
                    foreach (var knight in squad.Team) damage[knight.GetJobIndex()].Add(outcome.Damage.GetValueOrDefault(knight.GetJobIndex()) / knight.attackUI);
                }
        }
        for (int job = 1; job <= Count; job++) Console.WriteLine($"{AssetManager.Instance.KnightList.FindJob(job)!._resName,-12}{damage[job].Average(),5:0.00}");
    }
}
