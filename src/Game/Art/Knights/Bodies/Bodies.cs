/*
 * Turns a body name into a skinned scene object: the name selects a design, the design becomes a
 * mesh recipe cached under a key made from that name, and an unknown name gives null instead of a
 * body.
 */
namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Dressed bodies by name, each with the knights' skeleton.</summary>
public static class Bodies
{
    [TemplateFamily("CharacterBody/")]
    private static SceneObject? Build(string name)
    {
        if (RecipeOf(name) is not { } recipe) return null;
        var body = new SceneObject(name);
        var figure = new SceneObject("figure", body);
        // The rig goes onto the body before the renderer is made, because the renderer's bones are
        // taken from that same body.
        KnightRig.Build(body);
        figure.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe), Bones = KnightSkin.BonesOf(body), BindPoses = KnightSkin.BindPoses });
        return body;
    }

    public static Recipe? RecipeOf(string name) => BodyWardrobe.Find(name) is { } design ? new("body-" + name, () => new Tailor(design).Make()) : null;
}
