using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.World;

/// <summary>The beacons at the start of a stretch. They tell its level and look at the arriving knights.</summary>
internal static class Signposts
{
    private const int Wood = Paint.Wood, Dark = 0x6f4a40;

    /// <param name="Board">The middle of the number, as the knights see it.</param>
    private sealed record Kind(Prop Prop, Vector3 Board, Vector3 Fire, int Plate);

    private static readonly Kind[] kinds =
    [
        new(new("signpost-arrow", 1, _ => Piece()
            .Add(Pole(0.24f, 6.4f, 0.8f).Move(0, -1.8f, 0), Dark)
            .Add(Forms.Loft([new(-1.7f, -0.8f), new(-1.7f, 0.8f), new(1.3f, 0.8f), new(2.1f, 0), new(1.3f, -0.8f)], (1, 0.14f), (1, -0.14f)).Turn(default, 0, 0, 4).Move(0, 3.2f, -0.3f), Wood)
            .Add(Bowl().Move(0, 4.5f, 0), Paint.Iron)), V(-0.15f, 3.2f, -0.46f), V(0, 4.95f, 0), Wood),
        new(new("signpost-stone", 1, _ => Piece()
            .Add(Box(2.8f, 3.6f, 1.2f, 0.78f).Move(0, -0.4f, 0), Dye.Fade(0x8a849a, 0xc4bccc, default, V(0, 3, 0))).Add(Box(3.4f, 2.1f, 1.8f).Move(0, -1.7f, 0), 0x98a070)
            .Add(Bowl().Move(0, 3.1f, 0), Paint.Iron)), V(0, 1.75f, -0.62f), V(0, 3.55f, 0), Paint.Stone),
        new(new("signpost-banner", 1, _ => Piece()
            .Add(Pole(0.2f, 7, 0.8f).Move(0, -1.8f, 0), Dark).Add(Box(2.6f, 0.2f, 0.2f).Move(0, 4.5f, -0.2f), Dark)
            .Add(Forms.Loft([new(-1.05f, 0), new(1.05f, 0), new(1.05f, -2.2f), new(0, -2.9f), new(-1.05f, -2.2f)], (1, 0.05f), (1, -0.05f)).Move(0, 4.5f, -0.34f), Dye.Fade(0xc8384a, Paint.Tomato, V(0, 1.6f, 0), V(0, 4.5f, 0)))
            .Add(Box(2.14f, 0.2f, 0.14f).Move(0, 4.05f, -0.34f), Paint.Gold).Add(Bowl().Move(0, 5, 0), Paint.Gold)), V(0, 3.05f, -0.42f), V(0, 5.45f, 0), Paint.Brick),
        new(new("signpost-drum", 1, _ => Piece()
            .Add(Pole(0.24f, 4.4f, 0.8f).Move(0, -1.8f, 0), Dark)
            .Add(Forms.Lathe([new(1.45f, -0.4f), new(1.45f, 0.4f)], 16).Turn(default, -90, 0, 0).Move(0, 3.4f, 0), Paint.Tomato)
            .Add((Forms.Tube(1.58f, 1.58f, 0.22f, 0.26f, 16).Move(0, 0.26f, 0) + Forms.Tube(1.58f, 1.58f, 0.22f, 0.26f, 16).Move(0, -0.48f, 0)).Turn(default, -90, 0, 0).Move(0, 3.4f, 0), Paint.Gold)
            .Add(Forms.Lathe([new(1.34f, 0.4f), new(1.34f, 0.46f)], 16).Turn(default, -90, 0, 0).Move(0, 3.4f, 0), Paint.Cream).Add(Bowl().Move(0, 4.9f, 0), Paint.Iron)), V(0, 3.4f, -0.5f), V(0, 5.35f, 0), Paint.Cream),
    ];

    [TemplateFamily("signpost")]
    private static SceneObject? Build(string name)
    {
        if (!int.TryParse(name, out int index) || (uint)index >= (uint)kinds.Length) return null;
        var kind = kinds[index];
        var post = new SceneObject("signpost" + name);
        // Modelled as the knights see it, but the post itself faces them.
        var facing = Maths.Euler(0, 180, 0);
        new SceneObject("d_fire", post) { LocalPosition = Vector3.Transform(kind.Fire, facing) }.Add(new ParticleSystem
        {
            Settings = new() { Rate = 16, Life = 0.7f, Speed = 2, Direction = Vector3.UnitY, Spread = 12, Size = 1, Area = new(0.16f, 0, 0.16f), IsTurned = false, IsLocal = true, Shape = ParticleShape.Flame, Sizes = [0.7f, 1, 0.5f, 0], Colours = [Colour.Rgb(Paint.Butter), Colour.Rgb(Paint.Amber), Colour.Rgb(0xf0583a)] },
        });
        var number = new SceneObject("number", post) { LocalPosition = Vector3.Transform(kind.Board, facing), LocalRotation = facing };
        var plate = new MeshRenderer { Mesh = Plate(kind.Plate), Material = new() { HasOutline = false, CastsShadow = false } };
        number.Add(plate);
        new SceneObject("mesh", post) { LocalRotation = facing }.Add(new MeshRenderer { Mesh = kind.Prop.Mesh(0) });
        post.Add(new Signpost(plate.Material));
        return post;
    }

    private static Sculpture Piece() => new() { Cell = 0.25f, ShadeReach = 0.9f, Shade = 0.75f };
    private static Solid Bowl() => Forms.Lathe([new(0.16f, 0), new(0.58f, 0.42f), new(0.42f, 0.36f)], 9);

    /// <summary>A flat piece in the colour of what it lies on, for the digits.</summary>
    private static MeshData Plate(int colour)
    {
        const float wide = 0.95f, high = 0.62f;
        var c = Colour.From(Dye.ToVector(colour));
        return new()
        {
            Points = [V(-wide, -high, 0), V(-wide, high, 0), V(wide, high, 0), V(wide, -high, 0)], Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 4)], Colours = [c, c, c, c],
            Uvs = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)], Triangles = [0, 1, 2, 0, 2, 3],
        };
    }
}
