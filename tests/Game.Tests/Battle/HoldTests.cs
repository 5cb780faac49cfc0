using Drumroad.Game.App;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Tests.Battle;

/// <summary>Several causes hold one thing: whichever ends frees only its own.</summary>
public sealed class HoldTests : StageFixture
{
    [Fact]
    public void The_slowest_of_all_holds_sets_the_pace_of_time()
    {
        SceneManager.Instance.StartScene(eSceneType.Game);
        Enter();
        var camera = World.FindComponent<Camera_Main>()!;
        Time.Hold(this, BattleMode.LessonPace);
        camera.ZoomCam(true, default, default, null, null, 1, 0.5f);
        Assert.Equal(BattleMode.LessonPace, Time.Scale);
        Pointer.Back();
        Assert.Equal(0, Time.Scale);

        Time.Free(this);
        Run(3);
        Assert.Equal(0, Time.Scale);
        Pointer.Back();
        Assert.Equal(0.5f, Time.Scale, 0.1f);
        Run(2);
        Assert.Equal(1, Time.Scale);

        Time.Hold(this, 0);
        World.LoadScene("Stage");
        World.Step();
        Assert.Equal(1, Time.Scale);
    }
}
