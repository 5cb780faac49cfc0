/*
 * Counts three seconds down and then calls complete_CB, unless the popup closes first. Complete,
 * by button or by time, clears countStart before closing, while Cancel leaves it set. OnCloseUI
 * reads that flag to tell a yes from a no. SetCallBack only stores the two actions, so it must be
 * called before the count ends.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Counts down to the next run of repeat play, which the player may still call off.</summary>
public sealed class UI_RepeatPlay : Component
{
    private const float Seconds = 3;

    public Action? complete_CB, cancel_CB;
    private Label num_count = null!;
    private float delay;
    /// <summary>
    /// True while the count runs and nothing has been decided; it also keeps Update still once the
    /// popup is done.
    /// </summary>
    private bool countStart;

    public void SetCallBack(Action? complete, Action? cancel) => (complete_CB, cancel_CB) = (complete, cancel);

    public void OnStartUI() => (countStart, delay) = (true, Seconds);

    public void Complete()
    {
        // Must come before Close, or OnCloseUI would take the closing for a no and switch repeat
        // play off.
        countStart = false;
        Close();
        complete_CB?.Invoke();
    }

    /// <summary>
    /// The flag stays set, so the refusal itself is carried out in OnCloseUI.
    /// </summary>
    public void Cancel() => Close();

    /// <summary>However it closes before the count has ended, that is a no.</summary>
    public void OnCloseUI()
    {
        if (!countStart) return;
        // Cleared before the callback, so a second closing can't refuse twice.
        countStart = false;
        StageManager.Instance.SetRepeatMode(false);
        StageManager.Instance.SetDirectClearMode(false);
        cancel_CB?.Invoke();
    }

    protected override void Wake()
    {
        num_count = Object.Part<Label>("window/num_count");
        Object.Part<Button>("window/bt_ok").OnClick(Complete);
        Object.Part<Button>("window/bt_cancel").OnClick(Cancel);
    }

    protected override void Update()
    {
        if (!countStart) return;
        if (delay <= 0)
        {
            Complete();
            return;
        }
        delay -= Time.Delta;
        // The cast cuts the fraction off, so 2.9 shows 3 and .4 shows 1. A last step just below
        // zero also shows 1, and Complete follows in the next frame.
        num_count.Text = $"{(int)delay + 1}";
    }

    private static void Close() => UI_Control.Instance.CloseUI(eGUISetID.RepeatPlay);

    [Template("UI/set_repeatPlay")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_repeatPlay");
        screen.Dim();
        var window = screen.Window("window", "repeat_title", 620, 470, closes: false);
        window.Text("txt_info", "repeat_info", 0, 128, 540, 30, lines: 2);
        window.Image("disc", "knob", 0, 16, 140, 140);
        window.Text("num_count", "", 0, 20, 110, 84);
        window.Button("bt_cancel", "button_no", -140, -152, 240, tone: Tone.Grey);
        window.Button("bt_ok", "repeat_now", 140, -152, 240);
        screen.Add<UI_RepeatPlay>();
        return screen;
    }
}
