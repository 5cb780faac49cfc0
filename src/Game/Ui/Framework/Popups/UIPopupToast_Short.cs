namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>A shorter toast that leaves the game playable.</summary>
public sealed class UIPopupToast_Short : UIPopupToast
{
    public override float displayTime { get; set; } = 1.4f;
    public override bool IsModal => false;

    [Template("UI/set_popup_toast_short")]
    private static SceneObject Build() => Build<UIPopupToast_Short>("toast_short", 260);
}
