/*
 * A yes-or-no popup that shows either a price or a video card. Build creates the widgets and
 * attaches the component, Wake connects the buttons, and Fill supplies the text, the price and the
 * action for "yes". The widget names in Build must match the paths used in Fill and Wake.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>A question with a price in gems, or a video in place of one.</summary>
public sealed class UI_PopupShort : Component
{
    private Action? accept;

    public void Fill(string info, int price, Action yes)
    {
        accept = yes;
        Object.Part<Label>("window/txt_info").Text = info;
        // A price of 30 shows the price card; 0 or less shows the video card instead.
        Object.Part("window/price").SetActive(price > 0);
        Object.Part<Label>("window/price/txt_context").Text = price.Grouped();
        Object.Part("window/txt_context2").SetActive(price < 1);
    }

    protected override void Wake()
    {
        // Reads accept when pressed, so the latest Fill counts. Closing the popup is left to that
        // action.
        Object.Part<Button>("window/bt_yes").OnClick(() => accept?.Invoke());
        Object.Part<Button>("window/bt_no").OnClick(() => UI_Control.Instance.CloseUI(eGUISetID.Popup_Short));
    }

    [Template("UI/set_popup_short")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_popup_short");
        screen.Dim();
        var window = screen.Window("window", "", 660, 430, closes: false);
        window.Text("txt_info", "", 0, 96, 580, 32, lines: 4);
        var price = window.Image("price", "card_dark", 0, -26, 220, 66).Object;
        price.Icon("icon", "icon_soul", -62, 0, 60);
        price.Text("txt_context", "", 28, 0, 110, 34, Ink.Plain);
        // Occupies the same place as the price card, as Fill shows only one of them.
        var video = window.Image("txt_context2", "card_dark", 0, -26, 360, 66).Object;
        video.Icon("icon", "film", -136, 0, 54);
        video.Text("text", "hub_video", 26, 0, 250, 28, Ink.Plain);
        window.Button("bt_no", "button_no", -150, -134, 260, tone: Tone.Grey);
        window.Button("bt_yes", "button_yes", 150, -134, 260);
        // Added last, when the buttons that Wake looks up exist.
        screen.Add<UI_PopupShort>();
        return screen;
    }
}
