/*
 * Asks whether to leave the game, and in the town also offers a list of other games. Build makes
 * the box, Wake connects its three buttons once, and Enabled decides at each showing whether the
 * offer appears, because that depends on the scene at that moment.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Asks before the game ends, and has other games to offer.</summary>
public sealed class UI_Quit : Popup
{
    /// <summary>
    /// Heights of the question: 70 when it stands alone over the two answers, 126 when the offer
    /// button at -26 needs the room between.
    /// </summary>
    private const float TextAlone = 70, TextOverOffer = 126;

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_yes").OnClick(Window.Close);
        Object.Part<Button>("window/bt_no").OnClick(Close);
        Object.Part<Button>("window/bt_moreGames").OnClick(MoreGame);
    }

    protected override void Enabled()
    {
        base.Enabled();
        // In a battle the list would close the settings, and the fight would go on behind it.
        bool isOffered = Common.MoreGames.IsSet && !SceneManager.Instance.IsGame();
        Object.Part("window/bt_moreGames").SetActive(isOffered);
        Object.Part("window/txt_info").LocalPosition = new(0, isOffered ? TextOverOffer : TextAlone, 0);
    }

    private void MoreGame()
    {
        // The question goes away first, so the list does not open on top of it.
        Close();
        MoreGameManager.Instance.ShowMoreGame(null, isButton: true);
    }

    [Template("UI/set_quit")]
    private static SceneObject Build()
    {
        var box = Kit.Screen("quit");
        var window = box.Window("window", "", 680, 460, closes: false);
        window.Text("txt_info", "confirm_quit", 0, TextAlone, 600, 32, lines: 3);
        window.Button("bt_moreGames", "hub_moreGames", 0, -26, 580, tone: Tone.Violet);
        window.Button("bt_no", "button_no", -155, -140, 270, tone: Tone.Grey);
        window.Button("bt_yes", "button_yes", 155, -140, 270);
        box.Add<UI_Quit>();
        return box;
    }
}
