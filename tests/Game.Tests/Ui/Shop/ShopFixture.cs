using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Shop;

/// <summary>Shops without a town around them, and a player with an empty purse.</summary>
public abstract class ShopFixture : NewPlayer
{
    protected static GuildManager Guild => GuildManager.Instance;
    private readonly World world;

    protected ShopFixture()
    {
        Templates.Register(typeof(GameManager).Assembly);
        world = new World();
        UiRoot.Build();
        UI_Control.Instance.ClearData();
        TutorialProgress.Save(-1);
        for (int money = 1; money <= 6; money++) Guild.ChargeMoney(money, -Guild.GetMoney(money));
    }

    public override void Dispose()
    {
        GameManager.Instance.ClosePopup();
        UI_Control.Instance.ClearData();
        _ = new World();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static SceneObject Open(eGUISetID id) => UI_Control.Instance.StartUI(id)!;
    protected static void Press(SceneObject screen, string path) => screen.Part<Button>(path).Click();
    protected static void SayYes() => GameManager.Instance.GetPopUpYesButton()!.GetComponent<Button>()!.Click();

    protected void Run(float seconds)
    {
        for (float t = 0; t < seconds; t += 1 / 60f) world.Step();
    }
}
