using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Effects;

/// <summary>Meshes of light: thin see-through sheets whose colours fade from point to point.</summary>
public static class Sheen
{
    private static readonly Dictionary<(float, int), Material> materials = [];

    /// <summary>The shared material of such sheets.</summary>
    /// <param name="cover">0 only adds light, 1 covers what lies behind. On the bright road little shows that does not cover.</param>
    /// <param name="order">Higher shows before what is lower, where they lie in each other.</param>
    public static Material Material(float cover = 0.75f, int order = 0)
    {
        if (materials.TryGetValue((cover, order), out var known)) return known;
        return materials[(cover, order)] = new()
        {
            Shade = Shade.Glow, Cover = cover, Order = order, HasOutline = false, CastsShadow = false, IsTwoSided = true,
        };
    }

    /// <summary>A sheet by a rule that gives the place and colour for u across and v along, both from 0 to 1.</summary>
    public static MeshData Sheet(int columns, int rows, Func<float, float, (Vector3, Colour)> rule)
    {
        var points = new Vector3[(columns + 1) * (rows + 1)];
        var colours = new Colour[points.Length];
        var triangles = new int[columns * rows * 6];
        int t = 0;
        for (int y = 0; y <= rows; y++)
            for (int x = 0; x <= columns; x++)
            {
                int i = y * (columns + 1) + x;
                (points[i], colours[i]) = rule((float)x / columns, (float)y / rows);
                if (x == columns || y == rows) continue;
                foreach (int corner in (ReadOnlySpan<int>)[i, i + columns + 1, i + columns + 2, i, i + columns + 2, i + 1]) triangles[t++] = corner;
            }
        return new()
        {
            Points = points, Normals = [.. points.Select(_ => Vector3.UnitY)], Colours = colours, Triangles = triangles,
            Uvs = [.. Enumerable.Range(0, points.Length).Select(i => new Vector2(i % (columns + 1) / (float)columns, i / (columns + 1) / (float)rows))],
        };
    }

    /// <summary>A sickle of light in x and z, its back towards z: what a blade leaves in the air.</summary>
    /// <param name="arc">Degrees from tip to tip.</param>
    /// <param name="bow">How far its middle stands above its tips.</param>
    public static MeshData Sickle(float radius, float width, float arc, Ramp colours, float bow = 0) => Sheet(24, colours.Steps, (u, v) =>
    {
        float along = u * 2 - 1, full = MathF.Sqrt(MathF.Max(0, 1 - along * along));
        var (sin, cos) = MathF.SinCos(along * arc / 2 * Maths.Degrees);
        float r = radius - width * full * (1 - v);
        return (new(sin * r, bow * full, cos * r - radius * 0.6f), colours.At(v, MathF.Min(1, full * 2.2f)));
    });

    /// <summary>A ring of radius 1 in x and z, coloured from its inner to its outer edge.</summary>
    /// <param name="size">The radius that it will grow to: it bends so that it then lies on the drum.</param>
    public static MeshData Ring(float inner, float size, Ramp colours, int sides = 36) => Sheet(sides, colours.Steps, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(u * MathF.Tau);
        float r = inner + (1 - inner) * v;
        return (new(sin * r, -size * cos * cos * r * r / (2 * Ground.Radius), cos * r), colours.At(v));
    });

    /// <summary>A tube around z that may open or close, coloured from its start to its end.</summary>
    public static MeshData Tube(float length, Ramp colours, int sides, params float[] radii) =>
        Sheet(sides, Math.Max(colours.Steps, radii.Length * 2), (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            float at = v * (radii.Length - 1);
            int i = Math.Min((int)at, radii.Length - 2);
            float r = radii[i] + (radii[i + 1] - radii[i]) * (at - i);
            return (new(sin * r, cos * r, v * length), colours.At(v));
        });
}
