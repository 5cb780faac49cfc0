using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Monsters;

/// <summary>Shapes that several families use, and ways to set them around a body.</summary>
internal static class Pieces
{
    /// <summary>The two colours of a form.</summary>
    public static (int, int) Pick(int form, params ReadOnlySpan<(int, int)> colours) => colours[form % colours.Length];

    /// <summary>One of so many directions that are spread evenly from straight up to straight down.</summary>
    public static Vector3 Around(int i, int count, float turn = 0)
    {
        float y = 1 - 2 * (i + .5f) / count, flat = MathF.Sqrt(1 - y * y);
        var (sin, cos) = MathF.SinCos(i * Maths.GoldenAngle + turn);
        return V(sin * flat, y, cos * flat);
    }

    /// <summary>The direction that is so many degrees to the right and so many up from straight ahead.</summary>
    public static Vector3 Bearing(float yaw, float pitch)
    {
        var (sin, cos) = MathF.SinCos(yaw * Maths.Degrees);
        var (up, flat) = MathF.SinCos(pitch * Maths.Degrees);
        return V(sin * flat, up, cos * flat);
    }

    public static Solid Leaf(Vector3 from, Vector3 over, Vector3 to, float width) =>
        Forms.Strand([from, over, to], [width * .35f, width, 0], .2f, (from + to) / 2 - V(0, 2, 0), 6, 6);

    public static Solid Spike(Vector3 foot, Vector3 way, float width, float length) => Forms.Lathe([new(width, 0), new(0, length)], 4).Stand(foot, way);

    public static Solid Rope(Vector3[] path, params float[] widths) => Forms.Strand(path, widths, 1, V(0, 2, -20), 8, path.Length * 3 - 2, crease: .2f);

    public static Clay Flame(Vector3 foot, float r)
    {
        var bulb = Ball(foot + V(0, r * .8f, 0), V(r, r, r));
        var tongue = Limb(foot + V(0, r * 1.2f, 0), foot + V(r * .25f, r * 2.7f, 0), r * .62f, r * .06f);
        return Clay.Melt(r * .5f, bulb, tongue);
    }

    /// <summary>Tufts that hang from a body, none over the face.</summary>
    public static void Shag(Figure f, Vector3 centre, Vector3 radii, int tufts, float length, int light, int dark, Joint joint)
    {
        for (int i = 0; i < tufts; i++)
        {
            var way = Around(i, tufts);
            if (way.Z > .55f && joint == Joint.Head || way.Y < -.85f) continue;
            var foot = centre + way * radii * .93f;
            var tip = foot + (way * .55f + V(0, -.75f, 0)) * length;
            var tuft = Forms.Strand([foot, (foot + tip) / 2 + way * length * .18f, tip], [length * .42f, length * .4f, 0], .45f, centre, 5, 4);
            f.Add(tuft, Dye.Fade(light, dark, foot, tip), joint);
        }
    }
}
