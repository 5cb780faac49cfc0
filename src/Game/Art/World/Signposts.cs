/*
 * Builds the signposts from a table of kinds, picked by the number in the template's name. Pieces
 * are modelled with their front towards -z; Build then turns mesh, board and fire by 180 degrees
 * while the post itself stays unturned. The number plate is a separate mesh, and its material goes
 * to the Signpost component, which writes the level on it.
 */
using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World;

/// <summary>The beacons at the start of a stretch. They tell its level and look at the arriving knights.</summary>
internal static class Signposts
{
    /// <param name="Board">The middle of the number, as the knights see it.</param>
    /// <param name="Plate">The colour behind the number.</param>
    private sealed record Kind(Prop Prop, Vector3 Board, Vector3 Fire, int Plate);

    /// <summary>
    /// The position in this list is the template's number, so reordering changes which post a name
    /// gives. Board must lie just before the front of its piece: the arrow's face is at z = -0.44
    /// and its board at -0.46. Fire is 0.45 above the height passed to FireBowl, so change both
    /// together.
    /// </summary>
    private static readonly Kind[] kinds =
    [
        new(new("signpost-arrow", 1, _ => Arrow()), Board: V(-0.15f, 3.2f, -0.46f), Fire: V(0, 4.95f, 0), Paint.Wood),
        new(new("signpost-stone", 1, _ => Milestone()), Board: V(0, 1.75f, -0.62f), Fire: V(0, 3.55f, 0), Paint.Stone),
        new(new("signpost-banner", 1, _ => Banner()), Board: V(0, 3.05f, -0.42f), Fire: V(0, 5.45f, 0), Paint.Brick),
        new(new("signpost-drum", 1, _ => Drum()), Board: V(0, 3.4f, -0.5f), Fire: V(0, 5.35f, 0), Paint.Cream),
    ];

    /// <summary>
    /// Shared by all posts, so a change here alters the flames of them all.
    /// </summary>
    private static readonly ParticleSettings flames = new()
    {
        Rate = 16, Life = 0.7f, Area = new(0.16f, 0, 0.16f), IsLocal = true,
        Speed = 2, Direction = Vector3.UnitY, Spread = 12,
        Shape = ParticleShape.Flame, IsTurned = false, Size = 1, Sizes = [0.7f, 1, 0.5f, 0],
        Colours = [Colour.Rgb(Paint.Butter), Colour.Rgb(Paint.Amber), Colour.Rgb(0xf0583a)],
    };

    [TemplateFamily("signpost")]
    private static SceneObject? Build(string name)
    {
        // Gives null for a name that is no number or has no kind. The cast to uint catches
        // negatives too, as -1 becomes a huge value.
        if (!int.TryParse(name, out int index) || (uint)index >= (uint)kinds.Length) return null;
        var kind = kinds[index];
        var post = new SceneObject("signpost" + name);
        // Modelled as the knights see it, but the post itself faces them.
        var facing = Maths.Euler(0, 180, 0);
        // The post is not turned, so places are turned by hand: the arrow's board moves from
        // (-0.15, 3.2, -0.46) to (0.15, 3.2, 0.46).
        new SceneObject("d_fire", post) { LocalPosition = Vector3.Transform(kind.Fire, facing) }.Add(new ParticleSystem { Settings = flames });
        var number = new SceneObject("number", post) { LocalPosition = Vector3.Transform(kind.Board, facing), LocalRotation = facing };
        // A new material per post keeps one level from appearing on other posts.
        var plate = new MeshRenderer { Mesh = Plate(kind.Plate), Material = new() { HasOutline = false, CastsShadow = false } };
        number.Add(plate);
        new SceneObject("mesh", post) { LocalRotation = facing }.Add(new MeshRenderer { Mesh = kind.Prop.Mesh(0) });
        post.Add(new Signpost(plate.Material));
        return post;
    }

    private static Sculpture Arrow()
    {
        // An outline with its tip at x = 2.1, given thickness from -0.14 to 0.14.
        var arrow = Forms.Loft([new(-1.7f, -0.8f), new(-1.7f, 0.8f), new(1.3f, 0.8f), new(2.1f, 0), new(1.3f, -0.8f)], (1, 0.14f), (1, -0.14f));
        return Piece()
            .Add(Post(0.24f, 6.4f), OldOak)
            .Add(arrow.Turn(default, 0, 0, 4).Move(0, 3.2f, -0.3f), Paint.Wood)
            .Add(FireBowl(4.5f), Paint.Iron);
    }

    private static Sculpture Milestone()
    {
        // With a depth of 1.2 the front is at z = -0.6, just behind the board at -0.62.
        var stone = Box(2.8f, 3.6f, 1.2f, 0.78f).Move(0, -0.4f, 0);
        var mossyPlinth = Box(3.4f, 2.1f, 1.8f).Move(0, -1.7f, 0);
        return Piece()
            .Add(stone, Upward(0x8a849a, 0xc4bccc, 3))
            .Add(mossyPlinth, 0x98a070)
            .Add(FireBowl(3.1f), Paint.Iron);
    }

    private static Sculpture Banner()
    {
        var crossbar = Box(2.6f, 0.2f, 0.2f).Move(0, 4.5f, -0.2f);
        // The outline hangs down from y = 0, so moving it by 4.5 hangs it from the crossbar; the
        // point at -2.9 makes the pennant's tip.
        var cloth = Forms.Loft([new(-1.05f, 0), new(1.05f, 0), new(1.05f, -2.2f), new(0, -2.9f), new(-1.05f, -2.2f)], (1, 0.05f), (1, -0.05f));
        var braid = Box(2.14f, 0.2f, 0.14f).Move(0, 4.05f, -0.34f);
        return Piece()
            .Add(Post(0.2f, 7), OldOak)
            .Add(crossbar, OldOak)
            .Add(cloth.Move(0, 4.5f, -0.34f), Upward(0xc8384a, Paint.Tomato, 1.6f, 4.5f))
            .Add(braid, Paint.Gold)
            .Add(FireBowl(5), Paint.Gold);
    }

    private static Sculpture Drum()
    {
        // Shell, hoops and skin are modelled upright around the origin, and OnPost lays them over
        // together.
        var shell = Forms.Lathe([new(1.45f, -0.4f), new(1.45f, 0.4f)], 16);
        var hoop = Forms.Tube(1.58f, 1.58f, 0.22f, 0.26f, 16);
        var skin = Forms.Lathe([new(1.34f, 0.4f), new(1.34f, 0.46f)], 16);
        return Piece()
            .Add(Post(0.24f, 4.4f), OldOak)
            .Add(OnPost(shell), Paint.Tomato)
            .Add(OnPost(hoop.Move(0, 0.26f, 0) + hoop.Move(0, -0.48f, 0)), Paint.Gold)
            .Add(OnPost(skin), Paint.Cream)
            .Add(FireBowl(4.9f), Paint.Iron);

        // Turning comes before moving, so the part swings about its own centre. The skin on top
        // ends up facing -z, towards the knights.
        static Solid OnPost(Solid part) => part.Turn(default, -90, 0, 0).Move(0, 3.4f, 0);
    }

    private static Sculpture Piece() => new() { Cell = 0.25f, ShadeReach = 0.9f, Shade = 0.75f };
    /// <summary>
    /// Sinks the pole by 1.8: a length of 6.4 ends at 4.6, just inside the arrow's fire bowl at
    /// 4.5.
    /// </summary>
    private static Solid Post(float radius, float length) => Pole(radius, length, 0.8f).Move(0, -1.8f, 0);
    /// <summary>
    /// The profile widens to the rim and then turns in and slightly down, which forms the lip.
    /// </summary>
    private static Solid FireBowl(float y) => Forms.Lathe([new(0.16f, 0), new(0.58f, 0.42f), new(0.42f, 0.36f)], 9).Move(0, y, 0);

    /// <summary>A flat piece in the colour of what it lies on, for the digits.</summary>
    private static MeshData Plate(int colour)
    {
        // Half sizes. The plate is 1.9 by 1.24, nearly the proportions of the 152 by 100 bitmap
        // that Signpost draws, so digits are hardly stretched. Keep the two in step.
        const float wide = 0.95f, high = 0.62f;
        return new()
        {
            Points = [V(-wide, -high, 0), V(-wide, high, 0), V(wide, high, 0), V(wide, -high, 0)],
            Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 4)],
            Colours = [.. Enumerable.Repeat(Colour.Rgb(colour), 4)],
            Uvs = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
    }
}
