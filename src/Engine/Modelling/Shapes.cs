/*
 * Builds Clay from a function that tells how far a point is from a surface, negative inside, and
 * from the low and high corners of a box around the shape. The functions run only when somebody
 * samples the Clay, with the arguments they captured here. Some give exact distances and others
 * near ones, but the sign tells inside from outside. A change to a shape's size must go into both
 * its function and its box.
 */
namespace Drumroad.Engine.Modelling;

/// <summary>The pieces of clay that everything is put together from.</summary>
public static class Shapes
{
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    public static Clay Ball(Vector3 centre, float radius) =>
        new(p => (p - centre).Length() - radius, centre - new Vector3(radius), centre + new Vector3(radius));

    /// <summary>
    /// An ellipsoid, whose distance is an estimate: exact on the surface, along the axes outside,
    /// and everywhere for equal radii. With radii (2, 1, 1) the point (4, 0, 0) has a = 2 and b =
    /// 1, which gives 2. No radius may be 0.
    /// </summary>
    public static Clay Ball(Vector3 centre, Vector3 radii)
    {
        var squares = radii * radii;
        float least = MathF.Min(radii.X, MathF.Min(radii.Y, radii.Z));
        return new(p =>
        {
            var q = p - centre;
            float a = (q / radii).Length(), b = (q / squares).Length();
            // At the centre a and b are both 0 and the quotient has no value; the nearest surface
            // lies the least radius away.
            return b < 1e-6f ? -least : a * (a - 1) / b;
        }, centre - radii, centre + radii);
    }

    /// <summary>A limb from a to b whose radius runs from one to the other.</summary>
    public static Clay Limb(Vector3 a, Vector3 b, float radiusA, float radiusB)
    {
        var way = b - a;
        // Where a and b coincide the floor avoids a division by zero: t becomes 0 and a ball of
        // radiusA is left.
        float square = MathF.Max(way.LengthSquared(), 1e-9f);
        return new(p =>
        {
            float t = Math.Clamp(Vector3.Dot(p - a, way) / square, 0, 1);
            return (p - a - way * t).Length() - (radiusA + (radiusB - radiusA) * t);
        }, Vector3.Min(a - new Vector3(radiusA), b - new Vector3(radiusB)), Vector3.Max(a + new Vector3(radiusA), b + new Vector3(radiusB)));
    }

    public static Clay Block(Vector3 centre, Vector3 half, float round = 0)
    {
        // The rounding is taken off here and added again as distance, so the faces stay at half: 1
        // with round .2 gives .8 + .2. Round must not exceed the smallest half.
        var inner = half - new Vector3(round);
        return new(p =>
        {
            var q = Vector3.Abs(p - centre) - inner;
            return Vector3.Max(q, Vector3.Zero).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0) - round;
        }, centre - half, centre + half);
    }

    /// <summary>An upright drum.</summary>
    public static Clay Drum(Vector3 centre, float radius, float halfHeight, float round = 0) => new(p =>
    {
        var q = p - centre;
        // The same sum as in Block, with the distance from the axis as one direction and the
        // height as the other.
        float side = MathF.Sqrt(q.X * q.X + q.Z * q.Z) - radius + round, end = MathF.Abs(q.Y) - halfHeight + round;
        return MathF.Min(MathF.Max(side, end), 0) + new Vector2(MathF.Max(side, 0), MathF.Max(end, 0)).Length() - round;
    }, centre - new Vector3(radius, halfHeight, radius), centre + new Vector3(radius, halfHeight, radius));

    /// <summary>A level ring; flat above 1 makes it higher than wide.</summary>
    public static Clay Ring(Vector3 centre, float radius, float thickness, float flat = 1)
    {
        var reach = new Vector3(radius + thickness, thickness * flat, radius + thickness);
        return new(p =>
        {
            var q = p - centre;
            float side = MathF.Sqrt(q.X * q.X + q.Z * q.Z) - radius, up = q.Y / flat;
            // Dividing the height by a flat below 1 overstates distances, so they are scaled back.
            // With thickness .1 and flat .5, a point .1 above the ring's middle line gives (.2 -
            // .1) * .5 = .05, its true distance from the top.
            return (MathF.Sqrt(side * side + up * up) - thickness) * MathF.Min(1, flat);
        }, centre - reach, centre + reach);
    }

    /// <summary>What a flat outline in x and y becomes when it is given a thickness along z.</summary>
    /// <param name="sharpen">How far inward the edge is ground down.</param>
    public static Clay Plate(Vector2[] outline, float halfThickness, float sharpen = 0)
    {
        // Aggregate throws on an empty outline. The array is captured and not copied, so it must
        // not change while the Clay is in use.
        Vector2 low = outline.Aggregate(Vector2.Min), high = outline.Aggregate(Vector2.Max);
        return new(p =>
        {
            float edge = OutlineDistance(outline, new(p.X, p.Y)), side = MathF.Abs(p.Z) - halfThickness;
            if (sharpen <= 0) return edge > 0 && side > 0 ? MathF.Sqrt(edge * edge + side * side) : MathF.Max(edge, side);
            // The edge keeps 30% of the thickness and the slope reaches full thickness at sharpen
            // inward. Half thickness .1 and sharpen .14 give rim .03 and slope .5; the root turns
            // the height above the slope into a distance.
            float rim = halfThickness * .3f, slope = (halfThickness - rim) / sharpen;
            return MathF.Max(MathF.Max(edge, side), (MathF.Abs(p.Z) - rim + edge * slope) / MathF.Sqrt(1 + slope * slope));
        }, new(low, -halfThickness), new(high, halfThickness));
    }

    /// <summary>
    /// Signed distance to the closed outline, whichever way round it runs. Neighbouring points must
    /// differ, the last and first too, as an edge without length gives 0 / 0.
    /// </summary>
    private static float OutlineDistance(Vector2[] outline, Vector2 p)
    {
        float nearest = float.MaxValue;
        bool inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            Vector2 a = outline[i], side = outline[j] - a, w = p - a;
            nearest = MathF.Min(nearest, (w - side * Math.Clamp(Vector2.Dot(w, side) / side.LengthSquared(), 0, 1)).LengthSquared());
            // Counts the edges crossed on the way towards greater x; an odd count means inside. An
            // edge that passes this height cannot be level, so side.Y is not 0 in the division.
            if (a.Y > p.Y != outline[j].Y > p.Y && p.X < side.X * (p.Y - a.Y) / side.Y + a.X) inside = !inside;
        }
        return inside ? -MathF.Sqrt(nearest) : MathF.Sqrt(nearest);
    }
}
