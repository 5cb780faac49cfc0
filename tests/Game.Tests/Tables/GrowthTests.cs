/*
 * Checks the tables behind growth: guild levels with the buildings they raise, abilities, items
 * that combine, and products for sale. The tests only read the shared AssetManager and do not
 * depend on each other.
 */
namespace Drumroad.Game.Tests.Tables;

public class GrowthTests
{
    private static readonly AssetManager Assets = AssetManager.Instance;

    [Fact]
    public void Levels_add_up_and_raise_the_buildings_in_turn()
    {
        var levels = Assets.GuildReward.GetList();
        Assert.Equal(36_215_290, levels.SkipLast(1).Sum(row => row._exp));
        // Gives the highest _buildLevel that the first rows grant a building, or 0 if none of them
        // names it. Take counts rows, so the table must stand in the order of the levels.
        int Limit(int building, int level) =>
            levels.Take(level).Where(row => row._buildCode == building).Select(row => row._buildLevel).DefaultIfEmpty().Max();

        // After 18 rows each building stands at exactly 1, and after 66 rows twelve of them stand
        // at 5.
        Assert.All(Assets.BuildList.GetList(), building => Assert.Equal(1, Limit(building._code, 18)));
        Assert.Equal(12, Assets.BuildList.GetList().Count(building => Limit(building._code, 66) == 5));
    }

    [Theory]
    [InlineData(91001305, 10013, 5, 7, 7)]
    [InlineData(91001801, 10018, 0, 30, 10)]
    [InlineData(92000112, 20001, 2, 60, 0)]
    [InlineData(95000125, 50010, 5, 3, 25)]
    [InlineData(97000101, 20003, 1, 30, 0)]
    public void Abilities_that_break_the_rule(int code, int type, int grade, int value, int points)
    {
        var row = Assets.AbilityList.FindCode(code)!;
        Assert.Equal((type, grade, value, points), (row._type, row._grade, row._value, row._point));
    }

    [Fact]
    public void What_can_be_combined_has_a_next_grade()
    {
        var items = Assets.ItemList.GetList();
        Assert.Equal(39, items.Count(item => item._combine == 1));
        // The next grade must exist within the same _lifeType; a higher grade of another kind does
        // not count.
        Assert.DoesNotContain(items, item => item._combine == 1 && Assets.ItemList.FindGradeAndLifeType(item._grade + 1, item._lifeType) is null);
    }

    [Fact]
    public void Products_are_found_by_place_and_number()
    {
        Assert.Equal("gem_300", Assets.BillingItem.FindItem(0, 3)?._ProductID);
        Assert.Null(Assets.BillingItem.FindItem(1, 8));
        Assert.Equal("", Assets.BillingItem.FindItem(1005001)._ProductID);
        // An _itemIndex of 0 means that the product has no package, so only the others are looked
        // up.
        Assert.DoesNotContain(Assets.BillingItem.GetList(), row => row._itemIndex != 0 && !Assets.PackageItem.isExist(row._itemIndex));
    }
}
