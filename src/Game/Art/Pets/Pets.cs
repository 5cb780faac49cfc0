using Drumroad.Game.Art.Monsters;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Pets;

/// <summary>All pets by name. They hop along; what has wings flaps them.</summary>
public static class Pets
{
    private const float Hop = 0.6f;
    /// <summary>How many times larger a pet stands in the world than it is shaped: any smaller, and it passes for a shot.</summary>
    private const float Size = 1.5f;

    private static readonly Clip run = new ClipDraft("run", Hop, loops: true) { PlayedAt = 0.3f }
        .Move("body", (0, 0, 0, 0), (Hop * 0.45f, 0, 0.42f, 0, Ease.Out), (Hop * 0.9f, 0, 0, 0, Ease.In))
        .Turn("body", (0, 4, 0, 0), (Hop * 0.25f, -9, 0, 0), (Hop * 0.7f, 8, 0, 0))
        .Size("body", (0, 1.1f, 0.86f, 1.1f), (Hop * 0.18f, 0.95f, 1.08f, 0.95f), (Hop * 0.7f, 0.97f, 1.04f, 0.97f), (Hop * 0.92f, 1.1f, 0.86f, 1.1f))
        .Turn("body/left", (0, 0, 0, -46), (Hop * 0.3f, 0, 0, 24), (Hop * 0.5f, 0, 0, -46), (Hop * 0.8f, 0, 0, 24))
        .Turn("body/right", (0, 0, 0, 46), (Hop * 0.3f, 0, 0, -24), (Hop * 0.5f, 0, 0, 46), (Hop * 0.8f, 0, 0, -24))
        .Make();

    /// <summary>The mesh of a pet's body, or none for a name that no pet has.</summary>
    public static Recipe? RecipeOf(string name) => Find(name) is { } design ? BodyOf(name, design) : null;

    /// <summary>Casts what is missing on worker threads. Names that no pet has are left out.</summary>
    public static Task Prepare(IEnumerable<string> names) =>
        MeshCache.Prepare([.. names.SelectMany(PartsOf).OfType<Recipe>().DistinctBy(recipe => recipe.Name)]);

    [TemplateFamily("Pet/")]
    private static SceneObject? Build(string name)
    {
        if (Find(name) is not { } design) return null;
        var pet = new SceneObject(name);
        var body = new SceneObject("body", pet);
        var face = Zoo.Face(design);
        new SceneObject("mon", body) { LocalScale = new(Size) }.Add(new MeshRenderer
        {
            Mesh = MeshCache.Get(BodyOf(name, design)),
            Material = new() { Texture = MonsterLook.Picture(face), TextureOffset = -Figure.PictureShift },
        });
        body.Add(new MonsterLook { Face = face });
        if (WingOf(design) is { } wing)
            foreach (int side in BothSides)
            {
                var part = Part(side < 0 ? "left" : "right", body, wing);
                part.LocalPosition = new Vector3(0.3f * side, 0.62f, -0.12f) * Size;
                part.LocalScale = new Vector3(side, 1, 1) * Size;
            }
        pet.Add(new ClipPlayer(run) { Default = "run" });
        return pet;
    }

    /// <summary>Whether a pet is of a rank that wears a helmet, a hat or a crown.</summary>
    public static bool WearsHat(string name) => Find(name) is not null && RankOf(name) is 2 or 3 or 5;

    private static int RankOf(string name) => int.Parse(name[3..]) / 100;
    private static Design? Find(string name) => name.StartsWith("pet", StringComparison.OrdinalIgnoreCase) ? Catalogue.Find(name) : null;
    private static Recipe BodyOf(string name, Design design) => new("pet-" + name, () => Zoo.Body(design, RankOf(name)));
    private static Recipe? WingOf(Design design) => Zoo.Wing(design) is { } wing ? new("pet-wing-" + design.Family, wing) : null;
    private static Recipe?[] PartsOf(string name) => Find(name) is { } design ? [BodyOf(name, design), WingOf(design)] : [];

    private static SceneObject Part(string name, SceneObject parent, Recipe recipe)
    {
        var part = new SceneObject(name, parent);
        part.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe) });
        return part;
    }
}
