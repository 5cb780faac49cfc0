/*
 * Makes the scene object for a head from its name, with a second, swaying child if anything
 * trails. Build and RecipesOf both go through RecipeOf, so they agree on mesh names and contents.
 * Each recipe runs the hair cutter and the hatter in full and keeps one of the two sculptures.
 */
namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hair and headgear by name. Long hair, plumes and ribbons are a child that swings after the head.</summary>
public static class Heads
{
    [TemplateFamily("CharacterHead/")]
    private static SceneObject? Build(string name)
    {
        if (HeadWardrobe.Find(name) is not { } design) return null;
        var head = new SceneObject(name);
        var own = head.Add(new MeshRenderer { Mesh = MeshCache.Get(RecipeOf(name, design, isTrail: false)) });
        var trailing = MeshCache.Get(RecipeOf(name, design, isTrail: true));
        // Whether anything trails is known only from the finished mesh; without points there is no
        // child to sway.
        if (trailing.Points.Length == 0) return head;
        var (pivot, end) = Swing(design);
        // The trailing mesh is made around this same pivot, so both must come from Swing or the
        // hair would hang out of place.
        var trail = new SceneObject("trail", head) { LocalPosition = pivot };
        trail.Add(new MeshRenderer { Mesh = trailing, Material = own.Material });
        trail.Add(new Sway { End = end, Stiffness = 170, Damping = 9, WidestAngle = 24 });
        return head;
    }

    public static IEnumerable<Recipe> RecipesOf(string name) =>
        HeadWardrobe.Find(name) is { } design ? [RecipeOf(name, design, isTrail: false), RecipeOf(name, design, isTrail: true)] : [];

    private static Recipe RecipeOf(string name, HeadDesign design, bool isTrail) =>
        new($"head-{name}{(isTrail ? "-trail" : "")}", () => Make(design, isTrail)) { MayBeEmpty = isTrail };

    private static MeshData Make(HeadDesign design, bool isTrail)
    {
        Sculpture head = new() { Tolerance = .008f }, trail = new() { Tolerance = .008f };
        (isTrail ? trail : head).Neighbour(Skull.Clay());
        // Only the cutter gets the design without back hair and tail; the hatter and Swing still
        // see the whole one.
        new HairCutter(head, trail, Hatter.Covers(design.Hat) ? design with { Back = Back.None, Tail = Tail.None } : design).Cut();
        new Hatter(head, trail, design).Crown();
        return isTrail ? trail.Make(Swing(design).Pivot) : head.Make();
    }

    /// <summary>Where the trailing part hangs, and from there to its end.</summary>
    private static (Vector3 Pivot, Vector3 End) Swing(HeadDesign design) => design.Hat switch
    {
        "Knight" or "LanceKnight" => (new(0, 1.9f, -.1f), new(0, -.6f, -1.3f)),
        _ when design.Tail is Tail.Twin or Tail.Curls or Tail.Braids => (new(0, 1.2f, -.2f), new(0, -1.2f, -.1f)),
        _ => (new(0, 1.1f, -.7f), new(0, -1.1f, -.3f)),
    };
}
