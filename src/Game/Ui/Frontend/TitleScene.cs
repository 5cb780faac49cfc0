using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

public static class TitleScene
{
    [Scene("Login")]
    private static IEnumerable<float> Build()
    {
        var ui = UiRoot.Build();
        var screen = Kit.Screen("title");
        screen.SetParent(ui, keepWorldPose: false);
        screen.Tag = "ui";
        var logo = Templates.Create("UI/logo", screen)!;
        logo.LocalPosition = new(0, 392, 0);
        logo.LocalScale = new(1.12f);
        logo.Pin(0, 0.8f);

        var start = screen.Node("bt_start", 0, -478);
        // The button sits at y -478 and its hit area is centred 478 above it, so the area spans
        // 4000 by 4000 around the middle and a tap anywhere starts.
        start.Add(new HitArea { Size = new(4000, 4000), Centre = new(0, 478) });
        start.Add(new Button { Face = start.Node("face") });
        var text = start.Part("face").Text("text", "title_start", 0, 0, 640, 52, Ink.White);
        var pulse = new TweenScale { From = new(0.96f), To = new(1.05f), Duration = 0.9f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true };
        text.Object.Add(pulse);
        // Hidden until UI_LogIn has asked all its questions and shows it.
        start.Pin(0, -1).SetActive(false);

        screen.Text("txt_version", "", -235, -612, 290, 19, Ink.White, Align.Left).Pin(-1, -1);
        screen.Text("copyright", "title_copyright", 235, -612, 290, 19, Ink.White, Align.Right).Pin(1, -1);
        screen.Add<UI_LogIn>();

        new SceneObject("camera") { LocalPosition = new(0, 16.8f, 27), LocalEuler = new(7, 180, 0) }
            .Add(new Camera { FieldOfView = 45, ShadowDistance = 24, ShadowRadius = 15 });
        new SceneObject("world") { LocalEuler = new(0, -27, 0) }.Add<TitleWorld>();
        Sound_manager.Create();
        GetVolmue.Create(Sounds.Find("BGM/bgm_title"));
        yield return 1;
    }
}
