/*
 * Supplies the templates for the lessons. Page builds the window with an empty line of text and a
 * bare stage, and Picture builds the row of icons for one lesson, chosen by the number at the end
 * of the template's name. Neither calls the other, so whoever opens a lesson has to bring them
 * together.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Pages that explain something new: a few pictures in a row, and a line of text.</summary>
internal static class HubLessons
{
    private const float Step = 128, Width = 600, IconShare = .92f, JoinShare = .42f;

    // What is pictured; a plus or an arrow joins the others.
    private static readonly Dictionary<string, string[]> pictures = new()
    {
        ["1"] = ["hair_Knight1", "icon_plus", "icon_coin", "arrow_right", "bt_levelup"],
        ["2"] = ["hair_Knight1", "icon_plus", "helmet", "arrow_right", "sword"],
        ["3"] = ["hair_Knight1", "icon_plus", "clock", "arrow_right", "bolt"],
        ["4"] = ["item_11", "arrow_right", "weapon_Knight3"],
        ["5"] = ["item_21", "item_21", "item_21", "item_21", "item_21", "arrow_right", "item_22"],
        ["6"] = ["hair_Wizard1", "icon_plus", "magicstone1", "arrow_right", "bt_levelup"],
        ["7"] = ["hair_Ninja1", "gamemode_pvp", "hair_Pirates1"],
        ["8"] = ["medicine_11", "arrow_right", "star_circle_3"],
        ["9"] = ["magic_fever", "magic_block", "magic_money", "magic_time"],
        ["11"] = ["map", "arrow_right", "magicstone1"],
        ["18"] = ["item_41", "arrow_right", "weapon_Knight3"],
    };

    /// <summary>
    /// A number without an entry gives null instead of an empty picture.
    /// </summary>
    [TemplateFamily("tutorialImg/tutosub")]
    private static SceneObject? Picture(string number)
    {
        if (!pictures.TryGetValue(number, out var row)) return null;
        var picture = new SceneObject("tutosub" + number);
        // Long rows are squeezed to fit. Three icons would have 200 each and keep to 128, while
        // the seven of lesson 5 get 600 / 7, about 86. Icons shrink along with the step, and
        // joining signs take less than half the size of the rest.
        float step = MathF.Min(Step, Width / row.Length);
        for (int i = 0; i < row.Length; i++)
            picture.Icon("icon" + i, row[i], Layout.Row(row.Length, i, step).X, 0, step * (row[i] is "icon_plus" or "arrow_right" ? JoinShare : IconShare));
        return picture;
    }

    [Template("tutorialImg/tutorialsub")]
    private static SceneObject Page()
    {
        var page = Kit.Screen("tutorialsub");
        page.Dim();
        var window = page.Window("window", "lesson_title", 740, 640, closes: false);
        window.Image("picture", "stage", 0, 92, 660, 250);
        window.Text("text", "", 0, -116, 640, 30, lines: 4);
        // No handler is joined here, so the code that opens the page has to add one.
        window.Button("bt_ok", "button_ok", 0, -236, 280);
        return page;
    }
}
