using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Art.Town;

/// <summary>What turns up in a town overnight. Somebody has to sweep it up, and sometimes it pays.</summary>
internal static class Litter
{
    private const float Line = -3.6f;
    private static readonly int[] leaves = [0xf08a3a, 0xe8c04a, 0xc8503a];

    private static readonly Action<Sculpture>[] kinds =
    [
        s => // Leaves
        {
            for (int i = 0; i < 16; i++) s.Add(Forms.Sheet(1, 2, 0.03f, (u, v) => V((u - 0.5f) * 0.34f * MathF.Sin(MathF.PI * (v * 0.8f + 0.1f)), 0, v * 0.5f)).Turn(default, 12 * MathF.Sin(i), i * 47, 0).Move(MathF.Cos(i * 2.4f) * 0.13f * MathF.Sqrt(i) * 1.6f, 0.3f - i * 0.016f, MathF.Sin(i * 2.4f) * 0.12f * MathF.Sqrt(i) * 1.6f), leaves[i % 3]);
        },
        s => // A sock with a hole
        {
            s.Add(Forms.Strand([V(-0.5f, 0.2f, 0), V(0, 0.2f, 0.05f), V(0.25f, 0.2f, 0.35f)], [0.2f, 0.22f, 0.18f], 0.7f, V(0, -3, 0)), 0x5ab0e0).Add(Forms.Tube(0.22f, 0.22f, 0.16f, 0.08f, 9).Turn(default, 0, 0, 90).Move(-0.44f, 0.2f, 0), Paint.Cream);
            s.Add(Shapes.Ball(V(0.28f, 0.24f, 0.5f), 0.1f), 0xffc0a8);
        },
        s => // A jug that fell
        {
            s.Add(Forms.Lathe([new(0.26f, 0), new(0.42f, 0.3f), new(0.3f, 0.64f), new(0.34f, 0.76f)], 10).Turn(default, 0, 0, 76).Move(0.4f, 0.36f, 0), 0xd27a52);
            for (int i = 0; i < 5; i++) s.Add(Forms.Sheet(1, 1, 0.06f, (u, v) => V((u - 0.5f) * 0.3f, 0, (v - 0.5f) * (0.2f + u * 0.2f))).Turn(default, 8, i * 70, 8).Move(-0.5f + i % 3 * 0.2f, 0.06f, -0.2f + i * 0.13f), 0xe08a60);
        },
        s => // Paper
        {
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.36f), (0.55f, 0.2f, 0.26f), (-0.4f, 0.35f, 0.22f)]) s.Add(Boulder(V(x, size * 0.7f, z), V(size, size, size), (int)(x * 10) + 9, 14).Cast(0.14f, 0.01f), Paint.Cream);
        },
        s => // Dinner
        {
            s.Add(Beam(V(-0.5f, 0.12f, 0), V(0.45f, 0.14f, 0), 0.07f, 0.07f), Paint.Ivory).Add(Shapes.Ball(V(0.6f, 0.17f, 0), V(0.22f, 0.16f, 0.18f)), Paint.Ivory).Add(Shapes.Ball(V(0.66f, 0.24f, 0.14f), 0.05f), Paint.Ink);
            for (int i = 0; i < 4; i++) s.Add(Box(0.05f, 0.05f, 0.5f - i * 0.08f).Move(0.25f - i * 0.2f, 0.1f, 0), Paint.Ivory);
            s.Add(Cone(0.24f, 0.3f, 3).Turn(default, 0, 0, -90).Move(-0.75f, 0.14f, 0), Paint.Ivory);
        },
        s => // An apple that somebody started
        {
            s.Add(Shapes.Ball(V(0, 0.36f, 0), V(0.36f, 0.35f, 0.36f)).Cut(Shapes.Ball(V(0.4f, 0.36f, 0.1f), 0.26f)).Cast(0.1f, 0.01f), Paint.Red).Add(Shapes.Ball(V(0.06f, 0.36f, 0), 0.24f), Paint.Cream).Add(Pole(0.03f, 0.2f, 1, 5).Move(0, 0.66f, 0), Paint.DarkWood);
        },
    ];

    public static IEnumerable<Recipe> Recipes => Enumerable.Range(0, kinds.Length).Select(RecipeOf);

    /// <summary>A hidden piece at each place along the far edge of the path, where no button lies over it.</summary>
    public static SceneObject Scatter(float[] places)
    {
        var litter = new SceneObject("eventDummy");
        for (int i = 0; i < places.Length; i++) Build(litter, i, new(places[i], 0, Line));
        return litter;
    }

    private static void Build(SceneObject parent, int index, System.Numerics.Vector3 place)
    {
        var o = new SceneObject($"litter{index}", parent) { Layer = Layers.EventObject, LocalPosition = place, LocalEuler = new(0, index * 77, 0) };
        o.Add(new MeshRenderer { Mesh = MeshCache.Get(RecipeOf(index % kinds.Length)) });
        o.Add(new BoxCollider { Offset = new(0, 0.5f, 0), Size = new(1.8f, 1.2f, 1.8f) });
        Breath.Glints(o, V(0, 0.6f, 0), 0.5f);
        o.SetActive(false);
    }

    private static Recipe RecipeOf(int kind) => new($"town-litter-{kind}", () =>
    {
        var s = new Sculpture { Cell = 0.1f, Tolerance = 0.012f, ShadeReach = 0.4f };
        kinds[kind](s);
        return s.Make();
    });
}
