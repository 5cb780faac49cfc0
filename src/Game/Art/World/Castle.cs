/*
 * Joins the gatehouse and everything around it into one mesh, so that the whole gate needs a
 * single object and renderer. Build gets that mesh through the cache under the recipe, whose maker
 * is Cast.
 */
using Drumroad.Game.Art.World.Props;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World;

/// <summary>The gate that the knights defend, between the walls, towers and torches of its battlefield.</summary>
internal static class Castle
{
    public const int TowerStone = 0xc8c0d0, Roof = 0x4a6ad0;

    public static Recipe Recipe { get; } = new("castle-gate", Cast);

    [Template("Castle/castle_gate")]
    private static SceneObject Build()
    {
        var gate = new SceneObject("castle_gate");
        gate.Add(new MeshRenderer { Mesh = MeshCache.Get(Recipe) });
        return gate;
    }

    private static MeshData Cast()
    {
        var pile = new MeshPile();
        Set(Buildings.Gatehouse(TowerStone, Roof), 0, 0);
        foreach (int side in BothSides)
        {
            Set(Buildings.Tower(TowerStone, Roof, 8.5f), side * 6.2f, 0);
            // The quarter turn lays the piece's z axis along positive x on both sides, so the 2.5
            // is not mirrored: the origins come to -12.9 and 7.9.
            Set(Buildings.Bulwark(Paint.Stone, 4.2f), side * 10.4f - 2.5f, 1, turn: 90);
            Set(Ruins.Torch(), side * 3.7f, -4.6f);
        }
        Set(Roadside.Barrel(), -9.4f, -2.6f);
        Set(Roadside.Crates(), 10, -2.6f);
        return pile.Merge()!;

        // Turns before it moves; the other way round, a prop would swing about the gate's middle.
        void Set(Prop prop, float x, float z, float turn = 0) =>
            pile.Add(prop.Mesh(0), Matrix4x4.CreateRotationY(turn * Maths.Degrees) * Matrix4x4.CreateTranslation(x, 0, z), Vector3.One);
    }
}
