/*
 * Stores the pose relative to the parent and works out the world matrix and rotation only when
 * they are read. A local setter calls MarkMoved, which flags the object and all below it; the next
 * read of a world value goes through Settle, which rebuilds from the parent's values and so
 * settles the parents first. World setters convert to local values and take the same path. Code
 * that writes the local fields directly has to call MarkMoved afterwards, as SetParent does
 * through Hang.
 */
namespace Drumroad.Engine.Scenes;

public sealed partial class SceneObject
{
    private Vector3 localPosition, localScale = Vector3.One;
    private Quaternion localRotation = Quaternion.Identity;
    private Matrix4x4 matrix;
    private Quaternion rotation;
    // Once an object counts as moved, all below it do too.
    private bool moved = true;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set { localPosition = value; MarkMoved(); }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { localRotation = value; MarkMoved(); }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { localScale = value; MarkMoved(); }
    }

    public Vector3 LocalEuler
    {
        get => Maths.ToEuler(localRotation);
        set => LocalRotation = Maths.Euler(value);
    }

    /// <summary>From local space to the world, for row vectors.</summary>
    public Matrix4x4 Matrix { get { Settle(); return matrix; } }

    public Vector3 Position
    {
        get { Settle(); return matrix.Translation; }
        // Under a parent at (10, 0, 0) with scale 2 and no rotation, a value of (14, 0, 0) is
        // stored as (2, 0, 0).
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get { Settle(); return rotation; }
        // World rotation is parent times local, so the parent's inverse goes on the left;
        // normalizing keeps rounding errors from growing.
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 Euler
    {
        get => Maths.ToEuler(Rotation);
        set => Rotation = Maths.Euler(value);
    }

    /// <summary>
    /// Multiplied axis by axis, without regard to rotations between the levels.
    /// </summary>
    public Vector3 WorldScale => Parent is null ? localScale : localScale * Parent.WorldScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    /// <summary>Setting it replaces the rotation by the shortest turn from the world's up.</summary>
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set { if (value.LengthSquared() > 1e-12f) Rotation = Maths.Between(Vector3.UnitY, value); }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);
    /// <summary>
    /// A matrix without an inverse, as with a scale of 0 on one axis, gives zero instead of NaN.
    /// </summary>
    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    /// <summary>Turns about the object's own axes, in degrees.</summary>
    public void Rotate(float x, float y, float z) => LocalRotation = Quaternion.Normalize(localRotation * Maths.Euler(x, y, z));

    /// <summary>Carries the object around a line through a point; a zero axis leaves it alone.</summary>
    public void RotateAround(Vector3 pivot, Vector3 axis, float degrees)
    {
        var turn = Maths.Turn(axis, degrees);
        // The turn stands on the left to act in world axes, after the object's own rotation. A
        // half turn about Y through (1, 0, 0) takes (3, 0, 0) to (-1, 0, 0).
        Place(pivot + Vector3.Transform(Position - pivot, turn), Quaternion.Normalize(turn * Rotation));
    }

    /// <summary>Faces a point; being on it changes nothing.</summary>
    public void LookAt(Vector3 point, Vector3? up = null)
    {
        if (Maths.LookRotation(point - Position, up ?? Vector3.UnitY) is { } turn) Rotation = turn;
    }

    private void MarkMoved()
    {
        // Stopping here is right only while nothing settled lies below a moved object; Settle
        // keeps that rule by settling the parent before it clears its own flag.
        if (moved) return;
        moved = true;
        for (int i = 0; i < children.Count; i++) children[i].MarkMoved();
    }

    private void Settle()
    {
        if (!moved) return;
        // With row vectors the left factor acts first: scale, then rotation, then the translation
        // set below.
        var local = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        local.Translation = localPosition;
        if (Parent is null) (matrix, rotation) = (local, localRotation);
        else (matrix, rotation) = (local * Parent.Matrix, Quaternion.Normalize(Parent.Rotation * localRotation));
        moved = false;
    }
}
