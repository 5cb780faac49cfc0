using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;

namespace Drumroad.Game.Ui.Hub;

public abstract partial class StripHub
{
    private const float MenuSize = 74, DockTop = -405, CentreSpan = 88;

    protected SceneObject CentreRow => hub.Part("shortCut_main_c/row");

    /// <summary>What lies over the menus of every hub: the top bar, the knights' words, the way back, and money in flight.</summary>
    protected static void Frame(SceneObject hub)
    {
        TopBar.Build(hub.Node("topBar").Pin(0, 1));
        SpeechBubble.Build(hub);

        hub.RoundButton("bt_close", "back", -344, -584, Tone.Violet, 92).Pin(-1, -1).Object.SetActive(false);
        var emitter = hub.Node("goldEmitter");
        emitter.Add(new Panel { Depth = 20 });
        emitter.Add<Emitter_mesh>();
    }

    /// <summary>The panel under the menus. Only its upper edge is seen; the others lie beyond the window.</summary>
    protected static void Dock(SceneObject hub)
    {
        const float beyond = 40, height = DockTop + Canvas.LeastHeight / 2 + beyond;
        hub.Image("dock", "panel", 0, DockTop - height / 2, Canvas.LeastWidth + 2 * beyond, height).Pin(0, -1).Grow(1, 0).Block();
    }

    protected static Button Menu(SceneObject row, string name, string icon, string text, float x, float y, float size = MenuSize)
    {
        var button = row.MenuButton(name, icon, text, x, y, size);
        button.Object.Part("mark").Name = "icon_new";
        return button;
    }

    protected void LayOutCentre()
    {
        var buttons = CentreRow.Children.Where(b => b.ActiveSelf).ToList();
        for (int i = 0; i < buttons.Count; i++) buttons[i].LocalPosition = Layout.Row(buttons.Count, i, CentreSpan);
    }
}
