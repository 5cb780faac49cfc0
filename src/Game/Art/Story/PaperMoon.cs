/*
 * Builds the disc with radius 1 and lets the object's scale set its size, so callers can stretch
 * it afterwards. Each Make paints a new texture and builds a new mesh.
 */
using Drumroad.Game.Art.World;
using SkiaSharp;

namespace Drumroad.Game.Art.Story;

/// <summary>The yawning Moon as a flat disc that faces z, for scenes that speak of it: behind a window, or afloat on the pond.</summary>
internal static class PaperMoon
{
    private const int Sides = 40, Pixels = 256;

    public static SceneObject Make(SceneObject parent, Vector3 place, float radius)
    {
        var moon = new SceneObject("moon", parent) { LocalPosition = place, LocalScale = new(radius) };
        var paper = new Material { Shade = Shade.Flat, HasOutline = false, CastsShadow = false, IsTwoSided = true, Texture = Paint() };
        moon.Add(new MeshRenderer { Mesh = Disc(), Material = paper });
        return moon;
    }

    private static MeshData Disc()
    {
        Vector3[] points = [.. Enumerable.Range(0, Sides).Select(i => MathF.SinCos(i * MathF.Tau / Sides)).Select(at => new Vector3(at.Cos, at.Sin, 0))];
        return new()
        {
            Points = points,
            Normals = [.. points.Select(_ => Vector3.UnitZ)],
            Colours = [.. points.Select(_ => Colour.White)],
            Uvs = [.. points.Select(p => new Vector2(1 - p.X, 1 - p.Y) / 2)],
            Triangles = [.. Enumerable.Range(1, Sides - 2).SelectMany(i => (int[])[0, i, i + 1])],
        };
    }

    private static Texture Paint()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Pixels, Pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        // The moon fills the bitmap to its edges, as the disc's texture coordinates also reach
        // from 0 to 1.
        SkyPainter.Moon(canvas, Pixels / 2f, Pixels / 2f, Pixels / 2f);
        return Texture.From(bitmap);
    }
}
