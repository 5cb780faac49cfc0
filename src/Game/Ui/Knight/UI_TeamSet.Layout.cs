/*
 * Builds the team screen: a numbered grid for the battle order above a grid of waiting knights,
 * with three buttons below. Both grids come from one helper and have the same slots, so the other
 * half of the class can fill them with the same code.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

public sealed partial class UI_TeamSet
{
    private const int PerRow = 6;
    private const float SlotSpan = 122, RowSpan = 164, SlotSize = 112;

    [Template("UI/set_teamSet")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_teamSet");
        screen.Dim();
        var window = screen.Window("window", "team_title", 784, 1010);
        window.Text("txt_order", "team_order", 0, 428, 680, 26, Ink.Soft);
        Grid("set_cha_ready", 334, true);
        window.Text("txt_waiting", "team_waiting", 0, 50, 680, 26, Ink.Soft);
        Grid("set_knightPosess", -34, false);
        window.Button("bt_auto", "team_auto", -248, -420, 230, 100, Tone.Blue, "random");
        window.Button("bt_clear", "team_clear", 0, -420, 230, 100, Tone.Grey, "retry");
        window.Button("bt_save", "team_save", 248, -420, 230, 100, Tone.Green, "icon_check");
        return screen.Add<UI_TeamSet>().Object;

        void Grid(string name, float y, bool isOrder)
        {
            var grid = window.Node(name, 0, y);
            for (int i = 0; i < KnightManager.MostKnights; i++)
            {
                var place = Layout.GridFrom(PerRow, i, SlotSpan, RowSpan);
                var slot = grid.Image("slot" + i, "frame_empty", place.X, place.Y, SlotSize, SlotSize).Object;
                // The same index means two things: AddKnight reads it as a place in the roster,
                // RemoveKnight as a place in the order.
                slot.Add(new Button { Index = i });
                var knight = KnightSlot.Build(slot, "knight", 0, 0, SlotSize, works: false);
                // The portrait's own button is off; presses are handled by the slot's button,
                // which Wake wires.
                knight.Button.IsEnabled = false;
                var power = knight.Object.Image("power", "chip", 0, -SlotSize / 2 + 6, SlotSize - 4, 30).Object;
                power.Icon("icon", "sword", -38, 0, 24);
                power.Text("num", "", 10, 0, 70, 19, Ink.Plain);
                knight.Object.Text("name", "", 0, -SlotSize / 2 - 21, SlotSpan - 6, 20);
                // Hidden until Fill has a knight to show in this slot.
                knight.Object.SetActive(false);
                // Only the order grid is numbered, from 1, so Fill must cope with slots that have
                // no num_count.
                if (isOrder) slot.Icon("num_count", "knob", 44, 46, 42).Object.Text("text", $"{i + 1}", 0, 2, 30, 23);
            }
        }
    }
}
