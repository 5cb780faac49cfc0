namespace Drumroad.Engine.Modelling;

/// <summary>A closed shell of triangles, seen from outside: one piece of a model, in one material.</summary>
public sealed class Solid(Vector3[] points, Vector3[] normals, int[] triangles)
{
    /// <summary>Surfaces that meet at a wider angle keep an edge (a cosine).</summary>
    public const float Crease = .72f;

    public Vector3[] Points => points;
    public Vector3[] Normals => normals;
    public int[] Triangles => triangles;

    /// <summary>Finds the normals from the triangles themselves.</summary>
    public static Solid Smooth(Vector3[] points, int[] triangles, float crease = Crease)
    {
        var faces = new Vector3[triangles.Length / 3];
        var sums = new List<(Vector3 Normal, float Weight)>[points.Length];
        for (int f = 0; f < faces.Length; f++)
        {
            Vector3 a = points[triangles[f * 3]], b = points[triangles[f * 3 + 1]], c = points[triangles[f * 3 + 2]];
            var n = Vector3.Cross(b - a, c - a);
            float area = n.Length();
            faces[f] = area > 1e-12f ? n / area : Vector3.Zero;
            for (int k = 0; k < 3; k++) (sums[triangles[f * 3 + k]] ??= []).Add((faces[f], area));
        }
        int at = 0;
        return Smooth(points, triangles, (_, _) =>
        {
            int corner = at++;
            var own = faces[corner / 3];
            var sum = own * 1e-9f;
            foreach (var (n, weight) in sums[triangles[corner]])
                if (Vector3.Dot(n, own) > crease) sum += n * weight;
            return sum.LengthSquared() > 0 ? Vector3.Normalize(sum) : Vector3.UnitY;
        }, crease);
    }

    /// <summary>Asks for the normal of each triangle's corner; corners of a point that agree share it.</summary>
    internal static Solid Smooth(Vector3[] points, int[] triangles, Func<Vector3, Vector3, Vector3> normalAt, float crease = Crease)
    {
        var made = new List<Vector3>(points);
        var normals = new List<Vector3>(new Vector3[points.Length]);
        var twin = new List<int>(Enumerable.Repeat(-1, points.Length));
        var corners = new int[triangles.Length];
        for (int t = 0; t < triangles.Length; t += 3)
        {
            var centre = (points[triangles[t]] + points[triangles[t + 1]] + points[triangles[t + 2]]) / 3;
            for (int k = 0; k < 3; k++)
            {
                int v = triangles[t + k];
                var n = normalAt(points[v], centre);
                while (normals[v] != default && Vector3.Dot(Vector3.Normalize(normals[v]), n) < crease)
                {
                    if (twin[v] < 0)
                    {
                        twin[v] = made.Count;
                        made.Add(made[v]);
                        normals.Add(default);
                        twin.Add(-1);
                    }
                    v = twin[v];
                }
                normals[v] += n;
                corners[t + k] = v;
            }
        }
        return new([.. made], [.. normals.Select(n => n == default ? Vector3.UnitY : Vector3.Normalize(n))], corners);
    }

    public Solid Move(float x, float y, float z)
    {
        var way = new Vector3(x, y, z);
        return new([.. points.Select(p => p + way)], normals, triangles);
    }

    public Solid Move(Vector3 way) => Move(way.X, way.Y, way.Z);

    /// <summary>Turns about a pivot, in degrees.</summary>
    public Solid Turn(Vector3 pivot, float x, float y, float z)
    {
        var turn = Maths.Euler(x, y, z);
        return new([.. points.Select(p => Vector3.Transform(p - pivot, turn) + pivot)], [.. normals.Select(n => Vector3.Transform(n, turn))], triangles);
    }

    /// <summary>Sets the piece's origin on a place, its y axis along a direction.</summary>
    public Solid Stand(Vector3 foot, Vector3 up)
    {
        var turn = Maths.Between(Vector3.UnitY, up);
        return new([.. points.Select(p => Vector3.Transform(p, turn) + foot)], [.. normals.Select(n => Vector3.Transform(n, turn))], triangles);
    }

    /// <summary>The same piece on the other side of x = 0.</summary>
    public Solid Flip()
    {
        var other = triangles.ToArray();
        for (int t = 0; t < other.Length; t += 3) (other[t + 1], other[t + 2]) = (other[t + 2], other[t + 1]);
        return new([.. points.Select(p => p with { X = -p.X })], [.. normals.Select(n => n with { X = -n.X })], other);
    }

    /// <summary>Moves every point by a rule and finds the normals anew.</summary>
    public Solid Warp(Func<Vector3, Vector3> rule) => Smooth([.. points.Select(rule)], triangles.ToArray());

    public static Solid operator +(Solid a, Solid b) => new(
        [.. a.Points, .. b.Points], [.. a.Normals, .. b.Normals], [.. a.Triangles, .. b.Triangles.Select(i => i + a.Points.Length)]);
}
