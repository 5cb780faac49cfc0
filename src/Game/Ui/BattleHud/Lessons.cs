/*
 * Builds the tutorial's cards as templates, each found by the path in its attribute. Card makes a
 * fresh screen with a panel, an icon and a text, and hands back the screen rather than the panel,
 * so that a lesson can hang more beside the card: Drag adds a moving finger, Gold a line.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the tutorial explains during a battle: a card with a picture, one with a line to what it talks about.</summary>
internal static class Lessons
{
    public const float Width = 560;
    /// <summary>On the empty road behind the knights.</summary>
    private const float Height = 156, Foot = -540;
    private const float FingerY = -410;

    [Template("tutorialImg/tutosub17")]
    private static SceneObject Drag()
    {
        var lesson = Card("lesson_drag", "finger");
        // The card reaches up to -540 + 156 / 2 = -462, so a hand at -410 has its middle above the
        // text that explains it.
        Templates.Create("UI/mark_drag", lesson.Node("hand", 0, FingerY).Pin(0, -1));
        return lesson;
    }

    [Template("tutorialImg/tutosub13")]
    private static SceneObject Stars() => Card("lesson_stars", "star");

    [Template("tutorialImg/tutosub12")]
    private static SceneObject Gold() => WithLine(Card("lesson_gold", "icon_coin"));

    [Template("tutorialImg/tutosub14")]
    private static SceneObject Ultimate() => Card("lesson_ultimate", "bolt");

    [Template("tutorialImg/tutosub16")]
    private static SceneObject LetGo() => Card("lesson_letgo", "finger");

    [Template("tutorialImg/tutosub15")]
    private static SceneObject Auto() => Card("lesson_auto", "shield");

    private static SceneObject Card(string text, string icon)
    {
        var lesson = Kit.Screen(text);
        var card = lesson.Image("card", "panel", 0, Foot, Width, Height).Object.Pin(0, -1);
        card.Icon("icon", icon, -Width / 2 + 74, 4, 100);
        // Width - 170 leaves 390 for the words beside the icon.
        card.Text("text", text, 56, 4, Width - 170, 30, lines: 3);
        return lesson;
    }

    private static SceneObject WithLine(SceneObject lesson)
    {
        var line = lesson.Image("line", "hud_pointer", 0, 0, 0, 15).Object;
        line.Add<SpriteLine>();
        // First among the screen's children, so that the line lies beneath the card.
        line.SetSibling(0);
        return lesson;
    }
}
