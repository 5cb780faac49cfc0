using Drumroad.Engine.Modelling;

namespace Drumroad.Game.Art.Knights;

/// <summary>The models that knights are put together from, by the paths of their templates. Prepared ones are there at once when a template asks for them.</summary>
public static class KnightModels
{
    private static readonly (string Prefix, Func<string, Recipe?> Find)[] families =
    [
        ("CharacterBody/", Bodies.Bodies.RecipeOf), ("CharacterHead/", Heads.Heads.RecipeOf),
        ("CharacterFace/face_", Faces.Faces.RecipeOf), ("Weapon/wp_", Weapons.Weapons.RecipeOf),
        ("CharacterGlass/", Glasses.Glasses.RecipeOf),
    ];

    public static Recipe? RecipeOf(string path)
    {
        foreach (var (prefix, find) in families)
            if (path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)) return find(path[prefix.Length..]);
        return null;
    }

    /// <summary>Casts what is missing on worker threads and tells how many are ready. Unknown paths are left out.</summary>
    public static Task Prepare(IEnumerable<string> paths, Action<int, int>? progress = null, CancellationToken cancel = default) =>
        MeshCache.Prepare([.. paths.Select(RecipeOf).OfType<Recipe>().DistinctBy(recipe => recipe.Name)], progress, cancel);
}
