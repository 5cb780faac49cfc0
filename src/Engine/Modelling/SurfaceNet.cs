/*
 * Turns clay, a distance function that is negative inside, into a triangle mesh. Cast samples it
 * on a grid, but only in blocks near the surface, and has Knot place one point in each cell whose
 * corners differ in sign. Grid edges that the surface crosses then join the knots of their four
 * cells into quads, so the knots must be complete first. Simplifier.Reduce and Solid.Smooth make
 * the final piece from these.
 */
namespace Drumroad.Engine.Modelling;

/// <summary>
/// Lays a net of quads over the surface of clay:
/// one knot in each cell that the surface crosses, drawn onto edges and corners so that they stay sharp.
/// </summary>
internal static class SurfaceNet
{
    private const int Block = 8;
    /// <summary>Distance functions of squeezed shapes overshoot by about this much.</summary>
    private const float Overshoot = 1.7f;

    public static Solid Cast(Clay clay, float cell, float tolerance)
    {
        var low = clay.Low - new Vector3(cell * 1.6f);
        var size = (clay.High - low) / cell + new Vector3(2);
        // Always adds a further block: clay 17 cells wide gives a size of 20.6, so 3 blocks, 24
        // cells and 25 nodes.
        int bx = (int)size.X / Block + 1, by = (int)size.Y / Block + 1, bz = (int)size.Z / Block + 1;
        int nx = bx * Block + 1, ny = by * Block + 1;
        var field = new float[nx * ny * (bz * Block + 1)];
        Array.Fill(field, float.MaxValue);
        int At(int x, int y, int z) => (z * ny + y) * nx + x;
        Vector3 Place(float x, float y, float z) => low + new Vector3(x, y, z) * cell;

        // Only blocks near the surface are looked at.
        float reach = cell * Block * .87f * Overshoot + cell;
        var blocks = new List<(int X, int Y, int Z)>();
        for (int z = 0; z < bz; z++) for (int y = 0; y < by; y++) for (int x = 0; x < bx; x++)
        {
            var (cx, cy, cz) = (x * Block, y * Block, z * Block);
            // A block's corner lies .87 of its side from the middle, about 7 cells; with the
            // overshoot and one cell to spare, reach is 12.8 cells.
            if (MathF.Abs(clay.At(Place(cx + Block / 2, cy + Block / 2, cz + Block / 2))) > reach) continue;
            blocks.Add((cx, cy, cz));
            for (int k = cz; k <= cz + Block; k++) for (int j = cy; j <= cy + Block; j++) for (int i = cx; i <= cx + Block; i++)
            {
                int at = At(i, j, k);
                // Neighbouring blocks share their border nodes; MaxValue marks those not yet
                // sampled, and nodes left so count as outside.
                if (field[at] == float.MaxValue) field[at] = clay.At(Place(i, j, k));
            }
        }

        var points = new List<Vector3>();
        var knots = new Dictionary<int, int>();
        Span<float> corner = stackalloc float[8];
        foreach (var (cx, cy, cz) in blocks)
            for (int z = cz; z < cz + Block; z++) for (int y = cy; y < cy + Block; y++) for (int x = cx; x < cx + Block; x++)
            {
                int inside = 0;
                for (int i = 0; i < 8; i++)
                {
                    corner[i] = field[At(x + (i & 1), y + (i >> 1 & 1), z + (i >> 2))];
                    if (corner[i] < 0) inside++;
                }
                if (inside is 0 or 8) continue;
                knots[At(x, y, z)] = points.Count;
                points.Add(Knot(clay, corner, Place(x, y, z), cell));
            }

        var triangles = new List<int>();
        void Quad(int a, int b, int c, int d, bool flip)
        {
            // The out arguments replace cell indices with point indices. A cell without a knot, as
            // in a skipped block, drops the quad.
            if (!knots.TryGetValue(a, out a) || !knots.TryGetValue(b, out b) || !knots.TryGetValue(c, out c) || !knots.TryGetValue(d, out d)) return;
            if (flip) (b, d) = (d, b);
            if (Vector3.DistanceSquared(points[a], points[c]) <= Vector3.DistanceSquared(points[b], points[d])) triangles.AddRange([a, b, c, a, c, d]);
            else triangles.AddRange([b, c, d, b, d, a]);
        }
        foreach (var (cx, cy, cz) in blocks)
            for (int z = Math.Max(1, cz); z < cz + Block; z++)
            for (int y = Math.Max(1, cy); y < cy + Block; y++)
            for (int x = Math.Max(1, cx); x < cx + Block; x++)
            {
                bool inside = field[At(x, y, z)] < 0;
                // The four cells around the edge toward +x run counter-clockwise seen from +x.
                // That suits an edge leaving the clay; one entering it needs the reverse.
                if (inside != field[At(x + 1, y, z)] < 0) Quad(At(x, y - 1, z - 1), At(x, y, z - 1), At(x, y, z), At(x, y - 1, z), !inside);
                if (inside != field[At(x, y + 1, z)] < 0) Quad(At(x - 1, y, z - 1), At(x - 1, y, z), At(x, y, z), At(x, y, z - 1), !inside);
                if (inside != field[At(x, y, z + 1)] < 0) Quad(At(x - 1, y - 1, z), At(x, y - 1, z), At(x, y, z), At(x - 1, y, z), !inside);
            }

        var (kept, faces) = Simplifier.Reduce([.. points], [.. triangles], tolerance);
        float step = cell * .05f;
        // Takes the slope 12% of the way to the triangle's centre, so that corners on a sharp edge
        // read their own face's side and Smooth can split them.
        return Solid.Smooth(kept, faces, (p, centre) => clay.Slope(Vector3.Lerp(p, centre, .12f), step));
    }

    /// <summary>The point that lies best on all planes in which the surface crosses the cell's edges.</summary>
    private static Vector3 Knot(Clay clay, ReadOnlySpan<float> corner, Vector3 origin, float cell)
    {
        Span<Vector3> at = stackalloc Vector3[12], normal = stackalloc Vector3[12];
        int count = 0;
        var middle = Vector3.Zero;
        for (int i = 0; i < 8; i++) for (int bit = 1; bit < 8; bit <<= 1)
        {
            int j = i | bit;
            // Going only from a clear bit to a set one visits each of the 12 edges once; differing
            // signs keep the divisor below from being zero.
            if (j == i || corner[i] < 0 == corner[j] < 0) continue;
            var from = new Vector3(i & 1, i >> 1 & 1, i >> 2);
            var to = new Vector3(j & 1, j >> 1 & 1, j >> 2);
            // With -1 at one end and 3 at the other, the crossing lies at -1 / -4 = .25 of the
            // edge.
            var p = origin + Vector3.Lerp(from, to, corner[i] / (corner[i] - corner[j])) * cell;
            at[count] = p;
            normal[count] = clay.Slope(p, cell * .02f);
            middle += p;
            count++;
        }
        middle /= count;
        // Walk toward each plane in turn: flat spots stay at the middle, edges and corners draw the knot to them.
        var knot = middle;
        for (int round = 0; round < 10; round++)
        {
            var pull = Vector3.Zero;
            for (int i = 0; i < count; i++) pull += normal[i] * Vector3.Dot(at[i] - knot, normal[i]);
            knot += pull / count * 1.4f;
        }
        var room = new Vector3(cell);
        // Planes that are nearly parallel can meet far away; the clamp keeps the knot in its own
        // cell.
        return Vector3.Clamp(knot, origin, origin + room);
    }
}
