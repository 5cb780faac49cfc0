using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Drumroad.Engine.Modelling;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A mesh on the graphics card. It goes up when first drawn and is freed after its data is forgotten.</summary>
internal sealed class GpuMesh
{
    private static readonly ConditionalWeakTable<MeshData, GpuMesh> known = [];

    private readonly VertexArray<Vertex> vertices = new(
        VertexInput.Floats(3, 0), VertexInput.Direction(12), VertexInput.Direction(16),
        VertexInput.Colour(20), VertexInput.Floats(2, 24), VertexInput.Bytes(32));
    private readonly int indices;

    private GpuMesh(MeshData mesh, Vertex[] packed)
    {
        indices = mesh.Triangles.Length;
        vertices.Send(packed, stays: true);
        vertices.SendOrder(mesh.Triangles);
    }

    ~GpuMesh() => Waste.Add(vertices.Dispose);

    public static GpuMesh Of(MeshData mesh) => known.GetValue(mesh, static m => new(m, Pack(m)));

    public static bool IsSent(MeshData mesh) => known.TryGetValue(mesh, out _);

    /// <summary>Sends meshes that are new, packed side by side.</summary>
    public static void Send(MeshData[] meshes)
    {
        var packed = new Vertex[meshes.Length][];
        Parallel.For(0, meshes.Length, i => packed[i] = Pack(meshes[i]));
        for (int i = 0; i < meshes.Length; i++) known.Add(meshes[i], new(meshes[i], packed[i]));
    }

    public void Draw() => vertices.DrawOrdered(0, indices);

    // Long loops that run seldom: the runtime would stop in the middle of a frame to compile them better.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vertex[] Pack(MeshData mesh)
    {
        var hull = HullNormals(mesh);
        var packed = new Vertex[mesh.Points.Length];
        for (int i = 0; i < packed.Length; i++)
        {
            var skin = mesh.Skin?[i] ?? new(0, 0, 255);
            var uv = mesh.Uvs?[i] ?? -Vector2.One;
            packed[i] = new(mesh.Points[i], Pack(mesh.Normals[i]), Pack(hull[i]), mesh.Colours[i], uv, skin.First, skin.Second, skin.FirstShare, 0);
        }
        return packed;
    }

    /// <summary>Normals shared by all points of one place, so that an outline holds together at hard edges.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector3[] HullNormals(MeshData mesh)
    {
        var sums = new Dictionary<Vector3, Vector3>(mesh.Points.Length);
        for (int i = 0; i < mesh.Points.Length; i++) CollectionsMarshal.GetValueRefOrAddDefault(sums, mesh.Points[i], out _) += mesh.Normals[i];
        var normals = new Vector3[mesh.Points.Length];
        for (int i = 0; i < normals.Length; i++)
        {
            var sum = sums[mesh.Points[i]];
            normals[i] = sum.LengthSquared() > 0.01f ? Vector3.Normalize(sum) : mesh.Normals[i];
        }
        return normals;
    }

    private static int Pack(Vector3 normal)
    {
        var n = Vector3.Clamp(normal, -Vector3.One, Vector3.One) * 127;
        return (byte)(sbyte)n.X | (byte)(sbyte)n.Y << 8 | (byte)(sbyte)n.Z << 16;
    }

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private readonly record struct Vertex(
        Vector3 Place, int Normal, int Hull, Colour Colour, Vector2 Uv, byte FirstBone, byte SecondBone, byte Share, byte Rest);
}
