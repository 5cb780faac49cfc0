using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;
using static Drumroad.Game.Tables.GAMEMODE;

namespace Drumroad.Game.Tests.Model.Runs;

public sealed class RunTests : NewPlayer
{
    private readonly StageManager run = StageManager.Instance;
    private readonly GuildManager guild = GuildManager.Instance;
    private readonly List<string> scenes = [];
    private readonly List<Offer> offers = [];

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
        var before = Purse();
        Assert.True(run.SetStageMode(mode, AssetManager.Instance.StageList.FindID(stageId)));
        Assert.True(run.GetPlayData().isStartGame);
        run.SetStageResult(clear);

        var spent = before.Zip(Purse(), (had, has) => had - has).ToArray();
        Assert.Equal(expected, $"{string.Join(' ', spent[..3])}, {string.Join(' ', spent[3..])}");
        Assert.Equal(["Stage", "Reward"], scenes);
        Assert.Equal(clear, run.GetPlayData().IsClear());
    }

    [Fact]
    public void Without_bread_a_run_does_not_begin_and_bread_is_offered()
    {
        var stage = AssetManager.Instance.StageList.FindID(10101)!;
        guild.SetHeartCount(0, 2);
        Assert.False(run.SetStageMode(EXPLORE, stage));
        Assert.Equal((2, 0), (guild.GetHeartCount(0), scenes.Count));

        Assert.Single(offers).Accept();
        Assert.Equal((32, 44), (guild.GetHeartCount(0), guild.GetCash()));
        Assert.True(run.SetStageModeRetry());
    }

    [Fact]
    public void A_duel_needs_breath()
    {
        guild.SetHeartCount(1, 0);
        Assert.False(run.SetStageMode(PVP, null));
        Assert.Empty(scenes);
    }

    [Fact]
    public void The_gift_of_a_daily_quest_grows_with_its_level()
    {
        var dungeons = DailyDungeonManager.Instance;
        var quest = dungeons.m_ltDailyDungeon[2];
        quest.m_Data.m_Level = 7;
        dungeons.SetDailyIndex(2);
        run.SetStageMode(DUNGEON, quest.m_Assset);
        run.SetStageResult(true);

        bool isGranted = false;
        Assert.True(run.ReceiveReward(() => isGranted = true));
        Assert.True(isGranted);
        Assert.False(run.ReceiveReward());
        Assert.All(run.m_rewardList, row => Assert.Equal(0, row.count % 7));
    }

    [Fact]
    public void A_run_without_a_gift_says_so()
    {
        run.SetStageMode(PVP, null);
        run.SetStageResult(true);
        bool failed = false;
        Assert.False(run.ReceiveReward(null, () => failed = true));
        Assert.True(failed);
    }

    [Fact]
    public void The_defence_keeps_the_best_scores()
    {
        foreach (int score in new[] { 800, 300 })
        {
            run.SetStageMode(DEFENSE, AssetManager.Instance.StageList.FindID(40101));
            run.GetPlayData().SetScore(score);
            run.SetStageResult(false);
        }
        Assert.Equal((800, 800, 0), (guild.GetDefenseScore(), guild.GetDefenseBestScore(), guild.GetDefenseCount()));
    }

    [Theory]
    [InlineData(1, 10106, 10201)]
    [InlineData(1, 14006, 0)]
    [InlineData(2, 14006, 14101)]
    [InlineData(2, 10106, 0)]
    [InlineData(2, 15204, 0)]
    [InlineData(1, 1, 0)]
    public void The_road_goes_on_within_its_world(int world, int stageId, int next)
    {
        guild.SetLevel(10);
        run.SetWorld(world);
        Assert.Equal(next, run.GetNextStageId(stageId));
    }

    [Fact]
    public void The_second_world_opens_with_level_ten()
    {
        guild.SetLevel(10);
        run.SetWorld(2);
        Assert.Equal((2, 4), (run.GetWorld(), run.GetMaxStage()));
        guild.SetLevel(9);
        Assert.Equal((1, 6), (run.GetWorld(), run.GetMaxStage()));
    }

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
        var stage = run.GetWeekelyStageAsset(3)!;
        ScoreManager.Instance.ClearStage(stage.ID, 0, 8, true);
        run.SetWeeklyJobType(3);
        Assert.False(run.SetWeeklyLevel(10));
        Assert.True(run.SetWeeklyLevel(5));
        run.SetStageMode(WEEKLY, stage);

        run.SetWeeklyJobType(3);
        Assert.Equal(5, run.m_weeklyLevel);
        run.SetStageMode(WEEKLY, stage);
        ScoreManager.Instance.ClearStage(stage.ID, 0, 40, true);
        run.SetWeeklyJobType(3);
        Assert.Equal(40, run.m_weeklyLevel);
        Assert.False(run.SetWeeklyJobType(13));
    }

    [Theory]
    [InlineData("2026-12-27", "6 11 12 9", 1.15f, 1.3f)]
    [InlineData("2026-12-28", "1 3 6", 1.5f, 0.8f)]
    [InlineData("2027-01-01", "1 2 4 5", 1f, 1f)]
    public void Jobs_and_buffs_follow_the_day_of_the_week(string day, string jobs, float melee, float magic)
    {
        Clock.Now = NetTimeUtil.TimestampFromDateTime(DateTime.Parse(day));
        Assert.Equal(jobs, string.Join(' ', run.GetTodayWeeklyData().knightCodeList));

        run.SetStageMode(PVPCONTROL, AssetManager.Instance.StageList.FindID(40102));
        Assert.Equal((melee, magic), (run.GetBuffAmount_Rate(defAttribute.Melee), run.GetBuffAmount_Rate(defAttribute.Magic)));
        run.SetStageMode(DEFENSE, AssetManager.Instance.StageList.FindID(40101));
        Assert.Equal(1, run.GetBuffAmount_Rate(defAttribute.Melee));
    }

    private int[] Purse() =>
    [
        guild.GetHeartCount(0), guild.GetHeartCount(1), guild.GetFriendGameHeart(),
        guild.GetDefenseCount(), guild.GetUndeadCount(), guild.GetRaidCount(), guild.GetWeeklyCount(),
    ];
}
