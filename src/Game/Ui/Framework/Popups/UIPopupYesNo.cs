/*
 * Asks a yes-or-no question and runs the action that belongs to the answer. Fill sets the text,
 * price and both actions before the box is shown, and each way out ends in Answer.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>A question, with a price if it costs something.</summary>
public sealed class UIPopupYesNo : Popup
{
    private const float TextAlone = 70, TextOverPrice = 106;

    private Action? callbackYes, callbackNo;

    public SceneObject GetYesObj() => Object.Part("window/bt_yes");

    public void Fill(string text, Action? yes, Action? no, PriceTag? price)
    {
        var info = Text("window/txt_info");
        info.Text = text;
        info.Object.LocalPosition = new(0, price is null ? TextAlone : TextOverPrice, 0);
        // PopupLayer keeps the box and fills it again, so the row must also be hidden when a
        // question without a price follows one with it.
        var row = Object.Part("window/price").SetActive(price is not null);
        if (price is { } tag)
        {
            Text("window/price/txt_context").Text = tag.Amount.Grouped();
            row.Part<Sprite>("icon").Name = tag.Icon;
        }
        (callbackYes, callbackNo) = (yes, no);
    }

    /// <summary>
    /// The inherited Back calls this too, so the back key, ClosePopup and the no button all refuse.
    /// </summary>
    public override void Withdraw() => Answer(callbackNo);

    protected override void Wake()
    {
        // The lambda reads the field at the click, so one registration serves every later Fill.
        GetYesObj().GetComponent<Button>()!.OnClick(() => Answer(callbackYes));
        Object.Part<Button>("window/bt_no").OnClick(() => Answer(callbackNo));
    }

    private void Answer(Action? action)
    {
        // The action may raise another question in this same box; closing afterwards would hide
        // it.
        Close();
        action?.Invoke();
    }

    [Template("UI/set_popup_yesno")]
    private static SceneObject Build()
    {
        var box = Kit.Screen("yesno");
        var window = box.Window("window", "", 680, 460, closes: false);
        window.Text("txt_info", "", 0, TextAlone, 600, 32, lines: 5);
        var price = window.Image("price", "card_dark", 0, -22, 260, 66).Object;
        price.Icon("icon", "", -80, 0, 62);
        price.Text("txt_context", "", 26, 0, 150, 34, Ink.Plain);
        window.Button("bt_no", "button_no", -155, -140, 270, tone: Tone.Grey);
        window.Button("bt_yes", "button_yes", 155, -140, 270);
        box.Add<UIPopupYesNo>();
        return box;
    }
}
