using Drumroad.Game.App;
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui;

/// <summary>Screens with a new player behind them, and no scene.</summary>
public abstract class ScreenFixture : NewPlayer
{
    protected static GuildManager Guild => GuildManager.Instance;

    protected ScreenFixture()
    {
        UiRoot.Build();
        Tutorial.Instance.FinishedSteps = -1;
        _ = GameManager.Instance;
    }

    protected static SceneObject Open(eGUISetID id) => UI_Control.Instance.StartUI(id)!;
    protected static void Press(SceneObject screen, string path) => Pointer.Click(screen.Part(path));
    protected static void PressTwice(SceneObject screen, string path) => Pointer.DoubleClick(screen.Part(path));

    /// <summary>Agrees to the question that stands, and answers whether there was one.</summary>
    protected static bool Agree()
    {
        if (Dialogs.GetPopUpYesButton() is not { } yes) return false;
        Pointer.Click(yes);
        return true;
    }
}
