using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using Lanes = System.Runtime.Intrinsics.Vector256<float>;

namespace Drumroad.Engine.Modelling;

/// <summary>
/// Asks triangles what lies in a direction: how near the next surface is, and whether a point is inside a solid.
/// Casting a model spends much of its time here, so a ray is tried against eight boxes or eight triangles at once.
/// </summary>
internal sealed class Enclosure
{
    private const int Width = 8, MostPending = 96;
    private static readonly Vector3[] Probes =
        [.. new Vector3[] { new(.31f, .87f, .39f), new(-.83f, .21f, .52f), new(.13f, -.44f, -.89f) }.Select(Vector3.Normalize)];

    private readonly record struct Face(Vector3 A, Vector3 AB, Vector3 AC);

    /// <summary>Eight vectors side by side.</summary>
    private readonly struct Eight(Lanes x, Lanes y, Lanes z)
    {
        public readonly Lanes X = x, Y = y, Z = z;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public static Eight All(Vector3 v) => new(Vector256.Create(v.X), Vector256.Create(v.Y), Vector256.Create(v.Z));

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Eight With(int lane, Vector3 v) => new(X.WithElement(lane, v.X), Y.WithElement(lane, v.Y), Z.WithElement(lane, v.Z));

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Eight Minus(in Eight o) => new(X - o.X, Y - o.Y, Z - o.Z);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Eight Times(in Eight o) => new(X * o.X, Y * o.Y, Z * o.Z);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Eight Cross(in Eight o) => new(Y * o.Z - Z * o.Y, Z * o.X - X * o.Z, X * o.Y - Y * o.X);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Lanes Dot(in Eight o) => X * o.X + Y * o.Y + Z * o.Z;
    }

    /// <summary>Up to eight boxes. Each holds the branch of a number, or the leaf of its complement.</summary>
    private struct Branch
    {
        public Eight Low, High;
        public InlineArray8<int> Children;
        /// <summary>A bit for each box that is in use.</summary>
        public uint Used;
    }

    /// <summary>Up to eight triangles; those not in use have no area.</summary>
    private struct Leaf
    {
        public Eight A, AB, AC;
    }

    private readonly Branch[] branches;
    private readonly Leaf[] leaves;
    private readonly int root;
    private int branchCount, leafCount;

    public Enclosure(IReadOnlyList<Vector3> points, IReadOnlyList<int> triangles)
    {
        var faces = new Face[triangles.Count / 3];
        for (int i = 0; i < faces.Length; i++)
        {
            var a = points[triangles[i * 3]];
            faces[i] = new(a, points[triangles[i * 3 + 1]] - a, points[triangles[i * 3 + 2]] - a);
        }
        leaves = new Leaf[faces.Length / Width + 1];
        branches = new Branch[leaves.Length / 2 + 1];
        root = Grow(faces);
    }

    /// <summary>How far the ray gets before a surface stops it, at most the given length.</summary>
    public float Reach(Vector3 from, Vector3 way, float length)
    {
        Walk(from, way, ref length, stops: true);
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
        return Walk(p, way, ref length, stops: false) > 0;
    }

    /// <summary>A ray that does not stop answers how many more solids it leaves than it enters.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int Walk(Vector3 start, Vector3 direction, ref float length, bool stops)
    {
        const float endless = 1e30f;
        Eight from = Eight.All(start), way = Eight.All(direction), inverse = Eight.All(Vector3.Clamp(Vector3.One / direction, new(-endless), new(endless)));
        Span<int> pending = stackalloc int[MostPending];
        pending[0] = root;
        int leaving = 0;
        for (int count = 1; count > 0;)
        {
            int next = pending[--count];
            if (next >= 0)
            {
                ref readonly var branch = ref branches[next];
                for (uint met = Meets(branch, from, inverse, length); met != 0; met &= met - 1)
                    pending[count++] = branch.Children[BitOperations.TrailingZeroCount(met)];
                continue;
            }
            for (uint met = Meets(leaves[~next], from, way, length, out var distance, out var facing); met != 0; met &= met - 1)
            {
                int lane = BitOperations.TrailingZeroCount(met);
                if (stops) length = MathF.Min(length, distance[lane]);
                else leaving += facing[lane] < 0 ? 1 : -1;
            }
        }
        return leaving;
    }

    /// <summary>A bit for each box on the ray.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Meets(in Branch branch, in Eight from, in Eight inverse, float length)
    {
        Eight a = branch.Low.Minus(from).Times(inverse), b = branch.High.Minus(from).Times(inverse);
        var enter = Vector256.MaxNative(
            Vector256.MaxNative(Vector256.MinNative(a.X, b.X), Vector256.MinNative(a.Y, b.Y)),
            Vector256.MaxNative(Vector256.MinNative(a.Z, b.Z), Lanes.Zero));
        var exit = Vector256.MinNative(
            Vector256.MinNative(Vector256.MaxNative(a.X, b.X), Vector256.MaxNative(a.Y, b.Y)),
            Vector256.MinNative(Vector256.MaxNative(a.Z, b.Z), Vector256.Create(length)));
        return Vector256.LessThanOrEqual(enter, exit).ExtractMostSignificantBits() & branch.Used;
    }

    /// <summary>A bit for each triangle on the ray.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Meets(in Leaf leaf, in Eight from, in Eight way, float length, out Lanes distance, out Lanes facing)
    {
        Eight cross = way.Cross(leaf.AC), to = from.Minus(leaf.A), side = to.Cross(leaf.AB);
        facing = leaf.AB.Dot(cross);
        Lanes share = Lanes.One / facing, u = to.Dot(cross) * share, v = way.Dot(side) * share;
        distance = leaf.AC.Dot(side) * share;
        var within = Vector256.GreaterThanOrEqual(Vector256.MinNative(u, v), Lanes.Zero) & Vector256.LessThanOrEqual(u + v, Lanes.One);
        var ahead = Vector256.GreaterThan(distance, Vector256.Create(1e-5f)) & Vector256.LessThan(distance, Vector256.Create(length));
        return (within & ahead & Vector256.GreaterThanOrEqual(Vector256.Abs(facing), Vector256.Create(1e-12f))).ExtractMostSignificantBits();
    }

    /// <summary>Files the faces, and answers with the number by which a branch knows them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int Grow(Span<Face> faces)
    {
        if (faces.Length > Width)
        {
            int number = branchCount++, room = Width;
            while (room * Width < faces.Length) room *= Width;
            Share(faces, room, ref branches[number]);
            return number;
        }
        ref var leaf = ref leaves[leafCount];
        for (int i = 0; i < faces.Length; i++)
            (leaf.A, leaf.AB, leaf.AC) = (leaf.A.With(i, faces[i].A), leaf.AB.With(i, faces[i].AB), leaf.AC.With(i, faces[i].AC));
        return ~leafCount++;
    }

    /// <summary>Cuts the faces across their longest side until each part fits one of the branch's boxes. All parts but the last are full.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Share(Span<Face> faces, int room, ref Branch branch)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var (a, ab, ac) in faces)
        {
            low = Vector3.MinNative(low, Vector3.MinNative(a, Vector3.MinNative(a + ab, a + ac)));
            high = Vector3.MaxNative(high, Vector3.MaxNative(a, Vector3.MaxNative(a + ab, a + ac)));
        }
        if (faces.Length <= room)
        {
            int lane = BitOperations.PopCount(branch.Used);
            (branch.Low, branch.High, branch.Used) = (branch.Low.With(lane, low), branch.High.With(lane, high), branch.Used | 1u << lane);
            branch.Children[lane] = Grow(faces);
            return;
        }
        var size = high - low;
        var axis = size.X >= size.Y && size.X >= size.Z ? Vector3.UnitX : size.Y >= size.Z ? Vector3.UnitY : Vector3.UnitZ;
        var keys = new float[faces.Length];
        for (int i = 0; i < keys.Length; i++) keys[i] = Vector3.Dot(faces[i].A * 3 + faces[i].AB + faces[i].AC, axis);
        keys.AsSpan().Sort(faces);
        int middle = (faces.Length + room - 1) / room / 2 * room;
        Share(faces[..middle], room, ref branch);
        Share(faces[middle..], room, ref branch);
    }
}
