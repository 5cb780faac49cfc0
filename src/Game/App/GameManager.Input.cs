using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.App;

/// <summary>The back key, presses beside a screen, and the one lock on all that the player's hand can do.</summary>
public sealed partial class GameManager
{
    private const uint GuiMask = 1u << Layers.Gui | 1u << Layers.GuiSystem;
    private const uint LockedMask = 1u << Layers.GuiSystem;

    /// <summary>During a show, a film, a wait or a scene change. Whoever reads the pointer without a widget asks this first.</summary>
    public bool IsInputLocked => GetCamUI()?.EventMask == LockedMask || loadSceneOn || IsLoading() || Interlude.IsPlaying;

    /// <summary>Locks the screens, the town and the back key for a show, or frees them. A new scene starts unlocked.</summary>
    public void DisableInput(bool disable)
    {
        if (GetCamUI() is { } camera) camera.EventMask = disable ? LockedMask : GuiMask;
    }

    // Late, so that the scene has seen the screen open and has left the press alone.
    protected override void LateUpdate()
    {
        if (Input.WentDown && !IsInputLocked) UI_Control.Instance.Press(Touch.Pressed);
    }

    private void Back()
    {
        if (IsInputLocked) return;
        if (popBase is { Shown: { } box }) box.Back();
        else if (!UI_Control.Instance.CloseLastUI())
        {
            if (World.FindTag<IMainScreen>("ui") is { } main) main.Back();
            else ApplicationQuit();
        }
    }
}
