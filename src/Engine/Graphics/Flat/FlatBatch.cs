using System.Runtime.InteropServices;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A corner in pixels from the top left, its place on the page from 0 to 1, and a colour not yet multiplied by its alpha.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct FlatVertex(Vector2 Place, Vector2 Uv, uint Colour);

/// <summary>Triangles in the order in which they are drawn, a run a page.</summary>
internal sealed class FlatBatch
{
    internal readonly record struct Run(Page Page, int Start, int Count);

    private readonly List<FlatVertex> vertices = [];

    public List<Run> Runs { get; } = [];
    public ReadOnlySpan<FlatVertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    public void Clear()
    {
        vertices.Clear();
        Runs.Clear();
    }

    public void AddFan(Page page, ReadOnlySpan<(Vector2 Place, Vector2 Uv)> corners, uint colour)
    {
        if (corners.Length < 3) return;
        if (Runs.Count == 0 || Runs[^1].Page != page) Runs.Add(new(page, vertices.Count, 0));
        var first = new FlatVertex(corners[0].Place, corners[0].Uv, colour);
        for (int i = 2; i < corners.Length; i++)
        {
            vertices.Add(first);
            vertices.Add(new(corners[i - 1].Place, corners[i - 1].Uv, colour));
            vertices.Add(new(corners[i].Place, corners[i].Uv, colour));
        }
        Runs[^1] = Runs[^1] with { Count = vertices.Count - Runs[^1].Start };
    }
}
