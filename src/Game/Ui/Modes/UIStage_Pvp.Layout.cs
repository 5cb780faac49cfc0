/*
 * Builds the node tree of the duel ladder: a title bar, the opponents' stage, and a panel with the
 * scrolling list of steps and the buttons below it. The names given here are the paths by which
 * Wake, RefreshButton and RefreshItem find their parts, so a renamed node must be renamed there
 * too. The list takes MakeRow to make its rows, which start without contents and are written by
 * RefreshItem.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UIStage_Pvp
{
    /// <summary>
    /// RowHeight is the pitch of the list; the card in a row is 8 lower, 118 of 126, which leaves a
    /// gap between neighbours.
    /// </summary>
    private const float RowWidth = 690, RowHeight = 126;
    private const float ButtonsY = -182;
    /// <summary>
    /// RefreshItem tints the row of the next fight with the first and the rows already won with the
    /// second; later steps stay white.
    /// </summary>
    private static readonly Colour now = Colour.Rgb(0xffe78a), done = Colour.Rgb(0xdccfb8);

    [Template("UI/set_Stage_Pvp")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Stage_Pvp");
        screen.Ribbon("title", "mode_pvp", 0, 446, 300);
        screen.RoundButton("bt_close", "close", 340, 446, Tone.Red);
        screen.WordButton("bt_arena", "trophy", "mode_arena", -340, 446, Tone.Blue);

        UI_OtherKnights.Build(screen);

        var panel = screen.Image("panel", "window", 0, -366, 770, 528).Block().Object;
        panel.Well("well", 0, 68, 726, 352).List("view", 0, 0, 712, 334, RowHeight, MakeRow);
        panel.WordButton("bt_custom", "knights", "button_team", -300, ButtonsY, Tone.Violet, 104);

        panel.Button("bt_search", "pvp_search", -74, ButtonsY, 300, 104, Tone.Orange, "search");
        // At 560 wide around 68 it spans -212 to 348 and covers the search and start buttons, so
        // RefreshButton shows it only when those are hidden.
        panel.Button("bt_search_free", "pvp_find", 68, ButtonsY, 560, 112, icon: "search");
        // It lies exactly on bt_search; the remaining wait decides which of the two is shown.
        var quick = panel.Button("bt_quickSearch", "pvp_search", -74, ButtonsY, 300, 104, Tone.Orange).Object;
        quick.Part("text").LocalPosition = new(0, 24, 0);
        quick.Icon("icon_time", "clock", -50, -18, 44);
        quick.Text("num_count", "", 24, -18, 110, 28, Ink.White);
        var go = panel.Button("bt_stageStart", "pvp_go", 232, ButtonsY, 272, 112).Object;
        go.Part("text").LocalPosition = new(0, 24, 0);
        go.Icon("icon", "heart", -42, -20, 42);
        go.Text("num_amount", "", 26, -20, 100, 28, Ink.White);

        var over = panel.Node("set_allComplete", 0, ButtonsY);
        over.Icon("icon", "trophy", -270, 0, 116);
        over.Text("text", "pvp_over", 50, 0, 500, 30, lines: 2);
        screen.Add<UIStage_Pvp>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, RowWidth, RowHeight - 8);
        row.Icon("icon_badge", "", -284, 4, 108);
        row.Text("num_step", "", -284, -36, 60, 28, Ink.White);
        row.Icon("icon_medal", "icon_medal", -194, 22, 46);
        row.Text("num_medal", "", -104, 22, 120, 27, align: Align.Left);
        row.Icon("icon_gold", "icon_coin", -194, -26, 44);
        row.Text("num_gold", "", -104, -26, 120, 27, align: Align.Left);
        var info = row.Node("set_info", 176, 0);
        for (int i = 0; i < MAXUNIT; i++) KnightSlot.Build(info, $"{i}", Layout.Row(MAXUNIT, i, 106).X, 0, 98, works: false, isButton: false);
        row.Icon("set_complete", "icon_checkstamp", 244, 0, 96);
        // The stamp, the lock and set_info share the right side of the row, and RefreshItem turns
        // on one of the three.
        row.Icon("set_lock", "icon_lock", 244, 0, 72);
        return row;
    }
}
