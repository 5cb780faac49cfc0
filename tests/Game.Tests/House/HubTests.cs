/*
 * Covers rules of the town hub: bonus hours, stored teams, chapter rewards and the conditions for
 * setting out. The happy hour test calls a plain function with made-up settings and needs no
 * scene. The others call Enter, open a screen and click its parts, then read the managers. The
 * tests about setting out look at whether a scene load has begun, or whether the player is still
 * in the town.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Tests.House;

public sealed class HubTests : TownFixture
{
    private UI_House Hub => World.FindTag<UI_House>("ui")!;

    public HubTests()
    {
        SceneManager.Instance.StartScene(eSceneType.House);
        GuildManager.Instance.SetAttendReward(1);
    }

    [Theory]
    [InlineData("0", 14, 30)]
    [InlineData("0", 11, 0)]
    [InlineData("0", 16, 0)]        // the last hour is not part of it
    [InlineData("1", 14, 0)]        // workdays only
    [InlineData("2", 14, 30)]       // weekends only
    public void A_happy_hour_has_its_hours_and_days(string week, int hour, int bonus)
    {
        // A Saturday, so week 1 gives nothing and week 2 gives the bonus. At minute 59 the edges
        // are clear: 11:59 is before the start at 12, 14:59 is inside, and 16:59 is outside since
        // the end hour is 16.
        var saturday = new DateTime(2026, 8, 1, hour, 59, 0);
        Assert.Equal(bonus, HappyHour.Bonus("Gold", saturday, (key, _) => key switch
        {
            "HotTime_Gold" => 30,
            "HotTime_Gold_StHour" => 12,
            "HotTime_Gold_EdHour" => 16,
            "HotTime_Gold_Week" => int.Parse(week),
            _ => 0,
        }));
    }

    [Fact]
    public void A_stored_team_comes_back_and_leaves_other_places_alone()
    {
        Enter();
        var team = KnightManager.Instance.GetGameTeamCodeList();
        var decks = World.FindName("set_deck")!;
        Pointer.Click(decks.Part("deck2"));
        Pointer.Click(decks.Part("bt_save"));

        // Moves the first member to the third place, so the current team differs from the one
        // saved in deck 2.
        Hub.BattleReady_Add(Knights.Find(k => k.code == team[0])!, 2, true);
        Assert.NotEqual(team, KnightManager.Instance.GetGameTeamCodeList());
        // Nothing was saved in deck 3, and choosing it must not bring back the team from deck 2.
        Pointer.Click(decks.Part("deck3"));
        Assert.NotEqual(team, KnightManager.Instance.GetGameTeamCodeList());
        Pointer.Click(decks.Part("deck2"));
        Assert.Equal(team, KnightManager.Instance.GetGameTeamCodeList());
    }

    [Fact]
    public void A_chapter_pays_once_for_its_stars_and_again_for_every_five_runs()
    {
        Enter();
        // Six cleared runs are one more than a repeat reward needs. After it is paid, 6 - 5 = 1
        // run is left on the counter.
        foreach (int stage in Enumerable.Range(1, 6)) ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, stage)!.ID, 100, 3, true);
        var explore = UI_Control.Instance.StartUI<UIStage_Explore>(eGUISetID.GameMode_Explore)!;
        // Returns the gold gained by a double click on a chest, so a chest that paid twice would
        // give double the sum. No box may open either.
        int Gained(string chest)
        {
            int before = GuildManager.Instance.GetGold();
            Pointer.DoubleClick(explore.Object.Part("window/frame/" + chest));
            Assert.False(Dialogs.IsPopupOn());
            return GuildManager.Instance.GetGold() - before;
        }
        Assert.Equal((10_000, 3_000), (Gained("set_starReward"), Gained("set_repeatClear")));
        Assert.Equal(1, GuildManager.Instance.GetChapterClearCount(1));
    }

    [Theory]
    [InlineData(eGUISetID.GameMode_Explore, "set_stageStart/bt_stageStart")]
    [InlineData(eGUISetID.GameMode_Undead, "set_stageStart/bt_stageStart")]
    [InlineData(eGUISetID.Arena, "set_stageStart")]
    public void Only_a_whole_team_sets_out(eGUISetID screen, string button)
    {
        Enter();
        var go = UI_Control.Instance.StartUI(screen)!.Part("window/" + button);
        int third = KnightManager.Instance.GetGameTeamCodeList()[2];
        // A zero empties the third place. The start must then be refused with a box, and no scene
        // load may begin.
        KnightManager.Instance.SetGameTeamId(2, 0, true);
        Pointer.Click(go);
        Assert.True(Dialogs.IsPopupOn());
        Assert.False(GameManager.Instance.loadSceneOn);

        Dialogs.ClosePopup();
        // With the same knight back in his place the same button works, so the empty place was the
        // reason for the refusal.
        KnightManager.Instance.SetGameTeamId(2, third, true);
        Pointer.Click(go);
        Assert.True(GameManager.Instance.loadSceneOn);
    }

    /// <summary>Without bread nothing starts, and the coupon is not spent on the next run.</summary>
    [Fact]
    public void A_refused_start_leaves_nothing_armed()
    {
        Enter();
        ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, 1)!.ID, 100, 3, true);
        GuildItemManager.Instance.NewItem(10011001, 1);
        var explore = UI_Control.Instance.StartUI<UIStage_Explore>(eGUISetID.GameMode_Explore)!;
        explore.SetStage(1);
        // The stage is cleared and chosen and the coupon is there, so it is the empty heart count
        // that refuses the start.
        GuildManager.Instance.SetHeartCount(defHeart.Stage, 0);
        Pointer.Click(explore.Object.Part("window/bt_directClear"));
        // The mode for clearing directly must be off again, or it would carry over into the next
        // start.
        Assert.False(StageManager.Instance.GetDirectClearMode());
        Assert.True(SceneManager.Instance.IsHouse());
    }
}
