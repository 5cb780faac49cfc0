namespace Drumroad.Engine.Modelling;

/// <summary>Up to two bones that move a point, and the share of the first (0–255).</summary>
public readonly record struct Skinning(byte First, byte Second, byte FirstShare);

/// <summary>Triangles ready to draw. Once made it does not change.</summary>
public sealed class MeshData
{
    public required Vector3[] Points { get; init; }
    public required Vector3[] Normals { get; init; }
    /// <summary>On solids the alpha is how much of the scene's light a point needs: at 0 it shines by itself.</summary>
    public required Colour[] Colours { get; init; }
    /// <summary>Clockwise as seen from outside, in the game's left-handed space.</summary>
    public required int[] Triangles { get; init; }
    /// <summary>Texture places, or null. Where x is negative the texture leaves the colour alone.</summary>
    public Vector2[]? Uvs { get; init; }
    /// <summary>Which bones move each point, or null for a stiff mesh.</summary>
    public Skinning[]? Skin { get; init; }

    public (Vector3 Low, Vector3 High) Bounds => bounds ??= Measure();
    private (Vector3, Vector3)? bounds;

    /// <summary>The same triangles as several meshes, of so many each at most.</summary>
    public IEnumerable<MeshData> Slices(int triangles) => Triangles.Chunk(triangles * 3).Select(corners =>
    {
        int[] used = [.. corners.Distinct().Order()];
        T[] Pick<T>(T[] all) => Array.ConvertAll(used, point => all[point]);
        return new MeshData
        {
            Points = Pick(Points),
            Normals = Pick(Normals),
            Colours = Pick(Colours),
            Triangles = Array.ConvertAll(corners, point => Array.BinarySearch(used, point)),
            Uvs = Uvs is null ? null : Pick(Uvs),
            Skin = Skin is null ? null : Pick(Skin),
        };
    });

    private (Vector3, Vector3) Measure()
    {
        if (Points.Length == 0) return default;
        Vector3 low = Points[0], high = Points[0];
        foreach (var p in Points) (low, high) = (Vector3.Min(low, p), Vector3.Max(high, p));
        return (low, high);
    }
}
