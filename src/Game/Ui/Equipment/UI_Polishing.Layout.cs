/*
 * Lays out the polishing popup: the piece now and after, the chance, the stone card and the priced
 * button. A separate node over the window carries the two verdicts. Most texts are left empty here
 * and filled by Draw, which finds them by paths such as "window/stone/name", so renaming or moving
 * a node means changing Draw too.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Polishing
{
    private const float Height = 770, SlotSize = 190;

    /// <summary>
    /// Index 0 is the piece as it is, 1 as it would become; Draw adds the index to the rarity.
    /// </summary>
    private ItemSlot[] set_icon = [];
    private SceneObject set_result = null!;
    private Forge forge = null!;
    private DetailButton bt_combine = null!;

    [Template("UI/pop_polishing")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_polishing");
        popup.Dim(.35f);
        var window = popup.Window("window", "gear_polish", 680, Height);
        window.Text("info", "gear_polishInfo", 0, Height / 2 - 92, 580, 25, Ink.Soft, lines: 2);
        var table = window.Node("table", 0, 120);
        table.Icon("arrow", "arrow_right", 0, 0, 70);
        var script = new UI_Polishing
        {
            forge = Forge.Build(table, SlotSize),
            set_icon = [table.Slot("now", -160, 0, SlotSize), table.Slot("after", 160, 0, SlotSize)],
        };
        foreach (var icon in script.set_icon) icon.Object.Text("rarity", "", 0, -SlotSize / 2 - 26, SlotSize, 28, Ink.Dark);
        window.Text("num_rate", "", 0, -54, 560, 32, Ink.Good);

        // Icon, name and stock belong to the stone that the selected piece needs, known only when
        // Draw runs.
        var stone = window.Card("stone", 0, -152, 580, 104);
        stone.Icon("icon", "", -236, 0, 82);
        stone.Text("name", "", -54, 20, 250, 25, Ink.Soft, Align.Left);
        stone.Text("num_stock", "", -54, -20, 250, 30, Ink.Dark, Align.Left);
        stone.RoundButton("bt_info", "info", 240, 0, Tone.Blue, 72);
        script.bt_combine = DetailButton.Priced(window, "bt_combine", "gear_polish", 0, -Height / 2 + 84, 320, Tone.Violet, "icon_coin");

        // A child of the popup and not of the window, which is why the code reaches it by its
        // field and not through "window/".
        var result = script.set_result = popup.Node("set_result", 0, -54);
        // Sits on set_result itself, so this hit area of 4000 comes and goes with the verdict.
        result.Add(new HitArea { Size = new(4000) });
        result.Ribbon("txt_success", "gear_polished", 0, 0, 420);
        result.Plate("txt_fail", "gear_notPolished", 0, 0, 480, 84);
        // Runs after both verdicts are made, so that each gets its own pop from .4 of its size. It
        // plays on show, which is why the routine hides both before showing one.
        foreach (var verdict in result.Children.ToArray())
            verdict.Add(new TweenScale { From = new(.4f), Duration = .25f, Ease = Ease.OutBack, PlaysOnShow = true });
        // Has to start hidden: Polishing refuses to begin while this node is active.
        result.SetActive(false);
        return popup.Add(script).Object;
    }
}
