/*
 * Tests the town's own buttons, signs and lists, and what a press on them starts, by clicking at
 * places on the canvas and stepping the game. The constructor only starts the house scene. Each
 * test calls Enter itself, so it can first set a level, a preference or a window size that
 * entering has to respect. Part finds a piece of the town's interface by its path, and
 * Pointer.PlaceOf tells where it can be pressed, or null when it is out of reach. Screens that
 * open over the town are read through UI_Control.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Tests.House;

/// <summary>What the player sees of the town, and reaches in it with the pointer.</summary>
public sealed class TownScreenTests : TownFixture
{
    /// <summary>
    /// A point of the canvas where the press meets the town itself and no button.
    /// </summary>
    private static readonly Vector2 sky = new(-100, 250);

    public TownScreenTests() => SceneManager.Instance.StartScene(eSceneType.House);

    [Fact]
    public void A_friend_stops_for_the_main_knight_asks_for_help_and_walks_on()
    {
        Enter();
        var friend = new KnightPlayer(defPlayerType.Friend, 777, Knights[0].code);
        Town.Visit.LoadFriendKnights(friend);
        var body = friend.body!;
        Run(0.1f);
        // Called from the lineup, where nobody is steered.
        Pointer.Click(Part("offers/shortCut_main_l/row/bt_friendQuest"));
        Meet();

        // Sends the friend walking, so that the click on its sign has to stop it on its way.
        body.GetComponent<Cha_AI_House_Friend>()!.JudgeRandomAction();
        Run(0.4f);
        Pointer.Click(SignPlace());
        // Taken right after the click. Meet proves that the friend does not move from here, and
        // the check after it that it walks on by more than 2 within a second of the closing.
        var stop = body.Position;
        Meet();
        Run(1);
        Assert.True(Vector3.Distance(stop, body.Position) > 2);

        Vector2 SignPlace() => Pointer.PlaceOf(Part("set_buildIcon/sign_Friend/face"))!.Value;

        // Gives the main knight four seconds to come. By then the friend's screen is open, the
        // friend has not moved at all, and the main knight stands 3 beside it, on either side.
        // Closing the screen at the end frees the friend and lets the next meeting open it anew.
        void Meet()
        {
            var place = body.Position;
            Run(4);
            Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.StageFriend));
            Assert.Equal(friend.GetCharName(), UI_Control.Instance.FrontUI!.Part<Label>("window/txt_name").Text);
            Assert.Equal(place, body.Position);
            Assert.Equal(3, MathF.Abs(Town.mainKnightPlayer!.body!.Position.X - place.X), 0.1f);
            Pointer.Click(UI_Control.Instance.FrontUI!.FindDeep("bt_close")!);
        }
    }

    [Fact]
    public void Wings_are_offered_until_the_player_says_not_today_and_a_film_unasked_for_pays_nothing()
    {
        Enter();
        var hub = World.FindTag<UI_House>("ui")!;
        Assert.True(hub.ShowWingPackage());
        Run(1);
        Pointer.Click(UI_Control.Instance.FrontUI!.Part("window/bt_stop"));
        // The refusal is remembered: the same call that opened the offer now returns false.
        Assert.False(hub.ShowWingPackage());

        hub.ShowAdsInterstitial();
        Assert.False(Interlude.IsPlaying);
        // The same call plays nothing before the level is raised and plays a film after it, which
        // is over within four seconds.
        GuildManager.Instance.SetLevel(10);
        hub.ShowAdsInterstitial();
        Assert.True(Interlude.IsPlaying);
        Run(4);
        Assert.False(Interlude.IsPlaying);
    }

    [Fact]
    public void A_double_click_presses_only_what_lies_there_at_first()
    {
        Enter();
        var hub = World.FindTag<UI_House>("ui")!;
        foreach (string way in (string[])["bt_home", "bt_battle"])
        {
            ClickTwice("areaMenu/corner/" + way);
            // The second click must not undo the first. After bt_home the hub is not ready for
            // battle, and after bt_battle it is.
            Assert.Equal(way == "bt_battle", hub.IsBattleReady());
        }
        ClickTwice("set_selectGameMode/set1/bt_explore");
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.GameMode_Explore));
        // The screen of Explore opens under the pointer, and the second click must not start a
        // stage in it.
        Assert.False(GameManager.Instance.loadSceneOn);
        UI_Control.Instance.CloseAllUI();
        Run(1);
        GuildManager.Instance.SetLevel(40);
        ClickTwice("set_selectGameMode/set1/bt_mission");
        Assert.Equal(0, UI_Control.Instance.GetOpenUICount());
        ClickTwice("set_selectGameMode/set2/bt_back");
        // The way back leads to the first page, whose buttons now lie where the second click
        // falls. That the page can still be reached shows that none of them was pressed.
        Assert.NotNull(Pointer.PlaceOf(Part("set_selectGameMode/set1/bt_explore")));
        ClickTwice("side/bt_menu");
        Assert.NotNull(Pointer.PlaceOf(Part("side/shortCut_side/bt_option")));
        ClickTwice("shortCut_main_c/row/bt_shop");
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.Shop));
        Assert.False(Dialogs.IsPopupOn());

        // The place is looked up once, so the second click goes to the same point 0.15 seconds
        // later, whatever lies there by then. Four seconds follow, for anything it may have
        // started to show itself.
        void ClickTwice(string button)
        {
            var place = Pointer.PlaceOf(Part(button))!.Value;
            Pointer.Click(place);
            Run(.15f);
            Pointer.Click(place);
            Run(4);
        }
    }

    [Fact]
    public void Nobody_trains_for_a_trip_that_a_lesson_forbids()
    {
        Enter();
        GuildManager.Instance.SetLevel(2);
        GuildManager.Instance.ChargeMoney(defMoneyType.Gold, 10_000);
        var explore = Part("set_selectGameMode/set1/bt_explore");
        // The forbidden case comes first, because the free one leaves its question open and would
        // cover the button.
        foreach (bool isFree in (bool[])[false, true])
        {
            // Finished steps are bits. Minus one has all of them set, while shifting 1 by a step
            // and taking away 1 sets only the bits below it: a step of 3 would give binary 111,
            // with steps 0 to 2 done.
            Tutorial.Instance.FinishedSteps = isFree ? -1 : (1 << TutorialStep.WearGlasses) - 1;
            Pointer.Click(explore);
            Assert.Equal(isFree, Dialogs.GetPopUpYesButton() is not null);
        }
    }

    [Fact]
    public void Who_leaves_the_lineup_on_the_page_of_quests_comes_back_to_Explore()
    {
        Enter();
        GuildManager.Instance.SetLevel(40);
        // Turns to the page of quests, leaves the lineup from there and returns. The lineup has to
        // open on its first page and not on the one that was left.
        foreach (string button in (string[])["set_selectGameMode/set1/bt_mission", "areaMenu/corner/bt_home", "areaMenu/corner/bt_battle"])
        {
            Pointer.Click(Part(button));
            Run(4);
        }
        Assert.NotNull(Pointer.PlaceOf(Part("set_selectGameMode/set1/bt_explore")));
    }

    [Fact]
    public void The_knight_of_a_package_is_carried_in_once_the_shop_has_said_thank_you()
    {
        Enter();
        int knights = Knights.Count;
        var shop = UI_Control.Instance.StartUI<UI_Shop>(eGUISetID.Shop, shop => shop.SelectTab_Init(UI_Shop.EventTab, 0))!;
        Pointer.Click(shop.Object.FindDeep("bt_buyNow")!);
        Pointer.Click(Dialogs.GetPopUpYesButton()!);
        Run(1);
        // The knight belongs to the player as soon as the purchase is confirmed, but its entrance
        // waits while the shop is still open.
        Assert.Equal(knights + 1, Knights.Count);
        Assert.False(Town.IsCinemaOn());

        // Closing the shop is what sets off the entrance.
        Pointer.Back();
        Run(1);
        Assert.True(Town.IsCinemaOn());
        Assert.Equal(0, UI_Control.Instance.GetOpenUICount());
        Run(10);
        Assert.False(Town.IsCinemaOn());
        Assert.Equal(defKnightJob.Gunner, Town.mainKnightPlayer!.GetJobIndex());
        // Without a parent the body hangs on nothing any more, so the knight has been set down and
        // moves by itself.
        Assert.Null(Town.mainKnightPlayer.body!.Parent);
    }

    [Fact]
    public void A_raid_comes_back_to_its_lobby()
    {
        // Written before Enter, because the lobby is opened in the course of entering.
        Stores.Preferences.SetInt("prevGameMode", GAMEMODE.RAID_CLAN);
        Enter();
        Run(1);
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.ClanRaid));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_band_of_new_levels_tells_of_an_earlier_piece_and_whether_it_went_to_the_post(bool isBagFull)
    {
        const int level = 5;
        // The reward of the level under test. For a full bag the same piece is added until no more
        // of it fits, so that the reward has to go by post.
        int piece = AssetManager.Instance.GuildReward.FindID(level)!._rewardCode;
        while (isBagFull && !InvenManager.Instance.IsMaxItem(piece)) InvenManager.Instance.NewInvenItem(0, piece);
        GuildManager.Instance.SetLevel(level);
        // A second rise before the town is entered. The band must still tell of the piece from the
        // first one.
        GuildManager.Instance.SetLevel(level + 1);
        Enter();
        Run(1);
        var shown = ItemPopupManager.Instance.GetItemPopup()!.m_ltRewardItem;
        Assert.Contains(shown, item => item.m_Code == piece);
        // Only the piece itself may be marked as mailed, and only with a full bag; everything else
        // in the band must not be.
        Assert.All(shown, item => Assert.Equal(isBagFull && item.m_Code == piece, item.IsMailed));
    }

    [Fact]
    public void The_row_of_knights_stays_within_reach_when_the_window_narrows()
    {
        Screen.Resize(1280, 800);
        Enter(2);
        // The window changes after the town was laid out for a wide one, so the row has to be
        // fitted again without a new entry.
        Screen.Resize(600, 960);
        Run(0.1f);
        Assert.All((string[])["knight0", "knight1", "bt_cha"], name => Assert.NotNull(Pointer.PlaceOf(Part("set_knightList/list/" + name))));
    }

    [Fact]
    public void A_long_row_shows_the_main_knight_and_drawing_it_aside_calls_nobody()
    {
        // Creates a knight for every job that is still missing, which makes the row longer than
        // the view.
        foreach (var job in AssetManager.Instance.KnightList.GetList().Where(job => !KnightManager.Instance.IsExistJob(job._job)))
            KnightManager.Instance.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, job._code));
        Enter();
        Pointer.Click(Part("areaMenu/corner/bt_home"));
        Run(2);
        // The last knight of the list, whose slot comes into view only if the row moves along with
        // the choice.
        var main = Knights[^1];
        Town.SelectMainKnight(main, false);
        Run(0.5f);
        Assert.NotNull(Pointer.PlaceOf(Part("set_knightList/list/knight11")));
        var slot = Part("set_knightList/list/knight8");
        var from = Pointer.PlaceOf(slot)!.Value;
        Pointer.Drag(from, from + new Vector2(60, 0));
        Run(0.2f);
        // A drag of 60 brings the slot 90 further, within 1. Letting go over a slot must not call
        // its knight, while the plain click below does.
        Assert.Equal(from.X + 90, slot.Position.X, 1f);
        Assert.Same(main, Town.mainKnightPlayer);
        Pointer.Click(slot);
        Assert.NotSame(main, Town.mainKnightPlayer);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_clicks_change_a_knight_and_the_open_list_can_be_left(bool byKey)
    {
        Enter();
        var knight = KnightManager.Instance.GetGameTeamPlayer(1)!;
        // The first click empties the slot and opens the list, and the second puts the same knight
        // back. Entries of the list are numbered by the order in Knights.
        Pointer.Click(Part("set_selectTeam/plus1/button"));
        Assert.Null(KnightManager.Instance.GetGameTeamPlayer(1));
        Pointer.Click(Part($"set_knightList/list/knight{Knights.IndexOf(knight)}"));
        Assert.Same(knight, KnightManager.Instance.GetGameTeamPlayer(1));

        Pointer.Click(Part("set_selectTeam/plus1/button"));
        if (byKey) Pointer.Back();
        else Pointer.Click(sky);
        // Leaving the list by the key or by a press on the town has to give the buttons of the
        // lineup back.
        Assert.False(Part("set_knightList").IsActive);
        Assert.NotNull(Pointer.PlaceOf(Part("set_selectGameMode/set1/bt_explore")));
    }

    [Fact]
    public void A_press_on_the_town_folds_the_side_menu()
    {
        Enter(2);
        Pointer.Click(Part("side/bt_menu"));
        // The signs are hidden while the side menu is unfolded, so their state tells whether it is
        // folded.
        Assert.False(Part("set_buildIcon").IsActive);
        Pointer.Click(sky);
        Assert.True(Part("set_buildIcon").IsActive);
    }

    [Fact]
    public void The_slider_leads_through_the_town_and_follows_the_view()
    {
        Enter(2);
        var track = Part("buildShortCuts/posSlider");
        // Tests both directions: a press on the track moves the camera, and moving the camera to 0
        // must set the slider to about 0.57.
        Pointer.Click(new Vector2(-200, track.Position.Y));
        Assert.Equal(88.4f, Camera.dx, 0.5f);
        Camera.SetPosX_Direct(0, false);
        Run(0.1f);
        Assert.Equal(0.57f, track.GetComponent<Slider>()!.Value, 0.01f);
    }

    [Fact]
    public void A_work_sign_tells_cost_level_and_what_is_left()
    {
        Enter(2);
        var hearth = BuildManager.Instance.FindID(defBuildID.Fireplace)!;
        BuildManager.Instance.SetBuildPoint(hearth, 2);
        // The points were set directly on the building, so the sign has to be told to redraw
        // before it is read.
        World.FindTag<UI_House>("ui")!.RefreshBuildIconPoint();
        var faces = Part("set_buildIcon").Children.Select(sign => sign.Part("face"));
        // The sign is found by the sprite of its building. Single makes the test fail if no sign
        // matches or two do.
        var face = faces.Single(f => f.Find("icon")?.GetComponent<Sprite>()!.Name == hearth.m_Assset._spriteName);
        Assert.Equal("40", face.Part<Label>("num_energy").Text);
        Assert.Equal($"{hearth.m_Data.m_level}", face.Part<Label>("icon_grade/num_level").Text);
        var pips = face.Part("set_count").Children.Select(pip => pip.GetComponent<Sprite>()!.Colour).ToList();
        // Two points give two pips of one colour and a third of another. Comparing with the first
        // pip avoids naming a colour.
        Assert.Equal([true, true, false], pips.Select(colour => colour == pips[0]));
    }

    [Fact]
    public void Who_is_tired_shows_it_on_every_bar()
    {
        Enter(2);
        string[] bars = ["ui_nameCard/gauge_energy", $"set_knightList/list/knight{Knights.IndexOf(Town.mainKnightPlayer!)}/gauge_energy"];
        // The limit lies between 79 and 80, and both bars must change at the same value.
        Assert.Equal([true, true], AreAmber(79));
        Assert.Equal([false, false], AreAmber(80));

        bool[] AreAmber(int energy)
        {
            // Setting the energy is followed by a refresh of the card and of the slot, since each
            // bar has its own.
            Town.mainKnightPlayer!.SetActionEnergy(energy);
            Town.RefreshNameCard();
            Town.RefreshCharacterSlot_Index(Town.mainKnightPlayer);
            // Amber is taken as more red than blue.
            return [.. bars.Select(bar => Part(bar).GetComponent<ProgressBar>()!.Colour is var colour && colour.R > colour.B)];
        }
    }

    /// <summary>Wherever a shortcut leaves the view, neither a button nor the main knight stands before the litter in it.</summary>
    [Fact]
    public void All_litter_lies_in_the_open()
    {
        Enter(2);
        Assert.Equal(defHouseEventObj.Max, Town.eventDummy.Children.Count);
        // The index of each shortcut serves as the place where the view stops. Zero is added as
        // one more stop.
        var stops = Part("buildShortCuts/row").Children.Select(shortcut => shortcut.GetComponent<ButtonHelper>()!.index).Append(0).ToList();
        var lens = Camera.GetComponent<Camera>()!;
        Assert.All(Town.eventDummy.Children, litter =>
        {
            Assert.DoesNotContain(stops, x => MathF.Abs(x - litter.Position.X) < 2.6f);
            // Instead of moving the camera to each piece, the piece is placed 3 beside the camera
            // at its own height and depth.
            var seen = lens.WorldToView(litter.Position with { X = Camera.Object.Position.X + 3 }, Screen.Aspect);
            // The view runs from 0 to 1 and the canvas from its middle, so half is taken off
            // before scaling: 0.75 becomes a quarter of the width to the right. Finding nothing
            // there means that no button covers the litter.
            Assert.Null(Touch.Find(new Vector2(seen.X - 0.5f, seen.Y - 0.5f) * Canvas.Size));
        });
    }

    [Fact]
    public void Strangers_hold_the_stage_of_duels_until_opponents_are_found()
    {
        Enter();
        UI_Control.Instance.StartUI(eGUISetID.GameMode_Pvp);
        var screen = UI_Control.Instance.FrontUI!;
        Run(1);
        Assert.Equal(3, OnStage().Count);
        Pointer.Click(screen.Part("panel/bt_search_free"));
        Run(1);
        var rivals = PvpManager.Instance.enemyKnight;
        // Compared as sets, so the order on the stage does not matter. Equality also shows that
        // the strangers have gone.
        Assert.Equal(rivals.m_playerList.Take(3).Select(knight => knight.body!).ToHashSet(), OnStage());
        Assert.Equal(rivals.m_FriendData!.strNickName, screen.Part<Label>("set_info_enemy/leader/txt_guildName").Text);
        Assert.All(screen.GetComponentsBelow<KnightSlot>(), portrait => Assert.Null(portrait.GetComponent<Button>()));
        Pointer.Back();
        // No time is run after the key, so the stage has to be cleared at once.
        Assert.Empty(OnStage());

        static HashSet<SceneObject> OnStage() => [.. World.Roots.Where(o => o.IsActive && o.GetComponent<Cha_AI_Stage>() is not null)];
    }

    [Fact]
    public void The_third_knight_speaks_where_the_story_looks()
    {
        Enter(2);
        // Only the lowest bit is set, so step 0 alone counts as finished.
        Tutorial.Instance.FinishedSteps = 1;
        GuildManager.Instance.GetData().SetCash(1000);
        Pointer.Click(Part("set_knightList/list/bt_cha"));
        var screen = UI_Control.Instance.FrontUI!;
        Pointer.Click(screen.Part($"window/roster/knight{defKnightJob.Berserker}"));
        Pointer.Click(screen.Part("window/set_buy/bt_buy"));
        // Answers a question if the purchase raises one; none is required here.
        if (Dialogs.GetPopUpYesButton() is { } yes) Pointer.Click(yes);
        // Steps frame by frame, 900 at most, and stops in the frame in which the first words
        // appear, because the view is compared with the speaker at that moment.
        for (int frame = 0; frame < 900 && !(Town.IsStoryOn() && Part("txt_speech").IsActive); frame++) World.Step();
        Assert.True(Town.IsStoryOn());
        Assert.Equal(Camera.Object.Position.X, KnightManager.Instance.FindJob(defKnightJob.Berserker)!.body!.Position.X, 4f);
    }

    /// <summary>
    /// Looked up afresh on each call, with paths that start below set_house. Screens opened over
    /// the town are not found here.
    /// </summary>
    private static SceneObject Part(string path) => World.FindTag("ui")!.Part("set_house/" + path);
}
