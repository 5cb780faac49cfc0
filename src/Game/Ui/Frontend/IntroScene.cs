/*
 * Builds the opening scene in steps: it waits for the stage's models and skies, then sets up the
 * world, and over it the bars, the curtain, the story's text and the skip button. The stage must
 * come after the waiting, because it builds its objects as soon as it wakes.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

public static class IntroScene
{
    private const float BarHeight = 210;

    [Scene("Intro")]
    private static IEnumerable<float> Build()
    {
        var ready = IntroStage.Prepare();
        while (!ready.IsCompleted) yield return 0.2f;
        // The task is already done, so this does not block; it throws here if the preparing
        // failed.
        ready.GetAwaiter().GetResult();

        // Not awaited: the work goes on beside the tale.
        if (Window.IsRunning) FirstHour.Prepare().Logged("What a new player will see next");
        new SceneObject("world").Add<IntroStage>();
        var ui = UiRoot.Build();
        var screen = Kit.Screen("screen");
        screen.SetParent(ui, keepWorldPose: false);
        screen.Tag = "ui";
        var ink = Colour.Rgb(0x1c1024);
        // Half the canvas less half the bar is the bar's middle, so its outer edge meets the
        // canvas's edge.
        screen.Image("bg_h", "solid", 0, (Canvas.LeastHeight - BarHeight) / 2, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0).Pin(0, 1);
        screen.Image("bg_b", "solid", 0, (BarHeight - Canvas.LeastHeight) / 2, Canvas.LeastWidth, BarHeight).Tint(ink).Grow(1, 0).Pin(0, -1);
        screen.Image("curtain", "solid", 0, 0, Canvas.LeastWidth, Canvas.LeastHeight).Tint(ink).Grow(1, 1);
        screen.Text("txt_story", "", 0, -530, 600, 34, Ink.White, lines: 2).Pin(0, -1);
        screen.Button("bt_skip", "story_skip", 280, 575, 200, 70, Tone.Grey).Pin(1, 1);
        screen.Add<UI_Intro>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find("BGM/bgm_title"));
        yield return 1;
    }
}
