/*
 * Models the balloon and the covered wagon as recipes, each filling its own Sculpture when it is
 * made. The balloon's skin comes from Envelope, which turns two measures into a point, and the
 * wagon's cover from similar functions given to Forms.Sheet. The wagon borrows Sack and Crate for
 * its load. Its wheels are a recipe of their own, so they can turn apart from the body.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town;

/// <summary>What brings knights to the town, and takes them away.</summary>
internal static class Travel
{
    private const int Scarlet = 0xd8403c;

    public static IEnumerable<Recipe> Recipes => [Balloon, Wagon, Wheels];

    public static Recipe Balloon { get; } = new("town-balloon", () =>
    {
        const int gores = 12;
        int[] stripes = [Scarlet, Paint.Cream, Paint.Blue, Paint.Gold];
        var s = new Sculpture { ShadeReach = 1.4f };
        for (int gore = 0; gore < gores; gore++)
        {
            // A panel's right edge at u = 1 is the next one's left edge at u = 0, so the skin
            // closes. The number of gores should stay a multiple of the four stripes: a thirteenth
            // would be scarlet beside the scarlet first.
            var panel = Forms.Sheet(3, 14, 0.05f, (u, v) => Envelope((gore + u) / gores, v));
            s.Add(panel, stripes[gore % stripes.Length]);
        }

        var basket = Forms.Tube(1.05f, 1.3f, 1, 0.12f, 14).Move(0, -0.1f, 0);
        var basketFloor = Pole(1, 0.1f, 1, 14).Move(0, -0.1f, 0);
        s.Add(basket, 0xd8b070);
        s.Add(basketFloor, Paint.Wood);
        for (int i = 0; i < 4; i++)
        {
            float turn = i * 1.57f + 0.78f;
            // Runs from the basket's rim at 0.9 to height 7.4, where the skin is about 0.8 wide,
            // so the upper end at 0.7 is hidden inside it.
            var rope = Beam(OnCircle(turn, 1.2f, 0.9f), OnCircle(turn, 0.7f, 7.4f), 0.05f, 0.05f);
            s.Add(rope, Paint.Cream);
        }

        var burner = Forms.Tube(0.55f, 0.5f, 0.4f, 0.1f, 12).Move(0, 6.8f, 0);
        s.Add(burner, Paint.Gold);
        return s.Make();
    });

    /// <summary>A point of the balloon's skin: a dome on a funnel. Both measures run from 0 to 1.</summary>
    private static Vector3 Envelope(float around, float down)
    {
        const float radius = 2.8f, belly = 11, neck = 7, neckRadius = 0.5f;
        // The upper half of down drives the dome and the lower half the funnel. So 0 gives the top
        // at height 13.8, 0.5 the belly at 11 with radius 2.8, and 1 the mouth at 7 with radius
        // 0.5.
        float dome = MathF.Min(down * 2, 1) * MathF.PI / 2, funnel = MathF.Max(down * 2 - 1, 0);
        // The added 0.01 keeps a tiny radius at the top, about 0.03, so the panel's edge does not
        // shrink to one point.
        float wide = neckRadius * funnel + radius * MathF.Sin(dome + 0.01f) * MathF.Cos(funnel * MathF.PI / 2) * (1 - 0.25f * funnel * funnel);
        float y = belly + radius * MathF.Cos(dome) - funnel * (belly - neck);
        return OnCircle(around * MathF.Tau, wide, y);
    }

    /// <summary>A covered wagon, its team ahead at z.</summary>
    public static Recipe Wagon { get; } = new("town-wagon", () =>
    {
        var s = new Sculpture { ShadeReach = 1.2f };
        var bed = Box(2.5f, 0.9f, 4.8f).Move(0, 1.1f, 0);
        s.Add(bed, Paint.Wood);
        foreach (int side in BothSides)
        {
            var sideRail = Box(0.16f, 0.3f, 5).Move(side * 1.28f, 1.9f, 0);
            var shaft = Beam(V(side * 0.7f, 1.2f, 2.2f), V(side * 1.1f, 1.7f, 5.4f), 0.14f, 0.14f);
            s.Add(sideRail, Scarlet);
            s.Add(shaft, Paint.DarkWood);
        }

        // An arch over u with a wave along v. The cloth is highest at v = 0, 0.5 and 1, which is z
        // = -2.45, 0 and 2.45, close to the three hoops; moving a hoop means changing the wave
        // too.
        Vector3 CanvasAt(float u, float v) =>
            V(-MathF.Cos(u * MathF.PI) * 1.36f, 2 + MathF.Sin(u * MathF.PI) * (2 + 0.12f * MathF.Cos(v * MathF.Tau * 2)), (v - 0.5f) * 4.9f);
        var canvas = Forms.Sheet(12, 6, 0.1f, CanvasAt);
        s.Add(canvas, Paint.Cream);
        foreach (float z in (float[])[-2.3f, 0, 2.3f])
        {
            Vector3 HoopAt(float u, float v) => V(-MathF.Cos(u * MathF.PI) * 1.42f, 2 + MathF.Sin(u * MathF.PI) * 2.1f, z + (v - 0.5f) * 0.2f);
            var hoop = Forms.Sheet(12, 1, 0.16f, HoopAt);
            s.Add(hoop, Scarlet);
        }

        var mast = Pole(0.06f, 2.2f, 1, 6).Move(0, 3.9f, -2);
        var flag = Forms.Sheet(4, 2, 0.05f, (u, v) => V(0, 6 - v * 0.8f, -2 - u * 1.4f * (1 - v * 0.2f)));
        // The load stands at height 2, the top of the bed, which starts at 1.1 and is 0.9 high.
        s.Sack(0.5f, 2, 2.1f, 0.8f);
        s.Crate(-0.5f, 2, 1.9f, 0.8f, 12);
        s.Add(mast, Paint.Wood);
        s.Add(flag, Paint.Gold);
        return s.Make();
    });

    /// <summary>
    /// The axle runs along x through the origin, so turning the object about x rolls both wheels in
    /// place.
    /// </summary>
    public static Recipe Wheels { get; } = new("town-wagon-wheels", () =>
    {
        var s = new Sculpture { ShadeReach = 0.4f };
        var axle = Beam(V(-1.5f, 0, 0), V(1.5f, 0, 0), 0.16f, 0.16f);
        s.Add(axle, Paint.Iron);
        foreach (int side in BothSides)
        {
            // After the quarter turn the 0.2 wide rim reaches from 0 to -0.2 along x on either
            // side. The same +0.1 therefore centres both rims on their spokes at ±1.5; multiplying
            // it by side would push one off.
            var rim = Forms.Tube(0.85f, 0.85f, 0.2f, 0.16f, 16).Turn(default, 0, 0, 90).Move(side * 1.5f + 0.1f, 0, 0);
            s.Add(rim, Paint.DarkWood);
            for (int i = 0; i < 6; i++)
            {
                // Turned about its foot at the hub before the move, so six steps of 60 degrees
                // make a full wheel.
                var spoke = Box(0.1f, 0.75f, 0.1f).Turn(default, i * 60, 0, 0).Move(side * 1.5f, 0, 0);
                s.Add(spoke, Paint.Wood);
            }
        }
        return s.Make();
    });
}
