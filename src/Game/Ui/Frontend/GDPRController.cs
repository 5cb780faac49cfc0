/*
 * Shows one of two windows, the question or the farewell that follows a refusal, and stores the
 * answer in the preferences. CheckGDPR tells whether to ask, and Open starts the screen with a
 * callback and the place it was called from. Agreeing stores true, closes the screen and runs the
 * callback; quitting from the farewell stores false and closes the game.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Asks for consent: before the first game, and again from the settings, where it can be taken back.</summary>
public sealed class GDPRController : Component, IBackKey
{
    private static readonly HashSet<string> consentCountries = new(StringComparer.OrdinalIgnoreCase)
    {
        "gr", "nl", "dk", "de", "lv", "ro", "lu", "lt", "mt", "be", "bg", "se", "es",
        "sk", "si", "ie", "ee", "gb", "at", "it", "cz", "hr", "cy", "pt", "pl", "fr", "fi", "hu", "is", "li", "no",
    };

    private SceneObject question = null!, farewell = null!;
    private Action? onAgree;
    private bool isIntro;

    /// <summary>Whether the player's country asks for consent. A country that is not known is asked for again next time.</summary>
    public static bool CheckGDPR(string country)
    {
        // Nothing stored counts as true, so the country is looked at. Once false is stored, this
        // line answers for good: after "US", a later "DE" still gives false.
        if (!Prefs.GetBoolean(PrefsKeys.is_GDPR_EU_Country, true)) return false;
        if (country is "" or "none" or "UN") return false;
        // Case does not matter: "DE" finds "de", and true is stored and returned.
        bool applies = consentCountries.Contains(country);
        Prefs.SetBoolean(PrefsKeys.is_GDPR_EU_Country, applies);
        return applies;
    }

    /// <summary>
    /// OnStartUI reads isIntro, so both values have to be set before it runs.
    /// </summary>
    public static void Open(Action? agreed, bool isIntro) =>
        UI_Control.Instance.StartUI<GDPRController>(eGUISetID.GDPR, dialog => (dialog.onAgree, dialog.isIntro) = (agreed, isIntro));

    public void Back()
    {
        // Back from the farewell leads to the question. From the question it counts as a refusal
        // in the intro, but merely closes the screen in the settings.
        if (farewell.ActiveSelf) ShowQuestion(true);
        else if (isIntro) ShowQuestion(false);
        else UI_Control.Instance.CloseUI(eGUISetID.GDPR);
    }

    public void OnStartUI()
    {
        ShowQuestion(true);
        question.Part("bt_close").SetActive(!isIntro);
    }

    protected override void Wake()
    {
        question = Object.Part("question");
        farewell = Object.Part("farewell");
        question.Part<Button>("bt_yes").OnClick(OnAgrre);
        // Refusing stores nothing yet; the answer is written when the player quits.
        question.Part<Button>("bt_no").OnClick(() => ShowQuestion(false));
        question.Part<Button>("bt_learnMore").LeadTo(Common.Privacy);
        farewell.Part<Button>("bt_back").OnClick(() => ShowQuestion(true));
        farewell.Part<Button>("bt_quit").OnClick(AppQuit);
    }

    private void ShowQuestion(bool on)
    {
        question.SetActive(on);
        farewell.SetActive(!on);
    }

    private void OnAgrre()
    {
        Prefs.SetBoolean(PrefsKeys.isAgreeGDPR, true);
        UI_Control.Instance.CloseUI(eGUISetID.GDPR);
        // Called last, when the answer is stored and this screen is closed, so the callback can
        // read the one and open another in place of the other.
        onAgree?.Invoke();
    }

    private static void AppQuit()
    {
        Prefs.SetBoolean(PrefsKeys.isAgreeGDPR, false);
        Window.Close();
    }

    [Template("UI/set_consent")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_consent");
        screen.Dim();
        var question = screen.Window("question", "consent_title", 700, 640);
        question.Text("text", "consent_text", 0, 80, 600, 30, lines: 9);
        question.Button("bt_learnMore", "consent_more", 0, -130, 290, 72, Tone.Blue);
        question.Button("bt_no", "consent_no", -160, -230, 290, tone: Tone.Grey);
        question.Button("bt_yes", "consent_yes", 160, -230, 290);
        // Hidden from the start, as the question comes first. The names of windows and buttons
        // here are those that Wake looks up.
        var farewell = screen.Window("farewell", "consent_bye_title", 700, 500, closes: false).SetActive(false);
        farewell.Text("text", "consent_bye", 0, 40, 600, 30, lines: 6);
        farewell.Button("bt_quit", "consent_quit", -160, -160, 290, tone: Tone.Red);
        farewell.Button("bt_back", "consent_back", 160, -160, 290);
        screen.Add<GDPRController>();
        return screen;
    }
}
