/*
 * Lays out small hidden props that can be found along a path. Scatter makes one parent and calls
 * Build for each place, which gives a piece its mesh, its collider and its glints and then
 * switches it off; whoever uses the result must switch it on. The six models are taken in turn, so
 * piece 6 is leaves again, like piece 0. Recipes offers the same models by number, without regard
 * to the places.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>What turns up in a town overnight. Somebody has to sweep it up, and sometimes it pays.</summary>
internal static class Litter
{
    private const float Line = -3.6f;
    private static readonly int[] leaves = [0xf08a3a, 0xe8c04a, 0xc8503a];

    /// <summary>
    /// The position in this array is the number in the recipe's name and the kind that Build picks.
    /// Another order gives existing names different models.
    /// </summary>
    private static readonly Action<Sculpture>[] kinds = [Leaves, Sock, Jug, Paper, Fishbone, Apple];

    public static IEnumerable<Recipe> Recipes => Enumerable.Range(0, kinds.Length).Select(RecipeOf);

    /// <summary>A hidden piece at each place along the far edge of the path, where no button lies over it.</summary>
    public static SceneObject Scatter(float[] places)
    {
        var litter = new SceneObject("eventDummy");
        for (int i = 0; i < places.Length; i++) Build(litter, i, new(places[i], 0, Line));
        return litter;
    }

    private static void Build(SceneObject parent, int index, Vector3 place)
    {
        // The turn of 77 degrees per index keeps repeated kinds from lying alike: piece 6 has the
        // model of piece 0 but is turned by 462, that is 102 degrees.
        var o = new SceneObject($"litter{index}", parent) { Layer = Layers.EventObject, LocalPosition = place, LocalEuler = new(0, index * 77, 0) };
        o.Add(new MeshRenderer { Mesh = MeshCache.Get(RecipeOf(index % kinds.Length)) });
        // One box serves every kind, so a model that reaches far out of it can be seen there but
        // not hit.
        o.Add(new BoxCollider { Offset = new(0, 0.5f, 0), Size = new(1.8f, 1.2f, 1.8f) });
        Breath.Glints(o, V(0, 0.6f, 0), 0.5f);
        o.SetActive(false);
    }

    /// <summary>
    /// The kind is looked up when the recipe is made, so a number outside the array fails then and
    /// not here.
    /// </summary>
    private static Recipe RecipeOf(int kind) => new($"town-litter-{kind}", () =>
    {
        var s = new Sculpture { Cell = 0.1f, Tolerance = 0.012f, ShadeReach = 0.4f };
        kinds[kind](s);
        return s.Make();
    });

    private static void Leaves(Sculpture s)
    {
        for (int i = 0; i < 16; i++)
        {
            // The sine makes the blade 0.34 wide at half its length and about 0.1 at both ends.
            Vector3 LeafAt(float u, float v) => V((u - 0.5f) * 0.34f * MathF.Sin(MathF.PI * (v * 0.8f + 0.1f)), 0, v * 0.5f);
            // A sunflower spiral: the golden angle spreads the leaves and the square root keeps
            // them evenly dense. Leaf 0 lies in the middle at height 0.3, leaf 15 about 0.8 out at
            // 0.06, which makes a heap.
            float x = MathF.Cos(i * Maths.GoldenAngle) * 0.13f * MathF.Sqrt(i) * 1.6f, z = MathF.Sin(i * Maths.GoldenAngle) * 0.12f * MathF.Sqrt(i) * 1.6f;
            var leaf = Forms.Sheet(1, 2, 0.03f, LeafAt).Turn(default, 12 * MathF.Sin(i), i * 47, 0).Move(x, 0.3f - i * 0.016f, z);
            s.Add(leaf, leaves[i % 3]);
        }
    }

    /// <summary>A sock with a hole.</summary>
    private static void Sock(Sculpture s)
    {
        var sock = Forms.Strand([V(-0.5f, 0.2f, 0), V(0, 0.2f, 0.05f), V(0.25f, 0.2f, 0.35f)], [0.2f, 0.22f, 0.18f], 0.7f, V(0, -3, 0));
        var cuff = Forms.Tube(0.22f, 0.22f, 0.16f, 0.08f, 9).Turn(default, 0, 0, 90).Move(-0.44f, 0.2f, 0);
        // Nothing is cut out: the hole is a ball of another colour that pokes through the toe.
        var hole = Shapes.Ball(V(0.28f, 0.24f, 0.5f), 0.1f);
        s.Add(sock, 0x5ab0e0);
        s.Add(cuff, Paint.Cream);
        s.Add(hole, 0xffc0a8);
    }

    /// <summary>A jug that fell.</summary>
    private static void Jug(Sculpture s)
    {
        Vector2[] jugProfile = [new(0.26f, 0), new(0.42f, 0.3f), new(0.3f, 0.64f), new(0.34f, 0.76f)];
        var jug = Forms.Lathe(jugProfile, 10).Turn(default, 0, 0, 76).Move(0.4f, 0.36f, 0);
        s.Add(jug, 0xd27a52);
        for (int i = 0; i < 5; i++)
        {
            // Depth grows from 0.2 at one side to 0.4 at the other, so the shard is lopsided.
            Vector3 ShardAt(float u, float v) => V((u - 0.5f) * 0.3f, 0, (v - 0.5f) * (0.2f + u * 0.2f));
            var shard = Forms.Sheet(1, 1, 0.06f, ShardAt).Turn(default, 8, i * 70, 8).Move(-0.5f + i % 3 * 0.2f, 0.06f, -0.2f + i * 0.13f);
            s.Add(shard, 0xe08a60);
        }
    }

    private static void Paper(Sculpture s)
    {
        foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.36f), (0.55f, 0.2f, 0.26f), (-0.4f, 0.35f, 0.22f)])
        {
            // The whole number made from x differs for each ball: 9, 14 and 5.
            var crumpled = Boulder(V(x, size * 0.7f, z), V(size, size, size), (int)(x * 10) + 9, 14).Cast(0.14f, 0.01f);
            s.Add(crumpled, Paint.Cream);
        }
    }

    private static void Fishbone(Sculpture s)
    {
        var spine = Beam(V(-0.5f, 0.12f, 0), V(0.45f, 0.14f, 0), 0.07f, 0.07f);
        var skull = Shapes.Ball(V(0.6f, 0.17f, 0), V(0.22f, 0.16f, 0.18f));
        var eye = Shapes.Ball(V(0.66f, 0.24f, 0.14f), 0.05f);
        s.Add(spine, Paint.Ivory);
        s.Add(skull, Paint.Ivory);
        s.Add(eye, Paint.Ink);
        for (int i = 0; i < 4; i++)
        {
            // The ribs shorten from 0.5 behind the skull to 0.26 near the tail.
            var rib = Box(0.05f, 0.05f, 0.5f - i * 0.08f).Move(0.25f - i * 0.2f, 0.1f, 0);
            s.Add(rib, Paint.Ivory);
        }

        var tail = Cone(0.24f, 0.3f, 3).Turn(default, 0, 0, -90).Move(-0.75f, 0.14f, 0);
        s.Add(tail, Paint.Ivory);
    }

    /// <summary>An apple that somebody started.</summary>
    private static void Apple(Sculpture s)
    {
        // The bite is cut from the peel alone. The flesh is a smaller ball, hidden inside except
        // where the cut lays it open.
        var peel = Shapes.Ball(V(0, 0.36f, 0), V(0.36f, 0.35f, 0.36f)).Cut(Shapes.Ball(V(0.4f, 0.36f, 0.1f), 0.26f)).Cast(0.1f, 0.01f);
        var flesh = Shapes.Ball(V(0.06f, 0.36f, 0), 0.24f);
        var stalk = Pole(0.03f, 0.2f, 1, 5).Move(0, 0.66f, 0);
        s.Add(peel, Paint.Red);
        s.Add(flesh, Paint.Cream);
        s.Add(stalk, Paint.DarkWood);
    }
}
