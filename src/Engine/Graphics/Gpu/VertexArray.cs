using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>One input of a vertex shader: how many numbers of which kind, and at which byte of the vertex.</summary>
internal readonly record struct VertexInput(int Count, VertexAttribPointerType Kind, bool IsShare, int Offset)
{
    public static VertexInput Floats(int count, int offset) => new(count, VertexAttribPointerType.Float, false, offset);
    /// <summary>Four bytes, read from 0 to 1.</summary>
    public static VertexInput Colour(int offset) => new(4, VertexAttribPointerType.UnsignedByte, true, offset);
    /// <summary>Four signed bytes, read from -1 to 1.</summary>
    public static VertexInput Direction(int offset) => new(4, VertexAttribPointerType.Byte, true, offset);
    /// <summary>Four bytes, read as they are.</summary>
    public static VertexInput Bytes(int offset) => new(4, VertexAttribPointerType.UnsignedByte, false, offset);
}

/// <summary>Vertices on the graphics card and, where they are shared, the order in which triangles take them.</summary>
internal sealed unsafe class VertexArray<T> : IDisposable where T : unmanaged
{
    private readonly uint array = Gl.Api.GenVertexArray(), vertices = Gl.Api.GenBuffer(), elements = Gl.Api.GenBuffer();

    /// <summary>The inputs stand in the order of their locations.</summary>
    public VertexArray(params ReadOnlySpan<VertexInput> inputs)
    {
        Gl.Api.BindVertexArray(array);
        Gl.Api.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        Gl.Api.BindBuffer(BufferTargetARB.ElementArrayBuffer, elements);
        uint location = 0;
        foreach (var input in inputs)
        {
            Gl.Api.EnableVertexAttribArray(location);
            Gl.Api.VertexAttribPointer(location++, input.Count, input.Kind, input.IsShare, (uint)sizeof(T), (void*)input.Offset);
        }
    }

    /// <summary>Replaces all vertices: for good, or for a frame.</summary>
    public void Send(ReadOnlySpan<T> all, bool stays = false)
    {
        Gl.Api.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        Gl.Api.BufferData(BufferTargetARB.ArrayBuffer, all, stays ? BufferUsageARB.StaticDraw : BufferUsageARB.StreamDraw);
    }

    public void SendOrder(ReadOnlySpan<int> indices)
    {
        Gl.Api.BindVertexArray(array);
        Gl.Api.BufferData(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }

    /// <summary>Draws triangles from a stretch of the vertices, three each.</summary>
    public void Draw(int first, int count)
    {
        Gl.Api.BindVertexArray(array);
        Gl.Api.DrawArrays(PrimitiveType.Triangles, first, (uint)count);
    }

    /// <summary>Draws triangles from a stretch of the order.</summary>
    public void DrawOrdered(int first, int count)
    {
        Gl.Api.BindVertexArray(array);
        Gl.Api.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)));
    }

    public void Dispose()
    {
        Gl.Api.DeleteVertexArray(array);
        Gl.Api.DeleteBuffer(vertices);
        Gl.Api.DeleteBuffer(elements);
    }
}
