/*
 * Shows a grid of emblems in which a touch only moves the selection frame and stores nothing.
 * Build creates the grid, Wake connects the emblems to SendMessageClick and the button to closing
 * the screen, and OnStartUI hides the frame so that no earlier choice is still marked.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Flags;

/// <summary>Emblems for a clan to come. A choice is only looked at: there is nobody to wave it yet.</summary>
public sealed class UI_flagListClan : Component
{
    /// <summary>
    /// Sets both the cells that Build makes and the paths that Wake looks up, 0 to 29.
    /// </summary>
    private const int Emblems = 30;

    private SceneObject select = null!;

    public void OnStartUI() => select.SetActive(false);

    protected override void Wake()
    {
        select = Object.Part("window/well/view/content/select");
        for (int i = 0; i < Emblems; i++) Object.Part<Button>($"window/well/view/content/{i}").OnClick(SendMessageClick);
        Object.Part<Button>("window/bt_ok").OnClick(() => UI_Control.Instance.CloseUI(eGUISetID.FlagClan));
    }

    private void SendMessageClick(Button emblem)
    {
        // The frame is hidden until the first touch, so it is switched on here.
        select.SetActive(true);
        select.LocalPosition = emblem.Object.LocalPosition;
    }

    [Template("UI/set_flagClan")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_flagClan");
        screen.Dim();
        var window = screen.Window("window", "flags_clan", 740, 800);
        FlagGrid.Build(window.Well("well", 0, 50, 690, 580), Emblems, 562);
        window.Button("bt_ok", "button_ok", 0, -318, 300, 104);
        screen.Add<UI_flagListClan>();
        return screen;
    }
}
