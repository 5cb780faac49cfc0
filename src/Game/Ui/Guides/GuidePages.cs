/*
 * Builds guide windows that need no component of their own: each template names its title and
 * facts, and Page lays them out.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Guides;

/// <summary>Pages that explain a mode and do nothing else.</summary>
internal static class GuidePages
{
    [Template("UI/set_leagueGuide2")]
    private static SceneObject Defence() => Page("set_leagueGuide2", "defence_guide",
        ("gamemode_defense", "defence_guide1"), ("knights", "defence_guide2"), ("trophy", "defence_guide3"));

    [Template("UI/set_leagueGuide5")]
    private static SceneObject Arena() => Page("set_leagueGuide5", "arena_title",
        ("sword", "arena_guide1"), ("icon_medal", "arena_guide2"), ("attribute1", "arena_guide3"), ("sun", "arena_guide4"));

    /// <summary>A window with a picture and a few words for each thing to know.</summary>
    internal static SceneObject Page(string name, string title, params ReadOnlySpan<(string Icon, string Text)> facts)
    {
        const float each = 180;
        var screen = Kit.Screen(name);
        screen.Dim();
        // The window grows with its content: 150 for the frame and 180 a fact, so three facts give
        // 690 and four give 870.
        var window = screen.Window("window", title, 700, 150 + each * facts.Length);
        for (int i = 0; i < facts.Length; i++)
        {
            // Centres the stack and lowers it by 14 to leave room for the title. Three facts stand
            // at 166, -14 and -194; each card is 166 high, which leaves 14 between neighbours.
            float y = (facts.Length - 1) * each / 2 - i * each - 14;
            var card = window.Card($"fact{i}", 0, y, 640, each - 14);
            card.Icon("icon", facts[i].Icon, -238, 0, 118);
            card.Text("text", facts[i].Text, 66, 0, 450, 26, lines: 4);
        }
        return screen;
    }
}
