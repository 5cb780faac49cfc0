namespace Drumroad.Game.Art.Loot;

/// <summary>Plain rectangles.</summary>
internal static class Flats
{
    /// <summary>Stands upright and faces z, from one corner to the other; of one colour.</summary>
    public static MeshData Upright(float left, float low, float right, float high, Colour colour) =>
        Make(new(left, low, 0), new(right, low, 0), new(right, high, 0), new(left, high, 0), Vector3.UnitZ, colour, null);

    /// <summary>Lies on the ground around its origin and shows the material's picture.</summary>
    public static MeshData Lying(float half) =>
        Make(
            new(half, 0, -half), new(-half, 0, -half), new(-half, 0, half), new(half, 0, half), Vector3.UnitY, Colour.White,
            [new(0, 1), new(1, 1), new(1, 0), new(0, 0)]);

    private static MeshData Make(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 normal, Colour colour, Vector2[]? picture) => new()
    {
        Points = [a, b, c, d],
        Normals = [normal, normal, normal, normal],
        Colours = [colour, colour, colour, colour],
        Uvs = picture,
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
