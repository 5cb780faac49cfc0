using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

public sealed partial class UI_TeamSet
{
    private const int PerRow = 6;
    private const float SlotSpan = 120, SlotSize = 110;

    [Template("UI/set_teamSet")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_teamSet");
        screen.Dim();
        var window = screen.Window("window", "team_title", 784, 860);
        window.Text("txt_order", "team_order", 0, 348, 680, 26, Ink.Soft);
        Grid("set_cha_ready", 262, true);
        window.Text("txt_waiting", "team_waiting", 0, 50, 680, 26, Ink.Soft);
        Grid("set_knightPosess", -36, false);
        window.Button("bt_auto", "team_auto", -248, -338, 230, 100, Tone.Blue, "random");
        window.Button("bt_clear", "team_clear", 0, -338, 230, 100, Tone.Grey, "retry");
        window.Button("bt_save", "team_save", 248, -338, 230, 100, Tone.Green, "icon_check");
        return screen.Add<UI_TeamSet>().Object;

        void Grid(string name, float y, bool isOrder)
        {
            var grid = window.Node(name, 0, y);
            for (int i = 0; i < MostKnights; i++)
            {
                var place = Layout.GridFrom(PerRow, i, SlotSpan, SlotSpan);
                var slot = grid.Image("slot" + i, "frame_empty", place.X, place.Y, SlotSize, SlotSize).Object;
                if (isOrder) slot.Text("num_count", $"{i + 1}", 0, 0, 80, 44, Ink.White);
                slot.Add(new Button { Index = i });
                var knight = KnightSlot.Build(slot, "knight", 0, 0, SlotSize);
                knight.Button.IsEnabled = false;
                knight.Object.SetActive(false);
            }
        }
    }
}
