using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Physics;

/// <summary>A shape that meets others. It follows its object's pose and scale; its layer is its object's. Without size it meets nothing.</summary>
public abstract class Collider : Component
{
    /// <summary>The shape's middle in local space.</summary>
    public Vector3 Offset { get; set; }
    /// <summary>The shape's middle in the world.</summary>
    public Vector3 Centre => Object.ToWorld(Offset);

    /// <summary>New at every showing, so that whoever is inside then counts as entering.</summary>
    internal int Showing { get; private set; }
    /// <summary>Where the last pass found it, unless it has been shown since.</summary>
    internal Vector3? Before { get; set; }

    internal abstract Shape Measure();

    protected override void Enabled()
    {
        Before = null;
        Showing = World.Triggers.Add(this);
    }

    protected override void Disabled() => World.Triggers.Remove(this);

    /// <summary>The lengths of the object's axes in the world.</summary>
    private protected static Vector3 Scale(in Matrix4x4 m) =>
        new(new Vector3(m.M11, m.M12, m.M13).Length(), new Vector3(m.M21, m.M22, m.M23).Length(), new Vector3(m.M31, m.M32, m.M33).Length());
}

public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    internal override Shape Measure()
    {
        var scale = Scale(Object.Matrix);
        return Shape.Round(Centre, Vector3.Zero, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}

public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
    /// <summary>From end to end, the round caps included.</summary>
    public float Height { get; set; } = 2;
    /// <summary>The local axis along which it stands: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set; } = 1;

    internal override Shape Measure()
    {
        var scale = Scale(Object.Matrix);
        float radius = Radius * MathF.Max(scale[(Axis + 1) % 3], scale[(Axis + 2) % 3]);
        var along = Vector3.Zero;
        along[Axis] = MathF.Max(0, Height * scale[Axis] / 2 - radius);
        return Shape.Round(Centre, Vector3.Transform(along, Object.Rotation), radius);
    }
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    internal override Shape Measure() => Shape.Box(Centre, Size * Scale(Object.Matrix) / 2, Object.Rotation);
}
