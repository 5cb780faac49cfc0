/*
 * Drives the screens around the town by real clicks and checks what they show and what they pass
 * on. The tests set the managers' data before Arrive, because the town is built from it. Where a
 * platform service is needed, the nested Service takes its place: it notes each event in Heard and
 * holds a sign-in open until the test calls Answer. Links and shared folders end up in
 * Outside.Handed.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Services;

public sealed class ServiceScreenTests : ServiceFixture
{
    /// <summary>
    /// The screen opens at the level after the player's and stops at 120. From level 3 it opens at
    /// 4, two steps back lead to 2 and one forward to 3; from 118 it opens at 119 and one step
    /// leads to 120.
    /// </summary>
    [Theory]
    [InlineData(1, "", "Presents at level 2", 2)]
    [InlineData(3, "bt_prev bt_prev bt_next", "Presents at level 3", 3)]
    [InlineData(118, "bt_next", "Presents at level 120", 120)]
    [InlineData(120, "", "Max", 120)]
    public void The_level_screen_shows_the_presents_of_the_level_that_it_names(int level, string clicks, string title, int shown)
    {
        GuildManager.Instance.GetData().SetLevel(level);
        Arrive();
        Click(Main, "set_level");
        foreach (string button in clicks.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Click(Front, button);
        var page = Front.FindDeep("set_nextLV")!;
        Assert.Equal(title, page.Part<Label>("txt_title").Text);
        // Compared with the table row of the same level, so that title and presents cannot drift
        // apart.
        Assert.Equal($"{AssetManager.Instance.GuildReward.FindID(shown)!._rewardGold:N0}", page.Part<Label>("slots/gold/num_count").Text);
        Click(Front, "bt_flag");
        Assert.True(Screens.IsOpenUI(eGUISetID.Flag));
    }

    [Theory]
    [InlineData("knight", eGUISetID.KnightInfo)]
    [InlineData("weapon", eGUISetID.UpgradeWeapon)]
    [InlineData("gear", eGUISetID.GachaShop)]
    public void Advice_greets_the_beaten_and_leads_on(string way, eGUISetID screen)
    {
        // The defeat comes before the arrival, since the town shows the advice on entering.
        StageManager.Instance.DefeatNow();
        Arrive();
        Pointer.Click(Front.Part($"window/{way}/bt_go"));
        Assert.Equal(Screens.GetUIObj(screen), Front);
        // The knight and weapon ways choose the weakest knight. Attack values are compared and not
        // the knights themselves, so a tie does not matter.
        if (way != "gear") Assert.Equal(Knights.Min(knight => knight.attackUI), KnightManager.Instance.selectPlayer!.attackUI);
    }

    [Fact]
    public void Milestones_are_reported_and_listed_once_the_player_is_signed_in()
    {
        var service = new Service();
        LoginMng.Instance.Platform = service;
        GuildManager.Instance.GetData().SetLevel(39);
        Arrive();
        SideMenu("bt_achievements");
        Assert.True(BusyMark.IsLoading());
        // A refused sign-in must take away the busy mark and open nothing.
        service.Answer(false);
        Assert.False(BusyMark.IsLoading() || Screens.IsOpenUI(eGUISetID.Milestones));

        // The side menu is still open after the refusal, so the entry is pressed directly;
        // SideMenu would press bt_menu again.
        Click(Main, "bt_achievements");
        service.Answer(true);
        Assert.Equal(["1", "2", "3"], Front.Part("window/list").Children.Where(row => row.Part("reached").ActiveSelf).Select(row => row.Name));
    }

    [Fact]
    public void Analytics_and_reminders_hear_what_happens()
    {
        var service = new Service();
        // The service is put in only after the arrival, so Heard begins with the first click
        // below.
        Arrive();
        (LoginMng.Instance.Analytics, LoginMng.Instance.Notifications) = (service, service);
        Click(Main, "bt_mission");
        Pointer.Back();
        GuildManager.Instance.SetLevel(2);
        var product = AssetManager.Instance.BillingItem.Find(row => row._BuyCash > 0)!;
        NetUser.Instance.DeliverBillingItem(product._ProductID);
        // The same call is made on both sides of the switch. With the alarm on it schedules
        // reminder 10; turning the alarm off cancels all, and the second call then only cancels
        // 10.
        Signals.SetReminder(10, DateTime.MaxValue);
        SideMenu("bt_option");
        Pointer.Click(Front.Part("window/set_house/pushAlarm/Toggle"));
        Signals.SetReminder(10, DateTime.MaxValue);
        Assert.Equal(["Function_Mission 0", "Level 2", $"{product._cost} USD", "schedule 10", "cancel all", "cancel 10"], service.Heard);
    }

    /// <summary>
    /// The photo is brought to a width of 500 and its height rounded down: 1280 * 500 / 720 = 888.9
    /// becomes 888, and 800 * 500 / 1280 = 312.5 becomes 312.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, 888)]
    [InlineData(1280, 800, 312)]
    public void The_photo_is_kept_small_and_its_folder_is_shared(int width, int height, int keptHeight)
    {
        Assert.True(Photo.Save(new(width, height, new byte[width * height * 4])));
        Arrive();
        // Remembered because the view must be as before once both Backs have left the photo
        // screens.
        float lens = Camera.GetComponent<Camera>()!.FieldOfView;
        SideMenu("bt_screenShot");
        var photo = Front.Part<Picture>("preview/tex_preview").Texture!;
        // The source pixels are all zero, alpha included, so the 255 shows that the photo is made
        // opaque.
        Assert.Equal((500, keptHeight, 255), (photo.Width, photo.Height, (int)photo.Pixels[3]));
        Click(Front, "bt_view_open");
        Click(Front, "bt_share");
        Assert.Equal(Photo.Folder, new Uri(Outside.Handed.Single()).LocalPath);

        Pointer.Back();
        Pointer.Back();
        Assert.Equal(lens, Camera.GetComponent<Camera>()!.FieldOfView);
        Assert.NotNull(Pointer.PlaceOf(Main.FindDeep("set_level")!));
        Directory.Delete(Photo.Folder, true);
    }

    [Fact]
    public void The_pages_that_no_road_leads_to_work()
    {
        Arrive();
        Click(Screens.StartUI(eGUISetID.EventBanner)!, "bt_stop");
        // The button both writes the preference and closes the banner.
        Assert.Equal((1, 0), (Stores.Preferences.GetInt("eventBanner"), Screens.GetOpenUICount()));

        World.FindTag<UI_House>("ui")!.UIOn_Event();
        Click(Front, "tab1");
        var share = Front.Part<Sprite>("window/contents/1/bt_share");
        // The share button is visible but grey until the user data arrives, and turns blue with
        // it.
        Assert.Equal((true, Looks.Button(Tone.Grey)), (share.IsShown, share.Name));
        Front.GetComponent<UI_EventShare>()!.Recv_EventUserData(0);
        Assert.Equal(Looks.Button(Tone.Blue), share.Name);
        RewardManager.Instance.Create(new(defRewardPacket.ServerEventReward));
        Assert.Equal(0, Screens.GetOpenUICount());

        // The same stage is cleared twice, and the second page must count both.
        for (int i = 0; i < 2; i++) ScoreManager.Instance.ClearStage(10101, 1, 1, save: false);
        Click(Screens.StartUI(eGUISetID.Snack)!, "bt_next");
        Assert.Equal("stage clear count : 2", Front.Part<Label>("Panel/Page2/set_data/txt_data").Text);
    }

    private sealed class Service : IPlatforms, IAnalytics, INotifications
    {
        /// <summary>
        /// Set by login. Answer needs a login before it, as there is no callback to call otherwise.
        /// </summary>
        private Action<bool>? waiting;

        public List<string> Heard { get; } = [];
        public bool IsLogin { get; private set; }

        /// <summary>
        /// IsLogin is set before the callback runs, so the callback already sees the new state.
        /// </summary>
        public void Answer(bool success) => waiting!(IsLogin = success);
        public void login(Action<bool> callback) => waiting = callback;
        public void LogAppEvent(string name, int value) => Heard.Add($"{name} {value}");
        public void LogPurchase(float amount, string currency) => Heard.Add($"{amount} {currency}");
        public void Schedule(int id, DateTime time, string title, string text) => Heard.Add($"schedule {id}");
        public void Cancel(int id) => Heard.Add($"cancel {id}");
        public void CancelAll() => Heard.Add("cancel all");
    }
}
