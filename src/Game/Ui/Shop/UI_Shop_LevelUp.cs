/*
 * Shows one level club at a time, with a tab for each and a list of its steps. SetTab is where the
 * paths meet: opening, a tab click, a purchase and a claim all lead to it. It stores the tab in
 * curTabIndex, puts the steps in rows and has the list call DrawRow for its entries. A row's
 * button carries its place in rows, and Claim reads the step back from there. Build and MakeRow
 * give the parts the names by which the other methods find them.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The level clubs: what each has paid, pays now, and will pay.</summary>
public sealed class UI_Shop_LevelUp : OfferScreen
{
    private const float RowWidth = 696, RowHeight = 92;
    private static readonly Colour ready = Colour.Rgb(0xffe9a0), taken = Colour.Rgb(0xd6c9b6);

    private SceneObject window = null!;
    private TabRow tabs = null!;
    private RowList list = null!;
    /// <summary>
    /// The steps in the order shown, not in the club's own order. DrawRow and Claim index it alike,
    /// so it may change only together with a redraw of the list.
    /// </summary>
    private List<AssetLevelupPackage> rows = [];
    private bool gachaOpenReady;
    private int curTabIndex;

    /// <summary>
    /// Opens on the highest club owned, not on the tab last seen. With none owned, LastOrDefault
    /// gives 0, the first club.
    /// </summary>
    public void OnStartUI() => CheckBuy();

    public void OnCloseUI()
    {
        var hub = World.FindTag<UI_House>("ui");
        // The flag is cleared below even when no hub is found, so one request serves one closing.
        if (gachaOpenReady) hub?.UIOn_GachaShop_Delay();
        gachaOpenReady = false;
        hub?.CheckShopIcon_LevelUp();
    }

    /// <summary>The machine of surprises opens again when this closes.</summary>
    public void GachaOpenReady() => gachaOpenReady = true;

    /// <summary>Opens the highest club that the player is in.</summary>
    public void CheckBuy() => SetTab(Enumerable.Range(0, LevelClub.Clubs.Count).LastOrDefault(LevelClub.Clubs.IsOwned));

    public void Buy() => LevelClub.Clubs.Buy(curTabIndex);

    public void StopToday()
    {
        // Set before the screen closes, so that whatever the closing runs already sees it.
        NotToday.LevelClubs.IsPutAway = true;
        UI_Control.Instance.CloseUI(eGUISetID.Shop_LevelUp);
    }

    protected override void AfterPurchase() => CheckBuy();

    protected override void Wake()
    {
        base.Wake();
        window = Object.Part("window");
        tabs = window.Part<TabRow>("tabs");
        tabs.Changed += SetTab;
        list = window.Part<RowList>("well/view/content");
        list.Fill = DrawRow;
        window.Part<Button>("bt_buyNow").OnClick(Buy);
        window.Part<Button>("bt_stop").OnClick(StopToday);
    }

    /// <summary>What is still to come stands first.</summary>
    private void SetTab(int tab)
    {
        curTabIndex = tab;
        // SetTab itself answers tabs.Changed, hence the silent choice here.
        tabs.ChooseSilently(tab);
        int next = LevelClub.NextOf(tab);
        // False sorts before true and the sort is stable. With next = 2 and indexes 0 to 4, the
        // rows stand 2, 3, 4, 0, 1.
        rows = [.. LevelClub.StepsOf(tab).OrderBy(row => row._index < next)];
        list.Show(rows.Count);
        var product = LevelClub.Clubs[tab];
        bool isOwned = LevelClub.Clubs.IsOwned(tab);
        window.Part("bt_buyNow").SetActive(!isOwned);
        window.Part("bt_buyComplete").SetActive(isOwned);
        window.Part<Label>("bt_buyNow/text").Text = ShopText.Price(product);
        // The sum runs over the whole club, including steps already taken.
        window.Part<Label>("txt_info").Text = Localization.Get($"pack10_info{tab + 1}", product._BuyCash, rows.Sum(row => row._rewardValue));
    }

    private void DrawRow(SceneObject row, int entry)
    {
        var step = rows[entry];
        var state = LevelClub.StateOf(step);
        bool isReached = GuildManager.Instance.GetLevel() >= step._level;
        row.Part<Sprite>("bg").Colour = state switch { LevelClub.Step.Ready => ready, LevelClub.Step.Taken => taken, _ => Colour.White };
        row.Part<Label>("num_reward").Text = step._rewardValue.Grouped();
        // The level is green once the guild has reached it and red before. Level 20 seen from 18
        // gives "[d8402f]20[-]".
        row.Part<Label>("txt_title").Text = Localization.Get("pack10_Rule", $"[{(isReached ? "2a9a4a" : "d8402f")}]{step._level}[-]");
        row.Part("bt_Reward").SetActive(state == LevelClub.Step.Ready);
        row.Part<Button>("bt_Reward").Index = entry;
        // Button, lock and stamp share one place in the row. The three conditions exclude one
        // another, so at most one shows.
        row.Part("set_lock").SetActive(state is LevelClub.Step.Waiting or LevelClub.Step.NotBought);
        row.Part("set_taken").SetActive(state == LevelClub.Step.Taken);
    }

    private void Claim(Button button)
    {
        var step = rows[(int)button.Index];
        if (!LevelClub.Claim(step)) return;
        // NextOf is asked again after the claim. In a club of 5 steps it reaches 5 with the last
        // one, and the next club opens; Math.Min keeps the last club where it is.
        bool isLast = LevelClub.NextOf(curTabIndex) >= rows.Count;
        SetTab(isLast ? Math.Min(curTabIndex + 1, LevelClub.Clubs.Count - 1) : curTabIndex);
    }

    [Template("UI/set_shop_levelup")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_shop_levelup");
        var window = screen.Window("window", "level_title", 770, 1076, 0, -92);
        window.Tabs("tabs", 0, 396, 700, "level_tab1", "level_tab2", "level_tab3");
        window.Well("well", 0, 94, 726, 608).List("view", 0, 0, 706, 586, RowHeight + 6, MakeRow);
        window.Card("info", 0, -274, 716, 104);
        window.Text("txt_info", "", 0, -274, 680, 26, lines: 3);
        window.Button("bt_buyNow", "", -126, -402, 420, 112, Tone.Orange).Object.Add(Liveliness.Pulsing(.98f, 1.03f, .6f));
        var done = window.Node("bt_buyComplete", -126, -402);
        done.Icon("icon", "icon_checkstamp", -140, 0, 100);
        done.Text("text", "level_member", 62, 0, 290, 30, Ink.Good);
        window.Button("bt_stop", "wing_stop", 226, -402, 240, 84, Tone.Grey);
        window.Text("txt_free", "offer_free", 0, -494, 680, 23, Ink.Good);
        SmallPrint.Build(screen);
        // Added last, because Wake looks up the parts made above.
        screen.Add<UI_Shop_LevelUp>();
        return screen;
    }

    private static SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, RowWidth, RowHeight);
        row.Icon("icon", "icon_soul", -300, 0, 66);
        row.Text("num_reward", "", -204, 0, 120, 36, align: Align.Left);
        row.Text("txt_title", "", -6, 0, 260, 27);
        // MakeRow is static and knows no screen, so the click looks for it above the button. The
        // row must therefore hang below the screen's object.
        row.Button("bt_Reward", "daily_take", 240, 0, 190, 78).OnClick(button => button.Object.GetComponentAbove<UI_Shop_LevelUp>()!.Claim(button));
        row.Icon("set_lock", "icon_lock", 240, 0, 58);
        row.Icon("set_taken", "icon_checkstamp", 240, 0, 76);
        return row;
    }
}
