namespace Drumroad.Game.Art.Town;

/// <summary>A flat piece of wall or floor with holes for windows and doors. Colours may run over it, and a pattern lies on it.</summary>
internal sealed class Surface
{
    /// <summary>Sides of the cells between which colours run.</summary>
    private const float Cell = 2;

    private readonly List<Vector3> points = [], normals = [];
    private readonly List<Colour> colours = [];
    private readonly List<Vector2> uvs = [];
    private readonly List<int> triangles = [];

    /// <param name="origin">The corner at 0, 0.</param>
    /// <param name="across">Unit vector to the right, as seen from the front.</param>
    /// <param name="up">Unit vector up.</param>
    /// <param name="colour">By the place on the surface, in units.</param>
    /// <param name="holes">Left, bottom, right, top.</param>
    public Surface Add(Vector3 origin, Vector3 across, Vector3 up, float width, float height, Func<float, float, Vector3> colour, params Vector4[] holes)
    {
        var normal = Vector3.Cross(up, across);
        float[] columns = Cuts(width, holes.SelectMany(h => new[] { h.X, h.Z })), rows = Cuts(height, holes.SelectMany(h => new[] { h.Y, h.W }));
        int first = points.Count;
        foreach (float y in rows)
            foreach (float x in columns)
            {
                points.Add(origin + across * x + up * y);
                normals.Add(normal);
                colours.Add(Colour.From(colour(x, y)));
                // A pattern begins anew at the town's own zero, so that neighbours join.
                uvs.Add(new(Place(origin, across) + x / Patterns.Span, Place(origin, up) + (height - y) / Patterns.Span));
            }
        for (int j = 0; j + 1 < rows.Length; j++)
            for (int i = 0; i + 1 < columns.Length; i++)
            {
                float x = (columns[i] + columns[i + 1]) / 2, y = (rows[j] + rows[j + 1]) / 2;
                if (holes.Any(h => x > h.X && x < h.Z && y > h.Y && y < h.W)) continue;
                int a = first + j * columns.Length + i, b = a + columns.Length;
                triangles.AddRange([a, b + 1, a + 1, a, b, b + 1]);
            }
        return this;
    }

    public MeshData Make() => new() { Points = [.. points], Normals = [.. normals], Colours = [.. colours], Uvs = [.. uvs], Triangles = [.. triangles] };

    private static float Place(Vector3 origin, Vector3 way)
    {
        float at = Vector3.Dot(origin, way) / Patterns.Span;
        return at - MathF.Floor(at) + 1;
    }

    private static float[] Cuts(float length, IEnumerable<float> edges)
    {
        var cuts = new SortedSet<float>(edges) { 0, length };
        int cells = (int)MathF.Ceiling(length / Cell);
        for (int i = 1; i < cells; i++)
        {
            float at = length * i / cells;
            if (!cuts.Any(c => MathF.Abs(c - at) < Cell * 0.3f)) cuts.Add(at);
        }
        return [.. cuts];
    }
}
