/*
 * Shows reward tables, one a tab, in a single list that is filled again for each page. A tab calls
 * SetType, which stores the page, writes its title and info, and tells the list how many rows to
 * show; the list then gets its content from Fill, which reads the stored page. So the page has to
 * be set before the list is shown.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Guides;

/// <summary>What ranks of clans and raiders are worth, on four pages.</summary>
public sealed class UI_Guide : Component
{
    private const float RowHeight = 82;

    /// <summary>
    /// Ranks and Amounts run side by side: entry n of one belongs to entry n of the other. They
    /// must be equally long, as the row count comes from Amounts and Fill reads both.
    /// </summary>
    private sealed record Page(string Title, string Info, string Icon, string[] Ranks, int[] Amounts);

    /// <summary>
    /// In the order of the tabs guide_tab0 to guide_tab3; the index of a tab is the index here.
    /// </summary>
    private static readonly Page[] pages =
    [
        new("Clan Reward Title", "Clan Reward Guide", "key_treasure3",
            ["1", "2", "3", "4 - 10", "11 - 20", "21 - 50"],
            [50, 45, 40, 30, 20, 10]),
        new("clanRaid_reward_title1", "clanRaid_reward_Info1", "icon_soul",
            ["1", "2", "3", "4", "5", "6", "7", "8", "9", "-"],
            [200, 150, 100, 60, 50, 40, 30, 20, 10, 3]),
        new("clanRaid_reward_title0", "clanRaid_reward_Info0", "icon_soul",
            ["1", "2", "3", "4", "5", "6 - 10", "11 - 30", "31 - 50", "51 - 100", "101 - 200", "201 - 300", "301 - 400", "401 - 500"],
            [450, 360, 300, 240, 180, 130, 100, 80, 60, 40, 30, 20, 10]),
        new("clanRaid_reward_title2", "clanRaid_reward_Info2", "icon_soul",
            ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11 - 50", "51 - 100"],
            [550, 450, 370, 300, 240, 190, 160, 130, 100, 70, 40, 20]),
    ];

    private RowList list = null!;
    private Page page = pages[0];

    /// <summary>Turns to a page; one that does not exist is empty.</summary>
    public void SetType(int type)
    {
        // A type below zero or past the end gives no page, and the empty one then shows a blank
        // title and no rows.
        page = pages.ElementAtOrDefault(type) ?? new("", "", "", [], []);
        Object.Part<Label>("window/title/text").Text = Localization.Get(page.Title);
        Object.Part<Label>("window/txt_info").Text = Localization.Get(page.Info);
        list.Show(page.Amounts.Length);
    }

    protected override void Wake()
    {
        list = Object.Part<RowList>("window/well/view/content");
        // Set before SetType(0) at the end of Wake, which already shows the first page.
        list.Fill = Fill;
        var tabs = Object.Part<TabRow>("window/tabs");
        tabs.Changed += SetType;
        SetType(0);
    }

    /// <summary>
    /// Writes one row from the current page. On page 1, entry 3 gives rank 4, "× 60" and icon_soul.
    /// All three parts are set each time, so a row can be used again for another entry.
    /// </summary>
    private void Fill(SceneObject row, int entry)
    {
        row.Part<Label>("txt_rank").Text = page.Ranks[entry];
        row.Part<Label>("txt_amount").Text = $"× {page.Amounts[entry].Grouped()}";
        row.Part<Sprite>("icon").Name = page.Icon;
    }

    [Template("UI/set_leagueGuide4")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_leagueGuide4");
        screen.Dim();
        // SetType writes the real title over this blank, first from Wake.
        var window = screen.Window("window", " ", 700, 980, 0, -40);
        window.Text("txt_info", "", 0, 396, 620, 24, Ink.Soft, lines: 2);
        window.Tabs("tabs", 0, 282, 620, "guide_tab0", "guide_tab1", "guide_tab2", "guide_tab3");
        // The view is 732 high and a row 82, so nearly nine rows fit; the longest page has 13,
        // which take 1066, and needs scrolling.
        window.Well("well", 0, -92, 660, 750).List("view", 0, 0, 646, 732, RowHeight, MakeRow);
        screen.Add<UI_Guide>();
        return screen;
    }

    /// <summary>
    /// Makes an empty row for the list; its part names are those Fill looks up. The card is 8 lower
    /// than the row, which leaves a gap between rows.
    /// </summary>
    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, 630, RowHeight - 8);
        row.Text("txt_rank", "", -150, 0, 260, 30);
        row.Icon("icon", "", 80, 0, 56);
        row.Text("txt_amount", "", 200, 0, 160, 30, align: Align.Left);
        return row;
    }
}
