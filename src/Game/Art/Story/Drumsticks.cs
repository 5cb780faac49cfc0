namespace Drumroad.Game.Art.Story;

/// <summary>The two sticks that play the world. They hang from hands that nobody sees; each points its head where it is told.</summary>
internal static class Drumsticks
{
    public const float Length = 15;

    private static readonly Recipe recipe = new("world-drumstick", Cast);

    public static void Prepare() => MeshCache.Get(recipe);

    public static SceneObject[] Make(SceneObject parent) =>
        [.. Enumerable.Range(0, 2).Select(i => new SceneObject("stick" + i, parent).Add(new MeshRenderer { Mesh = MeshCache.Get(recipe) }).Object)];

    /// <summary>Turns a stick about its hand until it points at a place, both in the parent's space.</summary>
    public static void Point(SceneObject stick, Vector3 hand, Vector3 at)
    {
        stick.LocalPosition = hand;
        stick.LocalRotation = Maths.Between(-Vector3.UnitY, at - hand);
    }

    private static MeshData Cast()
    {
        var head = Forms.Lathe([new(0, -Length - 1.3f), new(0.75f, -Length - 0.9f), new(1, -Length), new(0.75f, -Length + 1), new(0.36f, -Length + 1.7f)], 20);
        var shaft = Forms.Lathe([new(0.36f, -Length + 1.5f), new(0.5f, -8), new(0.66f, 0), new(0.5f, 0.5f)], 16);
        var band = Forms.Tube(0.68f, 0.7f, 1.4f, 0.2f).Move(0, -3, 0);
        return new Sculpture { Cell = 0.2f, ShadeReach = 1 }
            .Add(head, Paint.Parchment)
            .Add(shaft, Dye.Fade(0xf0b070, 0xc87a40, new(0, -Length, 0), default))
            .Add(band, Paint.Tomato)
            .Make();
    }
}
