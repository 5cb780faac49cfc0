/*
 * Shows values of the profile on two pages that take turns in one window. Build makes both pages
 * with the second hidden, Wake finds them and wires the next button, and SetCheatPage shows one
 * and fills its labels. The texts are read from the managers whenever a page is shown, and do not
 * follow later changes by themselves.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Services;

/// <summary>The developers' page: a few values of the profile. Nothing opens it, and its grey buttons are wired to nothing.</summary>
public sealed class UI_Snack : Component
{
    private const int Pages = 2;

    /// <summary>
    /// Each entry is both the picture and the end of the button's name, so changing one renames the
    /// button too.
    /// </summary>
    private static readonly string[] purses = ["icon_bread", "gamemode_pvp", "icon_coin", "icon_soul", "icon_medal", "icon_redcube", "icon_clover", "sword"];
    private static readonly (string Name, string Icon)[] gear =
        [("head", "helmet"), ("body", "shield"), ("etc", "search"), ("wing", "icon_wing1"), ("pet", "charge_dog")];

    private SceneObject page1 = null!, page2 = null!;
    /// <summary>
    /// Counted from 0. It outlasts a closing of the page, so OnStartUI returns to the page last
    /// seen.
    /// </summary>
    private int select_page;

    public void OnStartUI() => SetCheatPage(select_page);

    protected override void Wake()
    {
        page1 = Object.Part("Panel/Page1");
        page2 = Object.Part("Panel/Page2");
        Object.Part<Button>("Panel/bt_next").OnClick(Click_NextPage);
    }

    /// <summary>
    /// The remainder leads from the last page back to the first: 0, 1, then 0 again.
    /// </summary>
    private void Click_NextPage() => SetCheatPage((select_page + 1) % Pages);

    private void SetCheatPage(int page)
    {
        select_page = page;
        page1.SetActive(page == 0);
        page2.SetActive(page == 1);
        if (page == 0) OnStartPage1();
        else OnStartPage2();
    }

    private void OnStartPage1() => page1.Part<Label>("guild/name").Text = Localization.Get("snack_level", GuildManager.Instance.GetLevel());

    private void OnStartPage2()
    {
        page2.Part<Label>("questPoint/name").Text = Localization.Get("snack_quests", GuildManager.Instance.GetQuestClearCount());
        // Adds up the clears of all scores, so a stage cleared three times counts three; an empty
        // list gives 0.
        int wins = ScoreManager.Instance.m_scoreList.Sum(score => score.m_Data.m_ClearCount);
        page2.Part<Label>("set_data/txt_data").Text = Localization.Get("snack_stages", wins);
    }

    [Template("UI/set_snack")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_snack");
        var window = screen.Window("Panel", "snack_title", 720, 700);
        var first = window.Node("Page1");
        Stepper(first, "guild", 210);
        for (int i = 0; i < purses.Length; i++)
        {
            var place = Layout.Grid(purses.Length, 4, i, 160, 150);
            first.RoundButton("bt_" + purses[i], purses[i], place.X, place.Y - 20, Tone.Grey, 130);
        }

        var second = window.Node("Page2").SetActive(false);
        Stepper(second, "questPoint", 210);
        for (int i = 0; i < gear.Length; i++)
        {
            var button = second.RoundButton("bt_equip_" + gear[i].Name, gear[i].Icon, Layout.Row(gear.Length, i, 128).X, 50, Tone.Grey, 116);
            button.Object.Icon("icon_grade", "star_circle_1", -42, 42, 40);
        }
        second.Card("set_data", 0, -110, 640, 100).Text("txt_data", "", 0, 0, 600, 28);

        window.Button("bt_next", "snack_next", 0, -262, 320, tone: Tone.Blue);
        // Added when the tree is complete, because Wake looks up both pages and the button by
        // path.
        screen.Add<UI_Snack>();
        return screen;
    }

    /// <summary>
    /// A row with a label between two round buttons. The page fills the label through the path of
    /// the row, such as guild/name, so the inner name must stay.
    /// </summary>
    private static void Stepper(SceneObject page, string name, float y)
    {
        var row = page.Card(name, 0, y, 640, 100);
        row.Text("name", "", 0, 0, 420, 28);
        row.RoundButton("bt_minus", "minus", -266, 0, Tone.Grey);
        row.RoundButton("bt_plus", "icon_plus", 266, 0, Tone.Grey);
    }
}
