/*
 * Shows the user's id and country, with buttons for consent, more games and the help desk's
 * reward. Build makes the tree, and Wake finds its parts by path, so the names in both must agree.
 * Start may then open the popup of games unasked.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Frontend;

namespace Drumroad.Game.Ui.Services;

/// <summary>A publisher's panel for any scene; none carries it today. It shows what the help desk answers and grants nothing.</summary>
public sealed class MainLobbyController : Component
{
    private static MoreGameManager Games => MoreGameManager.Instance;

    protected override void Wake()
    {
        Object.Part<Label>("window/card/userIDLabel").Text = Localization.Get("lobby_user", Support.csUserUUID, Common.userCountryCode);
        // Shown where CheckGDPR holds for the country, and also wherever consent is already
        // stored, so that it can be looked at again.
        bool isAsked = GDPRController.CheckGDPR(SystemLocale.Country) || Prefs.GetBoolean(PrefsKeys.isAgreeGDPR, false);
        Object.Part<Button>("window/gdprButton").OnClick(() => GDPRController.Open(null, isIntro: false)).Object.SetActive(isAsked);
        // One address is enough, because the click falls back from the list of games to the
        // publisher's page.
        Object.Part<Button>("window/bt_moreGames").OnClick(OnClickMoreGame).Object.SetActive(Common.MoreGames.IsSet || Common.Publisher.IsSet);
        Object.Part<Button>("window/bt_reward").OnClick(OnStartSupportRewardCheck);
    }

    protected override void Start() => CheckFirstShowMoreGame();

    private static void CheckFirstShowMoreGame()
    {
        // An unset isFirstPlay counts as true, so the first run offers nothing. It must be read
        // before the next line stores false. The list counts only if it has already loaded;
        // nothing here loads it or waits.
        bool isDue = !Prefs.GetBoolean(PrefsKeys.isFirstPlay, true) && !Games.isFirstShowMoreGame && Games.List.Games.Count > 0;
        Prefs.SetBoolean(PrefsKeys.isFirstPlay, false);
        // Set even when nothing was due. From then on MoreGameManager loads with a roll of 0
        // instead of a random one.
        Games.isFirstShowMoreGame = true;
        if (isDue) MoreGameContainer.Open(null);
    }

    private static void OnClickMoreGame() => BusyMark.Await(Games.Initialize(), list =>
    {
        if (list.Games.Count > 0) MoreGameContainer.Open(null);
        else Links.Open(Common.Publisher.Uri);
    });

    private void OnStartSupportRewardCheck()
    {
        var log = Object.Part<Label>("window/log/logTextLabel");
        // Zero and negative amounts both read as no inquiry.
        Support.AskForReward(paid => log.Text = paid < 1 ? Localization.Get("lobby_noInquiry") : Localization.Get("lobby_paid", paid));
    }

    [Template("UI/set_publisher")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_publisher");
        var window = screen.Window("window", "lobby_title", 720, 820, closes: false);
        window.Card("card", 0, 256, 640, 160).Text("userIDLabel", "", 0, 0, 600, 28, lines: 3);
        window.Image("log", "card_dark", 0, 82, 640, 160).Object.Text("logTextLabel", "customer_rewardInfo", 0, 0, 590, 27, Ink.Plain, lines: 3);
        window.Button("bt_reward", "customer_reward", 0, -76, 640, icon: "mail");
        window.Button("bt_moreGames", "hub_moreGames", 0, -186, 640, tone: Tone.Violet);
        window.Button("gdprButton", "option_consent", 0, -296, 640, tone: Tone.Blue);
        screen.Add<MainLobbyController>();
        return screen;
    }
}
