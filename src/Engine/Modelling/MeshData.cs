using System.Numerics;

namespace Drumroad.Engine.Modelling;

public readonly record struct Colour(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour White = new(255, 255, 255), Clear = new(0, 0, 0, 0);

    public static Colour Rgb(int hex, byte alpha = 255) => new((byte)(hex >> 16), (byte)(hex >> 8), (byte)hex, alpha);

    public static Colour From(Vector3 rgb, float alpha = 1) => From(new Vector4(rgb, alpha));

    public static Colour From(Vector4 rgba)
    {
        var c = Vector4.Clamp(rgba, Vector4.Zero, Vector4.One) * 255;
        return new((byte)(c.X + .5f), (byte)(c.Y + .5f), (byte)(c.Z + .5f), (byte)(c.W + .5f));
    }

    public Vector4 ToVector() => new Vector4(R, G, B, A) / 255;
    public Colour Fade(float alpha) => this with { A = (byte)Math.Clamp(A * alpha, 0, 255) };
}

/// <summary>Up to two bones that move a point, and the share of the first (0–255).</summary>
public readonly record struct Skinning(byte First, byte Second, byte FirstShare);

/// <summary>Triangles ready to draw. Once made it does not change.</summary>
public sealed class MeshData
{
    public required Vector3[] Points { get; init; }
    public required Vector3[] Normals { get; init; }
    /// <summary>On solids the alpha is how much of the scene's light a point needs: at 0 it shines by itself.</summary>
    public required Colour[] Colours { get; init; }
    /// <summary>Clockwise as seen from outside, in the game's left-handed space.</summary>
    public required int[] Triangles { get; init; }
    /// <summary>Texture places, or null. Where x is negative the texture leaves the colour alone.</summary>
    public Vector2[]? Uvs { get; init; }
    /// <summary>Which bones move each point, or null for a stiff mesh.</summary>
    public Skinning[]? Skin { get; init; }

    public (Vector3 Low, Vector3 High) Bounds => bounds ??= Measure();
    private (Vector3, Vector3)? bounds;

    private (Vector3, Vector3) Measure()
    {
        if (Points.Length == 0) return default;
        Vector3 low = Points[0], high = Points[0];
        foreach (var p in Points) (low, high) = (Vector3.Min(low, p), Vector3.Max(high, p));
        return (low, high);
    }
}
