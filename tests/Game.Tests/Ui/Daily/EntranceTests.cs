/*
 * Checks the ways into the daily modes: what a run, a new quest board or another opponent costs,
 * and when a start button can be used. The tests set the guild's gems and counts first, open a
 * screen through the fixture, press its buttons and agree to the question that follows. A started
 * run shows in the list of scenes, which StageManager fills through its event, so that no scene
 * has to be loaded.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Tests.Ui.Daily;

public class EntranceTests : ScreenFixture
{
    /// <summary>
    /// Collects the scenes asked for; a refused or merely paid start leaves it empty.
    /// </summary>
    private readonly List<string> scenes = [];

    public EntranceTests() => StageManager.SceneWanted += scenes.Add;

    public override void Dispose()
    {
        // The event is static and would go on feeding this list during later tests. Naming
        // scenes.Add again finds the same subscriber, as delegates with equal target and method
        // are equal.
        StageManager.SceneWanted -= scenes.Add;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// From level 1 to 40 the chances of grades 1 to 4 grow about 4.9 times, as from 10 to 49, and
    /// grade 0 shrinks from 84.6 to 24.5 to make room.
    /// </summary>
    [Theory]
    [InlineData(1, 208, "84.6 10 3.6 1.6 0.2")]
    [InlineData(40, 50939, "24.5 49 17.6 7.8 1")]
    public void Deep_dungeons_are_hard_and_generous(int level, int attack, string chances)
    {
        Assert.Equal(attack, WeeklyDungeon.RequiredAttack(level));
        Assert.Equal(chances, string.Join(' ', Enumerable.Range(0, 5).Select(grade => MathF.Round(WeeklyDungeon.ChanceOf(grade, level), 1))));
    }

    /// <summary>
    /// Eight levels make a tier: level 9 gives (9 - 1) / 8 + 1 = 2 and a remainder of 0 + 1 = 1
    /// star.
    /// </summary>
    [Theory]
    [InlineData(8, 1, 8)]
    [InlineData(9, 2, 1)]
    [InlineData(32, 4, 8)]
    public void Stars_of_a_quest(int level, int tier, int stars) => Assert.Equal((tier, stars), UI_Quest.Difficulty(level));

    [Theory]
    [InlineData(eGUISetID.GameMode_Defense, "window/sub2/bt_stageStart", GAMEMODE.DEFENSE)]
    [InlineData(eGUISetID.GameMode_Undead, "window/set_stageStart/bt_stageStart", GAMEMODE.UNDEAD)]
    [InlineData(eGUISetID.ClanRaid, "window/set_stage/set_active/bt_stageStart", GAMEMODE.RAID_CLAN)]
    public void A_run_beyond_the_daily_ones_is_bought_first(eGUISetID id, string start, int mode)
    {
        HireTeam();
        Guild.GetData().SetCash(7);
        Guild.SetRaidBossHP(1);
        // All three counts are emptied, whichever mode the row opens, so that one body serves
        // every row.
        Guild.SetDefenseCount(0);
        Guild.SetUndeadCount(0);
        Guild.SetRaidCount(0);
        var screen = Open(id);
        Press(screen, start);
        Assert.True(Agree());
        // The run cost 5 of 7 gems. Agreeing buys it without starting, so a second press is needed
        // to ask for the scene.
        Assert.Equal(2, Guild.GetCash());
        Assert.Empty(scenes);

        Press(screen, start);
        Assert.Equal((mode, 1), (StageManager.Instance.m_gameMode, scenes.Count));
    }

    [Theory]
    [InlineData(eGUISetID.GameMode_Undead, "room2")]
    [InlineData(eGUISetID.GameMode_Explore, "stage5")]
    public void A_way_opens_where_it_can_be_entered(eGUISetID id, string locked)
    {
        var screen = Open(id);
        var start = screen.Part("window/set_stageStart");
        Pointer.Click(screen.GetComponentsBelow<Button>().First(button => button.Object.Name == locked).Object);
        Assert.False(start.IsActive);
        UI_Control.Instance.CloseAllUI();
        Open(id);
        // The object found before closing is read again, which works because the reopened screen
        // is the same one. The locked choice must not be remembered, or the start would stay
        // hidden.
        Assert.True(start.IsActive);
    }

    [Fact]
    public void A_quest_shows_equal_rewards_as_one_tile_with_their_sum()
    {
        // Looks for a dungeon with several reward rows that agree in type and first code, since
        // others would need more than one tile.
        var dungeon = AssetManager.Instance.StageList.GetList().First(stage => QuestBoard.ModeOf(stage._mode) == GAMEMODE.DUNGEON
            && RewardsOf(stage) is { Count: > 1 } rows && rows.DistinctBy(row => (row._rewardType, row._codes.FirstOrDefault())).Count() == 1);
        DailyDungeonManager.Instance.m_ltDailyDungeon[0] = new(new() { m_Code = dungeon._code, m_Level = 2 }, dungeon);
        var tiles = Open(eGUISetID.Quest).Part("window/well/view/content").Children[0].Part("reward");
        var tile = Assert.Single(tiles.Children, child => child.ActiveSelf);
        // At level 2 the sum doubles: rows of 10 and 15 would read 50.
        Assert.Equal($"{2 * RewardsOf(dungeon).Sum(row => row._rewardValue)}", tile.Part<Label>("num_count").Text);

        static List<AssetGameReward> RewardsOf(AssetStageData stage) => AssetManager.Instance.GameReward.FindRewardList(stage._rewardCode);
    }

    [Fact]
    public void New_quests_are_pinned_up_three_times_a_day()
    {
        Guild.GetData().SetCash(1000);
        var screen = Open(eGUISetID.Quest);
        for (int i = 0; i < 3; i++)
        {
            Press(screen, "window/bt_refresh");
            Agree();
        }
        // After three rounds the button has no place left where a pointer could hit it. The rounds
        // cost 4, 5 and 6 gems.
        Assert.Null(Pointer.PlaceOf(screen.Part("window/bt_refresh")));
        Assert.Equal(3, BuildManager.Instance.FindID(defBuildID.Board)!.m_Data.m_chargeCount);
        Assert.Equal(1000 - 4 - 5 - 6, Guild.GetCash());
    }

    [Fact]
    public void Other_opponents_are_free_after_a_while_and_cost_a_gem_before()
    {
        Guild.GetData().SetCash(1);
        var screen = Open(eGUISetID.GameMode_Pvp);
        PressTwice(screen, "panel/bt_search_free");
        // Two quick presses on the free search must not run into the question about a gem.
        Assert.False(Dialogs.IsPopupOn());
        var first = PvpManager.Instance.enemyKnight.m_playerList[0];
        Press(screen, "panel/bt_quickSearch");
        Assert.True(Agree());
        Assert.Equal(0, Guild.GetCash());
        var second = PvpManager.Instance.enemyKnight.m_playerList[0];
        Assert.NotSame(first, second);

        // The gem is spent, so agreeing again must leave the opponents as they are.
        Press(screen, "panel/bt_quickSearch");
        Agree();
        Assert.Same(second, PvpManager.Instance.enemyKnight.m_playerList[0]);
        Pointer.Back();
        // No gem is left by now; the moved clock alone makes the next search possible.
        Clock.Now += 601_000;
        Press(screen, "panel/bt_search");
        Assert.NotSame(second, PvpManager.Instance.enemyKnight.m_playerList[0]);
    }

    private static void HireTeam()
    {
        foreach (int job in new[] { defKnightJob.Knight, defKnightJob.Sorceress, defKnightJob.Archer }) KnightOf(job);
    }
}
