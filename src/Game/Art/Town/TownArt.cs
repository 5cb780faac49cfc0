using Drumroad.Engine.Modelling;
using Drumroad.Game.Art.Town.Buildings;

namespace Drumroad.Game.Art.Town;

/// <summary>All models of the town, to be made while it loads.</summary>
internal static class TownArt
{
    public static Task Prepare(Action<int, int> progress) => Task.WhenAll(
        Rooms.PreparePatterns(),
        MeshCache.Prepare([.. TownBuildings.Recipes, .. Rooms.Recipes, .. Decor.Recipes, .. Litter.Recipes, .. Tools.Recipes, Podium.Recipe, .. Travel.Recipes, .. SurpriseMachine.Recipes], progress));
}
