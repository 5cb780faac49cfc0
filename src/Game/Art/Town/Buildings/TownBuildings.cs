/*
 * Finds the model for a building ID and fills a scene object with it. An ID is sought among the
 * growing buildings, then among the residents, and what is in neither becomes the flagpole. Build
 * makes the parts and leaves the levels hidden; BuildFinished and Whole then switch them on, so
 * they have to run Build first.
 */
namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>All that the player builds, by building ID.</summary>
public static class TownBuildings
{
    /// <summary>
    /// One instance serves all scene objects of its kind, so a building must not keep anything
    /// about a single one of them in its fields.
    /// </summary>
    private static readonly Dictionary<int, Building> growing = new()
    {
        [defBuildID.Mining] = new Mine(),
        [defBuildID.Logging] = new Woodyard(),
        [defBuildID.Fishing] = new Pier(),
        [defBuildID.Farming] = new Garden(),
        [defBuildID.Cooking] = new Kitchen(),
        [defBuildID.Sewing] = new Smithy(),
        [defBuildID.Sleeping] = new Bed(),
        [defBuildID.Seating] = new Sofa(),
        [defBuildID.Desk] = new Desk(),
        [defBuildID.Fireplace] = new Hearth(),
        [defBuildID.Itembox] = new LostAndFound(),
        [defBuildID.Board] = new NoticeBoard(),
    };

    private static readonly Dictionary<int, Resident> residents = new()
    {
        [defBuildID.Npc1] = new GateGuard(),
        [defBuildID.Npc2] = new PenguinShop(),
        [defBuildID.Npc3] = new FoxWheel(),
        [defBuildID.Npc4] = new DinoStable(),
    };

    /// <summary>
    /// Recipes that Enliven hangs on as separate objects, such as the cat and the woodpecker, are
    /// named by hand; a new one is missing here until it is added.
    /// </summary>
    public static IEnumerable<Recipe> Recipes =>
    [
        .. growing.Values.SelectMany(b => b.Recipes), .. residents.Values.SelectMany(r => r.Recipes), .. Wheels.Recipes,
        Woodyard.Woodpecker, Pier.Boat, Sofa.Cat, FoxWheel.Fortune, Flagpole.Pole, Flagpole.Cloths,
    ];

    /// <summary>Fills a building's object with its hidden parts.</summary>
    public static void Build(int id, SceneObject building, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        if (growing.TryGetValue(id, out var grows)) grows.Build(building, lamps, shine);
        else if (residents.TryGetValue(id, out var resident)) resident.BuildAnimal(building);
        else Flagpole.Build(building);
    }

    /// <summary>
    /// Residents, the flagpole and unknown IDs have no weather and are passed over silently.
    /// </summary>
    internal static void Weather(int id, SceneObject building, Season season) => growing.GetValueOrDefault(id)?.Weather(building, season);

    /// <summary>A growing building with all its parts, as furniture.</summary>
    public static void BuildFinished(int id, SceneObject building, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        // Unlike Build, this throws for an ID that is not a growing building.
        growing[id].Build(building, lamps, shine);
        foreach (var level in building.Children) level.SetActive(true);
    }

    /// <summary>What belongs to a resident and stays in its place when it is away.</summary>
    public static void BuildSurroundings(int id, SceneObject place, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        if (residents.TryGetValue(id, out var resident)) resident.BuildStall(place, lamps, shine);
    }

    /// <summary>"Town/11" or "Town/11-3": a building with all its parts, or up to a level.</summary>
    [TemplateFamily("Town/")]
    private static SceneObject? Whole(string name)
    {
        // "11-3" gives ID 11 and level 3. A missing or unreadable level means all levels, while an
        // unreadable or unlisted ID gives null.
        var parts = name.Split('-');
        if (!int.TryParse(parts[0], out int id) || AssetManager.Instance.BuildList.FindID(id) is not { } row) return null;
        var building = new SceneObject(row._objName);
        Build(id, building, new Material(), (_, _, _) => { });
        BuildSurroundings(id, building, new Material(), (_, _, _) => { });
        int level = parts.Length > 1 && int.TryParse(parts[1], out int given) ? given : Building.Levels;
        // Level 3 switches on children 0 to 2. Min guards against a level beyond the parts there
        // are, and residents keep their children as built.
        if (growing.ContainsKey(id)) for (int i = 0; i < Math.Min(level, building.Children.Count); i++) building.Children[i].SetActive(true);
        return building;
    }
}
