/*
 * Builds the window of owned things and fits its list to the popup below it. Build sets up the
 * tabs and the list, which takes its rows from MakeRow. Select marks an entry, lets MakeRoom
 * shorten the list by the popup's height, and scrolls if the entry's row is then out of view.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class InvenGuildItem
{
    private const int Columns = 6, PopupWidth = 690;
    private const float WindowHeight = 1076, ListHeight = 876, RowSize = 116, SlotSize = 106;

    private TabRow tabs = null!;
    private RowList list = null!;
    private SceneObject txt_empty = null!;
    /// <summary>What the list gives up for the popup.</summary>
    private float room;
    /// <summary>
    /// The id of a piece or the code of a stack, depending on the tab; 0 marks nothing.
    /// </summary>
    private long selected;
    private int selectedRow;

    /// <summary>Where the popup stands on its lower edge.</summary>
    private static Vector3 Foot => new(0, -Canvas.Size.Y / 2 + 42, 0);

    /// <summary>Shortens the list at its foot.</summary>
    private void MakeRoom(float needed)
    {
        var panel = list.View.Panel;
        // Only the difference is applied. Going from 300 to 420 makes the list 120 shorter and
        // lifts its centre by 60, so the top edge stays still; 0 gives everything back.
        float less = needed - room;
        room = needed;
        panel.ClipSize -= new Vector2(0, less);
        panel.ClipCentre += new Vector2(0, less / 2);
    }

    private void Select(long id, int index, float popupHeight)
    {
        selected = id;
        selectedRow = index / Columns;
        // Has to come before the view test, which reads the shortened area.
        MakeRoom(popupHeight);
        list.Redraw();
        // Drawn in by half a slot, 53, so that a row cut by the edge counts as hidden.
        var wellInView = list.View.Panel.ClipArea.Grow(-SlotSize / 2);
        bool isInView = list.RowOf(selectedRow) is { } row && wellInView.Contains(new(0, list.Object.LocalPosition.Y + row.LocalPosition.Y));
        if (!isInView) list.Jump(Math.Max(0, selectedRow - 1));
    }

    [Template("UI/set_inventory_box")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_inventory_box");
        var window = screen.Window("window", "hub_bag", 764, WindowHeight, 0, -92).Grow(0, 1);
        window.Part("title").Pin(0, 1);
        window.Part("bt_close").Pin(0, 1);
        var script = new InvenGuildItem();
        string[] kinds = ["gear_items", "gear_kind11", "gear_kind12", "gear_kind13", "gear_kind14", "gear_kind15"];
        script.tabs = window.Tabs("tabs", 0, WindowHeight / 2 - 150, 704, kinds).Pin(0, 1);
        var well = window.Well("items", 0, -58, 728, ListHeight + 12).Grow(0, 1);
        script.list = well.List("view", 0, 0, 716, ListHeight, RowSize, script.MakeRow);
        script.list.Spare = 1;
        script.list.View.Panel.Grow(0, 1);
        script.list.Object.Pin(0, 1);
        script.txt_empty = well.Text("txt_empty", "gear_empty", 0, 60, 560, 28, Ink.Soft, lines: 2).Object;
        return screen.Add(script).Object;
    }

    private SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        // FillRow reaches the slots by child number, so they must stay the row's first children,
        // in this order.
        for (int i = 0; i < Columns; i++) GearSlot.Build(row, "item" + i, Layout.Row(Columns, i, RowSize).X, 0, SlotSize).Button.OnClick(SendMessageClick);
        return row;
    }
}
