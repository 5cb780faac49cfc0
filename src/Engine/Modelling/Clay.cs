namespace Drumroad.Engine.Modelling;

/// <summary>A solid as a distance function, negative inside, with the box that it keeps to. It is shaped here and then cast into triangles.</summary>
public sealed class Clay(Func<Vector3, float> distance, Vector3 low, Vector3 high)
{
    public Vector3 Low => low;
    public Vector3 High => high;

    public float At(Vector3 p) => distance(p);

    public static Clay Join(params Clay[] parts) => new(p =>
    {
        float nearest = float.MaxValue;
        foreach (var part in parts)
            if (part.BoxDistance(p) < nearest) nearest = MathF.Min(nearest, part.At(p));
        return nearest;
    }, Least(parts), Most(parts));

    /// <summary>Joins the parts and lets them flow into each other over a width.</summary>
    public static Clay Melt(float width, params Clay[] parts) => new(p =>
    {
        float sum = parts[0].At(p);
        for (int i = 1; i < parts.Length; i++)
        {
            if (parts[i].BoxDistance(p) > sum + width) continue;
            float next = parts[i].At(p), overlap = MathF.Max(width - MathF.Abs(sum - next), 0) / width;
            sum = MathF.Min(sum, next) - overlap * overlap * width / 4;
        }
        return sum;
    }, Least(parts) - new Vector3(width / 4), Most(parts) + new Vector3(width / 4));

    public Clay Melt(float width, Clay other) => Melt(width, [this, other]);

    /// <summary>Takes a hole away, its edge rounded over a width.</summary>
    public Clay Cut(Clay hole, float width = 0) => new(p => Larger(distance(p), -hole.At(p), width), low, high);

    /// <summary>Leaves only what lies in the region.</summary>
    public Clay Keep(Clay region, float width = 0) =>
        new(p => Larger(distance(p), region.At(p), width), Vector3.Max(low, region.Low), Vector3.Min(high, region.High));

    /// <summary>Leaves what lies on the side from which the direction points away.</summary>
    public Clay Below(Vector3 point, Vector3 direction, float width = 0)
    {
        var n = Vector3.Normalize(direction);
        return new(p => Larger(distance(p), Vector3.Dot(p - point, n), width), low, high);
    }

    /// <summary>Both sides of x = 0, from the one at positive x.</summary>
    public Clay Mirror() => new(p => distance(new(MathF.Abs(p.X), p.Y, p.Z)),
        new(MathF.Min(-high.X, low.X), low.Y, low.Z), new(MathF.Max(high.X, -low.X), high.Y, high.Z));

    /// <summary>Thicker by so much all around.</summary>
    public Clay Grow(float by) => new(p => distance(p) - by, low - new Vector3(by), high + new Vector3(by));

    public Clay Move(float x, float y, float z)
    {
        var way = new Vector3(x, y, z);
        return new(p => distance(p - way), low + way, high + way);
    }

    /// <summary>Turns about a pivot, in degrees.</summary>
    public Clay Turn(Vector3 pivot, float x, float y, float z)
    {
        var turn = Maths.Euler(x, y, z);
        var back = Quaternion.Inverse(turn);
        var (from, to) = BoxOf(corner => Vector3.Transform(corner - pivot, turn) + pivot);
        return new(p => distance(Vector3.Transform(p - pivot, back) + pivot), from, to);
    }

    public Clay Stretch(Vector3 pivot, Vector3 factors)
    {
        float least = MathF.Min(factors.X, MathF.Min(factors.Y, factors.Z));
        return new(p => distance((p - pivot) / factors + pivot) * least, (low - pivot) * factors + pivot, (high - pivot) * factors + pivot);
    }

    /// <summary>
    /// Casts the clay into triangles.
    /// The cell is the finest detail kept; the tolerance is how far the surface may be off where triangles are saved.
    /// </summary>
    public Solid Cast(float cell, float tolerance = .006f) => SurfaceNet.Cast(this, cell, tolerance);

    internal Vector3 Slope(Vector3 p, float step)
    {
        // Four corners of a tetrahedron give the direction of steepest rise.
        float a = distance(p + new Vector3(step, -step, -step)), b = distance(p + new Vector3(-step, -step, step)),
            c = distance(p + new Vector3(-step, step, -step)), d = distance(p + new Vector3(step, step, step));
        var rise = new Vector3(a - b - c + d, -a - b + c + d, -a + b - c + d);
        float length = rise.Length();
        return length > 1e-12f ? rise / length : Vector3.UnitY;
    }

    private float BoxDistance(Vector3 p) => Vector3.Max(Vector3.Max(low - p, p - high), Vector3.Zero).Length();

    private (Vector3, Vector3) BoxOf(Func<Vector3, Vector3> place)
    {
        Vector3 from = new(float.MaxValue), to = new(float.MinValue);
        for (int i = 0; i < 8; i++)
        {
            var p = place(new((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z));
            (from, to) = (Vector3.Min(from, p), Vector3.Max(to, p));
        }
        return (from, to);
    }

    private static float Larger(float a, float b, float width)
    {
        if (width <= 0) return MathF.Max(a, b);
        float overlap = MathF.Max(width - MathF.Abs(a - b), 0) / width;
        return MathF.Max(a, b) + overlap * overlap * width / 4;
    }

    private static Vector3 Least(Clay[] parts) => parts.Aggregate(new Vector3(float.MaxValue), (v, part) => Vector3.Min(v, part.Low));
    private static Vector3 Most(Clay[] parts) => parts.Aggregate(new Vector3(float.MinValue), (v, part) => Vector3.Max(v, part.High));
}
