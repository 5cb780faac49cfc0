using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

// The figure stands in the middle, behind the widgets; nothing lies there.
public sealed partial class InvenKnightEquip
{
    [Template("UI/set_character_info")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_character_info");
        var status = screen.Node("pop_char_status");
        StatusPanel.Build(status);
        LookColumn.Build(status.Node("set_lookCostume", 350, 12));
        WornGear.Build(screen.Node("costume").Pin(0, -1));
        GrowthMenu.Build(screen.Node("subMenu"));
        KnightVoice.Build(screen.Node("speech"));
        // On the podium.
        GrowthBanner.Build(screen, -205, 2);
        screen.Add<InvenKnightEquip>();
        return screen;
    }
}
