/*
 * Runs the title screen. Wake brings the saved game into order and wires the button; Start then
 * leads through a chain in which each step calls the next: privacy consent, other games, terms,
 * and at last the start button. A tap on that button sets up an offline account and goes on by the
 * state of the save. TitleWorld is told to dash once the player is on the way.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>The title. It asks what has to be asked once, then waits for a tap that leads to the town, or a new player into the tale.</summary>
public sealed class UI_LogIn : Component, IMainScreen
{
    private const float TermsRead = 1.5f;

    private SceneObject start = null!;

    public void Back() => Dialogs.ApplicationQuit();

    protected override void Wake()
    {
        SceneManager.Instance.ClearData();
        // Rescue comes before Unpack, and both before OfflineBtnClick reads SavedGame.State.
        SavedGame.Rescue();
        SavedGame.Unpack();
        start = Object.Part("bt_start");
        start.GetComponent<Button>()!.OnClick(OfflineBtnClick);
        Object.Part<Label>("txt_version").Say("title_version", VersionManager.GameVersion);
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        Preferences.SetInt("prevGameMode", -1);
        InitLanguage();
        // Consent is asked only where CheckGDPR says so for the country and it has not been given
        // yet; otherwise the chain goes straight on.
        if (GDPRController.CheckGDPR(SystemLocale.Country) && !Prefs.GetBoolean(PrefsKeys.isAgreeGDPR, false)) GDPRController.Open(OnAgreeGDPR, isIntro: true);
        else OnAgreeGDPR();
    }

    /// <summary>Takes the computer's language, once for each save and before anything is asked.</summary>
    private static void InitLanguage()
    {
        if (SaveFile.GetBool("languageChange")) return;
        Localization.Language = LanguageFonts.OfSystem.Name;
        SaveFile.SetBool("languageChange", true);
    }

    private void OnAgreeGDPR()
    {
        // The flag counts as true when it was never saved. The first start clears it and goes
        // right to the terms; later starts show other games first, and CheckTerms runs as their
        // callback.
        if (!Prefs.GetBoolean(PrefsKeys.isFirstPlay, true))
        {
            MoreGameManager.Instance.ShowMoreGame(CheckTerms, isButton: false);
            return;
        }
        Prefs.SetBoolean(PrefsKeys.isFirstPlay, false);
        MoreGameManager.Instance.isFirstShowMoreGame = true;
        CheckTerms();
    }

    private void CheckTerms()
    {
        if (Language.Current == Language.Korean && !SaveFile.GetBool("applyTerm")) UI_Terms.Open(OnTermsAccepted);
        else start.SetActive(true);
    }

    private void OnTermsAccepted()
    {
        SaveFile.SetBool("applyTerm", true);
        Dialogs.SimpleError_Direct(Localization.Get("pushApporve", UserManager.GetServerTime()));
        // Gives the notice 1.5 seconds to be read before a tap can start the game.
        CallLater(() => start.SetActive(true), TermsRead);
    }

    private void OfflineBtnClick()
    {
        UserManager.Instance.SetAccountType(UserManager.Offline, save: true);
        UserManager.Instance.CreateLocalUser();
        // An empty save begins anew, a lost profile needs a yes before going to the town, and any
        // other state goes there directly.
        switch (SavedGame.State)
        {
            case SaveState.Empty:
                GameManager.Instance.NewStart();
                Dash();
                break;
            case SaveState.ProfileLost:
                Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get("confirm_newProfile"), ToHouse);
                break;
            default:
                ToHouse();
                break;
        }
    }

    private void ToHouse()
    {
        GameManager.Instance.MoveScene("House");
        // MoveScene need not begin a load, so the runners dash only if one is under way.
        if (GameManager.Instance.loadSceneOn) Dash();
    }

    private void Dash() => World.FindComponent<TitleWorld>()?.Dash();
}
