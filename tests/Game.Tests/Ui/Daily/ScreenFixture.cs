/*
 * Gives screen tests a registered set of templates, a World, an empty UI root and a game manager,
 * with the tutorial progress saved as -1. Derived tests open a screen, press its parts and let
 * time pass with Run; Dispose clears the screens and sets up another World before the base cleans
 * up.
 */
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Daily;

/// <summary>Screens with a new player behind them, and no scene.</summary>
public abstract class ScreenFixture : NewPlayer
{
    protected static GuildManager Guild => GuildManager.Instance;
    private readonly World world;

    protected ScreenFixture()
    {
        Templates.Register(typeof(GameManager).Assembly);
        world = new World();
        UiRoot.Build();
        UI_Control.Instance.ClearData();
        TutorialProgress.Save(-1);
        _ = GameManager.Instance;
    }

    public override void Dispose()
    {
        UI_Control.Instance.ClearData();
        _ = new World();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static SceneObject Open(eGUISetID id) => UI_Control.Instance.StartUI(id)!;
    /// <summary>
    /// Clicks the button itself and not a point on the screen, so whatever lies above it does not
    /// matter.
    /// </summary>
    protected static void Press(SceneObject screen, string path) => screen.Part<Button>(path).Click();
    /// <summary>Agrees to the question that stands, and answers whether there was one.</summary>
    protected static bool Agree()
    {
        // With no question open, or no button on it, nothing is pressed and the answer is false.
        if (GameManager.Instance.GetPopUpYesButton()?.GetComponent<Button>() is not { } yes) return false;
        yes.Click();
        return true;
    }

    protected void Run(float seconds)
    {
        // Steps at 60 a second, so Run(1) makes about sixty; zero or less makes none.
        for (float t = 0; t < seconds; t += 1 / 60f) world.Step();
    }
}
