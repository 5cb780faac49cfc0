/*
 * Builds a common male body under a helmet with a question mark floating above, all in one dusky
 * tint. Build answers for the template path and takes the helmet's mesh from the cache, by a
 * recipe that names Helmet as its maker.
 */
using Drumroad.Game.Art.Knights.Heads;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights;

/// <summary>The shadow of a knight who is yet to be found.</summary>
internal static class Stranger
{
    public const string Path = "npc/body_costume00";
    private static readonly Colour dusk = Colour.Rgb(0x6a5a9a);
    private static readonly Recipe helmet = new("stranger-helmet", Helmet);

    [Template(Path)]
    private static SceneObject Build()
    {
        var body = Templates.Create("CharacterBody/body_CommonMale")!;
        body.Add<Animator>();
        var head = new SceneObject("head");
        head.Add(new MeshRenderer { Mesh = MeshCache.Get(helmet) });
        CharacterManager.FindDummyHair(head, body);
        // Comes after the head is attached, so that the helmet is tinted along with the body.
        foreach (var renderer in body.GetComponentsBelow<MeshRenderer>()) renderer.Material = new() { Tint = dusk };
        return body;
    }

    private static MeshData Helmet()
    {
        var bowl = Skull.Clay(0.1f);
        var slit = Block(V(0, 0.72f, 0.62f), V(0.66f, 0.13f, 0.36f), 0.12f);
        var dot = Ball(V(0, 1.86f, 0), 0.14f);
        // One thickness for each of the six points. The hook starts at y 2.1, just above the dot,
        // whose top is at 2.0.
        var questionMark = Forms.Strand(
            [V(0, 2.1f, 0), V(-0.04f, 2.36f, 0), V(-0.34f, 2.62f, 0), V(-0.2f, 2.94f, 0), V(0.2f, 2.92f, 0), V(0.34f, 2.66f, 0)],
            [0.11f, 0.11f, 0.12f, 0.12f, 0.11f, 0.1f], 1, V(0, 2.5f, -9), 8, 24);
        return new Sculpture()
            .Add(bowl, 0xd8d8e8)
            .Add(slit, Paint.Black)
            .Add(dot, Paint.Blank)
            .Add(questionMark, Paint.Blank)
            .Make();
    }
}
