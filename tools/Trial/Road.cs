using Drumroad.Engine;
using Drumroad.Game.Tables;

namespace Drumroad.Trial;

/// <summary>Walks the road stage by stage. Who loses goes back a stage for gold and tries again.</summary>
internal static class Road
{
    private const int StagesOfChapter = 6, MostTries = 12;
    private const float WeakShare = 0.6f;

    public static void Walk(int chapters, int seed)
    {
        using var game = new Playground(seed);
        var career = new Career();
        AssetStageData? before = null;
        for (int chapter = 1; chapter <= chapters; chapter++)
            for (int number = 1; number <= StagesOfChapter; number++)
            {
                var stage = AssetManager.Instance.StageList.FindStage(chapter, number)!;
                using (career.At(WeakShare)) Tell(stage, "weak", career, Try(game, stage, Habits.Careless, seed));
                for (int tries = 1; ; tries++)
                {
                    var outcome = Try(game, stage, Habits.Attentive, seed + tries);
                    Tell(stage, "try " + tries, career, outcome);
                    career.Grow();
                    if (outcome?.IsWon == true) break;
                    if (tries == MostTries) return;
                    if (before is not null) Try(game, before, Habits.Attentive, seed + tries);
                    career.Grow();
                }
                before = stage;
            }
    }

    private static Outcome? Try(Playground game, AssetStageData stage, Habits habits, int seed)
    {
        try
        {
            return StageTrial.Play(game, stage, habits, seed);
        }
        catch (Exception e)
        {
            Console.WriteLine(e);
            return null;
        }
    }

    private static void Tell(AssetStageData stage, string who, Career career, Outcome? outcome) =>
        Console.WriteLine($"{stage._chapterNum}-{stage._stageNum} {who,-6} levels {string.Join('/', career.Team.Select(k => k.level)),-9} attack {career.Team.Sum(k => k.attackUI),4}  {outcome}  {(outcome is null ? "" : string.Join(' ', outcome.Damage.Select(d => $"{d.Key}:{d.Value:0}")))}");
}
