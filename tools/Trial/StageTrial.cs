using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;

namespace Drumroad.Trial;

/// <summary>How a battle went.</summary>
/// <param name="Left">Seconds left on the stage's clock.</param>
/// <param name="Damage">By job, a second.</param>
public sealed record Outcome(bool IsWon, float Left, int Fallen, int Stars, int Gold, IReadOnlyDictionary<int, float> Damage);

/// <summary>Plays a stage from the choice on the map to the scene of results.</summary>
public static class StageTrial
{
    /// <summary>No stage lasts longer, all shows included.</summary>
    private const float Endless = 400;

    public static Outcome Play(Playground game, AssetStageData stage, Habits habits, int seed)
    {
        GuildManager.Instance.SetHeartAllMax();
        if (!StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, stage)) throw new InvalidOperationException($"Stage {stage.ID} does not begin.");
        game.FinishLoading();
        Chance.Seed(seed);

        var knights = Playground.World.FindTag<Cha_Control>("Player")!;
        var hand = new Hand(Playground.World, knights, habits);
        var run = StageManager.Instance.GetPlayData();
        double begun = Time.Now, ended = 0;
        while (run.isStartGame)
        {
            hand.Step();
            game.Step();
            if (!knights.stageFinish) ended = Time.Now;
            if (Time.Now - begun > Endless) throw new TimeoutException($"Stage {stage.ID} does not end.");
        }
        float seconds = (float)(ended - begun);
        string[] left = Playground.World.FindTag("ui")!.FindDeep("num_countDown")!.GetComponent<Label>()!.Text.Split(':');
        var damage = StageManager.Instance.history.GroupBy(h => h._job).ToDictionary(g => g.Key, g => g.Sum(h => (float)h._damage) / seconds);
        var outcome = new Outcome(run.IsClear(), int.Parse(left[0]) * 60 + int.Parse(left[1]), knights.cha.Count(k => !k._life), run.GetStarCount(), run.GetGoldCount(), damage);
        game.FinishLoading();
        return outcome;
    }
}
