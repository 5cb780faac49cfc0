/*
 * Clips a convex shape against straight edges and carries its texture places along. Corners are
 * added in order around the shape, and each cut that removes something writes the result into the
 * second buffer and swaps the two. The caller lends both buffers, with room for every corner a cut
 * can leave, and reads the result through Corners, since it may lie in either.
 */
namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A convex shape with texture places that can be cut.</summary>
internal ref struct Polygon(Span<(Vector2 Place, Vector2 Uv)> room, Span<(Vector2 Place, Vector2 Uv)> spare)
{
    /// <summary>Corners that a shape can have after all cuts.</summary>
    public const int MostCorners = 48;

    private Span<(Vector2 Place, Vector2 Uv)> corners = room, other = spare;

    public int Count { get; private set; }
    public readonly ReadOnlySpan<(Vector2 Place, Vector2 Uv)> Corners => corners[..Count];

    public void Add(Vector2 place, Vector2 uv) => corners[Count++] = (place, uv);

    public void Clear() => Count = 0;

    public readonly void Transform(in Matrix3x2 matrix)
    {
        for (int i = 0; i < Count; i++) corners[i].Place = Vector2.Transform(corners[i].Place, matrix);
    }

    public void Cut(Area area)
    {
        Cut(Vector2.UnitX, area.Low.X);
        // With both sides negated, -x >= -High.X keeps what has x <= High.X.
        Cut(-Vector2.UnitX, -area.High.X);
        Cut(Vector2.UnitY, area.Low.Y);
        Cut(-Vector2.UnitY, -area.High.Y);
    }

    /// <summary>Keeps what lies at least so far along the direction.</summary>
    public void Cut(Vector2 direction, float least)
    {
        bool all = true;
        for (int i = 0; i < Count; i++) all &= Vector2.Dot(corners[i].Place, direction) >= least;
        if (all) return;
        int kept = 0;
        for (int i = 0; i < Count; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % Count]);
            float da = Vector2.Dot(a.Place, direction) - least, db = Vector2.Dot(b.Place, direction) - least;
            if (da >= 0) other[kept++] = a;
            if (da >= 0 == db >= 0) continue;
            // One end is kept and the other is not, so the divisor is never zero. With da = 3 and
            // db = -1 the new corner lies .75 of the way from a to b.
            float t = da / (da - db);
            other[kept++] = (Vector2.Lerp(a.Place, b.Place, t), Vector2.Lerp(a.Uv, b.Uv, t));
        }
        var swapped = corners;
        corners = other;
        other = swapped;
        Count = kept;
    }
}
