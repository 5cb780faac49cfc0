namespace Drumroad.Game.Art.World.Props;

/// <summary>Carpentry for props: planks, posts and roofs of few triangles.</summary>
internal static class Craft
{
    public const int Pine = 0xa8744c, OldOak = 0x6f4a40, CastIron = 0x4a4258;

    private static readonly int[] boxFaces = [0, 4, 5, 0, 5, 1, 1, 5, 6, 1, 6, 2, 2, 6, 7, 2, 7, 3, 3, 7, 4, 3, 4, 0, 4, 7, 6, 4, 6, 5, 1, 2, 3, 1, 3, 0];
    private static readonly int[] gableFaces = [0, 4, 1, 1, 4, 5, 1, 5, 2, 2, 5, 3, 3, 5, 4, 3, 4, 0, 1, 2, 3, 1, 3, 0];

    /// <summary>Stands on y 0. A taper below 1 narrows it upward.</summary>
    public static Solid Box(float width, float height, float depth, float taper = 1)
    {
        float x = width / 2, z = depth / 2, u = x * taper, v = z * taper;
        Vector3[] top = [new(-u, height, -v), new(u, height, -v), new(u, height, v), new(-u, height, v)];
        return Solid.Smooth([new(-x, 0, -z), new(x, 0, -z), new(x, 0, z), new(-x, 0, z), .. top], [.. boxFaces]);
    }

    /// <summary>A plank between two points, its broad side turned to z or, lying, up.</summary>
    public static Solid Beam(Vector3 from, Vector3 to, float width, float depth)
    {
        var way = to - from;
        return Box(width, way.Length(), depth).Stand(from, way);
    }

    /// <summary>A prism under a ridge that runs along z.</summary>
    public static Solid Gable(float width, float height, float depth)
    {
        float x = width / 2, z = depth / 2;
        return Solid.Smooth([new(-x, 0, -z), new(x, 0, -z), new(x, 0, z), new(-x, 0, z), new(0, height, -z), new(0, height, z)], [.. gableFaces]);
    }

    public static Solid Pole(float radius, float height, float taper = 1, int sides = 7) => Forms.Lathe([new(radius, 0), new(radius * taper, height)], sides);

    public static Solid Cone(float radius, float height, int sides = 10) =>
        Forms.Lathe([new(radius, 0), new(radius * 0.52f, height * 0.5f), new(0, height)], sides);

    /// <summary>Round and crooked, more or less upright: a trunk, a branch, a stalk.</summary>
    public static Solid Bough(Vector3[] path, float[] radii, int sides, int steps) => Forms.Strand(path, radii, 1, V(9, 0, 9), sides, steps);

    public static Solid Stretch(this Solid solid, float x, float y, float z) => solid.Warp(p => new(p.X * x, p.Y * y, p.Z * z));

    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>A place on a level circle about the y axis; the turn is in radians.</summary>
    public static Vector3 OnCircle(float turn, float radius, float y) => V(MathF.Cos(turn) * radius, y, MathF.Sin(turn) * radius);

    /// <summary>Lighter or darker by so much, from -1 to 1.</summary>
    public static int Tone(int colour, float by) => by < 0 ? Dye.Mix(colour, Paint.Pitch, -by) : Dye.Mix(colour, Paint.Cream, by);

    public static float Between(this Random random, float low, float high) => low + random.NextSingle() * (high - low);

    /// <summary>Left or right: -1 or 1.</summary>
    public static int Side(this Random random) => random.Next(2) * 2 - 1;
}
