/*
 * Turns emblems and a few small shapes into solids. An emblem first becomes a closed loop of 2D
 * points of roughly unit size, which is then scaled and lofted into a plate. Most loops come from
 * a function that gives a radius for every turn, sampled by one shared helper, while stars and the
 * bolt supply their points directly. The bat wing and the bead skip the outlines and are built
 * from a sheet and a lathe.
 */
namespace Drumroad.Game.Art.Knights;

/// <summary>Emblems as small raised plates that face +z.</summary>
internal static class Badge
{
    public static Solid Of(Emblem emblem, float size, float thickness = .05f)
    {
        // The outline is about one unit in radius, so multiplying its points by size sets the
        // plate's reach, while thickness alone sets its depth.
        var outline = Outline(emblem);
        return Forms.Loft([.. outline.Select(p => p * size)], (0, thickness), (.55f, thickness * .8f), (1, 0), (1, -thickness));
    }

    /// <summary>A right wing with three scallops, spread from the origin.</summary>
    public static Solid BatWing(float span) => Forms.Sheet(12, 1, .06f * span, (u, v) =>
    {
        // The angle falls from .95 radians at u = 0 to -.55 at u = 1, so the wing opens from above
        // the horizontal to below it.
        var (sin, cos) = MathF.SinCos(.95f - u * 1.5f);
        // The absolute sine has three humps between u = 0 and u = 1, and each pulls the far edge
        // in by up to .24 of the span. At v = 1 the reach is 1.06 spans on the upper edge and .81
        // on the lower. The .06 keeps the inner edge off the origin.
        float reach = span * (.06f + v * (1 - .25f * u - .24f * MathF.Abs(MathF.Sin(u * 3 * MathF.PI))));
        return new(cos * reach, sin * reach, 0);
    });

    /// <summary>A ball of few triangles.</summary>
    public static Solid Bead(float radius) => Forms.Lathe(
        [.. Enumerable.Range(0, 6).Select(i => new Vector2(i % 5 == 0 ? 0 : MathF.Sin(i * MathF.PI / 5), -MathF.Cos(i * MathF.PI / 5)) * radius)],
        radius > .4f ? 12 : 7, crease: -1);

    /// <summary>
    /// Sampled loops start at the top and run clockwise, and the bolt's points are listed in the
    /// same direction. The multiplier inside a cosine sets the repeats: the absolute cosine of 2.5
    /// turns peaks five times, giving five petals. An emblem with no arm of its own becomes a plain
    /// disc.
    /// </summary>
    public static Vector2[] Outline(Emblem emblem) => emblem switch
    {
        Emblem.Star => Forms.Star(5, 1, .46f),
        Emblem.Sun => Forms.Star(10, 1, .66f),
        Emblem.Snowflake => Forms.Star(6, 1, .34f),
        Emblem.Gear => Around(32, t => MathF.Cos(t * 8) > 0 ? 1 : .76f),
        Emblem.Flower or Emblem.Berry => Around(30, t => .74f + .26f * MathF.Abs(MathF.Cos(t * 2.5f))),
        Emblem.Heart => Around(28, Heart),
        Emblem.Drop or Emblem.Flame => Around(20, t => .66f + .42f * MathF.Pow(MathF.Max(0, MathF.Cos(t)), 5)),
        Emblem.Leaf or Emblem.Feather or Emblem.Eye => Around(20, t => .50f + .5f * MathF.Pow(MathF.Abs(MathF.Cos(t)), 3)),
        Emblem.Moon => Around(30, Moon),
        Emblem.Shell => Around(28, t => MathF.Cos(t) < -.6f ? .62f : .84f + .16f * MathF.Abs(MathF.Cos(t * 4))),
        Emblem.Bolt => [new(.25f, 1), new(.12f, .22f), new(.62f, .24f), new(-.22f, -1), new(-.08f, -.18f), new(-.58f, -.16f)],
        Emblem.Bow => Around(24, t => .34f + .66f * MathF.Pow(MathF.Abs(MathF.Sin(t)), 1.6f)),
        Emblem.Paw => Around(30, t => MathF.Cos(t) > -.2f ? .72f + .28f * MathF.Abs(MathF.Cos(t * 3.4f)) : .74f),
        _ => Around(18, _ => 1),
    };

    /// <summary>An outline by its radius at every turn, clockwise from the top.</summary>
    public static Vector2[] Around(int count, Func<float, float> radius) => [.. Enumerable.Range(0, count).Select(i =>
    {
        // Sine feeds x and cosine feeds y, so turn 0 points up and a quarter turn points to +x.
        // The first point is not repeated at the end: a count of 4 gives top, right, bottom and
        // left.
        float turn = i * MathF.Tau / count;
        return new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * radius(turn);
    })];

    /// <summary>
    /// Turns past half way are folded back, which makes both halves mirror each other. The radius
    /// climbs from .55 in the cleft to about .98 at .7 radians, stays at 1 until 1.9, then grows to
    /// about 1.16 at the bottom point.
    /// </summary>
    private static float Heart(float turn) => (turn > MathF.PI ? MathF.Tau - turn : turn) switch
    {
        < .7f and var cleft => .55f + cleft * .62f,
        < 1.9f => 1,
        var point => 1 - (point - 1.9f) * .02f + MathF.Pow((point - 1.9f) / 1.24f, 3) * .18f,
    };

    /// <summary>A disc with a bite out of its upper right.</summary>
    private static float Moon(float turn)
    {
        // The bite is a circle of radius .66 centred .80 away at a turn of .8 radians. The value
        // reach is that centre projected on the current ray, and square is the squared distance
        // less the squared radius, about .204.
        float reach = .80f * MathF.Cos(turn - .8f), square = .80f * .80f - .66f * .66f;
        // A ray meets the bite only when the root is real, and the test for a positive reach drops
        // rays that point the opposite way. The nearer crossing becomes the radius: at turn .8 it
        // is .80 - .66 = .14.
        return reach > 0 && reach * reach > square ? MathF.Min(1, reach - MathF.Sqrt(reach * reach - square)) : 1;
    }
}
