using Drumroad.Engine.Scenes;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Transcend
{
    private const float Height = 730;

    private ItemSlot center = null!, to = null!;
    private ItemSlot[] slots = [];
    private Forge forge = null!;

    [Template("UI/pop_Transcending")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_Transcending");
        var window = popup.Window("window", "transcending", 700, Height, 0, 120);
        window.Text("info", "gear_transcendInfo", 0, Height / 2 - 86, 600, 25, Ink.Soft, lines: 2);
        var table = window.Node("table", 0, 60);
        table.Icon("arrow", "arrow_down", 0, -26, 64);
        var script = new UI_Transcend
        {
            forge = Forge.Build(table, 190),
            center = table.Slot("From0", 0, 94, 160), slots = [table.Slot("Slot L", -196, 84, 134), table.Slot("Slot R", 196, 84, 134)],
            to = table.Slot("To", 0, -150, 170),
        };
        window.PriceButton("set_1", "icon_coin", $"{BALANCE.CostCompose(LastGrade - 1):N0}", -156, -Height / 2 + 74, 296, 96, Tone.Violet);
        window.PriceButton("set_2", "icon_soul", $"{GemPrice}", 156, -Height / 2 + 74, 296, 96, Tone.Blue);
        return popup.Add(script).Object;
    }
}
