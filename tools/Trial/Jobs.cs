using Drumroad.Game.Battle.Team;

namespace Drumroad.Trial;

/// <summary>Compares the jobs: what each does in the same battles, for the attack that it shows.</summary>
internal static class Jobs
{
    private const int Count = defKnightJob.MAX - 1;
    private static readonly (int Chapter, int Stage)[] stages = [(1, 5), (3, 4), (5, 5)];

    /// <summary>Chapters whose masters outlast all that is tried on them.</summary>
    private static readonly int?[] masters = [33, 35, 36, 40];
    private const int Giants = 6, Team = 3;
    /// <summary>Levels of the weapon that bring the second and the last level of the extra attack.</summary>
    private const int EarlyWeapon = 13, LateWeapon = 53;

    /// <summary>Prints what one attack takes from a boss, in multiples of the caster's attack: least, mean and most.</summary>
    public static void Weigh(int casts)
    {
        using var game = new Playground(casts);
        Console.WriteLine($"{"",-12}{"ultimate: master",18}{"giant",18}{"burst 2: master",18}{"giant",18}{"burst 6: master",18}{"giant",18}");
        foreach (int[] jobs in Enumerable.Range(1, Count).Chunk(Team))
        {
            List<float>[][] columns =
            [
                .. Spar(game, jobs, 0, casts, (ring, knight) => ring.Ultimate(knight)),
                .. Spar(game, jobs, EarlyWeapon, casts, (ring, knight) => ring.Burst(knight)),
                .. Spar(game, jobs, LateWeapon, casts, (ring, knight) => ring.Burst(knight)),
            ];
            for (int i = 0; i < jobs.Length; i++)
                Console.WriteLine($"{NameOf(jobs[i]),-12}" + string.Concat(columns.Select(c => $"{$"{c[i].Min():0} {c[i].Average():0.0} {c[i].Max():0}",18}")));
        }
    }

    /// <summary>Prints the damage a second in whole stages.</summary>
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
                    foreach (var knight in squad.Team)
                        damage[knight.GetJobIndex()].Add(outcome.Damage.GetValueOrDefault(knight.GetJobIndex()) / knight.attackUI);
                }
        }
        for (int job = 1; job <= Count; job++) Console.WriteLine($"{NameOf(job),-12}{damage[job].Average(),5:0.00}");
    }

    /// <summary>The figures against masters and against giants, each by the place in the team.</summary>
    private static List<float>[][] Spar(Playground game, int[] jobs, int weaponLevel, int casts, Func<Sparring, stageCharacter, float> attack)
    {
        return [Against(masters), Against(new int?[Giants])];

        List<float>[] Against(int?[] chapters)
        {
            var figures = jobs.Select(_ => new List<float>()).ToArray();
            foreach (int? chapter in chapters)
            {
                var ring = Sparring.Enter(game, jobs, weaponLevel, chapter);
                foreach (var knight in ring.Team)
                    for (int i = 0; i < casts; i++) figures[Array.IndexOf(jobs, knight._job)].Add(attack(ring, knight));
            }
            return figures;
        }
    }

    private static string NameOf(int job) => AssetManager.Instance.KnightList.FindJob(job)!._resName;
}
