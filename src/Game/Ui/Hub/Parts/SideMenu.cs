/*
 * Builds a menu that slides in from the side and the button that brings it in. Build makes the
 * nodes, and an instance finds them again by name below the side node, so the names in both must
 * agree. Toggle moves the menu and hides bt_menu while it is open. It does not lay out the rows,
 * so ShortCut_SideArray has to run again after an entry is shown or hidden.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The menu that slides in from the side.</summary>
public sealed class SideMenu(SceneObject side)
{
    private const float SideWidth = 270, SideRow = 80, SlideSeconds = .25f;

    public bool sideMenuOn { get; private set; }
    public SceneObject shortCut_side { get; } = side.Part("shortCut_side");

    public void Toggle()
    {
        // The menu's X is 400 + 270 = 670 when folded and 400 - 135 = 265 when open. Build starts
        // it at the same 670.
        const float hidden = 400 + SideWidth, shown = 400 - SideWidth / 2;
        sideMenuOn = !sideMenuOn;
        shortCut_side.SetActive(true).MoveTo(shortCut_side.LocalPosition with { X = sideMenuOn ? shown : hidden }, SlideSeconds, Ease.Out);
        side.Part("bt_menu").SetActive(!sideMenuOn);
    }

    public void ShortCut_SideArray()
    {
        // Hidden entries take no row. With three left, the background becomes 80 * 3 + 20 = 260
        // high.
        var buttons = shortCut_side.Children.Where(b => b.Name != "bg" && b.ActiveSelf).ToList();
        for (int k = 0; k < buttons.Count; k++) buttons[k].LocalPosition = Layout.ColumnFrom(k, SideRow);
        shortCut_side.Part<Sprite>("bg").Height = SideRow * buttons.Count + 20;
    }

    internal static void Build(SceneObject hub, params (string Name, string Icon, string Text)[] entries)
    {
        var side = hub.Node("side").Pin(1, 1);
        var menu = side.Node("shortCut_side", 400 + SideWidth, 592);
        menu.Add(new Panel { Depth = 5 });
        foreach (var (name, icon, text) in entries.Prepend(("bt_fold", "close", "hub_fold")))
        {
            var button = menu.Node(name);
            button.Icon("icon", icon, SideWidth / 2 - 46, 0, 58);
            button.Mark("icon_new", SideWidth / 2 - 22, 22, size: 30).Object.SetActive(false);
            button.Text("text", text, -34, 0, 170, 25, Ink.White, Align.Right);
            button.Add(new HitArea { Size = new(SideWidth, SideRow) });
            button.Add(new Button());
        }
        menu.Image("bg", "toast", 0, SideRow / 2 + 10, SideWidth, 100).Depth = -1;
        // Hung by its upper edge, so that a new height moves only the lower one.
        menu.Part<Sprite>("bg").Pivot = new(.5f, 1);
        menu.Part("bg").Add<HitArea>();
        menu.SetActive(false);
        side.RoundButton("bt_menu", "menu", 360, 592, Tone.Violet, 68);
    }
}
