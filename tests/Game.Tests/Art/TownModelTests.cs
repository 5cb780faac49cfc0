using Drumroad.Game.Art.Town.Buildings;

namespace Drumroad.Game.Tests.Art;

public sealed class TownModelTests
{
    /// <summary>The cache knows a model only by its name, so the second of a name is never cast.</summary>
    [Fact]
    public void No_two_models_of_the_town_share_a_name() =>
        Assert.Distinct(TownBuildings.Recipes.Select(recipe => recipe.Name));
}
