using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hair and headgear by name.</summary>
public static class Heads
{
    [TemplateFamily("CharacterHead/")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name) is not { } recipe) return null;
        var head = new SceneObject(name);
        head.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe) });
        return head;
    }

    public static Recipe? RecipeOf(string name) => HeadWardrobe.Find(name) is { } design ? new("head-" + name, () => Make(design)) : null;

    private static MeshData Make(HeadDesign design)
    {
        var head = new Sculpture { Tolerance = .008f };
        head.Neighbour(Skull.Clay());
        new HairCutter(head, Hatter.Covers(design.Hat) ? design with { Back = Back.None, Tail = Tail.None } : design).Cut();
        new Hatter(head, design).Crown();
        return head.Make();
    }
}
