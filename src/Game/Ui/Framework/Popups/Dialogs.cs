using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Framework.Popups;

public enum eCommonPopupType { TOAST, CONFIRM, YESNO, TOAST_SHORT }

/// <summary>The small boxes that any screen may raise, above any scene. Only one stands at a time.</summary>
public static class Dialogs
{
    public static Popup? Shown => Layer.Shown;

    private static PopupLayer Layer => GameManager.Instance.Object.Part<PopupLayer>("popups");

    /// <summary>Shows a box with a ready text in place of the one that stands. During a scene change nothing is shown and no action runs.</summary>
    public static void CommonPopup(
        eCommonPopupType type, string context, Action? yesCallback = null, Action? noCallback = null, PriceTag? price = null)
    {
        if (GameManager.Instance.loadSceneOn) return;
        ClosePopup();
        var box = Layer.Box("UI/set_popup_" + type);
        switch (box)
        {
            case UIPopupConfirmScript confirm: confirm.Fill(context, yesCallback); break;
            case UIPopupYesNo question: question.Fill(context, yesCallback, noCallback, price); break;
            case UIPopupToast toast: toast.Fill(context, yesCallback); break;
        }
        Layer.Show(box);
    }

    /// <summary>The usual report of something that cannot be done.</summary>
    public static void SimpleError(string key) => SimpleError_Direct(Localization.Get(key));
    public static void SimpleError_Direct(string text) => CommonPopup(eCommonPopupType.TOAST, text);

    public static bool IsPopupOn() => Shown is not null;
    /// <summary>Takes the box away. A question then counts as refused; no other action runs.</summary>
    public static void ClosePopup() => Shown?.Withdraw();
    /// <summary>The back key. False when no box stands.</summary>
    public static bool Back()
    {
        if (Shown is not { } box) return false;
        box.Back();
        return true;
    }

    /// <summary>For a click that puts another button in the place of its own, so that a double click does not press both.</summary>
    public static void SkipSecondClick() => Layer.TakeNoPress();

    /// <summary>The button that a guide points at, while a question stands.</summary>
    public static SceneObject? GetPopUpYesButton() => (Shown as UIPopupYesNo)?.GetYesObj();

    /// <summary>Asks whether the game shall end.</summary>
    public static void ApplicationQuit()
    {
        if (GameManager.Instance.loadSceneOn) return;
        ClosePopup();
        Layer.Show(Layer.Box("UI/set_quit"));
    }
}
