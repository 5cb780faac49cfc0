using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Draws a mesh where its object is, or bent by bones.</summary>
public sealed class MeshRenderer : Drawable
{
    public const int MostBones = 48;
    // A bent figure reaches beyond the box of its stiff mesh.
    private const float Reach = 1.4f;

    private Func<MeshData, MeshData>? finish;

    public MeshData? Mesh
    {
        get => field ??= Recipe is not null && MeshCache.GetUnlessFollowing(Recipe) is { } come ? finish?.Invoke(come) ?? come : null;
        set;
    }

    /// <summary>In place of a mesh that may come later than its scene (<see cref="MeshCache.Follow"/>). Nothing is drawn until then.</summary>
    public Recipe? Recipe { get; init; }
    public Material Material { get; set; } = new();
    /// <summary>The bones that the mesh's <see cref="MeshData.Skin"/> counts, at most <see cref="MostBones"/>, or null for a stiff mesh.</summary>
    public SceneObject[]? Bones { get; set; }
    /// <summary>From the mesh's space into each bone's, in the pose in which the mesh was made.</summary>
    public Matrix4x4[]? BindPoses { get; set; }

    /// <summary>The largest that it was ever drawn: the pixels across the ball that holds it.</summary>
    public float MostPixels { get; internal set; }

    /// <summary>Puts another mesh in the place of this one, now or when it has come.</summary>
    public void Rework(Func<MeshData, MeshData> change)
    {
        if (Mesh is { } present) Mesh = change(present);
        else finish = change;
    }

    /// <summary>The exact box that holds the mesh as it stands, along the axes of the world or others; slow, for framing a picture.</summary>
    public (Vector3 Low, Vector3 High) Measure(Quaternion axes)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        if (Mesh is null) return (low, high);
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(axes));
        var poses = IsSkinned ? Enumerable.Range(0, Bones!.Length).Select(i => Carry(i) * turn).ToArray() : [Object.Matrix * turn];
        for (int i = 0; i < Mesh.Points.Length; i++)
        {
            var skin = IsSkinned ? Mesh.Skin![i] : new(0, 0, 255);
            var byFirst = Vector3.Transform(Mesh.Points[i], poses[skin.First]);
            var bySecond = Vector3.Transform(Mesh.Points[i], poses[skin.Second]);
            var p = Vector3.Lerp(bySecond, byFirst, skin.FirstShare / 255f);
            (low, high) = (Vector3.Min(low, p), Vector3.Max(high, p));
        }
        return (low, high);
    }

    internal bool IsSkinned => Bones is not null && Mesh?.Skin is not null;

    /// <summary>The ball in the world that holds the mesh as it stands.</summary>
    internal (Vector3 Centre, float Radius) Ball()
    {
        var (low, high) = Mesh!.Bounds;
        var pose = IsSkinned ? Carry(0) : Object.Matrix;
        float scale = MathF.Sqrt(MathF.Max(pose.M11 * pose.M11 + pose.M12 * pose.M12 + pose.M13 * pose.M13,
            MathF.Max(pose.M21 * pose.M21 + pose.M22 * pose.M22 + pose.M23 * pose.M23, pose.M31 * pose.M31 + pose.M32 * pose.M32 + pose.M33 * pose.M33)));
        return (Vector3.Transform((low + high) / 2, pose), (high - low).Length() / 2 * scale * (IsSkinned ? Reach : 1));
    }

    /// <summary>Writes three rows a bone for the card and answers how many there are.</summary>
    internal int Pose(Span<Vector4> rows)
    {
        if (!IsSkinned)
        {
            Write(Object.Matrix, rows);
            return 3;
        }
        for (int i = 0; i < Bones!.Length; i++) Write(Carry(i), rows[(i * 3)..]);
        return Bones.Length * 3;
    }

    private Matrix4x4 Carry(int bone) => BindPoses is null ? Bones![bone].Matrix : BindPoses[bone] * Bones![bone].Matrix;

    private static void Write(in Matrix4x4 m, Span<Vector4> rows)
    {
        rows[0] = new(m.M11, m.M21, m.M31, m.M41);
        rows[1] = new(m.M12, m.M22, m.M32, m.M42);
        rows[2] = new(m.M13, m.M23, m.M33, m.M43);
    }
}
