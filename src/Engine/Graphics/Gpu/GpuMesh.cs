using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Drumroad.Engine.Modelling;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A mesh on the graphics card. It goes up when first drawn and is freed after its data is forgotten.</summary>
internal sealed unsafe class GpuMesh
{
    private const int SignedByte = 5120, Float = 5126;
    private static readonly ConditionalWeakTable<MeshData, GpuMesh> known = [];

    private readonly uint array, vertices, elements;
    private readonly int indices;

    private GpuMesh(MeshData mesh)
    {
        var packed = Pack(mesh);
        indices = mesh.Triangles.Length;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* v = packed) vertices = Rlgl.LoadVertexBuffer(v, packed.Length * sizeof(Vertex), false);
        Attribute(0, 3, Float, false, 0);
        Attribute(1, 4, SignedByte, true, 12);
        Attribute(2, 4, SignedByte, true, 16);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        Attribute(4, 2, Float, false, 24);
        Attribute(5, 4, Rlgl.UNSIGNED_BYTE, false, 32);
        fixed (int* t = mesh.Triangles) elements = Rlgl.LoadVertexBufferElement(t, indices * sizeof(int), false);
        Rlgl.DisableVertexArray();
    }

    ~GpuMesh()
    {
        var (a, v, e) = (array, vertices, elements);
        Waste.Add(() =>
        {
            Rlgl.UnloadVertexArray(a);
            Rlgl.UnloadVertexBuffer(v);
            Rlgl.UnloadVertexBuffer(e);
        });
    }

    public static GpuMesh Of(MeshData mesh) => known.GetValue(mesh, static m => new(m));

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Gl.DrawTriangles(indices);
    }

    private static void Attribute(uint index, int size, int type, bool normalised, int offset)
    {
        Rlgl.EnableVertexAttribute(index);
        Rlgl.SetVertexAttribute(index, size, type, normalised, sizeof(Vertex), offset);
    }

    private static Vertex[] Pack(MeshData mesh)
    {
        var hull = HullNormals(mesh);
        var packed = new Vertex[mesh.Points.Length];
        for (int i = 0; i < packed.Length; i++)
        {
            var skin = mesh.Skin?[i] ?? new(0, 0, 255);
            packed[i] = new(mesh.Points[i], Pack(mesh.Normals[i]), Pack(hull[i]), mesh.Colours[i], mesh.Uvs?[i] ?? -Vector2.One, skin.First, skin.Second, skin.FirstShare, 0);
        }
        return packed;
    }

    /// <summary>Normals shared by all points of one place, so that an outline holds together at hard edges.</summary>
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
    private readonly record struct Vertex(Vector3 Place, int Normal, int Hull, Colour Colour, Vector2 Uv, byte FirstBone, byte SecondBone, byte Share, byte Rest);
}
