namespace Drumroad.Game.Art.Knights.Wings;

/// <summary>
/// Wings by kind and grade. They lie as they hang on the back: x away from it, y to the figure's left, z up. Each half bends at its tip.
/// </summary>
public static class WingModels
{
    /// <summary>Even the smallest pair reaches beyond the head, or it would not be seen in battle.</summary>
    private const float LeastSize = 1.24f, SizeOfGrade = .045f;

    /// <summary>Where the halves begin, and where their outer parts do.</summary>
    private static readonly Vector3 root = new(.42f, .16f, .22f), bend = new(.12f, .78f, .34f);

    [TemplateFamily("CharacterWing/")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name, isTip: false) is not { } inner || RecipeOf(name, isTip: true) is not { } outer) return null;
        int grade = Piece.Read(name).Number;
        float size = LeastSize + grade * SizeOfGrade;
        var wings = new SceneObject(name);
        foreach (var (half, side) in new[] { ("L", 1), ("R", -1) })
        {
            var wing = new SceneObject(half, wings) { LocalPosition = root with { Y = root.Y * side }, LocalScale = new(size, size * side, size) };
            wing.Add(new MeshRenderer { Mesh = MeshCache.Get(inner) });
            var tip = new SceneObject("tip", wing) { LocalPosition = bend };
            tip.Add(new MeshRenderer { Mesh = MeshCache.Get(outer) });
        }
        wings.Add(new ClipPlayer(Motion.Wings.Flap(.9f + grade * .08f)));
        return wings;
    }

    public static IEnumerable<Recipe> RecipesOf(string name) => new[] { RecipeOf(name, isTip: false), RecipeOf(name, isTip: true) }.OfType<Recipe>();

    private static Recipe? RecipeOf(string name, bool isTip)
    {
        if (!name.StartsWith("wing_", StringComparison.OrdinalIgnoreCase) || Catalogue.Find(name) is not { } design) return null;
        return new($"{name}{(isTip ? "-tip" : "")}", () => new WingMaker(design, isTip).Make());
    }
}
