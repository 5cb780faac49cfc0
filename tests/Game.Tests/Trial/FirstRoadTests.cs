using Drumroad.Trial;

namespace Drumroad.Game.Tests.Trial;

public sealed class FirstRoadTests
{
    /// <summary>Three who have just begun win the first stage in good time, and get to what it brought.</summary>
    [Fact]
    public void Beginners_win_the_first_stage()
    {
        using var game = new Playground(1);
        _ = new Squad(defKnightJob.Knight, defKnightJob.Berserker, defKnightJob.Sorceress);
        var stage = AssetManager.Instance.StageList.FindStage(1, 1)!;
        var outcome = StageTrial.Play(game, stage, Habits.Attentive, 1);
        Assert.True(outcome.IsWon);
        Assert.InRange(outcome.Left, 20, 45);
        Assert.True(outcome.Gold > 0);
        Assert.Equal(1, ScoreManager.Instance.GetClearCount(stage.ID));
    }
}
