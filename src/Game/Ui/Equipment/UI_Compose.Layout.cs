/*
 * Lays out the merging popup: two source slots above, an arrow, and two outcome slots below, with
 * the priced button at the foot. Build stores the slots and the forge in the script, and the rest
 * of the class reaches the slots through From and To.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Compose
{
    /// <summary>
    /// PairSpan is the distance of an outcome from the middle when two are shown: centres at -100
    /// and 100 leave 34 between slots of 166.
    /// </summary>
    private const float PairSpan = 100, SlotSize = 166, Height = 770;

    /// <summary>
    /// In from, 0 is the selected piece and 1 its partner. In to, 0 is the outcome in view each
    /// time and 1 the additional random one.
    /// </summary>
    private ItemSlot[] from = [], to = [];
    private Forge forge = null!;
    private DetailButton bt_combine = null!;

    private ItemSlot From(int index) => from[index];
    private ItemSlot To(int index) => to[index];

    [Template("UI/pop_compose")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_compose");
        var window = popup.Window("window", "Compose", 680, Height, 0, 64);
        window.Text("info", "gear_composeInfo", 0, Height / 2 - 96, 600, 26, Ink.Soft, lines: 2);
        var table = window.Node("table", 0, 44);
        table.Icon("plus", "icon_plus", 0, 104, 58);
        table.Icon("arrow", "arrow_down", 0, -14, 70);
        var script = new UI_Compose
        {
            forge = Forge.Build(table, SlotSize),
            from = [table.Slot("From0", -144, 104, SlotSize), table.Slot("From1", 144, 104, SlotSize)],
            to = [table.Slot("To0", 0, -142, SlotSize), table.Slot("To1", PairSpan, -142, SlotSize)],
        };
        // ShowOutcome finds this label by its name. It is centred 18 below the lower edge of the
        // slot.
        foreach (var outcome in script.to) outcome.Object.Text("percent", "", 0, -SlotSize / 2 - 18, SlotSize, 26, Ink.Dark);
        script.bt_combine = DetailButton.Priced(window, "bt_combine", "Compose", 0, -Height / 2 + 78, 320, Tone.Violet, "icon_coin");
        return popup.Add(script).Object;
    }
}
