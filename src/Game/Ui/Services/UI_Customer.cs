/*
 * Runs the help popup with the support id, the version, a way to the help page and a request for
 * granted gems. Build fits the window to the addresses that are set, Wake connects the buttons,
 * and OnStartUI fills in the texts. Gems that the desk reports are handed to MailManager.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>The player's support id, the way to help, and the gems that the help desk has granted.</summary>
public sealed class UI_Customer : Component
{
    /// <summary>
    /// Heights that add up to the window's, except ButtonSpan, which is the distance between the
    /// centres of the two lower buttons.
    /// </summary>
    private const float Facts = 470, Question = 100, Buttons = 110, ButtonSpan = 324;

    /// <summary>
    /// Korean players get their own page only if it has an address; otherwise the common one
    /// serves.
    /// </summary>
    private static Address HelpPage => Language.Current == Language.Korean && Common.HelpKorean.IsSet ? Common.HelpKorean : Common.Help;

    public void OnStartUI()
    {
        // Reading the id also makes and stores one if the save has none yet.
        Object.Part<Label>("window/id/userIDLabel").Text = Support.csUserUUID;
        Object.Part<Label>("window/version/txt_version").Text = VersionManager.GameVersion;
    }

    protected override void Wake()
    {
        Object.Part<Button>("window/id/bt_copy").OnClick(Copy);
        Object.Part<Button>("window/bt_help").OnClick(CsStart);
        Object.Part<Button>("window/bt_reward").OnClick(OnStartSupportRewardCheck);
    }

    /// <summary>
    /// SimpleError takes a text key, and here brings the good news as well as the bad.
    /// </summary>
    private static void Copy() => Dialogs.SimpleError(Desktop.Copy(Support.csUserUUID) ? "CopySuccess" : "desktop_noClipboard");
    private static void CsStart() => Links.Open(HelpPage.Uri);

    private static void OnStartSupportRewardCheck() => Support.AskForReward(gems =>
    {
        // A request that failed arrives as 0 gems. The result of SendCompensation picks the
        // message.
        if (MailManager.Instance.SendCompensation(gems)) Dialogs.SimpleError_Direct(Localization.Get("contactCS_finish", gems));
        else Dialogs.SimpleError("contactCS_null");
    });

    /// <summary>Ends with what the publisher has an address for.</summary>
    [Template("UI/set_customer")]
    private static SceneObject Build()
    {
        bool helps = HelpPage.IsSet, pays = Common.supportReward_URL.IsSet;
        // Both addresses give 470 + 100 + 110 = 680, help alone 580, neither 470.
        float height = Facts + (pays ? Question : 0) + (helps || pays ? Buttons : 0);
        // Places count from the window's middle. At a height of 680, top is 340, foot is 94 - 340
        // = -246, and the buttons stand at x -162 and 162. A lone button gets 0 and stands in the
        // middle.
        float top = height / 2, foot = 94 - top, apart = helps && pays ? ButtonSpan / 2 : 0;

        var screen = Kit.Screen("set_customer");
        screen.Dim();
        var window = screen.Window("window", "hub_help", 720, height);
        window.Text("txt_info", "customer_info", 0, top - 116, 620, 28, lines: 3);
        var id = window.Card("id", 0, top - 256, 640, 132);
        id.Text("title", "customer_id", -96, 34, 392, 24, Ink.Soft, Align.Left);
        id.Text("userIDLabel", "", -96, -16, 392, 42, align: Align.Left);
        id.Button("bt_copy", "customer_copy", 210, 0, 180, 88, Tone.Blue);
        var version = window.Card("version", 0, top - 374, 640, 76);
        version.Text("title", "option_version", -142, 0, 300, 24, Ink.Soft, Align.Left);
        version.Text("txt_version", "", 172, 0, 240, 30, align: Align.Right);
        window.Text("txt_reward", "customer_rewardInfo", 0, foot + 112, 620, 25, Ink.Soft, lines: 2).Object.SetActive(pays);
        // Both buttons are built even without an address and only switched off, because Wake looks
        // them up regardless.
        window.Button("bt_help", "customer_help", -apart, foot, 310, 96, Tone.Blue).Object.SetActive(helps);
        window.Button("bt_reward", "customer_reward", apart, foot, 310, 96, icon: "mail").Object.SetActive(pays);
        screen.Add<UI_Customer>();
        return screen;
    }
}
