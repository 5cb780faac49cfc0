using Drumroad.Game.Battle.Team;

namespace Drumroad.Trial;

/// <summary>How a battle went.</summary>
/// <param name="Left">Seconds left on the stage's clock.</param>
/// <param name="Damage">By job, a second.</param>
/// <param name="Charge">What is left of the dealer's or the cart's hit points, as a share.</param>
public sealed record Outcome(bool IsWon, float Left, int Fallen, int Stars, int Gold, IReadOnlyDictionary<int, float> Damage, float Charge);

/// <summary>Plays a stage from the choice on the map to the scene of results.</summary>
public static class StageTrial
{
    /// <summary>No stage lasts longer, all shows included.</summary>
    private const float Endless = 400;

    public static Outcome Play(Playground game, AssetStageData stage, Habits habits, int seed, int mode = GAMEMODE.EXPLORE)
    {
        GuildManager.Instance.SetHeartAllMax();
        if (!StageManager.Instance.SetStageMode(mode, stage)) throw new InvalidOperationException($"Stage {stage.ID} does not begin.");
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
        var referee = knights.Referee;
        var damage = StageManager.Instance.history.GroupBy(h => h._job).ToDictionary(g => g.Key, g => g.Sum(h => (float)h._damage) / seconds);
        var outcome = new Outcome(
            run.IsClear(), referee.Clock.TimeLeft, knights.cha.Count(k => !k._life), run.GetStarCount(), run.GetGoldCount(), damage, referee.Charge.Health);
        game.FinishLoading();
        return outcome;
    }
}
