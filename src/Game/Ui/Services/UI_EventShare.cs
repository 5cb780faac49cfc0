using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>The two pages of an event. No event runs, so nothing opens it, and there is nobody to hear its like and share buttons.</summary>
public sealed class UI_EventShare : Component
{
    private const int MAXTAB = 2;

    private TabRow tabs = null!;
    private SceneObject contents = null!;
    private bool enableShare;

    /// <param name="status">0 while the player may still share.</param>
    public void Recv_EventUserData(int status)
    {
        enableShare = status == 0;
        SetTab(tabs.Chosen);
    }

    protected override void Wake()
    {
        contents = Object.Part("window/contents");
        tabs = Object.Part<TabRow>("window/tabs");
        tabs.Changed += SetTab;
    }

    private void SetTab(int tabIndex)
    {
        contents.Part("1/bt_share").Paint(enableShare ? Tone.Blue : Tone.Grey);
        for (int i = 0; i < MAXTAB; i++) contents.Part($"{i}").SetActive(i == tabIndex);
    }

    /// <summary>A thing in the limelight, with a few words below.</summary>
    internal static void Poster(SceneObject poster, string icon, string text)
    {
        poster.Image("stage", "stage", 0, 80, 600, 380);
        poster.Icon("rays", "rays", 0, 80, 360).Object.Add(Liveliness.Turning(16));
        poster.Icon("icon", icon, 0, 80, 230);
        poster.Text("text", text, 0, -186, 580, 29, lines: 3);
    }

    [Template("UI/set_eventShare")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_eventShare");
        var window = screen.Window("window", "event_title", 720, 900, 0, -40);
        window.Tabs("tabs", 0, 296, 640, "event_like", "event_share");
        window.Well("well", 0, -60, 670, 716);
        var contents = window.Node("contents", 0, -4);
        var like = contents.Node("0");
        Poster(like, "heart", "event_likeInfo");
        like.Button("bt_like", "event_like", 0, -330, 340, tone: Tone.Blue);
        var share = contents.Node("1").SetActive(false);
        Poster(share, "friends", "event_shareInfo");
        share.Button("bt_share", "event_share", 0, -330, 340, tone: Tone.Grey);
        screen.Add<UI_EventShare>();
        return screen;
    }
}
