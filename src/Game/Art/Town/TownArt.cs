using Drumroad.Game.Art.Motion;
using Drumroad.Game.Art.Town.Buildings;

namespace Drumroad.Game.Art.Town;

/// <summary>All models of the town, to be made while it loads.</summary>
internal static class TownArt
{
    /// <summary>What the first visit would wait for longest, to be made while the player is still at the title.</summary>
    public static Task PrepareAhead() => Task.WhenAll(Rooms.PreparePatterns(), KnightMotions.Prepare([KnightMotions.Town]));

    /// <summary>The house and what lies about in it.</summary>
    public static IReadOnlyCollection<Recipe> InView => [.. Rooms.Recipes(Rooms.All), .. Decor.Recipes, .. Litter.Recipes, .. Tools.Recipes, .. Travel.Recipes];
    /// <summary>What cannot be seen from the square where the team lines up.</summary>
    public static IReadOnlyCollection<Recipe> OutOfView => [.. TownBuildings.Recipes, Podium.Recipe, .. SurpriseMachine.Recipes];

    public static Task Prepare(Action<int, int> progress) => Task.WhenAll(PrepareAhead(), MeshCache.Prepare(InView, progress));

    public static Task Follow(Task urgent) => MeshCache.Follow(urgent, OutOfView);

    /// <summary>The hall borrows furniture, litter and the machine from the town.</summary>
    public static Task PrepareClanHall(Action<int, int> progress) =>
        Task.WhenAll(Prepare(progress), Follow(Task.CompletedTask), MeshCache.Prepare([.. Rooms.Recipes(Rooms.ClanHall), .. Decor.ClanHallRecipes]));
}
