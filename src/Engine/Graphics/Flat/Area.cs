/*
 * A plain value of two corners, whose methods return new areas. Nothing puts the corners in order:
 * areas that lie apart give an Overlap with Low beyond High, which IsEmpty reports.
 */
namespace Drumroad.Engine.Graphics.Flat;

/// <summary>An upright rectangle with y up.</summary>
public readonly record struct Area(Vector2 Low, Vector2 High)
{
    public Vector2 Size => High - Low;
    public Vector2 Centre => (Low + High) / 2;
    public bool IsEmpty => Low.X >= High.X || Low.Y >= High.Y;

    public static Area Around(Vector2 centre, Vector2 size) => new(centre - size / 2, centre + size / 2);
    /// <summary>
    /// The pivot, in shares of the size, lands on the origin: 100 by 40 with pivot (0.5, 0) gives
    /// (-50, 0) to (50, 40).
    /// </summary>
    public static Area Of(float width, float height, Vector2 pivot) =>
        new(-pivot * new Vector2(width, height), (Vector2.One - pivot) * new Vector2(width, height));

    public bool Contains(Vector2 point) => point.X >= Low.X && point.X <= High.X && point.Y >= Low.Y && point.Y <= High.Y;
    public Area Overlap(Area other) => new(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High));
    public Area Join(Area other) => new(Vector2.Min(Low, other.Low), Vector2.Max(High, other.High));
    public Area Grow(float by) => new(Low - new Vector2(by), High + new Vector2(by));

    /// <summary>The upright rectangle around this one after a transformation.</summary>
    public Area Through(in Matrix3x2 matrix)
    {
        // All four corners are needed, since after a turn any of them can be the outermost.
        Vector2 a = Vector2.Transform(Low, matrix), b = Vector2.Transform(High, matrix);
        Vector2 c = Vector2.Transform(new(Low.X, High.Y), matrix), d = Vector2.Transform(new(High.X, Low.Y), matrix);
        return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
