/*
 * Gives the service tests a town together with an Outside, and short ways to the open screen, the
 * scene's UI and the message box. A test sets up its data, calls Arrive or Title to build the
 * scene from it, and then clicks through Pointer.
 */
using Drumroad.Game.App;
using Drumroad.Game.Tests.House;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Services;

/// <summary>The town, with a world outside.</summary>
public abstract class ServiceFixture : TownFixture
{
    /// <summary>
    /// Initializers run before the base constructor, so the server and the desktop stand before the
    /// town is built.
    /// </summary>
    internal Outside Outside { get; } = new();

    protected static GameManager Game => GameManager.Instance;
    protected static UI_Control Screens => UI_Control.Instance;
    protected static SceneObject Front => Screens.FrontUI!;
    protected static SceneObject Main => World.FindTag("ui")!;
    protected static SceneObject? Box => Dialogs.Shown?.Object;
    protected static string? Told => Box?.GetComponentsBelow<Label>().First().Text;

    public override void Dispose()
    {
        Outside.Dispose();
        base.Dispose();
    }

    protected void Arrive()
    {
        SceneManager.Instance.StartScene(eSceneType.House);
        Enter();
    }

    protected static void Click(SceneObject below, string name) => Pointer.Click(below.FindDeep(name)!);

    protected static void SideMenu(string entry)
    {
        Click(Main, "bt_menu");
        Click(Main, entry);
    }

    /// <summary>Lets other threads answer while hardly any of the game's time passes.</summary>
    protected static void Answered() => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Real time passes while the game's clock nearly stands still, so a limit counted in game
        // time does not run out first.
        World.Step(1e-5f);
        return !BusyMark.IsLoading();
    }, TimeSpan.FromSeconds(20)));

    protected static void Title()
    {
        Screens.ClearData();
        _ = new World();
        SceneManager.Instance.StartScene(eSceneType.Login);
        World.LoadScene("Login");
        // A few tiny steps let the scene start without using up its waiting time.
        for (int i = 0; i < 3; i++) World.Step(1e-5f);
    }
}
