/*
 * Builds the transcending popup in code: a window with a hint, a forge, three source slots, a
 * result slot and two priced buttons. Build fills the private fields that the rest of the class
 * works with, then returns the popup object with the script attached.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Transcend
{
    /// <summary>
    /// Children are placed from the window's middle, so the hint lies at 780 / 2 - 96 = 294 and the
    /// buttons at -390 + 78 = -312.
    /// </summary>
    private const float Height = 780;

    private ItemSlot center = null!, to = null!;
    private ItemSlot[] slots = [];
    private Forge forge = null!;
    private DetailButton set_1 = null!, set_2 = null!;

    [Template("UI/pop_Transcending")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_Transcending");
        var window = popup.Window("window", "transcending", 720, Height, 0, 60);
        window.Text("info", "gear_transcendInfo", 0, Height / 2 - 96, 620, 26, Ink.Soft, lines: 2);
        var table = window.Node("table", 0, 60);
        table.Icon("arrow", "arrow_down", 0, -26, 64);
        var script = new UI_Transcend
        {
            forge = Forge.Build(table, 190),
            center = table.Slot("From0", 0, 104, 170), slots = [table.Slot("Slot L", -208, 92, 142), table.Slot("Slot R", 208, 92, 142)],
            to = table.Slot("To", 0, -152, 180),
        };
        // Wake uses both buttons and the slots, so they are set before the script is added.
        script.set_1 = DetailButton.Priced(window, "set_1", "transcending", -160, -Height / 2 + 78, 304, Tone.Violet, "icon_coin");
        script.set_2 = DetailButton.Priced(window, "set_2", "transcending", 160, -Height / 2 + 78, 304, Tone.Blue, "icon_soul");
        return popup.Add(script).Object;
    }
}
