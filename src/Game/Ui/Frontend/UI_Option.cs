/*
 * Connects the settings screen to the values behind it. Wake sets each control to its stored value
 * and only then listens, so that building the screen changes nothing; from then on a change is
 * stored at once and, where it matters, handed to the running scene. OnStartOptionUI and
 * OnCloseOptionUI frame a visit and stop and free the time of a battle. The language and account
 * popups lie over the window, and Back closes them before the window itself. Every way out of the
 * scene closes the settings first.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.BattleHud;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>The settings, in the town and over a paused battle. Each takes effect and is kept at once.</summary>
public sealed partial class UI_Option : Component, IBackKey
{
    /// <summary>In English whatever the language: it speaks to those who cannot have their own.</summary>
    private const string NoFont = "This computer has no font for the grey languages.\nInstall one, then start the game again.";

    private SceneObject popLanguage = null!, popAccount = null!;

    public void Back()
    {
        if (popLanguage.ActiveSelf || popAccount.ActiveSelf) CloseSubUI();
        else UIOff();
    }

    public void OnStartOptionUI()
    {
        // Time stands still in battle, except in RAID_CLAN, where it runs on behind the settings.
        // The hold is kept under this object, and OnCloseOptionUI frees it by the same key.
        if (SceneManager.Instance.IsGame() && StageManager.Instance.m_gameMode != GAMEMODE.RAID_CLAN) Time.Hold(this, 0);
        // A popup left open on the last visit would otherwise be there again.
        CloseSubUI();
    }

    public void OnCloseOptionUI() => Time.Free(this);

    protected override void Wake()
    {
        var window = Object.Part("window");
        popLanguage = Object.Part("set_popup_language");
        popAccount = Object.Part("set_popup_account");

        Slide("bgm", Volumes.Music, value => Volumes.Music = value);
        Slide("sfx", Volumes.Effects, value => Volumes.Effects = value);
        Slide("voice", Volumes.Voices, value => Volumes.Voices = value);
        Slide("control", Crypto.GetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY), SetControlSensitivity);

        var quality = window.Part<TabRow>("quality");
        // No stored quality means automatic, which is step 0: null + 1 stays null and falls to 0.
        // Quality 0 becomes step 1, and the handler below takes the 1 off again.
        quality.ChooseSilently((int?)PictureOptions.Quality + 1 ?? 0);
        quality.Changed += chosen => PictureOptions.Quality = chosen == 0 ? null : (Quality)(chosen - 1);

        bool isBattle = SceneManager.Instance.IsGame();
        // The scene is asked once, here, so one instance of this screen serves either the town or
        // a battle.
        window.Part("set_house").SetActive(!isBattle);
        window.Part("set_stage").SetActive(isBattle);
        // Everything about the account leads out of a run.
        window.Part("bt_account").SetActive(!isBattle);
        // Multiplying by (0, 1, 0) clears x and keeps y: the button moves from (-168, -348) to the
        // middle at (0, -348).
        if (isBattle) window.Part("bt_language").LocalPosition *= Vector3.UnitY;
        // Glow has a switch in each group for the same setting; both are wired, though one alone
        // is visible.
        Switch("set_house/Shader", PictureOptions.Glow, on => PictureOptions.Glow = on);
        Switch("set_stage/Shader", PictureOptions.Glow, on => PictureOptions.Glow = on);
        Switch("set_house/pushAlarm", Preferences.GetInt("pushOn", 1) > 0, PushToggle);
        Switch("set_stage/damage", Crypto.GetPrefsInt("show_damage", DEFINE.DEF_SHOW_DAMAGE) > 0, DamageOn);
        Switch("set_stage/crossHair", Preferences.GetInt("crossHair", 1) > 0, CrossHairToggle);

        window.Part<Button>("bt_language").OnClick(ShowLanguages);
        window.Part<Button>("bt_account").OnClick(() => popAccount.SetActive(true));
        window.Part<Button>("set_house/cloud/bt_save").OnClick(LoginMng.Instance.CloudSave);
        window.Part<Button>("set_house/cloud/bt_load").OnClick(LoginMng.Instance.CloudLoad);
        window.Part<Button>("set_house/bt_title").OnClick(ToIntro);
        window.Part<Button>("set_house/bt_quit").OnClick(Quit);
        window.Part<Button>("set_stage/bt_home").OnClick(AskToLeave);
        foreach (var button in popLanguage.Part("window/grid").Children) button.GetComponent<Button>()!.OnClick(SelectLanguage);
        foreach (var pop in (SceneObject[])[popLanguage, popAccount]) pop.Part<Button>("window/bt_back").OnClick(CloseSubUI);
        popAccount.Part<Label>("window/num_version").Text = VersionManager.GameVersion;
        // Without a support address there is nothing to write to, so the button is hidden.
        popAccount.Part<Button>("window/bt_mail").OnClick(SupportMail).Object.SetActive(Common.SupportMail is not null);
        popAccount.Part<Button>("window/bt_LogOut").OnClick(LogOut);
        // Nothing has to follow the consent here, hence no callback; the title screen passes one
        // to go on.
        popAccount.Part<Button>("window/gdprButton").OnClick(() => GDPRController.Open(null, isIntro: false));
        popAccount.Part("window/gdprButton").SetActive(Prefs.GetBoolean(PrefsKeys.isAgreeGDPR, false));
        // Must come after both buttons were shown or hidden above, as it places them by what is
        // visible.
        CentreAccountButtons();
    }

    /// <summary>
    /// The row is the name of a card in the layout: "bgm" leads to window/bgm/Slider. The value is
    /// set silently before apply is attached, so apply hears only later changes.
    /// </summary>
    private void Slide(string row, float value, Action<float> apply)
    {
        var slider = Object.Part<Slider>($"window/{row}/Slider");
        slider.SetSilently(value);
        slider.Changed += apply;
    }

    private static void SetControlSensitivity(float value)
    {
        Crypto.SetPrefsFloat("controlSensitivity", value);
        // The Player tag may carry either control, depending on the scene, or none; the one found
        // takes the value at once, and the stored one serves the next scene.
        World.Current.FindTag<StripControl>("Player")?.SetControlSensitivity(value);
        World.Current.FindTag<SteeringInput>("Player")?.SetControlSensitivity(value);
    }

    /// <summary>
    /// Works as Slide does, but the row may include its group: "set_stage/damage" leads to
    /// window/set_stage/damage/Toggle.
    /// </summary>
    private void Switch(string row, bool isOn, Action<bool> apply)
    {
        var toggle = Object.Part<Toggle>($"window/{row}/Toggle");
        toggle.SetSilently(isOn);
        toggle.Changed += apply;
    }

    private void DamageOn(bool on)
    {
        Crypto.SetPrefsInt("show_damage", on ? 1 : 0);
        World.FindTag<UI_ingame>("ui")?.ShowDamageTxt(on);
    }

    private void CrossHairToggle(bool on)
    {
        Preferences.SetInt("crossHair", on ? 1 : 0);
        World.FindTag<BulletManager>("bulletManager")?.BulletShadowOn(on);
    }

    private static void PushToggle(bool on)
    {
        Preferences.SetInt("pushOn", on ? 1 : 0);
        // Off withdraws all that is scheduled and ends here; on schedules the bonus bread message
        // again and confirms with the server time.
        if (!on)
        {
            LoginMng.Instance.Notifications.CancelAll();
            return;
        }
        GuildManager.Instance.SetBonusBreadPush();
        Dialogs.SimpleError_Direct(Localization.Get("pushApporve", UserManager.GetServerTime()));
    }

    /// <summary>
    /// Painted anew at each opening, because the choice may have changed since. A language without
    /// a font is grey and cannot be pressed, even if it is the current one; the note appears if at
    /// least one is grey.
    /// </summary>
    private void ShowLanguages()
    {
        popLanguage.SetActive(true);
        var note = popLanguage.Part<Label>("window/txt_noFont");
        note.Text = "";
        foreach (var button in popLanguage.Part("window/grid").Children)
        {
            var language = Language.OfCode(button.Name)!;
            bool isChosen = language == Language.Current, hasFont = LanguageFonts.CanShow(language);
            button.Paint(!hasFont ? Tone.Grey : isChosen ? Tone.Green : Tone.Blue);
            button.GetComponent<Button>()!.IsEnabled = hasFont;
            button.Part("chosen").SetActive(isChosen);
            if (!hasFont) note.Text = NoFont;
        }
    }

    private void SelectLanguage(Button button)
    {
        // The language changes first, since the labels refreshed below are to be written in it.
        // Name card and building names exist only in the town, so elsewhere the lookups find
        // nothing and are passed over.
        LanguageFonts.SetLanguage(Language.OfCode(button.Object.Name)!);
        CloseSubUI();
        UI_Control.Instance.DropClosed();
        World.FindTag<Cha_Control_House>("Player")?.RefreshNameCard();
        World.FindTag<UI_House>("ui")?.RefreshBuildIconName();
    }

    private void CloseSubUI()
    {
        popLanguage.SetActive(false);
        popAccount.SetActive(false);
    }

    private static void SupportMail()
    {
        // If no mail program could be opened, the address is shown instead, so that the player can
        // write by other means.
        if (Common.SupportMail is { } desk && !Desktop.WriteMail(desk, UserManager.Instance.AccountName + " "))
            Dialogs.SimpleError_Direct(Localization.Get("desktop_noMail", desk.Address));
    }

    private static void UIOff() => UI_Control.Instance.CloseUI(eGUISetID.OptionInfo);

    private static void AskToLeave()
    {
        // What is lost depends on the mode, so the mode names the text of the question.
        string whatItCosts = BattleModes.Of(StageManager.Instance.m_gameMode).LeavingCosts;
        Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get(whatItCosts), ToHouse);
    }

    /// <summary>A battle that has begun is lost, unless it was won behind the settings; its result leads home.</summary>
    private static void ToHouse()
    {
        UIOff();
        // No referee in the scene counts as not won: the comparison with true turns null into
        // false.
        bool isWon = World.Current.FindComponent<Referee>()?.IsWon == true;
        if (StageManager.Instance.GetPlayData() is { isStartGame: true }) StageManager.Instance.SetStageResult(isWon);
        // In TEST this method moves to the town itself; in other modes it leaves that to the
        // result.
        if (StageManager.Instance.m_gameMode == GAMEMODE.TEST) GameManager.Instance.MoveScene("House");
    }

    private static void ToIntro()
    {
        UIOff();
        GameManager.Instance.MoveScene("Login");
    }

    private static void LogOut()
    {
        UIOff();
        GameManager.Instance.LogOut();
    }

    private static void Quit()
    {
        UIOff();
        Dialogs.ApplicationQuit();
    }
}
