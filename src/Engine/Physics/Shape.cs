namespace Drumroad.Engine.Physics;

/// <summary>A collider's outline in the world: a box, or a ball drawn along a line.</summary>
internal struct Shape
{
    public Vector3 Centre;
    /// <summary>Everything lies within this distance of the centre.</summary>
    public float Reach;
    private bool isBox;
    private float radius;
    /// <summary>From the centre to the line's end, or half the box's sizes.</summary>
    private Vector3 half;
    private Quaternion rotation;

    public static Shape Round(Vector3 centre, Vector3 toEnd, float radius) =>
        new() { Centre = centre, half = toEnd, radius = radius, Reach = radius + toEnd.Length() };

    public static Shape Box(Vector3 centre, Vector3 half, Quaternion rotation) =>
        new() { Centre = centre, half = half, rotation = rotation, isBox = true, Reach = half.Length() };

    /// <summary>The length below which a move cannot carry anything past this shape.</summary>
    public readonly float Thickness => isBox ? MathF.Min(half.X, MathF.Min(half.Y, half.Z)) : radius;

    /// <summary>Whether two shapes overlap when the second one's centre lies so far from the first one's.</summary>
    public static bool Touch(in Shape a, in Shape b, Vector3 way)
    {
        float reach = a.Reach + b.Reach;
        if (way.LengthSquared() > reach * reach) return false;
        if (a.isBox && b.isBox) return BoxesTouch(a, b, way);
        if (a.isBox) return BoxDistance(a, way - b.half, way + b.half) <= b.radius;
        if (b.isBox) return BoxDistance(b, -way - a.half, -way + a.half) <= a.radius;
        float limit = a.radius + b.radius;
        return LineDistanceSquared(a.half, way, b.half) <= limit * limit;
    }

    /// <summary>How far along a ray its first point on the shape lies, or null. From inside it is 0.</summary>
    public readonly float? Hit(Vector3 origin, Vector3 direction, float length)
    {
        var from = origin - Centre;
        float nearest = -Vector3.Dot(from, direction);
        if (nearest < -Reach || nearest > length + Reach || (from + direction * nearest).LengthSquared() > Reach * Reach) return null;
        if (isBox)
        {
            var back = Quaternion.Conjugate(rotation);
            return HitBox(Vector3.Transform(from, back), Vector3.Transform(direction, back), length);
        }
        // Walks as far as the free space reaches: exact enough for a finger on a figure.
        for (float at = 0, steps = 0; at <= length && steps < 64; steps++)
        {
            var point = from + direction * at;
            float free = Vector3.Distance(point, half * Along(point, half)) - radius;
            if (free < 0.001f) return at;
            at += free;
        }
        return null;
    }

    private readonly float? HitBox(Vector3 from, Vector3 direction, float length)
    {
        float enter = 0, leave = length;
        for (int i = 0; i < 3; i++)
        {
            if (MathF.Abs(direction[i]) < 1e-9f)
            {
                if (MathF.Abs(from[i]) > half[i]) return null;
                continue;
            }
            float a = (-half[i] - from[i]) / direction[i], b = (half[i] - from[i]) / direction[i];
            enter = MathF.Max(enter, MathF.Min(a, b));
            leave = MathF.Min(leave, MathF.Max(a, b));
        }
        return enter <= leave ? enter : null;
    }

    /// <summary>Where on the line from -half (-1) to half (1) a point has its nearest.</summary>
    private static float Along(Vector3 point, Vector3 half)
    {
        float length = half.LengthSquared();
        return length < 1e-12f ? 0 : Math.Clamp(Vector3.Dot(point, half) / length, -1, 1);
    }

    /// <summary>Between the lines from -a to a and from way - b to way + b.</summary>
    private static float LineDistanceSquared(Vector3 a, Vector3 way, Vector3 b)
    {
        float aa = a.LengthSquared(), bb = b.LengthSquared(), ab = Vector3.Dot(a, b);
        float spread = aa * bb - ab * ab;
        float s = spread > 1e-9f ? Math.Clamp((Vector3.Dot(a, way) * bb - Vector3.Dot(b, way) * ab) / spread, -1, 1) : Along(way, a);
        float t = Along(a * s - way, b);
        s = Along(way + b * t, a);
        return Vector3.DistanceSquared(a * s, way + b * t);
    }

    /// <summary>From the box to the line between two points given from its centre.</summary>
    private static float BoxDistance(in Shape box, Vector3 start, Vector3 end)
    {
        var back = Quaternion.Conjugate(box.rotation);
        (start, end) = (Vector3.Transform(start, back), Vector3.Transform(end, back));
        if (start == end) return FromBox(start, box.half);
        // The distance along a line has a single low point.
        float low = 0, high = 1;
        for (int i = 0; i < 14; i++)
        {
            float a = low + (high - low) / 3, b = high - (high - low) / 3;
            if (FromBox(Vector3.Lerp(start, end, a), box.half) < FromBox(Vector3.Lerp(start, end, b), box.half)) high = b;
            else low = a;
        }
        return FromBox(Vector3.Lerp(start, end, (low + high) / 2), box.half);
    }

    private static float FromBox(Vector3 point, Vector3 half) => Vector3.Max(Vector3.Abs(point) - half, Vector3.Zero).Length();

    private static bool BoxesTouch(in Shape a, in Shape b, Vector3 way)
    {
        for (int i = 0; i < 3; i++)
        {
            if (Parts(a, b, way, Axis(a.rotation, i)) || Parts(a, b, way, Axis(b.rotation, i))) return false;
            for (int j = 0; j < 3; j++)
                if (Parts(a, b, way, Vector3.Cross(Axis(a.rotation, i), Axis(b.rotation, j)))) return false;
        }
        return true;
    }

    private static bool Parts(in Shape a, in Shape b, Vector3 way, Vector3 axis) =>
        axis.LengthSquared() > 1e-6f && MathF.Abs(Vector3.Dot(way, axis)) > Shadow(a, axis) + Shadow(b, axis);

    private static float Shadow(in Shape box, Vector3 axis)
    {
        var local = Vector3.Abs(Vector3.Transform(axis, Quaternion.Conjugate(box.rotation)));
        return Vector3.Dot(local, box.half);
    }

    private static Vector3 Axis(Quaternion rotation, int i)
    {
        var axis = Vector3.Zero;
        axis[i] = 1;
        return Vector3.Transform(axis, rotation);
    }
}
