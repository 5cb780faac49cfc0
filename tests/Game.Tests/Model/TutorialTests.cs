/*
 * Checks how the tutorial moves on: one test goes from the first fight into town and through a
 * reload, the other follows the story steps, which GetStoryIndex reports while TownStep stays
 * None. Both work on the process-wide Tutorial.Instance.
 */
namespace Drumroad.Game.Tests.Model;

public class TutorialTests : NewPlayer
{
    private static Tutorial Lessons => Tutorial.Instance;

    [Fact]
    public void Who_leaves_the_first_fight_goes_on_with_the_first_lesson_in_town()
    {
        Lessons.CheckTutorial();
        Assert.Equal((TutorialStep.Steer, TutorialStep.None), (Lessons.BattleStep, Lessons.TownStep));
        Lessons.LeaveFirstFight();
        Assert.Equal((TutorialStep.None, TutorialStep.Hire), (Lessons.BattleStep, Lessons.TownStep));
        KnightOf(defKnightJob.Berserker);
        // Finishing SetOut while Hire is the current step must not skip it: once Hire ends,
        // TownStep is still SetOut.
        Lessons.Finish(TutorialStep.SetOut);
        Lessons.Finish(TutorialStep.Hire);
        Assert.Equal(TutorialStep.SetOut, Lessons.TownStep);
        Reload();
        Assert.Equal((TutorialStep.SetOut, 0b11), (Lessons.TownStep, Lessons.FinishedSteps));
    }

    [Fact]
    public void A_story_is_a_step_but_no_lesson()
    {
        BeginLesson(TutorialStep.HearLullaby);
        Assert.Equal((TutorialStep.None, TutorialStep.HearLullaby), (Lessons.TownStep, Lessons.GetStoryIndex()));
        Lessons.FinishStory();
        Assert.Equal(TutorialStep.None, Lessons.GetStoryIndex());
        GuildManager.Instance.SetLevel(19);
        Lessons.CheckTutorial();
        Assert.Equal(TutorialStep.SetOutAgain, Lessons.GetStoryIndex());
    }
}
