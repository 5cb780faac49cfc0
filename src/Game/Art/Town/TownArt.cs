using Drumroad.Engine.Modelling;
using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Town.Buildings;

namespace Drumroad.Game.Art.Town;

/// <summary>All models of the town, to be made while it loads.</summary>
internal static class TownArt
{
    /// <summary>What the first visit would wait for longest, to be made while the player is still at the title.</summary>
    public static Task PrepareAhead() => Task.WhenAll(Rooms.PreparePatterns(), KnightMotions.Prepare([KnightMotions.Town]));

    public static Task Prepare(Action<int, int> progress) => Task.WhenAll(
        PrepareAhead(),
        MeshCache.Prepare(
        [
            .. TownBuildings.Recipes, .. Rooms.Recipes(Rooms.All), .. Decor.Recipes, .. Litter.Recipes, .. Tools.Recipes,
            Podium.Recipe, .. Travel.Recipes, .. SurpriseMachine.Recipes,
        ], progress));

    /// <summary>The hall borrows furniture, litter and the machine from the town.</summary>
    public static Task PrepareClanHall(Action<int, int> progress) =>
        Task.WhenAll(Prepare(progress), MeshCache.Prepare([.. Rooms.Recipes(Rooms.ClanHall), .. Decor.ClanHallRecipes]));
}
