namespace Drumroad.Engine.Modelling;

/// <summary>Pieces built straight from triangles: what is thin, turned on a wheel or drawn along a line.</summary>
public static class Forms
{
    /// <summary>A flattened strand through the given points: hair, horns, straps, tails. Where its width is 0 it ends in a tip.</summary>
    /// <param name="widths">Half widths at the points.</param>
    /// <param name="flat">Thickness as a share of the width.</param>
    /// <param name="centre">The flat side turns away from here.</param>
    public static Solid Strand(
        Vector3[] path, float[] widths, float flat, Vector3 centre, int sides = 6, int steps = 6, float ridge = 0, float crease = Solid.Crease)
    {
        var points = new List<Vector3>();
        var rings = new List<int[]>();
        for (int s = 0; s <= steps; s++)
        {
            float t = (float)s / steps * (path.Length - 1);
            Vector3 at = Along(path, t), way = Vector3.Normalize(Along(path, t + .05f) - Along(path, t - .05f));
            float width = Along(widths, t);
            var outward = at - centre;
            outward -= way * Vector3.Dot(outward, way);
            if (outward.LengthSquared() > 1e-8f) outward = Vector3.Normalize(outward);
            else outward = Vector3.Normalize(Vector3.Cross(way, MathF.Abs(way.X) < .9f ? Vector3.UnitX : Vector3.UnitY));
            var across = Vector3.Cross(outward, way);
            var ring = new int[sides];
            if (width < 1e-4f)
            {
                Array.Fill(ring, points.Count);
                points.Add(at);
            }
            else for (int i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
                float up = sin * flat;
                if (ridge > 0 && sin > .9f) up *= 1 + ridge;
                ring[i] = points.Count;
                points.Add(at + (across * cos + outward * up) * width);
            }
            rings.Add(ring);
        }
        return Skin(points, rings, closed: false, crease);
    }

    /// <summary>
    /// Turns a profile of radii and heights about the y axis, from the bottom up.
    /// Where it ends off the axis it is capped, unless it closes into a ring.
    /// </summary>
    public static Solid Lathe(Vector2[] profile, int sides = 20, bool ring = false, float depth = 1, float crease = Solid.Crease)
    {
        var points = new List<Vector3>();
        var rings = new List<int[]>();
        foreach (var p in profile)
        {
            var level = new int[sides];
            if (p.X < 1e-4f)
            {
                Array.Fill(level, points.Count);
                points.Add(new(0, p.Y, 0));
            }
            else for (int i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
                level[i] = points.Count;
                points.Add(new(cos * p.X, p.Y, -sin * p.X * depth));
            }
            rings.Add(level);
        }
        return Skin(points, rings, ring, crease);
    }

    /// <summary>Half a ball, its flat side on the ground.</summary>
    public static Solid Dome(float radius, float height, int sides = 16, float depth = 1)
    {
        var arc = Enumerable.Range(0, 6).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 10) * radius, MathF.Sin(i * MathF.PI / 10) * height));
        return Lathe([.. arc], sides, depth: depth);
    }

    /// <summary>An open tube that widens or narrows upward: cuffs, hoops, brims.</summary>
    public static Solid Tube(float radius, float upperRadius, float height, float thickness, int sides = 14, float depth = 1)
    {
        Vector2[] outside = [new(radius, 0), new((radius + upperRadius) / 2, height / 2), new(upperRadius, height)];
        return Lathe([new(radius - thickness, 0), .. outside, new(upperRadius - thickness, height)], sides, ring: true, depth);
    }

    /// <summary>
    /// Stacks copies of a flat outline, clockwise in x and y, along z, from the front back: each level gives its size and place.
    /// A size of 0 makes a point.
    /// </summary>
    public static Solid Loft(Vector2[] outline, params (float Size, float Z)[] levels)
    {
        var points = new List<Vector3>();
        var rings = new List<int[]>();
        foreach (var (size, z) in levels)
        {
            var ring = new int[outline.Length];
            if (size < 1e-4f)
            {
                Array.Fill(ring, points.Count);
                points.Add(new(0, 0, z));
            }
            else for (int i = 0; i < ring.Length; i++)
            {
                ring[i] = points.Count;
                points.Add(new(outline[i] * size, z));
            }
            rings.Add(ring);
        }
        return Skin(points, rings, closed: false);
    }

    /// <summary>A flat hoop in the shape of an outline: the rim of a lens, the edge of a shield.</summary>
    public static Solid Rim(Vector2[] outline, float width, float thickness)
    {
        float reach = outline.Max(p => p.Length()), inner = 1 - width / reach;
        var rings = new List<int[]>();
        var points = new List<Vector3>();
        foreach (var (size, z) in new[] { (1f, thickness / 2), (1f, -thickness / 2), (inner, -thickness / 2), (inner, thickness / 2) })
        {
            rings.Add([.. Enumerable.Range(points.Count, outline.Length)]);
            points.AddRange(outline.Select(p => new Vector3(p * size, z)));
        }
        return Skin(points, rings, closed: true);
    }

    /// <summary>The outline of a star, for <see cref="Loft"/>.</summary>
    public static Vector2[] Star(int points, float radius, float inner)
    {
        return [.. Enumerable.Range(0, points * 2).Select(Corner)];

        Vector2 Corner(int i) => new Vector2(MathF.Sin(i * MathF.PI / points), MathF.Cos(i * MathF.PI / points)) * (i % 2 == 0 ? radius : inner);
    }

    /// <summary>A blade with two edges along x, its tip up. The widths are half widths at even steps.</summary>
    public static Solid Blade(float length, float thickness, params float[] widths) =>
        Lathe([.. widths.Select((w, i) => new Vector2(w, length * i / (widths.Length - 1)))], 4, depth: thickness, crease: -1);

    /// <summary>A sheet of cloth or metal: the rule places u across and v down (0 to 1), the thickness makes it solid.</summary>
    public static Solid Sheet(int columns, int rows, float thickness, Func<float, float, Vector3> rule)
    {
        var points = new List<Vector3>();
        int Row(int y) => y * (columns + 1);
        var flat = new Vector3[(columns + 1) * (rows + 1)];
        for (int y = 0; y <= rows; y++) for (int x = 0; x <= columns; x++) flat[Row(y) + x] = rule((float)x / columns, (float)y / rows);
        for (int side = 1; side >= -1; side -= 2)
            for (int y = 0; y <= rows; y++) for (int x = 0; x <= columns; x++)
            {
                Vector3 across = flat[Row(y) + Math.Min(x + 1, columns)] - flat[Row(y) + Math.Max(x - 1, 0)],
                    down = flat[Row(Math.Min(y + 1, rows)) + x] - flat[Row(Math.Max(y - 1, 0)) + x];
                var n = Vector3.Cross(across, down);
                n = n.LengthSquared() > 1e-14f ? Vector3.Normalize(n) : Vector3.Zero;
                points.Add(flat[Row(y) + x] + n * (thickness / 2 * side));
            }
        var triangles = new List<int>();
        int back = flat.Length;
        void Quad(int a, int b, int c, int d) => triangles.AddRange([a, b, c, a, c, d]);
        for (int y = 0; y < rows; y++) for (int x = 0; x < columns; x++)
        {
            int a = Row(y) + x, b = a + 1, c = Row(y + 1) + x + 1, d = c - 1;
            Quad(a, b, c, d);
            Quad(back + a, back + d, back + c, back + b);
        }
        for (int x = 0; x < columns; x++)
        {
            Quad(x + 1, x, back + x, back + x + 1);
            int end = Row(rows) + x;
            Quad(end, end + 1, back + end + 1, back + end);
        }
        for (int y = 0; y < rows; y++)
        {
            int a = Row(y), b = Row(y + 1);
            Quad(a, b, back + b, back + a);
            (a, b) = (a + columns, b + columns);
            Quad(b, a, back + a, back + b);
        }
        return Solid.Smooth([.. points], [.. triangles]);
    }

    /// <summary>A smooth way through the points; t counts them.</summary>
    public static Vector3 Along(Vector3[] path, float t)
    {
        int last = path.Length - 1, i = Math.Clamp((int)MathF.Floor(t), 0, last - 1);
        float f = t - i;
        Vector3 a = path[i], b = path[i + 1], before = i > 0 ? path[i - 1] : a * 2 - b, after = i + 1 < last ? path[i + 2] : b * 2 - a;
        return .5f * (2 * a + (b - before) * f + (2 * before - 5 * a + 4 * b - after) * f * f + (3 * a - before - 3 * b + after) * f * f * f);
    }

    private static float Along(float[] values, float t)
    {
        int last = values.Length - 1, i = Math.Clamp((int)t, 0, last - 1);
        float f = t - i, a = values[i], b = values[i + 1], before = i > 0 ? values[i - 1] : a * 2 - b, after = i + 1 < last ? values[i + 2] : b * 2 - a;
        return MathF.Max(0, .5f * (2 * a + (b - before) * f + (2 * before - 5 * a + 4 * b - after) * f * f + (3 * a - before - 3 * b + after) * f * f * f));
    }

    private static Solid Skin(List<Vector3> points, List<int[]> rings, bool closed, float crease = Solid.Crease)
    {
        var triangles = new List<int>();
        void Face(int a, int b, int c)
        {
            if (a != b && b != c && c != a) triangles.AddRange([a, c, b]);
        }
        int sides = rings[0].Length, levels = closed ? rings.Count : rings.Count - 1;
        for (int r = 0; r < levels; r++)
        {
            int[] low = rings[r], high = rings[(r + 1) % rings.Count];
            for (int i = 0; i < sides; i++)
            {
                int j = (i + 1) % sides;
                Face(low[i], high[i], high[j]);
                Face(low[i], high[j], low[j]);
            }
        }
        if (!closed)
            for (int i = 1; i < sides - 1; i++)
            {
                Face(rings[0][0], rings[0][i], rings[0][i + 1]);
                Face(rings[^1][0], rings[^1][i + 1], rings[^1][i]);
            }
        return Solid.Smooth([.. points], [.. triangles], crease);
    }
}
