/*
 * Checks that rewards point to things that exist and that the reward tables keep their make-up.
 * The first test gathers the rewards of many tables into one list of row, type and code, and
 * Exists decides by type where a code must be found. The others look at the rewards of stages, the
 * number of lines of each kind, and the weekly pieces of the twelve jobs. The using static line
 * lets kinds such as Gold and Item stand without their class name.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Game.Tests.Tables;

public class RewardTests
{
    private static readonly AssetManager Assets = AssetManager.Instance;

    [Fact]
    public void Every_reward_names_something_that_exists()
    {
        var rewards = new List<(object Row, int Type, int Code)>();
        // Serves the tables with one reward to a row. The row travels along as an object only so
        // that a failed check shows where the bad code stands.
        void Add<T>(AssetHelper<T> table, Func<T, (int, int)> reward) where T : class, IAssetRow =>
            rewards.AddRange(table.GetList().Select(row => ((object)row, reward(row).Item1, reward(row).Item2)));

        // One row may hold several codes under a single type, so it gives one entry for each code.
        rewards.AddRange(Assets.GameReward.GetList().SelectMany(row => row._codes, (row, code) => ((object)row, row._rewardType, code)));
        // In a package the type belongs to the line and not to the row, so the lines are spread
        // out.
        rewards.AddRange(Assets.PackageItem.GetList().SelectMany(row => row._lines, (row, line) => ((object)row, line._rewardType, line._itemIndex)));
        Add(Assets.ChapterReward, row => (row._rewardType, row._rewardCode));
        Add(Assets.GuildReward, row => (row._rewardItemType, row._rewardCode));
        Add(Assets.FlagList, row => (row._rewardType, row._rewardCode));
        Add(Assets.ClanBox, row => (row._rewardType, row._rewardCode));
        Add(Assets.CasinoGoods, row => (row._rewardType, row._rewardCode));
        Add(Assets.RedCubeGoods, row => (row._rewardType, row._rewardCode));
        Add(Assets.MaterialGoods, row => (row._rewardType, row._rewardCode));
        Add(Assets.MeterialGacha, row => (row._rewardType, row._itemCode));
        Add(Assets.ShopReward, row => (row._rewardType, row._rewardCode));
        Add(Assets.MissionList, row => (row._rewardType, row._rewardCode));
        Add(Assets.TodayReward, row => (row._rewardType, row._rewardCode));
        Add(Assets.LoginReward, row => (row._rewardType, row._rewardCode));
        Add(Assets.RelayItem, row => (row._rewardType, row._rewardCode));
        Add(Assets.LevelPack, row => (row._rewardType, row._rewardCode));

        Assert.DoesNotContain(rewards, reward => !Exists(reward.Type, reward.Code));
    }

    /// <summary>
    /// A kind without an arm of its own, such as Gold or Cash, has nothing to point to and must
    /// carry code 0: (Gold, 0) passes and (Gold, 5) fails. For ItemGacha the code is sought in
    /// _gachaCode, not with isExist.
    /// </summary>
    private static bool Exists(int type, int code) => type switch
    {
        Item => Assets.ItemList.isExist(code),
        EquipItem => Assets.EquipList.isExist(code),
        FreeGacha => Assets.GachaList.isExist(code),
        ItemGacha => Assets.MeterialGacha.Find(row => row._gachaCode == code) is not null,
        // One line of clovers carries a code, which its grant ignores.
        Clover => true,
        _ => code == 0,
    };

    [Fact]
    public void Every_stage_has_its_rewards()
    {
        Assert.DoesNotContain(Assets.StageList.GetList(), stage => stage._rewardCode != 0 && Assets.GameReward.FindRewardList(stage._rewardCode).Count == 0);
        // Code 0 stands for no reward in a stage, so no reward row may carry it.
        Assert.Empty(Assets.GameReward.FindRewardList(0));
    }

    [Fact]
    public void Reward_lines_by_kind()
    {
        // Kinds are sorted by their number, so the expected pairs must stand in that order too.
        // Rows are counted, not codes, and a kind that is not listed here fails the test as well.
        Assert.Equal([(Gold, 84), (RedCube, 1), (Clover, 12), (EquipItem, 60), (Item, 339), (FreeGacha, 212)],
            Assets.GameReward.GetList().CountBy(row => row._rewardType).OrderBy(kind => kind.Key).Select(kind => (kind.Key, kind.Value)));
        Assert.Equal([(Gold, 138), (Cash, 108), (Coin, 54), (Clover, 12), (Item, 98), (FreeGacha, 16)],
            Assets.ChapterReward.GetList().CountBy(row => row._rewardType).OrderBy(kind => kind.Key).Select(kind => (kind.Key, kind.Value)));
    }

    [Fact]
    public void Weekly_pieces_fit_every_knight_and_grow_with_the_line()
    {
        // One inner array for each reward line, with the grades of its five pieces in order.
        int[][] grades = [[1, 1, 1, 1, 1], [2, 2, 2, 2, 2], [1, 1, 2, 2, 2], [2, 2, 3, 3, 3], [3, 3, 4, 4, 4]];
        for (int job = 1; job <= 12; job++)
        {
            // The codes go up by 100 with the job: job 1 reads 113200 and job 12 reads 114300.
            var lines = Assets.GameReward.FindRewardList(113100 + 100 * job);
            var pieces = lines.Select(line => line._codes.Select(code => Assets.EquipList.FindCode(code)!).ToArray()).ToArray();
            Assert.Equal(grades, pieces.Select(line => line.Select(piece => piece._grade).ToArray()));
            // A _jobType of 0 fits any knight; otherwise it must be the job whose reward this is.
            Assert.All(pieces.SelectMany(line => line), piece => Assert.Contains(piece._jobType, new[] { 0, job }));
        }
    }
}
