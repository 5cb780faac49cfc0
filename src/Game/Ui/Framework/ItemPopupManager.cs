using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>The reward toast of a scene. There is one: whatever is won next takes its place.</summary>
public sealed class ItemPopupManager : Component
{
    private const string PanelPath = "UI/set_popup_toast_reward";
    private const float FadePerSecond = 5, Layer = 40;

    private static ItemPopupManager? instance;

    private SceneObject? panel;
    private ItemPopupData? toast;
    private Routine? fading;

    public static ItemPopupManager Instance
    {
        get
        {
            if (instance.IsAlive() && instance.World == World.Current) return instance;
            return instance = World.Current.FindComponent<ItemPopupManager>() ?? new SceneObject("PopupManager").Add<ItemPopupManager>();
        }
    }

    /// <summary>The height of the last toast: what flies to the counters starts there.</summary>
    public int LastPosY { get; set; }
    /// <summary>What the close button does before it closes, once.</summary>
    public Action? CloseButtonAction { get; set; }
    /// <summary>Whether the toast took the place of one that was still shown.</summary>
    public bool IsSuccessor { get; private set; }

    /// <summary>What is being shown, or none.</summary>
    public ItemPopupData? GetItemPopup() => toast;

    protected override void Wake()
    {
        // In front of figures that stand before the interface.
        var layer = new SceneObject("toasts") { Layer = Layers.GuiSystem };
        layer.Node("camera").Add(new UiCamera { Depth = Layer });
        panel = Templates.Create(PanelPath, layer);
        panel?.SetActive(false);
    }

    public void NewItemPopup(ItemPopupData next)
    {
        IsSuccessor = toast is not null;
        Hide();
        toast = next;
        World.FindTag<Sound_manager>("sound")?.GetItem();
        panel?.SetActive(true);
    }

    /// <summary>Closes the toast, by fading it out unless <paramref name="direct"/>.</summary>
    public void DelItemPopup(bool direct)
    {
        if (toast is null || direct)
        {
            Hide();
            return;
        }
        toast = null;
        fading = StartRoutine(FadeOut());
    }

    /// <summary>False when none is shown.</summary>
    public bool DeleteAllItemPopup()
    {
        if (toast is null) return false;
        Hide();
        return true;
    }

    private void Hide()
    {
        fading?.Stop();
        toast = null;
        panel?.SetActive(false);
        SetAlpha(1);
    }

    private IEnumerator FadeOut()
    {
        for (float alpha = 1; alpha > 0; alpha -= FadePerSecond * Time.RealDelta)
        {
            SetAlpha(alpha);
            yield return null;
        }
        Hide();
    }

    private void SetAlpha(float alpha)
    {
        if (panel?.GetComponent<Panel>() is { } drawn) drawn.Alpha = alpha;
    }
}
