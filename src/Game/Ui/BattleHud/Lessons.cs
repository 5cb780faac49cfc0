using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the tutorial explains during a battle: a card with a picture, some with a line to what they talk about.</summary>
internal static class Lessons
{
    private const float Width = 620, Height = 190;
    /// <summary>Over the sky: below, it would hide the knights and what comes at them.</summary>
    private const float Above = 320, BesidePortraits = 46;

    [Template("tutorialImg/tutosub17")]
    private static SceneObject Drag()
    {
        var lesson = Card("lesson_drag", "finger", Above);
        var finger = lesson.Icon("finger", "finger", 0, -420, 130).Object;
        finger.Add(new TweenPosition { From = new(-210, -420, 0), To = new(210, -420, 0), Duration = .9f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        return lesson;
    }

    [Template("tutorialImg/tutosub13")]
    private static SceneObject Stars() => Card("lesson_stars", "star", Above);

    [Template("tutorialImg/tutosub12")]
    private static SceneObject Gold() => WithLine(Card("lesson_gold", "icon_coin", Above));

    [Template("tutorialImg/tutosub14")]
    private static SceneObject Ultimate() => WithLine(Card("lesson_ultimate", "bolt", -60));

    [Template("tutorialImg/tutosub16")]
    private static SceneObject LetGo() => Card("lesson_letgo", "finger", Above);

    [Template("tutorialImg/tutosub15")]
    private static SceneObject Auto() => Card("lesson_auto", "shield", Above);

    private static SceneObject Card(string text, string icon, float y)
    {
        var lesson = Kit.Screen(text);
        var card = lesson.Image("card", "panel", BesidePortraits, y, Width, Height).Object;
        card.Icon("icon", icon, -Width / 2 + 92, 4, 120);
        card.Text("text", text, 74, 4, Width - 210, 33, lines: 3);
        return lesson;
    }

    private static SceneObject WithLine(SceneObject lesson)
    {
        var line = lesson.Image("line", "hud_pointer", 0, 0, 0, 15).Object;
        line.Add<Line>();
        line.SetSibling(0);
        return lesson;
    }
}
