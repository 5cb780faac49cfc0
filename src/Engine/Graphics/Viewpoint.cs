namespace Drumroad.Engine.Graphics;

/// <summary>What one drawing pass looks through.</summary>
internal readonly struct Viewpoint
{
    private readonly Vector4 left, right, bottom, top, far;

    public Viewpoint(Matrix4x4 view, Matrix4x4 projection)
    {
        Matrix4x4.Invert(view, out var pose);
        Eye = pose.Translation;
        Right = Vector3.TransformNormal(Vector3.UnitX, pose);
        Up = Vector3.TransformNormal(Vector3.UnitY, pose);
        Forward = Vector3.TransformNormal(Vector3.UnitZ, pose);
        var m = view * projection;
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        (left, right, bottom, top, far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y), Plane(w - z));
        // The card's depth runs from -1 to 1, the game's from 0 to 1.
        Matrix = m * new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);
    }

    public Matrix4x4 Matrix { get; }
    public Vector3 Eye { get; }
    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Forward { get; }
    /// <summary>Where fog begins, and where there is nothing else.</summary>
    public Vector2 Fog { get; init; }

    /// <summary>Whether a ball may be in view. What lies before the near plane counts, so that it can still cast a shadow.</summary>
    public bool Sees(Vector3 centre, float radius)
    {
        var p = new Vector4(centre, 1);
        return Inside(left) && Inside(right) && Inside(bottom) && Inside(top) && Inside(far);

        bool Inside(Vector4 plane) => Vector4.Dot(plane, p) > -radius;
    }

    private static Vector4 Plane(Vector4 p) => p / new Vector3(p.X, p.Y, p.Z).Length();
}
