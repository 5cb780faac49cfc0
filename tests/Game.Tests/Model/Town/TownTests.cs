using Drumroad.Engine;
using Drumroad.Engine.Storage;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Town;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Tests.Model.Town;

public sealed class TownTests : NewPlayer
{
    private readonly BuildManager town = BuildManager.Instance;

    [Fact]
    public void Buildings_follow_the_player_and_refill_each_day()
    {
        Assert.Equal((30, 40), (town.m_ltBuildData.Where(b => b.GetMaxPoint() == 3).Sum(b => b.GetPoint()), town.FindID(defBuildID.Sleeping)!.GetPoint()));
        Assert.Equal(-1, town.GetIndexBiggestPoint(defHouseBuildType.Product));

        GuildManager.Instance.SetLevel(19);
        Assert.Equal((2, 1), (town.GetBuildLevel(10), town.GetBuildLevel(0)));
        Assert.Equal(defBuildID.Mining, town.GetIndexBiggestPoint(defHouseBuildType.Product));

        Assert.False(town.ChangeBuildPoint(0, -4));
        Assert.True(town.ChangeBuildPoint(0, -3));
        Assert.True(town.ChangeBuildPoint(1, 1));
        town.FindIndex(0)!.m_Data.m_chargeCount = 2;
        Reload();
        Assert.Equal((0, 3), (town.GetBuildPoint(0), town.GetBuildPoint(1)));
        town.BeginDay();
        Assert.Equal((3, 0), (town.GetBuildPoint(0), town.FindIndex(0)!.m_Data.m_chargeCount));
    }

    [Fact]
    public void A_damaged_town_is_built_again_as_the_level_has_it()
    {
        GuildManager.Instance.SetLevel(19);
        Stores.SaveFile.SetText("Data_buildList", "[{\"m_code\":5000");
        Reload();
        Assert.Equal((17, 2), (town.m_ltBuildData.Count, town.GetBuildLevel(10)));
    }

    [Theory]
    [InlineData(defBuildID.Mining, 3, -1, false)]
    [InlineData(defBuildID.Mining, 3, 8, true)]
    [InlineData(defBuildID.Cooking, 5, 11, true)]
    [InlineData(defBuildID.Itembox, 1, 5, true)]
    [InlineData(defBuildID.Itembox, 1, 8, false)]
    [InlineData(defBuildID.Fireplace, 1, 23, true)]
    [InlineData(defBuildID.Flag, 0, -1, false)]
    public void Work_yields_goods_and_may_finish_a_lesson(int building, int rows, int lesson, bool isFinished)
    {
        var place = town.FindID(building)!;
        town.SetBuildLevel(place.m_Assset._index, rows == 1 ? 4 : rows);
        var yield = LifeItemManager.Instance.RewardItem_House(place, lesson, out bool finishes);
        Assert.Equal((rows, isFinished), (yield.Count, finishes));
        Assert.All(yield, row => Assert.True(RewardManager.Instance.IsValidData(row.type, row.assetCode, row.count)));
        if (building == defBuildID.Fireplace) Assert.Equal(9, yield[0].count);
    }

    [Fact]
    public void Rare_finds_are_rare()
    {
        Chance.Seed(3);
        town.SetBuildLevel(0, 5);
        var finds = Enumerable.Range(0, 1000).SelectMany(_ => LifeItemManager.Instance.RewardItem_House(town.FindIndex(0)!, -1, out bool _))
            .CountBy(row => row.assetCode).OrderBy(find => find.Key).Select(find => find.Value / 5000.0);
        Assert.All(finds.Zip([0.8, 0.175, 0.015, 0.005, 0.005]), find => Assert.Equal(find.Second, find.First, 0.02));
    }
}
