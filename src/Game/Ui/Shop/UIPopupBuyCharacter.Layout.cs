/*
 * Lays out the window in which a knight is looked at and hired: the stage and words above, the
 * skills and their description in the middle, the roster and the purchase below. Most texts and
 * pictures start empty and have to be filled through the names given here. Several parts share one
 * place as alternatives, so whoever fills the window must choose which of them to show.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

public sealed partial class UIPopupBuyCharacter
{
    [Template("UI/set_buyCha")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_buyCha");
        var window = screen.Window("window", "hire_title", 788, 1076, 0, -92);
        window.Image("stage", "stage", -196, 246, 352, 450).Block();

        window.Text("txt_title", "", 196, 436, 340, 48);
        window.Icon("icon_attribute", "", 80, 376, 52);
        window.Text("txt_attribute", "", 212, 376, 200, 27, Ink.Soft, Align.Left);
        var words = window.Card("words", 196, 268, 352, 138);
        words.Image("tail", "tail", -188, 20, 40, 32).Object.LocalEuler = new(0, 0, -90);
        window.Text("txt_info1", "", 196, 268, 316, 29, lines: 3);
        window.Text("txt_info2", "", 196, 148, 340, 24, Ink.Soft, lines: 3);
        window.Button("bt_test", "hire_try", 106, 58, 172, 76, Tone.Blue);
        window.Button("bt_story", "hire_story", 286, 58, 172, 76, Tone.Violet);

        var skills = window.Node("set_skill", 0, -32);
        for (int i = 0; i < Skills; i++)
        {
            var skill = skills.Image("skill" + i, "card_dark", Layout.Row(Skills, i, 184).X, 0, 176, 88).Object;
            skill.Icon("icon", "", -49, 0, 62);
            skill.Text("text", "hire_skill" + i, 33, 0, 96, 21, Ink.Plain, lines: 2);
            skill.Image("select", "select", 0, 0, 184, 96);
            // Counted from 0, like the names and the text keys of the skills.
            skill.Add(new Button { Index = i });
        }
        var current = window.Card("set_current", 0, -134, 728, 98);
        current.Text("title_ability", "", -230, 0, 240, 27, lines: 2);
        current.Text("info_ability", "", 128, 0, 440, 24, Ink.Soft, lines: 3);

        var roster = window.Node("roster", 0, -240);
        // Jobs count from 1, and MAX itself is not a job.
        for (int job = 1; job < defKnightJob.MAX; job++)
        {
            // The cells count from 0, hence job - 1: with six to a row, job 7 takes cell 6 and
            // begins the second row.
            var place = Layout.GridFrom(6, job - 1, 120, 106);
            var knight = roster.Image("knight" + job, "panel", place.X, place.Y, 112, 98).Object;
            knight.Icon("face", "", 0, 4, 88);
            knight.Image("select", "select", 0, 0, 120, 106);
            // Check and lock share the same corner, so only one should show at a time.
            knight.Icon("icon_check", "icon_check", 38, -26, 36);
            knight.Icon("icon_lock", "icon_lock", 38, -26, 34);
            knight.Mark("icon_new", 42, 34, size: 34);
            // Carries the job itself and not the cell, so a press on the first face gives 1.
            knight.Add(new Button { Index = job });
        }

        var buy = window.Node("set_buy", 0, -464);
        buy.Text("condition", "", -156, 0, 380, 25, lines: 3);
        buy.PriceButton("bt_buy", "icon_coin", "", 206, 0, 300, 104);
        // The same place and size as the price button, for a knight that comes in a package.
        buy.Button("bt_package", "hub_shop", 206, 0, 300, 104, Tone.Orange, "shop");
        // Stands at the height of the purchase row, to take its place.
        window.Text("set_posess", "hire_owned", 0, -464, 600, 32, Ink.Good);

        // Made after the words so that it lies over them. It reaches from 102 to 470 in height,
        // across the title too, and stays hidden until it is asked for.
        var story = window.Image("txt_story", "card", 196, 286, 366, 368).Object;
        story.Text("text", "", 0, 0, 330, 24, lines: 11);
        story.SetActive(false);
        screen.Add<UIPopupBuyCharacter>();
        return screen;
    }
}
