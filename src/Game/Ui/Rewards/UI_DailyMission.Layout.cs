/*
 * Builds the screen for daily missions and flags, with two tabs above one list. Both tabs use the
 * same kind of row, so MakeRow creates every part that either may need, and the other half of the
 * class switches them on and off. PlaceText makes room for the flag picture when there is one.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

public sealed partial class UI_DailyMission
{
    private const float RowWidth = 690, RowHeight = 122;
    /// <summary>
    /// Left edges of the text without and with a flag beside it, and the right edge that both
    /// share.
    /// </summary>
    private const float TextAlone = -218, TextByFlag = -140, TextEnd = 138;
    private static readonly Colour ready = Colour.Rgb(0xffe9a0), taken = Colour.Rgb(0xd9cdbb);

    [Template("UI/set_daily_mission")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_daily_mission");
        var window = screen.Window("window", "daily_title", 770, 1060, 0, -84);
        window.WideWordButton("bt_calendar", "calendar", "hub_calendar", -330, 516);
        // The order must agree with the constants Missions and Flags, which index these tabs.
        var tabs = window.Tabs("tabs", 0, 386, 640, "daily_tabMissions", "daily_tabFlags");
        foreach (var tab in tabs.Tabs) tab.Object.Mark("icon_new", 142, 64, "icon_new", 40);
        // Rows follow each other at 126, while their card is 118 high, which leaves 8 between
        // them.
        window.Well("well", 0, -62, 726, 900).List("view", 0, 0, 712, 882, RowHeight + 4, MakeRow);
        Burst.Create(window, "star", 12, 34);
        screen.Add<UI_DailyMission>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, RowWidth, RowHeight - 4);
        RewardTile.Build(row, "reward", -284, 0);
        row.Icon("img_flag", "", -184, 0, 84);
        row.Text("txt_context", "", 0, 16, 300, 25, align: Align.Left, lines: 2);
        row.Text("txt_title", "", 0, -36, 300, 21, Ink.Soft, Align.Left);
        // Gauge, stamp and button lie on the same spot, as ShowProgress shows just one of them.
        row.Gauge("gauge_progress", 244, 0, 170, 42, Palette.Energy);
        row.Icon("icon_complete", "icon_checkstamp", 244, 0, 92);
        var claim = row.Button("bt_reward", "daily_take", 244, 0, 172, 82);
        claim.Object.Add(Liveliness.Pulsing(.98f, 1.05f, .5f));
        // The row is made by a static method that knows no screen, so the click looks for it
        // upwards in the tree. The button's index, set in RefreshItem, tells which entry is meant.
        claim.OnClick(button => button.Object.GetComponentAbove<UI_DailyMission>()!.Claim(button));
        return row;
    }

    private static void PlaceText(SceneObject row, float start)
    {
        foreach (string name in new[] { "txt_context", "txt_title" })
        {
            var label = row.Part<Label>(name);
            // Works out width and centre from the two edges: without a flag 138 + 218 = 356 around
            // -40, with one 278 around -1. The height of the label stays as it was.
            label.Width = TextEnd - start;
            label.Object.LocalPosition = label.Object.LocalPosition with { X = (TextEnd + start) / 2 };
        }
    }
}
