/*
 * Turns a "glass_" name found in the catalogue into a scene object, and gives null for other
 * names.
 */
namespace Drumroad.Game.Art.Knights.Glasses;

/// <summary>What is worn on the face, by name.</summary>
public static class Glasses
{
    [TemplateFamily("CharacterGlass/")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name) is not { } recipe) return null;
        var glasses = new SceneObject(name);
        glasses.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe) });
        return glasses;
    }

    public static Recipe? RecipeOf(string name)
    {
        if (!name.StartsWith("glass_", StringComparison.OrdinalIgnoreCase) || Catalogue.Find(name) is not { } design) return null;
        // The name settles both design and form, so it is enough for the key; the modelling waits
        // inside the function.
        return new("glass-" + name, () => new Optician(design).Make(isRicher: Piece.Read(name).IsSecond));
    }
}
