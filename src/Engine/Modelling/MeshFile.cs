/*
 * Packs a MeshData into one byte array and unpacks it again; MeshCache hands both directions to
 * BuildCache. Write puts down counts and flags, then the low corner and step of the bounds, then
 * one block for each kind of data, and Read walks through the same blocks. Nothing marks where a
 * block begins, so order, widths and conditions must match in both methods.
 */
using System.Runtime.InteropServices;

namespace Drumroad.Engine.Modelling;

/// <summary>Meshes as bytes: places in 16 bits an axis within the bounds, normals in 8.</summary>
internal static class MeshFile
{
    /// <summary>
    /// Stored in the header as an int, so a bit must keep its meaning for as long as bytes written
    /// with it are read.
    /// </summary>
    [Flags]
    private enum Has { Nothing, Uvs = 1, Skin = 2 }

    public static byte[] Write(MeshData mesh)
    {
        var (low, high) = mesh.Bounds;
        // One step is 1/65535 of the box on each axis: a width of 65.535 gives steps of .001. The
        // floor keeps a flat axis from dividing zero by zero; its points are stored as 0 and come
        // back as low.
        var step = Vector3.Max((high - low) / ushort.MaxValue, new(1e-9f));
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(mesh.Points.Length);
        writer.Write(mesh.Triangles.Length);
        writer.Write((int)((mesh.Uvs is null ? Has.Nothing : Has.Uvs) | (mesh.Skin is null ? Has.Nothing : Has.Skin)));
        foreach (var v in (Vector3[])[low, step]) { writer.Write(v.X); writer.Write(v.Y); writer.Write(v.Z); }
        foreach (var p in mesh.Points)
        {
            var q = (p - low) / step;
            // The cast cuts off the fraction, so the added half rounds to the nearest step.
            writer.Write((ushort)(q.X + .5f)); writer.Write((ushort)(q.Y + .5f)); writer.Write((ushort)(q.Z + .5f));
        }
        foreach (var n in mesh.Normals)
        {
            writer.Write((sbyte)MathF.Round(n.X * 127));
            writer.Write((sbyte)MathF.Round(n.Y * 127));
            writer.Write((sbyte)MathF.Round(n.Z * 127));
        }
        writer.Write(MemoryMarshal.AsBytes<Colour>(mesh.Colours));
        if (mesh.Uvs is not null) writer.Write(MemoryMarshal.AsBytes<Vector2>(mesh.Uvs));
        if (mesh.Skin is not null) writer.Write(MemoryMarshal.AsBytes<Skinning>(mesh.Skin));
        // Indices stay below the number of points, so up to 65535 points they fit in 16 bits. Read
        // repeats this test on the stored count to know the width.
        if (mesh.Points.Length <= ushort.MaxValue) foreach (int i in mesh.Triangles) writer.Write((ushort)i);
        else writer.Write(MemoryMarshal.AsBytes<int>(mesh.Triangles));
        return stream.ToArray();
    }

    public static MeshData Read(byte[] bytes)
    {
        int at = 0;
        // Gives the next values as a view into the bytes and moves on, so calls must follow the
        // order of Write. Input that ends too early throws in AsSpan.
        ReadOnlySpan<T> Next<T>(int count) where T : unmanaged
        {
            var part = MemoryMarshal.Cast<byte, T>(bytes.AsSpan(at, count * Marshal.SizeOf<T>()));
            at += count * Marshal.SizeOf<T>();
            return part;
        }
        int points = Next<int>(1)[0], corners = Next<int>(1)[0];
        var has = (Has)Next<int>(1)[0];
        var box = Next<Vector3>(2);
        var (low, step) = (box[0], box[1]);

        var places = new Vector3[points];
        var packed = Next<ushort>(points * 3);
        for (int i = 0; i < points; i++) places[i] = low + new Vector3(packed[i * 3], packed[i * 3 + 1], packed[i * 3 + 2]) * step;
        var normals = new Vector3[points];
        var small = Next<sbyte>(points * 3);
        // Rounding changed the length: (.6, .8, 0) was stored as (76, 102, 0). Normalizing mends
        // that and divides out the 127 as well.
        for (int i = 0; i < points; i++) normals[i] = Vector3.Normalize(new(small[i * 3], small[i * 3 + 1], small[i * 3 + 2]));
        var colours = Next<Colour>(points).ToArray();
        var uvs = has.HasFlag(Has.Uvs) ? Next<Vector2>(points).ToArray() : null;
        var skin = has.HasFlag(Has.Skin) ? Next<Skinning>(points).ToArray() : null;
        var triangles = new int[corners];
        if (points <= ushort.MaxValue)
        {
            var narrow = Next<ushort>(corners);
            for (int i = 0; i < corners; i++) triangles[i] = narrow[i];
        }
        else Next<int>(corners).CopyTo(triangles);
        return new() { Points = places, Normals = normals, Colours = colours, Uvs = uvs, Skin = skin, Triangles = triangles };
    }
}
