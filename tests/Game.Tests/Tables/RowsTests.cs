/*
 * Guards the tables that are mostly made by rules, using row counts, sample rows and the
 * references between tables. The counts show rows lost or added, and the samples show wrong values
 * in rows of different modes and families. The last two tests follow the codes from stages to
 * maps, monsters and rewards, and from rewards to the things they give. All of them only read.
 */
namespace Drumroad.Game.Tests.Tables;

public class RowsTests
{
    private static readonly AssetManager Tables = AssetManager.Instance;

    // Most rows are made by rules, and a wrong one shows in the count.
    [Fact]
    public void Tables_keep_all_their_rows()
    {
        (string Table, int Rows, int Kept)[] tables =
        [
            ("KnightList", 12, Tables.KnightList.GetCount()), ("KnightWeapon", 60, Tables.KnightWeapon.GetCount()),
            ("KnightProperty", 12, Tables.KnightProperty.GetCount()), ("StageList", 384, Tables.StageList.GetCount()),
            ("MapList", 175, Tables.MapList.GetCount()), ("MonList", 239, Tables.MonList.GetCount()),
            ("ShopItem", 19, Tables.ShopItem.GetCount()), ("ShopReward", 58, Tables.ShopReward.GetCount()),
            ("MaterialGoods", 44, Tables.MaterialGoods.GetCount()), ("PackageItem", 15, Tables.PackageItem.GetCount()),
            ("LevelPack", 28, Tables.LevelPack.GetCount()), ("LoginReward", 7, Tables.LoginReward.GetCount()),
            ("TodayReward", 28, Tables.TodayReward.GetCount()), ("RelayItem", 25, Tables.RelayItem.GetCount()),
            ("MissionList", 16, Tables.MissionList.GetCount()), ("GuildStory", 94, Tables.GuildStory.GetCount()),
            ("Tutorial", 29, Tables.Tutorial.GetCount()), ("ServerParam", 16, Tables.ServerParam.GetCount()),
            ("AssetQuestEvent", 26, new AssetQuestEvent_Helper().GetCount()), ("KnightSkillData", 60, new KnightSkillData_Helper().GetCount()),
        ];
        // The name is compared along with the count so that a failure says which table is wrong.
        // Adding rows to a table on purpose means raising its number above.
        Assert.All(tables, table => Assert.Equal((table.Table, table.Rows), (table.Table, table.Kept)));
    }

    [Fact]
    public void Stages_follow_the_rules_of_their_mode()
    {
        // Sample rows from different modes, with the values in the order of the constructor. Some
        // of them follow from the ID: the second is 110000000 plus the ID, so 11003 gives
        // 110011003.
        AssetStageData[] telling =
        [
            new(11003, 110011003, 56, 1, 1, 10, 3, 0, 57, 100000222, 100000202, 100000204, 0, 380, 1600, 101000, 9, 0, -1, -1, 0, 0, 0, 3),
            new(12506, 110012506, 149, 1, 1, 25, 6, 0, 150, 100000411, 100000416, 100000999, 200001024, 845, 7000, 102500, 9, 0, -1, -1, 0, 0, 0, 4),
            new(14104, 110014104, 243, 1, 2, 41, 4, 0, 244, 100000130, 100000134, 100000134, 200001104, 1315, 0, 104100, 9, 0, -1, -1, 0, 0, 0, 6),
            new(16404, 110016404, 335, 8, 3, 12, 48, 0, 1239, 100000138, 100000242, 100000242, 200001121, 0, 0, 106400, 9, 0, -1, -1, 0, 0, 0, 0),
            new(22702, 110022702, 4702, 3, 18, 0, 4, 0, 1, 100020401, 100020401, 100020401, 200020004, 100, 0, 112702, 9, 1, -1, -1, 4, 7, 12, 0),
            new(23401, 110023401, 5401, 4, 7, 1, 1, 0, 1, 100070100, 100070100, 100070100, 0, 100, 0, 113800, 9, 0, -1, -1, 7, 0, 0, 0),
        ];
        // The expected rows are new objects, so this passes only because rows are compared by
        // their content. A field added to the row type therefore needs a value in each sample.
        Assert.All(telling, row => Assert.Equal(row, Tables.StageList.FindID(row.ID)));
    }

    [Fact]
    public void Monsters_follow_the_rules_of_their_family()
    {
        // Sample rows from different families. The number in the resource name is the third value:
        // 1013 goes with enemy1013, and 3 goes with dunEnemy3.
        AssetMonData[] telling =
        [
            new(10000, 200000000, 0, 0, 26, 10, 300, 1, 6, 0, -10, 0, 0, 0, 1, 0, "enemy0", -1, 0),
            new(10237, 200000237, 237, 0, 26, 30000, 300, 1, 6, 75, 75, 75, 0, 0, 1, 37, "enemy237", -1, 0),
            new(11013, 200001013, 1013, 10, 26, 100, 300, 1, 6, 5, -10, 5, 0, 7, 1, 106, "enemy1013", 1006, 6),
            new(11120, 200001120, 1120, 13, 26, 100, 300, 1, 6, 35, 35, 35, 35, 11, 1, 111, "enemy1120", 109, 8),
            new(20003, 200020003, 3, 4, 26, 1, 300, 1, 6, 0, 0, 0, 0, 0, 1, 0, "dunEnemy3", -1, 0),
        ];
        // The sample brings its own code for the look-up, so a wrong code shows as a missing row
        // or as another monster.
        Assert.All(telling, row => Assert.Equal(row, Tables.MonList.FindCode(row._code)));
    }

    [Fact]
    public void The_road_names_only_maps_monsters_and_rewards_that_exist()
    {
        foreach (var stage in Tables.StageList.GetList())
        {
            // A stage may leave a map out with code 0, but any other code must be in the map list.
            Assert.All([stage._mapCode1, stage._mapCode2, stage._mapCode3], code => Assert.True(code == 0 || Tables.MapList.isExist(code)));
            Assert.True(stage._bossmonCode == 0 || Tables.MonList.isExist(stage._bossmonCode));
            // One reward code can stand for several rows, so the stage needs a list with at least
            // one of them.
            Assert.True(stage._rewardCode == 0 || Tables.GameReward.FindRewardList(stage._rewardCode).Count > 0);
        }

        // Gathers the monster codes of the maps that lead nowhere, leaving out 0 for an empty
        // place. Repeats are kept, so the check below also fails if a second map names the same
        // missing monster.
        var missing = Tables.MapList.GetList()
            .SelectMany(map => new[] { map._monCode1, map._monCode2, map._bossCode, map._flycode })
            .Where(code => code != 0 && !Tables.MonList.isExist(code));
        Assert.Equal([200000504], missing); // the railway has no flyer
    }

    [Fact]
    public void Every_reward_can_be_paid_out()
    {
        (int Kind, int Code)[] rewards =
        [
            .. Tables.ShopReward.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.MaterialGoods.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.PackageItem.GetList().SelectMany(row => row._lines).Select(line => (line._rewardType, line._itemIndex)),
            .. Tables.LoginReward.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.TodayReward.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.RelayItem.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.MissionList.GetList().Select(row => (row._rewardType, row._rewardCode)),
            .. Tables.KnightWeapon.GetList().SkipLast(1).SelectMany(row => new[]
            {
                (defRewardType.Item, row._needItemCode1), (defRewardType.Item, row._needItemCode2),
                (defRewardType.Item, row._needItemCode3), (defRewardType.Item, row._needItemCode4),
            }),
        ];
        // The list also holds what it costs to raise a weapon: the four needed items of a
        // KnightWeapon row are checked as if they were rewards of kind Item. The last row of that
        // table is left out. In the others a needed code of 0 would have to be in the item list
        // too.
        Assert.DoesNotContain(rewards, reward => !Exists(reward.Kind, reward.Code));

        // Picks the table for a code by its kind. Kinds without an arm here, Clover among them,
        // must carry code 0.
        static bool Exists(int kind, int code) => kind switch
        {
            defRewardType.Item => Tables.ItemList.isExist(code),
            defRewardType.EquipItem => Tables.EquipList.isExist(code),
            defRewardType.FreeGacha => Tables.GachaList.isExist(code),
            defRewardType.ItemGacha => Tables.MeterialGacha.Find(row => row._gachaCode == code) is not null,
            _ => code == 0,
        };
    }
}
