using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>The notice of an event, which the player may put away for the day. No event runs, so nothing opens it.</summary>
public sealed class UI_EventBanner : Component
{
    protected override void Wake() => Object.Part<Button>("window/bt_stop").OnClick(StopToday);

    private static void StopToday()
    {
        NotToday.EventBanner.IsPutAway = true;
        UI_Control.Instance.CloseUI(eGUISetID.EventBanner);
    }

    [Template("UI/set_eventBanner")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_eventBanner");
        var window = screen.Window("window", "event_title", 700, 760);
        UI_EventShare.Poster(window.Node("poster", 0, 30), "gift", "event_news");
        window.Button("bt_stop", "wing_stop", -160, -296, 290, tone: Tone.Grey);
        window.Button("bt_page", "event_page", 160, -296, 290, tone: Tone.Blue);
        screen.Add<UI_EventBanner>();
        return screen;
    }
}
