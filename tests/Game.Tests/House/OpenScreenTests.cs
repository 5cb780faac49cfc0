/*
 * Drives the screens over the town with simulated clicks, the back key and a clock moved by hand,
 * then checks which screens are left open, what they show and what was paid. The constructor sets
 * the clock to one second before midnight, fills the purse and enters the town, so every test
 * begins there. Tests open a screen with Open, click parts of the front one with Press, and
 * compare what is open through the string that OpenScreens builds. PassMidnight moves the clock
 * into Monday and steps the game, so that the day's change takes effect on whatever is open.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Tests.House;

/// <summary>What holds for every screen over the town: presses beside it, the lock of a show, midnight, and that every closing is an answer.</summary>
public sealed class OpenScreenTests : TownFixture
{
    private const int Coupon = 10011001, Potion = 10004201, CostumePage = 3;
    /// <summary>Of the canvas: the sky between the purse and the windows.</summary>
    private static readonly Vector2 beside = new(330, 530);

    private static UI_Control Screens => UI_Control.Instance;
    private static GameManager Game => GameManager.Instance;
    private static GuildManager Guild => GuildManager.Instance;

    public OpenScreenTests()
    {
        // The last second of a Sunday, whose dungeon has one job more than Monday's.
        Clock.Now = new DateTimeOffset(2027, 1, 17, 23, 59, 59, TimeSpan.Zero).ToUnixTimeMilliseconds();
        Guild.TodayFirstLoginCheck();
        Guild.GetData().SetLevel(30);
        foreach (int money in (int[])[defMoneyType.Gold, defMoneyType.Cash, defMoneyType.Coin]) Guild.ChargeMoney(money, 1000);
        Stores.SaveFile.SetBool("review", true);
        SceneManager.Instance.StartScene(eSceneType.House);
        Enter();
    }

    /// <summary>
    /// The first string lists the screens to open, in order, and the second what one click beside
    /// them must leave. With two open only the front one goes; GachaShop does not close this way at
    /// all.
    /// </summary>
    [Theory]
    [InlineData("Quest", "")]
    [InlineData("InvenGuildItem Popup_Detail", "InvenGuildItem")]
    [InlineData("GachaShop", "GachaShop")]
    public void A_press_beside_closes_the_front_screen_and_nothing_more(string open, string left)
    {
        foreach (string id in open.Split(' ')) Open(Enum.Parse<eGUISetID>(id));
        Pointer.Click(beside);
        Run(.5f);
        Assert.Equal(left, OpenScreens());
    }

    [Fact]
    public void Who_runs_out_of_gems_at_the_machine_comes_back_to_it_from_the_shop()
    {
        // Charging the negative of the balance brings it to exactly zero, so the purchase below
        // cannot be paid and leads to the shop.
        Guild.ChargeMoney(defMoneyType.Cash, -Guild.GetCash());
        Open(eGUISetID.GachaShop);
        Press("contents/items/0");
        Pointer.Click(Dialogs.GetPopUpYesButton()!);
        Run(.5f);
        // Only the shop counts as open here, so the machine has to be brought back when the shop
        // closes, not merely uncovered.
        Assert.Equal("Shop", OpenScreens());
        Press("window/bt_close");
        Run(.5f);
        Assert.Equal("GachaShop", OpenScreens());
    }

    [Fact]
    public void The_knight_before_the_mirror_is_turned_and_not_sent_away()
    {
        Town.OpenChaDetail(Knights[0]);
        Run(1);
        var before = KnightManager.Instance.selectPlayer!.body!.Rotation;
        // Starts at the middle of the canvas and goes 200 to the right. The drag has to end as a
        // turn of the body, and its release must not count as a press that closes the screen.
        Pointer.Drag(new(0, 0), new(200, 0));
        Assert.Equal("KnightInfo", OpenScreens());
        Assert.NotEqual(before, KnightManager.Instance.selectPlayer!.body!.Rotation);
    }

    /// <summary>
    /// The last column is what stays open during the show. The craft row has two names because its
    /// upgrade screen lies over KnightInfo.
    /// </summary>
    [Theory]
    [InlineData("subMenu/bt_levelGrade", "window/bt_confirm", "KnightInfo")]
    [InlineData("subMenu/bt_craft", "window/set_upgrade/bt_upgrade", "KnightInfo UpgradeWeapon")]
    public void A_show_holds_the_pointer_and_the_back_key_until_it_is_over(string way, string start, string during)
    {
        foreach (int item in (int[])[Potion, 10001101, 10001102, 10001103, 10001104]) GuildItemManager.Instance.NewItem(item, 1);
        Town.OpenChaDetail(Knights.First(knight => knight.GetJobIndex() == defKnightJob.Knight));
        Press(way);
        Press(start);
        // Both come at once after the start, with no time run between, so they fall into the show
        // and must change nothing.
        Pointer.Back();
        Pointer.Click(beside);
        Assert.Equal(during, OpenScreens());
        Run(2);
        // The same key has to work again once two seconds have passed. Without this check, a lock
        // that was never released would go unnoticed.
        Pointer.Back();
        Assert.NotEqual(during, OpenScreens());
    }

    [Theory]
    [InlineData(eGUISetID.ShopMaterial)]
    [InlineData(eGUISetID.Shop)]
    [InlineData(eGUISetID.Quest)]
    [InlineData(eGUISetID.DailyMission)]
    [InlineData(eGUISetID.Weekly)]
    [InlineData(eGUISetID.Arena)]
    public void After_midnight_a_screen_shows_what_a_new_visit_would(eGUISetID id)
    {
        // The text is read three times: on a visit before midnight, on that same screen left open
        // across midnight, and on a fresh visit afterwards.
        string yesterday = Visit();
        PassMidnight();
        string today = Shown(Screens.FrontUI!);
        Screens.CloseAllUI();
        // Proves that the day changes something on this screen. If it did not, the comparison with
        // a new visit would pass even for a screen that ignores midnight.
        Assert.NotEqual(yesterday, today);
        Assert.Equal(Visit(), today);

        string Visit()
        {
            // The shop is first started on its costume page, so that Open below reads that page
            // and not the one it would show by default.
            if (id == eGUISetID.Shop) Screens.StartUI<UI_Shop>(id, shop => shop.SelectTab_Init(UI_Shop.EventTab, CostumePage));
            return Shown(Open(id));
        }
    }

    [Fact]
    public void After_midnight_the_town_shows_new_presents_and_shows()
    {
        Camera.SetPosX_Direct(0, true);
        Run(1);
        string before = Marks();
        // Paying for a show and giving each knight its present change what Marks reads, so there
        // is something for midnight to restore.
        Adverts.Pay();
        foreach (var knight in Knights) KnightPresents.Give(knight);
        Open(eGUISetID.Quest);
        Screens.CloseAllUI();
        Run(.5f);
        Assert.NotEqual(before, Marks());
        PassMidnight();
        Assert.Equal(before, Marks());

        // Joins whether a gift icon is found anywhere in the town with the number on the button
        // for shows, so a change in either one changes the string.
        static string Marks() => $"{World.FindName("icon_gift") is not null} {World.FindName("bt_ads")!.Part<Label>("count/num_count").Text}";
    }

    [Fact]
    public void Sundays_last_dungeon_is_gone_on_monday()
    {
        var screen = Open(eGUISetID.Weekly);
        // The fourth tab is chosen while it is still Sunday, so midnight takes away the very page
        // that is open.
        Press("window/tabs/3");
        PassMidnight();
        // Moves to the first tab before pressing set_autoSelect. The job that is stored must then
        // be that of the first tab, with nothing kept from the tab that went.
        Press("window/tabs/0");
        Press("window/set_autoSelect");
        Assert.False(screen.Part("window/tabs/3").IsActive);
        Assert.Equal(defKnightJob.Knight, StageManager.Instance.m_weeklyJobType);
    }

    [Fact]
    public void Yesterdays_quest_cannot_be_begun_today()
    {
        // Takes the first row that the pointer can reach, as PlaceOf gives null for the others.
        Pointer.Click(Open(eGUISetID.Quest).Part("window/well/view/content").Children.First(row => Pointer.PlaceOf(row) is not null));
        Assert.Equal("Quest Popup_Quest", OpenScreens());
        PassMidnight();
        // Midnight closes the question about yesterday's quest but leaves the list under it open.
        Assert.Equal("Quest", OpenScreens());
    }

    [Fact]
    public void A_click_that_midnight_cuts_in_two_buys_nothing()
    {
        // The place is looked up while it is still Sunday, because the click below must go where
        // the button was seen.
        var place = Pointer.PlaceOf(Open(eGUISetID.ShopMaterial).Part("window/set_buy/0/bt_buy"))!.Value;
        // Gives ample gold before the purse is noted, so a lack of money cannot be the reason that
        // nothing is bought.
        Guild.ChargeMoney(defMoneyType.Gold, 1_000_000);
        var purse = (Guild.GetGold(), Guild.GetCoin());
        // The clock moves without a step of the game, unlike in PassMidnight. The click is
        // therefore the first thing to meet the new day, with yesterday's offer still on the
        // screen.
        Clock.Now += 2000;
        Pointer.Click(place);
        Assert.Null(Dialogs.GetPopUpYesButton());
        Assert.Equal(purse, (Guild.GetGold(), Guild.GetCoin()));
    }

    [Fact]
    public void A_double_click_does_not_answer_the_question_that_it_raises()
    {
        int gems = Guild.GetCash();
        Open(eGUISetID.Shop);
        Press($"window/set_goods/{UI_Shop.GoldTab}/0");
        Run(1);
        // The question is raised once only to learn where its yes button lies, and is then called
        // off. The double click goes to that same place, so its first half raises the question
        // again and its second half falls on yes.
        var yes = Pointer.PlaceOf(Dialogs.GetPopUpYesButton()!)!.Value;
        Pointer.Back();

        Pointer.DoubleClick(yes);
        // The question must be there, which shows that the first click worked, and the unchanged
        // gems show that the second did not answer it.
        Assert.NotNull(Dialogs.GetPopUpYesButton());
        Assert.Equal(gems, Guild.GetCash());
    }

    [Fact]
    public void A_question_that_comes_by_itself_is_not_answered_by_a_hand_on_its_way()
    {
        Dialogs.CommonPopup(eCommonPopupType.YESNO, "?");
        Run(1);
        var yes = Pointer.PlaceOf(Dialogs.GetPopUpYesButton()!)!.Value;
        Pointer.Back();
        Run(1);
        // The first question served to find the yes button. This one is clicked with no time run
        // after it appears, as by a hand that was already moving, and it must stay open.
        Dialogs.CommonPopup(eCommonPopupType.YESNO, "?");
        Pointer.Click(yes);
        Assert.NotNull(Dialogs.GetPopUpYesButton());
    }

    [Fact]
    public void Quick_presses_on_one_scroll_after_the_other_all_count()
    {
        for (int i = 0; i < Scrolls.Kinds; i++) GuildItemManager.Instance.SetItemCount(Scrolls.CodeOf(i), 1);
        // All places are taken before the first click, so the presses depend on the scrolls
        // staying where they are while they are chosen.
        var scrolls = Open(eGUISetID.GameMode_Explore).Part("window/set_boostItem").Children.Select(scroll => Pointer.PlaceOf(scroll)!.Value).ToArray();
        foreach (var scroll in scrolls)
        {
            Pointer.Click(scroll);
            // The presses follow each other after 0.15 seconds. The guard against double clicks
            // must not swallow them, since each one lands on a different scroll.
            Run(.15f);
        }
        Assert.All(Enumerable.Range(0, Scrolls.Kinds), i => Assert.True(StageManager.Instance.GetBoostItem(i)));
    }

    [Theory]
    [InlineData("back key")]
    [InlineData("another box")]
    [InlineData("midnight")]
    [InlineData("scene change")]
    public void A_question_that_is_closed_is_refused(string by)
    {
        string answers = "";
        // Each answer is appended, so the string also counts them: a refusal given twice would
        // read "nono" and fail.
        Dialogs.CommonPopup(eCommonPopupType.YESNO, "?", () => answers += "yes", () => answers += "no");
        switch (by)
        {
            case "back key": Pointer.Back(); break;
            // The new box takes the place of the question, which has to be refused then. It has no
            // yes button of its own, or the last check would fail.
            case "another box": Dialogs.SimpleError("errorMsg_007"); break;
            case "midnight": PassMidnight(); break;
            case "scene change": Game.MoveScene("Login"); break;
        }
        Assert.Equal("no", answers);
        Assert.Null(Dialogs.GetPopUpYesButton());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_countdown_that_is_called_off_leaves_nothing_armed(bool byKey)
    {
        ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, 1)!.ID, 100, 3, true);
        ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, 2)!.ID, 100, 3, true);
        GuildItemManager.Instance.NewItem(Coupon, 1);
        Open(eGUISetID.GameMode_Explore);
        // Repeat mode is switched on before the countdown, so calling it off has to clear this
        // mode as well as the direct one.
        StageManager.Instance.SetRepeatMode(true);
        Press("window/bt_directClear");
        if (byKey) Pointer.Back();
        else Press("window/bt_cancel");

        // An ordinary start after the cancelled countdown. It must load a scene, with neither mode
        // still in force.
        Press("window/set_stageStart/bt_stageStart");
        Assert.Equal((true, false, false), (Game.loadSceneOn, StageManager.Instance.GetRepeatMode(), StageManager.Instance.GetDirectClearMode()));
    }

    [Fact]
    public void The_back_key_leads_from_a_list_of_prizes_to_the_chests()
    {
        Open(eGUISetID.ClanTreasure);
        Press("window/chests/1/bt_list");
        Pointer.Back();
        // The screen is still in front and its chest can be reached again, so the key closed only
        // the list.
        Assert.NotNull(Pointer.PlaceOf(Screens.FrontUI!.Part("window/chests/1/bt_open")));
    }

    private SceneObject Open(eGUISetID id)
    {
        var screen = Screens.StartUI(id)!;
        Run(.3f);
        return screen;
    }

    /// <summary>
    /// Two seconds from 23:59:59 on Sunday give 00:00:01 on Monday. The short run afterwards lets
    /// the game notice the new day, which a change of the clock alone does not do.
    /// </summary>
    private void PassMidnight()
    {
        Clock.Now += 2000;
        Run(.1f);
    }

    /// <summary>
    /// The path is looked up in whichever screen is in front at the time of the call, so a press
    /// that opens another screen changes where the next path starts.
    /// </summary>
    private static void Press(string path) => Pointer.Click(Screens.FrontUI!.Part(path));
    /// <summary>
    /// The names come in the order of the enum's values, not in that of opening, and the string is
    /// empty when nothing is open.
    /// </summary>
    private static string OpenScreens() => string.Join(' ', Enum.GetValues<eGUISetID>().Where(Screens.IsOpenUI));

    /// <summary>The words of a screen, without its countdown.</summary>
    private static string Shown(SceneObject screen) => string.Join('|', screen.GetComponentsBelow<Label>()
        .Where(label => label is { IsShown: true, Object.Name: not ("txt_words" or "txt_notice") }).Select(label => label.Text).Order());
}
