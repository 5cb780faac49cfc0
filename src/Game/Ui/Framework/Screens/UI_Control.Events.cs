using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>What happens to open screens from outside: a press beside them, a new day.</summary>
public sealed partial class UI_Control
{
    /// <summary>The frame in which a screen last opened or closed. Its press has done its work.</summary>
    private int changedIn = -1;

    private IEnumerable<BaseTwinUIData> OpenScreens => open.Select(Find).OfType<BaseTwinUIData>();

    /// <summary>The pointer has gone down, on a widget or on none. Beside the front screen that counts as the back key.</summary>
    public void Press(HitArea? pressed)
    {
        if (changedIn != Time.Frame && OpenScreens.LastOrDefault() is { } front && IsBeside(front, pressed)) CloseLastUI();
    }

    /// <summary>No screen goes on showing yesterday. False when none that is open cares.</summary>
    public bool BeginDay()
    {
        var daily = OpenScreens.Where(screen => screen.Entry.Midnight != Midnight.Stays).Reverse().ToArray();
        foreach (var screen in daily)
        {
            if (screen.Entry.Midnight == Midnight.Closes) CloseUI(screen.Id);
            else if (screen.bOpenUI) Tell(screen, screen.Entry.OnOpen);
        }
        return daily.Length > 0;
    }

    /// <summary>The second half of a double click is not meant for what now lies under the pointer. A battle needs every press.</summary>
    private static void EndClick()
    {
        if ((Input.IsDown || Input.WentUp) && SceneManager.Instance.GetScene() != eSceneType.Game) Dialogs.SkipSecondClick();
    }

    private bool IsBeside(BaseTwinUIData front, HitArea? pressed)
    {
        if (pressed is null) return !OpenScreens.Any(screen => screen.transUI.GetComponent<IShowroom>() is { IsUnderPointer: true });
        if (!front.Entry.IsShy || pressed.Layer == Layers.GuiSystem) return false;
        for (var part = pressed.Object; part is not null; part = part.Parent)
            if (part == front.transUI) return false;
        return true;
    }
}
