using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

public static class TitleScene
{
    [Scene("Login")]
    private static IEnumerable<float> Build()
    {
        var ui = UiRoot.Build();
        var screen = new SceneObject("title", ui) { Tag = "ui" };
        screen.Add<Panel>();
        screen.Text("name", "Drumroad", 0, 360, 700, 120, Ink.Gold);
        screen.Button("bt_start", "title_start", 0, -420, 340, 110);
        screen.Add<UI_Title>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find("BGM/bgm_title"));
        yield return 1;
    }
}

/// <summary>The title: one press leads on.</summary>
public sealed class UI_Title : Component, IMainScreen
{
    public void Back() => GameManager.Instance.ApplicationQuit();

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        Object.Find("bt_start")!.GetComponent<Button>()!.OnClick(() => GameManager.Instance.MoveScene("Stage"));
    }
}
