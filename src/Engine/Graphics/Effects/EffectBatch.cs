using System.Numerics;
using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics.Gpu;
using Drumroad.Engine.Modelling;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Effects;

/// <summary>Collects the four-cornered pieces of all effects that a camera sees, and sends them to the card at once.</summary>
internal sealed unsafe class EffectBatch
{
    private const int Float = 5126, FirstSize = 4096;
    /// <summary>How much glowing things cover, so that they keep their colour before a bright ground.</summary>
    public const float GlowCover = 0.4f;

    private Corner[] corners = new Corner[FirstSize * 4];
    private uint array, vertices, elements;
    private int room;

    /// <summary>How many pieces there are.</summary>
    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <summary>Adds a piece from its corners in order around it. A glowing one only adds light.</summary>
    public void Add(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector4 area, Colour start, Colour end, bool glows)
    {
        if (Count * 4 == corners.Length) Array.Resize(ref corners, corners.Length * 2);
        int i = Count++ * 4;
        uint s = Premultiply(start, glows), e = Premultiply(end, glows);
        corners[i] = new(a, new(area.X, area.W), s);
        corners[i + 1] = new(b, new(area.X, area.Y), e);
        corners[i + 2] = new(c, new(area.Z, area.Y), e);
        corners[i + 3] = new(d, new(area.Z, area.W), s);
    }

    /// <summary>Adds an upright or turned piece that faces the camera.</summary>
    public void Add(Vector3 centre, Vector3 right, Vector3 up, Vector4 area, Colour colour, bool glows) =>
        Add(centre - right - up, centre - right + up, centre + right + up, centre + right - up, area, colour, colour, glows);

    public void Send()
    {
        if (Count == 0) return;
        if (Count > room) Grow();
        fixed (Corner* c = corners) Rlgl.UpdateVertexBuffer(vertices, c, Count * 4 * sizeof(Corner), 0);
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        Gl.DrawTriangles(count * 6, first * 6);
    }

    private void Grow()
    {
        if (array != 0)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(vertices);
            Rlgl.UnloadVertexBuffer(elements);
        }
        room = corners.Length / 4;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        vertices = Rlgl.LoadVertexBuffer(null, corners.Length * sizeof(Corner), true);
        Attribute(0, 3, Float, false, 0);
        Attribute(1, 2, Float, false, 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, true, 20);
        var order = new int[room * 6];
        ReadOnlySpan<int> piece = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < order.Length; i++) order[i] = i / 6 * 4 + piece[i % 6];
        fixed (int* o = order) elements = Rlgl.LoadVertexBufferElement(o, order.Length * sizeof(int), false);
        Rlgl.DisableVertexArray();
    }

    private static void Attribute(uint index, int size, int type, bool normalised, int offset)
    {
        Rlgl.EnableVertexAttribute(index);
        Rlgl.SetVertexAttribute(index, size, type, normalised, sizeof(Corner), offset);
    }

    /// <summary>Colour times alpha. The less alpha is left, the more the card adds light in place of covering.</summary>
    private static uint Premultiply(Colour c, bool glows) =>
        (uint)(c.R * c.A / 255) | (uint)(c.G * c.A / 255) << 8 | (uint)(c.B * c.A / 255) << 16 | (uint)(glows ? c.A * GlowCover : c.A) << 24;

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private readonly record struct Corner(Vector3 Place, Vector2 Uv, uint Colour);
}
