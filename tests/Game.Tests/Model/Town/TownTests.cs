/*
 * Checks the buildings: their levels and points, how they come back from a save, and what work in
 * them yields. The player's level decides which building level stands, points are spent and
 * refilled through BuildManager, and LifeItemManager turns a building and its level into goods.
 */
namespace Drumroad.Game.Tests.Model.Town;

public sealed class TownTests : NewPlayer
{
    private static BuildManager Town => BuildManager.Instance;

    [Fact]
    public void Buildings_follow_the_player_and_refill_each_day()
    {
        Assert.Equal((30, 40), (Town.m_ltBuildData.Where(b => b.GetMaxPoint() == 3).Sum(b => b.GetPoint()), Town.FindID(defBuildID.Sleeping)!.GetPoint()));
        // The answer is -1 while no building of this kind qualifies; at level 19 it is the mine.
        Assert.Equal(-1, Town.GetIndexBiggestPoint(defHouseBuildType.Product));

        GuildManager.Instance.SetLevel(19);
        Assert.Equal((2, 1), (Town.GetBuildLevel(10), Town.GetBuildLevel(0)));
        Assert.Equal(defBuildID.Mining, Town.GetIndexBiggestPoint(defHouseBuildType.Product));

        // Asking for more points than there are is refused whole: 3 - 4 takes nothing, while 3 - 3
        // goes through.
        Assert.False(Town.ChangeBuildPoint(0, -4));
        Assert.True(Town.ChangeBuildPoint(0, -3));
        // A point above the maximum is accepted but not kept, so the building still has 3 after
        // Reload.
        Assert.True(Town.ChangeBuildPoint(1, 1));
        Town.FindIndex(0)!.m_Data.m_chargeCount = 2;
        Reload();
        Assert.Equal((0, 3), (Town.GetBuildPoint(0), Town.GetBuildPoint(1)));
        Town.BeginDay();
        Assert.Equal((3, 0), (Town.GetBuildPoint(0), Town.FindIndex(0)!.m_Data.m_chargeCount));
    }

    /// <summary>
    /// The record breaks off in the middle. Levels are then taken from the player, so building 10
    /// is at 2 again, as level 19 gives it.
    /// </summary>
    [Fact]
    public void A_damaged_town_is_built_again_as_the_level_has_it()
    {
        GuildManager.Instance.SetLevel(19);
        Stores.SaveFile.SetText("Data_buildList", "[{\"m_code\":5000");
        Reload();
        Assert.Equal((17, 2), (Town.m_ltBuildData.Count, Town.GetBuildLevel(10)));
    }

    /// <summary>
    /// A lesson ends only by work in its own building: opening the box does not finish the lesson
    /// of the mine.
    /// </summary>
    [Theory]
    [InlineData(defBuildID.Mining, 3, TutorialStep.None, false)]
    [InlineData(defBuildID.Mining, 3, TutorialStep.Mine, true)]
    [InlineData(defBuildID.Cooking, 5, TutorialStep.Cook, true)]
    [InlineData(defBuildID.Itembox, 1, TutorialStep.OpenBox, true)]
    [InlineData(defBuildID.Itembox, 1, TutorialStep.Mine, false)]
    [InlineData(defBuildID.Fireplace, 1, TutorialStep.LightFire, true)]
    [InlineData(defBuildID.Flag, 0, TutorialStep.None, false)]
    public void Work_yields_goods_and_may_finish_a_lesson(int building, int rows, int lesson, bool isFinished)
    {
        if (lesson >= 0) BeginLesson(lesson);
        var place = Town.FindID(building)!;
        // The number of goods equals the building's level, except where a single row is expected;
        // there level 4 shows that the level does not add rows.
        Town.SetBuildLevel(place.m_Assset._index, rows == 1 ? 4 : rows);
        var yield = LifeItemManager.Instance.RewardItem_House(place, out bool finishes);
        Assert.Equal((rows, isFinished), (yield.Count, finishes));
        Assert.All(yield, row => Assert.True(RewardManager.Instance.IsValidData(row.type, row.assetCode, row.count)));
        if (building == defBuildID.Fireplace) Assert.Equal(9, yield[0].count);
    }

    [Fact]
    public void Rare_finds_are_rare()
    {
        // A fixed seed makes the shares the same on each run.
        Chance.Seed(3);
        Town.SetBuildLevel(0, 5);
        // Level 5 gives five finds a time, 5000 in all. They are sorted by code, so the expected
        // shares must stand in that order.
        var finds = Enumerable.Range(0, 1000).SelectMany(_ => LifeItemManager.Instance.RewardItem_House(Town.FindIndex(0)!, out bool _))
            .CountBy(row => row.assetCode).OrderBy(find => find.Key).Select(find => find.Value / 5000.0);
        Assert.All(finds.Zip([0.8, 0.175, 0.015, 0.005, 0.005]), find => Assert.Equal(find.Second, find.First, 0.02));
    }
}
