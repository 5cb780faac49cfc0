/*
 * Records where the object was in a ring of timed points and turns them into a ribbon that faces
 * the viewer. LateUpdate drops what is too old and adds the present place; Fill then joins the
 * object to the points, newest first, with one quad for each stretch.
 */
namespace Drumroad.Engine.Graphics.Effects;

/// <summary>A ribbon through the places where its object has been.</summary>
public sealed class Trail : Effect
{
    /// <summary>
    /// At 60 updates a second of steady movement this holds about 1.07 seconds, so a greater Length
    /// makes the trail no longer.
    /// </summary>
    private const int Most = 64;
    private readonly (Vector3 Place, double Time)[] points = new (Vector3, double)[Most];
    /// <summary>
    /// The newest point is at first and older ones follow, wrapping at the end; Point(count - 1) is
    /// the oldest.
    /// </summary>
    private int first, count;

    /// <summary>In seconds; 0 wipes it at once.</summary>
    public float Length { get; set; } = 0.3f;
    public float Width { get; set; } = 0.3f;
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>The colour where it ends.</summary>
    public Colour EndColour { get; set; } = Colour.White.Fade(0);
    /// <summary>Whether it narrows to a point.</summary>
    public bool IsTapered { get; set; } = true;
    public bool IsGlow { get; set; } = true;

    /// <summary>Forgets the way so far, as after a jump.</summary>
    public void Clear() => count = 0;

    protected override void Disabled()
    {
        base.Disabled();
        Clear();
    }

    protected override void LateUpdate()
    {
        while (count > 0 && Scenes.Time.Now - Point(count - 1).Time > Length) count--;
        // A step under 0.001 units adds nothing, so an object at rest does not fill the ring with
        // equal points.
        if (Length <= 0 || count > 0 && Vector3.DistanceSquared(Point(0).Place, Object.Position) < 1e-6f) return;
        // Steps backwards, from 0 to 63; in a full ring this overwrites the oldest point.
        first = (first + Most - 1) % Most;
        points[first] = (Object.Position, Scenes.Time.Now);
        count = Math.Min(count + 1, Most);
    }

    internal override int Order => 0;
    internal override Texture? Texture => null;

    internal override (Vector3, float) Ball()
    {
        if (count == 0 || Length <= 0) return (default, -1);
        // The ribbon starts at the object itself, so the box does too.
        Vector3 low = Object.Position, high = low;
        for (int i = 0; i < count; i++) (low, high) = (Vector3.Min(low, Point(i).Place), Vector3.Max(high, Point(i).Place));
        return ((low + high) / 2, (high - low).Length() / 2 + Width);
    }

    internal override void Fill(EffectBatch batch, in Viewpoint view)
    {
        var area = ShapeSheet.Band;
        var head = (Place: Object.Position, Age: 0f);
        Vector3 headSide = default;
        for (int i = 0; i < count; i++)
        {
            var next = (Point(i).Place, Age: Math.Clamp((float)(Scenes.Time.Now - Point(i).Time) / Length, 0, 1));
            var way = next.Place - head.Place;
            // Too short to have a direction; head stays, and the next stretch spans the gap.
            if (way.LengthSquared() < 1e-8f) continue;
            var side = Vector3.Cross(way, next.Place - view.Eye);
            // Seen end on, a stretch has no side of its own and keeps the last one.
            side = side.LengthSquared() < 1e-10f ? headSide : Vector3.Normalize(side);
            if (headSide == default) headSide = side;
            // Starting with the side on which the last quad ended leaves no gap at bends.
            Vector3 a = headSide * HalfWidth(head.Age), b = side * HalfWidth(next.Age);
            batch.Add(head.Place - a, next.Place - b, next.Place + b, head.Place + a, area, At(head.Age), At(next.Age), IsGlow);
            (head, headSide) = (next, side);
        }
    }

    private (Vector3 Place, double Time) Point(int index) => points[(first + index) % Most];
    private float HalfWidth(float age) => Width / 2 * (IsTapered ? 1 - age : 1);
    private Colour At(float age) => Colour.From(Vector4.Lerp(Colour.ToVector(), EndColour.ToVector(), age));
}
