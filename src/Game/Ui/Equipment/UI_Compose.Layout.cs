using Drumroad.Engine.Scenes;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Compose
{
    private const float PairSpan = 92, SlotSize = 150, Height = 690;

    private ItemSlot[] from = [], to = [];
    private Forge forge = null!;

    private ItemSlot From(int index) => from[index];
    private ItemSlot To(int index) => to[index];

    [Template("UI/pop_compose")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_compose");
        var window = popup.Window("window", "Compose", 640, Height, 0, 130);
        window.Text("info", "gear_composeInfo", 0, Height / 2 - 86, 560, 25, Ink.Soft, lines: 2);
        var table = window.Node("table", 0, 44);
        table.Icon("plus", "icon_plus", 0, 90, 54);
        table.Icon("arrow", "arrow_down", 0, -12, 64);
        var script = new UI_Compose
        {
            forge = Forge.Build(table, SlotSize),
            from = [table.Slot("From0", -130, 90, SlotSize), table.Slot("From1", 130, 90, SlotSize)],
            to = [table.Slot("To0", 0, -128, SlotSize), table.Slot("To1", PairSpan, -128, SlotSize)],
        };
        foreach (var outcome in script.to) outcome.Object.Text("percent", "", 0, -SlotSize / 2 - 18, SlotSize, 26, Ink.Dark);
        window.PriceButton("bt_combine", "icon_coin", "", 0, -Height / 2 + 74, 320, 96, Tone.Violet);
        return popup.Add(script).Object;
    }
}
