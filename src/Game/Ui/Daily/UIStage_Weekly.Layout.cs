/*
 * Lays out the weekly stage screen, registered as the template UI/set_Weekly. Build makes the
 * window with its tabs, stage picture and start buttons, leaves the grid of rewards to Rewards and
 * the attack and team cards to Team, and adds the screen's component last. Texts and most pictures
 * start empty. Tabs, rewards and team slots carry their number as the button's index, so that a
 * press can be told from its neighbours.
 */
using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Daily;

public sealed partial class UIStage_Weekly
{
    private const int MostTabs = 4, Grades = 5, PiecesOfGrade = 5;
    private const float TabSpan = 166;
    private static readonly int[] gradeRates = [100, 36, 16, 2];

    /// <summary>It ends above the hub's list of knights.</summary>
    [Template("UI/set_Weekly")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Weekly");
        var window = screen.Window("window", "mode_weekly", 770, 956, 0, -30);
        var tabs = window.Node("tabs", 0, 314);
        // The tabs are all made at x 0 and still have to be spread; at steps of TabSpan their
        // width leaves a gap of 10.
        for (int tab = 0; tab < MostTabs; tab++)
        {
            var button = tabs.Image($"{tab}", "bg_tab3", 0, 0, TabSpan - 10, 92);
            // With the pivot at the lower edge a tab keeps its foot in place when its height or
            // scale changes.
            button.Pivot = new(.5f, 0);
            button.Object.Icon("icon", "", 0, 44, 82);
            button.Object.Add(new Button { Index = tab });
        }

        window.Well("well", 0, 122, 726, 392);
        window.Image("stage", "stage", -246, 178, 208, 236);
        window.Icon("img", "", -246, 178, 200);
        window.RoundButton("bt_prev", "back", -318, 26, Tone.Violet, 66);
        window.RoundButton("bt_next", "arrow_right", -174, 26, Tone.Violet, 66);
        window.Text("txt_lv", "", -246, 26, 74, 38);
        // The rows step down by 74 from here: their centres run from 270 to -26 in the window,
        // which keeps the last one inside the well, whose lower edge is at -74.
        Rewards(window.Node("set_reward", 108, 270));
        Team(window);

        // This button reaches from -200 to 200 and so shares its strip with txt_info (-340 to 80)
        // and set_autoSelect (101 to 351). They cannot be shown together without covering each
        // other.
        var go = window.Button("bt_stageStart", "weekly_go", 0, -388, 400, 116).Object;
        go.Part("text").LocalPosition = new(0, 20, 0);
        go.Text("num_amount", "", 0, -22, 200, 25, Ink.White);
        window.Text("txt_info", "", -130, -388, 420, 27, lines: 3);
        window.Button("set_autoSelect", "weekly_auto", 226, -388, 250, 108, Tone.Blue, "knights");
        screen.Add<UIStage_Weekly>();
        return screen;
    }

    private static void Rewards(SceneObject grid)
    {
        for (int row = 0; row < Grades; row++)
        {
            var line = grid.Node($"{row}", 0, -74 * row);
            // Rows 0, 2 and 4 get a background, which makes stripes.
            if (row % 2 == 0) line.Image("bg", "card", 0, 0, 484, 72);
            line.Text("txt_rate", "", -186, 0, 96, 25);
            for (int i = 0; i < PiecesOfGrade; i++)
            {
                var piece = line.Image($"{i}", Looks.Frame(1), -98 + i * 74, 0, 68, 68).Object;
                piece.Icon("icon", "", 0, 2, 54);
                // One running number for the whole grid: piece 3 of row 2 gets 2 * 5 + 3 = 13, and
                // dividing by PiecesOfGrade gives back row and place.
                piece.Add(new Button { Index = row * PiecesOfGrade + i });
            }
        }
    }

    private static void Team(SceneObject window)
    {
        var power = window.Card("requireAtkLevel", 0, -112, 726, 56);
        power.Icon("icon", "sword", -290, 0, 42);
        power.Text("txt_title", "weekly_attack", -160, 0, 200, 24, Ink.Soft, Align.Left);
        power.Text("num", "", 16, 0, 120, 29, align: Align.Right);
        power.Text("current", "", 214, 0, 250, 24);

        var team = window.Card("set_cha", 0, -232, 726, 168);
        // Slots are 136 wide in steps of 146. Slot 2 ends at 82, and the gauge of set_repeatClear,
        // which lies on the same card, begins at 109, so there is room for three slots beside it.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++) KnightSlot.Build(team, $"{slot}", -278 + slot * 146, 0, 136, works: false).Button.Index = slot;
        var repeat = window.Node("set_repeatClear", 222, -232);
        repeat.Gauge("gauge", 0, -50, 226, 34, Palette.Gold, 0);
        var present = repeat.Node("bt_reward", 0, 22);
        present.Icon("icon", "gift", 0, 0, 96).Object.Add(new TweenRotation { From = new(0, 0, -10), To = new(0, 0, 10), Duration = .28f, Ease = Ease.InOut, Repeat = Repeat.PingPong });
        // The node has no picture of its own to press, so it gets an area a little larger than the
        // icon of 96.
        present.Add(new HitArea { Size = new(110) });
        present.Add(new Button());
    }
}
