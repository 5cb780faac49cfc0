using System.Runtime.InteropServices;
using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics.Effects;

/// <summary>Collects the four-cornered pieces of all effects that a camera sees, and sends them to the card at once.</summary>
internal sealed class EffectBatch
{
    private const int FirstSize = 4096;
    /// <summary>How much glowing things cover, so that they keep their colour before a bright ground.</summary>
    public const float GlowCover = 0.4f;

    private readonly VertexArray<Corner> vertices = new(VertexInput.Floats(3, 0), VertexInput.Floats(2, 12), VertexInput.Colour(20));
    private Corner[] corners = new Corner[FirstSize * 4];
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
        vertices.Send(corners.AsSpan(0, Count * 4));
    }

    public void Draw(int first, int count) => vertices.DrawOrdered(first * 6, count * 6);

    private void Grow()
    {
        room = corners.Length / 4;
        var order = new int[room * 6];
        ReadOnlySpan<int> piece = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < order.Length; i++) order[i] = i / 6 * 4 + piece[i % 6];
        vertices.SendOrder(order);
    }

    /// <summary>Colour times alpha. The less alpha is left, the more the card adds light in place of covering.</summary>
    private static uint Premultiply(Colour c, bool glows) =>
        (uint)(c.R * c.A / 255) | (uint)(c.G * c.A / 255) << 8 | (uint)(c.B * c.A / 255) << 16 | (uint)(glows ? c.A * GlowCover : c.A) << 24;

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private readonly record struct Corner(Vector3 Place, Vector2 Uv, uint Colour);
}
