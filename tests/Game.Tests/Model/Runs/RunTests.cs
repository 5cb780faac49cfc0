/*
 * Checks a run through StageManager: SetStageMode takes the price and asks for the stage scene,
 * SetStageResult settles the outcome and asks for the reward scene. The tests read what happened
 * from the purse, from the result and from two lists that gather the wanted scenes and the offers.
 * Further tests cover what surrounds a run: the next stage, the two worlds, the weekly level, and
 * the jobs and buffs of the day.
 */
using static Drumroad.Rules.Tables.GAMEMODE;

namespace Drumroad.Game.Tests.Model.Runs;

public sealed class RunTests : NewPlayer
{
    /// <summary>
    /// These are properties and not fields, so that after Singletons.Renew they lead to the new
    /// managers.
    /// </summary>
    private static StageManager Stages => StageManager.Instance;
    private static GuildManager Guild => GuildManager.Instance;
    private readonly List<string> scenes = [];
    private readonly List<Offer> offers = [];

    /// <summary>
    /// The events are static and outlive the test, so what is added here has to be taken off in
    /// Dispose. Otherwise they would go on filling the lists of a finished test.
    /// </summary>
    public RunTests()
    {
        StageManager.SceneWanted += scenes.Add;
        Signals.Offered += offers.Add;
    }

    public override void Dispose()
    {
        StageManager.SceneWanted -= scenes.Add;
        Signals.Offered -= offers.Add;
        base.Dispose();
    }

    /// <summary>What a run costs: bread, breath for a duel, a game with a friend; then the tickets of defence, undead, raid and weekly.</summary>
    [Theory]
    [InlineData(EXPLORE, 10106, true, "4 0 0, 0 0 0 0")]
    [InlineData(EXPLORE, 10106, false, "4 0 0, 0 0 0 0")]
    [InlineData(CORP, 10501, true, "3 0 1, 0 0 0 0")]
    [InlineData(DUNGEON, 20501, true, "0 0 0, 0 0 0 0")]
    [InlineData(PVP, 0, true, "0 1 0, 0 0 0 0")]
    [InlineData(WEEKLY, 22801, true, "0 0 0, 0 0 0 1")]
    [InlineData(WEEKLY, 22801, false, "0 0 0, 0 0 0 0")]
    [InlineData(DEFENSE, 40101, false, "0 0 0, 1 0 0 0")]
    [InlineData(UNDEAD, 15301, false, "0 0 0, 0 1 0 0")]
    [InlineData(PVPCONTROL, 40102, true, "0 0 0, 0 0 0 0")]
    [InlineData(RAID_CLAN, 40103, false, "0 0 0, 0 0 1 0")]
    public void A_run_takes_its_price_and_its_ticket(int mode, int stageId, bool clear, string expected)
    {
        // No win shall bring a level, and bread with it.
        Guild.GetData().SetLevel(100);
        // The purse is read after the level is set, so that the change of level does not count as
        // part of the price.
        var before = Purse();
        Assert.True(Stages.SetStageMode(mode, AssetManager.Instance.StageList.FindID(stageId)));
        Assert.True(Stages.GetPlayData().isStartGame);
        // The first result stands. In the lost weekly row the second call reports a win, and still
        // no ticket may go.
        Stages.SetStageResult(clear);
        // The last knight may fall, or the boss, while the player is leaving.
        Stages.SetStageResult(!clear);

        // What was there minus what is left gives the price, written as three costs, a comma and
        // four tickets. A won weekly run reads "0 0 0, 0 0 0 1".
        var spent = before.Zip(Purse(), (had, has) => had - has).ToArray();
        Assert.Equal(expected, $"{string.Join(' ', spent[..3])}, {string.Join(' ', spent[3..])}");
        // One "Reward" only: the second result must not ask for the scene again.
        Assert.Equal(["Stage", "Reward"], scenes);
        Assert.Equal(clear, Stages.GetPlayData().IsClear());
    }

    [Fact]
    public void Without_bread_a_run_does_not_begin_and_bread_is_offered()
    {
        var stage = AssetManager.Instance.StageList.FindID(10101)!;
        Guild.SetHeartCount(0, 2);
        Assert.False(Stages.SetStageMode(EXPLORE, stage));
        // A refusal takes nothing, not even the two loaves that are there, and asks for no scene.
        Assert.Equal((2, 0), (Guild.GetHeartCount(0), scenes.Count));

        // Accepting the offer adds 30 bread to the 2 left, but does not start the run; that takes
        // a new call.
        Assert.Single(offers).Accept();
        Assert.Equal((32, 44), (Guild.GetHeartCount(0), Guild.GetCash()));
        Assert.True(Stages.SetStageMode(EXPLORE, stage));
    }

    /// <summary>
    /// The price must be checked before the chosen stage or the direct clear mode is touched. If
    /// either changed first, the retry after a refusal would run the wrong stage or lose the mode.
    /// </summary>
    [Fact]
    public void The_next_stage_that_was_refused_changes_nothing()
    {
        Stages.SetStageMode(EXPLORE, AssetManager.Instance.StageList.FindID(10101));
        Stages.SetStageResult(true);
        Stages.SetDirectClearMode(true);
        Guild.SetHeartCount(0, 0);
        Assert.False(Stages.SetStageModeNext(Stages.Result!.Next!));
        Assert.Single(offers).Accept();

        Assert.True(Stages.SetStageModeRetry());
        Assert.Equal((10101, true), (Stages.m_selectStageAsset!.ID, Stages.GetDirectClearMode()));
    }

    /// <summary>
    /// Each draw must give exactly one piece. A row's place in the reward list is its grade, and
    /// the share of draws that hit its codes is compared with ChanceOf in percent.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    public void A_weekly_run_brings_one_piece_by_the_chances_that_are_shown(int level)
    {
        // With 5000 draws the standard error is at most about 0.7 points, which the tolerance of 2
        // leaves room for.
        const int draws = 5000;
        var stage = Stages.GetWeekelyStageAsset(defKnightJob.Knight)!;
        var rows = AssetManager.Instance.GameReward.FindRewardList(stage._rewardCode);
        var found = Enumerable.Range(0, draws).Select(_ => Assert.Single(WeeklyDungeon.Draw(stage, level)).assetCode).ToArray();
        for (int grade = 0; grade < rows.Count; grade++)
            Assert.Equal(WeeklyDungeon.ChanceOf(grade, level), 100f * found.Count(code => rows[grade]._codes.Contains((int)code)) / draws, 2f);
    }

    /// <summary>
    /// Heart 1 is the breath for duels, apart from the bread in heart 0. A duel has no stage, hence
    /// the null.
    /// </summary>
    [Fact]
    public void A_duel_needs_breath()
    {
        Guild.SetHeartCount(1, 0);
        Assert.False(Stages.SetStageMode(PVP, null));
        Assert.Empty(scenes);
    }

    [Fact]
    public void The_gift_of_a_daily_quest_grows_with_its_level()
    {
        var dungeons = DailyDungeonManager.Instance;
        var quest = dungeons.m_ltDailyDungeon[2];
        // Seven is a prime, so counts that were not multiplied by the level would hardly all
        // divide by it.
        quest.m_Data.m_Level = 7;
        // The run learns from this index which quest it plays, and so which level to use and which
        // quest to mark as cleared.
        dungeons.SetDailyIndex(2);
        Stages.SetStageMode(DUNGEON, quest.m_Assset);
        Stages.SetStageResult(true);

        Assert.NotEmpty(Stages.Result!.Gift!.m_ltRewardItem);
        Assert.All(Stages.m_rewardList, row => Assert.Equal(0, row.count % 7));
        Assert.True(quest.IsClear());
    }

    [Fact]
    public void A_win_is_in_the_save_before_its_scene_comes()
    {
        int gold = Guild.GetGold();
        Stages.SetStageMode(EXPLORE, AssetManager.Instance.StageList.FindID(10101));
        Stages.GetPlayData().AddGoldCount(300);
        // One star lost leaves two of three, which tells the saved count apart from a full win.
        Stages.GetPlayData().ReduceStar(1);
        Stages.SetStageResult(true);
        // The gift has to be summed before Renew, which replaces the manager that holds the list.
        int gift = Stages.m_rewardList.Where(row => row.type == defRewardType.Gold).Sum(row => row.count);

        // The test saves nothing itself, so what Load finds was stored by SetStageResult.
        Singletons.Renew();
        PlayerState.Load();
        Assert.Equal((2, 1), (ScoreManager.Instance.GetBestStarCount(10101), Guild.GetChapterClearCount(1)));
        Assert.Equal(gold + 300 + gift, Guild.GetGold());
        Assert.True(Guild.GetExp() > 0);
    }

    [Fact]
    public void A_lost_road_has_no_gift()
    {
        Stages.SetStageMode(EXPLORE, AssetManager.Instance.StageList.FindID(10101));
        Stages.SetStageResult(false);
        Assert.Null(Stages.Result!.Gift);
    }

    /// <summary>
    /// The lower second score must replace neither value, and a lost defence still counts its
    /// score. Two runs at one ticket each leave none.
    /// </summary>
    [Fact]
    public void The_defence_keeps_the_best_scores()
    {
        foreach (int score in new[] { 800, 300 })
        {
            Stages.SetStageMode(DEFENSE, AssetManager.Instance.StageList.FindID(40101));
            Stages.GetPlayData().SetScore(score);
            Stages.SetStageResult(false);
        }
        Assert.Equal((800, 800, 0), (Guild.GetDefenseScore(), Guild.GetDefenseBestScore(), Guild.GetDefenseCount()));
    }

    /// <summary>
    /// After the last stage of a chapter comes the first of the next, as 10106 leads to 10201. The
    /// answer is 0 at the end of a world, for a stage of the other world and for an unknown id.
    /// </summary>
    [Theory]
    [InlineData(1, 10106, 10201)]
    [InlineData(1, 14006, 0)]
    [InlineData(2, 14006, 14101)]
    [InlineData(2, 10106, 0)]
    [InlineData(2, 15204, 0)]
    [InlineData(1, 1, 0)]
    public void The_road_goes_on_within_its_world(int world, int stageId, int next)
    {
        // Level 10 opens the second world; without it the choice of world 2 would not hold.
        Guild.SetLevel(10);
        Stages.SetWorld(world);
        Assert.Equal(next, Stages.GetNextStageId(stageId));
    }

    [Fact]
    public void The_second_world_opens_with_level_ten()
    {
        Guild.SetLevel(10);
        Stages.SetWorld(2);
        Assert.Equal((2, 4), (Stages.GetWorld(), Stages.GetMaxStage()));
        // The level is looked at when the world is read, so a world chosen earlier falls back to
        // the first.
        Guild.SetLevel(9);
        Assert.Equal((1, 6), (Stages.GetWorld(), Stages.GetMaxStage()));
    }

    /// <summary>
    /// The expected values are the base plus (level - 1) times a factor that grows as well: 6 * 17
    /// = 102, 48 * 31 = 1488 and 192 * 126 for the last row. Level 1 adds nothing to its base.
    /// </summary>
    [Theory]
    [InlineData(1, 100, 100)]
    [InlineData(7, 0, 102)]
    [InlineData(49, 0, 1488)]
    [InlineData(193, 0, 192 * (32 + 28 + 50 + 16))]
    public void Later_stages_ask_for_more(int level, int baseValue, int expected) =>
        Assert.Equal(expected, StageManager.GetRequireAttackPoint(level, baseValue));

    [Fact]
    public void The_weekly_screen_remembers_the_last_level_until_a_new_one_opens()
    {
        var stage = Stages.GetWeekelyStageAsset(3)!;
        // For a weekly stage the third argument, stars on the road, carries the level reached.
        // With 8 reached, 10 is still closed and 5 may be chosen.
        ScoreManager.Instance.ClearStage(stage.ID, 0, 8, true);
        Stages.SetWeeklyJobType(3);
        Assert.False(Stages.SetWeeklyLevel(10));
        Assert.True(Stages.SetWeeklyLevel(5));
        Stages.SetStageMode(WEEKLY, stage);

        Stages.SetWeeklyJobType(3);
        Assert.Equal(5, Stages.m_weeklyLevel);
        Stages.SetStageMode(WEEKLY, stage);
        // A new best outweighs the level played last, so the screen moves from 5 to 40.
        ScoreManager.Instance.ClearStage(stage.ID, 0, 40, true);
        Stages.SetWeeklyJobType(3);
        Assert.Equal(40, Stages.m_weeklyLevel);
        Assert.False(Stages.SetWeeklyJobType(13));
    }

    /// <summary>
    /// The days are a Sunday, a Monday and a Friday; Friday leaves both kinds of attack at 1.
    /// </summary>
    [Theory]
    [InlineData("2026-12-27", "6 11 12 9", 1.15f, 1.3f)]
    [InlineData("2026-12-28", "1 3 6", 1.5f, 0.8f)]
    [InlineData("2027-01-01", "1 2 4 5", 1f, 1f)]
    public void Jobs_and_buffs_follow_the_day_of_the_week(string day, string jobs, float melee, float magic)
    {
        Clock.Now = NetTimeUtil.TimestampFromDateTime(DateTime.Parse(day));
        Assert.Equal(jobs, string.Join(' ', Stages.GetTodayWeeklyData().knightCodeList));

        Stages.SetStageMode(PVPCONTROL, AssetManager.Instance.StageList.FindID(40102));
        Assert.Equal((melee, magic), (Stages.GetBuffAmount_Rate(defAttribute.Melee), Stages.GetBuffAmount_Rate(defAttribute.Magic)));
        // The buffs belong to PVPCONTROL. On the same day a defence run gets the plain factor of
        // 1.
        Stages.SetStageMode(DEFENSE, AssetManager.Instance.StageList.FindID(40101));
        Assert.Equal(1, Stages.GetBuffAmount_Rate(defAttribute.Melee));
    }

    /// <summary>
    /// The order matters: A_run_takes_its_price_and_its_ticket cuts this after the third value and
    /// compares by position.
    /// </summary>
    private int[] Purse() =>
    [
        Guild.GetHeartCount(0), Guild.GetHeartCount(1), Guild.GetFriendGameHeart(),
        Guild.GetDefenseCount(), Guild.GetUndeadCount(), Guild.GetRaidCount(), Guild.GetWeeklyCount(),
    ];
}
