namespace Drumroad.Engine.Modelling;

/// <summary>
/// Puts pieces together into one mesh. Pieces may overlap: what they hide of each other is left out, and where they meet they are darkened.
/// </summary>
public sealed class Sculpture
{
    private const int Rays = 20;
    /// <summary>What full shade leaves of each colour: a little warmer and more violet than grey.</summary>
    private static readonly Vector3 Deepest = new(.46f, .36f, .50f);

    /// <summary>The finest detail that clay keeps, and how far its surface may be off.</summary>
    public float Cell { get; init; } = .04f;
    public float Tolerance { get; init; } = .006f;
    /// <summary>How far surfaces throw shade on each other.</summary>
    public float ShadeReach { get; init; } = .55f;
    public float Shade { get; init; } = 1;
    /// <summary>Only what lies deeper than this inside other pieces is left out. Figures that bend need some.</summary>
    public float HiddenDepth { get; init; } = .004f;

    private readonly record struct Piece(
        Func<Solid> Make, Dye Dye, Func<Vector3, Skinning>? Skin, Func<Vector3, Vector3, Vector2?>? Picture, Visibility Visibility);

    private enum Visibility { Usual, Whole, Absent, Printed }

    private readonly List<Piece> pieces = [];

    /// <param name="skin">Which bones move a point.</param>
    /// <param name="picture">Where a point and normal lie in the material's texture, if they do.</param>
    public Sculpture Add(
        Clay clay, Dye paint, Func<Vector3, Skinning>? skin = null, Func<Vector3, Vector3, Vector2?>? picture = null,
        float? cell = null, float? tolerance = null) =>
        Add(() => clay.Cast(cell ?? Cell, tolerance ?? Tolerance), paint, skin, picture);

    public Sculpture Add(Solid solid, Dye paint, Func<Vector3, Skinning>? skin = null) => Add(() => solid, paint, skin, null);

    /// <summary>A piece that keeps what others hide of it, because its bone will shrink it out of them.</summary>
    public Sculpture AddWhole(Clay clay, Dye paint, Func<Vector3, Skinning> skin) => Add(() => clay.Cast(Cell, Tolerance), paint, skin, null, Visibility.Whole);

    /// <summary>A thin piece that lies on another like print on cloth: it neither shades nor hides it.</summary>
    public Sculpture AddPrint(Solid solid, Dye paint, Func<Vector3, Skinning>? skin = null) => Add(() => solid, paint, skin, null, Visibility.Printed);

    /// <summary>A piece that throws shade but is not part of the mesh: a neighbour that is a model of its own.</summary>
    public Sculpture Neighbour(Clay clay)
    {
        pieces.Add(new(() => clay.Cast(Cell * 2, Tolerance * 2), 0, null, null, Visibility.Absent));
        return this;
    }

    private Sculpture Add(
        Func<Solid> make, Dye paint, Func<Vector3, Skinning>? skin, Func<Vector3, Vector3, Vector2?>? picture, Visibility visibility = Visibility.Usual)
    {
        pieces.Add(new(make, paint, skin, picture, visibility));
        return this;
    }

    /// <param name="origin">The place that becomes the mesh's origin.</param>
    public MeshData Make(Vector3 origin = default)
    {
        var solids = new Solid[pieces.Count];
        // Takes no more threads than its caller may.
        var threads = new ParallelOptions { TaskScheduler = TaskScheduler.Current };
        Parallel.For(0, solids.Length, threads, i => solids[i] = pieces[i].Make());

        var points = new List<Vector3>();
        var normals = new List<Vector3>();
        var owners = new List<int>();
        var triangles = new List<int>();
        for (int i = 0; i < solids.Length; i++)
        {
            int first = points.Count;
            points.AddRange(solids[i].Points);
            normals.AddRange(solids[i].Normals);
            owners.AddRange(Enumerable.Repeat(i, solids[i].Points.Length));
            foreach (int v in solids[i].Triangles) triangles.Add(v + first);
        }

        List<int> shading = [.. triangles.Where(v => pieces[owners[v]].Visibility != Visibility.Printed)];
        var around = new Enclosure(points, shading);
        var own = pieces.Exists(p => p.Visibility == Visibility.Absent)
            ? new Enclosure(points, [.. shading.Where(v => pieces[owners[v]].Visibility != Visibility.Absent)])
            : around;
        var hidden = new bool[points.Count];
        var light = new float[points.Count];
        Parallel.For(0, points.Count, threads, i =>
        {
            if (pieces[owners[i]].Visibility == Visibility.Absent) return;
            hidden[i] = own.IsInside(points[i] + normals[i] * HiddenDepth);
            if (!hidden[i]) light[i] = LightAt(around, points[i], normals[i]);
        });
        LightHidden(hidden, light, triangles);
        Soften(light, triangles);

        var kept = new List<int>();
        for (int t = 0; t < triangles.Count; t += 3)
        {
            int a = triangles[t], b = triangles[t + 1], c = triangles[t + 2];
            var visibility = pieces[owners[a]].Visibility;
            if (visibility == Visibility.Absent) continue;
            bool isInside = visibility != Visibility.Whole && hidden[a] && hidden[b] && hidden[c];
            if (isInside && IsCovered(own, points[a], points[b], points[c], normals[a] * HiddenDepth)) continue;
            kept.Add(a);
            kept.Add(b);
            kept.Add(c);
        }
        return Finish(points, normals, owners, light, kept, origin);
    }

    /// <summary>Whether all of a triangle lies inside other pieces, looked at so closely that no gap between two of them is missed.</summary>
    private static bool IsCovered(Enclosure around, Vector3 a, Vector3 b, Vector3 c, Vector3 off)
    {
        const float gap = .06f;
        float longest = MathF.Max(Vector3.Distance(a, b), MathF.Max(Vector3.Distance(b, c), Vector3.Distance(c, a)));
        int steps = Math.Clamp((int)(longest / gap) + 1, 2, 8);
        for (int i = 0; i <= steps; i++)
            for (int j = 0; j <= steps - i; j++)
                if (!around.IsInside(a + ((b - a) * i + (c - a) * j) / steps + off)) return false;
        return true;
    }

    private float LightAt(Enclosure around, Vector3 p, Vector3 n)
    {
        var side = Vector3.Normalize(Vector3.Cross(n, MathF.Abs(n.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        var other = Vector3.Cross(n, side);
        float blocked = 0;
        for (int i = 0; i < Rays; i++)
        {
            float out2 = (i + .5f) / Rays, flat = MathF.Sqrt(out2), turn = i * Maths.GoldenAngle;
            var way = (side * MathF.Cos(turn) + other * MathF.Sin(turn)) * flat + n * MathF.Sqrt(1 - out2);
            blocked += 1 - around.Reach(p + n * .006f, way, ShadeReach) / ShadeReach;
        }
        return Math.Clamp(1 - blocked / Rays * 1.35f * Shade, 0, 1);
    }

    /// <summary>A point inside a neighbour has no light of its own: it takes its visible neighbours', or triangles that dive in would blacken.</summary>
    private static void LightHidden(bool[] hidden, float[] light, List<int> triangles)
    {
        var sum = new float[light.Length];
        var count = new int[light.Length];
        for (int t = 0; t < triangles.Count; t += 3) for (int k = 0; k < 3; k++)
        {
            int v = triangles[t + k];
            if (!hidden[v]) continue;
            for (int o = 1; o < 3; o++)
                if (triangles[t + (k + o) % 3] is var w && !hidden[w])
                {
                    sum[v] += light[w];
                    count[v]++;
                }
        }
        for (int i = 0; i < light.Length; i++)
            if (hidden[i]) light[i] = count[i] > 0 ? sum[i] / count[i] * .85f : .7f;
    }

    /// <summary>Evens the shade out between neighbours, or long triangles would show as streaks.</summary>
    private static void Soften(float[] light, List<int> triangles)
    {
        for (int round = 0; round < 2; round++)
        {
            var sum = light.Select(l => l * 2).ToArray();
            var count = Enumerable.Repeat(2, light.Length).ToArray();
            for (int t = 0; t < triangles.Count; t += 3)
            {
                int a = triangles[t], b = triangles[t + 1], c = triangles[t + 2];
                sum[a] += light[b] + light[c];
                sum[b] += light[c] + light[a];
                sum[c] += light[a] + light[b];
                count[a] += 2;
                count[b] += 2;
                count[c] += 2;
            }
            for (int i = 0; i < light.Length; i++) light[i] = sum[i] / count[i];
        }
    }

    private MeshData Finish(List<Vector3> points, List<Vector3> normals, List<int> owners, float[] light, List<int> kept, Vector3 origin)
    {
        bool hasPicture = pieces.Exists(p => p.Picture is not null), hasSkin = pieces.Exists(p => p.Skin is not null);
        var places = new Dictionary<(int Point, bool Pictured), int>();
        var at = new List<int>();
        var uvs = new List<Vector2>();
        var triangles = new int[kept.Count];
        Span<Vector2> uv = stackalloc Vector2[3];
        for (int t = 0; t < kept.Count; t += 3)
        {
            bool pictured = hasPicture;
            for (int k = 0; k < 3 && pictured; k++)
            {
                int v = kept[t + k];
                var place = pieces[owners[v]].Picture?.Invoke(points[v], normals[v]);
                pictured = place is not null;
                uv[k] = place ?? default;
            }
            for (int k = 0; k < 3; k++)
            {
                int v = kept[t + k];
                if (!places.TryGetValue((v, pictured), out int place))
                {
                    places[(v, pictured)] = place = at.Count;
                    at.Add(v);
                    uvs.Add(pictured ? uv[k] : new(-1));
                }
                triangles[t + k] = place;
            }
        }
        return new()
        {
            Points = [.. at.Select(v => points[v] - origin)],
            Normals = [.. at.Select(v => normals[v])],
            Colours = [.. at.Select(v => Colour.From(pieces[owners[v]].Dye.At(points[v]) * Vector3.Lerp(Deepest, Vector3.One, light[v])))],
            Triangles = triangles,
            Uvs = hasPicture ? [.. uvs] : null,
            Skin = hasSkin ? [.. at.Select(v => pieces[owners[v]].Skin?.Invoke(points[v]) ?? default)] : null,
        };
    }
}
