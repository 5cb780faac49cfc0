/*
 * Builds the node tree of the weekly dungeon: tabs for the jobs, a scrolling grid of rewards, the
 * team with its attack, and the buttons at the bottom. Rewards and Team build the two larger
 * groups. Buttons that come in rows carry an Index, from which the handlers in the other half of
 * the class tell which one was pressed. Texts and icons left empty here are filled by the drawing
 * methods, which find them by path, so names and nesting must stay in step with those.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UIStage_Weekly
{
    /// <summary>
    /// These also bound the loops that wire and draw the parts, so a path is never asked for that
    /// was not built. PiecesOfGrade is part of the Index of a piece as well.
    /// </summary>
    private const int MostTabs = 4, Grades = 5, PiecesOfGrade = 5;
    private const float TabSpan = 172, PrizeSpan = 112;

    /// <summary>It ends above the hub's list of knights.</summary>
    [Template("UI/set_Weekly")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Weekly");
        var window = screen.Window("window", "mode_weekly", 770, 956, 0, -30);
        var tabs = window.Node("tabs", 0, 314);
        for (int tab = 0; tab < MostTabs; tab++)
        {
            var button = tabs.Image($"{tab}", "bg_tab3", 0, 0, TabSpan - 10, 92);
            // With the pivot at the lower edge, DrawTabs can make the chosen tab taller without
            // moving its foot.
            button.Pivot = new(.5f, 0);
            button.Object.Icon("icon", "", 0, 56, 64);
            button.Object.Text("txt_name", "", 0, 20, TabSpan - 26, 20, Ink.White);
            button.Object.Add(new Button { Index = tab });
        }

        window.Well("well", 0, 104, 726, 428);
        window.Text("txt_name", "", -166, 286, 350, 28, align: Align.Left);
        window.Text("txt_prizes", "reward_title", -166, 254, 350, 21, Ink.Soft, Align.Left);
        window.Plate("txt_lv", "", 188, 274, 200, 52);
        window.RoundButton("bt_prev", "back", 60, 272, Tone.Violet, 66);
        window.RoundButton("bt_next", "arrow_right", 316, 272, Tone.Violet, 66);
        Rewards(window.Scroll("set_reward", 0, 66, 712, 336).Object.Part("content"));
        Team(window);

        // The button spans -200 to 200 and lies over both the hint, -340 to 80, and the automatic
        // choice, which begins at 101. DrawTeam therefore never shows it together with them.
        var go = window.Button("bt_stageStart", "weekly_go", 0, -388, 400, 116).Object;
        go.Part("text").LocalPosition = new(0, 20, 0);
        go.Text("num_amount", "", 0, -22, 200, 25, Ink.White);
        window.Text("txt_info", "", -130, -388, 420, 27, lines: 3);
        window.Button("set_autoSelect", "weekly_auto", 226, -388, 250, 108, icon: "knights");
        screen.Add<UIStage_Weekly>();
        return screen;
    }

    private static void Rewards(SceneObject grid)
    {
        for (int row = 0; row < Grades; row++)
        {
            // Rows are 126 apart and 120 high. The fifth is centred at -566, far below the 336
            // that the view shows, so the grid has to scroll.
            var line = grid.Card($"{row}", 0, -62 - 126 * row, 700, 120);
            line.Text("txt_chance", "weekly_chance", -286, 20, 108, 21, Ink.Soft);
            line.Text("txt_rate", "", -286, -12, 108, 30);
            for (int i = 0; i < PiecesOfGrade; i++)
            {
                // Five pieces at a span of 112 run from -166 to 282; the last ends at 335, within
                // the card's half width of 350. DrawGrade sets the frame that fits the piece.
                var piece = line.Image($"{i}", Looks.Frame(1), -166 + i * PrizeSpan, 1, 106, 106).Object;
                piece.Icon("icon", "", 0, 3, 92);
                piece.Icon("icon_grade", "", -39, 38, 36);
                // Row and place are packed into one number: row 2, place 3 becomes 2 * 5 + 3 = 13,
                // and ShowPiece takes it apart again.
                piece.Add(new Button { Index = row * PiecesOfGrade + i });
            }
        }
    }

    private static void Team(SceneObject window)
    {
        var power = window.Card("requireAtkLevel", 0, -142, 726, 52);
        power.Icon("icon", "sword", -290, 0, 42);
        power.Text("txt_title", "weekly_attack", -160, 0, 200, 24, Ink.Soft, Align.Left);
        power.Text("num", "", 16, 0, 120, 29, align: Align.Right);
        power.Text("current", "", 214, 0, 250, 24);

        var team = window.Card("set_cha", 0, -248, 726, 148);
        // The Index tells SelectKnight which slot was pressed; slot 0 is the one it refuses to
        // change.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++)
            KnightSlot.Build(team, $"{slot}", -288 + slot * 134, 0, 124, works: false).Button.Index = slot;
        var repeat = window.Node("set_repeatClear", 206, -248);
        repeat.Text("txt_info", "", -48, 24, 180, 22, Ink.Soft, lines: 2);
        repeat.Gauge("gauge", -48, -34, 176, 34, Palette.Gold, 0);
        var present = repeat.Node("bt_reward");
        // The swaying does not start by itself; RefrshRepeatGauge plays it only while a reward is
        // due.
        present.Icon("icon", "gift", 96, 0, 96).Object.Add(Liveliness.Swaying(10, .28f, playsOnShow: false));
        // The area reaches 145 to either side of the node, which takes in the gauge, from -136,
        // and the gift, up to 144, so a press on either counts.
        present.Add(new HitArea { Size = new(290, 130) });
        present.Add(new Button());
    }
}
