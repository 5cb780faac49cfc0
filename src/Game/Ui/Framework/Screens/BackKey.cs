using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>The back key, and presses beside a screen.</summary>
public sealed class BackKey : Component
{
    protected override void Update()
    {
        if (Input.WentBack && !InputLock.IsOn) Back();
    }

    // Late, so that the scene has seen the screen open and has left the press alone.
    protected override void LateUpdate()
    {
        if (Input.WentDown && !InputLock.IsOn) UI_Control.Instance.Press(Touch.Pressed);
    }

    private void Back()
    {
        if (Dialogs.Back() || UI_Control.Instance.CloseLastUI()) return;
        if (World.FindTag<IMainScreen>("ui") is { } main) main.Back();
        else Dialogs.ApplicationQuit();
    }
}
