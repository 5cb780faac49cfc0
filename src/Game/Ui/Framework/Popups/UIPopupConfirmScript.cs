/*
 * Fills a one-button box with a message and runs the given action after the button or the back key
 * has closed it.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>A message with one button.</summary>
public sealed class UIPopupConfirmScript : Popup
{
    private Action? callback;

    public void Fill(string text, Action? confirmed)
    {
        Text("window/txt_info").Text = text;
        callback = confirmed;
    }

    /// <summary>
    /// The inherited Back would only withdraw the box, without the action. ClosePopup still takes
    /// that way, so a box replaced by another drops its action.
    /// </summary>
    public override void Back() => ClickedConfirm();

    protected override void Wake() => Object.Part<Button>("window/bt_ok").OnClick(ClickedConfirm);

    // Closed first, so that the action may raise the next box.
    private void ClickedConfirm()
    {
        Close();
        callback?.Invoke();
    }

    [Template("UI/set_popup_confirm")]
    private static SceneObject Build()
    {
        var box = Kit.Screen("confirm");
        var window = box.Window("window", "", 660, 420, closes: false);
        window.Text("txt_info", "", 0, 60, 580, 32, lines: 6);
        window.Button("bt_ok", "button_ok", 0, -130, 260);
        box.Add<UIPopupConfirmScript>();
        return box;
    }
}
