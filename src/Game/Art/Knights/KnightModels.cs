namespace Drumroad.Game.Art.Knights;

/// <summary>The models that knights are put together from, by the paths of their templates. A prepared one is there at once.</summary>
public static class KnightModels
{
    private static readonly (string Prefix, Func<string, IEnumerable<Recipe?>> Find)[] families =
    [
        ("CharacterBody/", name => [Bodies.Bodies.RecipeOf(name)]),
        ("CharacterHead/", Heads.Heads.RecipesOf),
        ("CharacterFace/face_", name => [Faces.Faces.RecipeOf(name)]),
        ("Weapon/wp_", name => [Weapons.Weapons.RecipeOf(name)]),
        ("CharacterGlass/", name => [Glasses.Glasses.RecipeOf(name)]),
        ("CharacterWing/", Wings.WingModels.RecipesOf),
    ];

    /// <summary>The meshes of one template; none for a path that nobody builds.</summary>
    public static IEnumerable<Recipe> RecipesOf(string path) => families
        .Where(family => path.StartsWith(family.Prefix, StringComparison.OrdinalIgnoreCase))
        .SelectMany(family => family.Find(path[family.Prefix.Length..])).OfType<Recipe>();

    /// <summary>Casts what is missing on worker threads and tells how many are ready. Unknown paths are left out.</summary>
    public static Task Prepare(IEnumerable<string> paths, Action<int, int>? progress = null, CancellationToken cancel = default) =>
        MeshCache.Prepare([.. paths.SelectMany(RecipesOf).DistinctBy(recipe => recipe.Name)], progress, cancel);
}
