using System.Numerics;

namespace Drumroad.Engine.Modelling;

/// <summary>Asks triangles what lies in a direction: how near the next surface is, and whether a point is inside a solid.</summary>
internal sealed class Enclosure
{
    private const int Leaf = 6;
    private readonly (Vector3 Low, Vector3 High, int First, int Count, int Skip)[] nodes;
    private readonly (Vector3 A, Vector3 AB, Vector3 AC)[] faces;

    public Enclosure(IReadOnlyList<Vector3> points, IReadOnlyList<int> triangles)
    {
        faces = new (Vector3, Vector3, Vector3)[triangles.Count / 3];
        for (int i = 0; i < faces.Length; i++)
        {
            var a = points[triangles[i * 3]];
            faces[i] = (a, points[triangles[i * 3 + 1]] - a, points[triangles[i * 3 + 2]] - a);
        }
        var list = new List<(Vector3, Vector3, int, int, int)>();
        if (faces.Length > 0) Split(list, 0, faces.Length);
        nodes = [.. list];
    }

    /// <summary>How far the ray gets before a surface stops it, at most the given length.</summary>
    public float Reach(Vector3 from, Vector3 way, float length)
    {
        Walk(from, way, ref length, out _);
        return length;
    }

    public bool IsInside(Vector3 p)
    {
        // Two odd directions must agree, or a third decides, so that a ray along an edge does no harm.
        bool first = Leaves(p, Probes[0]);
        return first == Leaves(p, Probes[1]) ? first : Leaves(p, Probes[2]);
    }

    private bool Leaves(Vector3 p, Vector3 way)
    {
        float length = float.MaxValue;
        Walk(p, way, ref length, out int leaving, count: true);
        return leaving > 0;
    }

    private static readonly Vector3[] Probes = [Vector3.Normalize(new(.31f, .87f, .39f)), Vector3.Normalize(new(-.83f, .21f, .52f)), Vector3.Normalize(new(.13f, -.44f, -.89f))];

    private void Walk(Vector3 from, Vector3 way, ref float length, out int leaving, bool count = false)
    {
        leaving = 0;
        var inverse = Vector3.One / way;
        for (int i = 0; i < nodes.Length;)
        {
            ref readonly var node = ref nodes[i];
            Vector3 a = (node.Low - from) * inverse, b = (node.High - from) * inverse, near = Vector3.Min(a, b), far = Vector3.Max(a, b);
            float enter = MathF.Max(near.X, MathF.Max(near.Y, near.Z)), exit = MathF.Min(far.X, MathF.Min(far.Y, far.Z));
            if (exit < MathF.Max(enter, 0) || enter > length)
            {
                i = node.Skip;
                continue;
            }
            for (int f = node.First; f < node.First + node.Count; f++)
            {
                var (p, ab, ac) = faces[f];
                var cross = Vector3.Cross(way, ac);
                float det = Vector3.Dot(ab, cross);
                if (MathF.Abs(det) < 1e-12f) continue;
                var to = from - p;
                float u = Vector3.Dot(to, cross) / det;
                if (u is < 0 or > 1) continue;
                var side = Vector3.Cross(to, ab);
                float v = Vector3.Dot(way, side) / det;
                if (v < 0 || u + v > 1) continue;
                float t = Vector3.Dot(ac, side) / det;
                if (t <= 1e-5f || t >= length) continue;
                if (count) leaving += det < 0 ? 1 : -1;
                else length = t;
            }
            i++;
        }
    }

    private int Split(List<(Vector3, Vector3, int, int, int)> list, int from, int to)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = from; i < to; i++)
        {
            var (a, ab, ac) = faces[i];
            low = Vector3.Min(low, Vector3.Min(a, Vector3.Min(a + ab, a + ac)));
            high = Vector3.Max(high, Vector3.Max(a, Vector3.Max(a + ab, a + ac)));
        }
        int at = list.Count;
        bool isLeaf = to - from <= Leaf;
        list.Add(default);
        if (!isLeaf)
        {
            var size = high - low;
            var axis = size.X >= size.Y && size.X >= size.Z ? Vector3.UnitX : size.Y >= size.Z ? Vector3.UnitY : Vector3.UnitZ;
            var keys = new float[to - from];
            for (int i = from; i < to; i++) keys[i - from] = Vector3.Dot(faces[i].A * 3 + faces[i].AB + faces[i].AC, axis);
            keys.AsSpan().Sort(faces.AsSpan(from, keys.Length));
            int middle = (from + to) / 2;
            Split(list, from, middle);
            Split(list, middle, to);
        }
        list[at] = (low, high, from, isLeaf ? to - from : 0, list.Count);
        return at;
    }
}
