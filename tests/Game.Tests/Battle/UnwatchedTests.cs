/*
 * Looks away for a single step of the intro and expects no pause yet, then an open option screen
 * and a stopped clock once the battle has begun.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Battle;

public sealed class UnwatchedTests : StageFixture
{
    private static bool IsPaused => UI_Control.Instance.IsOpenUI(eGUISetID.OptionInfo);

    [Fact]
    public void A_look_away_during_the_intro_pauses_the_battle_when_it_begins_and_only_once()
    {
        SceneManager.Instance.StartScene(eSceneType.Game);
        Open(GAMEMODE.EXPLORE, AssetManager.Instance.StageList[0]);
        Screen.IsWatched = false;
        World.Step();
        Screen.IsWatched = true;
        Assert.False(IsPaused);

        Run(6);
        Assert.True(IsPaused);
        Assert.Equal(0, Time.Scale);

        // Going back closes the option screen; two more seconds show that the remembered look away
        // does not open it again.
        Pointer.Back();
        Run(2);
        Assert.False(IsPaused);
    }
}
