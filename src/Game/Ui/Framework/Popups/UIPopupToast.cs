using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>A line that closes by itself and then runs an action.</summary>
public class UIPopupToast : Popup
{
    private Action? callback;

    public virtual float displayTime { get; set; } = 1.8f;

    public void Fill(string text, Action? afterwards = null)
    {
        Text("txt_context").Text = text;
        callback = afterwards;
    }

    protected override void Enabled()
    {
        base.Enabled();
        StartRoutine(CloseInTime());
    }

    // Real time: a toast over a paused battle must go too.
    private IEnumerator CloseInTime()
    {
        yield return Wait.RealSeconds(displayTime);
        Close();
        callback?.Invoke();
    }

    [Template("UI/set_popup_toast")]
    private static SceneObject Build() => Build<UIPopupToast>("toast", 0);

    protected static SceneObject Build<T>(string name, float y) where T : UIPopupToast, new()
    {
        var box = Kit.Screen(name);
        box.LocalPosition = new(0, y, 0);
        box.Image("bg", "toast", 0, 0, 680, 170);
        box.Text("txt_context", "", 0, 0, 610, 32, Ink.Plain, lines: 3);
        box.Add<T>();
        return box;
    }
}
