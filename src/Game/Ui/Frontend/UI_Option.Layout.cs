/*
 * Builds the settings screen that the other half of UI_Option brings to life. Build lays out the
 * window, then the language and account popups, and adds the component last, since its Wake looks
 * the parts up by name. Those names are the contract between the two halves: rename one here and
 * the path there must follow. The parts for town and battle share the same space in two groups, of
 * which Wake shows one.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Frontend;

public sealed partial class UI_Option
{
    /// <summary>
    /// Rows are 84 high and 94 apart, which leaves 10 between them. Top is the height of the first:
    /// the four sliders stand at 436, 342, 248 and 154.
    /// </summary>
    private const float RowWidth = 660, RowHeight = 84, RowGap = 94, Top = 436;

    [Template("UI/set_option")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_option");
        screen.Dim();
        var window = screen.Window("window", "option_title", 740, 1076, y: -88);
        (string Name, string Icon)[] sliders = [("bgm", "option_music"), ("sfx", "option_sound"), ("voice", "option_voice"), ("control", "option_steering")];
        for (int i = 0; i < sliders.Length; i++)
        {
            var row = window.Card(sliders[i].Name, 0, Top - i * RowGap, RowWidth, RowHeight);
            row.Text("text", sliders[i].Icon, -190, 0, 240, 28, align: Align.Left);
            row.Slide("Slider", 120, 0, 340);
        }

        window.Text("title_quality", "option_quality", -190, 50, 240, 28, align: Align.Left);
        var quality = window.Node("quality", 0, -14).Add(new TabRow { Dress = Dress });
        // The order carries meaning: UI_Option reads step 0 as automatic and step n as quality n -
        // 1.
        string[] steps = ["option_auto", "option_low", "option_middle", "option_high"];
        for (int i = 0; i < steps.Length; i++)
            quality.Add(quality.Object.Button("step" + i, steps[i], Layout.Row(steps.Length, i, 166).X, 0, 158, 76, Tone.Grey));

        // The cloud card takes the room of a second row of switches, so this group has only row 0,
        // while the battle group uses row 1 for its third switch.
        var house = window.Node("set_house");
        Switch(house, "pushAlarm", "option_push", -1, 0);
        Switch(house, "Shader", "option_glow", 1, 0);
        var cloud = house.Card("cloud", 0, -224, RowWidth, 116);
        cloud.Text("text", "option_cloud", -200, 0, 220, 25, align: Align.Left, lines: 2);
        cloud.Button("bt_save", "option_cloudSave", 22, 0, 188, 84);
        cloud.Button("bt_load", "option_cloudLoad", 220, 0, 188, 84, Tone.Orange);
        house.Button("bt_title", "option_to_title", -168, -446, 318, 84, Tone.Orange);
        house.Button("bt_quit", "option_quit", 168, -446, 318, 84, Tone.Red);
        var stage = window.Node("set_stage");
        Switch(stage, "damage", "option_damage", -1, 0);
        Switch(stage, "crossHair", "option_aim", 1, 0);
        Switch(stage, "Shader", "option_glow", 0, 1);
        stage.Button("bt_home", "option_give_up", 0, -446, RowWidth, 84, Tone.Red);

        // These two belong to both groups. In battle the account button is hidden and the language
        // button moves to the middle.
        window.Button("bt_language", "option_language", -168, -348, 318, 84, Tone.Blue);
        window.Button("bt_account", "option_account", 168, -348, 318, 84, Tone.Blue);
        BuildLanguages(screen);
        BuildAccount(screen);
        screen.Add<UI_Option>();
        return screen;
    }

    /// <summary>
    /// Side is -1 for left, 0 for the middle and 1 for right; row counts downwards from 0. Side 1
    /// in row 0 gives x 168, y -112, and side 0 in row 1 gives x 0, y -206. The toggle inside is
    /// found as "name/Toggle".
    /// </summary>
    private static void Switch(SceneObject parent, string name, string text, int side, int row)
    {
        var card = parent.Card(name, side * 168, -112 - row * RowGap, 324, RowHeight);
        card.Text("text", text, -62, 0, 176, 25, align: Align.Left, lines: 2);
        card.Switch("Toggle", 92, 0);
    }

    private static void Dress(Button step, bool isChosen) => step.Object.Paint(isChosen ? Tone.Green : Tone.Grey);

    private static void BuildLanguages(SceneObject screen)
    {
        const int columns = 3;
        const float width = 206, height = 92;
        var window = Popup(screen, "set_popup_language", "option_language", 760);
        var grid = window.Node("grid", 0, 230);
        int i = 0;
        foreach (string code in Language.All.Select(language => language.Code))
        {
            // Fills the grid row by row: with three columns, entry 4 lands in column 1 of the
            // second row, at y -92. The whole-number division gives the row.
            var place = Layout.Row(columns, i % columns, width);
            // The button is named after the language code, from which UI_Option finds the language
            // again.
            var button = grid.Button(code, "", place.X, -(i / columns) * height, width - 10, height - 12, Tone.Blue).Object;
            // The name is a picture and not a text, so it does not depend on a font for that
            // language.
            button.Image("name", "txt_" + code, 0, 4, 160, 52);
            button.Icon("chosen", "icon_checkstamp", 82, 28, 44);
            i++;
        }
        window.Text("txt_noFont", "", 0, -216, 620, 24, Ink.Soft, lines: 2);
    }

    private static void BuildAccount(SceneObject screen)
    {
        var window = Popup(screen, "set_popup_account", "option_account", 620);
        (string Name, string Title, string Value)[] facts = [("txt_place", "option_savedWhere", "option_savedHere"), ("num_version", "option_version", "")];
        for (int i = 0; i < facts.Length; i++)
        {
            window.Card("card" + i, 0, 160 - i * RowGap, 600, RowHeight).Text("text", facts[i].Title, -140, 0, 260, 27, Ink.Soft, Align.Left);
            window.Text(facts[i].Name, facts[i].Value, 140, 160 - i * RowGap, 270, 28, align: Align.Right);
        }
        // This button and the next share one place on purpose; CentreAccountButtons sets them side
        // by side once it is known which are shown.
        window.Button("gdprButton", "option_consent", 0, -50, 294, 80, Tone.Blue);
        window.Button("bt_mail", "option_mail", 0, -50, 294, 80, Tone.Blue);
        window.Button("bt_LogOut", "option_logout", 0, -140, 600, 80, Tone.Orange);
    }

    /// <summary>Not every player has both; with neither, the window closes the gap.</summary>
    private void CentreAccountButtons()
    {
        // Asks ActiveSelf because the popup around the buttons is itself hidden at this time. The
        // buttons must have been shown or hidden before this call.
        var shown = ((string[])["gdprButton", "bt_mail"]).Select(name => popAccount.Part("window/" + name)).Where(button => button.ActiveSelf).ToList();
        for (int i = 0; i < shown.Count; i++) shown[i].LocalPosition = shown[i].LocalPosition with { X = Layout.Row(shown.Count, i, 306).X };
        if (shown.Count > 0) return;
        // With neither button the window loses 94 in height, and what lies above the middle moves
        // down by 47, the rest up by 47. The first card goes from 160 to 113, the logout button
        // from -140 to -93. Each call would shrink it again, so it runs once, from Wake.
        var window = popAccount.Part<Sprite>("window");
        window.Height -= RowGap;
        foreach (var part in window.Object.Children) part.LocalPosition += new Vector3(0, part.LocalPosition.Y > 0 ? -RowGap / 2 : RowGap / 2, 0);
    }

    /// <summary>
    /// Returns the inner window for the caller to fill, not the popup, which starts hidden and is
    /// shown by UI_Option. The back button keeps 66 above the lower edge: at height 760 it stands
    /// at y -314.
    /// </summary>
    private static SceneObject Popup(SceneObject screen, string name, string title, float height)
    {
        var popup = screen.Node(name).SetActive(false);
        popup.Dim();
        var window = popup.Window("window", title, 690, height, closes: false);
        window.Button("bt_back", "option_back", 0, -height / 2 + 66, 260, 80);
        return window;
    }
}
